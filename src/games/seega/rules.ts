import { counted } from '../../lib/counted';
import { type Cell, lostWithoutMove, otherPlayer, type Player, piecesOf, type Step } from '../table/players';

export const seegaSize = 5;
const centre = 12;

export interface Seega {
  /** 25 cells, row by row. */
  board: readonly Cell[];
  /** Pieces that are not on the board yet. */
  toPlace: Readonly<Record<Player, number>>;
  /** How many the player has placed in this turn. */
  placed: number;
  player: Player;
  selected: number | undefined;
  message: string;
  result: Player | undefined;
  last: readonly Step[];
  /** The pieces that have just been taken. */
  taken: readonly number[];
}

/** Above, below, left and right, where there is such a cell. */
export function seegaNeighbours(cell: number): number[] {
  const row = Math.floor(cell / seegaSize);
  const column = cell % seegaSize;
  return [
    ...(row > 0 ? [cell - seegaSize] : []),
    ...(row < seegaSize - 1 ? [cell + seegaSize] : []),
    ...(column > 0 ? [cell - 1] : []),
    ...(column < seegaSize - 1 ? [cell + 1] : []),
  ];
}

const isPlacing = ({ toPlace }: Seega) => toPlace[1] > 0 || toPlace[2] > 0;
const freeBeside = (board: readonly Cell[], cell: number) =>
  seegaNeighbours(cell).filter((neighbour) => board[neighbour] === 0);

/** Where the selected piece may go. */
export const openCells = ({ board, selected }: Seega): number[] =>
  selected === undefined ? [] : freeBeside(board, selected);

/** Every piece is placed, and none of the player's has a free neighbour. */
const isStuck = (game: Seega): boolean =>
  !isPlacing(game) && !game.board.some((held, cell) => held === game.player && freeBeside(game.board, cell).length > 0);

/** All pieces that stand between two of the player's, also those that stood there before. */
function trappedBy(board: readonly Cell[], player: Player): number[] {
  const holds = (...cells: number[]) => cells.every((cell) => board[cell] === player);
  return board.flatMap((held, cell) => {
    if (held !== otherPlayer(player)) return [];
    const column = cell % seegaSize;
    const acrossRow = column > 0 && column < seegaSize - 1 && holds(cell - 1, cell + 1);
    return acrossRow || holds(cell - seegaSize, cell + seegaSize) ? cell : [];
  });
}

const say = (game: Seega, message: string): Seega => ({ ...game, message, taken: [] });

/** The turn passes. Whoever cannot move has lost. */
function passed(game: Seega, before = ''): Seega {
  const player = otherPlayer(game.player);
  const next = { ...game, player, placed: 0, selected: undefined };
  if (isStuck(next)) return { ...next, result: game.player, message: lostWithoutMove(player) };
  return { ...next, message: `${before}الدور على اللاعب ${player}.` };
}

function place(game: Seega, cell: number): Seega {
  const { board, player, toPlace } = game;
  if (board[cell] !== 0) return say(game, 'الخانة مش فاضية.');
  if (cell === centre) return say(game, 'الوسط بيفضل فاضي في التوزيع.');
  const quota = board.some((held) => held !== 0) ? 2 : 1;
  const left = toPlace[player] - 1;
  const placed = game.placed + 1;
  const next = {
    ...game,
    board: board.map((held, at) => (at === cell ? player : held)),
    toPlace: { ...toPlace, [player]: left },
    last: [{ from: cell, to: cell }],
  };
  if (left > 0 && placed < quota) return { ...next, placed, message: 'حط الطوبة التانية.' };
  return passed(next);
}

function step(game: Seega, from: number, to: number): Seega {
  const { player } = game;
  const other = otherPlayer(player);
  const moved = game.board.map((held, at) => (at === to ? player : at === from ? 0 : held));
  const taken = trappedBy(moved, player);
  const board = moved.map((held, at) => (taken.includes(at) ? 0 : held));
  const next = { ...game, board, last: [{ from, to }], taken };
  if (piecesOf(board, other) <= 1) {
    return { ...passed(next), result: player, message: `اللاعب ${player} كسب — اللاعب ${other} بقى بأقل من طوبتين.` };
  }
  return passed(next, taken.length > 0 ? `اللاعب ${player} أكل ${counted(taken.length, 'طوبة', 'طوبات')}. ` : '');
}

function move(game: Seega, cell: number): Seega {
  const { board, player, selected } = game;
  if (board[cell] === player) return { ...say(game, 'اختار خانة فاضية جنب الطوبة.'), selected: cell };
  if (board[cell] !== 0) return say(game, 'دي طوبة الخصم — مش بتتحرك.');
  if (selected === undefined) return say(game, 'اختار طوبة من طوبك الأول.');
  if (!seegaNeighbours(selected).includes(cell)) {
    return say(game, 'الحركة خطوة واحدة بس، فوق أو تحت أو يمين أو شمال.');
  }
  return step(game, selected, cell);
}

export const seega = {
  start: (): Seega => ({
    board: Array<Cell>(seegaSize * seegaSize).fill(0),
    toPlace: { 1: 12, 2: 12 },
    placed: 0,
    player: 1,
    selected: undefined,
    message: 'التوزيع: كل دور بتحط طوبتين (أول دور طوبة واحدة)، والوسط بيفضل فاضي.',
    result: undefined,
    last: [],
    taken: [],
  }),

  /** A tap on a cell. */
  play(game: Seega, cell: number): Seega {
    if (game.result) return game;
    return isPlacing(game) ? place(game, cell) : move(game, cell);
  },
};
