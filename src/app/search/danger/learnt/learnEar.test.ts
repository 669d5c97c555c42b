import { expect, test } from 'vitest';
import { likelihoods, shareAmong } from './ear';
import { type Example, learnEar } from './learnEar';

const kindCount = 5;
const traitCount = 80;

/** Some traits belong to one kind, others to all. */
const examples = Array.from({ length: 400 }, (_, at): Example => {
  const kind = at % kindCount;
  return { kind, share: shareAmong(3), traits: [kind, 5 + ((7 * at) % 40), 45 + ((at * at + kind) % 35)] };
});

async function heardAfter(learnt: readonly Example[]): Promise<readonly number[]> {
  const ear = await learnEar(learnt, traitCount, kindCount);
  return examples.map(({ traits, share, kind }) => likelihoods(ear, traits, share)[kind] ?? 0);
}

test('what is heard hangs neither on the order of the examples nor on one of them', async () => {
  const heard = await heardAfter(examples);
  const turned = await heardAfter(examples.toReversed());
  const withoutOne = await heardAfter(examples.slice(1));
  expect(Math.min(...heard)).toBeGreaterThan(0.5);
  expect(Math.max(...heard.map((likelihood, at) => Math.abs(likelihood - (turned[at] ?? 0))))).toBeLessThan(0.001);
  expect(Math.max(...heard.map((likelihood, at) => Math.abs(likelihood - (withoutOne[at] ?? 0))))).toBeLessThan(0.05);
});
