import { ownWords } from '../../services/text/textPipeline';
import { fitted, fontOf, frame, openPicture, type Pen, pictureInk, say, star, written } from '../picture';

const { ink, soft, violet, gold, rose, cream } = pictureInk;
const plex = 'IBM Plex Sans Arabic';
const middle = 540;

/** Flags on a string between the upper corners. */
function flags(pen: Pen): void {
  const [count, wide, first] = [13, 70, 85];
  const dip = (at: number) => 70 + 34 * Math.sin((Math.PI * at) / count);
  for (let at = 0; at < count; at++) {
    const x = first + wide * at;
    pen.beginPath();
    pen.moveTo(x + 4, dip(at));
    pen.lineTo(x + wide - 4, dip(at + 1));
    pen.lineTo(x + wide / 2, dip(at + 0.5) + 52);
    pen.fillStyle = [rose, gold, violet, '#3f9f7d'][at % 4] ?? rose;
    pen.fill();
  }
  pen.beginPath();
  for (let at = 0; at <= count; at += 0.25) pen.lineTo(first + wide * at, dip(at));
  pen.strokeStyle = violet;
  pen.lineWidth = 4;
  pen.stroke();
}

/** Light behind the name, and small stars that fall beside the words. */
function background(pen: Pen): void {
  const light = pen.createRadialGradient(middle, 580, 0, middle, 580, 440);
  light.addColorStop(0, 'rgba(255, 255, 255, .95)');
  light.addColorStop(1, 'rgba(255, 255, 255, 0)');
  pen.fillStyle = light;
  pen.fillRect(100, 140, 880, 880);
  const fallen = [
    [128, 214, 13, rose],
    [196, 292, 8, violet],
    [118, 420, 9, gold],
    [92, 846, 7, rose],
    [94, 1016, 9, gold],
    [190, 1120, 9, violet],
    [126, 1190, 7, rose],
  ] as const;
  for (const [left, top, radius, colour] of fallen) {
    star(pen, left, top, radius, colour);
    // The other side has its own, a little higher.
    star(pen, 1080 - left, top - 26, radius, colour);
  }
}

/** The text in lines of at most `width`. A longer word stands alone. */
export function linesOf(text: string, width: number, measure: (line: string) => number): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = lines.length > 0 ? `${lines[lines.length - 1]} ${word}` : word;
    if (lines.length > 0 && measure(longer) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

/** The first half of a name means something else alone. */
const halfName = / (?:عبد|أبو|ابو|بن|ابن|بنت)$/;

/** At most `most` characters. Half a word is left out, unless it is the only one. */
export function shortened(text: string, most: number): string {
  const letters = Array.from(text.trim().replace(/\s+/g, ' '));
  const start = letters.slice(0, most).join('');
  if (letters.length <= most) return start;
  const whole = letters[most] === ' ' || !start.includes(' ') ? start : start.slice(0, start.lastIndexOf(' '));
  return whole.trim().replace(halfName, '');
}

/** Small words stay with the one that follows, numbers with the one before. */
const glued = (text: string) =>
  text.replace(/(^| )(في|من|على|عن|مع|يا|ما|لا|ال|كل) /g, '$1$2\u00a0').replace(/ (?=[٠-٩])/g, '\u00a0');

/** The largest letters in which the achievement has its place, in lines of about one length. */
function achievementLines(pen: Pen, achievement: string): { size: number; lines: string[] } {
  const text = glued(written(ownWords(shortened(achievement, 60))));
  const split = (size: number, width: number) =>
    linesOf(text, width, (line) => {
      pen.font = fontOf('Readex Pro', size);
      return pen.measureText(line).width;
    });
  const size = [70, 62, 54].find((size) => split(size, 820).length <= (size === 70 ? 2 : 3)) ?? 46;
  let lines = split(size, 820);
  for (let width = 780; width > 300; width -= 40) {
    const evener = split(size, width);
    if (evener.length > lines.length) break;
    lines = evener;
  }
  return { size, lines: lines.slice(0, 3) };
}

/** A certificate to hang on the wall: 1080 × 1350. */
export async function drawAchievementCertificate(
  name: string,
  achievement: string,
  date: string,
): Promise<HTMLCanvasElement> {
  const pen = await openPicture(1080, 1350, `${name}${achievement}`);
  frame(pen, 44);
  background(pen);
  flags(pen);
  say(pen, 'شهادة إنجاز', middle, 250, { size: 96, colour: ink });
  for (const [away, radius] of [
    [0, 70],
    [140, 32],
    [236, 17],
  ] as const) {
    star(pen, middle - away, 360, radius, gold);
    star(pen, middle + away, 360, radius, gold);
  }
  star(pen, middle, 360, 50, cream);
  star(pen, middle, 360, 34, rose);

  say(pen, 'بكل حب وفخر، بنقدّم الشهادة دي إلى', middle, 494, { size: 44, colour: ink, face: plex });
  const child = written(ownWords(shortened(name, 22))) || 'طفلنا';
  // The festive face has no Latin letters: a name that mixes both alphabets is written in one that has.
  const face = /\p{Script=Latin}/u.test(child) ? 'Readex Pro' : 'Marhey';
  const wording = fitted(pen, child, { size: face === 'Marhey' ? 168 : 148, colour: rose, face, width: 840 }, 84);
  say(pen, child, middle, 612 + wording.size * 0.32, wording);
  say(pen, 'بمناسبة', middle, 786, { size: 44, colour: soft, face: plex });

  const { size, lines } = achievementLines(pen, achievement);
  for (const [at, line] of lines.entries()) {
    const y = 956 + size * 1.3 * (at - (lines.length - 1) / 2);
    say(pen, line, middle, y, { size, colour: violet, face: 'Readex Pro', width: 860 });
  }
  for (let at = -3; at < 4; at++) star(pen, middle + 66 * at, 1116, at % 2 ? 10 : 17, at % 2 ? rose : gold);
  say(pen, 'بنحبك كتير', middle, 1200, { size: 54, colour: ink });
  say(pen, written(date), middle, 1258, { size: 36, colour: soft, face: plex });
  return pen.canvas;
}
