import { useEffect, useRef, useState } from 'preact/hooks';
import { ChoiceRow } from '../../kit/fields';
import { GuideText } from '../../kit/guide/GuideText';
import { PageLink } from '../../kit/links';
import { EntryForm } from '../../kit/log/EntryForm';
import type { FieldTable, ValuesOf } from '../../kit/log/fieldTable';
import { ReadingsChart } from '../../kit/log/ReadingsChart';
import { RecordList } from '../../kit/log/RecordList';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { PageTitle } from '../../kit/PageTitle';
import { spanOf } from '../../lib/counted';
import { localDateKey } from '../../lib/dates';
import { clockLabel } from '../../lib/dateText';
import { toArabicDigits } from '../../lib/digits';
import { newRecordId } from '../../lib/ids';
import { namedPart } from '../../services/route';
import { hasReadings, InPersonFiles } from '../people/InPersonFiles';
import { FullLogNote } from './FullLogNote';
import { NewReadingAdvice } from './NewReadingAdvice';
import {
  inFull,
  type Reading,
  type ReadingKind,
  readingKindInfo,
  readingKindOrder,
  readings,
  useReadings,
} from './readings';
import {
  readingDayMonth,
  readingsOfKind,
  readingTrendText,
  readingValueText,
  refusedPressure,
  withSignsInPlace,
} from './readingTexts';

const noNumber = 'اكتبي رقم صحيح الأول.';
const value = (label: string, placeholder: string) =>
  ({
    kind: 'number',
    decimal: true,
    label,
    placeholder,
    required: noNumber,
    wrong: (text: string) => Number(text) === 0 && noNumber,
  }) as const;

/** A narrow label would break a unit at its stroke. */
const nameWithUnit = (kind: ReadingKind) =>
  `${readingKindInfo[kind].n} (${readingKindInfo[kind].u.replace('/', '/\u2060')})`;
const sugarTimes = ['قبل الأكل', 'بعد الأكل', 'صايم'].map((text) => [text, text] as const);

const fields = {
  bp: {
    a: { ...value('الرقم الكبير', '١٢٠'), pair: 'b' },
    b: { kind: 'number', decimal: true, label: 'الرقم الصغير', placeholder: '٨٠' },
  },
  sugar: {
    a: value(nameWithUnit('sugar'), '١٠٠'),
    tag: { kind: 'list', label: 'إمتى؟', options: sugarTimes, empty: '—' },
  },
  weight: { a: value(nameWithUnit('weight'), '٧٥') },
} satisfies Record<ReadingKind, FieldTable>;

type Typed = Partial<ValuesOf<(typeof fields)['bp'] & (typeof fields)['sugar']>>;

/** What the fields say, in the shape and the unit of a reading: what was not measured is left out. */
const measured = (k: ReadingKind, { a, b, tag }: Typed) =>
  inFull({ k, a: Number(a), ...(Number(b) > 0 && { b: Number(b) }), ...(tag && { tag }) });

/** Morning and evening of one day are told apart by their time. After a journey it may belong to the day before. */
function clockOn({ d, at }: Reading): string {
  const time = new Date(at);
  return localDateKey(time) === d ? ` الساعة ${toArabicDigits(clockLabel(time.getHours(), time.getMinutes()))}` : '';
}

/** The correction that stands open. It waits while another page is open, like everything half typed. */
let waiting: { reading: Reading; kind: ReadingKind; turn: string } | undefined;

function corrected({ b, tag, ...old }: Reading, k: ReadingKind, typed: Typed): Reading {
  const before = { a: old.a, ...(b !== undefined && { b }), ...(tag && { tag }), at: Date.now() };
  return { ...old, ...measured(k, typed), prev: [...(old.prev ?? []), before] };
}

function ValueNote({ tag, prev, k }: Reading) {
  const before = prev?.[prev.length - 1];
  return (
    <>
      {tag && (
        <>
          <span class="dz-unseen"> · </span>
          {tag}{' '}
        </>
      )}
      {before && (
        <>
          (كان <bdi>{readingValueText({ k, ...before })}</bdi>)
        </>
      )}
    </>
  );
}

/** The kind that the address names: whoever taps a sugar on the start page sees the sugars. */
const namedKind = () => readingKindOrder.find((kind) => kind === namedPart());

/** The household's quick log: pressure, sugar or weight with one tap. */
export function ReadingsLogPage() {
  const [list, update] = useReadings();
  const [editing, setEditing] = useState(waiting);
  const [kind, setKind] = useState<ReadingKind>(waiting?.kind ?? namedKind() ?? 'bp');
  const [status, setStatus] = useState('');
  /** What a full device did not keep: a low sugar needs its answer all the same. */
  const [unkept, setUnkept] = useState<Reading>();
  const form = useRef<HTMLDivElement>(null);
  const { n, u } = readingKindInfo[kind];
  const shown = readingsOfKind(list, kind);
  const newest = shown.slice(0, 14).reverse();
  const busyDays = new Set(shown.filter(({ d }, at) => d === shown[at + 1]?.d).map(({ d }) => d));

  const turn = editing?.turn;
  useEffect(() => {
    if (!turn) return;
    form.current?.querySelector('input')?.focus({ preventScroll: true });
    form.current?.scrollIntoView({ block: 'center' });
  }, [turn]);

  const edit = (next: typeof editing, said = '') => {
    waiting = next;
    setEditing(next);
    setStatus(said);
  };
  const choose = (next: ReadingKind) => {
    if (waiting) waiting = { ...waiting, kind: next };
    setKind(next);
    setStatus('');
  };
  const save = (typed: Typed): boolean => {
    if (!editing) {
      const now = Date.now();
      const reading = { id: newRecordId(), d: localDateKey(new Date(now)), at: now, ...measured(kind, typed) };
      const kept = update((fresh) => [...fresh, reading]);
      setUnkept(kept ? undefined : reading);
      return kept;
    }
    const { id } = editing.reading;
    const kept = update((fresh) =>
      fresh.some((reading) => reading.id === id)
        ? fresh.map((reading) => (reading.id === id ? corrected(reading, kind, typed) : reading))
        : // It was deleted meanwhile: whoever corrects it wants it.
          [...fresh, corrected(editing.reading, kind, typed)],
    );
    if (kept) edit(undefined, `اتعدلت، والقراية القديمة محفوظة جنبها. ${trend()}`);
    return kept;
  };
  const trend = () => withSignsInPlace(readingTrendText(readings.load(), kind));

  return (
    <div class="dz-flow">
      <PageTitle>سجل القراءات</PageTitle>
      <div>
        <p class="dz-wp">
          سجّلي ضغطك أو سكرك أو وزنك بضغطة. الأرقام بتتحفظ على جهازك بس، مفيش حساب ولا رقم تليفون ولا إيميل، ومش بتتبعت
          لأي مكان.
        </p>
        <ChoiceRow
          label="نوع القراية"
          value={kind}
          options={readingKindOrder.map((option) => [option, readingKindInfo[option].n])}
          onChange={choose}
        />
        <div ref={form}>
          <EntryForm
            key={`${kind} ${turn}`}
            fields={fields[kind] as FieldTable}
            who={turn}
            from={
              editing && {
                a: String(editing.reading.a),
                b: String(editing.reading.b ?? ''),
                tag: editing.reading.tag ?? '',
              }
            }
            save={editing ? 'احفظي التعديل' : 'سجّلي'}
            check={(typed: Typed) => (kind === 'bp' ? refusedPressure(typed) : undefined)}
            saved={() => `اتسجلت على جهازك. ${trend()}`}
            onSave={save}
          >
            {editing && (
              <button type="button" class="dz-btn is-quiet" onClick={() => edit(undefined)}>
                إلغاء
              </button>
            )}
          </EntryForm>
        </div>
        <p role="status">{status}</p>
        <NewReadingAdvice key={kind} reading={unkept?.k === kind ? unkept : shown[0]} among={shown} />
        <FullLogNote />
      </div>
      {newest.length > 1 && (
        <section class="dz-sec">
          <h2>
            {n} — آخر {toArabicDigits(spanOf(newest.length, 'قراية', 'قرايات'))}
          </h2>
          <ReadingsChart pts={newest.map(({ d, a }) => ({ date: d, v: a }))} label={n} unit={u} />
          {kind === 'bp' && <p class="dz-small">الرسم للرقم الكبير بس (الضغط: الرقم الكبير).</p>}
        </section>
      )}
      {newest.length > 0 && (
        <section class="dz-sec">
          <h2>الأسبوع</h2>
          <p class="dz-wp">{trend()}</p>
          <p class="dz-small">
            ده وصف للأرقام اللي كتبتيها، مش تقييم طبي. الرقم المناسب لحالتك الدكتور هو اللي يقولك عليه.
          </p>
        </section>
      )}
      <section class="dz-sec">
        <h2>كل قرايات {n}</h2>
        <UnreadableNote of={[readings]} />
        <RecordList
          key={kind}
          entries={shown}
          update={update}
          most={30}
          remove="امسحي"
          empty="لسه مفيش قرايات مسجلة."
          row={(reading) => ({
            at: reading.at,
            time: (
              <>
                <bdi>{readingDayMonth(reading.d)}</bdi>
                {busyDays.has(reading.d) && clockOn(reading)}
              </>
            ),
            value: <bdi>{readingValueText(reading)}</bdi>,
            note: (reading.tag || reading.prev) && <ValueNote {...reading} />,
          })}
          actions={(reading, words) => (
            <button
              type="button"
              class="dz-do"
              aria-describedby={words}
              onClick={() => {
                setKind(reading.k);
                edit(
                  { reading, kind: reading.k, turn: `${reading.id} ${Date.now()}` },
                  `بتعدّلي قراية ${readingDayMonth(reading.d)} — غيّري الأرقام وبعدين احفظي.`,
                );
              }}
            >
              عدّلي
            </button>
          )}
        />
        <InPersonFiles has={hasReadings} part="readings">
          وفيه قرايات متسجلة في ملف كل فرد:
        </InPersonFiles>
      </section>
      <div>
        <p class="dz-small">
          <GuideText>معلومات صحية للتوعية، مش تشخيص وليس بديل عن الدكتور. ولو فيه خطر اتصلي بالإسعاف ١٢٣.</GuideText>
        </p>
        <PageLink to="/today" class="dz-back">
          النهاردة ←
        </PageLink>
      </div>
    </div>
  );
}
