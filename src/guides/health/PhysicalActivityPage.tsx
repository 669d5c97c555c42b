import { useEffect, useState } from 'preact/hooks';
import { ChoiceRow, NumericField } from '../../kit/fields';
import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { TakeBack } from '../../kit/log/TakeBack';
import { minutesOf } from '../../lib/counted';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { activityStore, addMinutes, readActivityWeek, updateActivityWeek } from './activityWeek';
import '../../kit/log/log.css';

const atLeast150 = '١٥٠ دقيقة على الأقل في الأسبوع (الدليل: ١٥٠ - ٣٠٠)';
const adults = { id: 'adult', t: 'بالغين (١٨ - ٦٤)', target: 150, unit: atLeast150 };
const activityTargets = [
  {
    id: 'kid',
    t: 'أطفال ومراهقين (٥ - ١٧)',
    target: 420,
    unit: 'متوسط ٦٠ دقيقة في اليوم، يعني ٤٢٠ في الأسبوع',
  },
  adults,
  { id: 'old', t: 'كبار السن (٦٥ فأكتر)', target: 150, unit: atLeast150 },
];

function WeekCounter() {
  useStore(activityStore);
  useEveryMinute();
  const { g, m } = readActivityWeek();
  const [typed, setTyped] = useState('');
  /** The minutes that were wiped last can be taken back. */
  const [wiped, setWiped] = useState(0);
  // The week of now stands on the device from here on: the summary of the week reads it.
  useEffect(() => {
    updateActivityWeek({});
  }, []);

  const { target, unit } = activityTargets.find(({ id }) => id === g) ?? adults;
  const percent = Math.min(100, Math.round((m / target) * 100));
  const addTyped = (event: Event) => {
    event.preventDefault();
    addMinutes(Number(typed));
    setTyped('');
  };
  const wipe = () => {
    // A second tap finds nothing more to wipe.
    if (m > 0 && updateActivityWeek({ m: 0 })) setWiped(m);
  };
  const takeBack = () => {
    if (updateActivityWeek((week) => ({ m: week.m + wiped }))) setWiped(0);
  };
  return (
    <>
      <ChoiceRow
        label="الفئة"
        stack
        options={activityTargets.map(({ id, t }) => [id, t] as const)}
        value={g}
        onChange={(group) => updateActivityWeek({ g: group })}
      />
      <p class="dz-wp">الهدف: {unit}.</p>
      <div class="dz-card">
        <p class="dz-tally">
          <span>
            <b>{m}</b> دقيقة من {target}
          </span>
        </p>
        <div
          class={`dz-bar${percent === 100 ? ' is-done' : ''}`}
          role="progressbar"
          aria-label="دقايق الأسبوع"
          aria-valuenow={percent}
          aria-valuemin={0}
          aria-valuemax={100}
        >
          <span style={{ inlineSize: `${percent}%` }} />
        </div>
        <p role="status">{percent === 100 ? 'وصلت للهدف الأسبوعي. كمّلي لو حابّة.' : `فاضل ${minutesOf(target - m)}.`}</p>
      </div>
      <div class="dz-choice">
        {[10, 20, 30, 60].map((amount) => (
          <button key={amount} type="button" onClick={() => addMinutes(amount)}>
            +{minutesOf(amount)}
          </button>
        ))}
      </div>
      <form class="dz-entry" onSubmit={addTyped}>
        <div>
          <NumericField label="دقايق" placeholder="دقايق" value={typed} onChange={setTyped} />
        </div>
        <button type="submit" class="dz-btn">
          ضيفي
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={wipe}>
          صفّري
        </button>
      </form>
      {wiped > 0 && (
        <TakeBack gone="العداد اتصفّر." onClick={takeBack}>
          إلغاء التصفير
        </TakeBack>
      )}
    </>
  );
}

const tools = { week: WeekCounter };

export const PhysicalActivityPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
