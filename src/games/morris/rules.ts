import { type Cell, lostWithoutMove, otherPlayer, type Player, piecesOf, type Step } from '../table/players';

/** Three rings of eight points. Each begins at its top left corner and runs down its left side first. */
type Board = readonly Cell[];

const walk = [
  [-1, -1],
  [-1, 0],
  [-1, 1],
  [0, 1],
  [1, 1],
  [1, 0],
  [1, -1],
  [0, -1],
] as const;

/** Places on a grid from 0 to 6. */
export const morrisPoints: readonly (readonly [x: number, y: number])[] = [3, 2, 1].flatMap((reach) =>
  walk.map(([x, y]) => [3 + x * reach, 3 + y * reach] as const),
);

const rings = [0, 8, 16];
/** The middles of the sides, joined from ring to ring. */
const spokes = [1, 3, 5, 7];

export const morrisAdjacency: readonly (readonly number[])[] = (() => {
  const joined: number[][] = morrisPoints.map(() => []);
  const join = (a: number, b: number) => {
    joined[a]?.push(b);
    joined[b]?.push(a);
  };
  for (const ring of rings) for (let at = 0; at < 8; at++) join(ring + at, ring + ((at + 1) % 8));
  for (const ring of [0, 8]) for (const middle of spokes) join(ring + middle, ring + middle + 8);
  return joined;
})();

export const morrisMills: readonly (readonly number[])[] = [
  ...rings.flatMap((ring) => [0, 2, 4, 6].map((side) => [ring + side, ring + side + 1, ring + ((side + 2) % 8)])),
  ...spokes.map((middle) => [middle, middle + 8, middle + 16]),
];

export const isInMorrisMill = (board: Board, point: number, colour: Player): boolean =>
  morrisMills.some((mill) => mill.includes(point) && mill.every((at) => board[at] === colour));

export interface Morris {
  board: Board;
  /** Pieces that are not on the board yet. */
  toPlace: Readonly<Record<Player, number>>;
  player: Player;
  selected: number | undefined;
  /** The player has closed a mill and takes a piece. */
  isRemoving: boolean;
  message: string;
  result: Player | undefined;
  last: readonly Step[];
  /** The piece that has just been taken. */
  taken: readonly number[];
}

const hasPlaced = ({ toPlace }: Pick<Morris, 'toPlace'>) => toPlace[1] === 0 && toPlace[2] === 0;

/** A piece may be taken that stands in no mill, or any piece when all of them do. */
function mayBeTaken({ board, player }: Morris, point: number): boolean {
  const other = otherPlayer(player);
  const isFree = (at: number) => board[at] === other && !isInMorrisMill(board, at, other);
  return board[point] === other && (isFree(point) || !board.some((_, at) => isFree(at)));
}

const freeBeside = (board: Board, point: number) =>
  (morrisAdjacency[point] ?? []).filter((neighbour) => board[neighbour] === 0);

/** Where a tap makes sense now. */
export function openPoints(game: Morris): number[] {
  const { board, selected, isRemoving } = game;
  if (isRemoving) return board.flatMap((_, point) => (mayBeTaken(game, point) ? point : []));
  return selected === undefined ? [] : freeBeside(board, selected);
}

/** The player has placed everything, and no piece has a free neighbour. */
const isStuck = ({ board, player, toPlace }: Morris): boolean =>
  toPlace[player] === 0 && !board.some((held, point) => held === player && freeBeside(board, point).length > 0);

const say = (game: Morris, message: string): Morris => ({ ...game, message, taken: [] });

/** The turn passes. Whoever has too few pieces or cannot move has lost. */
function passed(game: Morris, before = ''): Morris {
  const player = otherPlayer(game.player);
  const next = { ...game, player, selected: undefined, isRemoving: false };
  const short = hasPlaced(game) ? ([1, 2] as const).find((one) => piecesOf(game.board, one) < 3) : undefined;
  if (short) {
    const winner = otherPlayer(short);
    const why = game.isRemoving ? 'الخصم بقى بأقل من ٣ طوب' : `اللاعب ${short} بقى عنده أقل من ٣ طوب`;
    return { ...next, result: winner, message: `اللاعب ${winner} كسب — ${why}.` };
  }
  if (isStuck(next)) return { ...next, result: game.player, message: lostWithoutMove(player) };
  return { ...next, message: `${before}الدور على اللاعب ${player}.` };
}

function remove(game: Morris, point: number): Morris {
  const { board, player } = game;
  const other = otherPlayer(player);
  if (board[point] !== other) return say(game, 'اختار طوبة من طوب الخصم.');
  if (!mayBeTaken(game, point)) return say(game, 'الطوبة دي في طاحونة — اختار واحدة برّا الطاحونة.');
  return passed({ ...game, board: board.map((held, at) => (at === point ? 0 : held)), taken: [point] }, 'اتشالت. ');
}

/** After a piece came to a point. */
function finished(game: Morris, point: number): Morris {
  const { board, player } = game;
  const next = { ...game, taken: [] };
  if (!isInMorrisMill(board, point, player) || piecesOf(board, otherPlayer(player)) === 0) return passed(next);
  return {
    ...next,
    selected: undefined,
    isRemoving: true,
    message: 'عملت طاحونة! اختار طوبة من الخصم تشيلها.',
  };
}

function place(game: Morris, point: number): Morris {
  const { board, player, toPlace } = game;
  if (board[point] !== 0) return say(game, 'المكان مش فاضي.');
  const next = {
    ...game,
    board: board.map((held, at) => (at === point ? player : held)),
    toPlace: { ...toPlace, [player]: toPlace[player] - 1 },
    last: [{ from: point, to: point }],
  };
  return finished(next, point);
}

function move(game: Morris, point: number): Morris {
  const { board, player, selected } = game;
  if (board[point] === player) {
    return { ...say(game, 'اختار مكان فاضي جنبها.'), selected: point };
  }
  if (selected === undefined || board[point] !== 0) return say(game, 'اختار طوبة من طوبك.');
  if (!morrisAdjacency[selected]?.includes(point)) return say(game, 'الحركة خطوة واحدة على الخطوط بس.');
  const moved = board.map((held, at) => (at === point ? player : at === selected ? 0 : held));
  return finished({ ...game, board: moved, last: [{ from: selected, to: point }] }, point);
}

export const morris = {
  start: (): Morris => ({
    board: Array<Cell>(24).fill(0),
    toPlace: { 1: 9, 2: 9 },
    player: 1,
    selected: undefined,
    isRemoving: false,
    message: 'المرحلة الأولى: كل واحد بيحط ٩ طوب.',
    result: undefined,
    last: [],
    taken: [],
  }),

  /** A tap on a point. */
  play(game: Morris, point: number): Morris {
    if (game.result) return game;
    if (game.isRemoving) return remove(game, point);
    return game.toPlace[game.player] > 0 ? place(game, point) : move(game, point);
  },
};
