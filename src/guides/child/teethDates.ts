import { daysOf } from '../../lib/counted';
import { addDays, type DateKey, daysBetween, localDateKey } from '../../lib/dates';
import { padTwoDigits } from '../../lib/digits';
import { defineStore } from '../../services/stores/store';
import { fieldsOf } from '../../services/stores/storedJson';

/** Who wants to be told, by the child's id. */
export const teethAlerts = defineStore<Readonly<Record<string, unknown>>>({ key: 'kirot-teeth-v1', read: fieldsOf });

/** In months from the birth on. */
const teethMilestones = [
  {
    from: 6,
    to: 12,
    title: 'أول سن ممكن يبان',
    note: 'أول سن بييجي حوالي ٦ شهور، وغالبا تحت من قدام. قبله امسحي اللثة، وأول ما يبان اغسليه بمعجون فلورايد قد حبة الرز.',
  },
  {
    from: 11,
    to: 12,
    title: 'أول زيارة لدكتور الأسنان',
    note: 'أول زيارة بعد أول سن، ومش بعد عيد ميلاده الأول (ADA).',
  },
  {
    from: 25,
    to: 33,
    title: 'آخر الأضراس اللبنية (التانية) بتظهر',
    note: 'الضرس التاني بييجي بين ٢٣ و٣٣ شهر. على ٣ سنين أغلب الأطفال عندهم الـ ٢٠ سنة كلهم.',
  },
  {
    from: 72,
    to: 84,
    title: 'بداية تبديل الأسنان اللبنية',
    note: 'القواطع اللي قدام بتتبدل الأول، على ٦ لـ ٧ سنين.',
  },
] as const;

/** The same day some months on. A month that is too short runs on into the next: 31 August and 6 months is 3 March. */
function teethAddMonths(birth: DateKey, months: number): DateKey {
  const [year = 0, month = 1, day = 1] = birth.split('-').map(Number);
  const first = new Date(year, month - 1 + months, 1, 12);
  return addDays(`${first.getFullYear()}-${padTwoDigits(first.getMonth() + 1)}-01`, day - 1);
}

export const isBirthDate = (text: string) => /^\d{4}-\d{2}-\d{2}$/.test(text);

export const milestonesOf = (birth: DateKey) =>
  teethMilestones.map(({ from, to, ...words }) => ({
    ...words,
    from: teethAddMonths(birth, from),
    to: teethAddMonths(birth, to),
  }));

export interface ChildWithTeeth {
  id: string;
  name: string;
  birth: string;
}

/** What begins within a week, for every child whose parents want to be told. */
export const teethMessages = (
  children: readonly ChildWithTeeth[],
  wanted: Readonly<Record<string, unknown>>,
  today: DateKey = localDateKey(),
) =>
  children
    .filter(({ id, birth }) => wanted[id] === true && isBirthDate(birth))
    .flatMap(({ name, birth }) =>
      milestonesOf(birth).flatMap(({ title, from }) => {
        const days = daysBetween(today, from);
        if (days < 0 || days > 7) return [];
        return [{ name, text: `${title} ${days === 0 ? 'من النهارده' : `خلال ${daysOf(days)}`}.` }];
      }),
    );
