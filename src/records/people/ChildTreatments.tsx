import { useRef, useState } from 'preact/hooks';
import { DateTimeSelect } from '../../kit/DateSelect';
import type { FieldTable, OwnField } from '../../kit/log/fieldTable';
import { RecordLog } from '../../kit/log/RecordLog';
import { TakeBack } from '../../kit/log/TakeBack';
import { secondTapMs } from '../../kit/secondTap';
import { UserText } from '../../kit/UserText';
import { dateTimeKey, localDateKey } from '../../lib/dates';
import { formatDate, formatDateTime } from '../../lib/dateText';
import { playMascotSound } from '../../services/audio/mascotVoice';
import type { Update } from '../../services/stores/store';
import type { ChildRecord, ChildTreatmentEntry } from '../childRecord';
import { downloadDoseReminderIcs } from '../medicines/doseCalendar';
import { asNeeded, howOften, nextDoseAt, withDoseTaken, withoutNext, zoneAt } from '../medicines/treatments';
import { Stroke } from './healthEvents';

const TakenAt: OwnField = ({ label, value, onChange }) => (
  <div class="dz-field">
    <span>{label}</span>
    <DateTimeSelect aria-label={label} value={value} onChange={(change) => onChange(change.target.value)} />
    <small class="dz-small">
      التطبيق بيحسب ميعاد الجرعة الجاية من الساعة اللي كتبتيها، وبيظهر لك تنبيه في أول الصفحة قبلها بنص ساعة، لو الموقع
      أو التطبيق مفتوح. لو مقفول مفيش تنبيه، لأن مفيش سيرفر ولا إشعارات. للتنبيه وهو مقفول استخدمي زرار «أضيفي تنبيه
      للتقويم» تحت كل جرعة، وبيرن من تقويم الموبايل قبل الجرعة بنص ساعة.
    </small>
  </div>
);

const fields = {
  disease: { kind: 'text', label: 'المرض' },
  treatment: { kind: 'text', label: 'العلاج' },
  dose: { kind: 'text', label: 'جرعة الدوا' },
  every: {
    kind: 'list',
    label: 'كل كام ساعة',
    // Chosen, never offered: the next dose is reckoned from it.
    empty: 'اختاري',
    options: [
      ['6', 'كل ٦ ساعات'],
      ['8', 'كل ٨ ساعات'],
      ['12', 'كل ١٢ ساعة'],
      ['24', 'كل ٢٤ ساعة'],
      [asNeeded, `${asNeeded}، من غير تنبيه`],
    ],
  },
  taken: { kind: TakenAt, label: 'الساعة اللي الطفل أخد فيها الدوا فعلا' },
} satisfies FieldTable;

const orDash = (text: string) => (text ? <UserText>{text}</UserText> : '-');

const row = ({ date, disease, treatment, dose, every, taken, next }: ChildTreatmentEntry) => ({
  at: date,
  time: formatDate(date),
  name: disease || treatment || <>-</>,
  note: (
    <>
      {disease && (
        <>
          العلاج: {orDash(treatment)}
          <Stroke />
        </>
      )}
      الجرعة: {orDash(dose)}
      <Stroke />
      {howOften(every)}
      <Stroke />
      آخر مرة: {formatDateTime(taken) || '-'}
      {next && next !== asNeeded && (
        <b class="dz-next">
          الجرعة الجاية: <span>{formatDateTime(next)}</span>
        </b>
      )}
    </>
  ),
});

/** The list has quarter hours, so a dose of just now may stand a little ahead. */
const isToCome = (taken: string) => taken > dateTimeKey(Date.now() + 15 * 60_000);

export interface ChildTreatmentsProps {
  child: ChildRecord;
  update: Update<ChildRecord>;
}

/** What the doctor prescribed for a child, and when the next dose is. */
export function ChildTreatments({ child, update }: ChildTreatmentsProps) {
  const [status, setStatus] = useState('');
  /** A treatment before its last dose: a finger slips, and the next one would be hours late. */
  const [before, setBefore] = useState<ChildTreatmentEntry>();
  const keep = (id: string, by: (fresh: ChildTreatmentEntry) => ChildTreatmentEntry): boolean =>
    update((fresh) => ({ ...fresh, meds: fresh.meds.map((entry) => (entry.id === id ? by(entry) : entry)) }));
  const change = (treatment: ChildTreatmentEntry, by: (fresh: ChildTreatmentEntry) => ChildTreatmentEntry) => {
    if (keep(treatment.id, by)) setBefore(treatment);
  };
  const takenAt = useRef(0);
  const take = (treatment: ChildTreatmentEntry) => {
    const now = Date.now();
    // Of two quick taps only the first has a way back to the treatment before this dose.
    if (before?.id === treatment.id && Math.abs(now - takenAt.current) < secondTapMs) return;
    takenAt.current = now;
    change(treatment, (fresh) => withDoseTaken(fresh));
  };
  const takeBack = ({ id, taken, next, zone }: ChildTreatmentEntry) => {
    if (keep(id, (fresh) => ({ ...fresh, taken, next, zone }))) setBefore(undefined);
  };
  const toCalendar = async (entry: ChildTreatmentEntry) => {
    const outcome = await downloadDoseReminderIcs(child.name || 'الطفل', entry);
    setStatus(
      outcome === 'no'
        ? 'الملف ما نزلش على الجهاز ده.'
        : outcome === 'saved'
          ? 'نزل ملف التنبيه. افتحيه عشان يدخل تقويم الموبايل.'
          : '',
    );
  };
  return (
    <>
      <p class="dz-wp dz-small">اكتبي اللي الدكتور قال عليه بالظبط. التطبيق مش بيقترح علاج ولا جرعة.</p>
      <RecordLog
        lit={false}
        fields={fields}
        long="treatment"
        who={child.id}
        save="إضافة لسجل العلاج"
        saved={() => {
          playMascotSound('med');
          return 'اتسجلت على جهازك.';
        }}
        check={({ disease, treatment, every, taken }) => {
          if (!disease.trim() && !treatment.trim()) return ['disease', 'اكتبي المرض أو العلاج الأول.'];
          if (!every) return ['every', 'اختاري الدوا بيتاخد كل كام ساعة.'];
          return isToCome(taken) && ['taken', 'الوقت ده لسه ما جاش. راجعي اليوم والساعة.'];
        }}
        make={(entry) => ({
          ...entry,
          date: localDateKey(),
          next: nextDoseAt(entry.taken, entry.every),
          zone: zoneAt(entry.taken),
        })}
        entries={child.meds}
        update={(change) => update((fresh) => ({ ...fresh, meds: change(fresh.meds) }))}
        row={row}
        below={(entry) => (
          <>
            <div class="dz-actions">
              <button type="button" class="dz-btn" onClick={() => take(entry)}>
                اتاخدت دلوقتي
              </button>
              {entry.next && (
                <>
                  <button type="button" class="dz-btn is-quiet" onClick={() => change(entry, withoutNext)}>
                    العلاج خلص
                  </button>
                  {entry.next !== asNeeded && (
                    <button type="button" class="dz-btn is-quiet" onClick={() => toCalendar(entry)}>
                      أضيفي تنبيه للتقويم (قبلها بنص ساعة)
                    </button>
                  )}
                </>
              )}
            </div>
            {before?.id === entry.id && (
              <TakeBack gone={before.next && !entry.next ? 'العلاج خلص.' : 'اتسجلت.'} onClick={() => takeBack(before)}>
                إلغاء
              </TakeBack>
            )}
          </>
        )}
      />
      <p class="dz-status" role="status">
        {status}
      </p>
    </>
  );
}
