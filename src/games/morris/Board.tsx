import { Board, marksOf, Spot } from '../table/Board';
import { GameScreen } from '../table/GameScreen';
import { ManOf, NewGame, PieceCounts, TurnLine } from '../table/parts';
import { useGame } from '../table/useGame';
import { morris, morrisPoints, openPoints } from './rules';

const rules = [
  'كل لاعب معاه ٩ طوبات. في المرحلة الأولى اللاعبين بيحطوهم بالدور على النقط.',
  'تلات طوبات ليك على خط واحد اسمهم طاحونة، وبيهم تشيل طوبة من الخصم.',
  'الطوبة اللي في طاحونة بتفضل مكانها، إلا لو كل طوب اللاعب ده في طواحين.',
  'لما التسعة يتحطوا تبدأ الحركة: الطوبة بتمشي نقطة واحدة على الخط، لمكان فاضي جنبها.',
  'كل طاحونة جديدة بتشيل طوبة من الخصم.',
  'اللي يفضل معاه أقل من ٣ طوبات، أو مش لاقي حركة، بيخسر.',
];

const lines = 'M0 0h6v6H0zM1 1h4v4H1zM2 2h2v2H2zM3 0v2M3 4v2M0 3h2M4 3h2';

const squares = ['المربع الجواني', 'المربع اللي في النص', 'المربع البراني'];

/** Who does not see the lines knows by this which points lie on one of them. */
function whereIs(x: number, y: number): string {
  const reach = Math.max(Math.abs(x - 3), Math.abs(y - 3));
  const [height, side] = [y < 3 ? 'فوق' : y > 3 ? 'تحت' : '', x < 3 ? 'شمال' : x > 3 ? 'يمين' : ''];
  return `${squares[reach - 1]}، ${height && side ? `${height} ${side}` : `${height || side} في النص`}`;
}

export function NineMensMorrisGame() {
  const { game, act, again } = useGame(morris);
  const { board, player, result, last } = game;
  const open = openPoints(game);
  return (
    <GameScreen title="تسع طوب" rules={rules}>
      <TurnLine piece={<ManOf player={result ?? player} />} won={result !== undefined}>
        {game.message}
      </TurnLine>
      <PieceCounts board={board} toPlace={game.toPlace} />
      <Board turn={result ? undefined : player} steps={last} class="is-free">
        <div>
          <svg viewBox="0 0 6 6" stroke-width=".07" aria-hidden="true">
            <path d={lines} />
          </svg>
          {board.map((held, point) => {
            const [x = 0, y = 0] = morrisPoints[point] ?? [];
            return (
              <Spot
                key={point}
                name={`نقطة ${point + 1}`}
                where={whereIs(x, y)}
                holds={held ? `اللاعب ${held}` : undefined}
                isChosen={point === game.selected}
                isOpen={open.includes(point)}
                {...marksOf(last, point)}
                style={{ '--x': (x / 6) * 100, '--y': (y / 6) * 100 }}
                onClick={() => act(point)}
              >
                {held !== 0 && <ManOf player={held} />}
                {game.taken.includes(point) && <ManOf player={player} class="is-gone" />}
              </Spot>
            );
          })}
        </div>
      </Board>
      <NewGame isOver={result !== undefined} again={again} />
    </GameScreen>
  );
}
