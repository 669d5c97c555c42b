import { addDays, atClock, type DateKey, dateTimeKey, parseDateKey } from '../../lib/dates';
import { arabicMonthNames, clockLabel } from '../../lib/dateText';
import { toArabicDigits, toLatinDigits } from '../../lib/digits';
import { clockText, readClock } from '../../lib/typedClock';
import { parseDecimalInput } from '../../lib/typedNumber';
import type { PtoolsMedicine } from './ownMedicine';

/** Every reminder rings daily. Methotrexate taken like that has killed. */
export const ringsDaily =
  'بلاش تنبيه هنا لدوا بيتاخد مرة في الأسبوع، زي الميثوتريكسات. التنبيه بيرن كل يوم، والدوا ده لو اتاخد كل يوم بيوقف نخاع العظم.';

/** A medicine has ids for so many reminders a day. */
export const mostDoseTimes = 7;
/** The id that follows them. */
export const refillSlot = mostDoseTimes;

/** The times that somebody typed, '٠٨:٠٠،٢٠:٠٠', in their order. What is no time rings never and keeps its place. */
export const doseTimes = (typed: string): string[] =>
  toLatinDigits(typed)
    .split(/[,،]/)
    .slice(0, mostDoseTimes)
    .map((text) => {
      // «9 م» from the time when the hours were typed. A bare 9 may be either.
      const clock = readClock(text);
      return clock?.isSure ? clockText(clock) : text;
    });

/** '13:05' as people say it: ١:٠٥ م. Any other text stays. */
export function clockTo12HourArabic(clock: string): string {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(clock) ?? [];
  return hours ? toArabicDigits(clockLabel(Number(hours), Number(minutes))) : clock;
}

/** The day on which a medicine runs out, or null where a number is missing. */
export function refillRunOutDate(left: string, perDay: string, since: string): DateKey | null {
  const [stock, daily] = [parseDecimalInput(left), parseDecimalInput(perDay)];
  return stock >= 0 && daily > 0 && parseDateKey(since) ? addDays(since, Math.floor(stock / daily)) : null;
}

/**
 * At ten, three days before a medicine runs out. Where that day was already over when the stock was noted, the reminder
 * comes on the next morning, as long as anything is left.
 */
export function refillReminderAt(
  { left, perDay, leftAt }: Pick<PtoolsMedicine, 'left' | 'perDay' | 'leftAt'>,
  now: number = Date.now(),
): number | null {
  const runOut = refillRunOutDate(left, perDay, leftAt);
  if (!runOut) return null;
  const planned = addDays(runOut, -3);
  const days = planned > leftAt ? [planned] : [leftAt, addDays(leftAt, 1)];
  const day = days.find((key) => key <= runOut && atClock(key, '10:00') > now);
  return day ? atClock(day, '10:00') : null;
}

/** So many hours later: a dose every 12 hours keeps its distance when the clock changes. '' without a time or hours. */
export function addHoursToDateTime(from: string | number, hours: string): string {
  const later = new Date(from).getTime() + Number(hours) * 3_600_000;
  return Number(hours) && Number.isFinite(later) ? dateTimeKey(later) : '';
}

/** «5 مارس، 7:04 ص». Of «5/3» some would read the 3rd of May: they begin at the right. */
export function formatShortDateTime(ms: number): string {
  const date = new Date(ms);
  return `${date.getDate()} ${arabicMonthNames[date.getMonth()]}، ${clockLabel(date.getHours(), date.getMinutes())}`;
}
