import { addTo } from '../../../lib/addTo';
import { stripArticlePrefix } from '../words/article';
import synonymTerms from './synonymTerms.built';

export const normalizedSynonymGroups: readonly (readonly string[])[] = synonymTerms;

/** Each term with the positions of its groups, in the order in which the terms are first met. */
export const synonymTermIndex: ReadonlyMap<string, readonly number[]> = (() => {
  const index = new Map<string, number[]>();
  for (const [position, group] of normalizedSynonymGroups.entries()) {
    for (const term of group) addTo(index, term, position);
  }
  return index;
})();

const strippedTerms = new Map([...synonymTermIndex.keys()].map((term) => [term, stripArticlePrefix(term)]));

/** Short words reach a term only when they are equal to it. Longer ones also meet their beginnings and endings. */
const reaches = (token: string, term: string): boolean =>
  term === token ||
  strippedTerms.get(term) === token ||
  (token.length >= 4 && (term.startsWith(token) || (term.length >= 4 && token.startsWith(term))));

export interface TokenExpansion {
  direct: readonly string[];
  syn: readonly string[];
}

/** A word of a query, and everything else that people and pages call it. */
export function expandSearchToken(token: string): TokenExpansion {
  const groups = new Set<number>();
  for (const [term, positions] of synonymTermIndex) {
    if (reaches(token, term)) for (const position of positions) groups.add(position);
  }
  const synonyms = new Set<string>();
  for (const position of groups) {
    for (const term of normalizedSynonymGroups[position] ?? []) {
      if (term === token) continue;
      synonyms.add(term);
      if (!term.includes(' ')) synonyms.add(strippedTerms.get(term) ?? term);
    }
  }
  synonyms.delete(token);
  return { direct: [token], syn: [...synonyms] };
}
