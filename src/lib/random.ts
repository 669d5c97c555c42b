/** Gives numbers from 0 up to 1, as `Math.random` does. */
export type Random = () => number;

export const below = (count: number, random: Random): number => Math.floor(random() * count);

/** The same elements in a random order. */
export function shuffledCopy<T>(list: readonly T[], random: Random = Math.random): T[] {
  const copy = [...list];
  for (let last = copy.length - 1; last > 0; last--) {
    const other = below(last + 1, random);
    [copy[last], copy[other]] = [copy[other] as T, copy[last] as T];
  }
  return copy;
}

/** One of them, each as likely as the others. */
export const oneOf = <T>(list: readonly T[], random: Random): T => list[below(list.length, random)] as T;
