import { useEffect, useState } from 'preact/hooks';
import type { Random } from '../../lib/random';
import { currentRoutePath } from '../../services/route';
import { isFields, parseJson, session } from '../../services/stores/storage';

/** A game is what it begins with, and what an action makes of it. Both are pure: chance comes in as `random`. */
export interface Rules<Game, Action> {
  /** `last`: the game that stood on the table before. */
  start(random: Random, last?: Game): Game;
  play(game: Game, action: Action, random: Random): Game;
  /** The game as somebody else may find it: with nobody's secrets. */
  covered?(game: Game): Game;
}

interface Table {
  path: string;
  game: unknown;
}

const tableKey = 'kirot-game-table';

/** What stood on the table when the page was loaded anew. Whatever cannot be drawn is not there the next time. */
function tableBefore(): Table | undefined {
  const stored = parseJson(session.get(tableKey));
  session.remove(tableKey);
  return isFields(stored) ? (stored as unknown as Table) : undefined;
}

/**
 * The lock screen takes a page away and brings it back, a phone in need of memory loads it anew: the game waits here. It
 * ends when somebody leaves its page.
 */
let table: Table | undefined;

function clearWhenLeft(): void {
  if (table?.path === currentRoutePath()) return;
  table = undefined;
  session.remove(tableKey);
  removeEventListener('hashchange', clearWhenLeft);
}

function put<Game>(path: string, game: Game): Game {
  table = { path, game };
  addEventListener('hashchange', clearWhenLeft);
  return game;
}

export interface Again<Game = never> {
  /** The new game begins as after the one on the table, or as after `last`. */
  start: (isOver: boolean, last?: Game) => void;
  /** While nobody has played in the new game, the one that was running can go on. */
  takeBack: (() => void) | undefined;
}

export interface Played<Game, Action> {
  game: Game;
  act: (action: Action) => void;
  again: Again<Game>;
}

export function useGame<Game, Action>(rules: Rules<Game, Action>): Played<Game, Action> {
  const [path] = useState(currentRoutePath);
  const onTable = () => (table?.path === path ? (table.game as Game) : undefined);
  const covered = (found: Game) => rules.covered?.(found) ?? found;
  const [game, show] = useState(() => {
    table ??= tableBefore();
    const found = onTable();
    return put(path, found ? covered(found) : rules.start(Math.random));
  });
  useEffect(() => {
    if (table?.game === game) session.set(tableKey, JSON.stringify(table));
  }, [game]);
  const [left, leave] = useState<Game>();
  return {
    game,
    act(action) {
      leave(undefined);
      show((shown) => put(path, rules.play(onTable() ?? shown, action, Math.random)));
    },
    again: {
      start(isOver, last) {
        // Pressed twice, the button still means the game before.
        if (!isOver) leave(left ?? game);
        show((shown) => put(path, rules.start(Math.random, last ?? shown)));
      },
      takeBack:
        left &&
        (() => {
          leave(undefined);
          show(put(path, covered(left)));
        }),
    },
  };
}
