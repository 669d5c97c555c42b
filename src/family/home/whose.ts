import { parseDateKey } from '../../lib/dates';
import { normalizeSearchText } from '../../lib/searchText';
import { ageInMonths, type ChildRecord } from '../../records/childRecord';
import { childRecords } from '../../records/children';
import { defineBelongings } from '../../services/people/personStore';
import type { Store } from '../../services/stores/store';
import { fieldsOf, textOf } from '../../services/stores/storedJson';

/** Whose week, whose stars: a child of the records, or a name that somebody typed, for whom there is no record. */

export interface Whose {
  /** The id of a child of the records, or ''. */
  child: string;
  /** Else the name, as typed. */
  who: string;
}

export const readWhose = ({ child, who }: { child?: unknown; who?: unknown }): Whose => ({
  child: textOf(child),
  who: textOf(who),
});

/** The children whose name somebody has written down. */
export const namedChildren = ({ children }: { children: readonly ChildRecord[] }): ChildRecord[] =>
  children.filter(({ name }) => name.trim());

/** For whom something is noted: the children's names are at hand, and any other can be typed. */
export const whoField = (listId: string) =>
  ({
    kind: 'text',
    label: 'لمين',
    placeholder: 'لمين؟',
    maxLength: 40,
    short: true,
    suggest: { id: listId, names: () => namedChildren(childRecords.load()).map(({ name }) => name.trim()) },
  }) as const;

/** A child's age for tables that go by age. Who is still to be born counts with the youngest. */
export const monthsSince = (birth: string): number | null => ageInMonths(birth) ?? (parseDateKey(birth) ? 0 : null);

export interface Owner extends Whose {
  /** Under which their things are kept. */
  key: string;
  name: string;
  birth: string;
}

const ofRecord = ({ id, name, birth }: ChildRecord): Owner => ({
  child: id,
  who: '',
  key: id,
  name: name.trim(),
  birth,
});
const ofName = (name: string): Owner => ({ child: '', who: name, key: name, name, birth: '' });

/** What was ticked before anybody had a name stands under these, and is that of the only child. */
const nobodysNames = ['', 'طفلي'];

/** «ليلي» is ليلى, and «ساره» is سارة: keyboards and people write them either way. */
const isSameName = (one: string, other: string): boolean =>
  one === other || (normalizeSearchText(one) !== '' && normalizeSearchText(one) === normalizeSearchText(other));

const recordOf = (name: string, children: readonly ChildRecord[]): ChildRecord | undefined =>
  children.find((child) => child.name.trim() === name) ??
  children.find((child) => isSameName(child.name, name)) ??
  (children.length === 1 && nobodysNames.includes(name) ? children[0] : undefined);

/** Undefined where nobody was chosen. A typed name that a child of the records has means that child. */
export function chosenOwner({ child, who }: Whose, children: readonly ChildRecord[]): Owner | undefined {
  const typed = who.trim();
  const record = children.find(({ id }) => id === child) ?? (typed ? recordOf(typed, children) : undefined);
  return record ? ofRecord(record) : typed ? ofName(typed) : undefined;
}

/** For pages that begin with the first child. */
export const ownerOf = (whose: Whose, children: readonly ChildRecord[], nobody = ''): Owner =>
  chosenOwner(whose, children) ?? (children[0] ? ofRecord(children[0]) : ofName(nobody));

/** What is kept for each child, by `key`. */
export type ByOwner<Kept> = Record<string, Kept>;

/** The blank that keyboards leave behind a word makes no other child. */
export function readByOwner<Kept extends object>(json: unknown, read: (kept: unknown) => Kept): ByOwner<Kept> {
  const byOwner: ByOwner<Kept> = {};
  for (const [key, kept] of Object.entries(fieldsOf(json))) {
    byOwner[key.trim()] = { ...byOwner[key.trim()], ...read(kept) };
  }
  return byOwner;
}

/** Where somebody's things stand. */
export const keyIn = <Kept>(kept: ByOwner<Kept>, { key }: Owner): string =>
  key in kept ? key : (Object.keys(kept).find((other) => isSameName(other, key)) ?? key);

/**
 * What stands under the name of a child becomes the child's own: it is kept when the name changes, and goes with the
 * record. Phones have it so from the time when there were only names.
 */
export function takeOver<Kept>(kept: ByOwner<Kept>, children: readonly ChildRecord[]): ByOwner<Kept> {
  const taken: ByOwner<Kept> = {};
  for (const [key, own] of Object.entries(kept)) {
    const heir = children.some(({ id }) => id === key) ? undefined : recordOf(key, children)?.id;
    taken[heir === undefined || heir in kept || heir in taken ? key : heir] = own;
  }
  return taken;
}

type ChangeKept<State> = (state: State, change: <Kept>(kept: ByOwner<Kept>) => ByOwner<Kept>) => State;

const settlings: (() => void)[] = [];

/**
 * For the store of a tool that asks whose it is. `changeKept`: where it keeps something for each of them. `treasure`: as
 * in `Belongings`.
 */
export function ownedByChildren<State extends Whose>(
  store: Store<State>,
  changeKept: ChangeKept<State>,
  treasure?: (childId: string) => string,
): void {
  const settle = (change: (state: State) => State) => {
    const state = store.load();
    const after = change(state);
    if (JSON.stringify(after) !== JSON.stringify(state)) store.save(after);
  };
  defineBelongings({
    ...store,
    treasure,
    forget: (id) =>
      settle((state) => ({
        ...changeKept(state, (kept) => Object.fromEntries(Object.entries(kept).filter(([key]) => key !== id))),
        child: state.child === id ? '' : state.child,
      })),
  });
  settlings.push(() => {
    const children = namedChildren(childRecords.load());
    settle((state) => {
      const { child, who } = chosenOwner(state, children) ?? state;
      return { ...changeKept(state, (kept) => takeOver(kept, children)), child, who };
    });
  });
}

/** At every start: a name that was typed before may have its record by now. */
export const settleOwners = () => {
  for (const settle of settlings) settle();
};
