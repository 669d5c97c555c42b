import { addDays } from '../../lib/dates';
import { isSugarOfEitherUnit, lowPressureBelow } from '../../lib/measured';
import { inFull, type Reading } from '../readings/readings';
import texts from './readingSigns.built';

export interface ReadingSign {
  /** The newest reading that the advice is about. */
  reading: Reading;
  advice: string;
}

/** At home; in a clinic the limits are a little higher. */
const isRaised = (upper: number, lower: number) => upper >= 135 || lower >= 85;

/** Once is no illness yet, and not nothing either. */
export const hasRaisedPressure = (readings: readonly Reading[]): boolean =>
  readings.map(inFull).some(({ k, a, b = 0 }) => k === 'bp' && isRaised(a, b));

export const areOfTwoDays = (readings: readonly Reading[]): boolean => new Set(readings.map(({ d }) => d)).size > 1;

/** Whose advice stands among everybody's: `pregnancy` means somebody who is pregnant or has a newborn. */
export interface InTheHouse {
  pregnancy: boolean;
  children: boolean;
}

const isRaisedSugar = ({ k, a, tag }: Reading) =>
  k === 'sugar' && a <= 300 && (a >= 200 || (tag === 'صايم' && a >= 126));

const rules: readonly {
  fits: (reading: Reading) => boolean;
  advice: string;
  /** Only where there is somebody like that. */
  of?: keyof InTheHouse;
  /** One day says nothing yet. */
  onTwoDays?: boolean;
}[] = [
  { fits: ({ k, a, b = 0 }) => k === 'bp' && (a >= 180 || b >= 120), advice: texts.pressure },
  {
    fits: ({ k, a, b = 0 }) => k === 'bp' && (a >= 160 || b >= 110),
    advice: texts.pregnantHigh,
    of: 'pregnancy',
  },
  {
    fits: ({ k, a, b = 0 }) => k === 'bp' && (a >= 140 || b >= 90) && a < 160 && b < 110,
    advice: texts.pregnant,
    of: 'pregnancy',
  },
  { fits: ({ k, a, b = 0 }) => k === 'bp' && isRaised(a, b), advice: texts.pressureTwoDays, onTwoDays: true },
  { fits: ({ k, a, b = 0 }) => k === 'bp' && a < lowPressureBelow && b < 90, advice: texts.pressureLow },
  { fits: ({ k, a }) => k === 'sugar' && (a > 300 || isSugarOfEitherUnit(a)), advice: texts.sugarHigh },
  { fits: isRaisedSugar, advice: texts.pregnantSugar, of: 'pregnancy' },
  {
    fits: ({ k, a, tag }) => k === 'sugar' && tag === 'صايم' && a >= 92 && a < 126,
    advice: texts.pregnantFasting,
    of: 'pregnancy',
  },
  { fits: isRaisedSugar, advice: texts.childSugar, of: 'children' },
  { fits: isRaisedSugar, advice: texts.sugarRaised },
  { fits: ({ k, a }) => k === 'sugar' && a <= 70, advice: texts.sugarLow },
];

/**
 * Two kilograms within three days are water, also for who stands on the scale a little later each morning. More than eight
 * are somebody else on it.
 */
export function waterWeight(newest: Reading, list: readonly Reading[]): boolean {
  const from = addDays(newest.d, -3);
  const isGain = ({ k, a, d, at }: Reading) => {
    const gain = Math.round((newest.a - a) * 10) / 10;
    return k === 'weight' && at < newest.at && d >= from && gain >= 2 && gain <= 8;
  };
  return newest.k === 'weight' && list.some(isGain);
}

/**
 * The highest weight of the last ninety days, if the newest is lighter by a twentieth or more. Who lost more than a quarter
 * is somebody else on the scale.
 */
export function heavierBefore(newest: Reading, list: readonly Reading[]): Reading | undefined {
  const from = addDays(newest.d, -90);
  return list
    .filter(({ k, at, d }) => k === 'weight' && at < newest.at && d >= from)
    .filter(({ a }) => newest.a <= a * 0.95 && newest.a >= a * 0.75)
    .reduce<Reading | undefined>((most, one) => (most && most.a >= one.a ? most : one), undefined);
}

/** Readings that need a doctor, with what the guide says to them everywhere. */
export const signsOf = (readings: readonly Reading[], house: InTheHouse): ReadingSign[] =>
  rules
    .filter(({ of }) => !of || house[of])
    .flatMap(({ fits, advice, onTwoDays }) => {
      const fitting = readings
        .map(inFull)
        .filter(fits)
        .sort((one, other) => other.at - one.at);
      const [reading] = fitting;
      return reading && (!onTwoDays || areOfTwoDays(fitting)) ? [{ reading, advice }] : [];
    });
