import type { SearchEntry } from './searchText';
import type { TokenExpansion } from './synonyms';
import { termInField } from './termInField';

const isLabel = ({ nl }: SearchEntry, term: string) => nl === term || nl === `ال${term}`;

function directScore(entry: SearchEntry, term: string, keywordScore: number): number {
  if (isLabel(entry, term)) return 100;
  if (termInField(entry.nl, term)) return 60;
  if (termInField(entry.nk, term)) return keywordScore;
  if (termInField(entry.nh, term)) return 30;
  return term.length >= 3 && termInField(entry.nb, term) ? 18 : 0;
}

function synonymScore(entry: SearchEntry, term: string, keywordScore: number): number {
  if (isLabel(entry, term)) return 88;
  if (termInField(entry.nl, term)) return 55;
  if (termInField(entry.nh, term)) return 26;
  if (termInField(entry.nk, term)) return Math.round(0.6 * keywordScore);
  return term.length >= 3 && termInField(entry.nb, term) ? 12 : 0;
}

/** How well one word of a query fits a page, from 0 to 100. */
export function tokenEntryScore(entry: SearchEntry, { direct, syn }: TokenExpansion): number {
  const keywordScore = entry.nb ? 8 : 12;
  let best = 0;
  for (const term of direct) best = Math.max(best, directScore(entry, term, keywordScore));
  for (const term of syn) best = Math.max(best, synonymScore(entry, term, keywordScore));
  return best;
}
