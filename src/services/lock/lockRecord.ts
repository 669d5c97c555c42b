import { bytesToHex, hexToBytes } from '../../lib/hex';
import { parseJson, storageGet } from '../stores/storage';

/** The stored forms of the app lock. Neither the PIN nor a key is stored anywhere. */

/** `s`: 16 random bytes, `h`: the hash of the PIN with them, both as lower-case hex. */
export interface AppLockRecord {
  s: string;
  h: string;
}

/** `n` wrong PINs in a row; no attempt is accepted before `until`. */
export interface AppLockFailures {
  n: number;
  until: number;
}

export const lockChangedEvent = 'kirot-lock-changed';
export const lockStorageKey = 'kirot-lock-v1';
export const lockFailuresStorageKey = 'kirot-lock-fails';
/** How the owner's page opens with a fingerprint. */
export const biometricStorageKey = 'kirot-bio-v1';

/** What locks this device: it never leaves it, and nothing takes its place. */
export const lockKeys: readonly string[] = [lockStorageKey, lockFailuresStorageKey, biometricStorageKey];

export const canUseSubtleCrypto = () => typeof crypto !== 'undefined' && Boolean(crypto.subtle);

export async function hashLockPin(pin: string, salt: string): Promise<string> {
  const key = await crypto.subtle.importKey('raw', new TextEncoder().encode(pin), 'PBKDF2', false, ['deriveBits']);
  const bits = await crypto.subtle.deriveBits(
    { name: 'PBKDF2', hash: 'SHA-256', salt: hexToBytes(salt), iterations: 150_000 },
    key,
    256,
  );
  return bytesToHex(new Uint8Array(bits));
}

/** Null: the app has no lock. */
export function readLockRecord(): AppLockRecord | null {
  const record = parseJson(storageGet(lockStorageKey)) as Partial<AppLockRecord> | null | undefined;
  return typeof record?.s === 'string' && typeof record.h === 'string' && record.s && record.h
    ? { s: record.s, h: record.h }
    : null;
}
