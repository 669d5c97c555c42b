import { useState } from 'preact/hooks';
import { GuideText } from '../../kit/guide/GuideText';
import { PageLink } from '../../kit/links';
import { EntryForm } from '../../kit/log/EntryForm';
import type { FieldTable, ValuesOf } from '../../kit/log/fieldTable';
import { RecordList } from '../../kit/log/RecordList';
import { ReminderTruth, usePermission } from '../../kit/log/ReminderSwitch';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { PageTitle } from '../../kit/PageTitle';
import { newRecordId } from '../../lib/ids';
import { exactAlarmAdvice, openExactAlarmSettings } from '../../services/reminders/notificationCheck';
import { exactAlarmsAllowed } from '../../services/reminders/notificationPlugin';
import { canNotifyInBackground } from '../../services/reminders/notifications';
import { hasMedicines, InPersonFiles } from '../people/InPersonFiles';
import { MedicineIntakeLog } from '../tools/MedicineIntakeLog';
import { DailyReminderCard } from './DailyReminderCard';
import signs from './doseSigns.built';
import { isSameMedicine } from './intakes';
import { clockTo12HourArabic, ringsDaily } from './medicineTimes';
import { savedAndRings } from './savedAndRings';
import { scheduledMedicines, useScheduledMedicines } from './scheduledMedicines';

const missing = 'اكتبي اسم الدواء ووقت واحد على الأقل بصيغة ٠٨:٠٠.';

const fields = {
  name: { kind: 'text', label: 'اسم الدواء', placeholder: 'مثال: دواء الضغط', required: missing },
  first: { kind: 'time', label: 'وقت ١', step: 30, short: true },
  second: { kind: 'time', label: 'وقت ٢ (اختياري)', step: 30, short: true },
  third: { kind: 'time', label: 'وقت ٣ (اختياري)', step: 30, short: true },
  note: { kind: 'text', label: 'ملاحظة (اختياري)', placeholder: 'مثال: بعد الأكل' },
} satisfies FieldTable;

const timesOf = ({ first, second, third }: ValuesOf<typeof fields>) => [first, second, third].filter(Boolean);

const notAllowed =
  'اتحفظ الدواء، بس إذن الإشعارات مش متفعل. فعّليه من إعدادات جهازك (التطبيقات ← بيلان كيروت ← الإشعارات) عشان التذكير يوصل.';

/** The phone may hold alarms back for minutes until its owner says otherwise. */
function ExactAlarmBox({ onDone }: { onDone: () => void }) {
  return (
    <section class="dz-callout is-note" role="status">
      <h3>خطوة أخيرة مهمة</h3>
      <p class="dz-wp">{exactAlarmAdvice}</p>
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={() => void openExactAlarmSettings()}>
          افتحي إعداد التنبيهات الدقيقة
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={onDone}>
          تم
        </button>
      </div>
    </section>
  );
}

/** The household's medicines with their clock times. Whatever stands in the list rings. */
export function MedicinesSchedulePage() {
  const [medicines, update] = useScheduledMedicines();
  const [permission, ask] = usePermission();
  const [status, setStatus] = useState('');
  const [justSaved, setJustSaved] = useState(false);
  const [asksForExact, setAsksForExact] = useState(false);

  /** Only the phone's own alarms need leave to ring. A browser is asked by the button beside the truth. */
  const arm = async () => {
    setAsksForExact(false);
    setStatus('');
    if (!canNotifyInBackground) return setJustSaved(true);
    if (!(await ask())) return setStatus(notAllowed);
    if (await exactAlarmsAllowed()) setStatus('اتحفظ والتذكير هييجيك كل يوم في الميعاد، حتى لو مفيش نت خالص.');
    else setAsksForExact(true);
  };

  const save = (typed: ValuesOf<typeof fields>) => {
    const medicine = {
      id: newRecordId(),
      name: typed.name.trim(),
      times: timesOf(typed),
      note: typed.note.trim(),
      log: [],
    };
    const kept = update((fresh) => [...fresh, medicine]);
    if (kept) void arm();
    return kept;
  };

  return (
    <div class="dz-flow">
      <PageTitle>مواعيد الدواء</PageTitle>
      <DailyReminderCard />
      <div id="new-medicine">
        <p class="dz-wp">
          سجّلي دواكي ومواعيده، والتطبيق يفتكرك كل يوم في معاده. كل البيانات على جهازك بس، والتذكير بيشتغل من غير إنترنت.
        </p>
        <p class="dz-wp">
          <b>{ringsDaily}</b>
        </p>
        <p class="dz-small">
          بلاش جرعتين مع بعض لو ميعاد فات. الصيدلي يقولك تكملي إزاي. حبوب منع الحمل بس لها{' '}
          <PageLink to="/contraception?at=missed-pill">قاعدة تانية</PageLink>.
        </p>
        <p class="dz-small">
          <GuideText>{signs.twice}</GuideText>
        </p>
        <EntryForm
          fields={fields}
          long="medicine-times"
          check={(typed) => (timesOf(typed).length === 0 ? ['first', missing] : undefined)}
          save="احفظي وفعّلي التذكير"
          saved=""
          onSave={save}
        />
        <p role="status">
          {justSaved || (status === notAllowed && permission === 'granted') ? savedAndRings(permission) : status}
        </p>
        {asksForExact && (
          <ExactAlarmBox
            onDone={() => {
              setAsksForExact(false);
              setStatus('اتحفظ والتذكير هييجيك كل يوم في الميعاد.');
            }}
          />
        )}
      </div>
      <section class="dz-sec" id="medicines">
        <h2>أدويتك</h2>
        <UnreadableNote of={[scheduledMedicines]} />
        {medicines.length > 0 && <ReminderTruth on permission={permission} onAsk={ask} />}
        <RecordList
          entries={medicines}
          update={update}
          remove="امسحي"
          empty="لسه مفيش أدوية متسجلة."
          row={({ name, times, note }) => ({
            name,
            value: times.map((time, at) => (
              <span key={at}>
                {at > 0 && '، '}
                <bdi>{clockTo12HourArabic(time)}</bdi>
              </span>
            )),
            note,
          })}
          below={({ id, ...medicine }) => (
            <MedicineIntakeLog
              x={medicine}
              upd={(change) =>
                update((fresh) => fresh.map((other) => (other.id === id ? { ...other, ...change(other) } : other)))
              }
            />
          )}
          afterwards={(medicine) => (
            <InPersonFiles has={({ meds }) => meds.some(isSameMedicine(medicine))} part="medicines">
              الدوا ده لسه في الملف ده، وبيظهر في كارت الطوارئ. لو الدكتور وقفه، امسحيه من هناك كمان:
            </InPersonFiles>
          )}
        />
        <InPersonFiles has={hasMedicines} part="medicines">
          وفيه أدوية متسجلة في ملف كل فرد:
        </InPersonFiles>
      </section>
      <div>
        <p class="dz-small">
          تنبيه: الصفحة دي للتذكير بس. اسم الدواء وجرعته ومواعيده تتحدد مع الدكتور أو الصيدلي، واحنا مابنقولش دواء معين
          ينفع أو لأ.
        </p>
        <PageLink to="/my-files" class="dz-back">
          ملفاتي الصحية ←
        </PageLink>
      </div>
    </div>
  );
}
