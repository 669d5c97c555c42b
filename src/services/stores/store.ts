import { useEffect, useRef, useState } from 'preact/hooks';
import { asideKeys, putAside } from './aside';
import { storageGet } from './storage';

/** Backups, and whoever wipes the device, take every key that begins so. */
export type StoredKey = `kirot-${string}`;

/** Changes what is stored now, not a copy that was read earlier. False when the device did not keep it. */
export type Update<T> = (change: (fresh: T) => T) => boolean;

export interface StoreSpec<T> {
  key: StoredKey;
  /** Window event that announces every change. */
  event?: string;
  /**
   * Turns stored JSON into a sound value: wrong fields get defaults, damaged entries are dropped. `undefined` means that
   * nothing is stored yet. Throws for JSON of another shape, as `fieldsOf` and `listOf` do: its text is then put aside
   * before anything takes its place.
   */
  read(json: unknown): T;
  /** The value of an older key, asked only while this one is missing. */
  legacy?(): T | undefined;
}

export interface Store<T> {
  readonly key: StoredKey;
  /** Never throws. The value is shared: make a new one to change it. */
  load(): T;
  /** False when the device refused to keep the value. */
  save(value: T): boolean;
  update: Update<T>;
  subscribe(listener: () => void): () => void;
  /** Something is stored, and it cannot be read. */
  isDamaged(): boolean;
  /** Whether a text from elsewhere could stand in this store. */
  accepts(text: string): boolean;
}

/** Fired when the device refused a write. The notice outside the pages listens to it. */
export const saveRefusedEvent = 'kirot-save-refused';

/** Every store that is loaded, by its key. After the start of the app these are all. */
export const stores = new Map<string, Pick<Store<unknown>, 'isDamaged' | 'accepts'>>();

let askedToPersist = false;

/** A browser that runs out of space deletes what sites keep, or what nobody opened for weeks, unless it is asked. */
export function askToPersist(): void {
  if (!askedToPersist) navigator.storage?.persist?.().catch(() => {});
  askedToPersist = true;
}

/** One stored key of the app. */
export function defineStore<T>({ key, event = `${key}-change`, read, legacy }: StoreSpec<T>): Store<T> {
  let known: { text: string | null; value: T; damaged: boolean; zone: number } | undefined;

  const readText = (text: string): T => read(text ? (JSON.parse(text) ?? undefined) : undefined);

  const current = () => {
    let text: string | null = null;
    try {
      text = localStorage.getItem(key);
    } catch {
      // Storage is forbidden: the app works with defaults.
    }
    // Who travels reads some times by another clock, also on a page that stayed open.
    const zone = new Date().getTimezoneOffset();
    if (known && known.text === text && known.zone === zone) {
      // The browser hands out the same long text each time: only another one with the same letters is compared by them.
      known.text = text;
      return known;
    }
    try {
      known = { text, value: text === null ? (legacy?.() ?? read(undefined)) : readText(text), damaged: false, zone };
    } catch {
      known = { text, value: read(undefined), damaged: true, zone };
    }
    return known;
  };

  const save = (value: T) => {
    let saved = false;
    try {
      const text = JSON.stringify(value);
      if (!current().damaged || putAside(key)) {
        localStorage.setItem(key, text);
        known = { text, value, damaged: false, zone: new Date().getTimezoneOffset() };
        saved = true;
      }
    } catch {
      // No room, or nested too deeply to be written
    }
    if (saved) askToPersist();
    else dispatchEvent(new Event(saveRefusedEvent));
    dispatchEvent(new Event(event));
    return saved;
  };

  const store: Store<T> = {
    key,
    load: () => current().value,
    save,
    update: (change) => save(change(current().value)),
    subscribe(listener) {
      const fromOtherTab = (change: StorageEvent) => {
        if (change.key === key || change.key === null) listener();
      };
      addEventListener(event, listener);
      addEventListener('storage', fromOtherTab);
      return () => {
        removeEventListener(event, listener);
        removeEventListener('storage', fromOtherTab);
      };
    },
    isDamaged: () => current().damaged,
    accepts(text) {
      try {
        // What cannot be written again could never be changed.
        JSON.stringify(readText(text));
        return true;
      } catch {
        return false;
      }
    },
  };
  stores.set(key, store);
  return store;
}

/** Every text that no store can read, by the name under which it is kept. */
export function damagedTexts(): Map<string, string> {
  const damaged = Array.from(stores).flatMap(([key, store]) => (store.isDamaged() ? [key] : []));
  return new Map([...damaged, ...asideKeys()].map((key) => [key, storageGet(key)]));
}

/** The stored value, always current, and its `update`. */
export function useStore<T>(store: Store<T>): [T, Update<T>] {
  const [value, setValue] = useState<T>(store.load);
  useEffect(() => {
    const refresh = () => setValue(() => store.load());
    refresh();
    return store.subscribe(refresh);
  }, [store]);
  return [value, store.update];
}

/**
 * As `useStore`, for pages that somebody needs also on a full phone: what the device refused to keep counts here until
 * the page is closed. `update` still says that it was refused.
 */
export function useStoreOrMemory<T>(store: Store<T>): [T, Update<T>] {
  const [stored] = useStore(store);
  const unsaved = useRef<{ value: T } | undefined>(undefined);
  const [, redraw] = useState<object>();
  const update: Update<T> = (change) => {
    const value = change(unsaved.current ? unsaved.current.value : store.load());
    const kept = store.save(value);
    unsaved.current = kept ? undefined : { value };
    redraw({});
    return kept;
  };
  return [unsaved.current ? unsaved.current.value : stored, update];
}
