import { useState } from 'preact/hooks';
import { storageGet, storageSet } from './storage';
import { type StoredKey, saveRefusedEvent } from './store';

/** A text that the device keeps as it was typed, and not as JSON. What was emptied stays empty. */
export function useKeptText(key: StoredKey, fallback = ''): [string, (text: string) => void] {
  const [text, setText] = useState(() => storageGet(key, fallback));
  const change = (next: string) => {
    setText(next);
    if (!storageSet(key, next)) dispatchEvent(new Event(saveRefusedEvent));
  };
  return [text, change];
}
