import {
  addDays,
  addMonthsClamped,
  atClock,
  type DateKey,
  daysBetween,
  localDateKey,
  parseDateKey,
} from '../../lib/dates';
import { toLatinDigits } from '../../lib/digits';
import { type ChildRecord, doseDate, isDoseGiven } from '../childRecord';
import {
  childVaccineSchedule,
  laterVaccineDoses,
  routineVaccineDoses,
  type VaccineDose,
} from '../data/vaccineSchedule';

/** When a child's vaccinations are due, and when their reminders ring. */

/** The age of a dose in months, read from its words. */
export function vaccineAgeMonths(age: string): number | null {
  if (age.includes('الولادة')) return 0;
  if (age.startsWith('شهران')) return 2;
  const [, number, unit] = /^(\d+)\s*(سن|شه)/.exec(toLatinDigits(age)) ?? [];
  if (!number) return null;
  return unit === 'سن' ? Number(number) * 12 : Number(number);
}

export function vaccineDueDate(birth: string, age: string): DateKey | null {
  const born = parseDateKey(birth);
  const months = vaccineAgeMonths(age);
  return born && months !== null ? localDateKey(addMonthsClamped(born, months)) : null;
}

export const childVaccineDueDate = ({ birth }: Pick<ChildRecord, 'birth'>, age: string): DateKey | null =>
  vaccineDueDate(birth, age);

/** The day until which a dose is in time. Whoever is born shortly before midnight has the first 24 hours until tomorrow. */
export const lastDayOf = ({ age }: VaccineDose, due: DateKey): DateKey =>
  vaccineAgeMonths(age) === 0 ? addDays(due, 1) : due;

/** After a dose that was given late, the day of the next one comes too early: the vaccines need four weeks between them. */
export const isTooSoon = (child: Pick<ChildRecord, 'vac'>, due: DateKey): boolean =>
  routineVaccineDoses.some(({ number, age }) => {
    const given = doseDate(child, number);
    const days = given && vaccineAgeMonths(age) !== 0 ? daysBetween(given, due) : -1;
    return days >= 0 && days < 28;
  });

export const reminderAtThreeDaysBefore = (due: DateKey): number => atClock(addDays(due, -3), '09:00');
export const reminderAtDueDay = (due: DateKey): number => atClock(due, '09:00');

/** Whoever notes a dose that fell due longer ago than this has hardly come home with it today. */
const longAgoDays = 60;

const isLongAgo = (child: Pick<ChildRecord, 'birth'>, { age }: VaccineDose): boolean => {
  const due = childVaccineDueDate(child, age);
  return due !== null && daysBetween(due, localDateKey()) > longAgoDays;
};

/** The day that stands beside a dose until somebody chooses another. '' for an old dose: today would be a false date. */
export const likelyDoseDay = (child: Pick<ChildRecord, 'birth'>, dose: VaccineDose): DateKey | '' =>
  isLongAgo(child, dose) ? '' : localDateKey();

/** The doses of years ago that nobody noted down. */
export const unnotedOldDoses = (child: Pick<ChildRecord, 'birth' | 'vac'>): VaccineDose[] =>
  childVaccineSchedule.filter((dose) => !isDoseGiven(child, dose.number) && isLongAgo(child, dose));

export interface UpcomingDose {
  d: VaccineDose;
  due: DateKey;
}

/** The doses that are not given yet and still ring on their day, in the order of the schedule. */
export function upcomingChildDoses(
  child: Pick<ChildRecord, 'birth' | 'vac'>,
  now: number = Date.now(),
): UpcomingDose[] {
  return childVaccineSchedule.flatMap((d) => {
    const due = isDoseGiven(child, d.number) ? null : childVaccineDueDate(child, d.age);
    return due && reminderAtDueDay(due) > now ? [{ d, due }] : [];
  });
}

/**
 * A dose that was missed lately is still the next one. Further back only the record of a child whose doses are noted can
 * tell that it was missed.
 */
function mayBeMissed({ vac }: Pick<ChildRecord, 'vac'>, due: DateKey): boolean {
  const isKept = Object.values(vac).some(Boolean);
  return daysBetween(due, localDateKey()) <= (isKept ? 365 : longAgoDays);
}

/** The next of the doses from birth to 18 months, and after them that of the school years. */
export function nextDose(child: Pick<ChildRecord, 'birth' | 'vac'>): UpcomingDose | undefined {
  const ahead = ([d, ...others]: readonly VaccineDose[]): UpcomingDose | undefined => {
    const due = d && !isDoseGiven(child, d.number) ? childVaccineDueDate(child, d.age) : null;
    if (!d || !due || !mayBeMissed(child, due)) return d && ahead(others);
    const today = localDateKey();
    return { d, due: due < today && lastDayOf(d, due) >= today ? today : due };
  };
  return ahead(routineVaccineDoses) ?? ahead(laterVaccineDoses);
}

/** The doses whose day is over and that nobody noted. */
export const missedDoses = (child: Pick<ChildRecord, 'birth' | 'vac'>): VaccineDose[] =>
  childVaccineSchedule.filter((dose) => {
    const due = isDoseGiven(child, dose.number) ? null : childVaccineDueDate(child, dose.age);
    return due !== null && lastDayOf(dose, due) < localDateKey();
  });
