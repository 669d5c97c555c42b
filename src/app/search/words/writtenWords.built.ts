import dangerous from '../data/dangerSentences.txt?raw';
import harmless from '../data/harmlessSentences.txt?raw';
import { normalizeArabicQuestion } from './questionText';

/** Rarer words tell nothing that their letters don't. */
const often = 12;

const arabic = /^[ء-ي]{2,}$/;
const latin = /^[a-z]{2,}$/;

/** The words that many sentences have, the most frequent first. */
function frequent(sentences: readonly string[], word: RegExp): readonly string[] {
  const counts = new Map<string, number>();
  for (const one of sentences.join(' ').split(' ')) if (word.test(one)) counts.set(one, (counts.get(one) ?? 0) + 1);
  return [...counts]
    .filter(([, count]) => count >= often)
    .sort(([, one], [, other]) => other - one)
    .map(([one]) => one);
}

const plain = (text: string) => normalizeArabicQuestion(text).toLowerCase();
const sentences = `${dangerous}\n${harmless}`.split('\n').map(plain);
const isEnglish = (sentence: string) =>
  /\b(?:the|is|my|and|was|has|with|she|his|after|from|can|how|to)\b/.test(sentence);

/** Arabic in Latin letters, of which English sentences have some words too: 'el'. */
const inLatin = new Set(
  frequent(
    sentences.filter((one) => !isEnglish(one)),
    latin,
  ),
);

/** What people write most, in Arabic letters and in English. */
export default {
  arabic: frequent(sentences, arabic).join(' '),
  english: frequent(sentences.filter(isEnglish), latin)
    .filter((one) => !inLatin.has(one))
    .join(' '),
};
