import { appName } from '../../lib/appInfo';
import { nextDailyTime } from '../../lib/dates';
import { notificationId } from '../../services/reminders/notifications';
import type { Reminder, ReminderSource } from '../../services/reminders/planReminders';
import { storageGet, storageSet } from '../../services/stores/storage';
import { saveRefusedEvent } from '../../services/stores/store';

/** When somebody breaks the fast and when they eat before it: 'HH:MM' or ''. Each is kept as plain text. */
export interface RamadanTimes {
  iftar: string;
  suhoor: string;
  /** '1' while both remind. */
  rem: string;
}

const names = ['iftar', 'suhoor', 'rem'] as const;
const changed = 'kirot-ram-times';

export function readRamadanTimes(): RamadanTimes {
  const [iftar = '', suhoor = '', rem = ''] = names.map((name) => storageGet(`kirot-ram-${name}`));
  return { iftar, suhoor, rem };
}

/** What is kept plans the reminders anew. */
export function keepRamadanTimes(changes: Partial<RamadanTimes>): void {
  const kept = Object.entries(changes).every(([name, text]) => storageSet(`kirot-ram-${name}`, text));
  dispatchEvent(new Event(kept ? changed : saveRefusedEvent));
}

export const ramadanTimesSource: ReminderSource = {
  subscribe(listener) {
    const fromOtherTab = ({ key }: StorageEvent) => {
      if (key === null || names.some((name) => key === `kirot-ram-${name}`)) listener();
    };
    addEventListener(changed, listener);
    addEventListener('storage', fromOtherTab);
    return () => {
      removeEventListener(changed, listener);
      removeEventListener('storage', fromOtherTab);
    };
  },
  isDamaged: () => false,
};

/** Both ring every day. They name no medicine: anybody may see the screen. */
export function ramadanReminders(now: number): Reminder[] {
  const { rem, ...times } = readRamadanTimes();
  if (!rem) return [];
  return Object.entries(times).flatMap(([name, clock]) => {
    const at = nextDailyTime(clock, 0, now);
    const id = notificationId(`ram-${name}`);
    return at === null ? [] : [{ id, at, title: appName, body: 'حان الميعاد اللي حددتيه للمتابعة', daily: true }];
  });
}
