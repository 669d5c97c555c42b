import { lastingMark, searchQueryTokens } from '../queryTokens';
import { namesOfPages } from './namesOfPages';

/** What people call the pages, cut into words. */
export default Array.from(
  namesOfPages,
  ([route, names]) =>
    [
      route,
      names
        .split(', ')
        .map((name) => [...searchQueryTokens(name), ...lastingMark(name)].join(' '))
        .join(),
    ] as const,
);
