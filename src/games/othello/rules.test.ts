import { expect, test } from 'vitest';
import type { Cell } from '../table/players';
import { type Othello, openCells, othello, othelloFlips, othelloStartBoard } from './rules';

const with_ = (held: Record<number, Cell>, board: readonly Cell[] = Array<Cell>(64).fill(0)) =>
  board.map((cell, at) => held[at] ?? cell);

test('black begins on one of four cells, and a disc turns what it traps', () => {
  const game = othello.start();
  expect(openCells(game)).toEqual([19, 26, 37, 44]);
  expect(othelloFlips(game.board, 19, 1)).toEqual([27]);
  expect(othelloFlips(game.board, 20, 1)).toEqual([]);
  expect(othelloFlips(game.board, 27, 1)).toEqual([]);
  expect(othello.play(game, 20)).toBe(game);
  expect(othello.play(game, 19)).toMatchObject({ board: with_({ 19: 1, 27: 1 }, game.board), player: 2, message: '' });
});

test('a disc turns several runs, and none that ends at the edge or at an empty cell', () => {
  const board = with_({ 1: 2, 2: 2, 3: 1, 8: 2, 16: 1, 9: 2, 18: 2, 27: 0 });
  expect(othelloFlips(board, 0, 1)).toEqual([1, 2, 8]);
  expect(othelloFlips(with_({ 5: 1, 7: 2 }), 6, 1)).toEqual([]);
});

test('who has no cell is passed over by name, and the other player goes on', () => {
  // White can still be trapped on the left; black has nothing that white could trap.
  const board = with_({ 0: 1, 1: 2, 8: 1, 9: 2, 10: 2 });
  const game: Othello = { board, player: 1, message: '', result: undefined };
  expect(othello.play(game, 2)).toMatchObject({
    player: 1,
    message: 'الأبيض مفيش عنده حركة — الدور على الأسود.',
    result: undefined,
  });
});

test.each<[string, Record<number, Cell>, Othello['result'], string]>([
  ['black has more', { 0: 1, 1: 2 }, 1, 'خلصت اللعبة — الأسود كسب (3 ضد 0)'],
  ['white has more', { 0: 1, 1: 2, 60: 2, 61: 2, 62: 2, 63: 2 }, 2, 'خلصت اللعبة — الأبيض كسب (3 ضد 4)'],
  ['both have the same', { 0: 1, 1: 2, 61: 2, 62: 2, 63: 2 }, 'draw', 'خلصت اللعبة — تعادل (3 ضد 3)'],
])('when nobody can play the discs decide: %s', (_, held, result, message) => {
  const last = othello.play({ board: with_(held), player: 1, message: '', result: undefined }, 2);
  expect(last).toMatchObject({ result, message });
  expect(othello.play(last, 40)).toBe(last);
});

test('a whole game always comes to an end', () => {
  let game = othello.start();
  for (let turn = 0; turn < 60 && !game.result; turn++)
    game = othello.play(game, openCells(game)[turn % 2] ?? openCells(game)[0] ?? -1);
  expect(game.result).toBeDefined();
  expect(othelloStartBoard()).not.toEqual(game.board);
});
