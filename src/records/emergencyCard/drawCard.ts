import { appName } from '../../lib/appInfo';
import { cardFooter, type EmergencyCardRow, keepsOrder } from './cardRows';

/** The emergency card as a picture: 900 wide, x from the left edge, y of the line on which the letters stand. */

const face = '"IBM Plex Sans Arabic", sans-serif';
const [width, right, edge] = [900, 856, 40];
const [headH, heroH, rowH, footH] = [112, 430, 66, 96];
const codeSize = 348;

/** What keeps its order is never broken either. Canvases on iPhones know no isolates: an embedding inside does the same. */
const isolated = (text: string) =>
  text.replace(new RegExp(keepsOrder, 'g'), (run) => `\u2066\u202a${run.replace(/ /g, '\u00a0')}\u202c\u2069`);

/** The text in lines that fit. A word that is longer than a line is broken. */
function linesOf(pen: CanvasRenderingContext2D, text: string, limit: number): string[] {
  const fits = (line: string) => pen.measureText(line).width <= limit;
  const lines: string[] = [];
  let line = '';
  for (const word of isolated(text).split(/[ \n]+/)) {
    const longer = line ? `${line} ${word}` : word;
    if (fits(longer)) {
      line = longer;
      continue;
    }
    if (line) lines.push(line);
    line = '';
    for (const letter of word) {
      if (line && !fits(line + letter)) {
        lines.push(line);
        line = '';
      }
      line += letter;
    }
  }
  return [...lines, line];
}

/** The code as a picture whose squares are whole pixels: readers stumble over squares of uneven size. */
async function codePicture(markup: string): Promise<{ image: HTMLImageElement; size: number } | undefined> {
  const squares = Number(/viewBox="0 0 (\d+)/.exec(markup)?.[1]);
  if (!squares) return undefined;
  const size = Math.max(1, Math.floor(codeSize / squares)) * squares;
  const sized = markup.replace('<svg', `<svg width="${size}" height="${size}"`);
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(sized)}`;
  return image.decode().then(
    () => ({ image, size }),
    () => undefined,
  );
}

/** `code`: the markup of the QR code, or '' where the text was too long for one. */
export async function drawCard(rows: readonly EmergencyCardRow[], code: string): Promise<Blob> {
  // Letters of every kind: each has a file of its own.
  const letters = 'كارت ١ Aa1+';
  await Promise.all(['400', '600'].map((weight) => document.fonts.load(`${weight} 28px ${face}`, letters)));
  const drawnCode = code ? await codePicture(code) : undefined;

  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d');
  if (!context) throw new Error('no canvas');
  const pen = context;
  const valOf = (key: EmergencyCardRow['k']) => rows.find(({ k }) => k === key)?.val;
  const [name, birth, blood, allergy] = [valOf('name'), valOf('birth'), valOf('blood'), valOf('allergy')];

  // Long lists take more lines, and the picture grows with them.
  pen.font = `600 38px ${face}`;
  const allergyLines = allergy === undefined ? [] : linesOf(pen, allergy, 470);
  const moreHero = Math.max(0, allergyLines.length - 1) * 50;
  let y = headH + heroH + moreHero + 56;
  const others = rows
    .filter(({ k, big }) => !big && k !== 'name' && k !== 'birth')
    .map(({ label, val }) => {
      pen.font = `600 28px ${face}`;
      const x = right - pen.measureText(`${label}:`).width - 16;
      const size = val.length > 26 ? 22 : 28;
      pen.font = `400 ${size}px ${face}`;
      const row = { label: `${label}:`, x, y, size, lines: linesOf(pen, val, Math.max(120, x - edge)) };
      y += rowH + (row.lines.length - 1) * 34;
      return row;
    });

  // A new size empties the canvas, and forgets how to write.
  canvas.width = width;
  canvas.height = y - 56 + footH;
  pen.direction = 'rtl';
  const box = (colour: string, top: number, height: number) => {
    pen.fillStyle = colour;
    pen.fillRect(0, top, width, height);
  };
  const write = (text: string, font: string, colour: string, x: number, y: number, limit?: number) => {
    pen.font = `${font} ${face}`;
    pen.fillStyle = colour;
    pen.fillText(isolated(text), x, y, limit);
  };

  box('#fff', 0, canvas.height);
  box('#241a38', 0, headH);
  pen.textAlign = 'right';
  write('كارت الطوارئ الصحي', '600 40px', '#e8c48f', 860, 72);
  pen.textAlign = 'left';
  write(appName, '400 22px', '#cfc4e8', edge, 68);
  if (drawnCode) {
    const { image, size } = drawnCode;
    const inset = (codeSize - size) / 2;
    pen.imageSmoothingEnabled = false;
    pen.drawImage(image, Math.round(edge + inset), Math.round(152 + inset), size, size);
    pen.textAlign = 'center';
    write('امسح الكود', '400 19px', '#5b5470', 210, 516);
  }
  pen.textAlign = 'right';
  if (name !== undefined) {
    // A long name stands smaller rather than squeezed.
    pen.font = `600 44px ${face}`;
    const size = Math.min(44, Math.max(26, Math.floor((44 * 450) / pen.measureText(name).width)));
    write(name, `600 ${size}px`, '#15101f', right, 198, 450);
  }
  if (birth !== undefined) write(`سنة الميلاد: ${birth}`, '400 24px', '#5b5470', right, 240, 470);
  if (blood !== undefined) {
    write('فصيلة الدم', '600 24px', '#8a6d1f', right, 298);
    write(blood, '600 52px', '#15101f', right, 354, 470);
  }
  if (allergy !== undefined) write('حساسية', '600 24px', '#8a6d1f', right, 422);
  for (const [at, line] of allergyLines.entries()) write(line, '600 38px', '#a3121b', right, 474 + at * 50);

  pen.fillStyle = '#e2dccb';
  pen.fillRect(edge, headH + heroH + moreHero - 1, width - 2 * edge, 2);
  for (const { label, x, y, size, lines } of others) {
    write(label, '600 28px', '#241a38', right, y);
    for (const [at, line] of lines.entries()) write(line, `400 ${size}px`, '#15101f', x, y + at * 34);
  }
  box('#8a6d1f', canvas.height - 72, 72);
  write(cardFooter, '600 24px', '#241a38', right, canvas.height - 30);

  return new Promise((resolve, reject) =>
    canvas.toBlob((picture) => (picture ? resolve(picture) : reject(new Error('no picture'))), 'image/png'),
  );
}
