import { addDays, type DateKey, daysBetween, parseDateKey, pregnancyDays } from '../../lib/dates';
import { padTwoDigits } from '../../lib/digits';

/** No pregnancy lasts longer: a date so far back is a mistake. */
const longestWeeks = 44;

export type DueDate =
  | { state: 'missing' | 'invalid' }
  /** `week`: whole weeks since the last period. None for a day that is still to come. */
  | { state: 'known'; due: DateKey; week?: number; tooLongAgo?: true };

/** From day, month and year as three lists give them. */
export function dueDateOf(day: string, month: string, year: string, today: DateKey): DueDate {
  if (!day || !month || !year) return { state: 'missing' };
  const start = `${year}-${padTwoDigits(month)}-${padTwoDigits(day)}`;
  if (!parseDateKey(start)) return { state: 'invalid' };
  const due = addDays(start, pregnancyDays);
  const days = daysBetween(start, today);
  if (days < 0) return { state: 'known', due };
  const week = Math.floor(days / 7);
  return { state: 'known', due, week, ...(week > longestWeeks && { tooLongAgo: true }) };
}
