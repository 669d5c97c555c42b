export type Player = 1 | 2;
/** A place on a board: free, or held by a player. */
export type Cell = 0 | Player;

export const otherPlayer = (player: Player): Player => (player === 1 ? 2 : 1);
export const piecesOf = (board: readonly Cell[], player: Player): number =>
  board.filter((cell) => cell === player).length;

/** How a game stands: still played, won by somebody, or a draw. */
export type Result = Player | 'draw' | undefined;

export const lostWithoutMove = (loser: Player): string =>
  `اللاعب ${otherPlayer(loser)} كسب — اللاعب ${loser} مفيش عنده حركة.`;

/** A piece that went from one place to another. */
export interface Step {
  from: number;
  to: number;
}
