import { shares } from '../../../../lib/shares';

/** The pages that people ask for with a piece of a word, by their positions, and how much it speaks for each of them. */
export interface Tie {
  pages: readonly number[];
  weights: number[];
}

/** The ties of each piece. */
export type Ties = Pick<ReadonlyMap<string, Tie>, 'get'>;

/** How likely each page is what a text asks for. All together are 1. */
export function likelyPages(ties: Ties, pieces: readonly string[], pageCount: number): Float32Array {
  const sums = new Float32Array(pageCount);
  for (const piece of pieces) {
    const tie = ties.get(piece);
    if (!tie) continue;
    const { pages, weights } = tie;
    for (let at = 0; at < pages.length; at++) {
      const page = pages[at] ?? 0;
      sums[page] = (sums[page] ?? 0) + (weights[at] ?? 0);
    }
  }
  return shares(sums);
}
