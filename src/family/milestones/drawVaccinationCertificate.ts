import { appName } from '../../lib/appInfo';
import type { ChildRecord } from '../../records/childRecord';
import { ownWords } from '../../services/text/textPipeline';
import { fitted, openPicture, type Pen, say, star, type Wording, written } from '../picture';
import { birthLines, certifiedRoutine, starsLine } from './vaccinationCertificate';

const plex = 'IBM Plex Sans Arabic';
const [dark, ink, soft, done, sand] = ['#241a38', '#15101f', '#5b5470', '#14573c', '#e8c48f'];
const [width, right, left] = [900, 860, 40];

/** A tick or a cross, drawn: not every phone has these letters. Its middle stands at (x, y). */
function sign(pen: Pen, isTick: boolean, x: number, y: number): void {
  pen.beginPath();
  if (isTick) {
    pen.moveTo(x - 8, y + 1);
    pen.lineTo(x - 2, y + 7);
    pen.lineTo(x + 8, y - 7);
  } else {
    pen.moveTo(x - 5, y - 5);
    pen.lineTo(x + 5, y + 5);
    pen.moveTo(x + 5, y - 5);
    pen.lineTo(x - 5, y + 5);
  }
  pen.lineWidth = isTick ? 4 : 2.5;
  pen.lineCap = 'round';
  pen.lineJoin = 'round';
  pen.strokeStyle = isTick ? done : '#a79fb5';
  pen.stroke();
}

/** The eight doses until 18 months on one sheet, as a picture. */
export async function drawVaccinationCertificate(child: ChildRecord): Promise<HTMLCanvasElement> {
  const doses = certifiedRoutine(child);
  const height = 104 + 130 + 58 * doses.length + 230;
  const pen = await openPicture(width, height, child.name);
  const box = (colour: string, x: number, y: number, wide: number, high: number) => {
    pen.fillStyle = colour;
    pen.fillRect(x, y, wide, high);
  };
  const write = (text: string, x: number, y: number, wording: Wording) =>
    say(pen, text, x, y, { face: plex, ...wording });

  box('#fff', 0, 0, width, height);
  box(dark, 0, 0, width, 104);
  pen.textAlign = 'left';
  write(appName, left, 64, { size: 21, colour: '#cfc4e8', face: 'Marhey' });
  pen.textAlign = 'right';
  write('شهادة تطعيمات', right, 68, { size: 40, colour: sand, face: 'Marhey' });

  const { birth, age } = birthLines(child);
  const name = written(ownWords(child.name.trim()));
  const nameWording = { size: 36, colour: ink, face: 'Readex Pro', width: 820 } as const;
  write(name, right, 162, fitted(pen, name, nameWording, 24));
  const born = `تاريخ الميلاد: ${birth || '-'}${age && `   ·   العمر: ${age}`}`;
  write(written(born), right, 204, { size: 21, colour: soft, width: 820 });

  for (const [at, { number, vaccines, age, isGiven, day }] of doses.entries()) {
    const y = 276 + 58 * at;
    if (at % 2 === 0) box('#f7f3fb', left, y - 38, 820, 58);
    write(written(`${number}. ${vaccines}`), right - 14, y, { size: 22, colour: ink, width: 340 });
    write(written(age), 490, y, { size: 20, colour: soft, width: 240 });
    sign(pen, isGiven, 222, y - 7);
    const said = isGiven ? written(ownWords(day)) || 'مسجّلة' : 'غير مسجّلة';
    write(said, 202, y, { size: 20, colour: isGiven ? done : soft, width: 150 });
  }

  const end = 276 + 58 * doses.length;
  write(written(starsLine(child)), right, end + 40, { size: 26, colour: dark, face: 'Readex Pro' });
  for (const [at, { isGiven }] of doses.entries()) {
    star(pen, left + 16 + 38 * (doses.length - 1 - at), end + 30, 16, isGiven ? '#d99a1c' : '#e6e0ee');
  }
  const small = { size: 19, colour: soft, width: 820 };
  write(`شهادة من تسجيلات الأسرة في تطبيق ${appName} — مش شهادة رسمية.`, right, end + 78, small);
  write('الشهادة الرسمية بتتصدر من الوحدة الصحية أو مكتب الصحة.', right, end + 108, small);
  box(sand, 0, height - 58, width, 58);
  const foot = `${appName} · تطعيمات الطفل${birth && `، ${birth}`}`;
  write(written(foot), right, height - 22, { size: 22, colour: dark, face: 'Readex Pro', width: 820 });
  return pen.canvas;
}
