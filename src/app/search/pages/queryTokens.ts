import { normalizeSearchText } from '../../../lib/searchText';
import { stripArticlePrefix } from '../words/article';
import { joinDots } from '../words/soundKey';
import { withoutAnd } from '../words/wordStem';
import {
  householdWords,
  joiningWords,
  possessiveBodyWords,
  searchPeopleWords,
  searchPhraseRewrites,
  searchStopWords,
  searchTimeWords,
} from './queryWords';

const wordSet = (words: string): ReadonlySet<string> => new Set(words.trim().split(/\s+/).map(normalizeSearchText));

const stopWords = wordSet(searchStopWords);
const peopleWords = wordSet(`${searchPeopleWords} ${householdWords}`);
const timeWords = wordSet(searchTimeWords);
const joining = wordSet(joiningWords);
const bodyWords = new Map(Object.entries(possessiveBodyWords));

/** Whether the set has the word, also with an "and" before it: 'ومش', 'وعنده'. */
const isAmong = (word: string, set: ReadonlySet<string>): boolean =>
  set.has(word) || (word.length > 2 && word.startsWith('و') && set.has(word.slice(1)));

/** The plain word for a part of the body, whoever's it is, also after "and" and "in": 'رجلي', 'ورجلها', 'فرقبتي'. */
function plainBodyWord(word: string): string {
  const mine = withoutAnd(word).replace(/(?:يهم|يها|يه|يا|ها|هم|نا|ه|ك)$/, 'ي');
  return bodyWords.get(word) ?? bodyWords.get(mine) ?? bodyWords.get(mine.replace(/^ف/, '')) ?? word;
}

/** The words without those of the set, or all of them when none would be left. */
function unlessAll(words: readonly string[], dropped: ReadonlySet<string>): readonly string[] {
  const kept = words.filter((word) => !isAmong(word, dropped));
  return kept.length > 0 ? kept : words;
}

/** Whether a word tells nothing of what is wrong. */
export const isFiller = (word: string): boolean =>
  [stopWords, joining, peopleWords, timeWords].some((set) => isAmong(word, set));

const since = /(?:^| )و?(?:بقال(?:ي|ه|ها|هم|نا)|من (?:\p{Nd}+ )?(?:ساع|يوم|ايام|اسبوع|اسابيع|شهر|شهور|سن[هيت]))/u;

/** Stands for how long something has lasted, which no token tells: 'fever for a week' is more than 'fever'. */
export const lastingMark = (text: string): readonly string[] => (since.test(asMeant(text)) ? ['@'] : []);

/** A text as it is meant: who dies of laughter is not dying. */
export function asMeant(text: string): string {
  let plain = normalizeSearchText(joinDots(text));
  for (const [phrase, replacement] of searchPhraseRewrites) plain = plain.replaceAll(phrase, replacement);
  return plain;
}

/** All words but questions, where others remain: of 'afraid of my husband' the tokens name him alone. */
export function spokenWords(text: string): readonly string[] {
  const words = asMeant(text)
    .split(' ')
    .filter(Boolean)
    .map((word) => plainBodyWord(stripArticlePrefix(word)));
  const telling = words.filter((word) => !isAmong(word, stopWords));
  return telling.length > 0 ? telling : words.filter((word) => word.length > 1);
}

/** What a query looks for: its words without questions, joins, people and times, where others remain. */
export const searchQueryTokens = (query: string): readonly string[] =>
  [joining, peopleWords, timeWords].reduce(unlessAll, spokenWords(query));
