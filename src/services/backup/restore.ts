import { storageSet } from '../stores/storage';
import { backupText, migratedKey } from './backup';
import { beforeKey, forgetBefore, replaceTexts, startsKey, type Texts } from './undoRestore';

export type RestoreOutcome =
  | { is: 'done' }
  /** Nothing has changed: there is no room for the texts from before beside the backup. */
  | { is: 'no-room-for-both' }
  /** The device did not take the backup, and holds what it held. */
  | { is: 'refused' }
  /** The device did not take the old texts back either. Here they are, as a backup. */
  | { is: 'lost'; before: string };

/**
 * Puts a backup in the place of what the device holds: all of it or nothing. `alone`: the texts from before are not kept
 * beside it, so there is no way back once it is done.
 */
export function restoreBackup(entries: ReadonlyMap<string, string>, alone = false): RestoreOutcome {
  const after: [string, string | null][] = [...entries];
  // The cards of an old backup have to become records here as well.
  const bringsCard = entries.has('kirot-child-card-v1') || entries.has('kirot-adult-v1');
  if (bringsCard && !entries.has(migratedKey)) after.push([migratedKey, null]);

  let before: Texts;
  try {
    before = after.map(([key]) => [key, localStorage.getItem(key)]);
  } catch {
    return { is: 'refused' };
  }
  const keepBefore = () => storageSet(beforeKey, JSON.stringify(before));
  forgetBefore();
  if (!alone && keepBefore() && replaceTexts(after) && storageSet(startsKey, '0')) return { is: 'done' };
  forgetBefore();
  const fits = replaceTexts(after);
  if (alone && fits) return { is: 'done' };
  if (replaceTexts(before)) return { is: fits ? 'no-room-for-both' : 'refused' };
  keepBefore();
  return { is: 'lost', before: backupText(before.flatMap(([key, text]) => (text === null ? [] : [[key, text]]))) };
}
