import { useState } from 'preact/hooks';
import { EntryForm } from '../../kit/log/EntryForm';
import type { FieldTable, ValuesOf } from '../../kit/log/fieldTable';
import { ReminderTruth, usePermission } from '../../kit/log/ReminderSwitch';
import { localDateKey } from '../../lib/dates';
import { refillReminderAt, refillRunOutDate } from '../medicines/medicineTimes';
import type { PtoolsMedicine } from '../medicines/ownMedicine';
import type { MedicineIntakeLogProps } from './MedicineIntakeLog';

const numbersMissing = 'اكتبي عدد الأقراص المتبقية وكام قرص في اليوم (أرقام بس).';

const fields = {
  left: { kind: 'number', label: 'فاضل كام قرص أو جرعة', required: numbersMissing },
  perDay: {
    kind: 'number',
    decimal: true,
    label: 'بتاخدي كام في اليوم (زي ما قال الدكتور)',
    required: numbersMissing,
    wrong: (text) => Number(text) <= 0 && numbersMissing,
  },
} satisfies FieldTable;

/** When a medicine runs out, from what its owner counts, and a reminder three days before. */
export function RefillEstimate({ x, upd }: MedicineIntakeLogProps<PtoolsMedicine>) {
  const [saves, setSaves] = useState(0);
  const [permission, ask] = usePermission();
  const runOut = refillRunOutDate(x.left, x.perDay, x.leftAt);
  const reminder = refillReminderAt(x);
  const isSilent = reminder !== null && permission !== 'granted' && permission !== 'unknown';
  const status =
    reminder && !isSilent
      ? `هنفكرك ${localDateKey(new Date(reminder))} الساعة ١٠ الصبح. حسبة تقريبية من أرقامك، مش نصيحة بجرعة.`
      : `اتسجل. المخزون هيخلص ${runOut}.`;

  const save = (numbers: ValuesOf<typeof fields>) => {
    const noted = { ...numbers, leftAt: localDateKey() };
    if (!upd((fresh) => ({ ...fresh, ...noted }))) return false;
    // The stored numbers stand in the fields again.
    setSaves((times) => times + 1);
    if (refillReminderAt(noted)) void ask();
    return true;
  };

  return (
    <details>
      <summary>
        <span>
          الدوا بيخلص؟{' '}
          {runOut && (
            <>
              ({runOut < localDateKey() ? 'المفروض خلص' : 'هيخلص تقريبا'} <bdi>{runOut}</bdi>)
            </>
          )}
        </span>
      </summary>
      <EntryForm
        key={saves}
        lit={false}
        fields={fields}
        who={x.id}
        from={{ left: x.left, perDay: x.perDay }}
        save="احسبي ونبهيني قبلها بـ ٣ أيام"
        onSave={save}
      />
      <p role="status">{saves > 0 && status}</p>
      {isSilent && <ReminderTruth on permission={permission} onAsk={() => void ask()} />}
      <p class="dz-small">
        الحساب بسيط من الأرقام اللي كتبتيها. الموقع مابيقولش جرعة. الإشعار مفيهوش اسم الدوا. لو الدوا بيخلص، كلمي دكتورك
        أو الصيدلي.
      </p>
    </details>
  );
}
