import { useState } from 'preact/hooks';
import { DateSelect } from '../../kit/DateSelect';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { UrgentText } from '../../kit/guide/GuideText';
import { PageChips, PageLink } from '../../kit/links';
import { ClockField } from '../../kit/log/fields';
import { RecordList } from '../../kit/log/RecordList';
import { TakeBack } from '../../kit/log/TakeBack';
import { PersonalNotebookDisclaimer } from '../../kit/personal';
import { spanOf } from '../../lib/counted';
import { localDateKey, parseDateKey } from '../../lib/dates';
import { longDate } from '../../lib/dateText';
import { useStore } from '../../services/stores/store';
import { useToday } from '../../services/useEveryMinute';
import {
  clockTextToMinutes,
  hoursMinutesText,
  type SleepLogEntry,
  saveNight,
  sleepDurationMinutes,
  sleepLog,
  updateNights,
} from './sleepLog';
import signs from './sleepSigns.built';
import '../../kit/log/log.css';
import './notebooks.css';

type Said = readonly [tone: 'ok' | 'error', text: string];

function save(night: SleepLogEntry): Said {
  const isWhole = parseDateKey(night.d) && [night.bed, night.wake].every((clock) => clockTextToMinutes(clock) >= 0);
  if (!isWhole) return ['error', 'اكتبي التاريخ ووقتين صح'];
  if (night.d > localDateKey()) return ['error', 'اليوم ده لسه ما جاش.'];
  return saveNight(night) ? ['ok', 'اتحفظ على الجهاز'] : ['error', 'ما اتحفظش على الجهاز. المكتوب لسه هنا.'];
}

function NewNight() {
  const today = useToday();
  /** Without a day it is today's; a day that was taken out again is ''. */
  const [typed, setTyped] = useState({ d: undefined as string | undefined, bed: '23:00', wake: '07:00' });
  const night: SleepLogEntry = { ...typed, d: typed.d ?? today };
  const [said, say] = useState<Said>();
  /** Who works at night sleeps twice in a day, or writes yesterday's sleep down after midnight. */
  const [replaced, setReplaced] = useState<SleepLogEntry>();
  const quiet = () => {
    say(undefined);
    setReplaced(undefined);
  };
  const change = (some: Partial<typeof typed>) => {
    setTyped({ ...typed, ...some });
    quiet();
  };
  const press = () => {
    const before = sleepLog.load().find(({ d }) => d === night.d);
    const result = save(night);
    say(result);
    if (result[0] === 'ok' && before && (before.bed !== night.bed || before.wake !== night.wake)) setReplaced(before);
  };
  return (
    <section class="dz-sec">
      <div class="dz-field">
        <span>تاريخ ليلة النوم</span>
        <DateSelect
          aria-label="تاريخ ليلة النوم"
          value={night.d}
          max={today}
          // Who chose today means the day on which it is saved.
          onChange={({ target }) => change({ d: target.value === today ? undefined : target.value })}
        />
      </div>
      <div class="dz-clocks">
        <ClockField label="نمتي الساعة" value={night.bed} onChange={(bed) => change({ bed })} />
        <ClockField label="صحيتي الساعة" value={night.wake} onChange={(wake) => change({ wake })} />
      </div>
      <p class="dz-said">
        المدة (حسبتها أنا): <b>{hoursMinutesText(sleepDurationMinutes(night))}</b>
      </p>
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={press}>
          احفظي
        </button>
      </div>
      <p class={`dz-status${said ? ` is-${said[0]}` : ''}`} role="status">
        {said?.[1]}
      </p>
      {replaced && (
        <TakeBack gone="النوم اللي كان متسجل لليوم ده اتمسح." onClick={() => saveNight(replaced) && quiet()} />
      )}
    </section>
  );
}

/** The bar is full at twelve hours. */
const shareOfBar = (minutes: number) => `${Math.min(100, (minutes / 720) * 100)}%`;

const nightsShown = 7;

function LastNights({ log }: { log: readonly SleepLogEntry[] }) {
  const nights = log.slice(0, nightsShown);
  const total = nights.reduce((sum, night) => sum + sleepDurationMinutes(night), 0);
  return (
    <>
      {nights.length > 0 && (
        <p class="dz-wp">
          <b>آخر {spanOf(nights.length, 'ليلة', 'ليالي')}</b> · المتوسط (حسبته أنا):{' '}
          <b>{hoursMinutesText(total / nights.length)}</b>
        </p>
      )}
      <RecordList
        entries={log}
        update={updateNights}
        most={nightsShown}
        remove="امسحي"
        row={(night) => ({
          at: night.d,
          time: longDate(night.d, { year: false }),
          name: <>{hoursMinutesText(sleepDurationMinutes(night))}</>,
          note: (
            <span class="dz-bar" aria-hidden="true">
              <i style={{ inlineSize: shareOfBar(sleepDurationMinutes(night)) }} />
            </span>
          ),
        })}
      />
      {nights.length > 0 && <p class="dz-small">الشريط مقياسه ١٢ ساعة.</p>}
    </>
  );
}

/** When somebody went to bed and woke up. It counts, and judges nothing. */
export function SleepLogPage() {
  const [log] = useStore(sleepLog);
  return (
    <GuidePageFrame
      title="سجل النوم"
      intro={
        <>
          اكتبي وقت نومك ووقت صحيانك. المدة والمتوسط حسبتهم أنا من اللي كتبتيه. ما فيش رقم "مناسب" هنا لأني ما قريتش
          مصدر رسمي في الصفحة دي. لنصايح الأرق افتحي قسم <PageLink to="/adult-mental">الصحة النفسية للكبار</PageLink>{' '}
          (فيه صفحة NHS عن الأرق).
        </>
      }
    >
      <NewNight />
      <LastNights log={log} />
      <UrgentText>{signs.daytime}</UrgentText>
      <PageChips
        pages={[
          ['/calm', 'تهدئة ٣ دقايق'],
          ['/evening', 'روتين المساء'],
        ]}
      />
      <PersonalNotebookDisclaimer />
    </GuidePageFrame>
  );
}
