import { newRecordId } from '../../lib/ids';
import { storageGet, storageRemove, storageSet } from './storage';

/** Texts that no store can read. They are kept under a name of their own until their owner deletes them. */

const asidePattern = /^kirot-.*-damaged-/;

export const isAside = (key: string): boolean => asidePattern.test(key);

/** False when there is no room to keep the text under another name: then it stays where it was. */
export function putAside(key: string): boolean {
  const text = storageGet(key);
  const aside = `${key}-damaged-${newRecordId()}`;
  if (storageSet(aside, text)) return true;
  storageRemove(key);
  const moved = storageSet(aside, text);
  if (!moved) storageSet(key, text);
  return moved;
}

export function asideKeys(): string[] {
  try {
    return Object.keys(localStorage).filter(isAside);
  } catch {
    // Storage is forbidden: nothing is kept, and nothing is damaged.
    return [];
  }
}
