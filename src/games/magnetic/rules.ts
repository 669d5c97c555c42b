import { counted } from '../../lib/counted';
import type { Random } from '../../lib/random';
import { otherPlayer, type Player } from '../table/players';

/** A point of the arena, in hundredths of its box. */
export interface Point {
  x: number;
  y: number;
}

export interface Magnet extends Point {
  id: number;
  /** 1 is red, -1 blue. */
  pole: 1 | -1;
}

export interface Magnetic {
  /** How many pieces each player still has to drop. */
  hands: Readonly<Record<Player, number>>;
  magnets: readonly Magnet[];
  player: Player;
  /** The poles are hidden. */
  isHard: boolean;
  message: string;
  result: Player | undefined;
  /** The id of the piece dropped last. */
  last: number;
  /** The pieces that have just stuck together and left. */
  stuck: readonly Magnet[];
}

const centre: Point = { x: 50, y: 50 };
const playRadius = 46;
const leastSpacing = 4.5;
export const magnetAttractDistance = 11;

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

/** The new piece with all that hangs on it, each on one of the opposite pole. */
function clusterOf(dropped: Magnet, magnets: readonly Magnet[]): Magnet[] {
  const cluster = [dropped];
  // The list grows while it is read.
  for (const member of cluster) {
    for (const magnet of magnets) {
      const sticks = magnet.pole !== member.pole && distance(magnet, member) < magnetAttractDistance;
      if (sticks && !cluster.includes(magnet)) cluster.push(magnet);
    }
  }
  return cluster;
}

const start = (isHard = false): Magnetic => ({
  hands: { 1: 10, 2: 10 },
  magnets: [],
  player: 1,
  isHard,
  message: '',
  result: undefined,
  last: 0,
  stuck: [],
});

export const magnetic = {
  start: (_: Random, last?: Magnetic) => start(last?.isHard),

  /** A piece dropped at a point. */
  play(game: Magnetic, point: Point, random: Random): Magnetic {
    const { player, magnets, hands } = game;
    if (game.result) return game;
    if (distance(point, centre) > playRadius) return { ...game, message: 'حط القطعة جوه الدايرة.', stuck: [] };
    if (magnets.some((magnet) => distance(magnet, point) < leastSpacing)) {
      return { ...game, message: 'في قطعة هنا خلاص — اختار مكان تاني.', stuck: [] };
    }

    const id = game.last + 1;
    const dropped: Magnet = { id, x: point.x, y: point.y, pole: random() < 0.5 ? 1 : -1 };
    const cluster = clusterOf(dropped, magnets);
    const other = otherPlayer(player);
    if (cluster.length > 1) {
      return {
        ...game,
        hands: { ...hands, [player]: hands[player] + cluster.length },
        magnets: magnets.filter((magnet) => !cluster.includes(magnet)),
        player: other,
        message: `اتعلقوا! ${counted(cluster.length, 'قطعة', 'قطع')} رجعوا للاعب ${player}. الدور على اللاعب ${other}.`,
        last: id,
        stuck: cluster,
      };
    }
    const left = hands[player] - 1;
    const next = { ...game, hands: { ...hands, [player]: left }, magnets: [...magnets, dropped], last: id, stuck: [] };
    if (left === 0) return { ...next, result: player, message: `اللاعب ${player} خلّص قطعه — كسب!` };
    return { ...next, player: other, message: `ثبتت. الدور على اللاعب ${other}.` };
  },
};
