import type { AnswerOrder } from '../findPages';
import { keptFor } from '../keptFor';
import { searchQueryTokens } from '../queryTokens';
import type { SearchResult } from '../ranking';
import titles from '../titles.built';
import { piecesOf } from './askedPieces';
import questionTable from './questionTable.built';
import { likelyPages } from './ties';
import { fromTable } from './tieTable';

const ties = fromTable(questionTable);
const positions = new Map(titles.map(({ to }, at) => [to, at]));

/** What the likeliest page counts beside the one whose words fit best. */
const askedShare = 1.2;

/** Where no page is as likely as this, nobody asks so: what was found by its words counts more. */
const sure = 0.2;

/** A page that counts less, and that lacks a word of the question, is no answer. */
const leastWorth = 0.5;

const pagesByRoute = keptFor((entries) => new Map(entries.map((e) => [e.to, e])));

/** What was found by its words, together with the pages that people ask for in such words. */
export const inAskedOrder: AnswerOrder = (query, spelt, found, entries) => {
  const pieces = piecesOf(query).filter((piece) => ties.get(piece));
  if (pieces.length === 0) return found;
  const likely = likelyPages(ties, pieces, titles.length);
  const most = likely.reduce((one, other) => Math.max(one, other), sure);
  const words = searchQueryTokens(spelt).length;
  const judged = (result: SearchResult, byWords: number) => {
    const position = positions.get(result.e.to);
    const likelihood = likely[position ?? -1] ?? 0;
    // Nobody could ask yet for what the owner has written.
    const asked = position === undefined ? byWords : Math.sqrt(likelihood / most);
    const answer = { ...result, base: Math.max(result.base, 100 * Math.sqrt(likelihood)) };
    return { answer, worth: byWords + askedShare * asked };
  };
  const places = new Set(found.map(({ e }) => e));
  const pages = pagesByRoute(entries);
  const others = titles.flatMap(({ to }, at) => {
    const e = askedShare * Math.sqrt((likely[at] ?? 0) / most) < leastWorth ? undefined : pages.get(to);
    return e && !places.has(e) ? [{ e, base: 0, score: 0, matched: 0, viaSyn: false }] : [];
  });
  return [
    ...found.map((result, place) => judged(result, result.matched / words / Math.sqrt(place + 1))),
    ...others.map((result) => judged(result, 0)),
  ]
    .filter(({ answer, worth }) => worth >= leastWorth || answer.matched >= words)
    .sort((one, other) => other.worth - one.worth)
    .map(({ answer }) => answer);
};
