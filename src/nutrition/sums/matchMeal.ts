import { type LocalFoodRecord, localFoodTable } from '../data/localFoods';
import { stripArabicArticle } from './foodSearch';
import type { FoodRecord } from './nutrients';
import { type MealTextItem, parseMealText } from './parseMeal';
import { foldWord } from './wordForms';

/** A food of a typed meal with its row of the table and its weight, or with the reason why it has none. */
export interface MatchedMealItem extends MealTextItem {
  row?: FoodRecord;
  err?: string;
}

const notInTable = 'الصنف ده مش لاقيه في قاعدة USDA';
export const unknownWordsText = (words: readonly string[]) =>
  `مش عارف الكلمة: ${words.join('، ')}. جربي اسم تاني أو اكتبيها بالإنجليزي.`;

/** Foods that are usually eaten cooked. */
const stapleTerms = new Set(
  (
    'rice pasta lentil beans chickpeas broadbeans cowpea bulgur couscous chicken beef fish shrimp liver thigh breast oats ' +
    'potato'
  ).split(' '),
);

/** What the rank asks of a food's name, read once for every list. */
interface PreparedFood {
  food: FoodRecord;
  parts: string[];
  isRaw: boolean;
  isDressed: boolean;
  isFast: boolean;
  isRoasted: boolean;
  isBoiled: boolean;
  isCooked: boolean;
}

const preparedLists = new WeakMap<readonly FoodRecord[], PreparedFood[]>();

function prepared(foods: readonly FoodRecord[]): PreparedFood[] {
  let list = preparedLists.get(foods);
  if (!list) {
    list = foods.map((food) => ({
      food,
      parts: food.lc.split(',').map((part) => part.trim()),
      isRaw: /\braw\b/.test(food.lc),
      isDressed: /dressing|mayonnaise|sauce|gravy|dip(?![a-z0-9])/.test(food.lc),
      isFast: /rotisserie|bbq|breaded|batter|canned|\bfried\b/.test(food.lc),
      isRoasted: /\broasted\b/.test(food.lc),
      isBoiled: /simmered|boiled/.test(food.lc),
      isCooked: /\bcooked\b|boiled|roasted|simmered/.test(food.lc),
    }));
    preparedLists.set(foods, list);
  }
  return list;
}

/** What the whole typed text says about every food of it. */
const flagsOf = (text: string) => ({
  sauce: /صوص|مايونيز|صلصة/.test(text),
  fried: text.includes('مقلي'),
  brown: /بني|اسمر|أسمر|بنى/.test(text),
});
type Flags = ReturnType<typeof flagsOf>;

/** One and many of an English word: 'tomato' and 'tomatoes'. */
function numbersOf(term: string): string[] {
  const forms = [term, `${term}s`, `${term}es`];
  if (term.endsWith('y')) forms.push(`${term.slice(0, -1)}ies`);
  if (term.endsWith('ies')) forms.push(`${term.slice(0, -3)}y`);
  if (term.endsWith('es')) forms.push(term.slice(0, -2));
  if (term.length > 3 && term.endsWith('s') && !term.endsWith('ss')) forms.push(term.slice(0, -1));
  return forms;
}

/** The best food for an item, where one is good enough. `loosely`: one and many, and parts of longer names, count too. */
function bestFood(item: MealTextItem, foods: readonly FoodRecord[], flags: Flags, loosely: boolean) {
  const terms = item.words.join(' ').split(/\s+/).filter(Boolean);
  const forms = terms.map((term) => (loosely ? numbersOf(term) : [term]));
  const [heads = []] = forms;
  const wholes = [...heads, ...numbersOf(terms.join(' '))];
  const isHead = loosely
    ? (part: string) =>
        heads.some((head) => part.startsWith(head.length > 3 ? head : `${head} `) || part.endsWith(` ${head}`))
    : (part: string) => part === heads[0];
  const isStaple =
    (item.unit === 'طبق' || item.unit === 'كوباية') && !item.rawW && terms.some((term) => stapleTerms.has(term));
  const { cook } = item;
  const boils = cook !== undefined && (cook.has('simmered') || cook.has('boiled'));
  const whiteRice = terms.includes('rice') && !flags.brown;
  let best: { food: FoodRecord; rank: number } | undefined;
  for (const { food, parts, ...is } of prepared(foods)) {
    if (is.isDressed && !flags.sauce) continue;
    if (!forms.every((some) => some.some((term) => food.lc.includes(term)))) continue;
    let rank = isHead(parts[0] ?? '') ? 0 : parts.slice(1).some(isHead) ? 1 : 4;
    // 'Sweet potato' before 'Sweet potato puffs'
    if (loosely && !parts.some((part) => wholes.includes(part))) rank += 0.2;
    if (is.isRaw && !item.rawW) rank += 1;
    if (is.isFast && !cook?.has('fried') && !flags.fried) rank += 1.2;
    if (is.isRoasted && cook && !cook.has('roasted')) rank += 0.4;
    if (boils && is.isBoiled) rank -= 1.8;
    else if (cook && [...cook].some((word) => food.lc.includes(word))) rank -= 1.2;
    else if (isStaple && is.isCooked) rank -= 1.5;
    if (whiteRice && food.lc.includes('white')) rank -= 0.3;
    if (!best || rank < best.rank || (rank === best.rank && food.name.length < best.food.name.length)) {
      best = { food, rank };
    }
  }
  return best && best.rank <= (loosely ? 1.2 : 1) ? best.food : undefined;
}

const foundFoods = new WeakMap<readonly FoodRecord[], Map<string, FoodRecord | undefined>>();

/** While somebody types, only the last food of the meal changes: the others are not looked up again. */
function foodFor(item: MealTextItem, foods: readonly FoodRecord[], flags: Flags, loosely: boolean) {
  const found = foundFoods.get(foods) ?? new Map<string, FoodRecord | undefined>();
  foundFoods.set(foods, found);
  const key = JSON.stringify([item.words, item.unit, item.rawW, [...(item.cook ?? [])], flags, loosely]);
  if (!found.has(key)) found.set(key, bestFood(item, foods, flags, loosely));
  return found.get(key);
}

const plainName = ({ ar }: LocalFoodRecord) => ar.replace(/\s*\([^)]*\)$/, '');
const bare = (word: string) => stripArabicArticle(foldWord(word)).replace(/ه$/, '');
const localNames = localFoodTable.map((food) => ({
  food,
  name: plainName(food),
  first: stripArabicArticle(food.ar.split(' ')[0] ?? ''),
  words: new Set(plainName(food).split(' ').map(bare)),
}));

/** Words of an item that name no food: how much, how large, how cooked. */
const isNoFood = (word: string) =>
  /^[\d.]+$|^(جم|طبق|كوب|كوباي|رغيف|معلق|ملعق|حت|حب|قطع|علب|كيس|شريح|ساندوتش|سندوتش|ساندويتش|صغير|متوسط|وسط|كبير|نص|نصف|ربع|واحد|اتنين|تلات|اربع|خمس|مسلوق|مطبوخ|مشوي|مقلي)$/.test(
    word,
  );

/** The food at hand whose name covers all that the item names. */
function localFood({ text }: MealTextItem): FoodRecord | undefined {
  const asked = text
    .split(' ')
    .map(bare)
    .filter((word) => word && !isNoFood(word));
  const said = text.split(' ').map(bare);
  const fits = localNames
    .filter(({ name, first, words }) => {
      if (!text.includes(name) && !text.includes(first)) return false;
      return asked.every((word) => words.has(word));
    })
    .map((local) => ({
      ...local,
      whole: text.includes(local.name),
      shared: said.filter((word) => local.words.has(word)).length,
    }))
    .sort((a, b) => Number(b.whole) - Number(a.whole) || b.shared - a.shared || b.food.ar.length - a.food.ar.length);
  const found = fits[0]?.food;
  if (!found) return undefined;
  const { kcal, p, f, c, fib, sug } = found.n;
  const raw = [kcal, p, f, c, fib, sug].map((value) => value ?? '').join('|');
  return { id: Number(found.fdc), name: found.usda, lc: found.usda.toLowerCase(), raw };
}

const noPortion = /yield|chopped|diced|^(unit|oz|fl oz|tbsp|tsp|g|cubic|pat|dash|drop|dessert|cup)/i;
/** A serving, and neither a shop's package nor a crumb. */
const noServing = /package|\bbag\b|\bstick\b/i;

function withDefaultWeight(item: MatchedMealItem, row: FoodRecord): MatchedMealItem {
  const portions = (row.port ?? []).filter(
    ([label, grams]) => grams >= 3 && grams <= 400 && !noPortion.test(label) && !noServing.test(label),
  );
  const piece = item.unit === 'حبة' && portions.find(([label]) => /medium|each|piece|whole|item|fruit/i.test(label));
  const [label, grams] = piece || portions[0] || [];
  if (!grams) {
    const portionLabel = 'مفيش وزن حصة في المصدر، فاخدنا ١٠٠ جم كافتراض. عدّلي الوزن.';
    return { ...item, row, grams: 100 * item.count, portionLabel };
  }
  const times = item.count === 1 ? '' : `${item.count} × `;
  const portionLabel = `${times}حصة USDA (${label}) = ${Math.round(grams)} جم`;
  return { ...item, row, grams: grams * item.count, gramsFrom: 'usda', portionLabel };
}

/** Gives an item its food and weight. `text` is the whole meal: a sauce or a pan named anywhere counts for every food. */
export function matchItem(item: MealTextItem, foods: readonly FoodRecord[], text: string): MatchedMealItem {
  if (item.words.length === 0) return { ...item, err: unknownWordsText(item.unknown) };
  const flags = flagsOf(text);
  const row = foodFor(item, foods, flags, false) ?? localFood(item) ?? foodFor(item, foods, flags, true);
  if (!row) return { ...item, err: notInTable };
  return item.gramsFrom === 'default' ? withDefaultWeight(item, row) : { ...item, row };
}

/** The foods of a typed meal, each with a row of the table or an error. Without a table, the items as they were read. */
export const matchMealItems = (text: string, foods?: readonly FoodRecord[]): MatchedMealItem[] =>
  parseMealText(text).map((item) => (foods ? matchItem(item, foods, text) : item));
