import type { Ear } from './ear';

/**
 * The letter of a number that is the next after the one before, and how far a letter reaches. No letter here is a '(': with the
 * next ones it could look like a pattern in a script, which old phones refuse.
 */
const next = 42;
const reach = 50;

/** Growing numbers with a letter for how far each is from the one before, and a mark more for each time that it is too far. */
export const gapsInLetters = (numbers: readonly number[]): string =>
  numbers
    .map((number, at) => number - 1 - (numbers[at - 1] ?? -1))
    .map((gap) => '~'.repeat(gap / reach) + String.fromCharCode(next + (gap % reach)))
    .join('');

export function fromGaps(letters: string): number[] {
  const numbers: number[] = [];
  let number = -1;
  for (let at = 0; at < letters.length; at++) {
    const isMark = letters[at] === '~';
    number += isMark ? reach : 1 + letters.charCodeAt(at) - next;
    if (!isMark) numbers.push(number);
  }
  return numbers;
}

/** The letter of the first kind, ')'. Of those after it '\' is left out: in the data it needs three more before it. */
const firstKind = 41;
const leftOut = 92;

/** The letter of a weight of nothing, 'N', and how many steps lead from there to 'B' and 'Z'. */
const none = 78;
const farthest = 12;

/** 'a' and 'A' */
const small = 97;
const large = 65;

/** Letters tell weights apart by steps of this size. */
const step = 1.75;

/** An ear as it travels to a phone. */
export interface EarLetters {
  /** The numbers of the traits that it knows. */
  traits: string;
  /** The kinds that each of them speaks for or against. */
  kinds: string;
  /** How much, a letter for each. The last of each trait is a small one. */
  weights: string;
}

/** Puts an ear in letters. `numbers`: those of its traits. A trait that says nearly nothing is left out. */
export function inLetters({ starts, kinds, weights }: Ear, numbers: readonly number[]): EarLetters {
  const rows = numbers.map((number, trait) => {
    const row = { number, kinds: '', weights: '' };
    for (let at = starts[trait] ?? 0; at < (starts[trait + 1] ?? 0); at++) {
      const steps = Math.max(-farthest, Math.min(farthest, Math.round((weights[at] ?? 0) / step)));
      if (steps === 0) continue;
      const letter = firstKind + (kinds[at] ?? 0);
      row.kinds += String.fromCharCode(letter < leftOut ? letter : letter + 1);
      row.weights += String.fromCharCode(none + steps);
    }
    return row;
  });
  const telling = rows.filter((row) => row.kinds);
  return {
    traits: gapsInLetters(telling.map(({ number }) => number)),
    kinds: telling.map((row) => row.kinds).join(''),
    weights: telling.map((row) => row.weights.slice(0, -1) + row.weights.slice(-1).toLowerCase()).join(''),
  };
}

export function fromLetters(letters: EarLetters, kindCount: number): Ear {
  const count = letters.weights.length;
  const starts = [0];
  const kinds = new Uint8Array(count);
  const weights = new Float32Array(count);
  for (let at = 0; at < count; at++) {
    const letter = letters.weights.charCodeAt(at);
    const isLast = letter >= small;
    const kind = letters.kinds.charCodeAt(at);
    kinds[at] = kind - firstKind - (kind > leftOut ? 1 : 0);
    weights[at] = step * (letter - none - (isLast ? small - large : 0));
    if (isLast) starts.push(at + 1);
  }
  return { kindCount, starts, kinds, weights };
}
