import { useState } from 'preact/hooks';
import type { FieldTable } from '../../kit/log/fieldTable';
import { ReadingsChart } from '../../kit/log/ReadingsChart';
import { RecordLog } from '../../kit/log/RecordLog';
import { addDays, atClock, localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { pressureValues } from '../../lib/measured';
import { parseDecimalInput, typedLower, typedUpper } from '../../lib/typedNumber';
import type { Update } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { adultProfiles } from '../adults';
import { NewReadingAdvice } from '../readings/NewReadingAdvice';
import { mayBePregnant } from '../readings/pregnancyAtHome';
import { type Reading, type ReadingKind, readingKindInfo } from '../readings/readings';
import { refusedPressure } from '../readings/readingTexts';
import { newestFirst } from './newestFirst';
import type { PtoolsReading } from './personalTools';

const date = { kind: 'day', label: 'التاريخ', start: localDateKey, required: true } as const;

const sugarTimes = ['صايم', 'عشوائي', 'بعد الأكل'].map((text) => [text, text] as const);

const fields = {
  bp: {
    date,
    a: { kind: 'number', read: typedUpper, label: 'الرقم الكبير', required: true, pair: 'b' },
    b: { kind: 'number', read: typedLower, label: 'الرقم الصغير' },
  },
  sugar: {
    date,
    a: { kind: 'number', decimal: true, label: 'القراءة', required: true },
    kind: { kind: 'list', label: 'القياس كان', options: sugarTimes, empty: 'اختاري' },
  },
  weight: { date, a: { kind: 'number', decimal: true, label: 'الوزن (كجم)', required: true } },
} satisfies Record<ReadingKind, FieldTable>;

const charts = {
  bp: { unit: 'mmHg', lines: ['الرقم الكبير', 'الرقم الصغير'] },
  sugar: { unit: 'زي ما اتقاس', lines: undefined },
  weight: { unit: 'كجم', lines: undefined },
};

const periods = [
  [7, 'آخر ٧ أيام'],
  [30, 'آخر ٣٠ يوم'],
  [90, 'آخر ٩٠ يوم'],
  [0, 'الكل'],
] as const;

const mostRows = 8;

const valueText = ({ a, b }: PtoolsReading, isPressure: boolean) => (isPressure ? pressureValues(a, b) : a);

const row = (reading: PtoolsReading, isPressure: boolean) => ({
  at: reading.date,
  value: <bdi>{valueText(reading, isPressure)}</bdi>,
  note: reading.kind && <>({reading.kind})</>,
});

/** As the household's log holds it. Nobody typed the hour. */
function inLog({ id, date, kind, ...typed }: PtoolsReading, k: ReadingKind): Reading {
  const [a, b] = [parseDecimalInput(typed.a), parseDecimalInput(typed.b)];
  return { id, k, a, ...(b > 0 && { b }), d: date, at: atClock(date, '12:00'), tag: kind };
}

export interface PtoolsReadingListProps {
  kind: ReadingKind;
  list: readonly PtoolsReading[];
  /** Changes the stored list. False: the device did not keep it. */
  onChange: Update<PtoolsReading[]>;
  /** Whose readings they are. */
  who: string;
}

/** One kind of reading over the years: it shows the way they went, and judges none. */
export function PtoolsReadingList({ kind, list, onChange, who }: PtoolsReadingListProps) {
  // The curve of the last days moves on at midnight.
  useEveryMinute();
  const [days, setDays] = useState(0);
  /** The list as a full device did not keep it: a low sugar needs its answer all the same. */
  const [unkept, setUnkept] = useState<readonly PtoolsReading[]>();
  const update: typeof onChange = (change) => {
    const kept = onChange(change);
    setUnkept(kept ? undefined : change([...list]));
    return kept;
  };
  // Pressure comes first for most people; what nobody notes down yet stays folded.
  const [open] = useState(kind === 'bp' || list.length > 0);
  const noted = unkept ?? list;
  const [newest] = newestFirst(list);
  const isPressure = kind === 'bp';
  const title = readingKindInfo[kind].n;
  const adult = adultProfiles.load().adults.find(({ id }) => id === who);
  const today = localDateKey();
  const since = days ? addDays(today, -days) : '';
  // Only a reading of today is answered, beside those before it.
  const log = newestFirst(noted)[0]?.date === today ? noted.map((reading) => inLog(reading, kind)) : [];
  const points = list
    .filter((reading) => reading.date >= since)
    .map(({ date, a, b }) => ({
      date,
      v: isPressure ? [parseDecimalInput(a), parseDecimalInput(b) || Number.NaN] : parseDecimalInput(a),
    }))
    // The newest was added first: on one day the later reading ends the curve.
    .reverse();

  return (
    <details open={open}>
      <summary>
        <span class="dz-lt">
          {title}
          {newest && (
            <span class="dz-sub">
              <bdi>{valueText(newest, isPressure)}</bdi>، {formatDate(newest.date)}
            </span>
          )}
        </span>
      </summary>
      <RecordLog
        lit={false}
        // One type for the three tables: what a kind does not ask for stays empty.
        fields={fields[kind] as FieldTable}
        who={who}
        save="إضافة القراءة"
        check={(typed) => (isPressure ? refusedPressure(typed) : undefined)}
        entries={list}
        update={update}
        make={(values) => ({ date: '', a: '', b: '', kind: '', ...values })}
        row={(reading) => row(reading, isPressure)}
        most={mostRows}
      >
        <NewReadingAdvice
          reading={log.find(({ d }) => d === today)}
          among={log}
          pregnancy={!adult || mayBePregnant(adult)}
        />
        {list.length > 1 && (
          // biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere
          <div class="dz-tabs" role="group" aria-label="مدة المنحنى">
            {periods.map(([length, text]) => (
              <button key={length} type="button" aria-pressed={length === days} onClick={() => setDays(length)}>
                {text}
              </button>
            ))}
          </div>
        )}
        <ReadingsChart pts={points} label={title} {...charts[kind]} />
      </RecordLog>
      {list.length > mostRows && <p class="dz-small">معروض آخر ٨ قراءات، والمنحنى حسب المدة اللي اخترتيها.</p>}
    </details>
  );
}
