import { useState } from 'preact/hooks';
import { parseDateKey } from '../../lib/dates';
import { storageGet, storageSet } from '../../services/stores/storage';
import { saveRefusedEvent } from '../../services/stores/store';

/** The first day of the last period as plain text, 'YYYY-MM-DD' or ''. Pages of the family read it as well. */
const lmpKey = 'kirot-preg-lmp';

export function lastPeriod(): string {
  const stored = storageGet(lmpKey);
  return parseDateKey(stored) ? stored : '';
}

/** It is kept apart from the pregnancy file on purpose: neither is ever copied into the other. */
export function useLastPeriod(): [string, (date: string) => void] {
  const [date, setDate] = useState(lastPeriod);
  const change = (next: string) => {
    setDate(next);
    if (!storageSet(lmpKey, next)) dispatchEvent(new Event(saveRefusedEvent));
  };
  return [date, change];
}
