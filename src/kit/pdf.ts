import { shareFile } from '../services/phone/files';

/** A document of plain text as PDF: each page is a picture, so the browser shapes the Arabic. */

/** One line of the text: 'h' is the heading, 'p' a paragraph. */
export interface PdfBlock {
  t: 'h' | 'p';
  s: string;
}

/** A4 at 150 dots an inch. */
const pdfPageWidthPx = 1240;
const pdfPageHeightPx = 1754;
const pdfMarginPx = 90;

const looks = {
  h: { weight: 700, size: 46, line: 74, after: 10 },
  p: { weight: 400, size: 33, line: 53, after: 18 },
} as const;

export function textToPdfBlocks(text: string): PdfBlock[] {
  return text.split('\n').map((s, at) => ({ t: at === 0 ? 'h' : 'p', s }));
}

/** Breaks a text at its blanks. A word that is wider than the line stands alone. */
export function wrapTextLines(
  context: Pick<CanvasRenderingContext2D, 'measureText'>,
  text: string,
  maxWidth: number,
): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const lines: string[] = [];
    let line = '';
    for (const word of paragraph.trim().split(/\s+/)) {
      const longer = line ? `${line} ${word}` : word;
      if (line && context.measureText(longer).width > maxWidth) {
        lines.push(line);
        line = word;
      } else line = longer;
    }
    return [...lines, line];
  });
}

function newPage(): { canvas: HTMLCanvasElement; context: CanvasRenderingContext2D } {
  const canvas = document.createElement('canvas');
  canvas.width = pdfPageWidthPx;
  canvas.height = pdfPageHeightPx;
  const context = canvas.getContext('2d');
  if (!context) throw new Error('no canvas');
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.fillStyle = '#000';
  context.direction = 'rtl';
  context.textAlign = 'right';
  context.textBaseline = 'alphabetic';
  return { canvas, context };
}

async function renderPdfPages(blocks: readonly PdfBlock[]): Promise<HTMLCanvasElement[]> {
  const family = getComputedStyle(document.body).fontFamily || 'sans-serif';
  const sample = 'أ1a';
  const fontOf = ({ weight, size }: (typeof looks)[PdfBlock['t']]) => `${weight} ${size}px ${family}`;
  // A canvas draws with whatever is there; the faces of the text may not have been used on this page yet.
  await Promise.all(Object.values(looks).map((look) => document.fonts.load(fontOf(look), sample))).catch(() => {});
  let page = newPage();
  const pages = [page.canvas];
  let y = pdfMarginPx;
  for (const block of blocks) {
    const look = looks[block.t];
    const font = fontOf(look);
    page.context.font = font;
    for (const line of wrapTextLines(page.context, block.s, pdfPageWidthPx - 2 * pdfMarginPx)) {
      if (y + look.line > pdfPageHeightPx - pdfMarginPx) {
        page = newPage();
        page.context.font = font;
        pages.push(page.canvas);
        y = pdfMarginPx;
      }
      page.context.fillText(line, pdfPageWidthPx - pdfMarginPx, y + look.size);
      y += look.line;
    }
    y += look.after;
  }
  return pages;
}

async function jpegBytes(canvas: HTMLCanvasElement): Promise<Uint8Array<ArrayBuffer>> {
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.85));
  if (!blob) throw new Error('the page could not be encoded');
  return new Uint8Array(await blob.arrayBuffer());
}

/** Writes the document around the encoded pages. Offsets count bytes. */
export function assemblePdf(images: readonly Uint8Array<ArrayBuffer>[]): Blob {
  const encoder = new TextEncoder();
  const parts: Uint8Array<ArrayBuffer>[] = [];
  const offsets: number[] = [];
  let length = 0;
  const write = (part: string | Uint8Array<ArrayBuffer>) => {
    const bytes = typeof part === 'string' ? encoder.encode(`${part}\n`) : part;
    parts.push(bytes);
    length += bytes.length;
  };
  const object = (...body: (string | Uint8Array<ArrayBuffer>)[]) => {
    offsets.push(length);
    write(`${offsets.length} 0 obj`);
    for (const part of body) write(part);
    write('endobj');
  };

  write('%PDF-1.4');
  object('<< /Type /Catalog /Pages 2 0 R >>');
  const kids = images.map((_, at) => `${3 + 3 * at} 0 R`).join(' ');
  object(`<< /Type /Pages /Count ${images.length} /Kids [${kids}] >>`);
  const drawing = 'q 595 0 0 842 0 0 cm /Im0 Do Q';
  for (const [at, image] of images.entries()) {
    const page = 3 + 3 * at;
    object(
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /XObject << /Im0 ${page + 2} 0 R >> >> /Contents ${page + 1} 0 R >>`,
    );
    object(`<< /Length ${drawing.length} >>`, 'stream', drawing, 'endstream');
    object(
      `<< /Type /XObject /Subtype /Image /Width ${pdfPageWidthPx} /Height ${pdfPageHeightPx} /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode /Length ${image.length} >>`,
      'stream',
      image,
      '',
      'endstream',
    );
  }
  const start = length;
  const size = offsets.length + 1;
  write('xref');
  write(`0 ${size}`);
  write('0000000000 65535 f ');
  for (const offset of offsets) write(`${String(offset).padStart(10, '0')} 00000 n `);
  write('trailer');
  write(`<< /Size ${size} /Root 1 0 R >>`);
  write('startxref');
  write(String(start));
  write('%%EOF');
  return new Blob(parts, { type: 'application/pdf' });
}

async function buildPdf(blocks: readonly PdfBlock[]): Promise<Blob> {
  const pages = await renderPdfPages(blocks);
  return assemblePdf(await Promise.all(pages.map(jpegBytes)));
}

export const pdfFileName = (name: string) => `${name.replace(/[^A-Za-z0-9_\-\u0600-\u06ff]+/g, '_')}.pdf`;

/** 'print': this device shares no files, so the page prints instead. Rejects when the document cannot be built. */
export async function sharePdf(
  name: string,
  title: string,
  blocks: readonly PdfBlock[],
): Promise<'shared' | 'cancelled' | 'print'> {
  const pdf = await buildPdf(blocks);
  const outcome = await shareFile(new File([pdf], pdfFileName(name), { type: 'application/pdf' }), title);
  return outcome === 'no' ? 'print' : outcome;
}
