import { counted } from '../../../lib/counted';
import { weekStartKey } from '../../../lib/dates';
import { formatHomeDate } from '../homeText';
import type { ChoresLog } from './choresStore';
import { type ChoreTask, choreBands, choreRewards } from './choreTables';

export const choreBandForMonths = (months: number | null): string => {
  if (months === null) return 'm6_8';
  if (months < 72) return 'm3_5';
  return months < 108 ? 'm6_8' : 'm9_12';
};

/** The tasks of an age. An id that older or newer versions stored counts as the middle one. */
export const choreBand = (id: string) => choreBands.find((band) => band.id === id) ?? choreBands[1];

/** The log with one day of one task ticked, or no longer ticked. */
export function withTick(log: ChoresLog['log'], owner: string, week: string, task: string, day: number) {
  const weeks = log[owner] ?? {};
  const tasks = weeks[week] ?? {};
  const { [day]: before, ...others } = tasks[task] ?? {};
  const days: Record<string, true> = before ? others : { ...others, [day]: true };
  return { ...log, [owner]: { ...weeks, [week]: { ...tasks, [task]: days } } };
}

export interface ChoreWeek {
  tasks: readonly (ChoreTask & { days: Readonly<Record<string, true>>; earned: number })[];
  total: number;
  most: number;
  /** The best reward that the stars reach. */
  reward: (typeof choreRewards)[number] | undefined;
}

export function choreWeek(weeks: ChoresLog['log'][string] | undefined, week: string, band: string): ChoreWeek {
  const tasks = choreBand(band).tasks.map((task) => {
    const days = weeks?.[week]?.[task.id] ?? {};
    return { ...task, days, earned: Object.keys(days).length * task.stars };
  });
  const total = tasks.reduce((sum, { earned }) => sum + earned, 0);
  const most = tasks.reduce((sum, { stars }) => sum + stars * 7, 0);
  return { tasks, total, most, reward: choreRewards.filter(({ stars }) => stars <= total).pop() };
}

export const certificateLine = (total: number, week: string) =>
  `جمع ${counted(total, 'نجمة', 'نجوم')} في مهام البيت الأسبوع ${week === weekStartKey() ? 'ده' : 'اللي فات'}`;

export const certificateText = (name: string, week: string, { tasks, total }: ChoreWeek): string =>
  [
    'شهادة شكر',
    `${name} ${certificateLine(total, week)} (${formatHomeDate(week)})`,
    '',
    ...tasks.map(({ title, earned }) => `• ${title}: ${counted(earned, 'نجمة', 'نجوم')}`),
  ].join('\n');
