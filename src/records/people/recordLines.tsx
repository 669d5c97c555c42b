import type { ComponentChildren } from 'preact';
import type { LabResultEntry } from '../../kit/labResults';
import { UserText } from '../../kit/UserText';
import { daysBetween, localDateKey } from '../../lib/dates';
import { formatDate, formatDateTime } from '../../lib/dateText';
import { pressureValues } from '../../lib/measured';
import type { ChildRecord } from '../childRecord';
import { asNeeded } from '../medicines/treatments';
import { newestFirst } from '../tools/newestFirst';
import type { PtoolsSection } from '../tools/personalTools';
import { missedDoses, nextDose } from '../vaccines/vaccineDates';

/** What is noted under each question of a record, in one line; nothing where nothing is. */

const dated = (date: string, what: string): ComponentChildren => (
  <>
    {date && `${formatDate(date)}: `}
    <UserText>{what}</UserText>
  </>
);

export function eventLine(events: readonly { date: string; what: string }[]): ComponentChildren {
  const [last] = newestFirst(events);
  return last && dated(last.date, last.what);
}

export function labsLine(labs: readonly LabResultEntry[]): ComponentChildren {
  const [last] = newestFirst(labs);
  return last && dated(last.date, last.name);
}

export function growthLine({ growth }: ChildRecord): ComponentChildren {
  const [{ weight, height } = { weight: '', height: '' }] = newestFirst(growth);
  return [weight && `${weight} كجم`, height && `${height} سم`].filter(Boolean).join('، ');
}

const dayOf = (due: string) => {
  const days = daysBetween(localDateKey(), due);
  return days === 0 ? 'النهارده' : days === 1 ? 'بكرة' : formatDate(due);
};

/** What comes next, and what may have been missed: whoever reads only this line must not think that all is well. */
export function vaccinesLine(child: ChildRecord): ComponentChildren {
  const next = nextDose(child);
  const isLate = next && next.due < localDateKey();
  const missed = missedDoses(child).length - (isLate ? 1 : 0);
  return [
    next && `${isLate ? 'فات ميعاده' : 'الجاي'} ${dayOf(next.due)}: ${next.d.vaccines}.`,
    missed === 1 && 'وفيه تطعيم عدى ميعاده من غير علامة.',
    missed > 1 && `وفيه ${missed} عدى ميعادهم من غير علامة.`,
  ]
    .filter(Boolean)
    .join(' ');
}

/** The dose that comes first, of whatever the child takes. */
export function treatmentsLine({ meds }: ChildRecord): ComponentChildren {
  const [first] = meds.filter(({ next }) => next).sort((one, other) => (one.next < other.next ? -1 : 1));
  return (
    first && (
      <>
        {first.next === asNeeded ? asNeeded : `الجرعة الجاية ${formatDateTime(first.next)}`}:{' '}
        <UserText>{first.treatment || first.disease}</UserText>
      </>
    )
  );
}

/** The newest of each kind: somebody may write down old papers after today's reading. */
export function readingsLine(section: PtoolsSection): ComponentChildren {
  const [[bp], [sugar], [weight]] = [newestFirst(section.bp), newestFirst(section.sugar), newestFirst(section.weight)];
  return [
    bp && `الضغط ${pressureValues(bp.a, bp.b, ' على ')}`,
    sugar && `السكر ${sugar.a}`,
    weight && `الوزن ${weight.a}`,
  ]
    .filter(Boolean)
    .join('، ');
}
