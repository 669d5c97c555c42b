import type { Step } from '../table/players';
import {
  type Board,
  type Colour,
  chessLegalMoves,
  chessStartBoard,
  findKing,
  isSquareAttacked,
  type Move,
  moved,
  otherColour,
  type Piece,
  type Rights,
} from './moves';

export interface Position {
  board: Board;
  side: Colour;
  /** The cell that a pawn has just passed over with its double step. */
  passant: number | null;
  rights: Rights;
}

export interface Chess extends Position {
  /** The legal moves of the side to move. */
  moves: readonly Move[];
  selected: number | undefined;
  message: string;
  /** What each side has taken. */
  taken: Readonly<Record<Colour, readonly Piece[]>>;
  result: Colour | 'draw' | undefined;
  last: readonly Step[];
}

/** The right of a corner ends when a piece leaves it or comes to it. */
const corners: Readonly<Record<number, keyof Rights>> = { 63: 'wk', 56: 'wq', 7: 'bk', 0: 'bq' };

function rightsAfter({ board, rights }: Position, { from, to }: Move): Rights {
  const left = { ...rights };
  const piece = board[from];
  if (piece?.t === 'k') left[`${piece.c}k`] = left[`${piece.c}q`] = false;
  for (const cell of [from, to]) {
    const corner = corners[cell];
    if (corner) left[corner] = false;
  }
  return left;
}

/** The position after a legal move, and what was taken. */
export function positionAfter(position: Position, move: Move): Position & { gone: readonly Piece[] } {
  const { board, taken } = moved(position.board, move, position.passant);
  const isDouble = position.board[move.from]?.t === 'p' && Math.abs(move.to - move.from) === 16;
  return {
    board,
    side: otherColour(position.side),
    passant: isDouble ? (move.from + move.to) / 2 : null,
    rights: rightsAfter(position, move),
    gone: taken,
  };
}

export const legalMoves = ({ board, side, passant, rights }: Position): Move[] =>
  chessLegalMoves(board, side, passant, rights);

const isInCheck = ({ board, side }: Position): boolean =>
  isSquareAttacked(board, findKing(board, side), otherColour(side));

const nameOf = (colour: Colour) => (colour === 'w' ? 'الأبيض' : 'الأسود');

/** A check is said as long as it stands: it is why most pieces have no move. */
const told = (position: Position, message: string) => `${isInCheck(position) ? 'كش! ' : ''}${message}`;

function outcome(position: Position, moves: readonly Move[]): Pick<Chess, 'message' | 'result'> {
  if (moves.length > 0) {
    return { message: told(position, `الدور على ${nameOf(position.side)}.`), result: undefined };
  }
  if (!isInCheck(position)) return { message: 'تعادل بالحصار — مفيش حركة للخصم.', result: 'draw' };
  const winner = otherColour(position.side);
  return { message: `كش مات — ${nameOf(winner)} كسب!`, result: winner };
}

const rookStep = ({ to, castle }: Move): Step[] =>
  castle ? [castle === 'K' ? { from: to + 1, to: to - 1 } : { from: to - 2, to: to + 1 }] : [];

function playMove(game: Chess, move: Move): Chess {
  const { gone, ...position } = positionAfter(game, move);
  const moves = legalMoves(position);
  return {
    ...position,
    ...outcome(position, moves),
    moves,
    selected: undefined,
    taken: { ...game.taken, [game.side]: [...game.taken[game.side], ...gone] },
    last: [{ from: move.from, to: move.to }, ...rookStep(move)],
  };
}

const startPosition: Position = {
  board: chessStartBoard(),
  side: 'w',
  passant: null,
  rights: { wk: true, wq: true, bk: true, bq: true },
};

/** A game that goes on from a position. */
export const gameFrom = (position: Position, message: string): Chess => ({
  ...position,
  moves: legalMoves(position),
  selected: undefined,
  message,
  taken: { w: [], b: [] },
  result: undefined,
  last: [],
});

export const chess = {
  start: (_: unknown, last?: Chess): Chess =>
    gameFrom(
      startPosition,
      last ? 'الدور على الأبيض.' : 'الدور على الأبيض. اختار قطعة وبعدين الخانة اللي عايز تروحها.',
    ),

  /** A tap on a cell. */
  play(game: Chess, cell: number): Chess {
    if (game.result) return game;
    const move = game.moves.find(({ from, to }) => from === game.selected && to === cell);
    if (move) return playMove(game, move);
    return game.board[cell]?.c === game.side
      ? { ...game, selected: cell, message: told(game, 'اختار الخانة اللي عايز تروحها.') }
      : { ...game, selected: undefined, message: told(game, 'اختار قطعة من قطعك.') };
  },
};
