import { Board, marksOf, Spot } from '../table/Board';
import { GameScreen } from '../table/GameScreen';
import { NewGame, Score, TurnLine } from '../table/parts';
import { useGame } from '../table/useGame';
import look from './chess.css?inline';
import { ChessSet, Figure, nameOf } from './figures';
import { type Colour, chessSquareName, type Piece } from './moves';
import { chess } from './rules';

const rules = [
  'شطرنج كامل لاتنين على موبايل واحد، وكل قطعة بتتحرك بقواعدها المعروفة.',
  'دوسة على قطعة من قطعك بتبين الخانات اللي تقدر تروحها: نقطة على الخانة الفاضية، وحلقة حوالين القطعة اللي تتاكل.',
  'أي حركة تسيب ملكك في كش مش مسموحة.',
  'الكش مات بيكسب. ولو مفيش حركة مسموحة ومفيش كش، يبقى تعادل بالحصار.',
  'التبييت (الكاستلينج) مسموح لو الملك والطابية ما اتحركوش، والخانات بينهم فاضية، والملك مش في كش.',
  'الأكل في المرور (en passant) شغال.',
  'العسكري اللي يوصل لآخر صف بيبقى وزير لوحده.',
];

function Taken({ label, pieces }: { label: string; pieces: readonly Piece[] }) {
  return (
    <p>
      {label}
      {pieces.length === 0 ? (
        <b>—</b>
      ) : (
        <span class="dz-taken">
          {pieces.map((piece, at) => (
            <span key={at}>
              <Figure piece={piece} />
              <span class="dz-unseen">{nameOf(piece)}، </span>
            </span>
          ))}
        </span>
      )}
    </p>
  );
}

const playerOf = (colour: Colour) => (colour === 'w' ? 1 : 2);

export function ChessGame() {
  const { game, act, again } = useGame(chess);
  const { board, side, selected, moves, result, last } = game;
  const targets = moves.flatMap(({ from, to }) => (from === selected ? to : []));
  const shown = result && result !== 'draw' ? result : side;
  return (
    <GameScreen title="شطرنج" rules={rules}>
      <style>{look}</style>
      <ChessSet />
      <TurnLine piece={<Figure piece={{ t: 'k', c: shown }} />} won={shown === result}>
        {game.message}
      </TurnLine>
      <Board turn={result ? undefined : playerOf(side)} steps={last}>
        {board.map((piece, cell) => (
          <Spot
            key={cell}
            name={`خانة ${chessSquareName(cell)}`}
            holds={piece ? nameOf(piece) : undefined}
            isDark={((cell >> 3) + cell) % 2 === 1}
            isChosen={cell === selected}
            isOpen={targets.includes(cell)}
            {...marksOf(last, cell)}
            onClick={() => act(cell)}
          >
            {piece && <Figure piece={piece} />}
          </Spot>
        ))}
      </Board>
      <Score>
        <Taken label="اللي خده الأبيض: " pieces={game.taken.w} />
        <Taken label="اللي خده الأسود: " pieces={game.taken.b} />
      </Score>
      <NewGame isOver={result !== undefined} again={again} />
    </GameScreen>
  );
}
