import { localDateKey } from '../../lib/dates';
import { onReturn } from '../phone/shell';
import { isPreviewActive } from '../stores/preview';
import { parseJson, storageGet, storageRemove, storageSet } from '../stores/storage';
import type { Store } from '../stores/store';
import { exactAlarmsAllowed } from './notificationPlugin';
import {
  cancelAllNotifications,
  cancelNotification,
  canNotifyInBackground,
  getNotificationPermission,
  refusedIds,
  requestNotificationPermission,
  scheduleNotification,
} from './notifications';

/**
 * A reminder exists because stored data asks for it. Each owner says what its data wants now; what is no longer wanted
 * is taken back, also when the data changed in another tab or came from a backup.
 */
export interface Reminder {
  id: number;
  /** Epoch milliseconds. What lies in the past is left out. */
  at: number;
  title: string;
  body: string;
  /** Rings every day from then on. */
  daily?: boolean;
  channel?: string;
  /** Nearer than so many milliseconds it is not planned any more, and what the device has planned stays. */
  soonestMs?: number;
}

export type ReminderPlan = (now: number) => readonly Reminder[];

/** What a plan is made from. While one of them cannot be read, everything stays as it was planned. */
export type ReminderSource = Pick<Store<unknown>, 'subscribe' | 'isDamaged'>;

const plans = new Map<string, { plan: ReminderPlan; sources: readonly ReminderSource[] }>();

/**
 * The planned ids outlive the page where the device rings with the app closed. Their name keeps them out of backups:
 * they tell what this device will ring for.
 */
const plannedKey = 'planned-reminders';

/** What each owner has planned: the ids and, since the start of the app, each reminder as text. */
const planned = new Map<string, Map<number, string>>();
const storedIds = parseJson(storageGet(plannedKey));
if (canNotifyInBackground && storedIds && typeof storedIds === 'object') {
  for (const [owner, ids] of Object.entries(storedIds)) {
    if (Array.isArray(ids)) planned.set(owner, new Map(ids.map((id) => [Number(id), ''])));
  }
}

function keepPlanned(): void {
  if (!canNotifyInBackground) return;
  const ids = Array.from(planned, ([owner, reminders]) => [owner, [...reminders.keys()]]);
  storageSet(plannedKey, JSON.stringify(Object.fromEntries(ids)));
}

/** `again`: hands over what has not changed as well. */
function planFor(owner: string, again: boolean): void {
  const { plan, sources } = plans.get(owner) ?? {};
  if (!plan || isPreviewActive() || sources?.some((source) => source.isDamaged())) return;
  const now = Date.now();
  let wanted: readonly Reminder[];
  try {
    wanted = plan(now).filter(({ at }) => at > now);
  } catch (error) {
    console.error(error);
    return;
  }
  const before = planned.get(owner) ?? new Map<number, string>();
  const after = new Map(wanted.map((reminder) => [reminder.id, JSON.stringify(reminder)]));
  // One that rings at another time goes first as well: not every shell replaces it.
  for (const [id, known] of before) if (!after.has(id) || (known && known !== after.get(id))) cancelNotification(id);
  for (const { id, at, title, body, daily, channel, soonestMs = 0 } of wanted) {
    if (at <= now + soonestMs || (!again && before.get(id) === after.get(id))) continue;
    scheduleNotification(id, at, title, body, daily, channel);
  }
  planned.set(owner, after);
  keepPlanned();
}

/** Plans at once, and anew whenever one of the sources changes. */
export function registerReminders(owner: string, plan: ReminderPlan, ...sources: readonly ReminderSource[]): void {
  plans.set(owner, { plan, sources });
  planFor(owner, true);
  for (const source of sources) source.subscribe(() => planFor(owner, false));
}

/** What local clocks show at the opening of the page. It changes when the clock is set, and when the device has slept. */
const clockAtOpening = () => Date.now() - performance.now() - new Date().getTimezoneOffset() * 60_000;

let plannedOn = localDateKey();
let plannedBy = clockAtOpening();

function planAll(again: boolean): void {
  plannedOn = localDateKey();
  plannedBy = clockAtOpening();
  for (const owner of plans.keys()) planFor(owner, again);
}

/** Hands every reminder over again: after a restore, and when notifications have become allowed. */
export const rearmReminders = (): void => planAll(true);

/**
 * A page may stay open for weeks, and its timers know nothing of the clock: each new day plans again, and so does a
 * clock that has jumped. Where the device rings by itself only what has changed is handed over.
 */
export function keepRemindersCurrent(): void {
  const look = () => {
    const jumped = Math.abs(clockAtOpening() - plannedBy) > 30_000;
    if (jumped || plannedOn !== localDateKey()) planAll(!canNotifyInBackground);
  };
  setInterval(look, 60_000);
  onReturn(look);

  // What is handed over without leave is refused, or rings late. Who gives it in the phone's settings passes no button.
  let known = '';
  const lookAtLeave = async () => {
    const allowed = `${await getNotificationPermission()} ${await exactAlarmsAllowed()}`;
    const isNew = known !== '' && known !== allowed;
    if (allowed.startsWith('granted') && (isNew || refusedIds.size > 0)) rearmReminders();
    known = allowed;
  };
  void lookAtLeave();
  onReturn(lookAtLeave);
}

/**
 * Asks for the permission to notify and plans everything again when it is given: from what is stored by then, so
 * nothing rings for what was deleted while the question stood open. True when notifications are allowed.
 */
export async function allowReminders(): Promise<boolean> {
  const allowed = (await requestNotificationPermission()) === 'granted';
  if (allowed) rearmReminders();
  return allowed;
}

/**
 * After a restore. A new device may not know yet that the app notifies, and whoever restores passes none of the pages
 * that ask. Without reminders nobody is asked.
 */
export async function resumeReminders(): Promise<void> {
  rearmReminders();
  if ([...planned.values()].some((reminders) => reminders.size > 0)) await allowReminders();
}

/** Before the device is wiped: nothing rings for people who are no longer there. */
export async function forgetAllReminders(): Promise<void> {
  for (const reminders of planned.values()) for (const id of reminders.keys()) cancelNotification(id);
  planned.clear();
  storageRemove(plannedKey);
  await cancelAllNotifications();
}
