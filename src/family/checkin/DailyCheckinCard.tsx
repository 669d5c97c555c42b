import { Volume2 } from 'lucide-preact';
import { useEffect, useLayoutEffect, useState } from 'preact/hooks';
import { MascotFigure } from '../../kit/Mascot';
import { type DateKey, localDateKey } from '../../lib/dates';
import { playMascotClip } from '../../services/audio/mascotVoice';
import { useRecording } from '../../services/audio/recordings';
import { useRoutePath } from '../../services/route';
import { useStore } from '../../services/stores/store';
import {
  answerCheckin,
  checkinAnswers,
  checkinQuestions,
  checkinShortDate,
  checkins,
  isCheckinDue,
  notNow,
  questionOfNow,
  wordsOfAnswer,
} from './checkins';
import './checkin.css';

/** The page stands and has been looked at. */
const beforeMs = 1200;
const thanksMs = 1600;
const shownDays = 14;

/** The recorded question, where there is one. */
function AskAloud({ clip }: { clip: string }) {
  const isRecorded = useRecording(`/audio/mascot/${clip}.ogg`);
  if (!isRecorded) return null;
  return (
    <button type="button" class="dz-chip" aria-label="اسمعي السؤال تاني" onClick={() => void playMascotClip(clip)}>
      <Volume2 aria-hidden="true" />
    </button>
  );
}

function CheckinLog() {
  const [entries] = useStore(checkins);
  const newest = entries.slice(-shownDays).reverse();
  return (
    <ul class="dz-list">
      {newest.map(({ d, a }) => (
        <li key={d}>
          <bdi>{checkinShortDate(d)}</bdi>: {wordsOfAnswer(a)}
        </li>
      ))}
      {newest.length === 0 && <li>لسه مفيش ردود محفوظة.</li>}
    </ul>
  );
}

/** The day on which somebody left the question standing above a page. It comes back when the app is opened anew. */
let passedBy: DateKey | undefined;

/** 'done': as soon as nobody reads the log any more, it is gone. */
type Stage = 'away' | 'asks' | 'thanks' | 'done';

interface CheckinProps {
  above?: boolean;
  silent?: boolean;
}

function Checkin({ above = false, silent = false }: CheckinProps) {
  const path = useRoutePath();
  const [openedAt] = useState(path);
  const [stage, setStage] = useState<Stage>('away');
  const [question, setQuestion] = useState(0);
  const [showsLog, setShowsLog] = useState(false);
  const isAway = stage === 'away' || (stage === 'done' && !showsLog);

  const ask = () => {
    if (document.visibilityState === 'hidden' || !isCheckinDue()) return;
    const now = questionOfNow();
    setQuestion(now);
    setStage('asks');
    if (!silent) void playMascotClip(`checkin-${now + 1}`);
  };

  // Above a page it comes with the page or not at all: it would move what somebody reads. Whoever goes on without an
  // answer has something to do.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another page asks anew
  useLayoutEffect(() => {
    if (!above || showsLog) return;
    if (stage === 'asks') {
      passedBy = localDateKey();
      setStage('away');
    } else if (isAway && path !== openedAt && passedBy !== localDateKey()) ask();
  }, [path]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again on another page, and when it is away again
  useEffect(() => {
    if (above || !isAway) return;
    const timer = setTimeout(ask, beforeMs);
    document.addEventListener('visibilitychange', ask);
    return () => {
      clearTimeout(timer);
      document.removeEventListener('visibilitychange', ask);
    };
  }, [isAway, above, silent, path]);

  useEffect(() => {
    if (stage !== 'thanks') return;
    const timer = setTimeout(setStage, thanksMs, 'done');
    return () => clearTimeout(timer);
  }, [stage]);

  // The card is about to go: the page below it is next.
  const focusPage = () => document.querySelector('main')?.focus({ preventScroll: true });
  const answer = (words: string, ack?: number) => {
    focusPage();
    // Thanks would say that it was kept.
    if (!answerCheckin(words)) return setStage('away');
    setStage('thanks');
    if (ack && !silent) void playMascotClip(`ack-${ack}`);
  };

  if (isAway) return null;
  return (
    <section class="dz-card is-acc dz-checkin" aria-label="كرت الأمان">
      <div class="dz-route">
        <MascotFigure size={56} />
        <p class="dz-lt">
          <span class="dz-small">كرت الأمان</span>
          <b class="dz-name">{checkinQuestions[question]}</b>
        </p>
        <AskAloud clip={`checkin-${question + 1}`} />
      </div>
      <p class={stage === 'asks' ? 'dz-unseen' : 'dz-status is-ok'} role="status">
        {stage !== 'asks' && 'تمام، الرد اتحفظ على جهازك. شكرًا إنك قلتي لي.'}
      </p>
      {stage === 'asks' && (
        <div class="dz-choice">
          {checkinAnswers.map(({ k, words, ack }) => (
            <button key={k} type="button" onClick={() => answer(k, ack)}>
              {words}
            </button>
          ))}
        </div>
      )}
      <div class="dz-route">
        <button type="button" class="dz-word" onClick={() => answer(notNow)}>
          {notNow}
        </button>
        <button
          type="button"
          class="dz-word"
          aria-expanded={showsLog}
          onClick={() => {
            if (stage === 'done') focusPage();
            setShowsLog(!showsLog);
          }}
        >
          {showsLog ? 'اقفلي السجل' : 'سجل الأيام'}
        </button>
      </div>
      {showsLog && <CheckinLog />}
      <p class="dz-small">الردود بتتحفظ على جهازك بس، ومش بتتبعت لأي حد.</p>
    </section>
  );
}

/** Once a day the guide asks how somebody is. One tap answers, and it is gone. */
export const DailyCheckinCard = () => <Checkin />;

export const CheckinAbove = () => <Checkin above />;

/** For pages on which seconds count. */
export const CheckinBelow = () => <Checkin silent />;
