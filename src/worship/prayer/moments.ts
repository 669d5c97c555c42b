import { addDays, atClock, type DateKey, localDateKey, parseDateKey } from '../../lib/dates';
import { deviceZone } from '../../lib/deviceZone';
import { type PrayerId, prayerNames } from '../data/prayerMethods';
import { missesSummerTime } from '../egyptClock';
import { isPrayerConfigured, type PrayerSettings } from '../prayerSettings';
import { prayerTimesForDay, prayerZone, trimmedClockToMinutes } from '../prayerTimes';
import { noonAt, zoneOffsetHours } from '../solarTimes';

/** One of the five prayers of a day: what the place's clock shows, and when that is. */
export interface Prayer {
  id: PrayerId;
  name: string;
  /** 'HH:MM', or as the user typed it. */
  time: string;
  /** Epoch milliseconds: the same moment on every device, whatever zone its clock is set to. */
  at: number;
}

const minuteMs = 60_000;
const minutesToNoon = 12 * 60;

/** A time of the day that exists. Half typed ones do not, and neither does 25:00. */
export function isDayTime(clock: string | undefined): clock is string {
  const minutes = trimmedClockToMinutes(clock);
  return minutes >= 0 && minutes < 24 * 60 && Number(clock?.trim().slice(-2)) < 60;
}

/**
 * A phone that knows nothing of Egypt's summer time was mostly set right by hand. What it shows is then the place's clock,
 * though its own idea of the moment is an hour off.
 */
export const followsShownClock = (settings: PrayerSettings, now: Date): boolean =>
  settings.mode === 'manual' || (prayerZone(settings) === 'Africa/Cairo' && missesSummerTime(now));

/** The date at the place, which may be yesterday or tomorrow on the device. */
export function dayAtPlace(settings: PrayerSettings, now: Date = new Date()): DateKey {
  if (followsShownClock(settings, now)) return localDateKey(now);
  const offsetMs = zoneOffsetHours(now, prayerZone(settings)) * 60 * minuteMs;
  return new Date(now.getTime() + offsetMs).toISOString().slice(0, 10);
}

/** The prayers of a day that have a time, in their order. */
export function prayersOn(settings: PrayerSettings, day: DateKey): Prayer[] {
  const date = parseDateKey(day) ?? new Date(Number.NaN);
  const times = prayerTimesForDay(settings, date);
  const noon = noonAt(date, prayerZone(settings)).getTime();
  const isShown = followsShownClock(settings, date);
  return prayerNames.flatMap(([id, name]) => {
    const time = times[id];
    if (id === 'sunrise' || !isDayTime(time)) return [];
    const at = isShown ? atClock(day, time.trim()) : noon + (trimmedClockToMinutes(time) - minutesToNoon) * minuteMs;
    return { id, name, time, at };
  });
}

export interface NextPrayer {
  id: PrayerId;
  name: string;
  /** '' where the user has typed no time. */
  time: string;
  isTomorrow: boolean;
  /** Whose clock shows this time, while the device keeps another one. */
  clockOf?: string | undefined;
}

/** Whose clock the times follow, where the device keeps another one. */
export function otherClock(settings: PrayerSettings, now: Date): string | undefined {
  const { mode, typedIn = '' } = settings;
  // Who types the sunset of Berlin and flies to Jeddah would break the fast an hour early.
  if (mode === 'manual' && typedIn && typedIn !== deviceZone()) return 'المكان اللي فات';
  const zone = prayerZone(settings);
  if (followsShownClock(settings, now)) return undefined;
  // In summer Cairo shows the same hour as Makkah. Only January tells them apart.
  const january = new Date(now.getFullYear(), 0, 1);
  if ([now, january].every((at) => zoneOffsetHours(at, zone) === zoneOffsetHours(at))) return undefined;
  return zone === 'Africa/Cairo' ? 'مصر' : settings.city;
}

/** «المغرب بتوقيت جدة»: who has travelled must not break the fast by a sunset elsewhere. */
export function withOtherClock(prayer: Prayer, settings: PrayerSettings, now: Date): Prayer {
  const clock = otherClock(settings, now);
  return clock ? { ...prayer, name: `${prayer.name} بتوقيت ${clock}` } : prayer;
}

/** The prayer that comes next, or null while there is no place to compute it for. */
export function nextPrayer(settings: PrayerSettings | null, now: Date = new Date()): NextPrayer | null {
  if (!isPrayerConfigured(settings)) return null;
  const clockOf = otherClock(settings, now);
  const today = dayAtPlace(settings, now);
  for (const day of [today, addDays(today, 1)]) {
    const ahead = prayersOn(settings, day).filter(({ at }) => at > now.getTime());
    // Far north in summer the night prayer comes after midnight, and so first.
    const [next] = ahead.sort((one, other) => one.at - other.at);
    if (next) return { id: next.id, name: next.name, time: next.time, isTomorrow: day !== today, clockOf };
  }
  return { id: 'fajr', name: 'الفجر', time: '', isTomorrow: true };
}

/** As every page writes it: «الفجر بكرة 04:46». */
export const nextPrayerText = ({ name, time, isTomorrow, clockOf }: NextPrayer): string =>
  `${name} ${isTomorrow ? 'بكرة ' : ''}${time}${clockOf ? ` بتوقيت ${clockOf}` : ''}`;
