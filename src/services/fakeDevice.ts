import { vi } from 'vitest';

/** For tests: a phone on which the app starts several times. */

const listen = globalThis.addEventListener;
let pageListeners: Parameters<typeof listen>[] = [];
globalThis.addEventListener = (...listener: Parameters<typeof listen>) => {
  pageListeners.push(listener);
  listen.apply(globalThis, listener);
};

/** Closes the page. What is imported next finds the device as it is now. */
export function restartApp(): void {
  for (const [event, listener] of pageListeners) removeEventListener(event, listener);
  pageListeners = [];
  vi.resetModules();
}

/** A shell that rings with the app closed. What is planned there outlives the page. */
export function fakeBridge() {
  const pending = new Map<number, { at: number; title: string; body: string; repeat: string }>();
  window.KirotNative = {
    schedule: (id, at, title, body, repeat) => pending.set(id, { at, title, body, repeat }),
    cancel: (id) => pending.delete(id),
  };
  return pending;
}

/** Storage without room: it reads and forgets, and keeps nothing new. Gives the keys that it refused. */
export function fillStorage(): string[] {
  const refused: string[] = [];
  const { localStorage: storage } = globalThis;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => storage.getItem(key),
    removeItem: (key: string) => storage.removeItem(key),
    setItem(key: string) {
      refused.push(key);
      throw new DOMException('full', 'QuotaExceededError');
    },
  });
  return refused;
}
