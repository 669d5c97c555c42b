import { childKg, heightInCm } from '../../lib/measured';
import { numberIn } from '../../lib/typedNumber';
import type { ChildRecord } from '../../records/childRecord';
import type { GrowthIndicator, GrowthMeasure, GrowthSex } from '../data/growthTables';
import { growthAgeMonths, growthBandText, growthLinesAt, growthZScore, zToPercentile } from './growth';

/** What was measured on one day. */
export interface GrowthPoint {
  /** Age in months. */
  m: number;
  /** Kilograms. */
  w: number | undefined;
  /** Centimetres. */
  h: number | undefined;
  /** The day, or that it was typed on the page. */
  note: string;
  typed?: true;
}

const oldestMonth = 228;

/** Nobody weighs nothing. */
const measured = (amount: number) => (amount > 0 && Number.isFinite(amount) ? amount : undefined);
const weightIn = (text: string) => measured(childKg(numberIn(text)));
const heightIn = (text: string) => measured(heightInCm(numberIn(text)));

/** The child's noted measurements in their order. Without a date of birth there is no age, and so no place for them. */
export const recordedPoints = ({ birth, growth }: Pick<ChildRecord, 'birth' | 'growth'>): GrowthPoint[] =>
  growth
    .map(({ date, weight, height }) => ({
      m: growthAgeMonths(birth, date),
      w: weightIn(weight),
      h: heightIn(height),
      note: date,
    }))
    .filter(({ m }) => !Number.isNaN(m));

/** Taller or heavier than any child that is not two years old, in centimetres and kilograms. */
const isPastTwo = (w = 0, h = 0) => w >= 20 || h >= 100;

/** The measurement that stands in the fields of the page, if it is one. «13 سنة» are years, as 13 is beside 150 cm. */
export function typedPoint(age: string, weight: string, height: string): GrowthPoint[] {
  const [w, h] = [weightIn(weight), heightIn(height)];
  const typed = numberIn(age);
  const isYears = /[\d٠-٩]\s*سن/.test(age) || (typed < 20 && isPastTwo(w, h));
  const m = isYears ? typed * 12 : typed;
  return m >= 0 && m <= oldestMonth && (w ?? h) !== undefined ? [{ m, w, h, note: 'إدخال يدوي', typed: true }] : [];
}

/** Between 60 and 61 months no table has a row: such a point still stands among the small children. */
export const isUpToFive = ({ m }: GrowthPoint): boolean => m < 61;

/** The typed point, or the one at the greatest age: of it people want to know what it means. */
export const newestOf = <Point extends { m: number; typed?: true | undefined }>(points: readonly Point[]) =>
  points.find(({ typed }) => typed) ??
  points.reduce<Point | undefined>((last, point) => (last && last.m > point.m ? last : point), undefined);

export interface GrowthResult {
  band: string;
  /** The line 50 of that month. */
  middle: number;
  percentile: number;
  z: number;
}

/** Up to five years. */
export function growthResult(sex: GrowthSex, measure: GrowthMeasure, months: number, value: number): GrowthResult {
  const row = growthLinesAt(sex, measure, months);
  const z = growthZScore(sex, measure, months, value);
  return { band: growthBandText(row, value), middle: row[2], percentile: zToPercentile(z), z };
}

export interface ReferenceIndicator {
  key: GrowthIndicator;
  title: string;
  unit: string;
  from: number;
  to: number;
  measured: (point: GrowthPoint) => number | undefined;
}

const bodyMassIndex = ({ w, h }: GrowthPoint) => w && h && Math.round((w / (h / 100) ** 2) * 10) / 10;

/** What is compared from five years on, in the order of the page. */
export const growthReferenceIndicators: readonly ReferenceIndicator[] = [
  { key: 'hfa', title: 'الطول بالنسبة للعمر', unit: 'سم', from: 61, to: 228, measured: ({ h }) => h },
  { key: 'bmi', title: 'BMI بالنسبة للعمر', unit: 'كجم/م²', from: 61, to: 228, measured: bodyMassIndex },
  { key: 'wfa', title: 'الوزن بالنسبة للعمر (٥–١٠ سنين بس)', unit: 'كجم', from: 61, to: 120, measured: ({ w }) => w },
];

/** How a lighter and a heavier child are called, or a shorter and a taller one. */
const comparisons = {
  w: ['أخف', 'أتقل', ''],
  wfa: ['أخف', 'أتقل', ''],
  h: ['أقصر', 'أطول', ''],
  hfa: ['أقصر', 'أطول', ''],
  bmi: ['أخف', 'أتقل', ' بالنسبة لطولهم'],
} as const;

/** The percentile as a sentence about children, for whoever has never read a curve. */
export function amongChildren(sex: GrowthSex, what: keyof typeof comparisons, percentile: number): string {
  const [less, more, by] = comparisons[what];
  const [children, age, than] = sex === 'boy' ? ['ولد', 'سنه', 'منه'] : ['بنت', 'سنها', 'منها'];
  // The tables say no more than this about the very smallest and the very largest.
  if (percentile < 1 || percentile > 99) {
    const others = percentile < 1 ? more : less;
    return `أكتر من 99 ${children} من كل 100 في ${age} ${others} ${than}${by}. راجعي الأرقام، ولو صح اعرضيها على دكتور الأطفال الأسبوع ده.`;
  }
  const below = Math.round(percentile);
  const advice = percentile < 3 || percentile > 97 ? ' اعرضي القياس على دكتور الأطفال.' : '';
  return `من كل 100 ${children} في ${age}، حوالي ${below} ${less} ${than}${by}، و${100 - below} ${more}.${advice}`;
}
