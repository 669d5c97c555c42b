import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import type { FieldTable } from '../../kit/log/fieldTable';
import { RecordLog } from '../../kit/log/RecordLog';
import { ReminderTruth, usePermission } from '../../kit/log/ReminderSwitch';
import { UserText } from '../../kit/UserText';
import { formatDate } from '../../lib/dateText';
import type { Update } from '../../services/stores/store';
import { isSameMedicine } from '../medicines/intakes';
import { clockTo12HourArabic, doseTimes, ringsDaily } from '../medicines/medicineTimes';
import type { PtoolsMedicine } from '../medicines/ownMedicine';
import { savedAndRings } from '../medicines/savedAndRings';
import { scheduledMedicines } from '../medicines/scheduledMedicines';
import { DoseTimesField } from './DoseTimesField';
import { MedicineIntakeLog } from './MedicineIntakeLog';
import { RefillEstimate } from './RefillEstimate';

const prescribers = ['دكتور', 'صيدلي', 'بنفسي'].map((text) => [text, text] as const);

const fields = {
  name: { kind: 'text', label: 'اسم الدوا (زي ما على العلبة)', required: 'اكتبي اسم الدوا الأول.' },
  dose: { kind: 'text', label: 'الجرعة', short: true },
  times: { kind: 'text', label: 'المواعيد', short: true },
  since: { kind: 'day', label: 'من إمتى' },
  by: { kind: 'list', label: 'مين وصفه', options: prescribers, empty: 'اختاري' },
  rt: {
    kind: DoseTimesField,
    label: 'تنبيه قبل ميعاد الدوا: اختاري الساعات اللي بتاخدي فيها الدوا (زي ما قال الدكتور)',
  },
  lead: {
    kind: 'choice',
    label: 'نبهيني قبلها بـ',
    start: '30',
    options: [
      ['30', '٣٠ دقيقة'],
      ['60', 'ساعة'],
    ],
  },
  note: { kind: 'text', label: 'ملاحظات' },
} satisfies FieldTable;

function Details({ dose, times, since, by, note, rt, lead }: PtoolsMedicine) {
  const own = (text: string) => text && <UserText>{text}</UserText>;
  const parts: ComponentChildren[] = [
    own(dose),
    own(times),
    since && <>من {formatDate(since)}</>,
    by && `بنصيحة: ${by}`,
    own(note),
    rt && (
      <>
        تنبيه {doseTimes(rt).map(clockTo12HourArabic).join('، ')} قبلها بـ{lead === '60' ? 'ساعة' : '٣٠ دقيقة'}
      </>
    ),
  ].filter(Boolean);
  return (
    <>
      {parts.map((part, at) => (
        <span key={at} class="dz-sentence">
          {at > 0 && <span class="dz-unseen"> | </span>}
          {part}
        </span>
      ))}
    </>
  );
}

const savedWithoutTimes = 'اتحفظ من غير تنبيه، لأن ساعات التنبيه فاضية.';

interface PersonMedicinesProps {
  meds: readonly PtoolsMedicine[];
  update: Update<PtoolsMedicine[]>;
  who: string;
}

/** What somebody takes now, as the prescription says it, with what is counted and rung for each medicine. */
export function PersonMedicines({ meds, update, who }: PersonMedicinesProps) {
  const [permission, ask] = usePermission();
  const [addedId, setAddedId] = useState('');
  const added = meds.find(({ id }) => id === addedId);
  const changeOf =
    (id: string): Update<PtoolsMedicine> =>
    (change) =>
      update((fresh) => fresh.map((medicine) => (medicine.id === id ? change(medicine) : medicine)));

  return (
    <>
      <RecordLog
        lit={false}
        fields={fields}
        long="medicine"
        who={who}
        fold="دوا جديد"
        save="إضافة للقايمة"
        saved=""
        entries={meds}
        update={update}
        make={(typed) => {
          // Nobody is asked for reminders that nobody wants.
          if (typed.rt.trim()) void ask();
          setAddedId(typed.id);
          return { ...typed, left: '', perDay: '', leftAt: '', log: [] };
        }}
        row={(medicine) => ({ name: medicine.name, note: <Details {...medicine} /> })}
        below={(medicine) => (
          <>
            <MedicineIntakeLog x={medicine} upd={changeOf(medicine.id)} />
            <RefillEstimate x={medicine} upd={changeOf(medicine.id)} />
          </>
        )}
        afterwards={(medicine) =>
          scheduledMedicines.load().some(isSameMedicine(medicine)) && (
            <p class="dz-small">
              الدوا ده لسه بيرن من <PageLink to="/meds?at=medicines">مواعيد الدواء</PageLink>. لو الدكتور وقفه، امسحيه
              من هناك كمان.
            </p>
          )
        }
      >
        <p role="status">{added && (added.rt.trim() ? savedAndRings(permission) : savedWithoutTimes)}</p>
        <p class="dz-wp">
          <b>{ringsDaily}</b>
        </p>
        <p class="dz-small">
          في التطبيق (APK) بيطلع إشعار والتطبيق مقفول. في المتصفح بيطلع بس والموقع مفتوح. الإشعار مفيهوش اسم الدوا.
          الموقع مابيقولش جرعات ومابيحددش مواعيد: انتي اللي بتكتبيها.
        </p>
        {meds.some(({ rt }) => rt.trim()) && <ReminderTruth on permission={permission} onAsk={ask} />}
      </RecordLog>
    </>
  );
}
