import { counted } from '../../lib/counted';
import { otherPlayer, type Player, type Result } from '../table/players';

export interface Mancala {
  /** Seeds: 0 to 5 are the pits of player 1, 6 is their store; 7 to 12 and 13 belong to player 2. */
  pits: readonly number[];
  player: Player;
  message: string;
  /** Where the seeds of the last turn fell, one after the other. */
  sown: readonly number[];
}

export const mancalaStartPits = (): number[] => [4, 4, 4, 4, 4, 4, 0, 4, 4, 4, 4, 4, 4, 0];

export const storeOf = (player: Player): number => (player === 1 ? 6 : 13);
const isPitOf = (player: Player, cell: number) => (player === 1 ? cell < 6 : cell > 6 && cell < 13);

const isEmpty = (pits: readonly number[], player: Player) =>
  pits.every((seeds, cell) => seeds === 0 || !isPitOf(player, cell));

/** The game is over when one side is empty. Only the stores count. */
export function resultOf({ pits }: Mancala): Result {
  if (!isEmpty(pits, 1) && !isEmpty(pits, 2)) return undefined;
  const [first = 0, second = 0] = [pits[6], pits[13]];
  return first === second ? 'draw' : first > second ? 1 : 2;
}

export const canBePlayed = (game: Mancala, pit: number): boolean =>
  isPitOf(game.player, pit) && (game.pits[pit] ?? 0) > 0 && resultOf(game) === undefined;

/** What the line above the board says. */
export function statusOf(game: Mancala): string {
  const [first = 0, second = 0] = [game.pits[6], game.pits[13]];
  const result = resultOf(game);
  if (result === 'draw') return `خلصت — تعادل ${first}`;
  if (result) {
    const winner = result === 1 ? 'اللاعب ١ كسب' : 'اللاعب ٢ كسب';
    return `خلصت — ${winner} ${Math.max(first, second)} ضد ${Math.min(first, second)}`;
  }
  return game.message || `الدور على اللاعب ${game.player}`;
}

export const mancala = {
  start: (): Mancala => ({ pits: mancalaStartPits(), player: 1, message: '', sown: [] }),

  /** Sows the seeds of a pit. */
  play(game: Mancala, pit: number): Mancala {
    if (!canBePlayed(game, pit)) return game;
    const { player } = game;
    const store = storeOf(player);
    const pits = [...game.pits];
    const sown: number[] = [];
    const add = (cell: number, seeds: number) => {
      pits[cell] = (pits[cell] ?? 0) + seeds;
    };

    let seeds = pits[pit] ?? 0;
    pits[pit] = 0;
    let cell = pit;
    while (seeds > 0) {
      cell = (cell + 1) % 14;
      if (cell === storeOf(otherPlayer(player))) continue;
      add(cell, 1);
      sown.push(cell);
      seeds--;
    }

    if (cell === store) return { pits, player, message: 'آخر حبة في مخزنك — دور تاني!', sown };
    const opposite = 12 - cell;
    const other = otherPlayer(player);
    const facing = pits[opposite] ?? 0;
    let message = '';
    if (isPitOf(player, cell) && pits[cell] === 1 && facing > 0) {
      add(store, facing + 1);
      pits[cell] = pits[opposite] = 0;
      sown.push(store);
      message = `اللاعب ${player} أكل ${counted(facing + 1, 'حبة', 'حبات')}. الدور على اللاعب ${other}.`;
    }
    return { pits, player: other, message, sown };
  },
};
