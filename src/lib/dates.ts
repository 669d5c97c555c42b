import { padTwoDigits } from './digits';

/**
 * Calendar arithmetic. Days are counted in the calendar and never in milliseconds: in Cairo the clock changes at
 * midnight, so one day of the year has no midnight and two days have not 24 hours. Dates stand at local noon.
 */

/** A local calendar date, 'YYYY-MM-DD'. */
export type DateKey = string;

const noon = (year: number, month: number, day: number) => new Date(year, month, day, 12);

export function localDateKey(date: Date = new Date()): DateKey {
  return `${String(date.getFullYear()).padStart(4, '0')}-${padTwoDigits(date.getMonth() + 1)}-${padTwoDigits(date.getDate())}`;
}

/** The time of the day, 'HH:MM'. */
export const clockKey = (date: Date = new Date()): string =>
  `${padTwoDigits(date.getHours())}:${padTwoDigits(date.getMinutes())}`;

/** Day and time, 'YYYY-MM-DDTHH:MM', as fields and records hold them. */
export const dateTimeKey = (at: number): string => `${localDateKey(new Date(at))}T${clockKey(new Date(at))}`;

/**
 * Noon of the day that the text begins with, or null when there is no such day. 2026-02-30 is a slip: nobody knows which day
 * was meant, so it does not become the 2nd of March.
 */
export function parseDateKey(text: string): Date | null {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})/.exec(text) ?? [];
  if (!year) return null;
  const date = noon(Number(year), Number(month) - 1, Number(day));
  return localDateKey(date) === `${year}-${month}-${day}` ? date : null;
}

const dateOf = (key: DateKey) => parseDateKey(key) ?? new Date(Number.NaN);

export function addDays(key: DateKey, days: number): DateKey {
  const date = dateOf(key);
  return localDateKey(noon(date.getFullYear(), date.getMonth(), date.getDate() + days));
}

/** From the first day of the last period to the expected day of the birth. */
export const pregnancyDays = 280;

/** The same day some months on, or the last day of a shorter month: 31 January and one month is 28 February. */
export function addMonthsClamped(date: Date, months: number): Date {
  const lastDay = noon(date.getFullYear(), date.getMonth() + months + 1, 0).getDate();
  return noon(date.getFullYear(), date.getMonth() + months, Math.min(date.getDate(), lastDay));
}

/** Calendar days from the first to the second; below 0 when the second is earlier. */
export function daysBetween(from: DateKey, to: DateKey): number {
  const dayNumber = (key: DateKey) => {
    const date = dateOf(key);
    return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;
  };
  return dayNumber(to) - dayNumber(from);
}

/** The Saturday on or before the day. */
export function weekStartKey(date: Date = new Date()): DateKey {
  return localDateKey(noon(date.getFullYear(), date.getMonth(), date.getDate() - ((date.getDay() + 1) % 7)));
}

/** The instant of a clock time 'HH:MM' on a day, in epoch milliseconds. */
export function atClock(key: DateKey, clock: string): number {
  const date = dateOf(key);
  const [hours, minutes] = clock.split(':').map(Number);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), hours, minutes).getTime();
}

/** The next instant that lies the given minutes before a clock time 'HH:MM'; null for any other text. */
export function nextDailyTime(clock: string, leadMinutes: number, now: number = Date.now()): number | null {
  const time = clock.trim();
  if (!/^\d{1,2}:\d{2}$/.test(time)) return null;
  const lead = leadMinutes * 60_000;
  // Shortly before midnight the instant for a time after midnight may be behind already.
  const earliest = now + lead;
  const day = localDateKey(new Date(earliest));
  const sameDay = atClock(day, time);
  return (sameDay > earliest ? sameDay : atClock(addDays(day, 1), time)) - lead;
}

export function daysInMonth(year: number, month: number): number {
  return noon(year, month, 0).getDate();
}

/** The birthday in a year. Who was born on 29 February has it on 1 March in the others. '' without a birth date. */
export function birthdayIn(year: number, birth: string): DateKey | '' {
  const born = parseDateKey(birth);
  return born ? localDateKey(new Date(year, born.getMonth(), born.getDate(), 12)) : '';
}
