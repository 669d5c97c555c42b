import { useState } from 'preact/hooks';
import { UserText } from '../../kit/UserText';
import { minutesOf } from '../../lib/counted';
import { dateTimeKey, localDateKey } from '../../lib/dates';
import { clockLabel, formatDateTime } from '../../lib/dateText';
import { playMascotSound } from '../../services/audio/mascotVoice';
import type { Dose, TakeBack } from './doses';
import '../../kit/log/log.css';

export interface DoseRowData {
  dose: Dose;
  /** It was answered a moment ago. */
  done?: { words: string; at: number; takeBack: TakeBack };
}

const aMinute = 60_000;

/** Time of the day; the day as well where it is not today. */
function doseTime(at: number, now = Date.now()): string {
  const time = new Date(at);
  const isToday = localDateKey(time) === localDateKey(new Date(now));
  return isToday ? clockLabel(time.getHours(), time.getMinutes()) : formatDateTime(dateTimeKey(at));
}

const whenOf = (at: number, now: number) =>
  at > now ? `الجرعة الجاية كمان ${minutesOf(Math.max(1, Math.round((at - now) / aMinute)))}` : 'ميعاد الجرعة عدّى';

/** Among doses of one time: each person's together. */
const placeOf = ({ who, id }: Dose) => `${who} ${id}`;

/**
 * The doses as rows. One that was answered stays in its place for a minute, with a way back: a finger slips, and a child's
 * next dose would be hours late.
 */
export function useDoseRows(doses: readonly Dose[]): [rows: DoseRowData[], setDone: (row: DoseRowData) => void] {
  const [answered, setAnswered] = useState<readonly DoseRowData[]>([]);
  const recent = answered.filter(({ done }) => done && Date.now() - done.at < aMinute);
  const rows = [
    ...recent,
    ...doses.filter(({ id }) => !recent.some(({ dose }) => dose.id === id)).map((dose) => ({ dose })),
  ].sort(({ dose: one }, { dose: other }) => one.at - other.at || placeOf(one).localeCompare(placeOf(other)));
  const setDone = (row: DoseRowData) =>
    setAnswered([...recent.filter(({ dose }) => dose.id !== row.dose.id), ...(row.done ? [row] : [])]);
  return [rows, setDone];
}

/** A dose that is due, with the buttons that answer for it. */
export function DoseRow({ dose, done, onDone }: DoseRowData & { onDone: (row: DoseRowData) => void }) {
  const { at, who, medicine, take, end } = dose;
  const whose = who && (
    <>
      <UserText>{who}</UserText>:{' '}
    </>
  );
  const answer = (words: string, change: () => TakeBack | undefined) => {
    const takeBack = change();
    if (!takeBack) return;
    if (change === take) playMascotSound('med');
    onDone({ dose, done: { words, at: Date.now(), takeBack } });
  };
  if (done) {
    return (
      <li class="dz-gone">
        <span>
          {done.words} {whose}
          <UserText>{medicine}</UserText>
        </span>
        <button type="button" class="dz-do" onClick={() => done.takeBack() && onDone({ dose })}>
          إلغاء
        </button>
      </li>
    );
  }
  // After a day the treatment is more likely over than the dose just given.
  const isOld = end && Date.now() - at > 24 * 60 * aMinute;
  return (
    <li>
      <p>
        <small>
          <span aria-live="off">{whenOf(at, Date.now())}</span> <bdi>({doseTime(at)})</bdi>
        </small>
        <span class="dz-unseen"> - </span>
        <b>
          {whose}
          <UserText>{medicine}</UserText>
        </b>
      </p>
      <div>
        <button type="button" class={isOld ? 'dz-do' : 'dz-btn'} onClick={() => answer('اتسجل:', take)}>
          اتاخدت
        </button>
        {end && at <= Date.now() && (
          <button type="button" class={isOld ? 'dz-btn' : 'dz-do'} onClick={() => answer('خلص:', end)}>
            العلاج خلص
          </button>
        )}
      </div>
    </li>
  );
}
