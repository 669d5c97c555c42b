import { addDays, type DateKey, parseDateKey } from '../../lib/dates';
import { toLatinDigits } from '../../lib/digits';

const shortest = 15;
const longest = 60;

const isPossible = (days: number) => days >= shortest && days <= longest;

/** Lengths as people list them: «٢٧، ٢٩ 28», «٢٧-٢٩», «٢٧ و٢٩ يوم». */
const listed = (typed: string): number[] =>
  toLatinDigits(typed)
    .replace(/٫/g, '.')
    .split(/[^\d.]+/)
    .filter(Boolean)
    .map(Number);

/** Lengths of past cycles. What is no possible length is left out. */
export const pastLengths = (typed: string): number[] => listed(typed).filter(isPossible);

/** The mean is not that of everything that was typed. */
export const isAnyLeftOut = (typed: string): boolean => !listed(typed).every(isPossible);

export interface Cycle {
  /** Of the past cycles: their mean, which counts before the typed length, and how far they lie apart. */
  mean: number | null;
  spread: number;
  length: number;
  /** Missing while the date or a possible length is missing. */
  dates?: { next: DateKey; ovulation: readonly [from: DateKey, to: DateKey]; fertileFrom: DateKey };
}

export function cycleOf(lastPeriod: string, typedLength: string, typedPast: string): Cycle {
  const past = pastLengths(typedPast);
  const mean = past.length > 0 ? Math.round(past.reduce((sum, days) => sum + days, 0) / past.length) : null;
  const spread = past.length > 1 ? Math.max(...past) - Math.min(...past) : 0;
  const length = mean ?? Math.round(Number(typedLength));
  const known = { mean, spread, length };
  if (!parseDateKey(lastPeriod) || !isPossible(length)) return known;
  const next = addDays(lastPeriod, length);
  return {
    ...known,
    dates: { next, ovulation: [addDays(next, -16), addDays(next, -10)], fertileFrom: addDays(next, -23) },
  };
}
