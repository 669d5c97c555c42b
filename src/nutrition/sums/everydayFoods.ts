import everydayFoods from '../data/everydayFoods.json';
import { egyptianRecipes } from '../data/recipes';
import { dishId, dishWeight } from './dishes';
import { arabicFoodName, localFoodArabicNames } from './foodNames';
import type { FoodRecord } from './nutrients';
import { foldWord, wordForms } from './wordForms';

/** A food that people in Egypt eat. All weights are the part that is eaten, without bone, peel or shell. */
export interface EverydayFood {
  id: number;
  /** As people type it; the first name is fit to show. */
  ar: readonly string[];
  state: string;
  /** Grams of a usual serving, and what it is called. */
  serving: { g: number; as: string };
  /** Grams of one, by folded measure. */
  units: ReadonlyMap<string, number>;
}

type StoredFood = Omit<EverydayFood, 'units'> & { units?: Record<string, number> };

const dishes = egyptianRecipes.map((recipe, at): StoredFood => {
  const { name, called = [], serving = 'طبق', units } = recipe;
  const g = dishWeight(recipe);
  return {
    id: dishId(at),
    ar: [name, ...called],
    state: 'as eaten',
    serving: { g, as: serving },
    units: { [serving]: g, ...units },
  };
});

const foods: readonly EverydayFood[] = [...dishes, ...(everydayFoods as StoredFood[])].map(
  ({ units = {}, ...food }) => ({
    ...food,
    units: new Map(Object.entries(units).map(([unit, grams]) => [foldWord(unit), grams])),
  }),
);

export const isBread = ({ ar: [name = ''] }: EverydayFood): boolean => /^(عيش|توست)/.test(name);

export const everydayById: ReadonlyMap<number, EverydayFood> = new Map(foods.map((food) => [food.id, food]));

/** The measures that some food is counted in. */
export const everydayUnits: ReadonlySet<string> = new Set(
  foods.flatMap(({ units }) => [...units.keys()]).filter((unit) => unit !== 'جوز' && !unit.includes(' ')),
);

/** Other words for the same. */
const sameWords = new Map([
  ['دجاج', 'فراخ'],
  ['دجاجه', 'فرخه'],
  ['حليب', 'لبن'],
  ['ارز', 'رز'],
  ['خبز', 'عيش'],
  ['معكرونه', 'مكرونه'],
]);

/** Without the article that people write or leave out: «بالصلصة», «بصلصة». */
const plain = (word: string) => {
  const bare = word.replace(/^بال(?=..)/, 'ب').replace(/^ال(?=..)/, '');
  return sameWords.get(bare) ?? bare;
};
/** Without the ending that people write in several ways: «بيضا», «بيضاء», «بيضة». */
const loose = (word: string) => {
  const bare = plain(word);
  return bare.length > 3 ? bare.replace(/(اء|[اهء])$/, '') : bare;
};

/** Names as they are written, and then ever more loosely: «لبنة» is no «لبن», but «ملوخيا» is «ملوخية». */
const readings = [(word: string) => word, plain, loose].map((read) => ({
  read,
  names: new Map<string, EverydayFood[]>(),
}));
let longest = 1;
for (const food of foods) {
  for (const name of food.ar) {
    const words = name.split(' ').map(foldWord);
    longest = Math.max(longest, words.length);
    for (const { read, names } of readings) {
      const key = words.map(read).join(' ');
      const known = names.get(key) ?? [];
      if (!known.includes(food)) names.set(key, [...known, food]);
    }
  }
}

function find(words: readonly string[]): readonly EverydayFood[] | undefined {
  for (const { read, names } of readings) {
    const found = names.get(words.map(read).join(' '));
    if (found) return found;
  }
  return undefined;
}

export interface NamedFood {
  /** The food in each state that has this name; the usual one first. */
  foods: readonly EverydayFood[];
  /** How many words the name takes. */
  length: number;
  count?: number;
  /** One piece of what has a name of its own as many: «تمرة», and not «تمر». */
  single?: boolean;
}

function isSingle(word: string, food: EverydayFood | undefined): boolean {
  const many = word.replace(/(ايه|ه)$/, '');
  return (
    many !== word && food !== undefined && food.units.has('حبه') && food.ar.some((name) => foldWord(name) === many)
  );
}

/** «موزتين» has a name of its own, and is two all the same. */
const countIn = (word: string, { ar }: EverydayFood) =>
  wordForms(word).find(({ word: one, count }) => count && ar.some((name) => foldWord(name).split(' ')[0] === one))
    ?.count;

/** The longest name of an everyday food that begins here, among folded words. */
export function foodNamedAt(words: readonly string[], at: number): NamedFood | undefined {
  for (let length = Math.min(longest, words.length - at); length > 0; length--) {
    const [first = '', ...others] = words.slice(at, at + length);
    // «بيضتين مسلوقين» is two of «بيضة مسلوقة».
    const rest = others.map((word) => word.replace(/^(.{3,})ين$/, '$1'));
    for (const { word, count } of wordForms(first)) {
      const found = find([word, ...others]) ?? find([word, ...rest]);
      const [food] = found ?? [];
      if (!found || !food) continue;
      const many = count ?? countIn(first, food);
      return { foods: found, length, ...(many && { count: many }), ...(isSingle(first, food) && { single: true }) };
    }
  }
  return undefined;
}

const shownNames = new Map<number, string>();
/** What is eaten cooked, before it is cooked. */
const uncooked = new Set<number>();
for (const { id, ar, state } of foods) {
  const [name = ''] = ar;
  if (state === 'raw' && foods.some((other) => other.id !== id && other.ar[0] === name)) uncooked.add(id);
  shownNames.set(id, uncooked.has(id) ? `${name} (ني)` : name);
}

const cereals = 20;

/** The foods of a list that people here eat, as they come to the table: no flour, no raw rice. */
export const servedFoods = (records: readonly FoodRecord[]): readonly FoodRecord[] =>
  records.filter(({ id, cat }) => {
    const food = everydayById.get(id);
    return food && !uncooked.has(id) && !(food.state === 'raw' && cat === cereals);
  });

/** What a food is called on the screen: as people call it, where they do. */
export const foodLabel = ({ id, name }: FoodRecord): string =>
  localFoodArabicNames.get(String(id)) ?? shownNames.get(id) ?? arabicFoodName(name, id);

interface Wording {
  words: readonly string[];
  /** The same, each as loosely as possible. */
  stems: readonly string[];
}

function wordingOf(text: string): Wording {
  const words = text.split(/\s+/).map(foldWord).filter(Boolean).map(plain);
  return { words, stems: words.map(loose) };
}

/** Those of names: each search asks all of them. */
const wordings = new Map<string, Wording>();
function wordingOfName(name: string): Wording {
  const known = wordings.get(name) ?? wordingOf(name);
  wordings.set(name, known);
  return known;
}

/**
 * How close a name comes to what was asked: the name itself, its whole words, and then the beginnings of longer words.
 * The name that is shown counts more than the others.
 */
function distanceOf(name: string, isShown: boolean, asked: Wording): number {
  const { words, stems } = wordingOfName(name);
  const other = isShown ? 0 : 1;
  if (stems.join(' ') === asked.stems.join(' ')) return other;
  const begins = words.join(' ').startsWith(asked.words.join(' '));
  if (asked.stems.every((stem) => stems.includes(stem))) return begins ? 2 : 3 + other;
  if (begins) return 5;
  if (asked.words.every((word) => words.some((known) => known.startsWith(word)))) return 6 + other;
  return Number.POSITIVE_INFINITY;
}

/** Found somewhere in a name that is not shown. */
const isRemote = (distance: number) => distance === 4 || distance === 7;

/** The name by which a food was found, where it is shown under another: «مش» counts as white cheese. */
export function foundAs(food: FoodRecord, query: string): string | undefined {
  const asked = wordingOf(query);
  const isCalled = (name: string) => distanceOf(name, true, asked) < 5;
  return isCalled(foodLabel(food)) ? undefined : everydayById.get(food.id)?.ar.find(isCalled);
}

/** The everyday foods that have the words of a query in their names, the closest name first. */
export function searchEveryday(records: ReadonlyMap<number, FoodRecord>, query: string): FoodRecord[] {
  const asked = wordingOf(query);
  if (asked.words.length === 0) return [];
  const found = foods.flatMap((food) => {
    const distance = Math.min(...food.ar.map((name, at) => distanceOf(name, at === 0, asked)));
    const record = records.get(food.id);
    return distance < Number.POSITIVE_INFINITY && record ? [{ record, distance }] : [];
  });
  // «كشري» is a dish, and no tea that has it in another of its names.
  const isNamed = found.some(({ distance }) => distance < 2);
  const close = found.filter(({ distance }) => !isNamed || !isRemote(distance));
  return close.sort((a, b) => a.distance - b.distance).map(({ record }) => record);
}
