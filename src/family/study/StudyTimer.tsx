import { useCallback, useEffect, useReducer, useRef, useState } from 'preact/hooks';
import { Callout, SourceLine } from '../../kit/blocks';
import { Clock } from '../../kit/Clock';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { GuideSourcesLine } from '../../kit/guide/GuideFrame';
import { ReminderSwitch } from '../../kit/log/ReminderSwitch';
import { eyeStrainSource } from '../../kit/sources';
import { padTwoDigits } from '../../lib/digits';
import {
  countPeriod,
  hasEnded,
  next,
  ofThisSitting,
  paused,
  planRing,
  secondsLeft,
  started,
  studyPeriods,
  studySeconds,
  studyTimer,
  type Timer,
  waiting,
} from './studyTimer';

const stored = () => ofThisSitting(studyTimer.load(), Date.now());

/** [the timer, its change, the finished periods of today]. It goes on where the device refuses to keep it. */
function useTimer(): [Timer, (change: (timer: Timer) => Timer) => void, periods: number] {
  const [timer, setTimer] = useState(stored);
  const latest = useRef(timer);
  const [, redraw] = useReducer((times: number, _: undefined) => times + 1, 0);
  /** Finished periods that the device did not keep. */
  const [unkept, setUnkept] = useState(0);

  const show = useCallback((shown: Timer) => {
    latest.current = shown;
    setTimer(shown);
  }, []);
  const keep = useCallback(
    (changed: Timer) => {
      studyTimer.save(changed);
      show(changed);
    },
    [show],
  );
  const change = (by: (timer: Timer) => Timer) => {
    const changed = by(latest.current);
    keep(changed);
    planRing(changed);
  };

  // A browser forgets with the page what it was to ring for.
  useEffect(() => {
    if (latest.current.runs) planRing(latest.current);
  }, []);

  useEffect(() => studyTimer.subscribe(() => show(stored())), [show]);

  useEffect(() => {
    if (!timer.runs) return;
    const look = () => {
      if (!hasEnded(timer, Date.now())) return redraw(undefined);
      const kept = studyTimer.load();
      // Another tab was faster: it has counted the period.
      if (!kept.runs && kept.at === timer.at) return show(stored());
      if (timer.mode === 'work' && !countPeriod(timer)) setUnkept((count) => count + 1);
      keep(ofThisSitting(next(timer), Date.now()));
    };
    look();
    const ticking = setInterval(look, 500);
    document.addEventListener('visibilitychange', look);
    return () => {
      clearInterval(ticking);
      document.removeEventListener('visibilitychange', look);
    };
  }, [timer, keep, show]);

  return [timer, change, studyPeriods() + unkept];
}

/** 25 minutes of study, then 5 of rest. Each period waits for its start. */
export function StudyTimer() {
  const [timer, change, periods] = useTimer();
  const { mode, runs, notify } = timer;
  const left = secondsLeft(timer, Date.now());
  const isRest = mode === 'rest';
  return (
    <section class="dz-sec">
      <h2>مؤقت المذاكرة ٢٥ / ٥</h2>
      <Clock part={left / studySeconds[mode]} isRest={isRest}>
        <b>
          <bdi>
            {padTwoDigits(Math.floor(left / 60))}:{padTwoDigits(left % 60)}
          </bdi>
        </b>
        <span role="status">{isRest ? 'راحة' : 'مذاكرة'}</span>
      </Clock>
      <div class="dz-actions">
        <button
          type="button"
          class="dz-btn"
          onClick={() => change((now) => (now.runs ? paused(now, Date.now()) : started(now, Date.now())))}
        >
          {runs ? 'وقّفي' : 'ابدأي'}
        </button>
        <button
          type="button"
          class="dz-btn is-quiet"
          onClick={() => change((now) => waiting('work', Date.now(), now.notify))}
        >
          من الأول
        </button>
      </div>
      <ReminderSwitch
        label="نبّهيني لما الوقت يخلص"
        on={notify}
        onChange={(on) => {
          change((now) => ({ ...now, notify: on }));
          return true;
        }}
      />
      {isRest && (
        <Callout title="في الراحة">
          كل ٢٠ دقيقة بصي على حاجة بعيدة ٢٠ قدم (حوالي ٦ متر) على الأقل لمدة ٢٠ ثانية (قاعدة ٢٠-٢٠-٢٠ من الأكاديمية
          الأمريكية لطب العيون). وخدي كوباية مية معاكي.
        </Callout>
      )}
      <SourceLine>
        {/* A line of its own: a zero before the next number would read as a fraction. */}
        <span class="dz-sentence">جلسات النهاردة: {periods}.</span> ٢٥ دقيقة مذاكرة و٥ راحة طريقة تنظيم وقت شايعة، مش
        دراسة طبية. تذكير المية بدون كمية لأن مفيش رقم من مصدر قريناه. {deviceOnlyDataNote}
      </SourceLine>
      <GuideSourcesLine items={[eyeStrainSource]} />
    </section>
  );
}
