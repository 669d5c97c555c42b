// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { restartApp } from '../fakeDevice';

const start = async () => {
  restartApp();
  return {
    ...(await import('./backup')),
    ...(await import('./restore')),
    ...(await import('./undoRestore')),
    ...(await import('../../records/start')),
    ...(await import('../stores/otherTabs')),
  };
};

const adults = (name: string) => JSON.stringify({ v: 2, adults: [{ id: 'a', name }], active: 'a' });
const backup = (data: object) => JSON.stringify({ app: 'kirot', v: 1, at: '2026-04-30T22:30:00Z', data });
const stored = () => ({ ...localStorage });

/** A device that refuses texts by key and length. */
function refuse(refused: (key: string, text: string) => boolean) {
  const { localStorage: storage } = globalThis;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => storage.getItem(key),
    removeItem: (key: string) => storage.removeItem(key),
    setItem(key: string, text: string) {
      if (refused(key, text)) throw new DOMException('full', 'QuotaExceededError');
      storage.setItem(key, text);
    },
  });
  return storage;
}

const before = { 'kirot-adults-v2': adults('منى'), 'kirot-gender-v1': 'f' };
const after = new Map([
  ['kirot-adults-v2', adults('سعاد')],
  ['kirot-favs-v1', '[]'],
]);

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  for (const [key, text] of Object.entries(before)) localStorage.setItem(key, text);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('damaged records of a backup are told and left out', async () => {
  const { readBackup } = await start();
  const sound = {
    'kirot-gender-v1': 'm',
    'kirot-meds-v1': '[{"id":"m","name":"ضغط","times":["08:00"]}]',
    'kirot-later-v9': '{"of":"another version"}',
    'kirot-adults-v2-damaged-x1': '{"half',
  };
  const damaged = {
    'kirot-adults-v2': adults('سعاد').replace('"adults"', '"adults'),
    'kirot-children-v2': '{"v":2,"childrem":[{"id":"c"}]}',
    'kirot-readings-v1': JSON.stringify('[]'),
    'kirot-family-v1': `{"a":{"later":${'['.repeat(50_000)}${']'.repeat(50_000)}}}`,
    'kirot-later-v8': '{"of":"another ver',
  };
  const read = readBackup(backup({ ...damaged, ...sound, 'kirot-lock-v1': '{}' }));
  expect(read).toEqual({ entries: new Map(Object.entries(sound)), papers: [], damaged: 5, date: '2026-05-01' });
  expect(readBackup(backup(damaged))).toBeNull();
});

test('the old records go when the app has started well, and are no part of a backup until then', async () => {
  const { restoreBackup, exportBackupText, undoFailedRestore, confirmRestore } = await start();
  expect(restoreBackup(after)).toEqual({ is: 'done' });
  expect(exportBackupText()).not.toContain('منى');
  expect(undoFailedRestore()).toBe(false);
  confirmRestore();
  expect(stored()).toEqual({ ...before, ...Object.fromEntries(after) });
});

test('tabs that start side by side are no failure', async () => {
  (await start()).restoreBackup(after);
  for (let tabs = 0; tabs < 5; tabs++) expect((await start()).undoFailedRestore()).toBe(false);
  expect(stored()).toMatchObject(Object.fromEntries(after));
});

test.each([
  ['falls', (app: Awaited<ReturnType<typeof start>>) => app.countFailedStart()],
  ['hangs', () => vi.setSystemTime(Date.now() + 40_000)],
])('the old records come back when the app %s twice with the new ones', async (_, fail) => {
  vi.useFakeTimers({ toFake: ['Date'] });
  (await start()).restoreBackup(after);
  for (let times = 0; times < 2; times++) {
    const app = await start();
    expect(app.undoFailedRestore()).toBe(false);
    fail(app);
  }
  expect((await start()).undoFailedRestore()).toBe(true);
  expect(stored()).toEqual(before);
  const { undoFailedRestore, takeRestoreNews } = await start();
  expect([undoFailedRestore(), takeRestoreNews(), takeRestoreNews()]).toEqual([false, 'back', '']);
});

test('a restore that was cut off half-way is undone at the next start', async () => {
  localStorage.clear();
  localStorage.setItem('kirot_before-restore', JSON.stringify([...Object.entries(before), ['kirot-favs-v1', null]]));
  localStorage.setItem('kirot-favs-v1', '[]');
  expect((await start()).undoFailedRestore()).toBe(true);
  expect(stored()).toEqual(before);
});

test.each([
  ['one part of the backup', (key: string) => key === 'kirot-favs-v1', { is: 'refused' }],
  ['a second copy of the old records', (key: string) => key.startsWith('kirot_'), { is: 'no-room-for-both' }],
  [
    'the backup beside the old records',
    (key: string) => key === 'kirot-favs-v1' && localStorage.getItem('kirot_before-restore') !== null,
    { is: 'no-room-for-both' },
  ],
])('a device that refuses %s keeps what it held', async (_, refused, outcome) => {
  const { restoreBackup } = await start();
  refuse(refused);
  expect(restoreBackup(after)).toEqual(outcome);
  vi.unstubAllGlobals();
  expect(stored()).toEqual(before);
});

test('old records that the device does not take back are handed over, and kept for the next start', async () => {
  const { restoreBackup, emptyStorage } = await start();
  refuse((key) => key.startsWith('kirot-'));
  const outcome = restoreBackup(after);
  expect(outcome.is === 'lost' && JSON.parse(outcome.before).data).toEqual({ 'kirot-adults-v2': adults('منى') });
  const full = await start();
  expect([full.undoFailedRestore(), full.takeRestoreNews()]).toEqual([false, 'stuck']);
  full.confirmRestore();
  vi.unstubAllGlobals();
  expect((await start()).undoFailedRestore()).toBe(true);
  expect(stored()).toEqual(before);

  restoreBackup(after);
  emptyStorage(localStorage);
  expect(stored()).toEqual({});
});
