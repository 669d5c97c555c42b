import { useState } from 'preact/hooks';
import { isFields, parseJson, session, storageGet, storageRemove, storageSet } from './storage';

/** What is half typed, by whose or what it is. */
export interface Drafts<T> {
  get(id: string): T | undefined;
  has(id: string): boolean;
  set(id: string, draft: T): void;
  delete(id: string): void;
  clear(): void;
}

/** Where drafts outlive a reload, or with the device's storage the closed app as well. */
type DraftPlace = Pick<typeof session, 'get' | 'set' | 'remove'>;

/** A photo would fill the little room that there is. It waits in the memory alone. */
const longest = 100_000;

/**
 * Half-typed things wait while another page is open, while the app is locked and when it is loaded anew, until it is
 * closed, or longer in another place. No backup holds them. `read` makes a sound draft of what an older version of the
 * app may have left.
 */
export function keepDrafts<T>(
  name: string,
  read: (json: unknown) => T | undefined,
  place: DraftPlace = session,
): Drafts<T> {
  const key = `kirot_draft ${name}`;
  const readAll = (text: string) => {
    const json = parseJson(text);
    const drafts = new Map<string, T>();
    for (const [id, kept] of Object.entries(isFields(json) ? json : {})) {
      const draft = read(kept);
      if (draft !== undefined) drafts.set(id, draft);
    }
    return drafts;
  };
  /** Another tab may have written since. */
  let known = { text: '', drafts: new Map<string, T>() };
  const stored = () => {
    const text = place.get(key);
    if (text !== known.text) known = { text, drafts: readAll(text) };
    return known.drafts;
  };
  /** What the place does not take */
  const inMemory = new Map<string, T>();

  const change = (id: string, draft?: T) => {
    const drafts = new Map(stored());
    drafts.delete(id);
    inMemory.delete(id);
    if (draft !== undefined) (JSON.stringify(draft).length > longest ? inMemory : drafts).set(id, draft);
    const text = drafts.size > 0 ? JSON.stringify(Object.fromEntries(drafts)) : '';
    if (text && place.set(key, text)) {
      known = { text, drafts };
      return;
    }
    // An older draft would be worse than none.
    place.remove(key);
    for (const [id, draft] of drafts) inMemory.set(id, draft);
  };
  const get = (id: string) => inMemory.get(id) ?? stored().get(id);
  return {
    get,
    has: (id) => get(id) !== undefined,
    set: change,
    delete: (id) => change(id),
    clear() {
      inMemory.clear();
      place.remove(key);
    },
  };
}

const readText = (json: unknown) => (typeof json === 'string' ? json : undefined);

const texts = keepDrafts('texts', readText);
/** What could not be sent. The line may come back days later, when the app was closed long ago. */
const unsent = keepDrafts('unsent', readText, { get: storageGet, set: storageSet, remove: storageRemove });

/** The text of one field, named after what it is for. */
export function useDraftText(name: string): [string, (text: string) => void] {
  const [typed, setTyped] = useState(() => texts.get(name) ?? unsent.get(name) ?? '');
  const type = (text: string) => {
    for (const kept of unsent.has(name) ? [texts, unsent] : [texts]) {
      if (text) kept.set(name, text);
      else kept.delete(name);
    }
    setTyped(text);
  };
  return [typed, type];
}

/** What stands in these fields outlives the closed app, until they are emptied. */
export function keepUnsent(...names: readonly string[]): void {
  for (const name of names) {
    const text = texts.get(name);
    if (text) unsent.set(name, text);
  }
}
