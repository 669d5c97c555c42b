import { monthsOf, yearsAndMonthsOf } from '../../lib/counted';
import { parseDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { ageInMonths, type ChildRecord, doseDate, isDoseGiven } from '../../records/childRecord';
import { laterVaccineDoses, routineVaccineDoses, type VaccineDose } from '../../records/data/vaccineSchedule';

/** What a family's own record says about a child's vaccinations: on the page, on paper and as a picture. */

/** A date that no end of a line tears apart. */
export const unbroken = (day: string): string => formatDate(day).replace(/ /g, '\u00a0');

/** The day of a dose as people read it. A stored text that is no date stands as it is; '' where nobody noted the day. */
export function givenDay(child: ChildRecord, dose: number): string {
  const stored = doseDate(child, dose);
  return parseDateKey(stored) ? formatDate(stored) : stored;
}

export interface CertifiedDose extends VaccineDose {
  isGiven: boolean;
  day: string;
}

const certified = (child: ChildRecord, doses: readonly VaccineDose[]): CertifiedDose[] =>
  doses.map((dose) => ({
    ...dose,
    isGiven: isDoseGiven(child, dose.number),
    day: givenDay(child, dose.number),
  }));

export const certifiedRoutine = (child: ChildRecord) => certified(child, routineVaccineDoses);
export const certifiedLater = (child: ChildRecord) =>
  certified(child, laterVaccineDoses).filter(({ isGiven }) => isGiven);

/** Of the eight doses until 18 months. */
export function vaccineStars(child: ChildRecord): { count: number; percent: number } {
  const count = certifiedRoutine(child).filter(({ isGiven }) => isGiven).length;
  return { count, percent: Math.round((count / routineVaccineDoses.length) * 100) };
}

/** An age in months as the pages of a child write it. */
export function ageText(months: number): string {
  if (months === 0) return 'أقل من شهر';
  return months < 24 ? monthsOf(months) : yearsAndMonthsOf(months);
}

/** The lines of a certificate about the child. */
export function birthLines({ birth }: ChildRecord): { birth: string; age: string } {
  const months = ageInMonths(birth);
  return { birth: parseDateKey(birth) ? formatDate(birth) : '', age: months === null ? '' : ageText(months) };
}

export const starsLine = (child: ChildRecord): string => {
  const { count, percent } = vaccineStars(child);
  return `المسجّل: ${count} من ${routineVaccineDoses.length} (${percent}٪)`;
};
