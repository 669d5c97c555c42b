import type { ComponentChildren } from 'preact';
import { useEffect, useId, useRef, useState } from 'preact/hooks';
import { dateTimeKey } from '../../lib/dates';
import { formatDateTime } from '../../lib/dateText';
import { goOnAt } from '../intoSight';
import { noteLogUse } from './usedLogs';
import './log.css';

/** How an entry reads. A plain text counts as the person's own words; the app's words stand in an element. */
export interface Row {
  /** A day, a day with its time, or epoch milliseconds: the latest stands first, and what has none last. */
  at?: string | number;
  /** What is shown in its place. */
  time?: ComponentChildren;
  name?: ComponentChildren;
  /** Large: the number that was noted. */
  value?: ComponentChildren;
  note?: ComponentChildren;
  /** Names its colour, for a style sheet that marks `[data-kind]`. */
  kind?: string;
}

export interface RecordListProps<Entry> {
  entries: readonly Entry[];
  /** Changes what is stored. False: the device did not keep the change. */
  update: (change: (fresh: Entry[]) => Entry[]) => boolean;
  row: (entry: Entry) => Row;
  /** The stored list grows at its end. */
  newestLast?: boolean;
  /** Stands there while nothing is noted. */
  empty?: ComponentChildren;
  /** Shows only so many entries. */
  most?: number;
  /** Words of the button that deletes. */
  remove?: string;
  /** What is still to come: the next one stands first. */
  soonestFirst?: boolean;
  /** Rows of another list that are read together with these. They are changed where they belong. */
  others?: readonly (Row & { id: string })[];
  /** More buttons of a row. `words`: the id of its text, which tells them apart for the ear. */
  actions?: (entry: Entry, words: string) => ComponentChildren;
  /** What belongs to an entry and has buttons or fields of its own: it stands below the row, at full width. */
  below?: (entry: Entry) => ComponentChildren;
  /** What is still to be done once an entry is deleted. */
  afterwards?: (entry: Entry) => ComponentChildren;
}

/** Old notebooks have entries without an id: those are known by what they say. */
const idOf = (entry: unknown): string => String((entry as { id?: unknown }).id ?? JSON.stringify(entry));

const timeOf = (at: string | number) => formatDateTime(typeof at === 'string' ? at : dateTimeKey(at));

const own = (text: ComponentChildren) => (typeof text === 'string' ? <bdi data-user>{text}</bdi> : text);

interface Deleted<Entry> {
  id: string;
  entry: Entry;
  /** Its place in the stored list, and among the entries that the page shows. */
  place: number;
  shown: number;
  /** What was left to show. After any other change it is too late to take this one back. */
  left: string;
}

const idsOf = (entries: readonly unknown[]) => entries.map(idOf).join('\n');

function putBack<Entry>(entries: readonly Entry[], entry: Entry, place: number): Entry[] {
  const id = idOf(entry);
  if (entries.some((other) => idOf(other) === id)) return [...entries];
  return [...entries.slice(0, place), entry, ...entries.slice(place)];
}

/** So many entries of a long list stand there before it is asked for the rest. */
const atFirst = 30;

/** What was noted, the latest first. Deleting asks nothing and can be taken back in the same place. */
export function RecordList<Entry>(props: RecordListProps<Entry>) {
  const {
    entries,
    update,
    row,
    newestLast,
    empty,
    most,
    remove = 'مسح',
    soonestFirst,
    others = [],
    actions,
    below,
    afterwards,
  } = props;
  /** The last one first: a child may have pressed several. */
  const [deleted, setDeleted] = useState<readonly Deleted<Entry>[]>([]);
  const [focused, setFocused] = useState('');
  const [shown, setShown] = useState(atFirst);
  const button = useRef<HTMLButtonElement>(null);
  const list = useRef<HTMLUListElement>(null);
  /** Where the rest begins, which was asked for. */
  const [rest, setRest] = useState(0);
  const listId = useId();

  useEffect(() => {
    if (focused) button.current?.focus({ preventScroll: true });
  }, [focused]);

  // The button that was pressed goes, or stands below all that came: who listens goes on with the first of it.
  useEffect(() => {
    const first = rest > 0 && list.current?.children[rest];
    if (first instanceof HTMLElement) goOnAt(first);
  }, [rest]);

  const known = useRef<Set<string>>(undefined);
  useEffect(() => {
    const ids = entries.map(idOf);
    // Several at once are those of another month.
    if (ids.filter((id) => known.current?.has(id) === false).length === 1) noteLogUse();
    known.current = new Set(ids);
  }, [entries]);

  const [last] = deleted;
  const gone = last && last.left === idsOf(entries) ? last : undefined;

  const erase = (entry: Entry) => {
    const id = idOf(entry);
    const erased = { id, entry, place: 0, shown: entries.findIndex((other) => idOf(other) === id), left: '' };
    erased.left = idsOf(entries.filter((_, at) => at !== erased.shown));
    const kept = update((fresh) => {
      const place = fresh.findIndex((other) => idOf(other) === id);
      // Another tab may have been faster.
      if (place < 0) return fresh;
      Object.assign(erased, { place, entry: fresh[place] });
      return fresh.filter((_, at) => at !== place);
    });
    if (!kept) return;
    setDeleted([erased, ...deleted]);
    setFocused(`undo ${id}`);
  };

  const takeBack = (erased: Deleted<Entry>) => {
    if (!update((fresh) => putBack(fresh, erased.entry, erased.place))) return;
    setDeleted(deleted.slice(1));
    setFocused(erased.id);
  };

  const all = gone ? putBack(entries, gone.entry, gone.shown) : [...entries];
  if (newestLast) all.reverse();
  const first = soonestFirst ? 1 : -1;
  const sorted = [
    ...all.map((entry) => ({ entry, id: idOf(entry), ...row(entry) })),
    ...others.map((other) => ({ entry: undefined, ...other })),
  ].sort(({ at: one = '' }, { at: other = '' }) => (one === other ? 0 : one < other ? -first : first));
  // What was deleted a moment ago keeps its place, and takes none from the others.
  const count = (most ?? shown) + (gone ? 1 : 0);
  const rows = sorted.slice(0, count);

  return (
    <>
      {entries.length + others.length === 0 && empty && <p class="dz-empty">{empty}</p>}
      {rows.length > 0 && (
        <ul class="dz-records" ref={list}>
          {rows.map(({ entry, id, at, time, name, value, note, kind }, place) => {
            const words = `${listId}-${place}`;
            return id === gone?.id ? (
              <li key={`gone ${id}`} class="dz-gone">
                <span id={words} role="status">
                  اتمسحت.
                </span>
                <button
                  ref={button}
                  type="button"
                  class="dz-do"
                  aria-describedby={words}
                  onClick={() => takeBack(gone)}
                >
                  إلغاء المسح
                </button>
                {afterwards && <section>{afterwards(gone.entry)}</section>}
              </li>
            ) : (
              <li key={id} data-kind={kind}>
                <p id={words}>
                  {(time ?? at) && <time>{time ?? timeOf(at as string | number)}</time>}
                  {name && <b class="dz-name">{own(name)}</b>}
                  {value && <b class="dz-value">{own(value)}</b>}
                  {note && <small>{own(note)}</small>}
                </p>
                {entry !== undefined && (
                  <div>
                    {actions?.(entry, words)}
                    <button
                      ref={id === focused ? button : undefined}
                      type="button"
                      class="dz-do"
                      aria-describedby={words}
                      onClick={() => erase(entry)}
                    >
                      {remove}
                    </button>
                  </div>
                )}
                {entry !== undefined && below && <section>{below(entry)}</section>}
              </li>
            );
          })}
        </ul>
      )}
      {most === undefined && sorted.length > count && (
        <button
          type="button"
          class="dz-btn is-quiet"
          onClick={() => {
            setRest(rows.length);
            setShown(4 * shown);
          }}
        >
          الباقي ({sorted.length - count})
        </button>
      )}
    </>
  );
}
