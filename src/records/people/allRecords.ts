import { backupExcludedKeys, isBackupKey, isSound, listBackupKeys, migratedKey } from '../../services/backup';
import type { Keepsakes } from '../../services/keepsakes';
import { largeTextKey } from '../../services/largeText';
import { type Papers, papersOf } from '../../services/papers';
import { isPersonStore } from '../../services/personStore';
import { type Fields, isFields, parseJson, storageGet, storageRemove, storageSet } from '../../services/storage';
import { adultsStorageKey, legacyAdultStorageKey } from '../adults';
import { childrenStorageKey, legacyChildCardKey } from '../children';
import { ptoolsStorageKey } from '../personalTools';
import { readingsStorageKey } from '../readings';
import { dueDismissKey } from './careDue';
import { exchangeText } from './exchange';

/** Every personal record in one text, to take to another device. There it is added: nothing is replaced or removed. */

/** What concerns this device alone. */
const stayingKeys: readonly string[] = [dueDismissKey, largeTextKey];

export function buildAllRecordsExport(stays?: Keepsakes): string {
  const keys = listBackupKeys().filter((key) => !stayingKeys.includes(key));
  return exchangeText('all', 1, { data: Object.fromEntries(keys.map((key) => [key, storageGet(key)])), stays });
}

const idOf = (entry: unknown) => (isFields(entry) ? entry.id : undefined);

/** The list with what another one has beyond it. Entries are known by their ids. */
export function appendNewById(existing: readonly unknown[], incoming: readonly unknown[]): unknown[] {
  const known = new Set(existing.map(idOf));
  return [...existing, ...incoming.filter((entry) => entry && !known.has(idOf(entry)))];
}

/** The people of the file who are new here, and what the tools of new people hold; nothing where all is known. */
function withNewPeople(key: string, stored: unknown, incoming: unknown): Fields | undefined {
  if (!isFields(stored) || !isFields(incoming)) return undefined;
  for (const list of ['adults', 'children']) {
    const [here, there] = [stored[list], incoming[list]];
    if (Array.isArray(here)) return { ...stored, [list]: appendNewById(here, Array.isArray(there) ? there : []) };
  }
  if (key !== ptoolsStorageKey) return undefined;
  const missing = Object.entries(incoming).filter(([id, section]) => section && !stored[id]);
  return { ...stored, ...Object.fromEntries(missing) };
}

const hasIds = (list: readonly unknown[]) => list.length > 0 && list.every((entry) => idOf(entry) !== undefined);

/** Both together, list by list and person by person, and how many entries that adds. */
function merged(key: string, stored: unknown, incoming: unknown): { value: unknown; more: number } {
  if (Array.isArray(stored) && Array.isArray(incoming)) {
    if (!hasIds(incoming)) return { value: stored, more: 0 };
    let more = 0;
    const known = stored.map((entry) => {
      const other = incoming.find((one) => idOf(one) === idOf(entry));
      const both = isFields(entry) && isFields(other) ? merged('', entry, other) : { value: entry, more: 0 };
      more += both.more;
      return both.value;
    });
    const value = appendNewById(known, incoming);
    return { value, more: more + value.length - stored.length };
  }
  if (!isFields(stored) || !isFields(incoming)) return { value: stored, more: 0 };
  const value = { ...stored };
  let more = 0;
  for (const [name, other] of Object.entries(incoming)) {
    if (name in stored) {
      const both = merged('', stored[name], other);
      value[name] = both.value;
      more += both.more;
    } else if (isPersonStore(key)) {
      value[name] = other;
      more += 1;
    }
  }
  return { value, more };
}

/** The lists of the household and of its people. Settings and counters are nobody's list. */
const mergeable = (key: string, stored: unknown) =>
  Array.isArray(stored) || [adultsStorageKey, childrenStorageKey].includes(key) || isPersonStore(key);

const at = (reading: unknown) => Number(isFields(reading) && reading.at) || 0;

export interface ImportedRecords {
  /** False: the device had no room for all of it. */
  complete: boolean;
  /** What the records of the file name. The caller takes them. */
  papers: Papers;
  /** For `stayedBehind`. */
  stays: unknown;
  /** How many entries the file holds beyond lists that the device has already. */
  more: number;
  /** Adds those as well. False: the device did not keep all of them. */
  addMore: () => boolean;
}

/** Adds what the device lacks: whole records, and people. Nothing when the text is no full copy. */
export function importAllRecords(text: string): ImportedRecords | undefined {
  const file = parseJson(text);
  if (!isFields(file) || !isFields(file.data)) return undefined;
  if (file.app !== 'kirot' && !(file.app === 'kirot-health' && file.kind === 'all')) return undefined;

  // The cards of an old copy become records at the next start, also on a device whose own have become so long ago.
  const { data } = file;
  const bringsCard = legacyChildCardKey in data || legacyAdultStorageKey in data;
  if (bringsCard && !(migratedKey in data)) storageRemove(migratedKey);

  let complete = true;
  const further: [key: string, incoming: unknown][] = [];
  let more = 0;
  for (const [key, entry] of Object.entries(data)) {
    if (!isBackupKey(key) || backupExcludedKeys.includes(key) || typeof entry !== 'string' || !isSound(key, entry)) {
      continue;
    }
    const here = storageGet(key);
    if (!here) {
      if (entry && !storageSet(key, entry)) complete = false;
      continue;
    }
    const [stored, incoming] = [parseJson(here), parseJson(entry)];
    const people = withNewPeople(key, stored, incoming);
    if (people && !storageSet(key, JSON.stringify(people))) complete = false;
    if (!mergeable(key, stored)) continue;
    const beyond = merged(key, people ?? stored, incoming).more;
    if (beyond > 0) further.push([key, incoming]);
    more += beyond;
  }

  const addMore = () =>
    further
      .map(([key, incoming]) => {
        // Read again: another tab may have noted something while the question stood open.
        const { value } = merged(key, parseJson(storageGet(key)), incoming);
        if (key === readingsStorageKey && Array.isArray(value)) value.sort((one, other) => at(one) - at(other));
        return storageSet(key, JSON.stringify(value));
      })
      .every(Boolean);
  return { complete, papers: papersOf(file), stays: file.stays, more, addMore };
}
