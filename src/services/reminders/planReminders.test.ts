// @vitest-environment happy-dom

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { nextDailyTime } from '../../lib/dates';
import { fakeBridge, restartApp } from '../fakeDevice';
import type { NativeBridge } from '../phone/shell';

/** The app after a start, with one list of wishes: each asks for one reminder. */
async function start() {
  restartApp();
  const { defineStore } = await import('../stores/store');
  const reminders = await import('./planReminders');
  const wishes = defineStore<number[]>({ key: 'kirot-wishes', read: (json) => (Array.isArray(json) ? json : []) });
  const plan = vi.fn(() => wishes.load().map((id) => ({ id, at: Date.now() + 60_000, title: `wish ${id}`, body: '' })));
  reminders.registerReminders('wishes', plan, wishes);
  return { ...reminders, wishes, plan };
}

beforeEach(() => localStorage.clear());
afterEach(() => {
  delete window.KirotNative;
  vi.unstubAllGlobals();
});

test('what the data no longer asks for stops ringing, at once or at the next start', async () => {
  const pending = fakeBridge();
  const first = await start();
  first.wishes.save([1, 2, 3]);
  expect([...pending.keys()]).toEqual([1, 2, 3]);
  first.wishes.update((fresh) => fresh.filter((id) => id !== 2));
  expect([...pending.keys()]).toEqual([1, 3]);
  // A backup takes the place of the data, and the app starts again.
  localStorage.setItem('kirot-wishes', '[3, 4]');
  await start();
  expect([...pending.keys()]).toEqual([3, 4]);
});

test('a reminder that moves to another time is taken back first', async () => {
  const pending = fakeBridge();
  const { wishes, plan } = await start();
  const cancel = vi.spyOn(window.KirotNative as { cancel(id: number): void }, 'cancel');
  plan.mockImplementation(() => wishes.load().map((at) => ({ id: 7, at: Date.now() + at, title: '', body: '' })));
  wishes.save([60_000]);
  expect(cancel).not.toHaveBeenCalled();
  wishes.save([90_000]);
  expect(cancel.mock.calls).toEqual([[7]]);
  expect([...pending.keys()]).toEqual([7]);
});

test('what rang before goes on ringing while the data cannot be read', async () => {
  const pending = fakeBridge();
  const { wishes, plan } = await start();
  wishes.save([1]);
  vi.spyOn(console, 'error').mockReturnValue();
  plan.mockImplementation(() => {
    throw new Error('damaged');
  });
  wishes.save([]);
  expect([...pending.keys()]).toEqual([1]);
});

test('a permission that comes late rings only for what is still wanted', async () => {
  let answer = (_: string) => {};
  const made = vi.fn();
  class Notice {
    static permission = 'default';
    static requestPermission = () =>
      new Promise<string>((resolve) => {
        answer = resolve;
      });
    constructor(title: string) {
      made(title);
    }
  }
  vi.stubGlobal('Notification', Notice);
  vi.useFakeTimers();
  const { wishes, allowReminders } = await start();
  wishes.save([1, 2]);
  const allowed = allowReminders();
  wishes.save([2]);
  Notice.permission = 'granted';
  answer('granted');
  expect(await allowed).toBe(true);
  await vi.advanceTimersByTimeAsync(120_000);
  vi.useRealTimers();
  expect(made.mock.calls).toEqual([['wish 2']]);
});

test('a page that was left open plans again on the first look of a new day', async () => {
  vi.useFakeTimers({ now: new Date('2026-03-10T22:00') });
  const { plan, keepRemindersCurrent } = await start();
  keepRemindersCurrent();
  const look = () => document.dispatchEvent(new Event('visibilitychange'));
  look();
  expect(plan).toHaveBeenCalledTimes(1);
  vi.setSystemTime(new Date('2026-03-11T07:00'));
  look();
  look();
  expect(plan).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});

test.each([
  ['back by an hour', '2026-03-10T18:30', '20:00'],
  ['back by a day', '2026-03-09T19:30', '20:00'],
  ['forward by less than is left', '2026-03-10T19:50', '20:00'],
])('a dose rings at its hour after the clock of an open page was set %s', async (_, set, clock) => {
  vi.useFakeTimers({ now: new Date('2026-03-10T19:30') });
  const rings: string[] = [];
  class Notice {
    static permission = 'granted';
    constructor() {
      rings.push(new Date().toString().slice(8, 21));
    }
  }
  vi.stubGlobal('Notification', Notice);
  const { registerReminders, keepRemindersCurrent, wishes } = await start();
  const dose = () => [{ id: 9, at: nextDailyTime(clock, 0) ?? 0, title: '', body: '', daily: true }];
  registerReminders('dose', dose, wishes);
  keepRemindersCurrent();
  vi.setSystemTime(new Date(set));
  await vi.advanceTimersByTimeAsync(3 * 3_600_000);
  vi.useRealTimers();
  expect(rings).toEqual([`${set.slice(8, 10)} 2026 ${clock}`]);
});

test.each([
  ['has not allowed it yet', ['denied', 'denied', 'granted'], []],
  ['refuses once', ['granted', 'granted', 'granted'], [1]],
])('what a phone did not take that %s is handed over on the way back from its settings', async (_, states, refused) => {
  const pending = fakeBridge();
  const bridge = window.KirotNative as Required<NativeBridge>;
  const { schedule } = bridge;
  let state = states[0] ?? '';
  bridge.permissionState = () => state;
  const { wishes, keepRemindersCurrent } = await start();
  keepRemindersCurrent();
  bridge.schedule = (...reminder) => {
    if (refused.pop()) throw new Error('not now');
    if (state === 'granted') schedule(...reminder);
  };
  wishes.save([1]);
  expect(pending.size).toBe(0);
  for (state of states) {
    await new Promise((done) => setTimeout(done));
    document.dispatchEvent(new Event('visibilitychange'));
    await new Promise((done) => setTimeout(done));
  }
  expect([...pending.keys()]).toEqual([1]);
});

test('a wiped device is silent', async () => {
  const pending = fakeBridge();
  (await start()).wishes.save([1, 2]);
  const { forgetAllReminders } = await start();
  await forgetAllReminders();
  expect([pending.size, localStorage.getItem('planned-reminders')]).toEqual([0, null]);
});
