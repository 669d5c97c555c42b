import { addTo } from '../../../lib/addTo';
import { wordStem } from '../words/wordStem';
import { keptFor } from './keptFor';
import { pagesCalled } from './names/pageNames';
import { pagesWithTerm } from './pageWords';
import { lastingMark, searchQueryTokens, spokenWords } from './queryTokens';
import { tokenEntryScore } from './scoring';
import type { SearchEntry } from './searchText';
import { expandSearchToken } from './synonyms';

export interface SearchResult {
  e: SearchEntry;
  /** What the matched words count on average. Below 30 the match is weak. */
  base: number;
  score: number;
  /** How many words of the query match. */
  matched: number;
  /** A word matched better by another name than as typed. */
  viaSyn: boolean;
}

/** A page that answers whatever its words are. */
export const certain = (e: SearchEntry): SearchResult => ({ e, base: 100, score: 100, matched: 1, viaSyn: false });

/** In a whole sentence the page that answers it may lack a word: so many pages are chosen by what they tell. */
const mostClosest = 3;

/** A result with what its matched words tell. */
interface ScoredResult extends SearchResult {
  closeness: number;
}

/** Good enough that pages which only mention the words are left out beside it. */
const goodBase = 40;
const faintBase = 20;

/** A word as it was typed counts more than its other names. */
const directBoost = 1.6;

interface TokenMatch {
  contribution: number;
  viaSyn: boolean;
}

/** For each page that may hold some of the terms, by its position, those terms. */
function termsByPage(entries: readonly SearchEntry[], terms: readonly string[]): ReadonlyMap<number, string[]> {
  const pages = new Map<number, string[]>();
  for (const term of terms) for (const position of pagesWithTerm(entries, term)) addTo(pages, position, term);
  return pages;
}

/** What a word of a query finds. */
interface WordMatches {
  /** The pages by their positions. */
  found: ReadonlyMap<number, TokenMatch>;
  /** What the word tells of a complaint. One that names nothing of health, such as 'beach' or 'family', tells half. */
  weight: number;
}

/** A word that many pages are about tells less than one that few are about. */
function rarity(matches: readonly TokenMatch[], pages: number): number {
  const about = matches.reduce((sum, { contribution }) => sum + contribution / 100, 1);
  return 1.1 - Math.log(about) / Math.log(1 + pages);
}

/** The pages that have a word as it was typed, in another form, or by another name. */
const matchesOf = keptFor((entries, token): WordMatches => {
  const found = new Map<number, TokenMatch>();
  const count = (terms: readonly string[], viaSyn: boolean, factor: number) => {
    for (const [position, held] of termsByPage(entries, terms)) {
      const expansion = viaSyn ? { direct: [], syn: held } : { direct: held, syn: [] };
      const entry = entries[position];
      const contribution = entry ? factor * tokenEntryScore(entry, expansion) : 0;
      if (contribution > (found.get(position)?.contribution ?? 0)) found.set(position, { contribution, viaSyn });
    }
  };
  const { direct, syn } = expandSearchToken(token);
  count(direct, false, directBoost);
  count(syn, true, 1);
  return { found, weight: (syn.length > 0 ? 1 : 0.5) * rarity([...found.values()], entries.length) };
});

/** What a word of the query counts on a page: by the words of the page, or by a name that people have for it. */
function matchOf(found: TokenMatch | undefined, called: number): TokenMatch | undefined {
  const contribution = directBoost * called;
  return contribution > (found?.contribution ?? 0) ? { contribution, viaSyn: false } : found;
}

const allResultsOf = keptFor((entries, query): readonly ScoredResult[] => {
  const tokens = searchQueryTokens(query);
  const asked = new Set([...spokenWords(query), ...lastingMark(query)].map(wordStem));
  const words = tokens.map((token) => ({ ...matchesOf(entries, token), called: pagesCalled(token, asked) }));
  const results: ScoredResult[] = [];
  for (const [position, e] of entries.entries()) {
    let sum = 0;
    let closeness = 0;
    let matched = 0;
    let viaSyn = false;
    for (const { found, called, weight } of words) {
      const match = matchOf(found.get(position), called.get(e.to) ?? 0);
      if (!match) continue;
      matched++;
      sum += match.contribution;
      closeness += match.contribution * weight;
      viaSyn ||= match.viaSyn;
    }
    if (matched === 0) continue;
    const isWhole = matched === tokens.length;
    results.push({ e, base: sum / matched, score: sum + (isWhole ? 50 : 0) + 5 * matched, matched, viaSyn, closeness });
  }
  return results;
});

/** Beside a good match, a page that only mentions the word says nothing. */
const withoutFaint = (results: readonly ScoredResult[]) =>
  results.some(({ base }) => base >= goodBase) ? results.filter(({ base }) => base >= faintBase) : results;

const rankingOf = keptFor((entries, query): readonly SearchResult[] => {
  const all = allResultsOf(entries, query);
  const words = searchQueryTokens(query).length;
  const whole = all.filter(({ matched }) => matched === words);
  return withoutFaint(
    [...(whole.length > 0 ? whole : all)].sort(
      (a, b) => b.matched - a.matched || b.score - a.score || a.e.nl.length - b.e.nl.length,
    ),
  );
});

/** The pages that hold every word of a query, or else as many as possible, best first. */
export function rankSearchEntries(query: string, entries: readonly SearchEntry[], limit = 60): readonly SearchResult[] {
  return rankingOf(entries, query).slice(0, limit);
}

/** The few pages whose words tell most of a query, also where they lack a word that others mention in passing. */
export const closestSearchEntries = (query: string, entries: readonly SearchEntry[]): readonly SearchResult[] =>
  [...allResultsOf(entries, query)]
    .sort((a, b) => b.closeness - a.closeness || a.e.nl.length - b.e.nl.length)
    .slice(0, mostClosest);
