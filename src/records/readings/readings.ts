import { atMost } from '../../lib/atMost';
import { fullLower, fullUpper, sugarInMg } from '../../lib/measured';
import { type Fields, isFields } from '../../services/stores/storage';
import { defineStore, type Update, useStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';

/** The household's quick log of pressure, sugar and weight. */

export const readingsStorageKey = 'kirot-readings-v1';
export const mostReadings = 2000;

export type ReadingKind = 'bp' | 'sugar' | 'weight';

/** What was measured: `b` is the lower pressure, `tag` says when sugar was measured. */
export interface ReadingValues {
  a: number;
  b?: number;
  tag?: string;
  /** Epoch milliseconds: when it was noted, and in `prev` when it was corrected. */
  at: number;
}

export interface Reading extends ReadingValues {
  id: string;
  k: ReadingKind;
  /** The day on which it was noted. */
  d: string;
  /** The values before each correction, the oldest first. */
  prev?: ReadingValues[];
}

/** The kinds in the order in which they are shown: name, unit, colour of the chart. */
export const readingKindInfo: Record<ReadingKind, { n: string; u: string; c: string }> = {
  bp: { n: 'الضغط', u: 'مم زئبق', c: '#8b72d2' },
  sugar: { n: 'السكر', u: 'ملجم/دل', c: '#e07a5f' },
  weight: { n: 'الوزن', u: 'كجم', c: '#81b29a' },
};
export const readingKindOrder = Object.keys(readingKindInfo) as readonly ReadingKind[];

/** As readings are compared: «١٨ على ١٢» is 180 over 120, and a sugar of 5 was measured in mmol/L. */
export const inFull = <Noted extends Pick<Reading, 'k' | 'a' | 'b'>>(reading: Noted): Noted => {
  const { k, a, b } = reading;
  if (k === 'sugar') return { ...reading, a: sugarInMg(a) };
  return k === 'bp' ? { ...reading, a: fullUpper(a), ...(b !== undefined && { b: fullLower(b) }) } : reading;
};

const kinds: readonly unknown[] = readingKindOrder;

const isReading = (entry: unknown): entry is Fields & Reading =>
  isFields(entry) && kinds.includes(entry.k) && Number(entry.a) > 0;

export const readings = defineStore<Reading[]>({
  key: readingsStorageKey,
  read: (json) =>
    listOf(json)
      .filter(isReading)
      .map((reading) => ({
        ...reading,
        id: textOf(reading.id),
        a: Number(reading.a),
        d: textOf(reading.d),
        at: Number(reading.at) || 0,
        ...(reading.prev && { prev: Array.isArray(reading.prev) ? reading.prev.filter(isFields) : [] }),
      })),
});

/** [all readings in the order in which they were noted, their update]. The oldest make room for the newest. */
export function useReadings(): [Reading[], Update<Reading[]>] {
  const [list, update] = useStore(readings);
  return [list, (change) => update(atMost(mostReadings, 'first', change))];
}

/** When the readings were last handed over as a file, in epoch milliseconds: what was noted later is in none. */
export const readingsTakenOut = defineStore<number>({
  key: 'kirot-readings-out-v1',
  read: (json) => (Number(json) <= Date.now() && Number(json)) || 0,
});
