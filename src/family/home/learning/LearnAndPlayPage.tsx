import { Volume2 } from 'lucide-preact';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { PageTitle } from '../../../kit/PageTitle';
import { PictureBadge, StaticSvg } from '../../../kit/StaticSvg';
import { useFocusBehind } from '../../../kit/useFocusBehind';
import { useStore } from '../../../services/stores/store';
import { celebrate } from '../../celebration';
import { HomeDisclaimer } from '../HomeDisclaimer';
import { HomeProgressBar } from '../HomeProgressBar';
import { eduGames, withRound } from './eduGamesStore';
import drawn from './learning.pictures.json?sheet';
import { type LearnGameId, learnGames } from './learnTables';
import { type LearnCard, type LearnQuestion, newRound, roundLength } from './questions';
import { playAnswerTone, speakArabic, speakEnglish, useHasVoice } from './sounds';
import '../home.css';
import './learning.css';

const pictures: Readonly<Record<string, string>> = drawn;

interface Round {
  game: LearnGameId;
  questions: readonly LearnQuestion[];
  at: number;
  score: number;
  /** The place of the button that was touched last. */
  pick?: number;
}

/** How long the right answer stands there: longer for who did not find it. */
const pauseMs = { right: 520, other: 900 };

function Card({ text, picture, hex, dots, lang }: LearnCard) {
  return (
    <>
      {picture && <StaticSvg class="dz-toy" markup={pictures[picture] ?? ''} />}
      {hex && <i style={{ background: hex }} />}
      {text && <b lang={lang}>{text}</b>}
      {dots && <small aria-hidden="true">{'●'.repeat(dots).replace(/●{5}(?=●)/, '$&\n')}</small>}
    </>
  );
}

function Question({
  question,
  pick,
  onPick,
}: { question: LearnQuestion } & Pick<Round, 'pick'> & { onPick: (place: number) => void }) {
  const { q, big, opts, ans, say, lang } = question;
  const hasVoice = useHasVoice(lang);
  const picked = pick === undefined ? undefined : opts[pick];
  const stateOf = ({ id }: LearnCard, place: number) =>
    !picked ? undefined : id === ans ? 'is-right' : place === pick ? 'is-picked' : undefined;
  return (
    <>
      <h2>{q}</h2>
      {big.length > 0 && (
        <div class="dz-asked">
          <p class={big.length > 1 ? 'is-many' : undefined}>
            {big.map((card, place) => (
              <span key={place} {...(card.name && { role: 'img', 'aria-label': card.name })}>
                <Card {...card} />
              </span>
            ))}
          </p>
          {say && hasVoice && (
            <button
              type="button"
              class="dz-btn is-quiet"
              onClick={() => (lang === 'en' ? speakEnglish(say) : speakArabic(say))}
            >
              <Volume2 aria-hidden="true" />
              اسمعيها
            </button>
          )}
        </div>
      )}
      <div class={`dz-answers${opts.length === 3 ? ' is-three' : ''}`}>
        {opts.map((card, place) => (
          <button
            key={place}
            type="button"
            class={stateOf(card, place)}
            aria-label={card.name}
            onClick={() => onPick(place)}
          >
            <Card {...card} />
          </button>
        ))}
      </div>
    </>
  );
}

/** What the colours of the answers tell the eye. */
function Result({ question: { opts, ans }, pick }: { question: LearnQuestion } & Pick<Round, 'pick'>) {
  const right = opts.find(({ id }) => id === ans);
  const isRight = pick !== undefined && opts[pick]?.id === ans;
  return (
    <p class="dz-unseen" role="status">
      {pick !== undefined && (isRight ? 'صح' : `الصح: ${right?.name ?? right?.text}`)}
    </p>
  );
}

export function LearnAndPlayPage() {
  const [{ best, stars }, update] = useStore(eduGames);
  const [round, setRound] = useState<Round>();
  const game = learnGames.find(({ id }) => id === round?.game);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  /** The whole question is in view, and after the round the stars. */
  const top = useRef<HTMLElement>(null);
  useFocusBehind(round && `${round.game} ${round.at}`, top);
  const isPlaying = Boolean(round);
  const wasPlaying = useRef(false);
  useLayoutEffect(() => {
    if (isPlaying || wasPlaying.current) top.current?.scrollIntoView();
    wasPlaying.current = isPlaying;
  }, [isPlaying]);

  const start = (id: LearnGameId) => setRound({ game: id, questions: newRound(id), at: 0, score: 0 });

  const stop = () => {
    clearTimeout(pause.current);
    setRound(undefined);
    celebrate('لعب حلو');
  };

  const goOn = (played: Round) => {
    if (played.at < roundLength - 1) return setRound({ ...played, at: played.at + 1, pick: undefined });
    update((fresh) => withRound(fresh, played.game, played.score));
    setRound(undefined);
    // The stars themselves: who plays here cannot read.
    celebrate(played.score > 0 ? '★'.repeat(played.score) : 'لعب حلو');
  };

  const choose = (place: number) => {
    const question = round?.questions[round.at];
    if (!round || !question || round.pick !== undefined) return;
    const isRight = question.opts[place]?.id === question.ans;
    const played = { ...round, pick: place, score: round.score + (isRight ? 1 : 0) };
    setRound(played);
    playAnswerTone(isRight);
    pause.current = setTimeout(goOn, isRight ? pauseMs.right : pauseMs.other, played);
  };

  const question = round?.questions[round.at];
  return (
    <>
      <PageTitle>تعلّم والعب</PageTitle>
      <p class="dz-wp">
        {learnGames.length} ألعاب تعليمية للصغير من ٣ لـ٦ سنين: حروف وأرقام وألوان وأشكال وإنجليزي. كلها شغالة من غير
        نت.
      </p>
      {round && question && game ? (
        <section ref={top} id="round" tabIndex={-1} class="dz-sec dz-learn">
          <div class="dz-row">
            <p>
              {game.title} — سؤال {round.at + 1} من {roundLength}
            </p>
            <b>★ {round.score}</b>
          </div>
          <HomeProgressBar pct={Math.round((round.at / roundLength) * 100)} label="الأسئلة" />
          <Question key={round.at} question={question} pick={round.pick} onPick={choose} />
          <Result question={question} pick={round.pick} />
          <div class="dz-actions">
            <button type="button" class="dz-btn is-quiet" onClick={stop}>
              خلاص كفاية
            </button>
          </div>
        </section>
      ) : (
        <>
          <UnreadableNote of={[eduGames]} />
          <section ref={top} id="stars" tabIndex={-1} class="dz-sec is-lit dz-row">
            <p>
              نجومك: <b>★ {stars}</b>
            </p>
            <span>{learnGames.length} ألعاب</span>
          </section>
          <div class="dz-cards dz-learn-menu">
            {learnGames.map(({ id, title, how }) => (
              <button key={id} type="button" class="dz-card" onClick={() => start(id)}>
                <PictureBadge picture={pictures[`game-${id}`]} />
                <span class="dz-nl">{title}</span>
                <span class="dz-nh">{how}</span>
                {(best[id] ?? 0) > 0 && <b class="dz-nh">أحسن نتيجة: {best[id]}/٨</b>}
              </button>
            ))}
          </div>
          <HomeDisclaimer>الأسئلة بتتغير كل مرة، ومفيش وقت ولا ضغط. الطفل يلعب على قد ما يحب.</HomeDisclaimer>
        </>
      )}
    </>
  );
}
