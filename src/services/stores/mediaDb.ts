import { isPreviewActive } from './preview';
import { askToPersist } from './store';

/**
 * Photos and recordings: too large for the stores, whose texts are what a backup holds. Every call opens the database and
 * closes it again, so that nobody who wipes the device waits for a page.
 */

/** Who wipes the device deletes them all. */
export const mediaDatabases = ['kirot-media-v1', 'kirot-voice-stories-v1', 'kirot-papers-v1'] as const;

/** The owner's visitor finds none of them, and what a preview keeps is gone with it. */
export const previewDatabase = (name: string): string => `${name}-preview`;
export const databaseNow = (name: string): string => (isPreviewActive() ? previewDatabase(name) : name);

export interface MediaDb<Name extends string> {
  open(): Promise<IDBDatabase>;
  /** Resolves when the device has kept the value. Rejects when it has no room. `key`: where the values bring none along. */
  put(store: Name, value: unknown, key?: string): Promise<void>;
  get<Value>(store: Name, key: string): Promise<Value | undefined>;
  /** In the order of their keys. */
  getAll<Value>(store: Name): Promise<Value[]>;
  /** Whoever only looks makes no database on a device that has none. */
  keys(store: Name): Promise<string[]>;
  remove(store: Name, ...keys: readonly (string | IDBKeyRange)[]): Promise<void>;
}

/** Fired in this tab after something was kept or removed. */
export const mediaEvent = 'kirot-media';

/** A phone that is only slow has answered by then. */
const longestAnswerMs = 8000;

/** Some phones leave a question to their databases unanswered until the page is loaded anew: then it rejects. */
function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(reject, longestAnswerMs, new DOMException('no answer', 'TimeoutError'));
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}

/** `keyPath`: the field that is the key of every value. */
export function defineMediaDb<Name extends string>(
  name: (typeof mediaDatabases)[number],
  stores: readonly Name[],
  keyPath: string | null = null,
): MediaDb<Name> {
  const open = () => {
    const opened = new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(databaseNow(name), 1);
      request.onupgradeneeded = () => {
        for (const store of stores) request.result.createObjectStore(store, { keyPath });
      };
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
    return inTime(opened).catch((error) => {
      opened.then((late) => late.close()).catch(() => {});
      throw error;
    });
  };

  async function ask<Result>(
    store: Name,
    mode: IDBTransactionMode,
    question: (records: IDBObjectStore) => IDBRequest<Result> | undefined,
  ): Promise<Result | undefined> {
    const db = await open();
    try {
      return await new Promise((resolve, reject) => {
        // What is kept is on the disk: a battery that dies the next moment takes nothing along.
        const transaction = db.transaction(store, mode, { durability: 'strict' });
        // A device without room tells so only here, after the request itself went well.
        transaction.onabort = () => reject(transaction.error);
        const request = question(transaction.objectStore(store));
        transaction.oncomplete = () => resolve(request?.result);
      });
    } finally {
      db.close();
    }
  }

  return {
    open,
    async put(store, value, key) {
      await ask(store, 'readwrite', (records) => records.put(value, key));
      askToPersist();
      dispatchEvent(new Event(mediaEvent));
    },
    get: async <Value>(store: Name, key: string) =>
      (await ask(store, 'readonly', (records) => records.get(key))) as Value | undefined,
    async keys(store) {
      if (typeof indexedDB === 'undefined') return [];
      // Some browsers do not tell which there are.
      const there = await (indexedDB.databases && inTime(indexedDB.databases()));
      if (there?.every((database) => database.name !== databaseNow(name))) return [];
      return ((await ask(store, 'readonly', (records) => records.getAllKeys())) ?? []).map(String);
    },
    getAll: async <Value>(store: Name) =>
      ((await ask(store, 'readonly', (records) => records.getAll())) ?? []) as Value[],
    async remove(store, ...keys) {
      await ask(store, 'readwrite', (records) => {
        for (const key of keys) records.delete(key);
        return undefined;
      });
      dispatchEvent(new Event(mediaEvent));
    },
  };
}

/** The album of each child, and the voice box. */
export const keepsakes = defineMediaDb('kirot-media-v1', ['photos', 'voice']);
/** What the family reads aloud. A story that is not finished stands there in pieces: 'ID.000001'. */
export const voiceStories = defineMediaDb('kirot-voice-stories-v1', ['clips'], 'id');
