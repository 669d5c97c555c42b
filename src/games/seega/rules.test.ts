import { expect, test } from 'vitest';
import type { Cell, Player } from '../table/players';
import { type Seega, seega, seegaNeighbours } from './rules';

/** A board as it looks: 1, 2 and dots. Everything is placed. */
const game = (rows: string, player: Player = 1): Seega => ({
  ...seega.start(),
  board: Array.from(rows.replace(/\s/g, ''), (held) => (held === '.' ? 0 : (Number(held) as Cell))),
  toPlace: { 1: 0, 2: 0 },
  player,
});
const after = (from: Seega, ...taps: number[]) => taps.reduce(seega.play, from);

test.each([
  [0, [5, 1]],
  [2, [7, 1, 3]],
  [12, [7, 17, 11, 13]],
  [24, [19, 23]],
])('the neighbours of cell %i', (cell, neighbours) => expect(seegaNeighbours(cell)).toEqual(neighbours));

test('one piece, then two a turn, until only the centre is free and player 2 moves', () => {
  let now = after(seega.start(), 12);
  expect(now.message).toBe('الوسط بيفضل فاضي في التوزيع.');
  let turns = '';
  // Player 2 takes a cell beside the centre.
  for (const cell of [0, 7, ...Array.from({ length: 25 }, (_, cell) => cell)]) {
    if (now.board[cell] || cell === 12) continue;
    turns += now.player;
    now = after(now, cell);
  }
  expect(turns).toBe('122112211221122112211221');
  expect(now).toMatchObject({ player: 2, toPlace: { 1: 0, 2: 0 }, message: 'الدور على اللاعب 2.' });
  expect(now.board.filter((held) => held === 0)).toHaveLength(1);
  expect(after(seega.start(), 0, 1).message).toBe('حط الطوبة التانية.');
  expect(after(seega.start(), 0, 0).message).toBe('الخانة مش فاضية.');
});

test.each([
  ['an empty cell first', [7], undefined, 'اختار طوبة من طوبك الأول.'],
  ['a piece of the other player', [0, 20], 0, 'دي طوبة الخصم — مش بتتحرك.'],
  ['a cell further away', [0, 2], 0, 'الحركة خطوة واحدة بس، فوق أو تحت أو يمين أو شمال.'],
])('a tap on %s is answered', (_, taps, selected, message) => {
  expect(after(game('1.... ..... ..... ..... 22..1'), ...taps)).toMatchObject({ selected, message, player: 1 });
});

test.each([
  ['a piece that stood trapped before, far from the move', '121.. ..... ..... ..2.. 1...2', [20, 21], [1], ''],
  ['a piece in the centre', '..... ..1.. ..2.. ...1. 2...2', [18, 17], [12], ''],
])('a step takes %s', (_, rows, [from = 0, to = 0], taken) => {
  const next = after(game(rows), from, to);
  const message = 'اللاعب 1 أكل طوبة واحدة. الدور على اللاعب 2.';
  expect(next).toMatchObject({ taken, player: 2, selected: undefined, message });
  for (const cell of taken) expect(next.board[cell]).toBe(0);
});

test('one step takes in a row and in a column at once, and nothing across an edge', () => {
  expect(after(game('..1.. ..2.. 12..1 ..... 2...2'), 14, 13, 20, 21, 13, 12)).toMatchObject({
    taken: [7, 11],
    message: 'اللاعب 1 أكل طوبتين. الدور على اللاعب 2.',
  });
  expect(after(game('1...1 2.... 1.... 2..1. 2...2', 1), 18, 13).taken).toEqual([5]);
  expect(after(game('....1 2.... 1.... 2..1. 2...2', 1), 18, 13).taken).toEqual([]);
});

test.each([
  ['one piece left', '121.. ..... ..... 1.... ....2', [15, 16], 'اللاعب 1 كسب — اللاعب 2 بقى بأقل من طوبتين.'],
  ['no free neighbour', '21.12 1.... ....1 ..... .....', [14, 9], 'اللاعب 1 كسب — اللاعب 2 مفيش عنده حركة.'],
])('a player with %s has lost, and then only a new game answers', (_, rows, taps, message) => {
  const over = after(game(rows), ...taps);
  expect(over).toMatchObject({ result: 1, player: 2, message });
  expect(after(over, 4)).toBe(over);
});

test('a player whose pieces are shut in once all are placed has lost', () => {
  const cells = Array.from({ length: 25 }, (_, cell) => cell).filter((cell) => cell !== 12);
  expect(after(seega.start(), ...cells).result).toBe(1);
});
