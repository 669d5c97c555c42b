import { expect, test } from 'vitest';
import { type Mancala, mancala, resultOf, statusOf } from './rules';

const game = (pits: number[], player: Mancala['player'] = 1): Mancala => ({ pits, player, message: '', sown: [] });
const seeds = ({ pits }: Mancala) => pits.reduce((sum, pit) => sum + pit, 0);

test('a last seed in the own store gives another turn', () => {
  const next = mancala.play(mancala.start(), 2);
  expect(next).toMatchObject({
    pits: [4, 4, 0, 5, 5, 5, 1, 4, 4, 4, 4, 4, 4, 0],
    player: 1,
    message: 'آخر حبة في مخزنك — دور تاني!',
  });
});

test('the other store is passed over, and 13 seeds end where they began', () => {
  const first = mancala.play(game([0, 1, 0, 0, 0, 9, 0, 1, 1, 1, 1, 1, 1, 0]), 5);
  expect(first.pits).toEqual([1, 2, 0, 0, 0, 0, 1, 2, 2, 2, 2, 2, 2, 0]);
  const second = mancala.play(game([1, 0, 0, 0, 0, 0, 5, 0, 0, 0, 0, 0, 3, 0], 2), 12);
  expect(second.pits).toEqual([2, 1, 0, 0, 0, 0, 5, 0, 0, 0, 0, 0, 0, 1]);
  // The lap has filled the pit opposite, and the last seed takes it.
  const lap = mancala.play(game([13, 0, 0, 0, 0, 1, 0, 1, 0, 0, 0, 0, 2, 0]), 0);
  expect(lap.pits).toEqual([0, 1, 1, 1, 1, 2, 5, 2, 1, 1, 1, 1, 0, 0]);
});

test('a last seed in an empty pit of one’s own takes the seeds opposite', () => {
  expect(mancala.play(game([1, 0, 2, 0, 0, 0, 5, 0, 0, 0, 0, 3, 1, 0]), 0)).toMatchObject({
    pits: [0, 0, 2, 0, 0, 0, 9, 0, 0, 0, 0, 0, 1, 0],
    player: 2,
    message: 'اللاعب 1 أكل 4 حبات. الدور على اللاعب 2.',
  });
  expect(mancala.play(game([1, 0, 2, 0, 0, 0, 5, 0, 0, 0, 0, 0, 1, 0]), 0)).toMatchObject({
    pits: [0, 1, 2, 0, 0, 0, 5, 0, 0, 0, 0, 0, 1, 0],
    message: '',
  });
});

test.each([
  [[0, 0, 0, 0, 0, 1, 20, 9, 0, 0, 0, 0, 0, 18], 1, 'خلصت — اللاعب ١ كسب 21 ضد 18'],
  [[0, 0, 0, 0, 0, 1, 10, 9, 0, 0, 0, 0, 0, 28], 2, 'خلصت — اللاعب ٢ كسب 28 ضد 11'],
  [[0, 0, 0, 0, 0, 1, 19, 8, 0, 0, 0, 0, 0, 20], 'draw', 'خلصت — تعادل 20'],
])('an empty side ends the game, and seeds that lie in pits go to nobody: %j', (pits, result, status) => {
  const over = mancala.play(game(pits), 5);
  expect(resultOf(over)).toBe(result);
  expect(statusOf(over)).toBe(status);
  expect(mancala.play(over, 7)).toBe(over);
});

test('empty pits and those of the other player answer nothing, and no seed is ever lost', () => {
  let now = mancala.start();
  for (const pit of [7, 6, 13]) expect(mancala.play(now, pit)).toBe(now);
  for (let turn = 0; turn < 400 && !resultOf(now); turn++) {
    now = mancala.play(now, (turn * 5) % 14);
    expect(seeds(now)).toBe(48);
  }
  expect(resultOf(now)).toBeDefined();
});
