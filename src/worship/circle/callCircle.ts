import { daysOf } from '../../lib/counted';
import { type DateKey, daysBetween, localDateKey, parseDateKey } from '../../lib/dates';
import { phonesIn } from '../../lib/phones';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';
import { updateTodayHabits } from '../habits/dailyRecord';

/** Somebody to stay in touch with. */
export interface CirclePerson {
  id: string;
  n: string;
  /** As phones dial it. Two numbers stand apart by a comma. */
  ph?: string;
  /** The day of the last call */
  last?: DateKey;
}

export const mostInCircle = 5;
export const longestName = 40;

export const callCircle = defineStore<CirclePerson[]>({
  key: 'kirot-circle-v1',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .map(({ ph, last, ...person }) => ({
        ...person,
        id: textOf(person.id),
        n: textOf(person.n),
        ...(textOf(ph) && { ph: textOf(ph) }),
        ...(parseDateKey(textOf(last)) && { last: textOf(last) }),
      }))
      .filter(({ id, n }) => id && n),
});

/** True when there is a name and room for it, and the device kept it. */
export function addToCircle(name: string, number: string): boolean {
  const n = name.trim().slice(0, longestName);
  const ph = phonesIn(number)
    .map(({ tel }) => tel)
    .join(', ');
  if (!n || callCircle.load().length >= mostInCircle) return false;
  return callCircle.update((people) => [...people, { id: String(Date.now()), n, ...(ph && { ph }) }]);
}

/** Every call counts, also the second one on a day. */
export function noteCall(id: string): void {
  callCircle.update((people) =>
    people.map((person) => (person.id === id ? { ...person, last: localDateKey() } : person)),
  );
  updateTodayHabits((day) => ({ ...day, call: [...(day.call ?? []), id] }));
}

export function sinceLastCall({ last }: CirclePerson): string {
  if (!last) return 'لسه ما سجلتيش مكالمة';
  const days = daysBetween(last, localDateKey());
  return days <= 0 ? 'كلمتيه النهاردة' : `من ${daysOf(days)}`;
}
