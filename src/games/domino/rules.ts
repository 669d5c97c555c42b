import { type Random, shuffledCopy } from '../../lib/random';
import { otherPlayer, type Player, type Result } from '../table/players';

/** Two halves with their pips. */
export type Tile = readonly [first: number, second: number];
export type End = 'left' | 'right';

export const dominoTiles: readonly Tile[] = Array.from({ length: 7 }, (_, first) =>
  Array.from({ length: 7 - first }, (_, more): Tile => [first, first + more]),
).flat();

export const dominoPips = ([first, second]: Tile): number => first + second;
export const pipsOf = (hand: readonly Tile[]): number => hand.reduce((sum, tile) => sum + dominoPips(tile), 0);

export interface Domino {
  hands: Readonly<Record<Player, readonly Tile[]>>;
  /** The tiles on the table. Each is turned so that its first half faces the left end. */
  line: readonly Tile[];
  stock: readonly Tile[];
  player: Player;
  /** The chosen tile's place in the player's hand. */
  selected: number | undefined;
  /** The player holds the phone, and sees the hand. */
  isShown: boolean;
  message: string;
  result: Result;
  /** Where the last tile was laid. */
  newest?: End;
}

export type DominoAction = { tile: number } | { lay: End } | 'show' | 'draw' | 'pass';

const endOf = (line: readonly Tile[], end: End) => (end === 'left' ? line[0]?.[0] : line[line.length - 1]?.[1]);
const fits = (tile: Tile, line: readonly Tile[], end: End) => tile.some((half) => half === endOf(line, end));

export function canLay({ hands, player, selected, line }: Domino, end: End): boolean {
  const tile = selected === undefined ? undefined : hands[player][selected];
  return tile !== undefined && fits(tile, line, end);
}

const canGoOn = (hand: readonly Tile[], line: readonly Tile[]) =>
  line.length === 0 || hand.some((tile) => fits(tile, line, 'left') || fits(tile, line, 'right'));

/** Nobody has a tile that fits and none is left to draw: whoever holds fewer pips wins. */
function settled(game: Domino): Domino {
  const { hands, line, stock } = game;
  if (game.result || stock.length > 0 || canGoOn([...hands[1], ...hands[2]], line)) return game;
  const [first, second] = [pipsOf(hands[1]), pipsOf(hands[2])];
  if (first === second) return { ...game, result: 'draw', message: `اللعبة اتقفلت والتعادل ${first}` };
  const result = first < second ? 1 : 2;
  const sums = `(${Math.min(first, second)} ضد ${Math.max(first, second)})`;
  const message = `اللعبة اتقفلت — كسب اللاعب ${result === 1 ? '١' : '٢'} بأقل مجموع ${sums}`;
  return { ...game, result, message };
}

/** The phone changes hands. */
const passed = (game: Domino, message: (next: Player) => string): Domino => {
  const player = otherPlayer(game.player);
  return { ...game, player, selected: undefined, isShown: false, message: message(player) };
};

const without = (hand: readonly Tile[], at: number) => hand.filter((_, place) => place !== at);

function tap(game: Domino, at: number): Domino {
  const { hands, player, line } = game;
  const tile = hands[player][at];
  if (!tile) return game;
  if (line.length > 0) return { ...game, selected: at, message: 'اختار تحطها فين: شمال ولا يمين.' };
  const opened: Domino = {
    ...game,
    hands: { ...hands, [player]: without(hands[player], at) },
    line: [tile],
    newest: 'left',
  };
  return passed(opened, (next) => `ابتدينا. الدور على اللاعب ${next === 1 ? '١' : '٢'}.`);
}

function lay(game: Domino, end: End): Domino {
  const { hands, player, line, selected } = game;
  const tile = selected === undefined ? undefined : hands[player][selected];
  if (selected === undefined || !tile || !canLay(game, end)) return game;
  const inner = endOf(line, end);
  const [first, second] = tile;
  const turned: Tile = [second, first];
  const hand = without(hands[player], selected);
  const next: Domino = {
    ...game,
    hands: { ...hands, [player]: hand },
    line: end === 'left' ? [second === inner ? tile : turned, ...line] : [...line, first === inner ? tile : turned],
    selected: undefined,
    newest: end,
  };
  if (hand.length === 0) return { ...next, result: player, message: `خلصت قطع اللاعب ${player} — كسب!` };
  return settled(passed(next, (other) => `الدور على اللاعب ${other}.`));
}

function draw(game: Domino): Domino {
  const { hands, player, stock } = game;
  const [drawn, ...rest] = stock;
  if (!drawn) return pass(game);
  return settled({
    ...game,
    hands: { ...hands, [player]: [...hands[player], drawn] },
    stock: rest,
    message: 'سحبت قطعة. لو مش بتلعب، اضغط «مش بتلعب».',
  });
}

function pass(game: Domino): Domino {
  const { hands, player, line, stock } = game;
  // With nothing left to draw, two players who keep their tiles would pass for ever.
  if (stock.length === 0 && canGoOn(hands[player], line)) return { ...game, message: 'معاك قطعة تنفع. حطها.' };
  return passed(game, (next) => `اتعدّى. الدور على اللاعب ${next}.`);
}

export const domino = {
  start(random: Random): Domino {
    const tiles = shuffledCopy(dominoTiles, random);
    return {
      hands: { 1: tiles.slice(0, 7), 2: tiles.slice(7, 14) },
      line: [],
      stock: tiles.slice(14),
      player: 1,
      selected: undefined,
      isShown: false,
      message: 'الدور على اللاعب ١ — اختار قطعة وحطها.',
      result: undefined,
    };
  },

  play(game: Domino, action: DominoAction): Domino {
    if (game.result) return game;
    if (action === 'show') return { ...game, isShown: true };
    if (!game.isShown) return game;
    if (action === 'draw') return draw(game);
    if (action === 'pass') return pass(game);
    return 'tile' in action ? tap(game, action.tile) : lay(game, action.lay);
  },

  covered: (game: Domino): Domino => ({ ...game, isShown: false }),
};
