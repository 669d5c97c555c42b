import { type ActivityBand, activityPalBands, basalMetabolicRate } from '../../lib/energy';
import { heightInCm, shortestAdult } from '../../lib/measured';
import { parseDecimalInput } from '../../lib/typedNumber';
import { waterNeed } from '../../nutrition/sums/water';
import { defineStore } from '../../services/stores/store';
import { fieldsOf, fillTexts } from '../../services/stores/storedJson';
import { readGender } from '../../services/text/gender';

export const myNumbersKey = 'kirot-numbers-v1';

/** Every field is the text of its control. Without a sex, the visitor's own counts. */
export const myNumbersDefaults = { kg: '', cm: '', age: '', sex: '', band: 'light' };
export type MyNumbersInputs = typeof myNumbersDefaults;

export const myNumbers = defineStore<MyNumbersInputs>({
  key: myNumbersKey,
  read(json) {
    const stored = fieldsOf(json);
    // Without a version, a man stood there before anybody had chosen.
    const sex = stored.v || stored.sex === 'f' ? stored.sex : '';
    return { ...fillTexts(myNumbersDefaults, { ...stored, sex }), v: 2 };
  },
});

export const withOwnSex = (inputs: MyNumbersInputs): MyNumbersInputs => ({
  ...inputs,
  sex: inputs.sex || readGender() || 'm',
});

/** A class counts from its number on. */
export const bmiClasses = [
  [0, 'نحافة'],
  [18.5, 'وزن طبيعي'],
  [25, 'زيادة وزن'],
  [30, 'سمنة درجة أولى'],
  [35, 'سمنة درجة تانية'],
  [40, 'سمنة درجة تالتة'],
] as const;

const within = (value: number, low: number, high: number): number | null =>
  value >= low && value <= high ? value : null;

export interface MyNumbersResults {
  /** The classes are those of adults: none for somebody younger. */
  bmi?: { value: number; name?: string };
  /** Kilocalories a day, from and to. */
  energy?: readonly [low: number, high: number];
  /** Litres a day. */
  fluids?: number;
}

/** What follows from the numbers that are there. */
export function resultsOf({ kg, cm, age, sex, band }: MyNumbersInputs): MyNumbersResults {
  const weight = within(parseDecimalInput(kg), 20, 300);
  const height = within(heightInCm(parseDecimalInput(cm)), shortestAdult, 250);
  const results: MyNumbersResults = {};
  if (weight === null) return results;
  if (height !== null) {
    // In this order 64 kg and 160 cm give exactly 25.
    const value = (weight * 10_000) / (height * height);
    const [, name] = [...bmiClasses].reverse().find(([from]) => value >= from) ?? bmiClasses[0];
    results.bmi = parseDecimalInput(age) < 18 ? { value } : { value, name };
  }
  const atRest = basalMetabolicRate(sex, parseDecimalInput(age), weight);
  const [low, high] = activityPalBands[band as ActivityBand] ?? activityPalBands.light;
  if (atRest !== null) results.energy = [Math.round(atRest * low), Math.round(atRest * high)];
  if (!(parseDecimalInput(age) < 18)) results.fluids = waterNeed(sex, weight).total;
  return results;
}
