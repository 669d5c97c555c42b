/** The letter of two numbers that are nothing, 'A'. No letter of the others needs a mark before it in the data. */
const none = 65;

/** So many steps lead from nothing to the farthest number, on either side. */
const steps = 3;
const range = 2 * steps + 1;

/** The steps grow, for most numbers are small. */
const growth = 1.5;

function stepOf(number: number, farthest: number): number {
  const far = Math.min(1, Math.abs(number) / farthest);
  return Math.sign(number) * Math.round(far ** (1 / growth) * steps);
}

/** Numbers with a letter for each two, a twentieth of their size. Those beyond the farthest are taken for it. */
export const inLetters = (numbers: ArrayLike<number>, farthest: number): string =>
  Array.from({ length: numbers.length / 2 }, (_, at) => {
    const [first = 0, second = 0] = [numbers[2 * at], numbers[2 * at + 1]].map((number = 0) =>
      stepOf(number, farthest),
    );
    return String.fromCharCode(none + range * first + second);
  }).join('');

export function fromLetters(letters: string, farthest: number): Float32Array {
  const sizes = Array.from({ length: range }, (_, at) => {
    const step = at - steps;
    return Math.sign(step) * (Math.abs(step) / steps) ** growth * farthest;
  });
  const numbers = new Float32Array(2 * letters.length);
  for (let at = 0; at < letters.length; at++) {
    const both = letters.charCodeAt(at) - none;
    const first = Math.round(both / range);
    numbers[2 * at] = sizes[first + steps] ?? 0;
    numbers[2 * at + 1] = sizes[both - range * first + steps] ?? 0;
  }
  return numbers;
}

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
