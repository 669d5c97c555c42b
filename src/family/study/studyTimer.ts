import { localDateKey } from '../../lib/dates';
import { cancelNotification, notificationId, scheduleNotification } from '../../services/reminders/notifications';
import { storageGet, storageSet } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { fieldsOf } from '../../services/stores/storedJson';

/**
 * 25 minutes of study, 5 of rest. Only the moment at which a period ends is kept, never a count of seconds: a phone that
 * slept, a closed tab or the lock screen change nothing about the time.
 */

export type StudyMode = 'work' | 'rest';

export interface Timer {
  mode: StudyMode;
  runs: boolean;
  /** Epoch milliseconds: when the running period ends. Of a timer that waits, when it stopped. */
  at: number;
  /** Seconds that are left to a timer that waits. */
  left: number;
  /** Whether the end rings. */
  notify: boolean;
}

export const studySeconds: Readonly<Record<StudyMode, number>> = { work: 25 * 60, rest: 5 * 60 };

export const waiting = (mode: StudyMode, at: number, notify: boolean): Timer => ({
  mode,
  runs: false,
  at,
  left: studySeconds[mode],
  notify,
});

export const secondsLeft = ({ runs, at, left }: Timer, now: number): number =>
  runs ? Math.max(0, Math.round((at - now) / 1000)) : left;

export const started = (timer: Timer, now: number): Timer => ({
  ...timer,
  runs: true,
  at: now + timer.left * 1000,
});

export const paused = (timer: Timer, now: number): Timer => ({
  ...timer,
  runs: false,
  at: now,
  left: secondsLeft(timer, now),
});

export const hasEnded = (timer: Timer, now: number): boolean => timer.runs && secondsLeft(timer, now) === 0;

/** What follows a period that has ended. It waits for its start. */
export const next = ({ mode, at, notify }: Timer): Timer => waiting(mode === 'work' ? 'rest' : 'work', at, notify);

/** A timer that was left so long ago belongs to another sitting. */
const sittingMs = 4 * 3_600_000;

export const studyTimer = defineStore<Timer>({
  key: 'kirot-study-timer-v1',
  read(json) {
    const { mode: storedMode, runs, at, left, notify } = fieldsOf(json);
    const mode = storedMode === 'rest' ? 'rest' : 'work';
    const seconds = Number(left);
    return {
      ...waiting(mode, Number(at) || 0, notify === true),
      runs: runs === true,
      ...(seconds > 0 && seconds < studySeconds[mode] && { left: seconds }),
    };
  },
});

/**
 * What somebody who comes back finds: an old timer begins anew. So does one that would end later than it can: it was
 * started before the clock was set back.
 */
export function ofThisSitting(timer: Timer, now: number): Timer {
  const isOld = !timer.runs && now - timer.at > sittingMs;
  const isImpossible = timer.runs && timer.at - now > studySeconds[timer.mode] * 1000;
  return isOld || isImpossible ? waiting('work', now, timer.notify) : timer;
}

const periodsKey = (day: string) => `kirot-pomo-${day}`;

/** The finished periods of study of a day. */
export const studyPeriods = (day: string = localDateKey()): number => Number(storageGet(periodsKey(day))) || 0;

/** A period counts for the day on which it ended. False: the device did not keep it. */
export function countPeriod({ at }: Timer): boolean {
  const day = localDateKey(new Date(at));
  return storageSet(periodsKey(day), String(studyPeriods(day) + 1));
}

const notices = {
  work: { title: 'خلصتي جلسة المذاكرة', body: 'خدي راحة ٥ دقايق وبصي بعيد.' },
  rest: { title: 'الراحة خلصت', body: 'نبدأ جلسة جديدة؟' },
};

/**
 * Plans the ring of a running period, or takes it back. For what somebody does, and not for the end itself: that would
 * silence its own ring.
 */
export function planRing({ runs, notify, at, mode }: Timer): void {
  const id = notificationId('pomo');
  cancelNotification(id);
  const { title, body } = notices[mode];
  if (runs && notify && at > Date.now()) scheduleNotification(id, at, title, body);
}
