import { piecesOf } from './askedPieces';
import { likelyPages, type Tie } from './ties';

/** A question's page, by its position, and the pieces of its words. */
type Example = readonly [page: number, pieces: readonly string[]];

/** Only so many ties travel to a phone: those that the questions show most clearly. */
const mostTies = 200_000;

const pace = 0.2;

/** What is known so well teaches nothing more. */
const known = 0.001;

/** How often people ask for each page with each piece. */
function countPieces(examples: readonly Example[]): ReadonlyMap<string, ReadonlyMap<number, number>> {
  const counts = new Map<string, Map<number, number>>();
  for (const [page, pieces] of examples) {
    for (const piece of pieces) {
      const pages = counts.get(piece) ?? new Map<number, number>();
      counts.set(piece, pages.set(page, (pages.get(page) ?? 0) + 1));
    }
  }
  return counts;
}

/** The ties as they are counted. The more pages share a piece, the less it tells. */
function countedTies(examples: readonly Example[], pageCount: number): ReadonlyMap<string, Tie> {
  const counts = [...countPieces(examples)].flatMap(([piece, pages]) => {
    const asked = [...pages.values()].reduce((sum, times) => sum + times, 0);
    const clearness = (times: number) => times * Math.log((times * pageCount) / asked);
    // What one question alone has is hardly typed again.
    return asked > 1 ? [{ piece, pages, clearness }] : [];
  });
  const all = counts.flatMap(({ pages, clearness }) => Array.from(pages.values(), clearness));
  const least = Float64Array.from(all).sort().at(-mostTies) ?? Number.NEGATIVE_INFINITY;
  const ties = new Map<string, Tie>();
  for (const { piece, pages, clearness } of counts) {
    const kept = [...pages].filter(([, times]) => clearness(times) >= least);
    const telling = 0.1 * Math.log(1 + pageCount / pages.size);
    const weights = kept.map(([, times]) => telling * Math.log(1 + 10 * times));
    if (kept.length > 0) ties.set(piece, { pages: kept.map(([page]) => page), weights });
  }
  return ties;
}

/**
 * Learns from what people ask for each page which pieces of words lead there: first they are counted, then each question that
 * leads astray mends its own ties. The same questions always teach the same.
 */
export function learnQuestions(questions: readonly (readonly string[])[]): ReadonlyMap<string, Tie> {
  const examples = questions.flatMap((asked, page) => asked.map((text) => [page, piecesOf(text)] as const));
  const ties = countedTies(examples, questions.length);
  for (let turn = 0; turn < examples.length; turn++) {
    // Shares no divisor with the number of examples: all have their turn, and no page has all of its own at once.
    const [page, pieces] = examples[(turn * 7919) % examples.length] ?? [0, []];
    const errors = likelyPages(ties, pieces, questions.length);
    errors[page] = (errors[page] ?? 0) - 1;
    const step = pace * (1 - turn / examples.length);
    for (const piece of pieces) {
      const { pages, weights } = ties.get(piece) ?? { pages: [], weights: [] };
      for (let at = 0; at < pages.length; at++) {
        const error = errors[pages[at] ?? 0] ?? 0;
        if (Math.abs(error) > known) weights[at] = (weights[at] ?? 0) - step * error;
      }
    }
  }
  return ties;
}
