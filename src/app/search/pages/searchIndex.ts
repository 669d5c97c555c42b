import { normalizeSearchText } from '../../../lib/searchText';
import { addNew, type SearchEntry, type SearchRecord } from './searchText';
import titles from './titles.built';

/** Every page that can be found, in the order that decides between equals. It only grows. */
const entries: SearchEntry[] = titles.map(({ hasText, ...title }) => ({
  ...title,
  nl: normalizeSearchText(title.label),
  nh: normalizeSearchText(title.hint),
  // A text that no word is found in, until it has come
  nb: hasText ? ' ' : '',
}));
export const siteSearchEntries: readonly SearchEntry[] = entries;

const lists = [entries];

/** The same pages with their texts. */
export function withTexts(texts: readonly string[]): readonly SearchEntry[] {
  const whole = entries.map((entry, at) => ({ ...entry, nb: texts[at] ?? entry.nb }));
  lists.push(whole);
  return whole;
}

/** The pages that the owner has written join the index once each. */
export function addOwnerPagesToSearch(records: readonly SearchRecord[]): void {
  for (const list of lists) addNew(list, records);
}

/** The title of a page as the search shows it. */
export const pageLabelOf = (route: string): string | undefined => entries.find(({ to }) => to === route)?.label;
