import { clockText, readClock } from '../../lib/typedClock';
import type { PrayerId } from '../data/prayerMethods';

/** Many number keyboards have no colon: the fourth digit brings it. */
export const typedClock = (typed: string): string => typed.replace(/^(\d\d)(\d\d)$/, '$1:$2');

/** Calendars of mosques count to twelve: these hours mean the afternoon or the evening. */
const eveningHours: Partial<Record<PrayerId, readonly [first: number, last: number]>> = {
  dhuhr: [1, 9],
  asr: [1, 11],
  maghrib: [1, 11],
  isha: [4, 11],
};

/** The finished time as 'HH:MM': maghrib at 5:05 is 17:05. What is no time stays as it was typed. */
export function finishedClock(prayer: PrayerId, typed: string): string {
  // A letter between the digits is a slip of the finger.
  const clock = readClock(typed) ?? readClock(typed.replace(/[a-z]/gi, ''));
  if (!clock) return typed;
  const [first, last] = eveningHours[prayer] ?? [24, 24];
  const isEvening = !clock.isSure && clock.hours >= first && clock.hours <= last;
  return clockText(isEvening ? { ...clock, hours: clock.hours + 12 } : clock);
}
