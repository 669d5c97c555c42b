import { hoursOf } from '../../lib/counted';
import { addDays, dateTimeKey, localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import type { ChildTreatmentEntry } from '../childRecord';
import { addHoursToDateTime } from './medicineTimes';
import type { ListedMedicine } from './ownMedicine';

/** Stands for the hours of a treatment without any, and for its next dose: nothing rings for it. */
export const asNeeded = 'عند اللزوم';

export const nextDoseAt = (taken: string | number, every: string): string =>
  every === asNeeded ? asNeeded : addHoursToDateTime(taken, every);

export const howOften = (every: string): string =>
  every === asNeeded ? asNeeded : `كل ${every ? hoursOf(every) : '-'}`;

export const zoneAt = (at: string | number): string => (at === '' ? '' : String(new Date(at).getTimezoneOffset()));

/** A child's treatment after a dose was given just now. */
export function withDoseTaken(entry: ChildTreatmentEntry, now = Date.now()): ChildTreatmentEntry {
  // Not from the written hour: in the night when the clock is set back, there are two of the same.
  return { ...entry, taken: dateTimeKey(now), next: nextDoseAt(now, entry.every), zone: zoneAt(now) };
}

/** After a flight the last dose is as long ago as before, and the next one keeps its distance to it. */
export function byThisClock(entry: ChildTreatmentEntry): ChildTreatmentEntry {
  const at = Date.parse(`${entry.taken}Z`) + Number(entry.zone) * 60_000;
  if (!entry.zone || Number.isNaN(at) || dateTimeKey(at) === entry.taken) return entry;
  return { ...withDoseTaken(entry, at), ...(!entry.next && { next: '' }) };
}

/** The treatment is over: nothing calls for it any more. A dose that is given later begins it again. */
export const withoutNext = (entry: ChildTreatmentEntry): ChildTreatmentEntry => ({ ...entry, next: '' });

/** So long a treatment counts of which no dose was noted: nobody knows when it ended. */
const daysWithoutDose = 14;
const isLongAgo = (day: string) => day < addDays(localDateKey(), -daysWithoutDose);

/** «كل 8 ساعات». Nobody takes an antibiotic of spring for one of today: it may have ended without a word. */
const timesOf = ({ every, taken }: ChildTreatmentEntry): string => {
  const day = taken.slice(0, 10);
  const lastDose = every !== asNeeded && day && isLongAgo(day) && `آخر جرعة متسجلة ${formatDate(day)}`;
  return [every && howOften(every), lastDose].filter(Boolean).join('، ');
};

const isCurrent = ({ date, every, taken, next }: ChildTreatmentEntry) =>
  next !== '' || (taken === '' && every !== asNeeded && !isLongAgo(date));

/** What a child takes these days, as the doctor must see it. */
export const treatmentsForDoctor = (treatments: readonly ChildTreatmentEntry[]): ListedMedicine[] =>
  treatments
    .filter((entry) => isCurrent(entry) && entry.treatment.trim())
    .map((entry) => ({ id: entry.id, name: entry.treatment, dose: entry.dose, times: timesOf(entry), log: [] }));
