import { nextDailyTime } from '../../lib/dates';
import { padTwoDigits } from '../../lib/digits';
import { notificationId } from '../../services/reminders/notifications';
import type { Reminder } from '../../services/reminders/planReminders';
import { defineStore } from '../../services/stores/store';
import { fieldsOf } from '../../services/stores/storedJson';

export interface DeskBreakSettings {
  on: boolean;
  /** The first and the last hour, 5 to 23. */
  from: number;
  to: number;
  /** Minutes between two reminders. */
  every: number;
}

export const deskHours = Array.from({ length: 19 }, (_, at) => at + 5);
export const deskIntervals = [60, 90, 120] as const;

const among = (json: unknown, values: readonly number[], fallback: number) =>
  values.find((value) => value === Number(json)) ?? fallback;

export const deskBreak = defineStore<DeskBreakSettings>({
  key: 'kirot-desk-v1',
  read(json) {
    const { on, from, to, every } = fieldsOf(json);
    return {
      on: on === true,
      from: among(from, deskHours, 9),
      to: among(to, deskHours, 17),
      every: among(every, deskIntervals, 90),
    };
  },
});

/** A day has so many reminders at most. */
export const mostDeskReminders = 12;

/** Every time that falls into the range, as 'HH:MM'. Only the first twelve ring. */
export function deskTimes({ from, to, every }: DeskBreakSettings): string[] {
  const times: string[] = [];
  for (let at = from * 60; at <= to * 60; at += every)
    times.push(`${padTwoDigits(Math.floor(at / 60))}:${padTwoDigits(at % 60)}`);
  return times;
}

export const deskReminderTimes = (settings: DeskBreakSettings) => deskTimes(settings).slice(0, mostDeskReminders);

export const deskReminders = (settings: DeskBreakSettings): Reminder[] =>
  settings.on
    ? deskReminderTimes(settings).flatMap((clock, at) => {
        const next = nextDailyTime(clock, 0);
        return next === null
          ? []
          : [
              {
                id: notificationId(`desk-${at}`),
                at: next,
                title: 'قُومي دقيقة',
                body: 'مدّي رقبتك وكتفك وبصي بعيد ٢٠ ثانية.',
                daily: true,
              },
            ];
      })
    : [];
