import { daysBetween, localDateKey } from '../../lib/dates';
import { type ChildRecord, childNameOrDefault, isDoseGiven } from '../childRecord';
import { childVaccineSchedule } from '../data/vaccineSchedule';
import { childVaccineDueDate } from '../vaccines/vaccineDates';

/** The day on which the notice of what is due was last put away. */
export const dueDismissKey = 'kirot-due-dismiss';

const days = ['النهارده', 'بكره'];

/** The vaccinations of today and tomorrow, child by child. */
export function vaccinationsDue(children: readonly ChildRecord[], now = Date.now()): string[] {
  const today = localDateKey(new Date(now));
  return children.flatMap((child) =>
    childVaccineSchedule.flatMap(({ number, age, vaccines }) => {
      const due = isDoseGiven(child, number) ? null : childVaccineDueDate(child, age);
      const day = due && days[daysBetween(today, due)];
      return day ? [`ميعاد تطعيم ${childNameOrDefault(child.name)} ${day}: ${vaccines}`] : [];
    }),
  );
}
