/**
 * How many letters must be added, dropped or changed to turn one word into the other. Beyond `max` it is only certain
 * that the answer is greater than `max`.
 */
export function boundedEditDistance(a: string, b: string, max: number): number {
  if (Math.abs(a.length - b.length) > max) return max + 1;
  let same = 0;
  while (same < a.length && a[same] === b[same]) same++;
  const [left, right] = [a.slice(same), b.slice(same)];
  if (!left || !right) return left.length + right.length;
  if (max === 0) return 1;
  const dropped = boundedEditDistance(left.slice(1), right, max - 1);
  const added = boundedEditDistance(left, right.slice(1), max - 1);
  const changed = boundedEditDistance(left.slice(1), right.slice(1), max - 1);
  return 1 + Math.min(dropped, added, changed);
}
