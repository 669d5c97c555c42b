import { Board, marksOf, Spot } from '../table/Board';
import { GameScreen } from '../table/GameScreen';
import { ManOf, NewGame, PieceCounts, TurnLine } from '../table/parts';
import { useGame } from '../table/useGame';
import { openCells, seega, seegaSize } from './rules';

const rules = [
  'اللوح ٥ في ٥، وكل لاعب معاه ١٢ طوبة. خانة الوسط بتفضل فاضية في التوزيع.',
  'في المرحلة الأولى اللاعبين بيحطوا بالدور: أول دور طوبة واحدة، وبعده كل دور طوبتين.',
  'بعد التوزيع، كل دور بيحرك طوبة خطوة واحدة لخانة فاضية: فوق أو تحت أو يمين أو شمال.',
  'الأكل بيبدأ بعد التوزيع: طوبة الخصم اللي تتحبس بين طوبتين من طوبك، في صف أو عمود، بتتاكل.',
  'لو نفس الحركة حبست أكتر من طوبة، كلهم بيتاكلوا.',
  'اللي يفضل معاه أقل من طوبتين، أو مش لاقي حركة، بيخسر.',
];

export function SeegaGame() {
  const { game, act, again } = useGame(seega);
  const { board, player, result, last } = game;
  const open = openCells(game);
  return (
    <GameScreen title="سيجا" rules={rules}>
      <TurnLine piece={<ManOf player={result ?? player} />} won={result !== undefined} isTall>
        {game.message}
      </TurnLine>
      <PieceCounts board={board} toPlace={game.toPlace} />
      <Board turn={result ? undefined : player} steps={last} class="is-apart" style={{ '--n': seegaSize }}>
        {board.map((held, cell) => (
          <Spot
            key={cell}
            name={`خانة ${cell + 1}`}
            holds={held ? `اللاعب ${held}` : undefined}
            isChosen={cell === game.selected}
            isOpen={open.includes(cell)}
            {...marksOf(last, cell)}
            onClick={() => act(cell)}
          >
            {held !== 0 && <ManOf player={held} />}
            {game.taken.includes(cell) && <ManOf player={player} class="is-gone" />}
          </Spot>
        ))}
      </Board>
      <NewGame isOver={result !== undefined} again={again} />
    </GameScreen>
  );
}
