import type { DrinkKind, JuiceAge, PersonKind, SpecialState } from '../data/calculatorChoices';
import type { FoodDatabaseRow } from '../data/foodTable';
import { type FoodRecord, type NutrientTotals, type NutrientVector, parseNutrients, scaleNutrients } from './nutrients';

/** Half up to one decimal, without zeros at the end. */
export const oneDecimal = (value: number): string => String(Math.round(value * 10) / 10);
export const wholeNumber = (value: number): string => String(Math.round(value));

/** How far two amounts are apart in energy, protein, carbohydrate and fat. */
export const nutrientDistance = (a: NutrientTotals, b: NutrientTotals): number =>
  (['kcal', 'p', 'c', 'f'] as const).reduce(
    (sum, key) => sum + Math.abs(a[key] - b[key]) / Math.max(a[key], b[key], 1),
    0,
  );

export interface SwapFacts {
  sat: number;
  chol: number;
  sug: number;
  fib: number;
}

export interface Swap {
  food: FoodRecord;
  grams: number;
  totals: NutrientTotals;
  facts: SwapFacts;
  score: number;
}

function factsOf({ sat, chol, sug, fib }: NutrientVector, grams: number): SwapFacts | undefined {
  if (sat === null || chol === null || sug === null || fib === null) return undefined;
  const part = grams / 100;
  return { sat: sat * part, chol: chol * part, sug: sug * part, fib: fib * part };
}

/** Half a gram, or a few milligrams of cholesterol, make no difference. */
const isNoWorse = (facts: SwapFacts, base: SwapFacts) =>
  facts.sat <= base.sat + 0.5 &&
  facts.sug <= base.sug + 0.5 &&
  facts.fib >= base.fib - 0.5 &&
  facts.chol <= base.chol + 5;

/** Spices, baby food, fats, and groups that nobody eats as such. */
const noSwapCategories = [2, 3, 4, 27, 28];
const noSwapNames =
  /gum|syrup|sweetener|extract|starch|flavor|baking|leavening|dry mix|powder|concentrate|substitute|dehydrated/;

const notOffered = /alcoholic|energy drink/;

/** Nothing stands in for what a baby drinks or eats. */
const isForBabies = ({ cat, lc }: FoodRecord) => cat === 3 || /\bhuman\b/.test(lc);

/** Eggs, meat, fish and pulses: raw they make people ill, so they only stand in for other raw food. */
const cookedCategories = [1, 5, 7, 10, 13, 15, 16, 17];
const isRaw = ({ lc }: FoodRecord) => /\braw\b/.test(lc);

interface Candidate {
  food: FoodRecord;
  onlyForRaw: boolean;
  vector: NutrientVector;
  kcal: number;
}

/** What may be offered at all, with its values read. */
const candidatesOf = (foods: readonly FoodRecord[]): Candidate[] =>
  foods.flatMap((food) => {
    if (noSwapCategories.includes(food.cat ?? 0) || noSwapNames.test(food.lc)) return [];
    if (!food.port?.length && !food.recipe) return [];
    if (notOffered.test(food.lc) || isForBabies(food)) return [];
    const onlyForRaw = cookedCategories.includes(food.cat ?? 0) && isRaw(food);
    const vector = parseNutrients(food);
    return vector.kcal && factsOf(vector, 100) ? [{ food, onlyForRaw, vector, kcal: vector.kcal }] : [];
  });

/**
 * Foods with the same calories that are no worse in saturated fat, cholesterol, sugars and fibre. No `base`: the chosen
 * food does not report all four.
 */
export function findSameCalorieSwaps(
  foods: readonly FoodRecord[],
  chosen: FoodRecord,
  grams: number,
): { base?: SwapFacts; swaps: Swap[] } {
  const own = parseNutrients(chosen);
  const base = factsOf(own, grams);
  if (!base) return { swaps: [] };
  if (!own.kcal || isForBabies(chosen)) return { base, swaps: [] };
  const totals = scaleNutrients(own, grams);
  const swaps: Swap[] = [];
  for (const { food, onlyForRaw, vector, kcal } of candidatesOf(foods)) {
    if (food.id === chosen.id || (onlyForRaw && !isRaw(chosen))) continue;
    const same = (totals.kcal / kcal) * 100;
    if (same < 15 || same > 600) continue;
    const facts = factsOf(vector, same);
    if (!facts || !isNoWorse(facts, base)) continue;
    const sameTotals = scaleNutrients(vector, same);
    const distance = nutrientDistance(totals, sameTotals);
    if (distance > 0.8) continue;
    const score = distance - (food.cat === chosen.cat ? 0.6 : 0);
    swaps.push({ food, grams: same, totals: sameTotals, facts, score });
  }
  return { base, swaps: swaps.sort((a, b) => a.score - b.score).slice(0, 5) };
}

export interface LimitLine {
  text: string;
  times: number;
  source: string;
}

export interface DrinkAmount {
  totals: NutrientTotals;
  person: PersonKind;
  state: SpecialState;
  childWeight: number;
  drinkKind: DrinkKind;
  /** The household measures of a drink of the table; a coffee by recipe has none. */
  portions?: FoodDatabaseRow[4];
  juiceAge: JuiceAge;
}

function caffeineLimit({ person, state, childWeight }: DrinkAmount): [limit: number, source: string] | undefined {
  // By weight also where «حامل» is still chosen from before: 200 mg are far too much for a small child.
  if (person === 'kid' && (state === 'none' || 3 * childWeight < 200)) return [3 * childWeight, 'EFSA'];
  if (state !== 'none') return [200, 'NHS'];
  return person === 'adult' ? [400, 'FDA وEFSA'] : undefined;
}

/** How many times a day an amount stays within each limit, and the smallest of them. */
export function timesPerDayLimits(amount: DrinkAmount): { lines: LimitLine[]; least?: number } {
  const { totals, person, drinkKind, portions, juiceAge } = amount;
  const lines: LimitLine[] = [];
  const caffeine = caffeineLimit(amount);
  if (totals.caf > 0 && caffeine) {
    const [limit, source] = caffeine;
    const text = `كافيين: ${limit} mg ÷ ${wholeNumber(totals.caf)} mg في المقدار = ${oneDecimal(limit / totals.caf)}`;
    lines.push({ text, times: Math.floor(limit / totals.caf), source });
  }
  if (totals.sug > 0 && person !== 'kid') {
    const text = `سكريات: 50 جرام ÷ ${oneDecimal(totals.sug)} جرام في المقدار = ${oneDecimal(50 / totals.sug)}`;
    lines.push({ text, times: Math.floor(50 / totals.sug), source: 'WHO' });
  }
  const ounce = portions?.find(([label]) => /fl oz/i.test(label))?.[1];
  if (drinkKind === 'juice' && person === 'kid' && ounce) {
    const limit = juiceAge === '7' ? 8 : 4;
    const ounces = totals.g / ounce;
    const text = `عصير للأطفال: ${limit} أونصة ÷ ${oneDecimal(ounces)} أونصة في المقدار = ${oneDecimal(limit / ounces)}`;
    lines.push({ text, times: Math.floor(limit / ounces), source: 'AAP' });
  }
  return lines.length > 0 ? { lines, least: Math.min(...lines.map(({ times }) => times)) } : { lines };
}
