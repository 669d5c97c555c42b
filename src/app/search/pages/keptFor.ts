import type { SearchEntry } from './searchText';

type Pages = readonly SearchEntry[];

/** More than a visit asks for. Then all are forgotten and the next ones are kept. */
const mostKept = 4000;

/**
 * Keeps what was worked out from a list of pages, and from a word or query if there is one, for as long as the list stays
 * as it is. Lists only ever grow.
 */
export function keptFor<T>(workOut: (entries: Pages, key: string) => T): (entries: Pages, key?: string) => T {
  const lists = new WeakMap<Pages, { size: number; values: Map<string, T> }>();
  return (entries, key = '') => {
    let kept = lists.get(entries);
    if (!kept || kept.size !== entries.length || kept.values.size >= mostKept) {
      kept = { size: entries.length, values: new Map() };
      lists.set(entries, kept);
    }
    const known = kept.values.get(key);
    if (known !== undefined) return known;
    const value = workOut(entries, key);
    kept.values.set(key, value);
    return value;
  };
}
