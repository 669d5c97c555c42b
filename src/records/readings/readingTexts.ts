import { spanOf } from '../../lib/counted';
import { toArabicDigits } from '../../lib/digits';
import { fullLower, fullUpper, isPossiblePressure, pressureValues } from '../../lib/measured';
import { type Reading, type ReadingKind, type ReadingValues, readingKindInfo } from './readings';

/** What was noted in the household's log, in words. They describe the person's own numbers and judge none. */

/** The newest first. What was noted while the clock ran ahead stands where it was noted, and not above all others for ever. */
export function readingsOfKind(list: readonly Reading[], kind: ReadingKind): Reading[] {
  const now = Date.now();
  let last = 0;
  return list
    .filter(({ k }) => k === kind)
    .map((reading) => {
      if (reading.at <= now) last = reading.at;
      return { reading, at: last };
    })
    .reverse()
    .sort((one, other) => other.at - one.at)
    .map(({ reading }) => reading);
}

export const readingValueText = ({ k, a, b }: Pick<Reading, 'k'> & Pick<ReadingValues, 'a' | 'b'>): string =>
  toArabicDigits(k === 'bp' ? pressureValues(a, b) : a);

/** Why a typed pressure is not noted, with the field to mend: it would stay in every average. */
export function refusedPressure({ a, b }: { a?: string; b?: string }): ['a' | 'b', string] | undefined {
  const [upper, lower] = [fullUpper(Number(a)), fullLower(Number(b))];
  if (lower >= upper) return ['b', 'راجعي القراية: الرقم الكبير بيتكتب الأول.'];
  // The lower number may be missing.
  if (isPossiblePressure(upper, lower || 80)) return undefined;
  return [
    'a',
    'راجعي القراية: الكبير بيبقى بين ٥١ و٢٩٩، والصغير بين ٢١ و١٩٩. لو الجهاز كاتب كده فعلا ومعاه تعب، اتصلي بالإسعاف ١٢٣.',
  ];
}

/**
 * '2026-12-05' as ٠٥/١٢, with the day on the right, where an Arabic line begins. Without its marks (U+200F) the stroke would
 * make one number of both, and the month would be read first.
 */
export const readingDayMonth = (day: string): string =>
  toArabicDigits(day.split('-').slice(1, 3).reverse().join('\u200f/\u200f'));

const weekMs = 7 * 86_400_000;

function meanOf(values: readonly (number | undefined)[]): number {
  const known = values.flatMap((value) => value || []);
  return known.length > 0 ? Math.round(known.reduce((sum, value) => sum + value, 0) / known.length) : 0;
}

function meanText(week: readonly Reading[]): string {
  const lower = week[0]?.k === 'bp' ? meanOf(week.map(({ b }) => b)) : 0;
  return toArabicDigits(meanOf(week.map(({ a }) => a)) + (lower > 0 ? `/${lower}` : ''));
}

/** The last seven days beside the seven before; '' while nothing of the kind is noted. */
export function readingTrendText(list: readonly Reading[], kind: ReadingKind, now: number = Date.now()): string {
  const all = readingsOfKind(list, kind);
  const [newest] = all;
  if (!newest) return '';
  const thisWeek = all.filter(({ at }) => now - at <= weekMs);
  const weekBefore = all.filter(({ at }) => now - at > weekMs && now - at <= 2 * weekMs);

  if (thisWeek.length === 0) {
    const day = readingDayMonth(newest.d);
    return `آخر مرة سجلتي ${readingKindInfo[kind].n} كانت ${day}، ومسجلتيش حاجة الأسبوع ده.`;
  }
  if (weekBefore.length === 0) {
    if (thisWeek.length === 1) return 'عندك قراية واحدة الأسبوع ده. لما يبقى في كام قراية، هوريك الاتجاه.';
    const count = toArabicDigits(spanOf(thisWeek.length, 'قراية', 'قرايات'));
    return `متوسط آخر ${count}: ${meanText(thisWeek)}. مفيش قرايات الأسبوع اللي فات للمقارنة.`;
  }
  const before = meanOf(weekBefore.map(({ a }) => a));
  const change = meanOf(thisWeek.map(({ a }) => a)) - before;
  const isSteady = Math.abs(change) <= Math.max(1, Math.round(before * 0.02));
  const way = isSteady ? 'ثابت تقريبًا' : change < 0 ? 'نازل' : 'طالع';
  const sign = change > 0 ? '+' : change < 0 ? '−' : '';
  const size = toArabicDigits(Math.abs(change));
  return `متوسط آخر أسبوع ${meanText(thisWeek)}، والأسبوع اللي قبله ${meanText(weekBefore)} — الرقم ${way} (${sign}${size}).`;
}

/** A sign stays on its side of the number, also between Arabic words. */
export const withSignsInPlace = (text: string): string => text.replace(/\([+−][٠-٩]+\)/, '\u2066$&\u2069');
