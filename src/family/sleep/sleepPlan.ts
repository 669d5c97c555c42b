import { clockLabel } from '../../lib/dateText';
import { definePersonStore } from '../../services/people/personStore';
import { fieldsOf, textOf } from '../../services/stores/storedJson';

/** When each member of the household usually sleeps. */

export interface SleepTimes {
  /** 'HH:MM', or '' while it is not set. */
  bed: string;
  wake: string;
}

export const sleepPlan = definePersonStore<SleepTimes>({
  key: 'kirot-sleepplan-v1',
  read(json) {
    const { bed, wake } = fieldsOf(json);
    return { bed: textOf(bed), wake: textOf(wake) };
  },
});

/** Minutes since midnight, or NaN for a text that is no time. */
export function sleepClockToMinutes(text: string): number {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(text) ?? [];
  return Number(hours) * 60 + Number(minutes);
}

/** «10:30 م». Any other text stays. */
export function sleepClockTo12Hour(text: string): string {
  const at = sleepClockToMinutes(text);
  return Number.isNaN(at) ? text : clockLabel(Math.floor(at / 60) % 24, at % 60);
}

export const hasBothTimes = ({ bed, wake }: SleepTimes): boolean =>
  !Number.isNaN(sleepClockToMinutes(bed) + sleepClockToMinutes(wake));

const dayMinutes = 24 * 60;

/** The sleep of one day as stretches between two midnights, in minutes. Equal times are no sleep. */
export function sleepStretches({ bed, wake }: SleepTimes): [from: number, to: number][] {
  const [from, to] = [sleepClockToMinutes(bed), sleepClockToMinutes(wake)];
  if (from < to) return [[from, to]];
  if (from > to) {
    return [
      [0, to],
      [from, dayMinutes],
    ];
  }
  return [];
}

export const isAsleepAt = (times: SleepTimes, minute: number): boolean =>
  sleepStretches(times).some(([from, to]) => from <= minute && minute < to);
