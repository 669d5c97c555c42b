import type { Tie, Ties } from './ties';

/** Ties as they travel to a phone. */
export interface TieTable {
  /** The pieces in their order: how many letters each begins with like the one before, and the others. */
  pieces: string;
  /** The pages of each piece: a letter for how far each stands behind the one before. */
  pages: string;
  /** A digit for each of these letters. */
  weights: string;
}

/** The letter of a page that stands behind itself: '"'. */
const nowhere = 34;

/** One digit tells how many letters are the same. */
const mostSame = 9;

/** Steps between two weights that letters tell apart, and the highest digit. */
const fineness = 4;
const mostSteps = 9;

export function inTable(ties: ReadonlyMap<string, Tie>): TieTable {
  const inOrder = [...ties].sort(([one], [other]) => (one < other ? -1 : 1));
  const rests = inOrder.map(([piece], at) => {
    const before = inOrder[at - 1]?.[0] ?? '';
    const same = [...piece].findIndex((letter, place) => letter !== before[place] || place === mostSame);
    return `${same}${piece.slice(same)}`;
  });
  const pages = inOrder.map(([, { pages }]) =>
    pages.map((page, at) => String.fromCharCode(nowhere + page - (pages[at - 1] ?? -1))).join(''),
  );
  const steps = inOrder.flatMap(([, { weights }]) =>
    weights.map((weight) => Math.max(0, Math.min(mostSteps, Math.round(weight * fineness)))),
  );
  return { pieces: rests.join(' '), pages: pages.join(' '), weights: steps.join('') };
}

/** Reads the ties of a piece when a question first has it: to read all of them would keep a weak phone waiting. */
export function fromTable({ pieces, pages, weights }: TieTable): Ties {
  const lists = pages.split(' ');
  const packed = new Map<string, readonly [list: string, from: number]>();
  let piece = '';
  let from = 0;
  for (const [at, rest] of pieces.split(' ').entries()) {
    const list = lists[at] ?? '';
    piece = piece.slice(0, Number(rest[0])) + rest.slice(1);
    packed.set(piece, [list, from]);
    from += list.length;
  }
  const read = new Map<string, Tie>();
  return {
    get(piece) {
      const known = read.get(piece);
      const [list, from] = packed.get(piece) ?? [];
      if (known || !list || from === undefined) return known;
      let page = -1;
      const tie = {
        pages: Array.from(list, (letter) => {
          page += letter.charCodeAt(0) - nowhere;
          return page;
        }),
        weights: Array.from(list, (_, at) => Number(weights[from + at]) / fineness),
      };
      read.set(piece, tie);
      return tie;
    },
  };
}
