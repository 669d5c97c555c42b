import { GameScreen } from '../table/GameScreen';
import { Man, ManOf, NewGame, Score, TurnLine } from '../table/parts';
import { useGame } from '../table/useGame';
import { useIsHasty } from '../table/useIsHasty';
import look from './magnetic.css?inline';
import { type Magnet, magnetic, type Point } from './rules';

const rules = [
  'كل لاعب معاه ١٠ قطع. الدايرة هي الساحة، والحبل حدودها.',
  'كل دور بيتحط قطعة واحدة جوه الدايرة، بعيد عن الحبل وعن أي قطعة تانية.',
  'كل قطعة لها قطب، أحمر أو أزرق، باين في النقطة اللي عليها.',
  'القطعة اللي تتحط قريب من قطب مختلف بتتشد وتلزق. وكل اللي لزقوا بيرجعوا لإيد اللي حطها، ودي الغرامة.',
  'أول لاعب قطعه تخلص بيكسب.',
  'في الوضع الصعب الأقطاب مستخبية، فمحدش يعرف القطعة هتتشد ولا لأ غير بعد ما تتحط.',
];

const placeOf = ({ x, y }: Point) => ({ '--x': x, '--y': y });

function Pole({ magnet, isHidden, isLast }: { magnet: Magnet; isHidden: boolean; isLast: boolean }) {
  const look = `${magnet.pole === 1 ? '' : ' is-blue'}${isHidden ? ' is-blank' : ''}${isLast ? ' is-last' : ''}`;
  return <Man dark class={look} />;
}

/** Where somebody tapped, in hundredths of the box. A key or a screen reader cannot aim: chance does it for them. */
function pointOf({ clientX, clientY, detail, currentTarget }: MouseEvent): Point {
  if (detail === 0 && clientX === 0 && clientY === 0) return { x: 20 + 60 * Math.random(), y: 20 + 60 * Math.random() };
  const box = (currentTarget as Element).getBoundingClientRect();
  return { x: ((clientX - box.left) / box.width) * 100, y: ((clientY - box.top) / box.height) * 100 };
}

export function MagneticChessGame() {
  const { game, act, again } = useGame(magnetic);
  const { magnets, stuck, player, result, isHard, hands } = game;
  const isHasty = useIsHasty(player);
  const middle = { x: 0, y: 0 };
  for (const { x, y } of stuck) {
    middle.x += x / stuck.length;
    middle.y += y / stuck.length;
  }
  return (
    <GameScreen title="الشطرنج المغناطيسي" rules={rules}>
      <style>{look}</style>
      <TurnLine piece={<ManOf player={result ?? player} />} won={result !== undefined}>
        {game.message || `الدور على اللاعب ${player}`}
      </TurnLine>
      <Score>
        <p>
          <ManOf player={1} />
          <span>
            إيد اللاعب ١: <b>{hands[1]}</b>
          </span>
        </p>
        <p>
          <ManOf player={2} />
          <span>
            إيد اللاعب ٢: <b>{hands[2]}</b>
          </span>
        </p>
      </Score>
      {/* The whole square takes taps: one beside the circle is answered too. */}
      <button
        type="button"
        class="dz-arena"
        aria-label="الساحة"
        onClick={(event) => isHasty(event) || act(pointOf(event))}
      >
        {magnets.map((magnet) => (
          <span key={magnet.id} class="dz-magnet" style={placeOf(magnet)}>
            <Pole magnet={magnet} isHidden={isHard && magnet.id !== game.last} isLast={magnet.id === game.last} />
          </span>
        ))}
        {stuck.map((magnet) => (
          <span
            key={`gone-${magnet.id}`}
            class="dz-magnet is-stuck"
            style={{ ...placeOf(magnet), '--to-x': middle.x - magnet.x, '--to-y': middle.y - magnet.y }}
          >
            <Pole magnet={magnet} isHidden={isHard} isLast={false} />
          </span>
        ))}
      </button>
      <div class="dz-actions">
        <button
          type="button"
          class={`dz-btn${isHard ? '' : ' is-quiet'}`}
          aria-pressed={isHard}
          onClick={() => again.start(result !== undefined || game.last === 0, { ...game, isHard: !isHard })}
        >
          {isHard ? 'الوضع الصعب: شغال' : 'الوضع الصعب: مقفول'}
        </button>
        <NewGame isOver={result !== undefined} again={again} />
      </div>
    </GameScreen>
  );
}
