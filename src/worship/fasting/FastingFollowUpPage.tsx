import { useState } from 'preact/hooks';
import { GuideText } from '../../kit/guide/GuideText';
import { RecordList } from '../../kit/log/RecordList';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { hoursOf } from '../../lib/counted';
import { formatDate } from '../../lib/dateText';
import { heightInCm, pressureValues } from '../../lib/measured';
import { plainText } from '../../services/text/textPipeline';
import { useEveryMinute } from '../../services/useEveryMinute';
import {
  FastingBoxes,
  FastingNoteBox,
  FastingSourcesFootnote,
  NoFastInPeriod,
  WhenToBreakFast,
  WhenToStopIntermittent,
} from './boxes';
import {
  fastingGoals,
  fastingSymptomOptions,
  fastKeptOptions,
  intermittentFastingPatterns,
  labelOf,
  labelsOf,
} from './choices';
import { FastingDayForm, FastingDayWarnings } from './FastingDayForm';
import { FastingSetupForm } from './FastingSetupForm';
import {
  besideFast,
  caloriesOf,
  dayOfToday,
  type FastingDay,
  type FastingSetup,
  fastingFollowUps,
  fastingSetupDefaults,
  fastingSetupFromFamilyRecord,
  lastDay,
  newFastingDay,
  notedDay,
  renumbered,
  typedDays,
  typedSetups,
  useFastingFollowUp,
} from './followUp';
import { IntermittentFastingFoodLog } from './IntermittentFastingFoodLog';
import {
  type FastingMode,
  fastingConditionWarnings,
  fastingReadingWarnings,
  parseLooseNumber,
  sugarDanger,
} from './warnings';
import '../../kit/log/log.css';

const cited = {
  ram: ['who', 'duk', 'bp', 'lowbp', 'hypo', 'kcal'],
  if: ['mayo', 'water', 'bp', 'lowbp', 'hypo', 'kcal'],
} as const;

function SetupCard({ mode, setup, onEdit }: { mode: FastingMode; setup: FastingSetup; onEdit: () => void }) {
  const { weight, height, goal, goalTxt, pattern, hours, start } = setup;
  const kg = parseLooseNumber(weight);
  const cm = heightInCm(parseLooseNumber(height) ?? 0);
  const beside = besideFast(newFastingDay(setup, mode).date, setup, mode);
  const mass = kg && cm ? ` · كتلة الجسم حوالي ${(kg / (cm / 100) ** 2).toFixed(1)} (حسبتها أنا)` : '';
  return (
    <section class="dz-sec">
      <p class="dz-fig">
        اليوم <b>{dayOfToday(setup, mode)}</b> من {lastDay(setup, mode)}
      </p>
      <p class="dz-small">
        (من {formatDate(start)}){beside && ` النهارده ${beside}.`}
      </p>
      {mode === 'if' && (
        <p class="dz-wp">
          الهدف: {goal === 'other' && goalTxt ? <UserText>{goalTxt}</UserText> : labelOf(fastingGoals, goal) || '-'}
          <GuideText>{` · النمط: ${labelOf(intermittentFastingPatterns, pattern) || 'مش محدد'}`}</GuideText>
          {hours && `، ${hoursOf(hours)} صيام`}
        </p>
      )}
      <p class="dz-wp">{`الوزن ${kg ?? weight} كجم · الطول ${cm || height} سم${mass}`}</p>
      <button type="button" class="dz-btn is-quiet" onClick={onEdit}>
        عدّلي البيانات الأولى
      </button>
    </section>
  );
}

const goalNotes: Partial<Record<string, { text: string; src?: readonly ['mayo'] }>> = {
  wl: {
    text: 'Mayo Clinic: الصيام المتقطع ممكن يحسّن الوزن في المدى القصير، لكن تأثيره على المدى البعيد مش واضح، وبعض الدراسات لقت إن تقليل السعرات عموما له نفس الفايدة.',
    src: ['mayo'],
  },
  train: {
    text: 'نصايح التمرين مع الصيام (أداء، توقيت التمرين، بروتين): مفيش مصدر اتقرا. Mayo Clinic بتقول إن الصيام ممكن يسبب تعب ودوخة، فاسألي مدربك أو دكتورك.',
  },
};

/** A day in one line. */
const summaryOf = (day: FastingDay, mode: FastingMode): string => {
  const { sugar, sys, dia, water, weight, fast, sx } = day;
  const eaten = caloriesOf(day, mode);
  return [
    sugar && `سكر ${sugar}`,
    sys && `ضغط ${pressureValues(sys, dia)}`,
    `ميه ${water}`,
    eaten !== null && `سعرات ${eaten}`,
    weight && `وزن ${weight}`,
    labelOf(fastKeptOptions, fast),
    sx.length > 0 && `أعراض: ${labelsOf(fastingSymptomOptions, sx)}`,
  ]
    .filter(Boolean)
    .join(' · ');
};

const isWorrying = ({ sugar, sys, dia }: FastingDay, { unit, highSugar }: FastingSetup): boolean =>
  sugarDanger(sugar, unit) !== undefined || fastingReadingWarnings(sugar, unit, sys, dia, highSugar, false).length > 0;

function WeightTrend({ days }: { days: readonly FastingDay[] }) {
  const weighed = days.flatMap(({ n, weight }) => {
    const kg = parseLooseNumber(weight);
    return kg === null ? [] : [{ n, kg }];
  });
  const [first] = weighed;
  const last = weighed[weighed.length - 1];
  if (!first || !last || first === last) return null;
  return (
    <p class="dz-wp">
      {`وزنك: من ${first.kg} (يوم ${first.n}) لـ${last.kg} (يوم ${last.n}). ده من أرقامك، بدون تقييم.`}
    </p>
  );
}

/** A fast day by day: 'ram' for the month of Ramadan, 'if' for intermittent fasting. */
export function FastingFollowUpPage({ mode }: { mode: FastingMode }) {
  const [{ setup: stored, days }, update] = useFastingFollowUp(mode);
  /** On a full phone the day's warnings work all the same. */
  const [unsaved, setUnsaved] = useState<FastingSetup>();
  const setup = unsaved ?? stored;
  const [form, setForm] = useState<FastingSetup>(
    () => typedSetups.get(mode) ?? { ...fastingSetupDefaults(), ...fastingSetupFromFamilyRecord() },
  );
  const [isEditing, setEditing] = useState(false);
  /** The day on screen; today's while none is chosen. */
  const [chosen, choose] = useState<number>();
  const [, redraw] = useState(0);
  const [result, setResult] = useState<{ n: number; kept: boolean }>();
  useEveryMinute();
  const typed = typedDays[mode];
  const title = mode === 'ram' ? 'متابعة صيام رمضان' : 'الصيام المتقطع';

  /** «16/10» fills two fields at once: the second change finds the first. */
  const fill = (changes: Partial<FastingSetup>) => {
    const next = { ...(typedSetups.get(mode) ?? form), ...changes };
    typedSetups.set(mode, next);
    setForm(next);
  };
  const start = () => {
    const kept = update(({ setup, days }) => ({
      setup: form,
      days: setup?.start === form.start ? days : renumbered(days, form, mode),
    }));
    if (kept) typedSetups.delete(mode);
    setUnsaved(kept ? undefined : form);
    setEditing(false);
    scrollTo(0, 0);
  };
  if (!setup || isEditing) {
    return (
      <>
        <PageTitle>{title}</PageTitle>
        <UnreadableNote of={[fastingFollowUps[mode]]} />
        {mode === 'ram' && <NoFastInPeriod />}
        <WhenToBreakFast />
        <FastingSetupForm mode={mode} form={form} onChange={fill} onStart={start} />
        <FastingSourcesFootnote ks={cited[mode]} />
      </>
    );
  }

  const last = lastDay(setup, mode);
  const number = chosen && Math.min(chosen, last);
  const blank = newFastingDay(setup, mode, number);
  const noted = notedDay(days, setup, mode, number) ?? blank;
  const { n } = noted;
  const draft = `${n} ${noted.date}`;
  const day = typed.get(draft) ?? noted;
  const change = (changes: Partial<FastingDay>) => {
    typed.set(draft, { ...(typed.get(draft) ?? day), ...changes });
    setResult(undefined);
    redraw((times) => times + 1);
  };
  const keep = (changed: (stored: FastingDay | undefined) => FastingDay) =>
    update((fresh) => {
      const before = notedDay(fresh.days, setup, mode, number);
      return {
        setup,
        days: [...fresh.days.filter((one) => one !== before), changed(before)].sort((a, b) => a.n - b.n),
      };
    });
  const drink = (water: number) => {
    const kept = keep((stored) => ({ ...(stored ?? blank), water }));
    if (!kept || typed.has(draft)) change({ water });
  };
  const save = () => {
    const kept = keep(() => day);
    if (kept) {
      typed.delete(draft);
      setUnsaved(undefined);
    }
    setResult({ n, kept });
  };
  const edit = () => {
    fill(setup);
    setEditing(true);
  };
  const clear = () => {
    if (!confirm(plainText('مسح كل أيام المتابعة دي من الجهاز؟'))) return;
    if (!update(() => ({ setup: null, days: [] }))) return;
    setUnsaved(undefined);
    typed.clear();
    choose(undefined);
  };
  const open = (chosenDay: number) => {
    choose(chosenDay);
    setResult(undefined);
    document.querySelector('[data-day-form]')?.scrollIntoView();
  };
  const status =
    result?.n === n
      ? result.kept
        ? { tone: 'ok' as const, text: 'اليوم اتحفظ على جهازك.' }
        : { tone: 'error' as const, text: 'اليوم ما اتحفظش، لأن الجهاز مفيهوش مساحة. اللي كتبتيه لسه هنا.' }
      : typed.has(draft)
        ? { tone: 'none' as const, text: 'لسه ما اتحفظش.' }
        : undefined;
  const goalNote = mode === 'if' && goalNotes[setup.goal];
  return (
    <>
      <PageTitle>{title}</PageTitle>
      <SetupCard mode={mode} setup={setup} onEdit={edit} />
      <FastingBoxes of={fastingConditionWarnings(setup.ill, mode, setup)} />
      {mode === 'if' && <WhenToStopIntermittent />}
      {mode === 'ram' && <NoFastInPeriod />}
      <WhenToBreakFast />
      {goalNote && (
        <FastingNoteBox src={goalNote.src}>
          <GuideText>{goalNote.text}</GuideText>
        </FastingNoteBox>
      )}
      {mode === 'if' && <IntermittentFastingFoodLog />}
      <div data-day-form>
        <FastingDayForm
          key={draft}
          mode={mode}
          setup={setup}
          day={day}
          lastDay={last}
          onDay={choose}
          onChange={change}
          onWater={drink}
          onSave={save}
          status={status}
        />
      </div>
      <FastingDayWarnings key={`warnings ${draft}`} mode={mode} setup={setup} day={day} />
      <h2 class="dz-wh">أيامك</h2>
      <RecordList
        entries={days}
        update={(changeDays) => update((fresh) => ({ ...fresh, days: changeDays([...fresh.days]) }))}
        empty="لسه مفيش أيام متسجلة."
        row={(stored) => ({
          time: formatDate(stored.date),
          name: <>{besideFast(stored.date, setup, mode) || `اليوم ${stored.n}`}</>,
          note: (
            <>
              {summaryOf(stored, mode)}
              {isWorrying(stored, setup) && (
                // Days beside the fast have no button that opens them.
                <b class="dz-worry">
                  فيه تحذير في قراءات اليوم ده.{!besideFast(stored.date, setup, mode) && ' افتحيه.'}
                </b>
              )}
            </>
          ),
        })}
        actions={(stored, words) =>
          !besideFast(stored.date, setup, mode) && (
            <button type="button" class="dz-do" aria-describedby={words} onClick={() => open(stored.n)}>
              افتحي
            </button>
          )
        }
      />
      {mode === 'if' && <WeightTrend days={days.filter(({ date }) => !besideFast(date, setup, mode))} />}
      <div class="dz-actions">
        <button type="button" class="dz-btn is-danger" onClick={clear}>
          مسح المتابعة دي بالكامل
        </button>
      </div>
      <FastingSourcesFootnote ks={cited[mode]} />
    </>
  );
}
