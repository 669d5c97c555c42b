import { parseJson, session, storageGet, storageRemove, storageSet } from '../stores/storage';

/**
 * After a restore the texts from before stay beside the new ones until the app has started well; else they come back.
 * The names keep them out of backups, and a wipe of the device takes them along.
 */

export const beforeKey = 'kirot_before-restore';
/**
 * The failed starts since then, and when the one began that has not ended yet: '1 1767225600000'. Missing: the restore was
 * cut off, and what stands there may be half of it.
 */
export const startsKey = 'kirot_restore-starts';
const newsKey = 'kirot_restore-news';

/** Somebody may close the app before it has started, so one failure is not enough to tell. */
const failuresToTell = 2;

/** A start that has not ended by then hangs. Several tabs may start side by side until then. */
const patienceMs = 30_000;

/** By key. Null: there is no such key. */
export type Texts = readonly (readonly [key: string, text: string | null])[];

/** Goes on after a refusal, so that as much as possible is kept. */
export function replaceTexts(texts: Texts): boolean {
  // Room first: the old texts may leave no place for the new ones.
  for (const [key] of texts) storageRemove(key);
  return texts.filter(([key, text]) => text !== null && !storageSet(key, text)).length === 0;
}

export function forgetBefore(): void {
  storageRemove(beforeKey);
  storageRemove(startsKey);
}

let stuck = false;

/** First of all at every start. True when the old texts have come back: the page has to begin anew with them. */
export function undoFailedRestore(): boolean {
  const before = parseJson(storageGet(beforeKey));
  if (!Array.isArray(before)) return false;
  const starts = storageGet(startsKey);
  const [failures = 0, begun = 0] = starts.split(' ').map(Number);
  const now = Date.now();
  const hangs = begun > 0 && Math.abs(now - begun) > patienceMs;
  const failed = failures + (hangs ? 1 : 0);
  if (starts && failed < failuresToTell) {
    storageSet(startsKey, `${failed} ${hangs || !begun ? now : begun}`);
    return false;
  }
  stuck = !replaceTexts(before);
  if (stuck) return false;
  forgetBefore();
  return session.set(newsKey, 'back');
}

/** The app has fallen. */
export function countFailedStart(): void {
  const starts = storageGet(startsKey);
  if (starts) storageSet(startsKey, String(Number.parseInt(starts, 10) + 1));
}

/** The app has started well. Texts that could not be put back are kept for the next start. */
export function confirmRestore(): void {
  if (!stuck) forgetBefore();
}

/** What the page that begins anew tells: 'done' that the records are back, 'wiped' that they are gone, or a whole text. */
export const tellNext = (news: string) => session.set(newsKey, news);

/** Told once: a restore was done or undone, or the old texts do not fit. */
export function takeRestoreNews(): string {
  if (stuck) return 'stuck';
  const news = session.get(newsKey);
  session.remove(newsKey);
  return news;
}
