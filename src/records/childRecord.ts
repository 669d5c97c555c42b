import { type LabResultEntry, labResultsOf } from '../kit/labResults';
import { parseDateKey } from '../lib/dates';
import { newRecordId } from '../lib/ids';
import { childKg } from '../lib/measured';
import { type Fields, isFields } from '../services/stores/storage';
import { type Entry, entriesOf, fillTexts, personIdOf, textOf } from '../services/stores/storedJson';
import { byThisClock } from './medicines/treatments';

/** One child of the household, from the day of birth on. Dates are 'YYYY-MM-DD' or ''. */

const blankTexts = { name: '', birth: '', firstVac: '', allergies: '', chronic: '', notes: '' };
/** Kilograms and centimetres as decimal texts; one of them may be ''. */
const blankGrowth = { date: '', weight: '', height: '' };
const blankIllness = { date: '', what: '', med: '', dose: '', by: '', notes: '' };
/**
 * `every` is hours as text; `taken` and `next` are 'YYYY-MM-DDTHH:MM' or ''. Or `every` and `next` are `asNeeded`. `zone` is
 * how many minutes the clock that showed `taken` was behind Greenwich; '' in older records.
 */
const blankTreatment = { date: '', disease: '', treatment: '', dose: '', every: '8', taken: '', next: '', zone: '' };

export type GrowthEntry = Entry<typeof blankGrowth>;
export type IllnessEntry = Entry<typeof blankIllness>;
export type ChildTreatmentEntry = Entry<typeof blankTreatment>;

export type ChildRecord = typeof blankTexts & {
  id: string;
  /** Newest first, as `illness` and `labs`. */
  meds: ChildTreatmentEntry[];
  /** In the order in which they were added. */
  growth: GrowthEntry[];
  illness: IllnessEntry[];
  labs: LabResultEntry[];
  /** The given doses by number. `doseDate` reads them. */
  vac: Record<string, string | { date?: string } | undefined>;
  remind: Record<string, boolean>;
};

/** What was once kept in grams. */
const inKg = (weight: string) => (Number(weight) > 0 ? String(childKg(Number(weight))) : weight);

export const newChildId = () => newRecordId(4);

export function readChildRecord(stored: Fields): ChildRecord {
  return {
    ...fillTexts(blankTexts, stored),
    id: personIdOf(stored.id) || newChildId(),
    meds: entriesOf(stored.meds, blankTreatment).map(byThisClock),
    growth: entriesOf(stored.growth, blankGrowth).map((entry) => ({ ...entry, weight: inKg(entry.weight) })),
    illness: entriesOf(stored.illness, blankIllness),
    labs: labResultsOf(stored.labs),
    vac: isFields(stored.vac) ? (stored.vac as ChildRecord['vac']) : {},
    remind: isFields(stored.remind) ? (stored.remind as ChildRecord['remind']) : {},
  };
}

export const newChildRecord = (name = '', birth = ''): ChildRecord => readChildRecord({ name, birth });

/** How texts call a child. */
export const childNameOrDefault = (name: string): string => name || 'طفلك';

/** Whole months of age, or null without a birth date or before it. */
export function ageInMonths(birth: string, today: Date = new Date()): number | null {
  const born = parseDateKey(birth);
  if (!born) return null;
  const months = (today.getFullYear() - born.getFullYear()) * 12 + today.getMonth() - born.getMonth();
  const whole = today.getDate() < born.getDate() ? months - 1 : months;
  return whole < 0 ? null : whole;
}

/** Whether a dose was given, also where nobody noted when. */
export const isDoseGiven = ({ vac }: Pick<ChildRecord, 'vac'>, dose: number): boolean => Boolean(vac[dose]);

/** Notes a dose as given, also without a day: '' where nobody knows it. */
export const withDose = (child: ChildRecord, dose: number, day: string): ChildRecord => ({
  ...child,
  vac: { ...child.vac, [dose]: day || {} },
});

/** The day on which a dose was given, or ''. */
export function doseDate({ vac }: Pick<ChildRecord, 'vac'>, dose: number): string {
  const given = vac[dose];
  return textOf(isFields(given) ? given.date : given);
}
