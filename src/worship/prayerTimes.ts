import { padTwoDigits } from '../lib/digits';
import { type PrayerId, prayerNames } from './data/prayerMethods';
import { floorModulo } from './degrees';
import type { PrayerSettings } from './prayerSettings';
import { computePrayerTimes } from './solarTimes';

/** 'HH:MM', or '--:--' where there is none. Times that the user typed stand as typed, and some may be missing. */
export type PrayerDayTimes = Partial<Record<PrayerId, string>>;

export function formatPrayerClock(hours: number): string {
  if (!Number.isFinite(hours)) return '--:--';
  const minutes = Math.round(floorModulo(hours, 24) * 60) % 1440;
  return `${padTwoDigits(Math.floor(minutes / 60))}:${padTwoDigits(minutes % 60)}`;
}

/** Minutes since midnight, or -1 for any other text. */
export function clockToMinutes(clock: string | undefined): number {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(clock ?? '') ?? [];
  return hours ? Number(hours) * 60 + Number(minutes) : -1;
}

export const trimmedClockToMinutes = (clock: string | undefined): number => clockToMinutes(clock?.trim());

/** The zone whose clock the times follow, or none for the device's own. */
export function prayerZone(settings: PrayerSettings): string | undefined {
  if (settings.mode === 'manual') return undefined;
  return 'tz' in settings ? settings.tz : settings.egypt ? 'Africa/Cairo' : undefined;
}

export function prayerTimesForDay(settings: PrayerSettings, date: Date = new Date()): PrayerDayTimes {
  if (settings.mode === 'manual') return settings.manual;
  const { lat, lon, method } = settings;
  const hours = computePrayerTimes(date, lat, lon, method || 'egypt', prayerZone(settings));
  return Object.fromEntries(prayerNames.map(([id]) => [id, formatPrayerClock(hours[id])]));
}
