import { PageLink } from '../../kit/links';
import type { FieldTable } from '../../kit/log/fieldTable';
import { RecordLog } from '../../kit/log/RecordLog';
import { ReminderTruth, usePermission } from '../../kit/log/ReminderSwitch';
import { UserText } from '../../kit/UserText';
import { inDays } from '../../lib/counted';
import { daysBetween } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { useToday } from '../../services/useEveryMinute';
import type { AdultAppointment, OwnVaccineEntry } from '../adultRecord';
import { appointmentReminder } from '../careReminders';
import type { AdultLists } from './adultPart';
import { RecordSection } from './RecordSection';

const vaccineFields = {
  name: { kind: 'text', label: 'اسم التطعيم', required: true },
  date: { kind: 'day', label: 'التاريخ', required: true },
} satisfies FieldTable;

const vaccineRow = ({ name, date }: OwnVaccineEntry) => ({
  at: date,
  time: '',
  name,
  note: (
    <>
      <span class="dz-unseen"> — </span>
      {formatDate(date)}
    </>
  ),
});

const appointmentFields = {
  date: { kind: 'day', label: 'التاريخ', required: true, max: '9999' },
  what: { kind: 'text', label: 'الميعاد أو التحليل', required: true },
  place: { kind: 'text', label: 'المكان (اختياري)' },
} satisfies FieldTable;

function countdown(date: string, today: string): string {
  const days = daysBetween(today, date);
  if (days < 0) return 'عدّى';
  return inDays(days);
}

const appointmentRow = ({ date, what, place }: AdultAppointment, today: string) => ({
  at: date,
  time: '',
  name: what,
  note: (
    <>
      {formatDate(date)}
      {place && (
        <>
          <span class="dz-unseen"> · </span>
          <br />
          <UserText>{place}</UserText>
        </>
      )}
      <b class="dz-next">{countdown(date, today)}</b>
    </>
  ),
});

/** What an adult was vaccinated with, and what is coming: each appointment rings on the morning before. */
export function OwnVaccinesAndAppointments({ p, update }: AdultLists) {
  const [permission, ask] = usePermission();
  const today = useToday();
  const [next] = p.appts.filter(({ date }) => date >= today).sort((one, other) => one.date.localeCompare(other.date));
  const rings = p.appts.some((appointment) => appointmentReminder(appointment).at > Date.now());
  return (
    <>
      <RecordSection
        title="تطعيماتك (اللي أخدتيها)"
        line={p.vacLog.length > 0 && <UserText>{p.vacLog.map(({ name }) => name).join('، ')}</UserText>}
      >
        <p class="dz-wp dz-small">
          سجل شخصي: اكتبي اسم التطعيم وتاريخه عشان يفضل معاكي. مواعيد تطعيمات الكبار في{' '}
          <PageLink to="/adult-vaccines">صفحة تطعيمات الكبار</PageLink>، واسألي الدكتور عن اللي يخصك.
        </p>
        <RecordLog
          lit={false}
          fields={vaccineFields}
          who={p.id}
          save="إضافة"
          make={(entry) => ({ ...entry, name: entry.name.trim() })}
          entries={p.vacLog}
          newestLast
          update={(change) => update((fresh) => ({ ...fresh, vacLog: change(fresh.vacLog) }))}
          row={vaccineRow}
          empty="لسه مفيش تطعيمات مسجلة."
        />
      </RecordSection>
      <RecordSection
        title="مواعيد وتحاليل جاية"
        id="appointments"
        line={
          next && (
            <>
              {formatDate(next.date)}: <UserText>{next.what}</UserText>
            </>
          )
        }
      >
        <p class="dz-wp dz-small">سجّلي الميعاد أو التحليل، وهيظهرلك تذكير الساعة ٩ الصبح قبلها بيوم (في التطبيق).</p>
        <RecordLog
          lit={false}
          fields={appointmentFields}
          long="appointment"
          who={p.id}
          save="إضافة الميعاد"
          saved={() => {
            // What is stored plans the reminder; the device may still have to allow it.
            void ask();
            return 'اتسجلت على جهازك.';
          }}
          make={(entry) => ({ ...entry, what: entry.what.trim(), place: entry.place.trim() })}
          entries={p.appts}
          newestLast
          soonestFirst
          update={(change) => update((fresh) => ({ ...fresh, appts: change(fresh.appts) }))}
          row={(appointment) => appointmentRow(appointment, today)}
          empty="مفيش مواعيد مسجلة."
        >
          {rings && <ReminderTruth on permission={permission} onAsk={() => void ask()} />}
        </RecordLog>
      </RecordSection>
    </>
  );
}
