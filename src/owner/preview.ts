import { replaceTexts } from '../services/backup/undoRestore';
import { lockKeys } from '../services/lock/lockRecord';
import { mediaDatabases, previewDatabase } from '../services/stores/mediaDb';
import { startAnew, startOtherTabsAnew } from '../services/stores/otherTabs';
import { endPreview, isPreviewActive, stashKey } from '../services/stores/preview';
import { isFields, parseJson, storageGet, storageRemove, storageSet } from '../services/stores/storage';

/**
 * The owner looks at the app as a new visitor would: what is stored is put aside, and comes back afterwards. Meanwhile
 * nothing rings anew and nothing is silenced, because the records that ask for it are away.
 */

function emptyPreviewDatabases(): void {
  if (typeof indexedDB === 'undefined') return;
  for (const name of mediaDatabases) indexedDB.deleteDatabase(previewDatabase(name));
}

/** Records, and forms of the household that are half filled. A preview is no way round what locks the app. */
const keysToPutAside = () =>
  Object.keys(localStorage).filter((key) => /^kirot(?:-|_draft )/.test(key) && !lockKeys.includes(key));

/** False when the device has no room for it: then nothing has changed. */
export function startPreview(): boolean {
  if (isPreviewActive()) return true;
  try {
    const keys = keysToPutAside();
    const stash = Object.fromEntries(keys.map((key) => [key, storageGet(key)]));
    if (!storageSet(stashKey, JSON.stringify(stash))) return false;
    for (const key of keys) storageRemove(key);
    sessionStorage.clear();
    emptyPreviewDatabases();
  } catch {
    return false;
  }
  startOtherTabsAnew();
  startAnew();
  return true;
}

/** False when something did not come back. The stash is still there then, and it can be tried again. */
export function restoreFromPreview(): boolean {
  const stash = parseJson(storageGet(stashKey));
  if (!isFields(stash)) return false;
  const stored = Object.entries(stash).filter(([key]) => !lockKeys.includes(key));
  const visitors = keysToPutAside().filter((key) => !(key in stash));
  const texts = [
    ...visitors.map((key) => [key, null] as const),
    ...stored.map(([key, text]) => [key, String(text)] as const),
  ];
  if (!replaceTexts(texts)) return false;
  endPreview();
  // What the visitor was typing belongs to nobody.
  sessionStorage.clear();
  emptyPreviewDatabases();
  startOtherTabsAnew();
  startAnew('/owner');
  return true;
}
