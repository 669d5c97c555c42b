import { usedLogs } from '../../kit/log/usedLogs';
import {
  backupExcludedKeys,
  isBackupKey,
  isSound,
  listBackupKeys,
  migratedKey,
  parseCopy,
} from '../../services/backup/backup';
import { type Papers, papersOf } from '../../services/backup/backupFile';
import type { Keepsakes } from '../../services/backup/keepsakes';
import { luggageOf } from '../../services/people/personStore';
import { type Fields, isFields, parseJson, storageGet, storageRemove, storageSet } from '../../services/stores/storage';
import { largeTextKey } from '../../services/text/largeText';
import { adultsStorageKey, legacyAdultStorageKey } from '../adults';
import { childrenStorageKey, legacyChildCardKey } from '../children';
import { withPeopleOfCards } from '../migrateLegacyCards';
import { readingsStorageKey } from '../readings/readings';
import { ptoolsStorageKey } from '../tools/personalTools';
import { dueDismissKey } from './careDue';
import { exchangeText, mostPeople } from './exchange';
import { appendNewById, merged, nameOf } from './mergeRecords';

/** Every personal record in one text, to take to another device. There it is added: nothing is replaced or removed. */

/** What concerns this device alone. */
const stayingKeys: readonly string[] = [dueDismissKey, largeTextKey];

export function buildAllRecordsExport(stays?: Keepsakes): string {
  const keys = listBackupKeys().filter((key) => !stayingKeys.includes(key));
  return exchangeText('all', 1, { data: Object.fromEntries(keys.map((key) => [key, storageGet(key)])), stays });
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

/** The notebooks that were used last are no notes: they have entries of their own. */
const hasEntries = (key: string) => key !== usedLogs.key;

/** The ids of everybody whom the texts name. */
function peopleOf(textOf: (key: string) => unknown): ReadonlySet<string> {
  const lists = [adultsStorageKey, childrenStorageKey].flatMap((key) => {
    const stored = parseJson(String(textOf(key) ?? ''));
    return isFields(stored) ? [stored.adults, stored.children] : [];
  });
  return new Set(lists.flat().map((person) => (isFields(person) ? String(person.id) : '')));
}

/** The parts of a list by what each is known by, those of a record by their names. */
const partsOf = (value: unknown): ReadonlyMap<unknown, unknown> =>
  new Map(
    Array.isArray(value) ? value.map((part) => [nameOf(part), part]) : Object.entries(isFields(value) ? value : {}),
  );

/** Noted under a day, as a numbered dose, or as the date of a pregnancy: often that is all there is of it. */
const isNote = /^(\d{4}-\d\d-\d\d|\d+|lmp|due|kirot-preg-lmp|kirot-due-date)$/;

/**
 * How many entries stand here and not there. Each counts once, with all that it holds. Ticks are none, nor are the words that
 * somebody chose inside a record.
 */
function countBeyond(here: unknown, there: unknown, people: ReadonlySet<string>, inside = false): number {
  const others = partsOf(there);
  return Array.from(partsOf(here)).reduce((count, [name, part]) => {
    const isEntry = Array.isArray(here)
      ? isFields(part) || !inside
      : people.has(String(name)) || (isNote.test(String(name)) && part !== true);
    return count + (isEntry && part && !others.get(name) ? 1 : countBeyond(part, others.get(name), people, true));
  }, 0);
}

function countLackedBy(backup: ReadonlyMap<string, string>, keys: readonly string[]): number {
  // Also people whom the backup leaves alone: their notes stand under one key with those of others.
  const everybody = peopleOf(storageGet);
  const read = (key: string, text = '') => parseJson(text) ?? { [key]: text };
  return keys
    .filter(hasEntries)
    .reduce((count, key) => count + countBeyond(read(key, storageGet(key)), read(key, backup.get(key)), everybody), 0);
}

/** How many entries of this device a backup lacks that takes the place of its records. */
export const countMissingIn = (backup: ReadonlyMap<string, string>): number =>
  countLackedBy(backup, Array.from(backup.keys()));

/** How many entries stay on this device beside a backup, which replaces only what it names. */
export const countBeside = (backup: ReadonlyMap<string, string>): number =>
  countLackedBy(
    backup,
    listBackupKeys().filter((key) => !backup.has(key)),
  );

/** How many entries a full copy would add to the records of people who are here already. */
export function countOfKnown(copied: unknown, here: readonly { id: string }[]): number {
  const known = new Set(here.map(({ id }) => id));
  const listed = Array.isArray(copied)
    ? copied.filter((person) => isFields(person) && known.has(String(person.id)))
    : [];
  return merged(here, listed, known).more;
}

/** The same for what is kept beside their records: readings, medicines, papers. */
export const countBesideKnown = (luggage: unknown, ids: readonly string[]): number =>
  merged(luggageOf(ids), luggage, new Set(ids)).more;

/** The day, the length and the past of one woman's cycle: with a part of another's, hers would be reckoned wrong. */
const isOfCycle = (key: string) => key.startsWith('kirot-cyc-');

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
  const file = parseCopy(text);
  if (!isFields(file) || !isFields(file.data)) return undefined;
  if (file.app !== 'kirot' && !(file.app === 'kirot-health' && file.kind === 'all')) return undefined;

  const texts = Object.entries(file.data).filter((entry): entry is [string, string] => typeof entry[1] === 'string');
  const data = Object.fromEntries(withPeopleOfCards(new Map(texts)));
  const everybody = peopleOf((key) => data[key]);
  if (everybody.size > mostPeople) return undefined;
  // On an empty device the cards of an old copy become records at the next start, also where its own have become so long ago.
  const bringsCard = legacyChildCardKey in data || legacyAdultStorageKey in data;
  if (bringsCard && !(migratedKey in data)) storageRemove(migratedKey);

  const hasCycle = listBackupKeys().some((key) => isOfCycle(key) && storageGet(key));
  let complete = true;
  const further: [key: string, incoming: unknown][] = [];
  let more = 0;
  for (const [key, entry] of Object.entries(data)) {
    if (!isBackupKey(key) || backupExcludedKeys.includes(key) || !isSound(key, entry)) {
      continue;
    }
    const here = storageGet(key);
    if (hasCycle && isOfCycle(key)) continue;
    if (!here) {
      if (entry && !storageSet(key, entry)) complete = false;
      continue;
    }
    const [stored, incoming] = [parseJson(here), parseJson(entry)];
    const people = withNewPeople(key, stored, incoming);
    if (people && !storageSet(key, JSON.stringify(people))) complete = false;
    const beyond = hasEntries(key) ? merged(people ?? stored, incoming, everybody).more : 0;
    if (beyond > 0) further.push([key, incoming]);
    more += beyond;
  }

  const addMore = () =>
    further
      .map(([key, incoming]) => {
        // Read again: another tab may have noted something while the question stood open.
        const { value } = merged(parseJson(storageGet(key)), incoming, everybody);
        if (key === readingsStorageKey && Array.isArray(value)) value.sort((one, other) => at(one) - at(other));
        return storageSet(key, JSON.stringify(value));
      })
      .every(Boolean);
  return { complete, papers: papersOf(file), stays: file.stays, more, addMore };
}
