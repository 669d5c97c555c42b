import { addTo } from './addTo';
import type { Places, Told } from './phrases';

/** Shorter words are one slip away from too many others. */
const leastWithSlip = 5;
const leastSounds = 3;

/** How a word sounds without its vowels and its ending, which Latin letters may lack: 'bataret', 'sharayeny'. */
const withoutVowels = (word: string): string => word.charAt(0) + word.slice(1).replace(/[اويهت]+$|[اويه]/g, '');

/** The word, and whatever is left of it when a letter is lost. Two that share some of it are one slip apart. */
const remainsOf = (word: string): readonly string[] =>
  word.length < leastWithSlip
    ? []
    : [word, ...Array.from(word.slice(1), (_, at) => word.slice(0, at + 1) + word.slice(at + 2))];

/**
 * Finds what a text may have meant where it has a slip of the finger, or Latin letters without their vowels. `spellings`: how
 * the words that are listened for are written, by the forms in which they are compared.
 */
export function readAlike(spellings: Readonly<Record<string, string>>) {
  const bySlip = new Map<string, string[]>();
  const bySound = new Map<string, string[]>();
  for (const [form, words] of Object.entries(spellings)) {
    for (const word of words.split(' ')) {
      for (const remains of remainsOf(word)) addTo(bySlip, remains, form);
      const sounds = withoutVowels(word);
      if (sounds.length >= leastSounds) addTo(bySound, sounds, form);
    }
  }
  return ({ words, stems }: Told, places: Places, isInLatin: boolean): Places => {
    const read = new Map(places);
    for (const [at, word] of words.entries()) {
      if (spellings[stems[at] ?? ''] || spellings[`=${word}`]) continue;
      const slips = remainsOf(word).flatMap((remains) => bySlip.get(remains) ?? []);
      const sounds = isInLatin ? (bySound.get(withoutVowels(word)) ?? []) : [];
      for (const form of new Set([...slips, ...sounds])) read.set(form, [...(read.get(form) ?? []), at]);
    }
    return read;
  };
}
