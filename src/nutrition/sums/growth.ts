import { daysBetween } from '../../lib/dates';
import {
  type GrowthIndicator,
  type GrowthMeasure,
  type GrowthSex,
  growthLineLabels,
  growthLmsTable,
  growthPercentileTable,
  growthReferenceFirstMonth,
  growthReferenceLms,
  growthSexCode,
  type Lms,
  type PercentileRow,
} from '../data/growthTables';

/** Where a child's measurement stands among children of the same age and sex. */

const daysOfMonth = 30.4375;
const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** With one decimal, from 0 to 228; NaN when one of the days does not exist. */
export const growthAgeMonths = (birth: string, day: string): number =>
  clamp(Math.round((daysBetween(birth, day) / daysOfMonth) * 10) / 10, 0, 228);

/** The row at a place between two rows: whole places are the rows themselves. */
function rowAt<Row extends readonly number[]>(rows: readonly Row[], place: number): Row {
  const lower = clamp(Math.floor(place), 0, rows.length - 2);
  const part = clamp(place - lower, 0, 1);
  const [from, to] = [rows[lower], rows[lower + 1]];
  if (!from || !to) throw new RangeError(`no row at ${place}`);
  return from.map((value, at) => value + ((to[at] ?? value) - value) * part) as unknown as Row;
}

/** The five lines of an age, with one decimal. A baby of two weeks lies between the lines of birth and of one month. */
export const growthLinesAt = (sex: GrowthSex, measure: GrowthMeasure, months: number): PercentileRow =>
  rowAt(growthPercentileTable[sex][measure], months).map(
    (value) => Math.round(value * 10) / 10,
  ) as unknown as PercentileRow;

export const growthLmsAt = (sex: GrowthSex, measure: GrowthMeasure, months: number): Lms =>
  rowAt(growthLmsTable[sex][measure], months);

export const referenceLmsAt = (sex: GrowthSex, indicator: GrowthIndicator, months: number): Lms =>
  rowAt(growthReferenceLms[indicator][growthSexCode(sex)], months - growthReferenceFirstMonth);

function zScore([l, m, s]: Lms, value: number): number {
  const z = l === 0 ? Math.log(value / m) / s : ((value / m) ** l - 1) / (l * s);
  return clamp(z, -4, 4);
}

export const growthZScore = (sex: GrowthSex, measure: GrowthMeasure, months: number, value: number): number =>
  zScore(growthLmsAt(sex, measure, months), value);

export const referenceZScore = (sex: GrowthSex, indicator: GrowthIndicator, months: number, value: number): number =>
  zScore(referenceLmsAt(sex, indicator, months), value);

/** The measurement that lies on the curve of a z-score. */
export function referenceValueAtZ(sex: GrowthSex, indicator: GrowthIndicator, months: number, z: number): number {
  const [l, m, s] = referenceLmsAt(sex, indicator, months);
  return l === 0 ? m * Math.exp(s * z) : m * (1 + l * s * z) ** (1 / l);
}

/** The z-scores of the lines in `growthLineLabels`. */
export const growthCurveZ = [-1.881, -1.036, 0, 1.036, 1.881] as const;

/** How many of 100 children measure less: the normal distribution by formula 26.2.17 of Abramowitz and Stegun. */
export function zToPercentile(z: number): number {
  const t = 1 / (1 + 0.2316419 * Math.abs(z));
  const tail =
    0.3989423 *
    Math.exp((-z * z) / 2) *
    t *
    (0.3193815 + t * (-0.3565638 + t * (1.781478 + t * (-1.821256 + t * 1.330274))));
  return clamp(Math.round((z > 0 ? 1 - tail : tail) * 1000) / 10, 0.1, 99.9);
}

/** Between which lines of its month a measurement lies. */
export function growthBandText(row: PercentileRow, value: number): string {
  if (value < row[0]) return 'أقل من خط ٣';
  if (value > row[4]) return 'أعلى من خط ٩٧';
  const line = row.indexOf(value);
  if (line >= 0 && line < 4) return `على خط ${growthLineLabels[line]}`;
  const above = row.findIndex((limit) => value <= limit);
  return `بين خط ${growthLineLabels[above - 1]} وخط ${growthLineLabels[above]}`;
}
