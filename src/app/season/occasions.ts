import { localDateKey } from '../../lib/dates';
import { type HijriDate, hijriDateOfDay } from '../../lib/hijri';
import { storageGet } from '../../services/stores/storage';
import { isByCalendarAlone } from '../../worship/sighting';

/** The days that the header and the home screen celebrate. */
export type OccasionId =
  | 'ramadan'
  | 'fitr'
  | 'adha'
  | 'mawlid'
  | 'hijri-new-year'
  | 'gregorian-new-year'
  | 'coptic-christmas'
  | 'sham-el-nessim';

/** The Monday after Orthodox Easter, for the years 1900 to 2099. */
export function shamElNessimDate(year: number): Date {
  const d = (19 * (year % 19) + 15) % 30;
  const e = (2 * (year % 4) + 4 * (year % 7) - d + 34) % 7;
  const month = Math.floor((d + e + 114) / 31);
  const easterSunday = ((d + e + 114) % 31) + 1;
  // The Julian calendar lies 13 days behind, and the feast is a day after Easter.
  return new Date(year, month - 1, easterSunday + 14, 12);
}

/** Now, or noon of the day that was set to try out another one. */
export function occasionReferenceDate(): Date {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(storageGet('kirot-season-date')) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day), 12) : new Date();
}

/** Ramadan and the two feasts. A first day that may be the eve is no feast yet. For the pilgrimage Egypt follows Makkah. */
export function hijriSeason(hijri: HijriDate): 'ramadan' | 'fitr' | 'adha' | null {
  const { m, d } = hijri;
  if (d === 1 && isByCalendarAlone(hijri)) return null;
  if (m === 9) return 'ramadan';
  if (m === 10 && d <= 3) return 'fitr';
  return m === 12 && d >= 10 && d <= 13 ? 'adha' : null;
}

/** A Hijri occasion wins over a Gregorian one on the same day. */
export function occasionOfDay(date: Date): OccasionId | null {
  const hijri = hijriDateOfDay(date);
  const season = hijriSeason(hijri);
  if (season) return season;
  const { m, d } = hijri;
  if (m === 3 && d === (isByCalendarAlone(hijri) ? 13 : 12)) return 'mawlid';
  if (m === 1 && d <= 3) return 'hijri-new-year';
  const today = localDateKey(date);
  if (today.endsWith('-01-07')) return 'coptic-christmas';
  if (today.endsWith('-12-31') || today.endsWith('-01-01')) return 'gregorian-new-year';
  return today === localDateKey(shamElNessimDate(date.getFullYear())) ? 'sham-el-nessim' : null;
}
