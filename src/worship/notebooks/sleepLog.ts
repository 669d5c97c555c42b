import type { DateKey } from '../../lib/dates';
import { padTwoDigits } from '../../lib/digits';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';

/** One night: there is one entry for a date. */
export interface SleepLogEntry {
  d: DateKey;
  /** 'HH:MM' */
  bed: string;
  wake: string;
}

const mostKept = 120;

/** The newest night first. */
const sorted = (log: readonly SleepLogEntry[]) =>
  [...log].sort((one, other) => other.d.localeCompare(one.d)).slice(0, mostKept);

export const sleepLog = defineStore<readonly SleepLogEntry[]>({
  key: 'kirot-sleep-v1',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .map((night) => ({ ...night, d: textOf(night.d), bed: textOf(night.bed), wake: textOf(night.wake) })),
});

export const updateNights = (change: (fresh: SleepLogEntry[]) => SleepLogEntry[]): boolean =>
  sleepLog.update((fresh) => sorted(change([...fresh])));

export const saveNight = (night: SleepLogEntry): boolean =>
  updateNights((fresh) => [night, ...fresh.filter(({ d }) => d !== night.d)]);

/** Minutes since midnight; NaN for a text that is no time. */
export function clockTextToMinutes(clock: string): number {
  const [hours, minutes] = clock.split(':').map((part) => (part.trim() ? Number(part) : Number.NaN));
  return (hours ?? Number.NaN) * 60 + (minutes ?? Number.NaN);
}

const dayMinutes = 1440;

/** Equal times are a whole day. 0: the times are not known. */
export function sleepDurationMinutes({ bed, wake }: Pick<SleepLogEntry, 'bed' | 'wake'>): number {
  const minutes = clockTextToMinutes(wake) - clockTextToMinutes(bed);
  if (!Number.isFinite(minutes)) return 0;
  return minutes > 0 ? minutes : minutes + dayMinutes;
}

export function hoursMinutesText(minutes: number): string {
  const whole = Math.round(minutes);
  return `${Math.floor(whole / 60)} س ${padTwoDigits(whole % 60)} د`;
}
