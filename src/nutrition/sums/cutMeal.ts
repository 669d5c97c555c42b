import {
  betweenWords,
  chickenCuts,
  cookWords,
  countedWords,
  countWords,
  englishDropWords,
  illnessWords,
  illWords,
  loneMeasures,
  madeOfWords,
  millilitreWords,
  notEatenWords,
  plainWords,
  readingLevelWords,
  readingWords,
  sizeWords,
  uncookedWords,
  unitWords,
  unknownDishes,
  weightWords,
  withoutWords,
} from '../data/dishWords';
import { mealDropWords, moreDropWords } from '../data/mealWords';
import { type EverydayFood, everydayUnits, foodNamedAt, isBread, type NamedFood } from './everydayFoods';
import { normalizeArabicFoodWord } from './foodNames';
import { mealTokens } from './parseMeal';
import { foldWord, wordForms } from './wordForms';

/** Juices and smoothies of any fruit. */
const juiceIds = [171947, 170775];

/** A larger number without a measure is grams. */
export const mostPieces = 30;

/** How much of a food, as far as its words say it. */
interface Quantity {
  count?: number;
  unit?: string;
  size?: number;
  grams?: number;
}

/** One food of a typed meal: what stands there, and nothing yet that only the food itself can tell. */
export interface TypedFood extends Quantity {
  /** Its words. */
  text: string;
  food?: NamedFood;
  /** A dish that the table does not hold: what stands beside it belongs to it. */
  dish?: string;
  latin: string[];
  unknown: string[];
  cook?: 'boiled' | 'cooked' | 'roasted' | 'fried';
  isRaw?: boolean;
  /** It came with a «بـ»: part of the food before it. So is the bread of a sandwich. */
  isAdded?: boolean;
  /** «كل واحدة معلقتين سكر»: so much in each of what stands before it. */
  isEach?: boolean;
}

/** The places of words in the sentence. */
interface Placed {
  at: number[];
}

type Draft = Omit<TypedFood, 'text'> & Placed;

/** A sentence while it is cut. */
interface Sentence {
  /** Its words as they were typed, and the same folded. */
  typed: string[];
  words: string[];
  foods: TypedFood[];
  draft: Draft;
  /** Numbers and measures after a food: they belong to the next one, if one follows without a pause. */
  waiting: Quantity & Placed;
}

const emptyDraft = (): Draft => ({ at: [], latin: [], unknown: [] });
const holdsFood = ({ food, dish, latin }: Draft) => Boolean(food || dish || latin.length > 0);

const foldedDrops = new Set(Array.from(mealDropWords, normalizeArabicFoodWord));
const withoutArticle = (word: string) => word.replace(/^ال(?=..)/, '');
const isDrop = (word: string) =>
  foldedDrops.has(word) ||
  foldedDrops.has(withoutArticle(word)) ||
  moreDropWords.has(word) ||
  moreDropWords.has(withoutArticle(word));

/** The measure that a word names, and how many: «معلقتين» is two. */
function unitOf(word: string): { unit: string; count?: number } | undefined {
  for (const form of wordForms(word)) {
    const unit = unitWords.get(form.word) ?? (everydayUnits.has(form.word) ? form.word : undefined);
    if (unit) return form.count ? { unit, count: form.count } : { unit };
  }
  return undefined;
}

/** How many words a dish takes that the table does not hold. */
function dishAt(words: readonly string[], at: number): number {
  const [first = '', second = ''] = [words[at], words[at + 1]].map((word) => withoutArticle(word ?? ''));
  if (unknownDishes.has(`${first} ${second}`)) return 2;
  return unknownDishes.has(first) ? 1 : 0;
}

const numeral = /^\d+([.,]\d+)?$/;
const isNumber = (word = '') => numeral.test(word) || countWords.has(word);

/** How many words speak of the hour, the price or the eater's health: their numbers count no food. */
function talkAt(words: readonly string[], at: number): number {
  const [word = '', next = '', third = ''] = words.slice(at, at + 3);
  if (withoutArticle(word) === 'ساعه' && isNumber(next)) return /^و(نص|ربع|تلت)$/.test(third) ? 3 : 2;
  if (word === 'ب' && isNumber(next) && countedWords.has(third)) return 3;
  if (isNumber(word.replace(/^ب/, '')) && countedWords.has(next)) return 2;
  if (word === 'وزني' && isNumber(next)) return weightWords.has(third) ? 3 : 2;
  if (illWords.has(word) && illnessWords.has(next)) return 2;
  if (!readingWords.has(word)) return 0;
  const isReading = /^\d{2,3}$/.test(next) && !weightWords.has(third);
  if (isReading || readingLevelWords.has(next)) return 2;
  return withoutArticle(word) === 'سكر' ? 0 : 1;
}

const signs = new Map([
  ['¼', 0.25],
  ['½', 0.5],
  ['¾', 0.75],
]);

/**
 * «½», «١/٢» and «١,٥» as decimals, «1,500 جم» without its comma, «١٢٠/٨٠» as its first number; any other comma or stroke
 * parts two foods.
 */
const plainNumbers = (text: string) =>
  text
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(
      /(\d+)([,،٫٬])(\d+)(?=\s*(جم|جرام|غرام|g)?)/gi,
      (typed, whole: string, mark: string, rest: string, gram) => {
        if (gram && rest.length === 3) return whole + rest;
        return mark === '٫' || whole.length < 3 ? `${whole}.${rest}` : typed;
      },
    )
    .replace(/(\d*) ?([¼½¾])/g, (_, whole: string, sign: string) => ` ${Number(whole) + (signs.get(sign) ?? 0)} `)
    .replace(/(?:(\d+) )?(\d+)\/(\d+)/g, (_, whole = '', top: string, bottom: string) =>
      Number(top) < Number(bottom) ? String(Number(whole) + Number(top) / Number(bottom)) : `${whole} ${top}`,
    )
    .replace(/\//g, ' ، ')
    .replace(/(?:(\d+) )?كيلو [إا]لا ربع/g, (_, kilos = '1') => `${Number(kilos) * 1000 - 250} جم`)
    .replace(
      /(?:(\d+) )?(رغيف|طبق|كوباي[ةه]|م[عل]+ق[ةه]) [إا]لا ربع/g,
      (_, count = '1', of) => `${Number(count) - 0.25} ${of}`,
    )
    .replace(/(?:تلا?ت|3) (?:تربع|[أا]?رباع)/g, '0.75')
    // «كيلو و نص»
    .replace(/\sو\s+(?=(?:نص|نصف|ربع)(?:\s|$))/g, ' و');

/** «خمسة وعشرين» is one number, and «مية» is a hundred before a weight, else water. */
function joinNumbers(typed: string[], words: string[]) {
  for (let at = 0; at < words.length; at++) {
    const word = words[at] ?? '';
    const isAfterAnd = /^و../.test(word) && !countWords.has(word);
    const name = isAfterAnd ? word.slice(1) : word;
    const isHundred = name === 'ميه';
    const first = isHundred ? 100 : (countWords.get(name) ?? 0);
    const tens = countWords.get(/^و(.+)/.exec(words[at + 1] ?? '')?.[1] ?? '') ?? 0;
    const isJoined = tens >= 20 && tens < 100 && first >= 1 && (first < 10 || first >= 100);
    const length = isJoined ? 2 : 1;
    if (isHundred ? !weightWords.has(words[at + length] ?? '') : !isJoined) continue;
    const sum = String(first + (isJoined ? tens : 0));
    const joined = isAfterAnd ? ['و', sum] : [sum];
    typed.splice(at, length, ...joined);
    words.splice(at, length, ...joined);
  }
}

/** Ends the food that is being read. */
function close(sentence: Sentence) {
  const { typed, foods, draft, waiting } = sentence;
  const places = [...draft.at, ...waiting.at].sort((a, b) => a - b);
  const text = places.map((place) => typed[place]).join(' ');
  // «طبق محشي ١٥ صباع»: the pieces say how much lies on the plate.
  const { unit: pieces = '', count } = waiting;
  const isCounted = count && draft.count === undefined && draft.food?.foods[0]?.units.has(pieces);
  const { at, ...food } = { ...waiting, ...draft, ...(isCounted && { unit: pieces, count }), text };
  // «قرصة» and «ساندوتش» are no measures when they stand alone.
  const isNoMeasure = food.unit && !loneMeasures.has(food.unit) && !holdsFood(draft);
  if (isNoMeasure && food.unknown.length === 0) food.unknown = [text];
  if (holdsFood(draft) || food.unknown.length > 0 || food.unit === 'رغيف') foods.push(food);
  sentence.draft = emptyDraft();
  sentence.waiting = { at: [] };
}

/** Begins the next food, which takes the waiting numbers along. */
function begin(sentence: Sentence) {
  const { waiting } = sentence;
  sentence.waiting = { at: [] };
  close(sentence);
  sentence.draft = { ...emptyDraft(), ...waiting };
}

/** Whose a number or a measure is. */
const counted = ({ draft, waiting }: Sentence) => (holdsFood(draft) ? waiting : draft);

/** Adds words to the text of a food. */
function keep({ at }: Placed, from: number, length = 1): number {
  for (let place = from; place < from + length; place++) at.push(place);
  return length;
}

// Each of these reads what begins at a place, and tells how many words it took: none where it is not its kind.

function takeUnknownDish(sentence: Sentence, at: number, named: NamedFood | undefined): number {
  const length = dishAt(sentence.words, at);
  if (length === 0 || length < (named?.length ?? 0)) return 0;
  if (sentence.waiting.at.length > 0) begin(sentence);
  const { draft, typed } = sentence;
  delete draft.food;
  draft.dish ??= typed.slice(at, at + length).join(' ');
  return keep(draft, at, length);
}

function takeEach(sentence: Sentence, at: number): number {
  const [word = '', next = ''] = sentence.words.slice(at, at + 2);
  if (!/^ل?كل$/.test(word) || !holdsFood(sentence.draft) || !(countWords.get(next) === 1 || unitOf(next))) return 0;
  close(sentence);
  sentence.draft.isEach = true;
  return 2;
}

function takeWithout({ words, draft }: Sentence, at: number): number {
  const isNotEaten = notEatenWords.has(words[at] ?? '');
  // «ماكلتش حاجة غير زبادي» is yoghurt.
  const only = isNotEaten ? words.slice(at, at + 3).indexOf('غير') : -1;
  if (only > 0) return only + 1;
  const isInTwoWords = words[at] === 'من' && words[at + 1] === 'غير';
  if (!isInTwoWords && !isNotEaten && !withoutWords.has(words[at] ?? '')) return 0;
  const length = isInTwoWords ? 2 : 1;
  return keep(draft, at, length + (foodNamedAt(words, at + length)?.length ?? 1));
}

function takeNumber(sentence: Sentence, at: number): number {
  const { typed, words, draft } = sentence;
  const token = typed[at] ?? '';
  const amount = numeral.test(token) ? Number(token.replace(',', '.')) : countWords.get(words[at] ?? '');
  if (amount === undefined) return 0;
  const next = words[at + 1] ?? '';
  const weight = weightWords.get(next) ?? (millilitreWords.has(next) ? 1 : undefined);
  if (weight) {
    if (draft.grams !== undefined) begin(sentence);
    sentence.draft.grams = amount * weight;
    typed[at] = `${token} ${weight === 1 ? 'جم' : typed[at + 1]}`;
    keep(sentence.draft, at);
    return 2;
  }
  // «رز ١٠٠ فراخ ١٥٠»: grams follow their food.
  const isOfThis = amount > mostPieces && draft.count === undefined && !draft.unit && !draft.grams;
  const target = isOfThis ? draft : counted(sentence);
  target.count = amount;
  return keep(target, at);
}

/** «تلت كوباية» is a third, «تلت بيضات» is three. */
function takeThird(sentence: Sentence, at: number): number {
  const [word, next] = sentence.words.slice(at, at + 2);
  if (word !== 'تلت') return 0;
  const target = counted(sentence);
  target.count = next === undefined || unitOf(next)?.unit === next ? 1 / 3 : 3;
  return keep(target, at);
}

/** «كيلو» without a number. */
function takeWeight({ words, draft }: Sentence, at: number): number {
  const weight = weightWords.get(words[at] ?? '');
  if (weight === undefined) return 0;
  if (weight > 1) {
    draft.grams ??= weight * (draft.count ?? 1);
    keep(draft, at);
  }
  return 1;
}

function takeMeasure(sentence: Sentence, at: number, named: NamedFood | undefined): number {
  const { words } = sentence;
  const word = words[at] ?? '';
  const isPair = word === 'جوز' && foodNamedAt(words, at + 1)?.foods[0]?.units.has(word);
  const measure = isPair ? { unit: word } : unitOf(word);
  // «مثلثات» are cheese, but of a pizza they are its pieces.
  const isPieceOfIt = measure && sentence.draft.food?.foods[0]?.units.has(measure.unit);
  if (!measure || (named && !isPieceOfIt && !foodNamedAt(words, at + 1))) return 0;
  const { food, count, unit, grams } = sentence.draft;
  const isMeasured = unit !== 'ساندوتش' && (count ?? unit ?? grams);
  // «بيضتين في نص رغيف» are two eggs and half a loaf.
  if (measure.unit === 'رغيف' && isMeasured && food && !food.foods[0]?.units.has('رغيف')) begin(sentence);
  const target = counted(sentence);
  target.unit ??= measure.unit;
  if (measure.count) target.count ??= measure.count;
  return keep(target, at);
}

function takeSize({ words, draft, waiting }: Sentence, at: number): number {
  const size = sizeWords.get(words[at] ?? '');
  if (size === undefined) return 0;
  const target = waiting.unit ? waiting : draft;
  target.size = size;
  return keep(target, at);
}

function takeCooking({ words, draft }: Sentence, at: number): number {
  const word = words[at] ?? '';
  const cook = cookWords.get(word);
  if (cook) draft.cook = cook;
  else if (uncookedWords.has(word)) draft.isRaw = true;
  else return 0;
  return keep(draft, at);
}

/** Whether a second name only says more of the first food: «صدور فراخ», «عصير كيوي». */
function isMoreOf([food]: readonly EverydayFood[], more: NamedFood, word: string): boolean {
  if (!food) return false;
  if (food === more.foods[0]) return true;
  if (more.length > 1) return false;
  if (juiceIds.includes(food.id)) return more.foods.some(({ state }) => state === 'raw');
  return madeOfWords.has(word) && food.state === 'cooked' && food.units.has('حته');
}

/** «بياض ٣ بيضات» is three times the white of an egg. */
const isPartOfEgg = ([food]: readonly EverydayFood[], more: NamedFood) =>
  /^(بياض|صفار)/.test(food?.ar[0] ?? '') && more.foods.some(({ ar }) => ar.includes('بيضة'));

function takeFood(sentence: Sentence, at: number, named: NamedFood): number {
  const { words, draft, waiting } = sentence;
  const before = draft.food?.foods ?? [];
  const isMore = waiting.at.length === 0 && isMoreOf(before, named, words[at] ?? '');
  if (draft.dish || isMore) return keep(draft, at, named.length);
  const isCut = before[0]?.ar[0]?.startsWith('فراخ') && chickenCuts.has(words[at] ?? '');
  if (isCut) draft.food = named;
  if (isCut || isPartOfEgg(before, named)) {
    draft.count ??= waiting.count ?? named.count;
    return keep(draft, at, named.length);
  }
  if (holdsFood(draft)) begin(sentence);
  const next = sentence.draft;
  next.food = named;
  // «ساندوتش كبدة فينو»: without a pause, the bread is that of the sandwich.
  const isAround = draft !== next && draft.unit === 'ساندوتش' && named.foods.some(isBread);
  if (words[at - 1] === 'في' || isAround) next.isAdded = true;
  if (named.count) next.count ??= named.count;
  return keep(next, at, named.length);
}

function takeEnglish(sentence: Sentence, at: number): number {
  const { words, draft, waiting } = sentence;
  const word = words[at] ?? '';
  if (!/^[a-z]/.test(word)) return 0;
  if (englishDropWords.has(word)) return 1;
  if (draft.food || draft.dish || waiting.at.length > 0) begin(sentence);
  sentence.draft.latin.push(word);
  return keep(sentence.draft, at);
}

function takePlain({ words, draft }: Sentence, at: number): number {
  const word = words[at] ?? '';
  const isPlain = [word, word.replace(/^(بال|ال|ب)(?=..)/, '')].some((form) => plainWords.has(form));
  return isPlain || madeOfWords.has(word) ? keep(draft, at) : 0;
}

function takeKnown(sentence: Sentence, at: number): number {
  const { words } = sentence;
  const named = foodNamedAt(words, at);
  const aside =
    takeUnknownDish(sentence, at, named) ||
    takeEach(sentence, at) ||
    takeWithout(sentence, at) ||
    (isDrop(words[at] ?? '') ? 1 : 0);
  if (aside > 0) return aside;
  // The first word of a longer name is no number and no measure.
  const isLongName = named !== undefined && named.length > 1;
  const amount = isLongName
    ? 0
    : takeNumber(sentence, at) ||
      takeThird(sentence, at) ||
      takeWeight(sentence, at) ||
      takeMeasure(sentence, at, named) ||
      takeSize(sentence, at) ||
      takeCooking(sentence, at);
  if (amount > 0) return amount;
  return named ? takeFood(sentence, at, named) : takeEnglish(sentence, at) || takePlain(sentence, at);
}

/** Whether something is known to begin here: then a «و» or «بـ» before it is no letter of the word. */
function isKnown(words: readonly string[], at: number): boolean {
  const word = words[at] ?? '';
  return Boolean(
    foodNamedAt(words, at) ||
      dishAt(words, at) > 0 ||
      countWords.has(word) ||
      /^[\da-z]/.test(word) ||
      unitOf(word) ||
      isDrop(word) ||
      plainWords.has(word) ||
      talkAt(words, at) > 0,
  );
}

/** «كيلو ونص برتقال», «رغيف ونص», «عيش رغيف ونص», «تفاحة ونص»: a part more of what was weighed or counted. */
function addsPart(sentence: Sentence, at: number): boolean {
  const { words, draft } = sentence;
  const part = countWords.get(words[at] ?? '') ?? 1;
  const isOfNext = weightWords.has(words[at + 1] ?? '') || (holdsFood(draft) && isKnown(words, at + 1));
  if (part >= 1 || isOfNext) return false;
  const kilo = weightWords.get(words[at - 1] ?? '') ?? 0;
  if (kilo > 1 && draft.grams) {
    draft.grams += part * kilo;
    keep(draft, at);
    return true;
  }
  const last = counted(sentence);
  const isCounted = last.count || last.unit;
  if (!isCounted && !holdsFood(draft)) return false;
  const target = isCounted ? last : draft;
  target.count = (target.count ?? 1) + part;
  keep(target, at);
  return true;
}

/** A word that begins with «و» or «بـ», where the rest is a word of its own: «شاي بسكر ولبن». */
function takeJoined(sentence: Sentence, at: number): number {
  const { typed, words, draft } = sentence;
  const token = typed[at] ?? '';
  const word = words[at] ?? '';
  const isAnd = /^و./.test(word);
  if (!isAnd && !/^ب(\d|..)/.test(word)) return 0;
  const rest = token.slice(word.startsWith('بال') ? 3 : 1);
  typed[at] = rest;
  words[at] = foldWord(rest);
  const isPart = isAnd && addsPart(sentence, at);
  if (!isPart && isKnown(words, at) && (isAnd || !draft.dish)) {
    if (isAnd || holdsFood(draft)) close(sentence);
    if (isAnd ? draft.isAdded : holdsFood(draft)) sentence.draft.isAdded = true;
    return take(sentence, at);
  }
  typed[at] = token;
  words[at] = word;
  return isPart ? 1 : 0;
}

/** Reads what begins at a place, and tells how many words it took. */
function take(sentence: Sentence, at: number): number {
  const { typed, words } = sentence;
  const word = words[at] ?? '';
  if (!word || betweenWords.has(word)) {
    close(sentence);
    if (word === 'with') sentence.draft.isAdded = true;
    return 1;
  }
  const length = talkAt(words, at) || takeKnown(sentence, at) || takeJoined(sentence, at);
  if (length > 0) return length;
  sentence.draft.unknown.push(typed[at] ?? '');
  return 1;
}

/** Cuts a typed meal at its foods. */
export function cutMeal(text: string): TypedFood[] {
  const typed = mealTokens(plainNumbers(text)).map((word) => word.replace(/^[«"'(]+|[.؟?!:؛»"')…]+$/g, ''));
  const words = typed.map(foldWord);
  joinNumbers(typed, words);
  const sentence: Sentence = { typed, words, foods: [], draft: emptyDraft(), waiting: { at: [] } };
  for (let at = 0; at < typed.length; ) at += take(sentence, at);
  close(sentence);
  return sentence.foods;
}
