// @vitest-environment happy-dom

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { nextDailyTime } from '../../lib/dates';
import { restartApp } from '../fakeDevice';

/** The layer as it finds the device at its start. */
const start = () => {
  restartApp();
  return import('./notifications');
};

const at = (text: string) => new Date(text).getTime();

/** Browser notifications, and a log of what they showed and when. */
function browserNotifications(permission = 'granted') {
  const shown: string[] = [];
  class Notice {
    static permission = permission;
    constructor(title: string, options: NotificationOptions) {
      shown.push(`${new Date().toString().slice(0, 21)} ${title}: ${options.body}`);
    }
  }
  vi.stubGlobal('Notification', Notice);
  return shown;
}

/** The shell with its plug-in, and a log of its calls. */
function shellWithPlugin(operations: Record<string, (request: never) => unknown> = {}) {
  const calls: [string, unknown][] = [];
  const LocalNotifications = new Proxy(operations, {
    get: (_, name: string) => async (request: never) => {
      calls.push([name, request]);
      return operations[name]?.(request);
    },
  });
  window.KirotShell = { isNativePlatform: () => true, Plugins: { LocalNotifications } };
  return { calls, made: (...names: string[]) => calls.filter(([name]) => names.includes(name)) };
}

beforeEach(() => {
  vi.useFakeTimers({ now: at('2026-03-10T08:00') });
  localStorage.clear();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  delete window.KirotShell;
  delete window.KirotNative;
});

test('an id is the same number on every device', async () => {
  const { notificationId } = await start();
  expect([notificationId(''), notificationId('abc'), notificationId('abc', 3), notificationId('test-notify')]).toEqual([
    70, 3_048_910, 3_048_913, 4_029_470,
  ]);
  expect([notificationId('a|3', 1), notificationId('a|3', 17)]).toEqual([3_056_491, 3_056_507]);
});

test('the plug-in gets a cancel and the schedule after it in that order, and texts as men read them', async () => {
  localStorage.setItem('kirot-gender-v1', 'm');
  const { made } = shellWithPlugin();
  const { scheduleNotification, cancelNotification, canNotifyInBackground } = await start();
  expect(canNotifyInBackground).toBe(true);
  cancelNotification(5);
  scheduleNotification(5, at('2026-03-10T20:00'), 'الدوا', 'خدي الدوا', true, 'athan');
  await vi.runAllTimersAsync();
  expect(made('cancel', 'schedule')).toEqual([
    ['cancel', { notifications: [{ id: 5 }] }],
    [
      'schedule',
      {
        notifications: [
          {
            id: 5,
            title: 'الدوا',
            body: 'خد الدوا',
            channelId: 'athan2',
            schedule: { at: new Date('2026-03-10T20:00'), every: 'day', allowWhileIdle: true },
          },
        ],
      },
    ],
  ]);
});

test('what is cancelled while the shell is still getting ready never rings', async () => {
  const { made } = shellWithPlugin();
  const { scheduleNotification, cancelNotification } = await start();
  scheduleNotification(5, at('2026-03-10T20:00'), 'deleted', '');
  scheduleNotification(6, at('2026-03-10T20:00'), 'old', '');
  cancelNotification(5);
  scheduleNotification(6, at('2026-03-10T21:00'), 'new', '');
  await vi.runAllTimersAsync();
  expect(made('schedule')).toEqual([
    ['schedule', { notifications: [expect.objectContaining({ id: 6, title: 'new' })] }],
  ]);
});

test('after a refusal of the plug-in nothing else is tried, and the report tells why', async () => {
  const { calls } = shellWithPlugin({
    schedule: () => Promise.reject(new Error('no room')),
    checkPermissions: () => ({ display: 'granted' }),
    listChannels: () => ({ channels: [{ id: 'athan2', importance: 3 }] }),
    getPending: () => ({ notifications: [] }),
  });
  const schedule = vi.fn();
  window.KirotNative = { schedule };
  const shown = browserNotifications();
  const { scheduleNotification } = await start();
  const { notificationSelfCheck } = await import('./notificationCheck');
  scheduleNotification(5, at('2026-03-10T20:00'), 'x', '');
  await vi.advanceTimersByTimeAsync(86_400_000);
  expect(schedule).not.toHaveBeenCalled();
  expect(shown).toEqual([]);
  const report = (await notificationSelfCheck()).split('\n');
  expect(report.map((line) => line[0])).toEqual(['✔', '✔', '✘', '✘', '✘', 'ل']);
  expect(report[4]).toBe('✘ آخر خطأ في الجدولة: no room');
  expect(calls.filter(([name]) => name === 'createChannel')).toHaveLength(3);
});

test('without the plug-in the bridge rings, and a bridge that throws disturbs nobody', async () => {
  const schedule = vi.fn();
  const cancel = vi.fn(() => {
    throw new Error('unknown id');
  });
  window.KirotNative = { schedule, cancel, notifyPermission: () => 'no' };
  const { scheduleNotification, cancelNotification, requestNotificationPermission } = await start();
  scheduleNotification(7, 1000, 'a', 'b', true);
  scheduleNotification(8, 2000, 'c', 'd');
  cancelNotification(8);
  expect(schedule.mock.calls).toEqual([
    [7, 1000, 'a', 'b', 'day'],
    [8, 2000, 'c', 'd', ''],
  ]);
  expect(await requestNotificationPermission()).toBe('granted');
});

test.each([
  ['forward', '2026-04-22T21:00', ['Thu Apr 23', 'Fri Apr 24', 'Sat Apr 25']],
  ['back', '2026-10-27T21:00', ['Wed Oct 28', 'Thu Oct 29', 'Fri Oct 30']],
])('an open page rings daily at 20:00, also when the clock goes %s', async (_, now, days) => {
  vi.setSystemTime(at(now));
  const shown = browserNotifications();
  const { scheduleNotification } = await start();
  scheduleNotification(1, nextDailyTime('20:00', 0) ?? 0, 'دوا', 'الآن', true);
  await vi.advanceTimersByTimeAsync(3 * 86_400_000);
  expect(shown).toEqual(days.map((day) => `${day} 2026 20:00 دوا: الآن`));
});

test('a device that slept past the time of a dose says nothing of it, and rings for the next one', async () => {
  const shown = browserNotifications();
  const { scheduleNotification } = await start();
  scheduleNotification(1, at('2026-03-10T09:00'), 'دوا', 'بعد ٣٠ دقيقة', true);
  scheduleNotification(2, at('2026-03-10T09:00'), 'تطعيم', 'النهارده');
  vi.setSystemTime(at('2026-03-10T14:00'));
  await vi.advanceTimersByTimeAsync(20 * 3_600_000);
  expect(shown.map((line) => line.slice(0, 32))).toEqual([
    'Tue Mar 10 2026 15:00 تطعيم: الن',
    'Wed Mar 11 2026 09:00 دوا: بعد ٣',
  ]);
});

test('an open page: one timer for an id, none for the past, for more than 24 days, or without permission', async () => {
  const shown = browserNotifications();
  const { scheduleNotification, cancelNotification } = await start();
  scheduleNotification(1, Date.now() + 1000, 'old', '');
  scheduleNotification(1, Date.now() + 2000, 'new', '');
  scheduleNotification(2, Date.now() - 1, 'past', '');
  scheduleNotification(3, Date.now() + 25 * 86_400_000, 'far', '', true);
  scheduleNotification(4, Date.now() + 24 * 86_400_000, 'near', '');
  scheduleNotification(5, Date.now() + 1000, 'cancelled', '');
  cancelNotification(5);
  expect(vi.getTimerCount()).toBe(2);
  await vi.advanceTimersByTimeAsync(30 * 86_400_000);
  expect(shown.map((line) => line.slice(22))).toEqual(['new: ', 'near: ']);
  browserNotifications('default');
  scheduleNotification(6, Date.now() + 1000, 'not asked', '');
  expect(vi.getTimerCount()).toBe(0);
});

test('phones that refuse page notifications show them through the service worker', async () => {
  const showNotification = vi.fn();
  vi.stubGlobal(
    'Notification',
    Object.assign(
      () => {
        throw new TypeError('Illegal constructor');
      },
      { permission: 'granted' },
    ),
  );
  vi.stubGlobal('navigator', { serviceWorker: { getRegistration: async () => ({ showNotification }) } });
  const { scheduleNotification } = await start();
  scheduleNotification(1, Date.now(), 'دوا', 'الآن');
  await vi.runAllTimersAsync();
  expect(showNotification).toHaveBeenCalledExactlyOnceWith(
    'دوا',
    expect.objectContaining({ body: 'الآن', renotify: true }),
  );
});

test.each([
  ['denied', 'denied'],
  // Some shells never say more than this.
  ['prompt', 'granted'],
  [undefined, 'granted'],
])('a bridge that answered the question and then says %s: %s', async (state, answer) => {
  const permissionState = state && (() => state);
  window.KirotNative = { schedule() {}, notifyPermission() {}, ...(permissionState && { permissionState }) };
  expect(await (await start()).requestNotificationPermission()).toBe(answer);
  // The next start says the same.
  expect(await (await start()).getNotificationPermission()).toBe(state ?? answer);
});
