import { useCallback } from 'preact/hooks';
import { type Reminder, type ReminderSource, registerReminders } from '../reminders/planReminders';
import { isFields } from '../stores/storage';
import { defineStore, type Store, type StoredKey, type Update, useStore } from '../stores/store';
import { fieldsOf } from '../stores/storedJson';
import { callBy, households } from './people';

/** What is kept for each adult and each child beside their record. */

interface PersonStoreSpec<T> {
  key: StoredKey;
  event?: string;
  /** As in `defineStore`, for what one person keeps. */
  read(json: unknown): T;
  /** What rings for a person because of it. */
  remind?(kept: T, now: number): readonly Reminder[];
}

export type ByPerson<T> = Partial<Record<string, T>>;

/** One key for all people: an object by the id of the adult or child. */
export interface PersonStore<T> extends Store<ByPerson<T>> {
  of(personId: string): T;
  updateOf(personId: string, change: (fresh: T) => T): boolean;
}

/** What goes with a person, and rings for nobody who is gone. */
export interface Belongings extends ReminderSource {
  key: string;
  forget(personId: string): void;
  remind?(personId: string, now: number): readonly Reminder[];
  /** What the family would miss, as the question before it names it: «الخطابات». '' where there is none. */
  treasure?(personId: string): string | Promise<string>;
}

const allBelongings = new Map<string, Belongings>();

/** For what has a key of its own for each person. Anything else is a `definePersonStore`. */
export const defineBelongings = (belongings: Belongings) => allBelongings.set(belongings.key, belongings);

interface Luggage {
  of(ids: readonly string[]): ByPerson<unknown>;
  take(came: unknown): boolean;
}

/** What each person store hands over with people, by its key. */
const luggage = new Map<string, Luggage>();

/** For what is kept of people in one list. Anything else is a `definePersonStore`. */
export const defineLuggage = (key: string, things: Luggage) => luggage.set(key, things);

/** What is kept for these people, by the key of its store. It travels with their records. */
export const luggageOf = (ids: readonly string[]): Record<string, ByPerson<unknown>> =>
  Object.fromEntries(Array.from(luggage, ([key, { of }]) => [key, of(ids)]));

/** Adds what came with people, where nothing of the kind is kept for them here. False when the device refused. */
export const takeLuggage = (came: unknown): boolean =>
  !isFields(came) || Array.from(luggage, ([key, { take }]) => !(key in came) || take(came[key])).every(Boolean);

export function definePersonStore<T>({ key, event, read, remind }: PersonStoreSpec<T>): PersonStore<T> {
  const readAll = (json: unknown): ByPerson<T> =>
    Object.fromEntries(
      Object.entries(fieldsOf(json)).flatMap(([id, kept]) => (kept === null ? [] : [[id, read(kept)]])),
    );
  const store = defineStore<ByPerson<T>>({ key, event, read: readAll });
  const nothing = read(undefined);
  const of = (personId: string) => store.load()[personId] ?? nothing;
  luggage.set(key, {
    of: (ids) => Object.fromEntries(Object.entries(store.load()).filter(([id]) => ids.includes(id))),
    take(json) {
      // Damaged on the way: nothing of it can be kept.
      if (!store.accepts(JSON.stringify(json))) return true;
      const came = readAll(json);
      const isNew = Object.keys(came).some((id) => !(id in store.load()));
      return !isNew || store.update((fresh) => ({ ...came, ...fresh }));
    },
  });
  defineBelongings({
    ...store,
    forget(personId) {
      if (personId in store.load()) store.update(({ [personId]: _, ...others }) => others as ByPerson<T>);
    },
    remind: remind && ((personId, now) => remind(of(personId), now)),
  });
  return {
    ...store,
    of,
    updateOf: (personId, change) =>
      store.update((fresh) => ({ ...fresh, [personId]: change(fresh[personId] ?? nothing) })),
  };
}

/** [what the person keeps, its update]. */
export function usePersonStore<T>(store: PersonStore<T>, personId: string): [T, Update<T>] {
  useStore(store);
  const update = useCallback<Update<T>>((change) => store.updateOf(personId, change), [store, personId]);
  return [store.of(personId), update];
}

/** Whoever removes a person is told first what goes with them and cannot be written again. */
export async function treasuresOf(id: string): Promise<string[]> {
  const named = Array.from(allBelongings.values(), async ({ treasure }) => treasure?.(id) ?? '');
  return (await Promise.all(named.map((name) => name.catch(() => '')))).filter(Boolean);
}

/**
 * Removes an adult or a child with everything that is kept and planned for them. False when the device refused: then
 * the person is still there, with all that belongs to them.
 */
export function forgetPerson(id: string): boolean {
  if (!households.every((household) => household.remove(id))) return false;
  for (const belongings of allBelongings.values()) belongings.forget(id);
  return true;
}

/**
 * Everything that records of people ask to be reminded of. Adults and children plan apart: damaged records of one say
 * nothing about the other.
 */
export function planPeopleReminders(): void {
  for (const household of households) {
    if (household.remindAll) registerReminders(household.key, household.remindAll, household);
    for (const { key, remind, ...source } of allBelongings.values()) {
      if (!remind) continue;
      const plan = (now: number) => household.people().flatMap(({ id, name }) => callBy(name, remind(id, now)));
      registerReminders(`${key} ${household.key}`, plan, household, source);
    }
  }
}
