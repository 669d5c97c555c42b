import { keptFor } from './keptFor';
import { termInField } from './termInField';

/** The words of a list of pages. A search then reads only the pages that can hold a term. */
interface PageWords {
  /** Each word with the positions of its pages. */
  pages: ReadonlyMap<string, readonly number[]>;
  /** All words in one text, a line each, which is many times faster to look through than a list. */
  text: string;
}

const wordsOf = keptFor((entries): PageWords => {
  const pages = new Map<string, number[]>();
  entries.forEach(({ nl, nh, nk, nb }, position) => {
    for (const word of `${nl} ${nh} ${nk} ${nb}`.split(' ')) {
      const found = pages.get(word);
      if (!found) pages.set(word, [position]);
      else if (found[found.length - 1] !== position) found.push(position);
    }
  });
  return { pages, text: `\n${[...pages.keys()].join('\n')}\n` };
});

const longestWord = (term: string) =>
  term.split(' ').reduce((longest, word) => (word.length > longest.length ? word : longest));

/** The positions of the pages that may hold the term: all that do, and with phrases some that do not. */
export const pagesWithTerm = keptFor((entries, term): ReadonlySet<number> => {
  const { pages, text } = wordsOf(entries);
  const part = longestWord(term);
  const positions = new Set<number>();
  for (let at = text.indexOf(part); at >= 0; ) {
    const end = text.indexOf('\n', at);
    const word = text.slice(text.lastIndexOf('\n', at) + 1, end);
    if (part !== term || termInField(word, term)) {
      for (const position of pages.get(word) ?? []) positions.add(position);
    }
    at = text.indexOf(part, end);
  }
  return positions;
});
