import { useState } from 'preact/hooks';
import { type DateKey, localDateKey } from '../../lib/dates';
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

/** An evening ends with the dawn: whoever is counting at midnight goes on with it. */
const goesOnForMs = 3_600_000;

/**
 * The day that is counted, its counts, and the way to count one on. A new day begins at zero, also on a page that stays open.
 * Where the device keeps nothing, the page goes on counting.
 */
export function useAdhkarCounts(mode: 'm' | 'e') {
  const [shown, show] = useState(() => {
    const day = localDateKey();
    forgetOtherDays(day);
    return { day, counts: storedCounts(day), countedAt: 0 };
  });
  const dayNow = () => (mode === 'e' && Date.now() - shown.countedAt < goesOnForMs ? shown.day : localDateKey());
  const today = dayNow();

  const count = (id: string, target: number) => {
    const day = dayNow();
    const before = shown.day === day ? shown.counts : {};
    const stored = storedCounts(day);
    const said = Math.min(target, Math.max(before[id] ?? 0, stored[id] ?? 0) + 1);
    const next = { ...before, ...stored, [id]: said };
    storageSet(prefix + day, JSON.stringify(next));
    forgetOtherDays(day);
    show({ day, counts: next, countedAt: Date.now() });
    return said;
  };
  return { day: today, counts: shown.day === today ? shown.counts : {}, count };
}
