import { shares } from '../../../../lib/shares';

/** How much what a text has, its traits, speaks for each kind of talk. The first kind is everyday talk. */
export interface Ear {
  kindCount: number;
  /** Where the weights of each trait begin among all, and last where they end. */
  starts: ArrayLike<number>;
  /** The kind that each weight speaks for, or against. Most traits say nothing of most kinds. */
  kinds: ArrayLike<number>;
  weights: ArrayLike<number>;
}

/** So far everyday talk is ahead of each danger before anything is said. */
const ahead = 8;

/**
 * How likely each kind is for a text with these traits. All together are 1. `share`: how much each of them counts. Who hears
 * many texts gives the same `sums` for all of them.
 */
export function likelihoods(
  { kindCount, starts, kinds, weights }: Ear,
  traits: readonly number[],
  share: number,
  sums = new Float32Array(kindCount),
): Float32Array {
  sums.fill(0);
  for (const trait of traits) {
    for (let at = starts[trait] ?? 0, end = starts[trait + 1] ?? 0; at < end; at++) {
      const kind = kinds[at] ?? 0;
      sums[kind] = (sums[kind] ?? 0) + share * (weights[at] ?? 0);
    }
  }
  sums[0] = (sums[0] ?? 0) + ahead;
  return shares(sums);
}

/** How much each trait of so many counts: the more a text says, the less any part of it. */
export const shareAmong = (count: number): number => 1 / Math.sqrt(count || 1);
