import { isOver } from '../../guides/women/pregnancyFile';
import { addDays, daysBetween, localDateKey, parseDateKey, pregnancyDays } from '../../lib/dates';

/** The expected day that was picked, 'YYYY-MM-DD' or ''. */
export const dueCountdownKey = 'kirot-due-date';

/** 40 weeks from the first day of the last period. '' without one. */
export const dueFromLastPeriod = (lastPeriod: string): string =>
  parseDateKey(lastPeriod) ? addDays(lastPeriod, pregnancyDays) : '';

/** '' for no date, and for that of a pregnancy that is over. */
const stillToCome = (due: string) => (parseDateKey(due) && !isOver(addDays(due, -pregnancyDays)) ? due : '');

/** The day that is counted to: the picked one, or else the one from the last period. */
export function expectedDay(picked: string, lastPeriod: string) {
  const own = stillToCome(picked);
  const computed = stillToCome(dueFromLastPeriod(lastPeriod));
  const due = own || computed;
  return { due, isPicked: own !== '', computed, hasEnded: !due && Boolean(parseDateKey(picked) || lastPeriod) };
}

export interface Countdown {
  /** Below 1 on the day and after it. */
  days: number;
  /** About which week of the pregnancy it is. */
  week: number;
}

export function countdownTo(due: string, today = localDateKey()): Countdown {
  const days = daysBetween(today, due);
  return { days, week: Math.max(0, 40 - Math.ceil(days / 7)) };
}

/** One text for everybody, or [for the mother, for her partner]. */
type Line = string | readonly [mother: string, partner: string];

export const dueCountdownLines: readonly Line[] = [
  'كل يوم بيعدي بيقرب أول حضن.',
  ['البيبي بيكبر جواكي على مهله، وكل حاجة في ميعادها.', 'البيبي بيكبر على مهله، وكل حاجة في ميعادها.'],
  ['جهزي شنطة المستشفى من دلوقتي، وسيبيها جنب الباب.', 'جهز معاها شنطة المستشفى من دلوقتي، وسيبوها جنب الباب.'],
  'الانتظار صعب، بس اللي جاي يستاهل.',
  ['حكايتك مع البيبي بتكبر كل يوم.', 'حكايتكم انتوا التلاتة بتكبر كل يوم.'],
  'النهارده خطوة كمان لأول نظرة.',
  ['ارتاحي شوية النهارده، واشربي مية كفاية.', 'خليها ترتاح شوية النهارده، وهات لها مية تشرب.'],
  'أحلى لحظة في السنة لسه جاية.',
  'قلب ماما وقلب بابا مستنيين سوا.',
  'العد مكمل، والفرحة بتكبر معاه.',
  ['خدي نفس عميق، وخرجيه على مهلك.', 'خد نفس عميق: هدوءك بيطمنها.'],
  ['فيه حد صغير مستني يشوف وشك.', 'فيه حد صغير عارف صوتك، ومستني يشوفك.'],
  'كل يوم بيكتب سطر جديد في حكايتكم.',
  'قريب هتسمعوا أحلى صوت في الدنيا.',
];

/** The line of a day: its number in the year decides. */
export function lineOfDay(today = localDateKey()): Line {
  const day = daysBetween(`${today.slice(0, 4)}-01-01`, today) + 1;
  return dueCountdownLines[day % dueCountdownLines.length] ?? '';
}
