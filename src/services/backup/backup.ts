import { localDateKey } from '../../lib/dates';
import { lockKeys } from '../lock/lockRecord';
import { isAside } from '../stores/aside';
import { isFields, parseJson, storageGet } from '../stores/storage';
import { stores } from '../stores/store';
import { type Papers, papersOf } from './backupFile';
import type { Keepsakes } from './keepsakes';

/** The backup text: every personal key of the app with its stored text. In a file `papers` follow (`withPapers`). */
export interface BackupFile {
  app: 'kirot';
  v: 1;
  /** ISO 8601, UTC. */
  at: string;
  data: Record<string, string>;
  /** What the device kept for itself. Older files do not say. */
  stays?: Keepsakes | undefined;
}

/**
 * What must not leave the device, or come back from a file: the lock, the owner's marks, the question token, and the pages
 * that the site told.
 */
export const backupExcludedKeys: readonly string[] = [
  ...lockKeys,
  'kirot-owner-v1',
  'kirot-ask-token-v1',
  'kirot-content-v1',
];

/** '1': the cards of the first version have become records. */
export const migratedKey = 'kirot-migrated-v2';

/** Above what a browser stores. */
const backupTextLimit = 12_000_000;

export const isBackupKey = (key: string): boolean =>
  /^kirot-[a-z0-9-]{1,60}$/.test(key) && !backupExcludedKeys.includes(key);

export function listBackupKeys(): string[] {
  try {
    return Array.from({ length: localStorage.length }, (_, at) => localStorage.key(at) ?? '').filter(isBackupKey);
  } catch {
    return [];
  }
}

export function backupText(entries: Iterable<readonly [key: string, text: string]>, stays?: Keepsakes): string {
  const data = Object.fromEntries(entries);
  const backup: BackupFile = { app: 'kirot', v: 1, at: new Date().toISOString(), data, stays };
  return JSON.stringify(backup);
}

/** All that is stored now. */
export const exportBackupText = (stays?: Keepsakes): string =>
  backupText(
    listBackupKeys().map((key) => [key, storageGet(key)]),
    stays,
  );

export interface ReadBackup {
  entries: ReadonlyMap<string, string>;
  /** The contents of the photographed papers that the records name. Old files have them in the records. */
  papers: Papers;
  /** For `stayedBehind`. */
  stays: unknown;
  /** How many records of the file cannot be read. They are no part of `entries`. */
  damaged: number;
  /** 'YYYY-MM-DD', or '' when the file does not say. */
  date: string;
}

/** Whether the store of that key could read the text. The start of the app has to be loaded. */
export function isSound(key: string, text: string): boolean {
  if (isAside(key)) return true;
  // Settings are plain words. What begins like JSON has to be JSON.
  return stores.get(key)?.accepts(text) ?? (!/^[[{]/.test(text) || parseJson(text) !== undefined);
}

/** What a message holds: whoever sends a copy as text writes a word above it. */
export const parseCopy = (message: string): unknown =>
  parseJson(message.slice(message.indexOf('{'), message.lastIndexOf('}') + 1));

/**
 * The entries of a backup that may be restored, or null when the text is no backup of this app. Every record is read by
 * its store, so the start of the app has to be loaded.
 */
export function readBackup(text: string): ReadBackup | null {
  const file = parseCopy(text);
  if (!isFields(file) || !['kirot', 'kirot-health'].includes(String(file.app)) || !isFields(file.data)) return null;
  const found = Object.entries(file.data).filter(
    (entry): entry is [string, string] => isBackupKey(entry[0]) && typeof entry[1] === 'string',
  );
  if (found.reduce((length, [, value]) => length + value.length, 0) > backupTextLimit) return null;
  const entries = new Map(found.filter(([key, value]) => isSound(key, value)));
  const at = new Date(String(file.at || file.exported));
  return entries.size > 0
    ? {
        entries,
        papers: papersOf(file),
        stays: file.stays,
        damaged: found.length - entries.size,
        date: Number.isNaN(at.getTime()) ? '' : localDateKey(at),
      }
    : null;
}
