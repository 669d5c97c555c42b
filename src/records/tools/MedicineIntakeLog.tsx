import { useState } from 'preact/hooks';
import { TakeBack } from '../../kit/log/TakeBack';
import { counted } from '../../lib/counted';
import type { Update } from '../../services/stores/store';
import {
  type MedicineIntakeEntry,
  mostIntakes,
  timesLately,
  type WithIntakes,
  withIntake,
  withoutIntake,
} from '../medicines/intakes';
import { formatShortDateTime } from '../medicines/medicineTimes';

const words = { taken: 'خدتيها', skipped: 'فوّتّيها' };

/** Nobody takes a medicine again within this time: it was a second tap. */
const aMinute = 60_000;

export interface MedicineIntakeLogProps<Medicine extends WithIntakes> {
  x: Medicine;
  /** Changes this medicine where it is stored. */
  upd: Update<Medicine>;
}

/** Each dose that was taken or missed, with a tap. */
export function MedicineIntakeLog<Medicine extends WithIntakes>({ x, upd }: MedicineIntakeLogProps<Medicine>) {
  const [cleared, setCleared] = useState<readonly MedicineIntakeEntry[]>([]);
  const [newest] = x.log;
  const add = (s: MedicineIntakeEntry['s']) => {
    if (newest?.s === s && Math.abs(Date.now() - newest.t) < aMinute) return;
    setCleared([]);
    upd((fresh) => withIntake(fresh, { t: Date.now(), s }));
  };
  const clear = (gone: readonly MedicineIntakeEntry[]) => {
    if (upd((fresh) => gone.reduce(withoutIntake, fresh))) setCleared(gone);
  };
  const restore = () => {
    const back = (log: readonly MedicineIntakeEntry[]) =>
      [...log, ...cleared].sort((one, other) => other.t - one.t).slice(0, mostIntakes);
    if (upd((fresh) => ({ ...fresh, log: back(fresh.log) }))) setCleared([]);
  };
  const times = (of: MedicineIntakeEntry['s']) => counted(timesLately(x.log, of), 'مرة', 'مرات');

  return (
    <>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" onClick={() => add('taken')}>
          خدتيها دلوقتي
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={() => add('skipped')}>
          فوّتّيها
        </button>
      </div>
      {newest && (
        <>
          <p role="status">{`آخر ٧ أيام: خدتيها ${times('taken')}، فوّتّيها ${times('skipped')}. (من اللي اتسجل بس.)`}</p>
          <small>
            {x.log.slice(0, 6).map(({ t, s }, at) => (
              <span key={`${t} ${at}`} class="dz-sentence">
                {at > 0 && <span class="dz-unseen"> · </span>}
                {words[s]} <bdi>{formatShortDateTime(t)}</bdi>
              </span>
            ))}
          </small>
          <button type="button" class="dz-do" onClick={() => clear([newest])}>
            امسحي آخر مرة
          </button>
          {x.log.length > 1 && (
            <button type="button" class="dz-do" onClick={() => clear(x.log)}>
              امسحي السجل ده
            </button>
          )}
        </>
      )}
      {cleared.length > 0 && <TakeBack gone={cleared.length > 1 ? 'السجل اتمسح.' : 'اتمسحت.'} onClick={restore} />}
    </>
  );
}
