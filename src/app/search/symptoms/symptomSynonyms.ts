import { normalizeArabicQuestion } from '../words/questionText';
import { lightStem } from './questionStems';
import { symptomSynonymTable } from './questionWords';

const stemsOf = (words: string) => words.split(' ').map((word) => lightStem(normalizeArabicQuestion(word)));

/** For a stem that people use, the stems that the pages use. Keys that become equal share their words. */
export const symptomSynonyms: ReadonlyMap<string, readonly string[]> = (() => {
  const synonyms = new Map<string, readonly string[]>();
  for (const [keys, words] of symptomSynonymTable) {
    for (const key of stemsOf(keys)) {
      synonyms.set(key, [...new Set([...(synonyms.get(key) ?? []), ...stemsOf(words)])]);
    }
  }
  return synonyms;
})();

/** The stems with everything that they may be called on a page. */
export const withSynonyms = (stems: readonly string[]): ReadonlySet<string> =>
  new Set(stems.flatMap((stem) => [stem, ...(symptomSynonyms.get(stem) ?? [])]));
