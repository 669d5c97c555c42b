import { dateTimeKey } from '../lib/dates';
import { arabicMonthNames, clockLabel } from '../lib/dateText';

export const toDateTimeInput = dateTimeKey;

/** So many hours later: a dose every 12 hours keeps its distance when the clock changes. '' without a time or hours. */
export function addHoursToDateTime(text: string, hours: string): string {
  const later = new Date(text).getTime() + Number(hours) * 3_600_000;
  return Number(hours) && Number.isFinite(later) ? dateTimeKey(later) : '';
}

/** «5 مارس، 7:04 ص». */
export function formatShortDateTime(ms: number): string {
  const date = new Date(ms);
  return `${date.getDate()} ${arabicMonthNames[date.getMonth()]}، ${clockLabel(date.getHours(), date.getMinutes())}`;
}
