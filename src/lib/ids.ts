/** A record's id: the time in base 36, then random base-36 characters. */
export function newRecordId(randomCharacters = 3): string {
  return (
    Date.now().toString(36) +
    Math.random()
      .toString(36)
      .slice(2, 2 + randomCharacters)
  );
}

/** When it was made, in epoch milliseconds. */
export const madeAt = (id: string): number => Number.parseInt(id.slice(0, 8), 36) || 0;
