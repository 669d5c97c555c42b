import { latinNumber } from '../../lib/digits';
import { fullLower, fullUpper, isPossiblePressure } from '../../lib/measured';
import { parseDecimalInput } from '../../lib/typedNumber';

export type MeasuredAt = 'clinic' | 'home';

/** From these on a reading is high: either number is enough. */
export const highPressureFrom: Record<MeasuredAt, readonly [systolic: number, diastolic: number]> = {
  clinic: [140, 90],
  home: [135, 85],
};

/** «١٣٫٥ على ٨» leaves out a zero. */
const pressureIn = (typed: string, full: (value: number) => number): number => {
  const short = parseDecimalInput(typed);
  return full(short) > short ? full(short) : wholeNumber(typed);
};

const wholeNumber = (typed: string): number => {
  const [number] = /^\s*[+-]?\d+/.exec(latinNumber(typed)) ?? [];
  return number === undefined ? Number.NaN : Number(number);
};

export type PressureCheck =
  { state: 'missing' | 'impossible' | 'swapped' } | { state: 'high' | 'below'; systolic: number; diastolic: number };

/** Two typed numbers. Devices and doctors write '120/80', people at home '12/8': the first field takes both. */
export function checkPressure(high: string, low: string, at: MeasuredAt): PressureCheck {
  const second = low.trim() || (high.split('/')[1] ?? '');
  if (!high.trim() || !second.trim()) return { state: 'missing' };
  const systolic = pressureIn(high.split('/')[0] ?? '', fullUpper);
  const diastolic = pressureIn(second, fullLower);
  if (!isPossiblePressure(systolic, diastolic)) return { state: 'impossible' };
  if (systolic <= diastolic) return { state: 'swapped' };
  const [highFrom, lowFrom] = highPressureFrom[at];
  return { state: systolic >= highFrom || diastolic >= lowFrom ? 'high' : 'below', systolic, diastolic };
}
