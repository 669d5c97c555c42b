import { toArabicDigits } from '../lib/digits';
import { downscalePhoto, saveFile, shareFile } from '../services/phone/files';
import { dropsDownloads } from '../services/phone/shell';
import { plainText } from '../services/text/textPipeline';

/** Pictures to keep, drawn once on a canvas of a fixed size: certificates, the album. */

export const pictureInk = {
  ink: '#2a1636',
  soft: '#6a4f5e',
  violet: '#5b3a8e',
  gold: '#d99a1c',
  rose: '#c2335f',
  cream: '#fff6e0',
} as const;

type Face = 'Marhey' | 'Readex Pro' | 'IBM Plex Sans Arabic';
const faces: readonly Face[] = ['Marhey', 'Readex Pro', 'IBM Plex Sans Arabic'];
export const fontOf = (face: Face, size: number) => `600 ${size}px "${face}", "IBM Plex Sans Arabic", sans-serif`;

export type Pen = CanvasRenderingContext2D;

/** The faces are told a moment after the app's first page, which may be the one that draws. */
async function facesAreKnown(): Promise<void> {
  const isKnown = () => Array.from(document.fonts).some(({ family }) => family.includes('Marhey'));
  for (let tries = 0; tries < 30 && !isKnown(); tries++) await new Promise((done) => setTimeout(done, 100));
}

/** An empty picture whose faces are there. `words`: a text with every letter that will be written. */
export async function openPicture(width: number, height: number, words: string): Promise<Pen> {
  await facesAreKnown();
  // Each alphabet of a face has a file of its own. Without it the next face writes.
  await Promise.all(faces.map((face) => document.fonts.load(fontOf(face, 40), `ليلى ١ 1 ${words}`).catch(() => {})));
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('no canvas');
  pen.direction = 'rtl';
  pen.textAlign = 'center';
  return pen;
}

export interface Wording {
  size: number;
  colour: string;
  face?: Face;
  /** A longer text is squeezed into it. */
  width?: number;
}

/** Writes one line. `y` is the line on which the letters stand. */
export function say(pen: Pen, text: string, x: number, y: number, wording: Wording): void {
  const { size, colour, face = 'Marhey', width } = wording;
  pen.font = fontOf(face, size);
  pen.fillStyle = colour;
  pen.fillText(text, x, y, width);
}

/** A text as the page would show it. What a person typed stands in `ownWords`. */
export const written = (text: string): string => toArabicDigits(plainText(text));

/** The same wording in letters small enough for its width, down to `smallest`. Squeezed letters are the last resort. */
export function fitted<W extends Wording>(pen: Pen, text: string, wording: W, smallest: number): W {
  const { size, face = 'Marhey', width = Number.POSITIVE_INFINITY } = wording;
  pen.font = fontOf(face, size);
  const fitting = Math.floor((size * width) / Math.max(1, pen.measureText(text).width));
  return { ...wording, size: Math.min(size, Math.max(smallest, fitting)) };
}

/** The eight-pointed star of the house: two squares, one of them turned. */
export function star(pen: Pen, x: number, y: number, radius: number, colour: string): void {
  pen.beginPath();
  for (let point = 0; point < 16; point++) {
    const length = point % 2 ? radius * 0.765 : radius;
    const angle = (point * Math.PI) / 8;
    pen.lineTo(x + length * Math.sin(angle), y - length * Math.cos(angle));
  }
  pen.closePath();
  pen.fillStyle = colour;
  pen.fill();
}

/** Warm paper with a frame `margin` px inside its edge, and a star at each corner. */
export function frame(pen: Pen, margin: number): void {
  const { width, height } = pen.canvas;
  const { violet, gold, cream } = pictureInk;
  const paper = pen.createLinearGradient(0, 0, width, height);
  paper.addColorStop(0, cream);
  paper.addColorStop(1, '#ffe6ee');
  pen.fillStyle = paper;
  pen.fillRect(0, 0, width, height);
  const line = (inset: number, thickness: number, colour: string) => {
    pen.strokeStyle = colour;
    pen.lineWidth = thickness;
    pen.strokeRect(inset, inset, width - 2 * inset, height - 2 * inset);
  };
  line(margin, 10, violet);
  line(margin + 18, 3, gold);
  const corner = margin + 9;
  for (const x of [corner, width - corner]) {
    for (const y of [corner, height - corner]) {
      star(pen, x, y, 46, cream);
      star(pen, x, y, 38, violet);
      star(pen, x, y, 20, gold);
    }
  }
}

const cannotSave = 'الحفظ مش شغال هنا. اضغطي مطولا على الصورة.';

/** Hands the picture to the share sheet, else saves it. Tells through `setMessage` what became of it. */
export async function shareCanvasPng(
  canvas: HTMLCanvasElement | undefined,
  name: string,
  setMessage: (text: string) => void,
  title = name,
): Promise<void> {
  if (!canvas) return;
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/png'));
  if (!picture) return setMessage('الصورة مش جاهزة.');
  const outcome = await shareFile(new File([picture], name, { type: 'image/png' }), title);
  if (outcome === 'shared') return setMessage('اتبعتت لقائمة المشاركة.');
  if (dropsDownloads()) return setMessage(outcome === 'cancelled' ? '' : cannotSave);
  try {
    saveFile(picture, name);
    setMessage('اتحفظت الصورة (لو التحميل مظهرش، اضغطي مطولا عليها).');
  } catch {
    setMessage(cannotSave);
  }
}

/** A photo as it is kept: a JPEG data address, its longer side at most 900 px. Rejects what is no picture. */
export const downscalePhotoToJpeg = (photo: Blob): Promise<string> => downscalePhoto(photo, 900, 0.82);
