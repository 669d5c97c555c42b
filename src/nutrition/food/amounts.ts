import { amountOf, numberIn, typedChildKg } from '../../lib/typedNumber';
import { localFoodTable } from '../data/localFoods';
import { coffeeRecipes, type EgyptianRecipe, egyptianRecipes } from '../data/recipes';
import { everydayById } from '../sums/everydayFoods';
import { type FoodRecord, type NutrientTotals, parseNutrients, scaleNutrients, sumTotals } from '../sums/nutrients';

/** The number in a box; an empty or unreadable one is 0. */
export const boxNumber = (typed: string): number => numberIn(typed, amountOf) || 0;
export const quantityOf = (typed: string): number => Math.max(0.5, boxNumber(typed) || 1);
export const childWeightOf = (typed: string): number => Math.max(5, numberIn(typed, typedChildKg) || 20);

export const sugarFdcId = 169655;
/** Grams of a teaspoon of sugar, as the table weighs it. */
export const teaspoonGrams = (sugar: FoodRecord | undefined): number =>
  sugar?.port?.find(([label]) => /tsp/i.test(label))?.[1] ?? 4.2;

export type Portion = readonly [label: string, grams: number];
/** What people here eat of it, then the source's own measures, then grams. */
export const portionsOf = (food: FoodRecord): readonly Portion[] => [
  ...usualServing(food),
  ...(food.port ?? []),
  ['١٠٠ جرام', 100],
  ['جرام (اكتبي الكمية بالجرام)', 1],
];

/** An ounce says nothing in Egypt: everyday foods begin with the serving that people know. */
function usualServing({ id }: FoodRecord): readonly Portion[] {
  const serving = everydayById.get(id)?.serving;
  return serving ? [[serving.as, serving.g]] : [];
}

/** Drinks begin with what people know, else with a cup, or else with an ounce. */
export function firstPortion(food: FoodRecord, isDrink: boolean): number {
  if (!isDrink || usualServing(food).length > 0) return 0;
  const labels = portionsOf(food).map(([label]) => label.toLowerCase());
  const cup = labels.findIndex((label) => label.includes('cup'));
  const ounce = labels.findIndex((label) => label.includes('fl oz'));
  return Math.max(cup >= 0 ? cup : ounce, 0);
}

/** A drink with its spoons of sugar. Their fibre and caffeine are none. */
export function withSugar(drink: NutrientTotals, sugar: FoodRecord | undefined, spoons: number): NutrientTotals {
  if (!sugar || spoons === 0) return drink;
  const added = scaleNutrients(parseNutrients(sugar), spoons * teaspoonGrams(sugar));
  return { ...sumTotals([drink, added]), fib: drink.fib, caf: drink.caf };
}

export interface PartAmount {
  name: string;
  fdc: number;
  totals: NutrientTotals;
}

const zero = sumTotals([]);

/** A recipe with the grams that somebody set. Its starch is none unless every part reports it. */
export function recipeAmounts(
  recipe: EgyptianRecipe,
  grams: readonly string[],
  records: ReadonlyMap<number, FoodRecord>,
): { parts: PartAmount[]; totals: NutrientTotals; starch: number | null } {
  let starch: number | null = 0;
  const parts = recipe.parts.map(([fdc, name], at) => {
    const weight = Math.max(0, boxNumber(grams[at] ?? ''));
    const food = records.get(fdc);
    const vector = food && parseNutrients(food);
    const own = vector?.starch ?? null;
    starch = starch === null || own === null ? null : starch + (own * weight) / 100;
    return { name, fdc, totals: vector ? scaleNutrients(vector, weight) : zero };
  });
  return { parts, totals: sumTotals(parts.map(({ totals }) => totals)), starch };
}

/** A coffee by recipe, from the foods that are always at hand. */
export function coffeeAmounts(id: string, amounts: readonly string[]): { parts: PartAmount[]; totals: NutrientTotals } {
  const recipe = coffeeRecipes.find((coffee) => coffee.id === id);
  const parts = (recipe?.parts ?? []).map(([row, label], at) => {
    const food = localFoodTable.find((local) => local.id === row);
    const grams = (food?.m[0]?.g ?? 0) * Math.max(0, boxNumber(amounts[at] ?? ''));
    return {
      name: label.split(' (')[0] ?? label,
      fdc: Number(food?.fdc),
      totals: food ? scaleNutrients(food.n, grams) : zero,
    };
  });
  return { parts, totals: sumTotals(parts.map(({ totals }) => totals)) };
}

const startAmounts = (recipes: readonly { id: string; parts: readonly (readonly [unknown, string, number])[] }[]) =>
  Object.fromEntries(recipes.map(({ id, parts }) => [id, parts.map(([, , amount]) => String(amount))]));

export const startRecipeGrams: Record<string, string[]> = startAmounts(egyptianRecipes);
export const startCoffeeAmounts: Record<string, string[]> = startAmounts(coffeeRecipes);
