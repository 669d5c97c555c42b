import { numberIn } from '../../lib/typedNumber';

/** A tenth of a pupil's weight with one decimal, or null while no weight is typed. What follows the number is ignored. */
export function bagLimit(typed: string): string | null {
  const weight = numberIn(typed);
  return weight > 0 && weight < 200 ? (Math.round(weight) / 10).toFixed(1) : null;
}
