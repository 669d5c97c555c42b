import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';

/** A food of the person's own: its name, and the calories of a serving. */
export interface RamadanCustomFood {
  n: string;
  k: number;
}

export const customFoods = defineStore<readonly RamadanCustomFood[]>({
  key: 'kirot-ram-custom',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .map(({ n, k }) => ({ n: textOf(n), k: Number(k) || 0 })),
});

/** One number for each name: the last one. */
export const keepCustomFood = (food: RamadanCustomFood): boolean =>
  customFoods.update((foods) => [...foods.filter(({ n }) => n.trim() !== food.n), food]);
