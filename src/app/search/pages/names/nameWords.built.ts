import { isFiller, lastingMark, searchQueryTokens, spokenWords } from '../queryTokens';
import { namesOfPages } from './namesOfPages';

/** A name that says little beside a person or a time keeps every word: the person alone is no complaint. */
function wordsOfName(name: string): readonly string[] {
  const tokens = searchQueryTokens(name);
  return [...(tokens.every(isFiller) ? spokenWords(name) : tokens), ...lastingMark(name)];
}

/** What people call the pages, cut into words. */
export default Array.from(
  namesOfPages,
  ([route, names]) =>
    [
      route,
      names
        .split(', ')
        .map((name) => wordsOfName(name).join(' '))
        .join(),
    ] as const,
);
