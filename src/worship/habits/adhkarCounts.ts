import { useState } from 'preact/hooks';
import { type DateKey, dateKey } from '../../lib/dates';
import { isFields, parseJson, storageGet, storageRemove, storageSet } from '../../services/stores/storage';

/** How often each dhikr was said on one day, by 'm' (morning) or 'e' (evening) and its id. */
export type AdhkarCounts = Readonly<Record<string, number>>;

const prefix = 'kirot-wird-';

function storedCounts(day: DateKey): AdhkarCounts {
  const stored = parseJson(storageGet(prefix + day));
  const entries = isFields(stored) ? Object.entries(stored) : [];
  return Object.fromEntries(entries.flatMap(([id, count]) => (Number(count) > 0 ? [[id, Number(count)]] : [])));
}

/** Every day has a key of its own. Those of other days are of no use to anybody. */
function forgetOtherDays(day: DateKey): void {
  try {
    const keys = Object.keys(localStorage).filter((key) => key.startsWith(prefix) && key !== prefix + day);
    keys.forEach(storageRemove);
  } catch {
    // Storage is forbidden: there is nothing to forget.
  }
}

/**
 * The counts of today, and the way to count one on. A new day begins at zero, also on a page that stays open. Where the
 * device keeps nothing, the page goes on counting.
 */
export function useAdhkarCounts(): [AdhkarCounts, (id: string, target: number) => number] {
  const today = dateKey();
  const [shown, show] = useState(() => {
    forgetOtherDays(today);
    return { day: today, counts: storedCounts(today) };
  });
  const counts = shown.day === today ? shown.counts : {};

  const count = (id: string, target: number) => {
    const day = dateKey();
    const before = shown.day === day ? shown.counts : {};
    const stored = storedCounts(day);
    const said = Math.min(target, Math.max(before[id] ?? 0, stored[id] ?? 0) + 1);
    const next = { ...before, ...stored, [id]: said };
    storageSet(prefix + day, JSON.stringify(next));
    forgetOtherDays(day);
    show({ day, counts: next });
    return said;
  };
  return [counts, count];
}
