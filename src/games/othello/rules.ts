import { type Cell, otherPlayer, type Player, piecesOf, type Result } from '../table/players';

/** 64 places, row by row. Player 1 is black. */
type Board = readonly Cell[];

export interface Othello {
  board: Board;
  player: Player;
  message: string;
  result: Result;
  /** The place of the last disc. */
  last?: number;
}

export const othelloDirections = [
  [-1, -1],
  [-1, 0],
  [-1, 1],
  [0, -1],
  [0, 1],
  [1, -1],
  [1, 0],
  [1, 1],
] as const;

export function othelloStartBoard(): Cell[] {
  const board = Array<Cell>(64).fill(0);
  board[27] = board[36] = 2;
  board[28] = board[35] = 1;
  return board;
}

/** The discs that one direction turns: those between the cell and the player's next disc. */
function trapped(board: Board, cell: number, player: Player, [down, right]: readonly [number, number]): number[] {
  const found: number[] = [];
  let row = Math.floor(cell / 8) + down;
  let column = (cell % 8) + right;
  while (row >= 0 && row < 8 && column >= 0 && column < 8) {
    const at = row * 8 + column;
    if (board[at] === player) return found;
    if (board[at] === 0) return [];
    found.push(at);
    row += down;
    column += right;
  }
  return [];
}

/** The discs that a disc of the player on this cell would turn. Only a cell that turns some may be taken. */
export const othelloFlips = (board: Board, cell: number, player: Player): number[] =>
  board[cell] === 0 ? othelloDirections.flatMap((direction) => trapped(board, cell, player, direction)) : [];

export const openCells = ({ board, player, result }: Othello): number[] =>
  result ? [] : board.flatMap((_, cell) => (othelloFlips(board, cell, player).length > 0 ? cell : []));

export const nameOf = (player: Player): string => (player === 1 ? 'الأسود' : 'الأبيض');

/** Whoever cannot play is passed over; when nobody can, the discs are counted. */
function settled(game: Othello): Othello {
  if (openCells(game).length > 0) return game;
  const other = otherPlayer(game.player);
  if (openCells({ ...game, player: other }).length > 0) {
    const message = `${nameOf(game.player)} مفيش عنده حركة — الدور على ${nameOf(other)}.`;
    return { ...game, player: other, message };
  }
  const black = piecesOf(game.board, 1);
  const white = piecesOf(game.board, 2);
  const result = black === white ? 'draw' : black > white ? 1 : 2;
  const said = result === 'draw' ? 'تعادل' : `${nameOf(result)} كسب`;
  return { ...game, result, message: `خلصت اللعبة — ${said} (${black} ضد ${white})` };
}

export const othello = {
  start: (): Othello => ({ board: othelloStartBoard(), player: 1, message: '', result: undefined }),

  /** A disc on a cell. */
  play(game: Othello, cell: number): Othello {
    const flips = game.result ? [] : othelloFlips(game.board, cell, game.player);
    if (flips.length === 0) return game;
    const board = game.board.map((held, at) => (at === cell || flips.includes(at) ? game.player : held));
    return settled({ ...game, board, player: otherPlayer(game.player), message: '', last: cell });
  },
};
