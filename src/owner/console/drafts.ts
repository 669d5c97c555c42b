import { useState } from 'preact/hooks';
import { isFields, parseJson, storageGet, storageRemove, storageSet } from '../../services/stores/storage';

/**
 * What the owner has half written outlives a reload, the lock screen, the sign-in and a preview. The name keeps it out of
 * backups; a wipe of the device takes it along.
 */
const draftsKey = 'kirot_drafts';

/** What a full device did not take waits in the memory. */
let unkept: Record<string, unknown> | undefined;

function readDrafts(): Record<string, unknown> {
  const drafts = unkept ?? parseJson(storageGet(draftsKey));
  return isFields(drafts) ? drafts : {};
}

/** The draft of that name, and how it changes. Without a value it is gone. */
export function useDraft<T>(
  name: string,
  read: (json: unknown) => T | undefined,
): [T | undefined, (value?: T) => void] {
  const [draft, setDraft] = useState(() => read(readDrafts()[name]));
  const change = (value?: T) => {
    setDraft(() => value);
    const { [name]: _, ...others } = readDrafts();
    const drafts = value === undefined ? others : { ...others, [name]: value };
    const isKept =
      Object.keys(drafts).length > 0 ? storageSet(draftsKey, JSON.stringify(drafts)) : storageRemove(draftsKey);
    unkept = isKept ? undefined : drafts;
  };
  return [draft, change];
}

export const draftText = (json: unknown): string | undefined => (typeof json === 'string' ? json : undefined);
