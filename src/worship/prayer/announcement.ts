import { parseDateKey } from '../../lib/dates';
import { matchPath } from '../../services/route';
import { parseJson, storageGet, storageSet } from '../../services/stores/storage';
import { prayerAlertExcludedRoutes } from '../data/prayerMethods';
import { isPrayerConfigured, type PrayerSettings } from '../prayerSettings';
import { dayAtPlace, type Prayer, prayersOn, withOtherClock } from './moments';

export const isQuietPage = (path: string): boolean =>
  prayerAlertExcludedRoutes.some((route) => matchPath(route, path) !== null);

/** Somebody who comes a little later still hears of it. */
export const announcedForMs = 11 * 60_000;
const announcedKey = 'kirot-prayer-done';

/** Where the device keeps nothing, a prayer is announced once a visit. */
let announcedNow: readonly string[] = [];

function announced(): string[] {
  const stored = parseJson(storageGet(announcedKey));
  return [...(Array.isArray(stored) ? stored.map(String) : []), ...announcedNow];
}

/** The prayer whose time has come, once. It then counts as announced. */
export function takeDuePrayer(settings: PrayerSettings | null, now: Date = new Date()): Prayer | undefined {
  if (!isPrayerConfigured(settings)) return undefined;
  const today = dayAtPlace(settings, now);
  const day = parseDateKey(today)?.toDateString() ?? today;
  const done = announced().filter((key) => key.startsWith(day));
  const due = prayersOn(settings, today).find(({ id, at }) => {
    const since = now.getTime() - at;
    return since >= 0 && since < announcedForMs && !done.includes(day + id);
  });
  if (due) {
    announcedNow = Array.from(new Set([...done, day + due.id]));
    storageSet(announcedKey, JSON.stringify(announcedNow));
  }
  return due && withOtherClock(due, settings, now);
}
