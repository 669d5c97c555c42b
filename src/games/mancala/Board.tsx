import { counted } from '../../lib/counted';
import { Board } from '../table/Board';
import { GameScreen } from '../table/GameScreen';
import { ManOf, NewGame, TurnLine } from '../table/parts';
import type { Player } from '../table/players';
import { useGame } from '../table/useGame';
import look from './mancala.css?inline';
import { canBePlayed, type Mancala, mancala, resultOf, statusOf, storeOf } from './rules';

const rules = [
  'كل لاعب له ٦ حفر ومخزن.',
  'في دورك بتختار حفرة من حفرك، وتوزع حباتها واحدة واحدة في الحفر اللي بعدها.',
  'التوزيع بيلف على اللوح كله، ومخزن الخصم بس بيتساب من غير حبات.',
  'لو آخر حبة وقعت في مخزنك، بتلعب تاني.',
  'لو آخر حبة وقعت في حفرة فاضية من حفرك، بتاخد الحبات اللي قصادها في مخزنك.',
  'لما حفر لاعب تفضى، اللعبة بتخلص، واللي في مخزنه حبات أكتر بيكسب.',
];

const ofPlayer2 = [12, 11, 10, 9, 8, 7];
const ofPlayer1 = [0, 1, 2, 3, 4, 5];

/** When a seed falls here in the last turn, and when it was the last one. */
function fall({ sown }: Mancala, cell: number) {
  const at = sown.lastIndexOf(cell);
  return { style: at < 0 ? undefined : { '--at': at }, last: at >= 0 && at === sown.length - 1 ? ' is-last' : '' };
}

const seedsText = (seeds: number) => (seeds === 0 ? 'فاضية' : counted(seeds, 'حبة', 'حبات'));

const nameOf = (cell: number) => `حفرة ${(cell % 7) + 1} للاعب ${cell > 6 ? 2 : 1}`;

/** The seeds began to fall behind the pit that was played. */
const lastTurn = ({ sown: [first], pits }: Mancala) =>
  first === undefined ? '' : `اتلعبت ${nameOf((first + 13) % 14)}. مخزن ١: ${pits[6]}، ومخزن ٢: ${pits[13]}.`;

interface CellProps {
  game: Mancala;
  cell: number;
  dark: boolean;
}

/** The seeds lie around their number: as many dots as there are seeds. */
function Pit({ game, cell, dark, onClick }: CellProps & { onClick: () => void }) {
  const seeds = game.pits[cell] ?? 0;
  const { style, last } = fall(game, cell);
  return (
    <button
      type="button"
      class={`dz-pit${dark ? ' is-dark' : ''}${last}`}
      aria-disabled={!canBePlayed(game, cell) || undefined}
      aria-label={`${nameOf(cell)}، ${seedsText(seeds)}`}
      style={style}
      onClick={onClick}
    >
      <svg viewBox="0 0 40 40" aria-hidden="true">
        {seeds > 0 && <circle cx="20" cy="20" r="15.5" pathLength={seeds} transform="rotate(-90 20 20)" />}
      </svg>
      <b key={game.sown.length > 0 ? `${game.sown}` : ''}>{seeds}</b>
    </button>
  );
}

function Store({ game, player }: { game: Mancala; player: Player }) {
  const cell = storeOf(player);
  const { style, last } = fall(game, cell);
  return (
    <p class={`dz-pit${player === 2 ? ' is-dark' : ''}${last}`} style={style}>
      <span>{player === 1 ? 'مخزن ١' : 'مخزن ٢'}</span>
      <b key={`${game.sown}`}>{game.pits[cell]}</b>
    </p>
  );
}

export function MancalaGame() {
  const { game, act, again } = useGame(mancala);
  const result = resultOf(game);
  const winner = result === 'draw' ? undefined : result;
  const row = (cells: readonly number[], dark: boolean) =>
    cells.map((cell) => <Pit key={cell} game={game} cell={cell} dark={dark} onClick={() => act(cell)} />);
  return (
    <GameScreen title="المنقلة" rules={rules}>
      <style>{look}</style>
      <TurnLine piece={<ManOf player={winner ?? game.player} />} won={winner !== undefined}>
        {statusOf(game)}
      </TurnLine>
      {/* The stores stand where the sowing passes them. */}
      <Board turn={result ? undefined : game.player} told={lastTurn(game)} class="is-pits">
        {row(ofPlayer2, true)}
        <Store game={game} player={2} />
        <Store game={game} player={1} />
        {row(ofPlayer1, false)}
      </Board>
      <NewGame isOver={result !== undefined} again={again} />
    </GameScreen>
  );
}
