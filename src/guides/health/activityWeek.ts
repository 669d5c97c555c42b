import { weekStartKey } from '../../lib/dates';
import { defineStore } from '../../services/stores/store';
import { fieldsOf, textOf } from '../../services/stores/storedJson';

/** The minutes of one week. */
export interface ActivityWeek {
  /** The id of a row of `activityTargets`. */
  g: string;
  wk: string;
  m: number;
}

const usualGroup = 'adult';
const mostMinutes = 6000;

/** The Saturday on or before today, without leading zeros: '2026-5-30'. Phones hold it so. */
export const activityWeekKey = () => weekStartKey().split('-').map(Number).join('-');

/** The last week in which anything was counted. Whoever shows it reads `readActivityWeek`. */
export const activityStore = defineStore<ActivityWeek>({
  key: 'kirot-activity-v1',
  read(json) {
    const { g, wk, m } = fieldsOf(json);
    const minutes = Math.round(Number(m)) || 0;
    return { g: textOf(g) || usualGroup, wk: textOf(wk), m: Math.min(mostMinutes, Math.max(0, minutes)) };
  },
});

const ofThisWeek = (week: ActivityWeek): ActivityWeek => {
  const wk = activityWeekKey();
  return week.wk === wk ? week : { ...week, wk, m: 0 };
};

export const readActivityWeek = (): ActivityWeek => ofThisWeek(activityStore.load());

/** Every change starts from the week of now, so that a press just after midnight counts for the new one. */
export const updateActivityWeek = (change: Partial<ActivityWeek> | ((week: ActivityWeek) => Partial<ActivityWeek>)) =>
  activityStore.update((stored) => {
    const week = ofThisWeek(stored);
    return { ...week, ...(typeof change === 'function' ? change(week) : change) };
  });

/** Takes 1 to 600 minutes at a time. Anything else adds nothing. */
export function addMinutes(amount: number): void {
  if (!(amount > 0 && amount <= 600)) return;
  updateActivityWeek(({ m }) => ({ m: Math.min(mostMinutes, m + Math.round(amount)) }));
}
