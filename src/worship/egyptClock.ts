/**
 * Egypt's clock by its law of 2023: an hour ahead from the last Friday of April to the end of the last Thursday of October.
 * Phones that get no more updates have never heard of it.
 */

const hourMs = 3_600_000;
const winterHours = 2;
const thursday = 4;
const friday = 5;

/** The first midnight by the new law, 28 April 2023. What was before, every browser knows. */
const lawBegins = Date.UTC(2023, 3, 27, 22);

/** The last such weekday of a month, counted from 0, as a day in Greenwich. */
function lastWeekday(year: number, month: number, weekday: number): number {
  const last = new Date(Date.UTC(year, month + 1, 0));
  return last.setUTCDate(last.getUTCDate() - ((last.getUTCDay() - weekday + 7) % 7));
}

/** Hours ahead of Greenwich, or nothing for the time before the law. */
export function egyptOffsetHours(instant: Date): number | undefined {
  const now = instant.getTime();
  if (!(now >= lawBegins)) return undefined;
  const year = instant.getUTCFullYear();
  const begins = lastWeekday(year, 3, friday) - winterHours * hourMs;
  const ends = lastWeekday(year, 9, thursday) + (24 - winterHours - 1) * hourMs;
  return now >= begins && now < ends ? winterHours + 1 : winterHours;
}

/** Whether the device keeps Egypt's time and shows winter in summer, unless somebody has moved its clock by hand. */
export const missesSummerTime = (instant: Date): boolean =>
  -instant.getTimezoneOffset() / 60 < (egyptOffsetHours(instant) ?? 0) &&
  /^(?:Africa\/Cairo|Egypt)$/.test(new Intl.DateTimeFormat().resolvedOptions().timeZone);
