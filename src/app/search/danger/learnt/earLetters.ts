import type { Ear } from './ear';

/** The letter of a number that is the next after the one before, and how far a letter reaches. */
const next = 40;
const reach = 50;

/** Growing numbers with a letter for how far each is from the one before, and a mark more for each time that it is too far. */
export const gapsInLetters = (numbers: readonly number[]): string =>
  numbers
    .map((number, at) => number - 1 - (numbers[at - 1] ?? -1))
    .map((gap) => '~'.repeat(gap / reach) + String.fromCharCode(next + (gap % reach)))
    .join('');

export function fromGaps(letters: string): number[] {
  let number = -1;
  return Array.from(letters).flatMap((letter) => {
    if (letter === '~') {
      number += reach;
      return [];
    }
    number += 1 + letter.charCodeAt(0) - next;
    return [number];
  });
}

/** The letter of the first kind, '#'. Those of more than fifty others need no mark before them in the data. */
const firstKind = 35;

/** The letter of a weight of nothing, 'N', and how many steps lead from there to 'B' and 'Z'. */
const none = 78;
const farthest = 12;

/** Letters tell weights apart by steps of this size. */
const step = 1.5;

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
      row.kinds += String.fromCharCode(firstKind + (kinds[at] ?? 0));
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

export const fromLetters = ({ kinds, weights }: EarLetters, kindCount: number): Ear => ({
  kindCount,
  starts: [0, ...Array.from(weights.matchAll(/[a-z]/g), ({ index }) => index + 1)],
  kinds: Uint8Array.from(kinds, (letter) => letter.charCodeAt(0) - firstKind),
  weights: Float32Array.from(weights.toUpperCase(), (letter) => step * (letter.charCodeAt(0) - none)),
});
