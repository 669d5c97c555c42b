import type { FoodDatabaseRow } from '../data/foodTable';
import type { EgyptianRecipe } from '../data/recipes';

/** The places of a food's values, in their order. */
export const nutrientKeys = [
  ...['kcal', 'p', 'f', 'c', 'fib', 'sug', 'caf', 'na', 'ca', 'fe', 'mg', 'k', 'zn', 'va', 've', 'vd', 'vc'],
  ...['b1', 'b2', 'b3', 'b6', 'fol', 'b12', 'vk', 'chol', 'sat', 'starch'],
] as readonly NutrientKey[];

export type NutrientKey =
  | ('kcal' | 'p' | 'f' | 'c' | 'fib' | 'sug' | 'caf' | 'na' | 'ca' | 'fe' | 'mg' | 'k' | 'zn' | 'va')
  | ('ve' | 'vd' | 'vc' | 'b1' | 'b2' | 'b3' | 'b6' | 'fol' | 'b12' | 'vk' | 'chol' | 'sat' | 'starch');

/** What 100 g hold; null where the source reports nothing. */
export type NutrientVector = Record<NutrientKey, number | null>;

/** The table of vitamins and minerals: [key, name, unit]. */
export const nutrientLabels: readonly (readonly [key: NutrientKey, label: string, unit: string])[] = [
  ['ca', 'كالسيوم', 'mg'],
  ['fe', 'حديد', 'mg'],
  ['mg', 'ماغنسيوم', 'mg'],
  ['k', 'بوتاسيوم', 'mg'],
  ['zn', 'زنك', 'mg'],
  ['na', 'صوديوم', 'mg'],
  ['va', 'فيتامين أ (RAE)', 'mcg'],
  ['vc', 'فيتامين سي', 'mg'],
  ['vd', 'فيتامين د', 'mcg'],
  ['ve', 'فيتامين هـ', 'mg'],
  ['vk', 'فيتامين ك', 'mcg'],
  ['b1', 'ثيامين (ب1)', 'mg'],
  ['b2', 'ريبوفلافين (ب2)', 'mg'],
  ['b3', 'نياسين (ب3)', 'mg'],
  ['b6', 'فيتامين ب6', 'mg'],
  ['fol', 'فولات (DFE)', 'mcg'],
  ['b12', 'فيتامين ب12', 'mcg'],
  ['chol', 'كوليسترول', 'mg'],
  ['sat', 'دهون مشبعة', 'g'],
  ['caf', 'كافيين', 'mg'],
];

/** A food as pages hold it. */
export interface FoodRecord {
  id: number;
  name: string;
  /** The name in small letters. */
  lc: string;
  cat?: number;
  /** The values per 100 g as the table writes them. */
  raw: string;
  port?: FoodDatabaseRow[4];
  /** What a dish is reckoned from; foods of the table have none. */
  recipe?: EgyptianRecipe;
}

export const foodRecordOf = ([id, name, cat, raw, port]: FoodDatabaseRow): FoodRecord => ({
  id,
  name,
  lc: name.toLowerCase(),
  cat,
  raw,
  port,
});

const recordMaps = new WeakMap<readonly FoodRecord[], Map<number, FoodRecord>>();

/** The foods of a list by their ids. */
export function recordsOf(foods: readonly FoodRecord[]): ReadonlyMap<number, FoodRecord> {
  let records = recordMaps.get(foods);
  if (!records) {
    records = new Map(foods.map((food) => [food.id, food]));
    recordMaps.set(foods, records);
  }
  return records;
}

export function parseNutrients({ raw }: Pick<FoodRecord, 'raw'>): NutrientVector {
  const places = raw.split('|');
  return Object.fromEntries(
    nutrientKeys.map((key, at) => [key, places[at] ? Number(places[at]) : null]),
  ) as NutrientVector;
}

/** The main values of an amount; what the source does not report counts as 0. */
export type NutrientTotals = Record<(typeof totalKeys)[number] | 'g', number>;
const totalKeys = ['kcal', 'p', 'f', 'c', 'fib', 'sug', 'caf', 'na'] as const;

export function scaleNutrients(
  vector: Pick<NutrientVector, (typeof totalKeys)[number]>,
  grams: number,
): NutrientTotals {
  const totals = { g: grams } as NutrientTotals;
  for (const key of totalKeys) totals[key] = ((vector[key] ?? 0) * grams) / 100;
  return totals;
}

export function sumTotals(parts: readonly NutrientTotals[]): NutrientTotals {
  const sum: NutrientTotals = { kcal: 0, p: 0, f: 0, c: 0, fib: 0, sug: 0, caf: 0, na: 0, g: 0 };
  for (const part of parts) for (const key of [...totalKeys, 'g'] as const) sum[key] += part[key];
  return sum;
}
