import {
  cookingWords,
  householdUnits,
  isGramWord,
  mealDropWords,
  mealNumberWords,
  mealSeparatorWords,
  mealSizeWords,
  mealWordTable,
  moreDropWords,
  moreMealWords,
  pieceWords,
  rawWords,
} from '../data/mealWords';
import { normalizeArabicFoodWord, normalizedArabicFoodTerms } from './foodNames';
import { hasArabicLetters, stripArabicArticle } from './foodSearch';
import { foldWord, wordForms } from './wordForms';

/** One food of a typed meal, as its words tell it. */
export interface MealTextItem {
  /** Its recognised words; where there are none, all of them. */
  text: string;
  /** 0 while the food itself must tell. */
  grams: number;
  gramsFrom: 'typed' | 'unit' | 'default' | 'usda';
  /** How the weight came about. */
  portionLabel?: string;
  unknown: string[];
  unit?: string;
  size?: number;
  count: number;
  typedG?: number;
  /** What the English table is asked for. */
  words: string[];
  cook?: ReadonlySet<string>;
  rawW: boolean;
}

const foldedTable = new Map(Array.from(mealWordTable, ([word, term]) => [normalizeArabicFoodWord(word), term]));

/** The English term of a food word as the list writes it, or with its article. */
const listedTerm = (token: string) => mealWordTable.get(stripArabicArticle(token)) ?? mealWordTable.get(token);

/** The term of a food word, and the count that its ending says. A word that the list lacks is looked up once more. */
function termOf(token: string): { term: string; count?: number } | undefined {
  const listed = listedTerm(token);
  if (listed) return { term: listed };
  const folded = foldWord(token);
  for (const { word, count } of [...wordForms(folded), ...wordForms(stripArabicArticle(folded))]) {
    const term = foldedTable.get(word) ?? normalizedArabicFoodTerms.get(word)?.split('|')[0] ?? moreMealWords.get(word);
    if (term && term !== 'zzz-none') return count ? { term, count } : { term };
  }
  return undefined;
}

const isUnit = (token: string) => householdUnits.some(({ words }) => words.includes(token));
const isDropped = (token: string) =>
  mealDropWords.has(token) || mealDropWords.has(stripArabicArticle(token)) || moreDropWords.has(foldWord(token));

/** The words of a meal: Latin digits, and a blank around every separator and after every number. */
export function mealTokens(text: string): string[] {
  return text
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(/[،,+\n]/g, ' ، ')
    .replace(/([\d.]+)(?=[^\s\d.])/g, '$1 ')
    .split(/\s+/)
    .filter(Boolean);
}

/** What follows a «و» that is no letter of the word. */
function afterAnd(token: string, holdsFood: boolean): string | undefined {
  if (!token.startsWith('و') || token.length <= 1 || mealWordTable.has(token) || mealSizeWords.has(token))
    return undefined;
  const rest = token.slice(1);
  if (holdsFood && (/^\d/.test(rest) || mealNumberWords.has(rest))) return rest;
  if (token.length <= 2) return undefined;
  if (listedTerm(rest) || isUnit(rest) || cookingWords.has(rest)) return rest;
  return !termOf(token) && termOf(rest) ? rest : undefined;
}

/** The food that follows a «بـ»: «بسكر», «بالزيت». */
function afterWith(token: string): string | undefined {
  if (!/^ب.{2}/.test(token) || termOf(token)) return undefined;
  const rest = token.slice(1);
  return termOf(rest) ? stripArabicArticle(rest) : undefined;
}

function segmentsOf(tokens: readonly string[]): string[][] {
  let segment: string[] = [];
  const segments = [segment];
  const begin = (...words: string[]) => {
    segment = words;
    segments.push(segment);
  };
  for (const token of tokens) {
    const holdsFood = segment.some((word) => termOf(word));
    if (mealSeparatorWords.has(token)) {
      begin();
      continue;
    }
    const rest = afterAnd(token, holdsFood) ?? (holdsFood ? afterWith(token) : undefined);
    if (rest) begin(rest);
    else segment.push(token);
  }
  return segments;
}

const sizeName = (size: number) => (size < 1 ? ' صغير' : size > 1 ? ' كبير' : ' متوسط');
const assumedSizes: Record<string, string> = { ملعقة: ' (افتراض كبيرة)', طبق: ' (افتراض متوسط)' };

/** How a weight by household measures is told: «2 × كوباية ≈ 240 جم (تقدير الموقع)». */
export function unitLabel(count: number, unit: string, grams: number, size?: number): string {
  const times = count === 1 ? '' : `${Math.round(count * 100) / 100} × `;
  const sized = size === undefined ? (assumedSizes[unit] ?? '') : sizeName(size);
  return `${times}${unit}${sized} ≈ ${Math.round(grams)} جم (تقدير الموقع)`;
}

function readSegment(tokens: readonly string[]): MealTextItem | undefined {
  const item: MealTextItem = {
    text: '',
    grams: 0,
    gramsFrom: 'default',
    unknown: [],
    count: 1,
    words: [],
    rawW: false,
  };
  const known: string[] = [];
  let unitGrams = 0;
  for (let at = 0; at < tokens.length; at++) {
    const token = tokens[at] ?? '';
    if (isDropped(token)) continue;
    if (/^\d+([.,]\d+)?$/.test(token)) {
      const value = Number(token.replace(',', '.'));
      if (isGramWord(tokens[at + 1])) {
        item.typedG = value;
        known.push(`${token} جم`);
        at++;
      } else {
        item.count = value;
        known.push(token);
      }
      continue;
    }
    if (isGramWord(token)) continue;
    const pair = tokens[at + 1] && moreMealWords.get(`${foldWord(token)} ${foldWord(tokens[at + 1] ?? '')}`);
    if (pair !== undefined && pair !== '' && tokens[at + 1]) {
      item.words.push(pair);
      known.push(token, tokens[++at] ?? '');
      continue;
    }
    if (pair === '' && tokens[at + 1]) {
      item.unknown.push(token, tokens[++at] ?? '');
      continue;
    }
    const number = mealNumberWords.get(token);
    const unit = householdUnits.find(({ words }) => words.includes(token));
    const size = mealSizeWords.get(token);
    const cook = cookingWords.get(token);
    if (number !== undefined) item.count = number;
    else if (unit && !mealWordTable.has(stripArabicArticle(token))) {
      if (!item.unit) {
        item.unit = unit.name;
        unitGrams = unit.g;
      }
    } else if (size !== undefined) item.size = size;
    else if (cook) item.cook = cook;
    else if (rawWords.has(token)) item.rawW = true;
    else if (pieceWords.has(token)) item.unit = 'حبة';
    else if (hasArabicLetters(token)) {
      const found = termOf(token);
      if (!found) {
        item.unknown.push(token);
        continue;
      }
      item.words.push(found.term);
      if (found.count && item.count === 1) item.count = found.count;
    } else if (token.length > 1) item.words.push(token.toLowerCase());
    else continue;
    known.push(token);
  }
  if (item.words.length + item.unknown.length === 0) return undefined;
  item.text = (known.length > 0 ? known : tokens).join(' ');
  if (item.typedG) {
    item.grams = item.typedG;
    item.gramsFrom = 'typed';
  } else if (item.unit && item.unit !== 'حبة') {
    const one = item.unit === 'ملعقة' ? ((item.size ?? 1) < 1 ? 5 : 15) : unitGrams * (item.size ?? 1);
    item.grams = one * item.count;
    item.gramsFrom = 'unit';
    item.portionLabel = unitLabel(item.count, item.unit, one, item.size);
  }
  return item;
}

/** Cuts a typed meal into its foods: «طبق رز مع ورك فرخه مسلوق». It knows words alone, no table of foods. */
export const parseMealText = (text: string): MealTextItem[] =>
  segmentsOf(mealTokens(text)).flatMap((tokens) => readSegment(tokens) ?? []);

const sentenceWords =
  'انا|أنا|اكلت|أكلت|كلت|شربت|احسب|احسبلي|السعرات|سعرات|طبق|كوباية|كوب|ملعقة|معلقة|رغيف|حبة|حبه|حتة|و|مع';
const sentenceSign = new RegExp(`(?:^|\\s)(?:${sentenceWords})(?:\\s|$)|[0-9]`);

/** Whether a search text is a meal, and no food's name. */
export const looksLikeMealSentence = (text: string): boolean => /\S\s+\S/.test(text) && sentenceSign.test(text);
