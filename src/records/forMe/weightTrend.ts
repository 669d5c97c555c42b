import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';

/** One of the two numbers may be missing. */
export interface WeightTrendEntry {
  id: string;
  date: string;
  /** Kilograms. */
  w?: number;
  /** Centimetres. */
  waist?: number;
}

/** In the order in which they were added. */
export const weightTrend = defineStore<WeightTrendEntry[]>({
  key: 'kirot-wtrend-v1',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .map(({ w, waist, ...entry }) => ({
        ...entry,
        id: textOf(entry.id),
        date: textOf(entry.date),
        ...(Number(w) > 0 && { w: Number(w) }),
        ...(Number(waist) > 0 && { waist: Number(waist) }),
      })),
});
