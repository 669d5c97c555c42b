// @vitest-environment happy-dom
import { webcrypto } from 'node:crypto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { hexToBytes } from '../../lib/hex';
import { exportBackupText } from '../backup/backup';
import { fillStorage } from '../fakeDevice';
import { setLock, tryPin } from './lock';
import { hashLockPin, readLockRecord } from './lockRecord';

beforeEach(() => {
  localStorage.clear();
  vi.stubGlobal('crypto', webcrypto);
});
afterEach(() => vi.unstubAllGlobals());

test('a PIN is known again by its own salt alone', async () => {
  const salt = '00112233445566778899aabbccddeeff';
  // The derivation of the standard, worked out with another program.
  const expected = '9006d661bee64b21575028f26df4b29501b9bc2f2090741f094d314daae6ad63';
  expect(await hashLockPin('1234', salt)).toBe(expected);
  expect(await hashLockPin('1234', salt.replace('0', '1'))).not.toBe(expected);
  expect(hexToBytes(`${salt}a`)).toHaveLength(16);
});

test.each(['{"s":"","h":"ab"}', '{"s":"ab"}', 'no json', 'null'])('%s is no lock', (text) => {
  localStorage.setItem('kirot-lock-v1', text);
  expect(readLockRecord()).toBeNull();
});

test('a full device counts wrong PINs too', async () => {
  await setLock('1234');
  fillStorage();
  const answers = [];
  for (const pin of ['1', '2', '3', '4', '5', '1234']) answers.push(await tryPin(pin));
  expect(answers.map(({ is }) => is)).toEqual(['wrong', 'wrong', 'wrong', 'wrong', 'wrong', 'wait']);
});

test('a wait outlasts neither a wrong clock nor a clock that is set forward', async () => {
  vi.useFakeTimers({ now: new Date('2031-01-01T12:00'), toFake: ['Date', 'performance'] });
  await setLock('1234');
  for (let wrong = 0; wrong < 6; wrong++) {
    await tryPin('0000');
    vi.advanceTimersByTime(30_000);
  }
  // The clock was years ahead, and is set right.
  vi.setSystemTime(new Date('2026-01-01T12:00'));
  expect(await tryPin('1234')).toEqual({ is: 'wait', waitMs: 60_000 });
  vi.advanceTimersByTime(60_000);
  expect((await tryPin('0000')).is).toBe('wrong');
  // Somebody sets it forward.
  vi.setSystemTime(new Date('2026-01-02T12:00'));
  expect(await tryPin('1234')).toEqual({ is: 'wait', waitMs: 30_000 });
  vi.advanceTimersByTime(30_000);
  expect(await tryPin('1234')).toEqual({ is: 'open' });
  vi.useRealTimers();
});

test('with the clock set forward, a wrong PIN in one window makes the others wait too', async () => {
  vi.useFakeTimers({ now: new Date('2027-01-01T12:00'), toFake: ['Date', 'performance'] });
  await setLock('1234');
  vi.advanceTimersByTime(60_000);
  const newValue = JSON.stringify({ n: 6, until: Date.now() + 60_000 });
  localStorage.setItem('kirot-lock-fails', newValue);
  dispatchEvent(new StorageEvent('storage', { key: 'kirot-lock-fails', newValue }));
  vi.setSystemTime(new Date('2027-01-02T12:00'));
  expect(await tryPin('0000')).toEqual({ is: 'wait', waitMs: 30_000 });
  vi.useRealTimers();
});

test('a lock that was taken away in another tab holds nobody here', async () => {
  await setLock('1234');
  localStorage.clear();
  expect(await tryPin('1234')).toEqual({ is: 'open' });
});

test('a backup holds the personal keys, and neither the lock nor the owner', () => {
  const personal = { 'kirot-meds-v1': '[1]', 'kirot-gender-v1': 'f' };
  const others = [
    'kirot-lock-v1',
    'kirot-lock-fails',
    'kirot-owner-v1',
    'kirot-bio-v1',
    'kirot-ask-token-v1',
    'kirot_tok',
    'owner-stash',
    `kirot-${'a'.repeat(61)}`,
  ];
  for (const key of others) localStorage.setItem(key, 'secret');
  for (const [key, text] of Object.entries(personal)) localStorage.setItem(key, text);
  const backup = JSON.parse(exportBackupText());
  expect(backup).toMatchObject({ app: 'kirot', v: 1, data: personal });
  expect(Object.keys(backup.data).sort()).toEqual(Object.keys(personal).sort());
});
