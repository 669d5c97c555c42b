import type { ComponentChildren } from 'preact';
import { useEffect } from 'preact/hooks';
import { Clock } from '../../kit/Clock';
import { ChoiceRow } from '../../kit/fields';
import { GameScreen } from '../table/GameScreen';
import { HandOver, Scene } from '../table/Scene';
import { useGame } from '../table/useGame';
import { leastPlayers, mostPlayers, type Spy, type SpyAction, type SpyPhase, spy } from './rules';
import look from './spy.css?inline';

const rules = [
  'اللعبة من ٣ لـ ١٢ لاعب، والموبايل بيلف من إيد لإيد.',
  'كل اللاعبين بياخدوا نفس الكلمة، إلا الجاسوس: بياخد كلمة قريبة منها، أو بيبقى «مش عارف» ومن غير كلمة.',
  'كل لاعب بيقول كلمة واحدة توصف كلمته، من غير ما ينطقها.',
  'بعد دقيقة كلام، الكل بيصوت على مين الجاسوس.',
  'الجاسوس اللي اتكشف له فرصة يخمن الكلمة: لو صح بيكسب، ولو غلط اللاعبين بيكسبوا.',
  'الجاسوس اللي محدش مسكه بيكسب على طول.',
];

interface PhaseProps {
  game: Spy;
  act: (action: SpyAction) => void;
}

interface MainProps {
  onClick: () => void;
  disabled?: boolean;
  children: string;
}

const Main = ({ onClick, disabled, children }: MainProps) => (
  <button type="button" class="dz-btn" disabled={disabled} onClick={onClick}>
    {children}
  </button>
);

/** One thing at a time, in the middle of the screen. */
const Moment = ({ lit = false, children }: { lit?: boolean; children: ComponentChildren }) => (
  <section class={`dz-sec dz-moment${lit ? ' is-lit' : ''}`}>{children}</section>
);

const counts = Array.from({ length: mostPlayers - leastPlayers + 1 }, (_, more) => `${leastPlayers + more}`);

const Setup = ({ game, act }: PhaseProps) => (
  <section class="dz-sec">
    <h2>عدد اللاعبين: {game.count}</h2>
    <ChoiceRow
      label="عدد اللاعبين"
      options={counts.map((count) => [count, count] as const)}
      value={`${game.count}`}
      onChange={(count) => act({ count: Number(count) })}
    />
    <div class="dz-actions">
      <Main onClick={() => act('deal')}>ابدأ — وزّع الكلمات</Main>
    </div>
  </section>
);

const Pass = ({ game, act }: PhaseProps) => (
  <Moment>
    <HandOver player={game.current + 1} show="شف كلمتك" onShow={() => act('show')} />
  </Moment>
);

/** The spy's line has the colour of the others, so that nobody across the table can tell. */
function Reveal({ game, act }: PhaseProps) {
  const isSpy = game.current === game.spy;
  return (
    <Moment lit>
      <p>الفئة: {game.category}</p>
      <b>{isSpy ? game.spyCard || 'انت الجاسوس' : game.word}</b>
      <p class="dz-secret">{isSpy && 'متعرفش الكلمة الأصلية — خد بالك وانت بتوصف.'}</p>
      <Main onClick={() => act('hide')}>خبي وكمّل</Main>
    </Moment>
  );
}

function Talk({ game, act }: PhaseProps) {
  const { seconds } = game;
  // biome-ignore lint/correctness/useExhaustiveDependencies: one second after each shown value
  useEffect(() => {
    const timer = setTimeout(() => act('second'), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);
  return (
    <Moment>
      <h2>كل واحد يقول كلمة واحدة توصف كلمته</h2>
      <Clock part={seconds / 60}>
        <b>{seconds}</b>
        <span>ثانية. من غير ما حد ينطق الكلمة نفسها.</span>
      </Clock>
      <Main onClick={() => act('toVote')}>خلصنا — نصوّت</Main>
    </Moment>
  );
}

const Vote = ({ game, act }: PhaseProps) => (
  <section class="dz-sec">
    <h2>مين الجاسوس في رأيكم؟</h2>
    <ChoiceRow
      label="مين الجاسوس في رأيكم؟"
      options={Array.from({ length: game.count }, (_, at) => [`${at}`, `لاعب ${at + 1}`] as const)}
      value={game.vote === undefined ? '' : `${game.vote}`}
      onChange={(vote) => act({ vote: Number(vote) })}
    />
    <div class="dz-actions">
      <Main disabled={game.vote === undefined} onClick={() => act('uncover')}>
        اكشف
      </Main>
    </div>
  </section>
);

const Guess = ({ game, act }: PhaseProps) => (
  <Moment>
    <h2>الجاسوس اتكشف! (لاعب {game.spy + 1})</h2>
    <p>يا جاسوس، عرفت الكلمة الأصلية؟ اختار واحدة.</p>
    {game.options.map((option) => (
      <button key={option} type="button" class="dz-btn is-quiet" onClick={() => act({ guess: option })}>
        {option}
      </button>
    ))}
  </Moment>
);

const Result = ({ game, act }: PhaseProps) => (
  <Moment>
    <h2>الجاسوس كان لاعب {game.spy + 1} — ومحدش مسكه.</h2>
    <p>
      الكلمة كانت «{game.word}» والجاسوس كان معاه «{game.spyCard || 'مش عارف'}». الجاسوس كسب.
    </p>
    <Main onClick={() => act('end')}>تمام</Main>
  </Moment>
);

const End = ({ game, act }: PhaseProps) => (
  <Moment>
    {game.outcome && <span class="dz-won" aria-hidden="true" />}
    {game.outcome && <h2>{game.outcome}</h2>}
    <p>
      الكلمة الأصلية كانت «{game.word}» — الفئة: {game.category}
    </p>
    <Main onClick={() => act('again')}>جولة جديدة</Main>
  </Moment>
);

const screens: Record<SpyPhase, (props: PhaseProps) => ComponentChildren> = {
  setup: Setup,
  pass: Pass,
  reveal: Reveal,
  talk: Talk,
  vote: Vote,
  guess: Guess,
  result: Result,
  end: End,
};

export function SpyWordGame() {
  const { game, act } = useGame(spy);
  const Screen = screens[game.phase];
  return (
    <GameScreen title="الجاسوس" rules={rules}>
      <style>{look}</style>
      <Scene name={`${game.phase} ${game.current}`}>
        <Screen game={game} act={act} />
      </Scene>
    </GameScreen>
  );
}
