/** By their day, the latest first. Entries of one day keep their stored order, and those without a day come last. */
export const newestFirst = <Entry extends { date: string }>(entries: readonly Entry[]): Entry[] =>
  [...entries].sort(({ date: one }, { date: other }) => (one === other ? 0 : one < other ? 1 : -1));
