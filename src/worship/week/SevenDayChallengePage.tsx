import { useRef, useState } from 'preact/hooks';
import { Callout, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { PageLink } from '../../kit/links';
import { TakeBack } from '../../kit/log/TakeBack';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { localDateKey } from '../../lib/dates';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { challengeHabits, useDailyRecord } from '../habits/dailyRecord';
import { WeekStrip } from '../habits/WeekStrip';
import { habitDays } from './habitDays';
import { daysOfChallenge, type SevenDayChallenge, sevenDayChallenge } from './sevenDays';

function Chooser({ choose }: { choose: (id: SevenDayChallenge['id']) => void }) {
  return (
    <SectionCard title="اختاري تحديك">
      <div class="dz-choice is-stack">
        {challengeHabits.map(({ id, label }) => (
          <button key={id} type="button" onClick={() => choose(id)}>
            {label}
          </button>
        ))}
      </div>
    </SectionCard>
  );
}

function Running({ challenge, stop }: { challenge: SevenDayChallenge; stop: (isOver: boolean) => void }) {
  const [{ days }] = useDailyRecord();
  const habit = challengeHabits.find(({ id }) => id === challenge.id);
  if (!habit) return null;
  const keys = daysOfChallenge(challenge);
  const strip = habitDays(habit, keys, days);
  const done = strip.filter((day) => day.done).length;
  const isOver = keys.every((key) => key < localDateKey());
  return (
    <SectionCard title={habit.label}>
      <WeekStrip label="أيام التحدي" days={strip} />
      <p class="dz-wp">
        <b>{done} من ٧ أيام</b>
      </p>
      {isOver && (
        <p class="dz-wp">
          {done === 7 ? 'خلصتي التحدي كله. شكرًا لنفسك.' : 'التحدي خلص. اللي عملتيه يتحسب، وتقدري تبدأي تحدي جديد.'}
        </p>
      )}
      <div class="dz-actions">
        {!isOver && (
          <PageLink to={habit.route} class="dz-btn">
            روحي للصفحة
          </PageLink>
        )}
        <button type="button" class="dz-btn is-quiet" onClick={() => stop(isOver)}>
          {isOver ? 'تحدي جديد' : 'وقّفي التحدي'}
        </button>
      </div>
    </SectionCard>
  );
}

/** One habit for seven days. The pages of the habits tick the days. */
export function SevenDayChallengePage() {
  useEveryMinute();
  const [challenge, update] = useStore(sevenDayChallenge);
  /** A running one that was stopped can go on. */
  const [stopped, setStopped] = useState<SevenDayChallenge>();
  const place = useRef<HTMLDivElement>(null);
  useFocusBehind(challenge?.id, place);
  return (
    <GuidePageFrame
      title="تحدي ٧ أيام"
      intro="اختاري عادة واحدة بس وجرّبيها ٧ أيام. لما تعمليها من صفحتها، اليوم بيتعلّم عليه لوحده."
    >
      <div id="challenge" ref={place} tabIndex={-1}>
        {challenge ? (
          <Running
            challenge={challenge}
            stop={(isOver) => update(() => null) && setStopped(isOver ? undefined : challenge)}
          />
        ) : (
          <>
            {stopped && (
              <TakeBack gone="التحدي وقف." onClick={() => update(() => stopped)}>
                رجوع للتحدي
              </TakeBack>
            )}
            <Chooser choose={(id) => update(() => ({ id, start: localDateKey() }))} />
          </>
        )}
      </div>
      <Callout title="ملحوظة">
        التحدي اللي بمدة محددة فكرة منتشرة في تطبيقات العادات، مش نتيجة دراسة قريناها. مش بنوعدك إنه هيفيد: هو طريقة
        تتابعي بيها نفسك من غير ضغط.
      </Callout>
      <SourceLine>{deviceOnlyDataNote}</SourceLine>
    </GuidePageFrame>
  );
}
