import { useCallback, useEffect, useRef, useState } from 'preact/hooks';

/** How long typing may pause before it is saved. */
const restMs = 700;

type Change<T> = (value: T) => T;
type Update<T> = (change: Change<T>) => boolean;

/** What the device refused, of pages that were left since. */
// biome-ignore lint/suspicious/noExplicitAny: each id stands for one kind of record
const refused = new Map<string, Change<any>[]>();

const applied = <T>(value: T, changes: readonly Change<T>[]): T =>
  changes.reduce((from, change) => change(from), value);

/**
 * For records with photos: writing them at every key press would stop a cheap phone. The page shows each letter at once
 * and the store is written when typing rests, when the field is left, and when the page or the app is left.
 *
 * Takes a stored value with its update, and gives the value as typed with the update for typing. What the device refused
 * to keep stays on the screen and is tried again with the next change. With an `id` it also waits while the page is away,
 * until the app is closed.
 */
export function useTyping<T>(stored: T, update: Update<T>, id?: string): [T, (change: Change<T>) => void] {
  const [, redraw] = useState(0);
  /** The changes not saved yet, for the record to which `save` leads. */
  const typed = useRef<{ changes: Change<T>[]; save: Update<T> }>({
    changes: (id && refused.get(id)) || [],
    save: update,
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const save = useCallback(() => {
    clearTimeout(timer.current);
    const { changes, save } = typed.current;
    if (changes.length === 0) return;
    typed.current = { changes: [], save };
    const kept = save((fresh) => applied(fresh, changes));
    if (!kept) typed.current = { changes, save };
    if (id) {
      if (kept) refused.delete(id);
      else refused.set(id, changes);
    }
  }, [id]);

  // Another person was chosen, or the page is left.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new update means another record
  useEffect(() => save, [update, save]);

  useEffect(() => {
    // There may be room by now for what was refused.
    save();
    const events = ['focusout', 'visibilitychange', 'pagehide'];
    for (const event of events) addEventListener(event, save, true);
    return () => {
      for (const event of events) removeEventListener(event, save, true);
    };
  }, [save]);

  const type = useCallback(
    (change: Change<T>) => {
      if (typed.current.save !== update) {
        save();
        typed.current = { changes: [], save: update };
      }
      typed.current.changes.push(change);
      clearTimeout(timer.current);
      timer.current = setTimeout(save, restMs);
      redraw((times) => times + 1);
    },
    [update, save],
  );

  return [typed.current.save === update ? applied(stored, typed.current.changes) : stored, type];
}
