import { isPreviewActive } from '../stores/preview';
import { storageGet, storageSet } from '../stores/storage';
import { rewriteForGender } from '../text/gender';
import { askPlugin, ensureNotificationChannels, nativeShellActive } from './notificationPlugin';

/**
 * The one way to notify: by the shell's plug-in, else by its bridge, else by a timer of the open page. Reminders that
 * stored data asks for go through planReminders.ts, which also takes them back.
 */

const bridge = window.KirotNative;

/** Whether a notification arrives while the app is closed. */
export const canNotifyInBackground = nativeShellActive || typeof bridge?.schedule === 'function';

/** The plug-in's last refusal, for the pages that help to find out why nothing rings. */
export let lastNotificationError = '';

/** What the shell did not take. It may do so later. */
export const refusedIds = new Set<number>();

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** The same text and slot always give the same number, on every device. Slots 0 to 9 of one text stay apart. */
export function notificationId(key: string, slot = 0): number {
  let hash = 7;
  for (const character of key) hash = (Math.imul(hash, 31) + character.charCodeAt(0)) | 0;
  return (Math.abs(hash % 1_000_000) * 10 + slot) % 2_000_000_000;
}

interface Notice {
  id: number;
  at: number;
  title: string;
  body: string;
  daily: boolean;
  channel: string;
}

/** What waits for the channels. A later call for the same id takes its place. */
const waiting = new Map<number, Notice>();

async function scheduleByPlugin(notice: Notice): Promise<void> {
  const { id, at, title, body, daily, channel } = notice;
  waiting.set(id, notice);
  await ensureNotificationChannels();
  if (waiting.get(id) !== notice) return;
  waiting.delete(id);
  try {
    const schedule = { at: new Date(at), ...(daily && { every: 'day' as const }), allowWhileIdle: true as const };
    await askPlugin('schedule', { notifications: [{ id, title, body, channelId: channel, schedule }] });
  } catch (error) {
    refusedIds.add(id);
    lastNotificationError = messageOf(error);
  }
}

/** The longest delay that a page timer keeps. */
const longestTimer = 2_147_000_000;
/** A sleeping device stops page timers. What names a time of the day is wrong by then: the dose was long ago. */
const latestDaily = 30 * 60_000;
const webNotificationTimers = new Map<number, ReturnType<typeof setTimeout>>();

function showOnPage({ id, title, body }: Notice): void {
  // One tag for all days and open tabs: one notification stays. Without `renotify` the next one would come unheard.
  const options = { body, tag: `kirot-${id}`, renotify: true, lang: 'ar', dir: 'rtl' } as const;
  try {
    new Notification(title, options);
  } catch {
    // Phones show notifications only through the service worker.
    navigator.serviceWorker
      ?.getRegistration()
      .then((worker) => worker?.showNotification(title, options))
      .catch(() => {});
  }
}

/** The same clock time on the next day that is still ahead. Counted from the first day, so no clock change adds up. */
function nextDay(first: number): number {
  for (let days = 1; ; days++) {
    const next = new Date(first);
    next.setDate(next.getDate() + days);
    if (next.getTime() > Date.now()) return next.getTime();
  }
}

function scheduleOnPage(notice: Notice, at = notice.at): void {
  clearTimeout(webNotificationTimers.get(notice.id));
  webNotificationTimers.delete(notice.id);
  const delay = at - Date.now();
  if (delay < 0 || delay > longestTimer) return;
  const ring = () => {
    // The clock was set back meanwhile.
    if (Date.now() < at) return scheduleOnPage(notice, at);
    webNotificationTimers.delete(notice.id);
    if (!notice.daily || Date.now() - at < latestDaily) showOnPage(notice);
    if (notice.daily) scheduleOnPage(notice, nextDay(notice.at));
  };
  webNotificationTimers.set(notice.id, setTimeout(ring, delay));
}

const newChannelNames: Partial<Record<string, string>> = { athan: 'athan2', 'athan-fajr': 'athan2-fajr' };

/** Replaces what was planned under the id. Texts are written for women; men get theirs. */
export function scheduleNotification(
  id: number,
  atMs: number,
  title: string,
  body: string,
  repeatDaily = false,
  channel = 'dhikr',
): void {
  if (isPreviewActive()) return;
  refusedIds.delete(id);
  const [ownTitle, ownBody] = rewriteForGender(title, body);
  const notice: Notice = {
    id,
    at: atMs,
    title: ownTitle,
    body: ownBody,
    daily: repeatDaily,
    channel: newChannelNames[channel] ?? channel,
  };
  if (nativeShellActive) void scheduleByPlugin(notice);
  else if (canNotifyInBackground) {
    try {
      bridge?.schedule?.(id, atMs, ownTitle, ownBody, repeatDaily ? 'day' : '');
    } catch {
      // There is no other way to ring with the app closed.
      refusedIds.add(id);
    }
  } else if ('Notification' in window && Notification.permission === 'granted') scheduleOnPage(notice);
}

export function cancelNotification(id: number): void {
  if (isPreviewActive()) return;
  refusedIds.delete(id);
  if (nativeShellActive) {
    waiting.delete(id);
    askPlugin('cancel', { notifications: [{ id }] }).catch(() => {});
  }
  try {
    bridge?.cancel?.(id);
  } catch {
    // Nothing was planned there.
  }
  clearTimeout(webNotificationTimers.get(id));
  webNotificationTimers.delete(id);
}

/** Takes back everything that is planned, as far as the device tells what that is. */
export async function cancelAllNotifications(): Promise<void> {
  for (const id of [...waiting.keys(), ...webNotificationTimers.keys()]) cancelNotification(id);
  if (!nativeShellActive) return;
  const pending = await askPlugin('getPending').catch(() => undefined);
  if (pending?.notifications.length) await askPlugin('cancel', pending).catch(() => {});
}

/** Older shells ask and do not tell what was allowed. Their answer counts from then on, not only until the next start. */
const answeredKey = 'notifications-answered';

/** Callers take only 'granted' for a yes. */
export async function requestNotificationPermission(): Promise<string> {
  try {
    if (nativeShellActive) {
      await ensureNotificationChannels();
      return (await askPlugin('requestPermissions')).display === 'granted' ? 'granted' : 'denied';
    }
    if (canNotifyInBackground && bridge?.notifyPermission) {
      await bridge.notifyPermission();
      if (!bridge.permissionState) storageSet(answeredKey, '1');
      // It answers a refusal as well. Only its state tells them apart.
      return bridge.permissionState && (await bridge.permissionState()) === 'denied' ? 'denied' : 'granted';
    }
    return 'Notification' in window ? await Notification.requestPermission() : 'denied';
  } catch {
    return 'denied';
  }
}

const known = (state: string) => (state === 'granted' || state === 'denied' ? state : 'prompt');

export async function getNotificationPermission(): Promise<string> {
  try {
    if (nativeShellActive) return known((await askPlugin('checkPermissions')).display);
    if (canNotifyInBackground && bridge?.permissionState) return await bridge.permissionState();
    if (canNotifyInBackground && storageGet(answeredKey)) return 'granted';
    return 'Notification' in window ? known(Notification.permission) : 'prompt';
  } catch {
    return 'prompt';
  }
}
