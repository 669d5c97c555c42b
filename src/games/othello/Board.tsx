import { useMemo } from 'preact/hooks';
import { Board, Spot } from '../table/Board';
import { GameScreen } from '../table/GameScreen';
import { Man, NewGame, Score, TurnLine } from '../table/parts';
import { piecesOf } from '../table/players';
import { useGame } from '../table/useGame';
import { nameOf, openCells, othello } from './rules';

const rules = [
  'اللوح ٨ في ٨، وكل لاعب له لون: أسود أو أبيض.',
  'القرص بيتحط على خانة فاضية، بشرط يحبس صف من أقراص الخصم بينه وبين قرص من لونك.',
  'كل الأقراص اللي اتحبست بتتقلب للونك.',
  'لو مفيش حركة تقلب أقراص، الدور بيروح للخصم.',
  'لما اللوح يتملي أو محدش يقدر يلعب، اللي أقراصه أكتر بيكسب.',
];

/** Black begins, so player 1 is dark here. */
const names = { 0: undefined, 1: 'أسود', 2: 'أبيض' };

export function OthelloGame() {
  const { game, act, again } = useGame(othello);
  const { board, player, result, last } = game;
  const open = openCells(game);
  const steps = useMemo(() => (last === undefined ? [] : [{ from: last, to: last }]), [last]);
  const winner = result === 'draw' ? undefined : result;
  return (
    <GameScreen title="أوثيلو (اقلب الطبق)" rules={rules}>
      <TurnLine piece={<Man dark={(winner ?? player) === 1} />} won={winner !== undefined}>
        {game.message || `الدور: ${nameOf(player)}`}
      </TurnLine>
      <Board turn={result ? undefined : player} steps={steps} class="is-apart">
        {board.map((held, cell) => (
          <Spot
            key={cell}
            name={`خانة ${cell + 1}`}
            holds={names[held]}
            isOpen={open.includes(cell)}
            isLast={cell === last}
            onClick={() => act(cell)}
          >
            {held !== 0 && <Man dark={held === 1} />}
          </Spot>
        ))}
      </Board>
      <Score>
        <p>
          <Man dark />
          <span>
            أسود: <b>{piecesOf(board, 1)}</b>
          </span>
        </p>
        <p>
          <Man />
          <span>
            أبيض: <b>{piecesOf(board, 2)}</b>
          </span>
        </p>
      </Score>
      <NewGame isOver={result !== undefined} again={again} />
    </GameScreen>
  );
}
