import { addTo } from '../../../../lib/addTo';
import type { Told } from '../../words/traitsReader';
import type { Places } from './phrases';

/** Shorter words are one slip away from too many others. */
const leastWithSlip = 5;

/** The word, and whatever is left of it when a letter is lost. Two that share some of it are one slip apart. */
const remainsOf = (word: string): readonly string[] =>
  word.length < leastWithSlip
    ? []
    : [word, ...Array.from(word.slice(1), (_, at) => word.slice(0, at + 1) + word.slice(at + 2))];

/**
 * Finds what a text may have meant where it has a slip of the finger. `spellings`: how the words that are listened for are
 * written, by the forms in which they are compared.
 */
export function readAlike(spellings: Readonly<Record<string, string>>) {
  const bySlip = new Map<string, string[]>();
  for (const [form, words] of Object.entries(spellings)) {
    for (const word of words.split(' ')) {
      for (const remains of remainsOf(word)) addTo(bySlip, remains, form);
    }
  }
  return ({ words, stems }: Told, places: Places): Places => {
    const read = new Map(places);
    for (const [at, word] of words.entries()) {
      if (spellings[stems[at] ?? ''] || spellings[`=${word}`]) continue;
      const slips = remainsOf(word).flatMap((remains) => bySlip.get(remains) ?? []);
      for (const form of new Set(slips)) read.set(form, [...(read.get(form) ?? []), at]);
    }
    return read;
  };
}
