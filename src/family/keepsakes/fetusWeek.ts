import { fetusSizeSourceUrl } from '../../guides/data/fetusSizes';
import { daysBetween, localDateKey } from '../../lib/dates';

export const [firstWeek, lastWeek] = [4, 40];

export const isShownWeek = (week: number): boolean => week >= firstWeek && week <= lastWeek;

/** Whole weeks since the first day of the last period; below 0 for a day that is still to come. */
export const weeksSince = (lastPeriod: string, today = localDateKey()): number =>
  Math.floor(daysBetween(lastPeriod, today) / 7);

const trimesters = [
  { until: 12, name: 'الثلث الأول', path: '1st-trimester' },
  { until: 27, name: 'الثلث التاني', path: '2nd-trimester' },
  { until: lastWeek, name: 'الثلث التالت', path: '3rd-trimester' },
];

/** The part of the pregnancy, and the page of the week in the guide that the sizes come from. */
export function trimesterOf(week: number): { name: string; source: string } {
  const { name, path } = trimesters.find(({ until }) => week <= until) ?? { name: '', path: '' };
  return { name, source: `${fetusSizeSourceUrl}${path}/week-${week}/` };
}
