import { useEffect } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import { clockLabel } from '../../lib/dateText';
import { DoseRow, useDoseRows } from '../../records/medicines/DoseRow';
import { allDoses, isDue, nextDoses } from '../../records/medicines/doses';
import { useHouseholdRecords } from '../../records/useHouseholdRecords';
import { useEveryMinute } from '../../services/useEveryMinute';

/** What comes next is due today or in the coming night. */
function timeOf(at: number): string {
  const time = new Date(at);
  const day = localDateKey(time) === localDateKey() ? '' : 'بكرة ';
  return `${day}الساعة ${clockLabel(time.getHours(), time.getMinutes())}`;
}

export interface TodayMedicinesProps {
  /** Told whether a dose is due or still to come: then this card is the lit one. */
  onNext: (hasNext: boolean) => void;
}

/** The medicines that are due in the household, each with its button, and those that come next. */
export function TodayMedicines({ onNext }: TodayMedicinesProps) {
  useEveryMinute();
  useHouseholdRecords();
  const doses = allDoses();
  const [due, setDone] = useDoseRows(doses.filter((dose) => isDue(dose)));
  const next = nextDoses(doses);
  const hasNext = due.length + next.length > 0;
  useEffect(() => onNext(hasNext), [hasNext, onNext]);

  return (
    <section class={due.length > 0 ? 'dz-card is-lit' : hasNext ? 'dz-info is-lit' : 'dz-info'}>
      <b>
        <PageLink to="/meds?at=medicines">الدوا النهارده:</PageLink>
      </b>{' '}
      {!hasNext && 'خلصت مواعيد النهارده'}
      {due.length > 0 && (
        <ul class="dz-records">
          {due.map((row) => (
            <DoseRow key={row.dose.id} {...row} onDone={setDone} />
          ))}
        </ul>
      )}
      {next[0] && (
        <p>
          الجاي:{' '}
          {next.map(({ id, who, medicine }, at) => (
            <span key={id}>
              {at > 0 && '، '}
              <UserText>{medicine}</UserText>
              {who && (
                <>
                  {' '}
                  (<UserText>{who}</UserText>)
                </>
              )}
            </span>
          ))}{' '}
          {timeOf(next[0].at)}
        </p>
      )}
    </section>
  );
}
