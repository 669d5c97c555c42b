import { useLayoutEffect, useRef } from 'preact/hooks';
import { Board } from '../table/Board';
import { GameScreen } from '../table/GameScreen';
import { ManOf, NewGame, TurnLine } from '../table/parts';
import { otherPlayer } from '../table/players';
import { HandOver, Scene } from '../table/Scene';
import { useGame } from '../table/useGame';
import { DominoTileButton } from './DominoTileButton';
import look from './domino.css?inline';
import { canLay, type Domino, domino, type End, pipsOf } from './rules';

const rules = [
  'القطع ٢٨. كل لاعب بياخد ٧، والباقي هو المخزن.',
  'اللاعب ١ بيبدأ بأي قطعة.',
  'كل دور بتتحط قطعة على طرف من طرفين السلسلة، بشرط الرقم يكون زي الرقم اللي هناك.',
  'لو مفيش قطعة مناسبة، بتتسحب قطع من المخزن لحد ما تيجي واحدة. ولما المخزن يخلص، الدور بيعدي.',
  'أول لاعب قطعه تخلص بيكسب. ولو اللعبة اتقفلت، اللي مجموع نقطه أقل بيكسب.',
];

/** The table runs left to right, whatever the language, so that «شمال» lies at the left. */
function Table({ game, onLay }: { game: Domino; onLay: (end: End) => void }) {
  const { line, newest, player, result } = game;
  const chain = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const tiles = chain.current;
    if (tiles && line.length > 1) tiles.scrollLeft = newest === 'left' ? 0 : tiles.scrollWidth;
  }, [line, newest]);
  const end = (where: End, label: string) => (
    <button type="button" class="dz-btn" disabled={!canLay(game, where)} onClick={() => onLay(where)}>
      {label}
    </button>
  );
  const last = newest === 'left' ? 0 : line.length - 1;
  return (
    <Board turn={result ? undefined : player} class="is-chain">
      {line.length === 0 ? (
        <p>لسه مفيش قطع على الطاولة — اللاعب {player} يبدأ.</p>
      ) : (
        <>
          {end('left', '◀ شمال')}
          {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it */}
          <section class="dz-chain" ref={chain} tabIndex={0} aria-label="الطاولة">
            {line.map((tile, at) => (
              <DominoTileButton key={`${[...tile].sort()}`} t={tile} small class={at === last ? 'is-last' : ''} />
            ))}
          </section>
          {end('right', 'يمين ▶')}
        </>
      )}
    </Board>
  );
}

export function DominoGame() {
  const { game, act, again } = useGame(domino);
  const { hands, player, stock, selected, result } = game;
  const other = otherPlayer(player);
  const winner = result === 'draw' ? undefined : result;
  const isOpen = result !== undefined || game.isShown;
  return (
    <GameScreen title="دومينو (الضامة)" rules={rules}>
      <style>{look}</style>
      <TurnLine piece={<ManOf player={winner ?? player} />} won={winner !== undefined}>
        {game.message || 'استعد…'}
      </TurnLine>
      <Table game={game} onLay={(end) => act({ lay: end })} />
      <Scene name={`${player} ${isOpen}`} class={isOpen ? 'dz-sec' : 'dz-sec dz-moment'}>
        {isOpen ? (
          <>
            <h2>
              قطع اللاعب {player} ({hands[player].length})
            </h2>
            <div class="dz-hand">
              {hands[player].map((tile, at) => (
                <DominoTileButton key={`${tile}`} t={tile} on={at === selected} onClick={() => act({ tile: at })} />
              ))}
            </div>
            {!result && (
              <div class="dz-actions">
                {/* Who taps twice has not seen the drawn tile yet. */}
                <button type="button" class="dz-btn is-quiet" onClick={({ detail }) => detail > 1 || act('draw')}>
                  اسحب من المخزن ({stock.length})
                </button>
                <button type="button" class="dz-btn is-quiet" onClick={() => act('pass')}>
                  مش بتلعب — الدور يعدّي
                </button>
              </div>
            )}
          </>
        ) : (
          <HandOver player={player} show="شف قطعك" onShow={() => act('show')} />
        )}
      </Scene>
      <div class="dz-info">
        <b>
          قطع اللاعب {other} ({hands[other].length}) — مخفية
        </b>
        <span class="dz-sub">مجموع النقط: {pipsOf(hands[other])}</span>
      </div>
      <NewGame isOver={result !== undefined} again={again} />
    </GameScreen>
  );
}
