import { expect, test } from 'vitest';
import {
  chessPseudoMoves,
  chessSquareName,
  chessStartBoard,
  findKing,
  isSquareAttacked,
  type Kind,
  type Piece,
} from './moves';
import { type Chess, chess, gameFrom, legalMoves, type Position, positionAfter } from './rules';

const cellOf = (name: string) => (8 - Number(name[1])) * 8 + 'abcdefgh'.indexOf(name[0] ?? '');

/** A position as chess players write it. */
function read(text: string): Position {
  const [rows = '', side, rights = '', passant = '-'] = text.split(' ');
  const board = Array.from(rows.replace(/\//g, '').replace(/\d/g, (count) => '.'.repeat(Number(count)))).map(
    (letter): Piece | null =>
      letter === '.' ? null : { t: letter.toLowerCase() as Kind, c: letter < 'a' ? 'w' : 'b' },
  );
  const has = (letter: string) => rights.includes(letter);
  return {
    board,
    side: side === 'b' ? 'b' : 'w',
    passant: passant === '-' ? null : cellOf(passant),
    rights: { wk: has('K'), wq: has('Q'), bk: has('k'), bq: has('q') },
  };
}

const game = (text: string) => gameFrom(read(text), '');
/** Taps on the named squares, one after the other. */
const after = (from: Chess, taps: string) =>
  taps.split(' ').reduce((now, square) => chess.play(now, cellOf(square)), from);
const movesFrom = (position: Position, from: string) =>
  legalMoves(position)
    .filter((move) => move.from === cellOf(from))
    .map(({ to }) => chessSquareName(to))
    .sort();

function count(position: Position, depth: number): number {
  const moves = legalMoves(position);
  if (depth === 1) return moves.length;
  return moves.reduce((sum, move) => sum + count(positionAfter(position, move), depth - 1), 0);
}

// The numbers are published for everybody who writes the rules of chess.
test.each([
  ['rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq -', [20, 400, 8902, 197_281]],
  ['r3k2r/p1ppqpb1/bn2pnp1/3PN3/1p2P3/2N2Q1p/PPPBBPPP/R3K2R w KQkq -', [48, 2039, 97_862]],
  ['8/2p5/3p4/KP5r/1R3p1k/8/4P1P1/8 w - -', [14, 191, 2812, 43_238]],
])('%s has as many moves as the world counts', (text, counts) => {
  expect(counts.map((_, at) => count(read(text), at + 1))).toEqual(counts);
});

test('squares have their names, and only what stands there attacks', () => {
  expect([0, 60, 63].map(chessSquareName)).toEqual(['a8', 'e1', 'h1']);
  expect(findKing(chessStartBoard(), 'w')).toBe(60);
  expect(findKing([], 'w')).toBe(-1);
  expect(chessPseudoMoves(chessStartBoard(), 30, null)).toEqual([]);
  const { board } = read('8/8/8/8/8/8/6p1/4K3 w - -');
  expect([61, 62, 63].map((cell) => isSquareAttacked(board, cell, 'b'))).toEqual([true, false, true]);
});

test.each([
  ['r3k2r/8/8/8/8/8/8/R3K2R w KQkq -', ['c1', 'd1', 'd2', 'e2', 'f1', 'f2', 'g1'], 'both ways are free'],
  ['4k3/8/8/8/8/8/8/R3K2R w Q -', ['c1', 'd1', 'd2', 'e2', 'f1', 'f2'], 'the right of a side is gone'],
  ['1r2k3/8/8/8/8/8/8/R3K3 w Q -', ['c1', 'd1', 'd2', 'e2', 'f1', 'f2'], 'only the knight’s square is attacked'],
  ['3rk3/8/8/8/8/8/8/R3K3 w Q -', ['e2', 'f1', 'f2'], 'the king would pass an attacked square'],
  ['4k3/8/8/8/8/8/8/RN2K3 w Q -', ['d1', 'd2', 'e2', 'f1', 'f2'], 'a piece stands between'],
  ['4k3/4r3/8/8/8/8/8/R3K2R w KQ -', ['d1', 'd2', 'f1', 'f2'], 'the king is in check'],
])('castling in %s: %s (%s)', (text, targets) => expect(movesFrom(read(text), 'e1')).toEqual(targets));

test('a castling brings the rook along, and a rook taken in its corner ends the right', () => {
  const castled = after(game('r3k2r/8/8/8/8/8/8/R3K2R w KQkq -'), 'e1 c1');
  expect(castled.board[cellOf('d1')]).toEqual({ t: 'r', c: 'w' });
  expect(castled.board[cellOf('a1')]).toBeNull();
  expect(castled.last).toHaveLength(2);
  const taken = after(game('r3k2r/8/8/8/8/8/8/R3K2R w KQkq -'), 'a1 a8');
  expect(taken.rights).toEqual({ wk: true, wq: false, bk: true, bq: false });
});

test('a pawn that passed by can be taken on the very next move only', () => {
  const passed = after(game('4k3/3p4/8/4P3/8/8/8/4K3 b - -'), 'd7 d5');
  expect(movesFrom(passed, 'e5')).toEqual(['d6', 'e6']);
  const taken = after(passed, 'e5 d6');
  expect(taken.board[cellOf('d5')]).toBeNull();
  expect(taken.taken.w).toEqual([{ t: 'p', c: 'b' }]);
  expect(movesFrom(after(passed, 'e1 e2 e8 e7'), 'e5')).toEqual(['e6']);
});

test('a pawn on the last row is a queen at once, and what stood there is taken', () => {
  const crowned = after(game('3r4/4P3/8/8/8/8/k7/4K3 w - -'), 'e7 d8');
  expect(crowned.board[cellOf('d8')]).toEqual({ t: 'q', c: 'w' });
  expect(crowned.taken.w).toEqual([{ t: 'r', c: 'b' }]);
});

test('taps choose a piece and a square', () => {
  const begun = chess.start(undefined);
  expect(after(begun, 'e2')).toMatchObject({ selected: 52, message: 'اختار الخانة اللي عايز تروحها.' });
  expect(after(begun, 'e2 e5')).toMatchObject({ selected: undefined, message: 'اختار قطعة من قطعك.' });
  expect(after(begun, 'e2 d2 d4')).toMatchObject({ side: 'b', message: 'الدور على الأسود.' });
  const checked = after(begun, 'e2 e4 f7 f6 d1 h5');
  expect(checked.message).toBe('كش! الدور على الأسود.');
  expect(after(checked, 'b8').message).toBe('كش! اختار الخانة اللي عايز تروحها.');
  expect(after(checked, 'b8 c6').message).toBe('كش! اختار قطعة من قطعك.');
});

test('mate and a shut-in king end the game', () => {
  const mate = after(chess.start(undefined), 'f2 f3 e7 e5 g2 g4 d8 h4');
  expect(mate).toMatchObject({ result: 'b', message: 'كش مات — الأسود كسب!' });
  expect(after(mate, 'e1')).toBe(mate);
  expect(after(game('k7/8/1K6/8/8/8/8/2Q5 w - -'), 'c1 c7')).toMatchObject({
    result: 'draw',
    message: 'تعادل بالحصار — مفيش حركة للخصم.',
  });
});
