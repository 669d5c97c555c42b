import { useState } from 'preact/hooks';
import { WhenToSeek } from '../kit/guide/WhenToSeek';
import { OutboundLink } from '../kit/links';
import { ListField } from '../kit/log/fields';
import { addDays, localDateKey } from '../lib/dates';
import { arabicMonthNames, longDate } from '../lib/dateText';
import { CalculatorFold } from './CalculatorFold';
import dueSigns from './data/dueSigns.built';
import { dueDateSourceUrl } from './data/sources';
import { Refusal } from './Refusal';
import { dueDateOf } from './sums/dueDate';
import '../kit/log/log.css';

const upTo = (count: number) => Array.from({ length: count }, (_, at) => String(at + 1));

/** When a child is expected, from the first day of the last period. */
export function DueDateCalculator() {
  const [chosen, setChosen] = useState({ day: '', month: '', year: '' });
  const today = localDateKey();
  const thisYear = Number(today.slice(0, 4));
  const due = dueDateOf(chosen.day, chosen.month, chosen.year, today);
  const lists = [
    { name: 'day', label: 'اليوم', options: upTo(31).map((day) => [day, day] as const) },
    { name: 'month', label: 'الشهر', options: arabicMonthNames.map((month, at) => [String(at + 1), month] as const) },
    {
      name: 'year',
      label: 'السنة',
      options: [1, 0, -1, -2].map((by) => [`${thisYear + by}`, `${thisYear + by}`] as const),
    },
  ] as const;

  return (
    <CalculatorFold name="تاريخ الولادة المتوقع">
      <p class="dz-wp">
        اختاري أول يوم في آخر دورة، والحاسبة تضيف ٤٠ أسبوع (٢٨٠ يوم). ده تقدير، والدكتور أو السونار بيصححه.
      </p>
      <div class="dz-times">
        {lists.map(({ name, label, options }) => (
          <ListField
            key={name}
            label={label}
            value={chosen[name]}
            options={[['', '—'], ...options]}
            onChange={(value) => setChosen((now) => ({ ...now, [name]: value }))}
          />
        ))}
      </div>
      <Refusal>{due.state === 'invalid' && 'التاريخ مش صحيح، راجعي اليوم والشهر.'}</Refusal>
      <div role="status">
        {due.state === 'known' && (
          <>
            <p class="dz-said">
              التاريخ المتوقع: <b>{longDate(due.due)}</b>
            </p>
            {due.tooLongAgo ? (
              <p>عدى على التاريخ ده {due.week} أسبوع، ومفيش حمل بيطول كده. راجعي السنة.</p>
            ) : (
              // Her husband may ask as well, and is in no week.
              due.week !== undefined && <p data-to-her>إنتي في الأسبوع {due.week} تقريبا من الحمل (حسب نفس الحساب).</p>
            )}
            {!due.tooLongAgo && due.due < today && (
              <WhenToSeek advice={addDays(due.due, 7) <= today ? dueSigns.weekAgo : dueSigns.passed} />
            )}
          </>
        )}
      </div>
      <p class="dz-small">
        الحمل عادة من ٣٧ لـ ٤٢ أسبوع من أول يوم في آخر دورة (NHS). يعني التاريخ ده تقدير، مش ميعاد ثابت. لو اليوم مش
        أكيد، أو الدورة مش منتظمة، الدكتور أو الممرضة يحسبوه بالسونار. المصدر:{' '}
        <OutboundLink href={dueDateSourceUrl}>
          <bdi>NHS</bdi> حاسبة تاريخ الولادة
        </OutboundLink>
      </p>
    </CalculatorFold>
  );
}
