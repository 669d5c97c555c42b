import { useCallback } from 'preact/hooks';
import type { Reminder } from '../reminders/planReminders';
import { type Fields, isFields, parseJson, storageGet } from '../stores/storage';
import { defineStore, type Store, type StoredKey, type Update, useStore } from '../stores/store';
import { fieldsOf, listOf, textOf } from '../stores/storedJson';

/** A stored list of people, one of whom is chosen. Adults and children are kept alike, each in a list of its own name. */
export type People<List extends string, Person> = Record<List, Person[]> & {
  v: 2;
  /** The id of the chosen person. When it names nobody, the first one is chosen. */
  active: string;
};

interface PeopleSpec<List extends string, Person> {
  key: StoredKey;
  event: string;
  list: List;
  read: (stored: Fields) => Person;
  /** The first version kept one card for one person. Its key is read and never written. */
  cardKey: string;
  ofCard: (card: unknown) => Person | undefined;
  /** What rings for a person because of their record. */
  remind?: (person: Person, now: number) => readonly Reminder[];
}

export interface PeopleStore<List extends string, Person> extends Store<People<List, Person>> {
  list: List;
  cardKey: string;
  /** The person of the old card, as a list. `card`: the text of another device's. */
  ofOldCard(card?: string): People<List, Person> | undefined;
}

/** A list of people, whatever is kept of them. */
export interface Household extends Pick<Store<unknown>, 'key' | 'subscribe' | 'isDamaged'> {
  people(): { id: string; name: string }[];
  /** False when the device did not keep the change. True also for somebody who is not in the list. */
  remove(id: string): boolean;
  remindAll?: (now: number) => readonly Reminder[];
}

/** The adults and the children. */
export const households: Household[] = [];

/** Where several people have records, a reminder says whose it is. */
export function callBy(name: string, reminders: readonly Reminder[]): readonly Reminder[] {
  const isNamed = name.trim() && households.flatMap((household) => household.people()).length > 1;
  return isNamed
    ? reminders.map((reminder) => ({ ...reminder, title: `${reminder.title}: ${name.trim()}` }))
    : reminders;
}

export function definePeople<List extends string, Person extends { id: string; name: string }>(
  spec: PeopleSpec<List, Person>,
): PeopleStore<List, Person> {
  const { key, event, list, read, cardKey, ofCard, remind } = spec;
  const people = (persons: Person[], active = '', others: Fields = {}) =>
    ({ ...others, v: 2, [list]: persons, active: active || (persons[0]?.id ?? '') }) as People<List, Person>;

  const ofOldCard = (card = storageGet(cardKey)) => {
    const person = ofCard(parseJson(card));
    return person && people([person]);
  };

  const stored = defineStore<People<List, Person>>({
    key,
    event,
    legacy: () => ofOldCard(),
    read(json) {
      if (json === undefined) return people([]);
      const stored = fieldsOf(json);
      // Text without its list may hold more than the old card, so the card does not take its place.
      const persons = listOf(stored[list] ?? null);
      return people(persons.filter(isFields).map(read), textOf(stored.active), stored);
    },
  });

  /** Another window's choice changes nobody here: what is typed next would land with somebody else. */
  let chosen = '';
  const load = () => {
    const all = stored.load();
    if (!all[list].some(({ id }) => id === chosen)) chosen = all.active;
    return all.active === chosen ? all : { ...all, active: chosen };
  };
  const save = (value: People<List, Person>) => {
    chosen = value.active;
    return stored.save(value);
  };
  const store = { ...stored, load, save, update: (change) => save(change(load())) } satisfies Store<
    People<List, Person>
  >;

  households.push({
    ...store,
    people: () => store.load()[list],
    remove: (id) => removePerson({ ...store, list }, id),
    remindAll: remind && ((now) => store.load()[list].flatMap((person) => remind(person, now))),
  });
  return { ...store, list, cardKey, ofOldCard };
}

/** [chosen person, their update, all people, the update of all]. */
export function useActivePerson<List extends string, Person extends { id: string }>(
  store: PeopleStore<List, Person>,
): [Person | undefined, Update<Person>, People<List, Person>, Update<People<List, Person>>] {
  const [people, update] = useStore(store);
  const persons: Person[] = people[store.list];
  const active = persons.find(({ id }) => id === people.active) ?? persons[0];
  const id = active?.id;
  const updateActive = useCallback<Update<Person>>(
    (change) =>
      update((fresh) => ({
        ...fresh,
        [store.list]: fresh[store.list].map((person) => (person.id === id ? change(person) : person)),
      })),
    [store, update, id],
  );
  return [active, updateActive, people, update];
}

function removePerson<List extends string, Person extends { id: string }>(
  store: Pick<PeopleStore<List, Person>, 'load' | 'save' | 'list'>,
  id: string,
): boolean {
  const people = store.load();
  const rest = people[store.list].filter((person) => person.id !== id);
  if (rest.length === people[store.list].length) return true;
  return store.save({
    ...people,
    [store.list]: rest,
    active: people.active === id ? (rest[0]?.id ?? '') : people.active,
  });
}
