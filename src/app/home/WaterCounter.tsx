import { Minus, Plus } from 'lucide-preact';
import { spanOf } from '../../lib/counted';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { fastingSetupFromFamilyRecord } from '../../worship/fasting/followUp';
import { hasLimitedWater } from '../../worship/fasting/warnings';
import { readWaterDay, saveWaterDay, type WaterDay, waterStore } from './water';

const leastGoal = 4;
const mostGoal = 16;

/** Works on what is stored now: after midnight that is the new day. */
function change(what: (day: WaterDay) => Partial<WaterDay>): void {
  const day = readWaterDay();
  saveWaterDay({ ...day, ...what(day) });
}

const drink = () => change(({ n }) => ({ n: n + 1 }));
const undrink = () => change(({ n }) => ({ n: Math.max(0, n - 1) }));
const lowerGoal = () => change(({ goal }) => ({ goal: Math.max(leastGoal, goal - 1) }));
const raiseGoal = () => change(({ goal }) => ({ goal: Math.min(mostGoal, goal + 1) }));

export function WaterCounter() {
  useEveryMinute();
  useStore(waterStore);
  const { n, goal } = readWaterDay();
  const reached = n >= goal;
  const note = hasLimitedWater(fastingSetupFromFamilyRecord().ill ?? [])
    ? 'مع مرض القلب أو الكلى، الهدف هو الكمية اللي دكتورك قال عليها.'
    : 'كل كوباية بتتسجل على جهازك بس، والعدّاد بيبدأ من جديد كل يوم.';
  return (
    <section class="dz-card" id="water" aria-label="عدّاد الميه اليومي">
      <p class="dz-row">
        <b class="dz-nl">الميه النهارده</b>
        <span aria-live="polite">{`${n} من ${spanOf(goal, 'كوباية', 'أكواب')}`}</span>
      </p>
      <div
        class={reached ? 'dz-bar is-done' : 'dz-bar'}
        role="progressbar"
        aria-label="الميه"
        aria-valuenow={n}
        aria-valuemin={0}
        aria-valuemax={goal}
      >
        <i style={{ inlineSize: `${Math.min(100, Math.round((n / Math.max(1, goal)) * 100))}%` }} />
      </div>
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={drink}>
          <Plus aria-hidden="true" />
          كوباية
        </button>
        <button type="button" class="dz-btn is-quiet" aria-label="أنقص كوباية" onClick={undrink}>
          <Minus aria-hidden="true" />
        </button>
      </div>
      <div class="dz-goal">
        <span>الهدف:</span>
        <button type="button" class="dz-round" aria-label="قللي الهدف" onClick={lowerGoal}>
          <Minus aria-hidden="true" />
        </button>
        <b>{goal}</b>
        <button type="button" class="dz-round" aria-label="زودي الهدف" onClick={raiseGoal}>
          <Plus aria-hidden="true" />
        </button>
      </div>
      <p class="dz-small" role="status">
        {reached ? 'وصلت لهدفك النهارده.' : note}
      </p>
    </section>
  );
}
