import { formsWithoutStem, wordStem } from './wordStem';

/** Words that can be looked through by their stems. */
export interface WordList {
  words: readonly string[];
  /** Which letters each of them has. */
  letters: Int32Array;
}

/** The letters of a word as bits. Several share one, which only lets more words through. */
function lettersOf(word: string): number {
  let bits = 0;
  for (let at = 0; at < word.length; at++) bits |= 1 << (word.charCodeAt(at) & 31);
  return bits;
}

export const wordList = (words: readonly string[]): WordList => ({
  words,
  letters: Int32Array.from(words, lettersOf),
});

/** Whether a word has the letters in their order. */
function holds(word: string, letters: string): boolean {
  let at = -1;
  for (const letter of letters) {
    at = word.indexOf(letter, at + 1);
    if (at < 0) return false;
  }
  return true;
}

/**
 * The words of a list that have a stem. To cut each word of the guide takes a weak phone longer than the rest of a first
 * search, so only those are cut that hold the stem's letters, but for 'و' and 'ي', which some verbs only have in their stem.
 */
export function wordsOfStem(stem: string, { words, letters }: WordList): readonly string[] {
  const held = stem.replace(/[وي\d]/g, '');
  const bits = lettersOf(held);
  const unlike = (formsWithoutStem.get(stem) ?? []).flatMap((word) => [word, `و${word}`]);
  const forms: string[] = [];
  for (let at = 0; at < words.length; at++) {
    const word = words[at] ?? '';
    const hasLetters = ((letters[at] ?? 0) & bits) === bits && holds(word, held);
    const mayBeForm = hasLetters || (unlike.length > 0 && unlike.includes(word));
    if (mayBeForm && wordStem(word) === stem) forms.push(word);
  }
  return forms;
}

/** The words of a list that are forms of a word. */
export const formsOf = (word: string, list: WordList): readonly string[] => wordsOfStem(wordStem(word), list);
