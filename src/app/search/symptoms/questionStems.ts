import { normalizeArabicQuestion } from '../words/questionText';
import { questionStopWords } from './questionWords';

const stopWords: ReadonlySet<string> = new Set(questionStopWords.trim().split(/\s+/));

/** A word without "and", its article and its ending. Each step works on what the one before has left. */
export function lightStem(word: string): string {
  let stem = word;
  if (stem.length > 4 && stem.startsWith('و')) stem = stem.slice(1);
  if (stem.length > 4 && /^[وبك]ال/.test(stem)) stem = stem.slice(3);
  else if ((stem.length > 3 && stem.startsWith('ال')) || (stem.length > 4 && stem.startsWith('لل'))) {
    stem = stem.slice(2);
  }
  if (stem.length > 4) stem = stem.replace(/(?:ها|هم|كم)$/, '');
  if (stem.length > 4) stem = stem.replace(/(?:ات|ين|ون)$/, '');
  return stem.length >= 3 ? stem.replace(/[يها]$/, '') : stem;
}

/** The telling words of a text as stems, in its order. */
export function tokenizeQuestion(text: string): string[] {
  return normalizeArabicQuestion(text)
    .split(' ')
    .map(lightStem)
    .filter((stem) => stem.length >= 2 && !stopWords.has(stem));
}
