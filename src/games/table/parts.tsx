import type { ComponentChildren } from 'preact';
import { type Cell, type Player, piecesOf } from './players';
import type { Again } from './useGame';

/** A piece: light with a star, or dark with a ring. */
export function Man({ dark = false, class: more = '' }: { dark?: boolean; class?: string }) {
  return <span class={`dz-man${dark ? ' is-dark' : ''} ${more}`} aria-hidden="true" />;
}

/** The piece of a player where the first one plays light. */
export const ManOf = ({ player, class: more }: { player: Player; class?: string }) => (
  <Man dark={player === 2} {...(more && { class: more })} />
);

export interface TurnLineProps {
  /** The piece of whoever is to move, or has won. */
  piece?: ComponentChildren;
  won?: boolean;
  /** The game has a message of three lines. */
  isTall?: boolean;
  children: ComponentChildren;
}

/** The lit line above a board: whose turn it is, and what has just happened. */
export function TurnLine({ piece, won = false, isTall = false, children }: TurnLineProps) {
  return (
    <div class={`dz-turn is-lit${isTall ? ' is-tall' : ''}`} role="status">
      {piece}
      <span>{children}</span>
      {won && <span class="dz-won" aria-hidden="true" />}
    </div>
  );
}

/** Counts of both players, side by side. */
export const Score = ({ children }: { children: ComponentChildren }) => <div class="dz-score">{children}</div>;

/** Quiet while a game runs. Whoever ends it with a wrong tap gets it back. */
export const NewGame = ({ isOver, again: { start, takeBack } }: { isOver: boolean; again: Again }) => (
  <>
    <button type="button" class={`dz-btn${isOver ? '' : ' is-quiet'}`} onClick={() => start(isOver)}>
      لعبة جديدة
    </button>
    {takeBack && (
      <button type="button" class="dz-btn is-quiet" onClick={takeBack}>
        رجوع للعبة اللي فاتت
      </button>
    )}
  </>
);

/** What each player has on the board and still in the hand. */
export function PieceCounts({ board, toPlace }: { board: readonly Cell[]; toPlace: Readonly<Record<Player, number>> }) {
  return (
    <Score>
      {([1, 2] as const).map((player) => (
        <p key={player}>
          <ManOf player={player} />
          <span>
            {player === 1 ? 'اللاعب ١: ' : 'اللاعب ٢: '}
            <b>{piecesOf(board, player)}</b> (فاضل {toPlace[player]})
          </span>
        </p>
      ))}
    </Score>
  );
}
