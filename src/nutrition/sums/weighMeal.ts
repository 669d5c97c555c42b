import { latinNames, sweetnessWords } from '../data/dishWords';
import { householdUnits } from '../data/mealWords';
import { cutMeal, mostPieces, type TypedFood } from './cutMeal';
import { type EverydayFood, everydayById, foodNamedAt, isBread, type NamedFood } from './everydayFoods';
import { translateFoodPhrase } from './foodNames';
import { type MatchedMealItem, matchItem, unknownWordsText } from './matchMeal';
import { type FoodRecord, recordsOf } from './nutrients';
import { unitLabel } from './parseMeal';
import { foldWord } from './wordForms';

const breadId = 174916;
const milkId = 171265;
const oilId = 171025;
const sugarId = 169655;
const coffeeId = 171890;
const limeId = 168155;

/** A larger number of what is no piece is grams. */
const mostServings = 10;

/** Which state of a food is meant. */
function stateOf({ foods }: NamedFood, { cook, isRaw, unit }: TypedFood): EverydayFood | undefined {
  const state = isRaw ? 'raw' : cook ? 'cooked' : undefined;
  // «ساندوتش بطاطس» is chips, «كيس مكرونة» is not cooked yet.
  const counted = unit && foods.find((food) => food.units.has(unit));
  return foods.find((food) => food.state === state) || counted || foods[0];
}

const listedGrams = new Map(
  householdUnits.map(({ name, g }) => [foldWord(name === 'ملعقة' ? 'معلقة' : name), { name, g }]),
);

/** The weight of one measure of a food. The usual plate and cup count, unless the food is much lighter or heavier. */
function unitGrams(food: EverydayFood, unit: string, size: number): number | undefined {
  if (unit === 'معلقه') {
    const sized = food.units.get(size < 1 ? 'معلقه صغيره' : size > 1 ? 'معلقه كبيره' : unit);
    return sized ?? (size < 1 ? 5 : (food.units.get(unit) ?? 15));
  }
  const own = food.units.get(unit) ?? (unit === 'حته' ? food.units.get('حبه') : undefined);
  const usual = listedGrams.get(unit)?.g;
  if (own === undefined) {
    return usual && usual / food.serving.g <= 2 && usual / food.serving.g >= 0.5 ? usual * size : undefined;
  }
  const isUsual = (unit === 'طبق' || unit === 'كوبايه') && usual && own / usual >= 0.75 && own / usual <= 1.33;
  return (isUsual ? usual : own) * size;
}

/** Grams of sugar that the words beside a food tell: «قهوة مظبوط», «سكر زيادة». */
const sweetnessOf = ({ text }: TypedFood) =>
  text.split(' ').reduce((grams, word) => sweetnessWords.get(foldWord(word)) ?? grams, 0);

const drinkUnits = new Set(['كوبايه', 'مج', 'فنجان']);
const isDrunk = ({ units, serving }: EverydayFood) => units.has('كوبايه') && (serving.g >= 200 || units.has('فنجان'));

/** What a size without a measure is a size of. */
const servedIn = new Map([
  ['طبق', 'طبق'],
  ['كوباية', 'كوبايه'],
]);

function weightOf(food: EverydayFood, typed: TypedFood, before: EverydayFood | undefined): Partial<MatchedMealItem> {
  const { count = 1, size } = typed;
  // «كشري كبير» is a large plate of it, «عصير كبير» a large cup.
  const unit = typed.unit ?? (size ? servedIn.get(food.serving.as) : undefined);
  if (typed.grams) return { grams: typed.grams, typedG: typed.grams, gramsFrom: 'typed' };
  const one = unit && unitGrams(food, unit, size ?? 1);
  if (unit && one) {
    const isSmallSpoon = unit === 'معلقه' && size === undefined && /معلقة صغيرة|رشة/.test(food.serving.as);
    const name = isSmallSpoon ? 'معلقة صغيرة' : (listedGrams.get(unit)?.name ?? shownUnits.get(unit) ?? unit);
    return { grams: one * count, gramsFrom: 'unit', portionLabel: unitLabel(count, name, one, size) };
  }
  const piece = food.units.get('حبه');
  // «رز ١٥٠» is no 150 plates.
  if (!unit && count > (piece ? mostPieces : mostServings)) return { grams: count, typedG: count, gramsFrom: 'typed' };
  if (piece && (!unit || piece <= 150) && (typed.count !== undefined || (typed.food?.single && piece <= 400))) {
    return { grams: piece * count, gramsFrom: 'unit', portionLabel: unitLabel(count, 'حبة', piece) };
  }
  // A drop of milk in the tea is no cup, and a few drops of lemon are no fruit.
  const isDrink = before && isDrunk(before);
  const little = typed.isAdded && ((food.id === milkId && isDrink && 100) || (food.id === limeId && 10));
  const { g, as } = food.serving;
  const grams = little || (food.id === sugarId && sweetnessOf(typed)) || g;
  const label = little ? 'إضافة' : `حصة (${as})`;
  // Nobody knows what a pea weighs: twenty of them are no twenty plates.
  const servings = unit && (listedGrams.get(unit)?.g ?? 0) < g ? Math.min(count, 1) : count;
  return { grams: grams * servings, gramsFrom: 'default', portionLabel: unitLabel(servings, label, grams) };
}

const shownUnits = new Map([
  ['حته', 'حتة'],
  ['حبه', 'حبة'],
  ['شريحه', 'شريحة'],
  ['لقمه', 'لقمة'],
  ['ازازه', 'إزازة'],
  ['بوله', 'بولة'],
  ['ورقه', 'ورقة'],
  ['ربطه', 'ربطة'],
]);

/** The Arabic name of a food typed in English: 'green tea' is «شاي أخضر». */
function englishName(latin: readonly string[]): NamedFood | undefined {
  const words = latin.map(
    (word) => latinNames.get(word) ?? (translateFoodPhrase(word) || translateFoodPhrase(word.replace(/s$/, ''))),
  );
  if (words.some((word) => !word)) return undefined;
  const name = words.reverse().join(' ').split(' ').map(foldWord);
  const found = foodNamedAt(name, 0);
  return found?.length === name.length ? found : undefined;
}

const everydayLists = new WeakMap<readonly FoodRecord[], FoodRecord[]>();

/** The everyday foods among the foods of a list. */
function everydayRecords(foods: readonly FoodRecord[]): readonly FoodRecord[] {
  let list = everydayLists.get(foods);
  if (!list) {
    list = foods.filter(({ id }) => everydayById.has(id));
    everydayLists.set(foods, list);
  }
  return list;
}

/** The everyday food that is meant. English words are looked up where they are nobody's name here. */
function foodOf(typed: TypedFood, asked: MatchedMealItem, foods: readonly FoodRecord[], text: string) {
  const isEnglish = typed.latin.length > 0;
  const named = typed.food ?? (isEnglish ? englishName(typed.latin) : undefined);
  if (named) return stateOf(named, typed);
  if (isEnglish) return everydayById.get(matchItem(asked, everydayRecords(foods), text).row?.id ?? 0);
  return typed.unit === 'رغيف' && !typed.dish ? everydayById.get(breadId) : undefined;
}

/** What is no everyday food: the whole table may know its English words. */
function otherFood(typed: TypedFood, asked: MatchedMealItem, foods: readonly FoodRecord[], text: string) {
  const { latin, dish, unknown, grams, unit } = typed;
  if (latin.length === 0) return { ...asked, err: unknownWordsText(dish ? [dish, ...unknown] : unknown) };
  const weight = grams ? { grams, typedG: grams, gramsFrom: 'typed' as const } : {};
  return matchItem({ ...asked, ...weight, ...(unit && { unit: 'حبة' }) }, foods, text);
}

type Extra = Pick<MatchedMealItem, 'text' | 'grams' | 'gramsFrom' | 'portionLabel'> & { id: number };

const addition = (text: string, id: number, grams: number): Extra => ({
  text,
  id,
  grams,
  gramsFrom: 'default',
  portionLabel: unitLabel(1, 'إضافة', grams),
});

function breadAround(count: number, isLoaf: boolean): Extra {
  const grams = isLoaf ? 90 : 45;
  const portionLabel = unitLabel(count, isLoaf ? 'رغيف' : 'نص رغيف', grams);
  return { text: 'عيش الساندوتش', id: breadId, grams: grams * count, gramsFrom: 'unit', portionLabel };
}

/** The measure that is meant: a loaf of beans is a sandwich, and so is the last of «ساندوتشين فول وواحد طعمية». */
function unitMeant(food: EverydayFood, { unit, text }: TypedFood, last: TypedFood | undefined): string | undefined {
  const isFilled = unit === 'رغيف' && !food.units.has('رغيف');
  const isOneMore = !unit && /^(واحد|1) /.test(text) && last?.unit === 'ساندوتش' && food.units.has('ساندوتش');
  return isFilled || isOneMore ? 'ساندوتش' : unit;
}

/** What somebody ate, in everyday words. `foods` is the whole table: English words are looked up there. */
export function weighMeal(text: string, foods: readonly FoodRecord[]): MatchedMealItem[] {
  const records = recordsOf(foods);
  const meal = cutMeal(text);
  let before: EverydayFood | undefined;
  /** How many of it. */
  let cups = 1;
  return meal.flatMap((typed, at) => {
    const { unknown, latin, count = 1, isRaw = false } = typed;
    const asked: MatchedMealItem = {
      text: typed.text || unknown.join(' '),
      grams: 0,
      gramsFrom: 'default',
      unknown,
      count,
      words: latin,
      rawW: isRaw,
    };
    const food = foodOf(typed, asked, foods, text);
    const row = food && records.get(food.id);
    if (!food || !row) return [otherFood(typed, asked, foods, text)];
    const last = meal[at - 1];
    const isAround = typed.isAdded && !typed.unit && last?.unit === 'ساندوتش' && isBread(food);
    const unit = isAround ? last.unit : unitMeant(food, typed, last);
    const each = isAround ? { count: typed.count ?? last.count ?? 1 } : {};
    const weighed = { ...asked, row, ...weightOf(food, { ...typed, unit, ...each }, before) };
    // «كوبايتين شاي بسكر» hold a spoon each.
    const isInEach = typed.isEach || (typed.isAdded && !typed.count && weighed.gramsFrom === 'default');
    if (isInEach && cups > 1) {
      weighed.grams *= cups;
      weighed.portionLabel = `${cups} × ${weighed.portionLabel}`;
    }
    if (!typed.isAdded && !typed.isEach) {
      before = food;
      cups = isDrunk(food) && (!unit || drinkUnits.has(unit)) ? count : 1;
    }
    const extras: Extra[] = [];
    // The table holds most vegetables boiled only: frying adds about a tenth of their weight in oil.
    if (typed.cook === 'fried' && /boiled/.test(row.name))
      extras.push(addition('زيت القلي', oilId, Math.round(weighed.grams / 10)));
    if (food.id === coffeeId) extras.push(addition('سكر القهوة', sugarId, sweetnessOf(typed) * count));
    const next = meal[at + 1];
    const hasBread = isBread(food) || (next?.isAdded && next.food?.foods.some(isBread));
    if (unit === 'ساندوتش' && food.serving.as !== 'ساندوتش' && !typed.grams && !hasBread)
      extras.push(breadAround(count, typed.unit === 'رغيف'));
    return [
      weighed,
      ...extras.flatMap(({ id, ...extra }) => {
        const row = records.get(id);
        return row && extra.grams > 0 ? [{ ...asked, unknown: [], row, ...extra }] : [];
      }),
    ];
  });
}
