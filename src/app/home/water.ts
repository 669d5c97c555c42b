import { type DateKey, localDateKey } from '../../lib/dates';
import { defineStore } from '../../services/stores/store';
import { fieldsOf, textOf } from '../../services/stores/storedJson';

/** The glasses of water of one day. */
export interface WaterDay {
  d: DateKey;
  n: number;
  goal: number;
}

const usualGoal = 8;

/** The last day on which anything was counted. Pages show `readWaterDay`. */
export const waterStore = defineStore<WaterDay>({
  key: 'kirot-water-v1',
  read(json) {
    const { d, n, goal } = fieldsOf(json);
    return { d: textOf(d), n: Math.max(0, Number(n) || 0), goal: Number(goal) || usualGoal };
  },
});

/** Today's glasses. Every change starts from here, so that a press just after midnight counts for the new day. */
export function readWaterDay(): WaterDay {
  const last = waterStore.load();
  const today = localDateKey();
  return last.d === today ? last : { d: today, n: 0, goal: last.goal };
}

export const saveWaterDay = (day: WaterDay): boolean => waterStore.save(day);
