import { migratedKey } from '../services/backup/backup';
import type { PeopleStore } from '../services/people/people';
import { isFields, parseJson, storageGet, storageSet } from '../services/stores/storage';
import { adultProfiles } from './adults';
import { childRecords } from './children';

/** Writes the person of the old card into a list that holds nobody. False when the device did not keep it. */
function moveCard<List extends string, Person extends { id: string }>(store: PeopleStore<List, Person>): boolean {
  const stored = parseJson(storageGet(store.key));
  const persons = isFields(stored) ? stored[store.list] : undefined;
  if (Array.isArray(persons) && persons.length > 0) return true;
  // A list that was never written already shows the card's person, under the id that an open page knows.
  const shown = store.load();
  const moved = shown[store.list].length > 0 ? shown : store.ofOldCard();
  return !moved || store.save(moved);
}

/** Once on every device: the old cards become records. A move that the device refused is tried at the next start. */
export function migrateLegacyCards(): void {
  if (storageGet(migratedKey) === '1') return;
  const children = moveCard(childRecords);
  const adults = moveCard(adultProfiles);
  if (children && adults) storageSet(migratedKey, '1');
}

function addCardOf<List extends string, Person extends { id: string }>(
  came: Map<string, string>,
  store: PeopleStore<List, Person>,
): void {
  const people = store.load();
  const here = people[store.list];
  const [person] = store.ofOldCard(came.get(store.cardKey) ?? '')?.[store.list] ?? [];
  if (!person || came.has(store.key) || here.length === 0 || here.some(({ id }) => id === person.id)) return;
  came.set(store.key, JSON.stringify({ ...people, [store.list]: [...here, person] }));
}

/**
 * The texts of an old backup, with the people of its cards beside those who are here: the move above takes a card into an
 * empty list only.
 */
export function withPeopleOfCards(backup: ReadonlyMap<string, string>): ReadonlyMap<string, string> {
  const came = new Map(backup);
  // Cards that became records on their own phone have been out of date since.
  if (!came.has(migratedKey)) {
    addCardOf(came, childRecords);
    addCardOf(came, adultProfiles);
  }
  return came;
}
