import { expect, test } from 'vitest';
import type { Cell, Player } from '../table/players';
import { isInMorrisMill, type Morris, morris, morrisAdjacency, morrisMills, morrisPoints } from './rules';

const boardOf = (first: number[], second: number[]) =>
  Array.from({ length: 24 }, (_, at): Cell => (first.includes(at) ? 1 : second.includes(at) ? 2 : 0));
/** Everything is placed. */
const game = (first: number[], second: number[], player: Player = 1): Morris => ({
  ...morris.start(),
  board: boardOf(first, second),
  toPlace: { 1: 0, 2: 0 },
  player,
});
const after = (from: Morris, ...taps: number[]) => taps.reduce(morris.play, from);

test('the board has three rings that are joined at the middles of their sides', () => {
  expect([0, 1, 3, 7, 8, 14, 16, 21].map((at) => morrisPoints[at])).toEqual([
    [0, 0],
    [0, 3],
    [3, 6],
    [3, 0],
    [1, 1],
    [5, 1],
    [2, 2],
    [4, 3],
  ]);
  const lists = { 0: [1, 7], 1: [0, 2, 9], 9: [8, 10, 1, 17], 15: [14, 8, 7, 23], 23: [22, 16, 15], 20: [19, 21] };
  for (const [point, neighbours] of Object.entries(lists)) {
    expect([...(morrisAdjacency[Number(point)] ?? [])].sort()).toEqual([...neighbours].sort());
  }
  expect(morrisMills).toHaveLength(16);
  expect(morrisMills.filter((mill) => mill.includes(9))).toEqual([
    [8, 9, 10],
    [1, 9, 17],
  ]);
  expect(isInMorrisMill(boardOf([0, 1, 2], []), 1, 1)).toBe(true);
  expect(isInMorrisMill(boardOf([0, 1], [2]), 1, 1)).toBe(false);
});

test('a mill lets its maker take a piece that stands in none, and keeps the turn until then', () => {
  const mill = after(morris.start(), 0, 8, 1, 9, 2);
  expect(mill).toMatchObject({ player: 1, isRemoving: true, message: 'عملت طاحونة! اختار طوبة من الخصم تشيلها.' });
  expect(after(mill, 5)).toMatchObject({ isRemoving: true, message: 'اختار طوبة من طوب الخصم.' });
  const taken = after(mill, 8);
  expect(taken).toMatchObject({ player: 2, isRemoving: false, message: 'اتشالت. الدور على اللاعب 2.' });
  expect(taken.board[8]).toBe(0);
});

test('a piece in a mill is safe while another stands outside', () => {
  const removing = { ...game([0, 1, 2], [8, 9, 10, 20]), isRemoving: true };
  expect(after(removing, 8).message).toBe('الطوبة دي في طاحونة — اختار واحدة برّا الطاحونة.');
  expect(after(removing, 20).board[20]).toBe(0);
  const all = { ...game([0, 1, 2], [8, 9, 10]), isRemoving: true };
  expect(after(all, 8)).toMatchObject({ result: 1, message: 'اللاعب 1 كسب — الخصم بقى بأقل من ٣ طوب.' });
});

test('the placing ends after 18 pieces, and player 1 moves first', () => {
  const placed = after(morris.start(), 0, 1, 2, 3, 4, 5, 6, 7, 9, 8, 11, 10, 13, 12, 15, 14, 16, 17);
  expect(placed).toMatchObject({ toPlace: { 1: 0, 2: 0 }, player: 1, selected: undefined });
  expect(after(morris.start(), 0, 0).message).toBe('المكان مش فاضي.');
});

test.each([
  ['an empty point first', [5], undefined, 'اختار طوبة من طوبك.'],
  ['an own piece', [0], 0, 'اختار مكان فاضي جنبها.'],
  ['another own piece', [0, 4], 4, 'اختار مكان فاضي جنبها.'],
  ['a piece of the other player', [0, 8], 0, 'اختار طوبة من طوبك.'],
  ['the corner of another ring, also with three pieces left', [0, 16], 0, 'الحركة خطوة واحدة على الخطوط بس.'],
])('in the moving phase a tap on %s is answered', (_, taps, selected, message) => {
  expect(after(game([0, 4, 11], [8, 12, 14]), ...taps)).toMatchObject({ selected, message, player: 1 });
});

test('a step along a line passes the turn, and a piece that comes back closes its mill again', () => {
  const out = after(game([0, 1, 2, 20], [12, 13, 10, 22]), 2, 3);
  expect(out).toMatchObject({
    player: 2,
    selected: undefined,
    message: 'الدور على اللاعب 2.',
    last: [{ from: 2, to: 3 }],
  });
  expect(after(out, 13, 21, 3, 2).isRemoving).toBe(true);
});

test('a mill takes nothing from an empty hand of pieces', () => {
  const board = boardOf([0, 1], []);
  expect(after({ ...morris.start(), board }, 2)).toMatchObject({ isRemoving: false, player: 2 });
});

test('a player whose pieces are all shut in has lost, and then only a new game answers', () => {
  const over = after(game([0, 2, 4], [1, 7, 3, 13], 2), 13, 5);
  expect(over).toMatchObject({ result: 2, message: 'اللاعب 2 كسب — اللاعب 1 مفيش عنده حركة.' });
  expect(after(over, 0)).toBe(over);
});
