import { dateKey, daysBetween } from '../../lib/dates';
import { type ChildRecord, childNameOrDefault, isDoseGiven } from '../childRecord';
import { childVaccineSchedule } from '../data/vaccineSchedule';
import { childVaccineDueDate } from '../vaccineDates';

/** What is due in the household right now, child by child. */

/** The day on which the notice of it was last put away. */
export const dueDismissKey = 'kirot-due-dismiss';

const soon = 30 * 60_000;
const days = ['النهارده', 'بكره'];

export function vaccinationsDue(children: readonly ChildRecord[], now = Date.now()): string[] {
  const today = dateKey(new Date(now));
  return children.flatMap((child) =>
    childVaccineSchedule.flatMap(({ number, age, vaccines }) => {
      const due = isDoseGiven(child, number) ? null : childVaccineDueDate(child, age);
      const day = due && days[daysBetween(today, due)];
      return day ? [`ميعاد تطعيم ${childNameOrDefault(child.name)} ${day}: ${vaccines}`] : [];
    }),
  );
}

export interface DoseDue {
  childId: string;
  entryId: string;
  /** Changes from minute to minute. */
  when: string;
  clock: string;
  who: string;
  what: string;
}

/** From half an hour before its time a dose is due until somebody says that it was given. */
export const dosesDue = (children: readonly ChildRecord[], now = Date.now()): DoseDue[] =>
  children.flatMap(({ id: childId, name, meds }) =>
    meds.flatMap(({ id: entryId, next, treatment, dose }) => {
      const at = new Date(next).getTime();
      if (!next || !(at - soon <= now)) return [];
      const minutes = Math.max(1, Math.round((at - now) / 60_000));
      return [
        {
          childId,
          entryId,
          when: at > now ? `الجرعة الجاية كمان ${minutes} دقيقة` : 'ميعاد الجرعة عدّى',
          clock: next.slice(11, 16),
          who: childNameOrDefault(name),
          what: `${treatment}${dose && ` - ${dose}`}`,
        },
      ];
    }),
  );
