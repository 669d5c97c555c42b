import { bytesToHex } from '../../lib/hex';
import { parseJson, storageGet, storageRemove, storageSet } from '../stores/storage';
import {
  type AppLockFailures,
  hashLockPin,
  lockChangedEvent,
  lockFailuresStorageKey,
  lockStorageKey,
  readLockRecord,
} from './lockRecord';

/** What a person does with the app lock: set it, open it, take it away. */

export const isPin = (text: string) => /^\d{4,8}$/.test(text);

/** The wrong PINs that a full device does not keep. They count at least until the app is closed. */
let unsaved: AppLockFailures | undefined;

function readFailures(): AppLockFailures {
  const stored = unsaved ?? parseJson(storageGet(lockFailuresStorageKey)) ?? {};
  const { n, until } = stored as Partial<AppLockFailures>;
  return { n: Number(n) || 0, until: Number(until) || 0 };
}

function keepFailures(failures?: AppLockFailures): void {
  const kept = storageSet(lockFailuresStorageKey, failures ? JSON.stringify(failures) : '');
  unsaved = kept ? undefined : failures;
}

const shortestWait = 30_000;

/** The wait after so many wrong PINs in a row. */
const waitAfter = (failures: number): number =>
  failures < 5 ? 0 : Math.min(shortestWait * 2 ** (failures - 5), 3_600_000);

/** When the last wrong PIN was typed, or the app opened: on a clock that nobody sets. */
let lastFailure = 0;

// In another window as well: else each one that is open takes a guess at once.
addEventListener('storage', ({ key, newValue }) => {
  if (key === lockFailuresStorageKey && newValue) lastFailure = performance.now();
});

/**
 * What is left of the wait. One that began under a wrong clock begins anew. Setting the clock forward does not end it
 * either: the shortest wait passes with the app open.
 */
function waitLeft(): number {
  const { n, until } = readFailures();
  if (!until) return 0;
  const [now, wait] = [Date.now(), waitAfter(n)];
  if (until - now > wait) {
    keepFailures({ n, until: now + wait });
    return wait;
  }
  return Math.max(until - now, Math.min(wait, shortestWait) - (performance.now() - lastFailure));
}

/** 'wait': no attempt is accepted for so many milliseconds. 'wrong': and the next one must wait. */
export type UnlockResult = { is: 'open' } | { is: 'wait' | 'wrong'; waitMs: number };

/** Tries a PIN. Rejects when the device cannot compute the hash; that counts as no attempt. */
export async function tryPin(pin: string): Promise<UnlockResult> {
  const waitMs = waitLeft();
  if (waitMs > 0) return { is: 'wait', waitMs };
  // The lock may have been taken away in another tab.
  if ((await isLockPin(pin)) || !readLockRecord()) {
    keepFailures();
    return { is: 'open' };
  }
  const n = readFailures().n + 1;
  const wait = waitAfter(n);
  lastFailure = performance.now();
  keepFailures({ n, until: wait ? Date.now() + wait : 0 });
  return { is: 'wrong', waitMs: wait };
}

/** Without a lock no PIN is right. */
async function isLockPin(pin: string): Promise<boolean> {
  const record = readLockRecord();
  return record !== null && (await hashLockPin(pin, record.s)) === record.h;
}

/** False when the device did not keep the lock. */
export async function setLock(pin: string): Promise<boolean> {
  const salt = bytesToHex(crypto.getRandomValues(new Uint8Array(16)));
  const hash = await hashLockPin(pin, salt);
  const saved = storageSet(lockStorageKey, JSON.stringify({ s: salt, h: hash }));
  if (saved) keepFailures();
  dispatchEvent(new Event(lockChangedEvent));
  return saved;
}

export function removeLock(): boolean {
  const removed = storageRemove(lockStorageKey) && storageRemove(lockFailuresStorageKey);
  dispatchEvent(new Event(lockChangedEvent));
  return removed;
}
