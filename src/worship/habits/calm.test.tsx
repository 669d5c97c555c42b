// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { phaseAt } from './breathing';
import { CalmBreathingPage } from './CalmBreathingPage';
import { calmPlan, calmPlanText } from './calmPlan';
import { dailyRecord } from './dailyRecord';

const root = document.createElement('div');
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-04-22T23:58') });
  localStorage.clear();
  document.body.append(root);
});
afterEach(() => {
  act(() => render(null, root));
  vi.useRealTimers();
});

const press = (name: string) =>
  act(() =>
    Array.from(root.querySelectorAll('button'))
      .find(({ textContent }) => textContent === name)
      ?.click(),
  );
const wait = (seconds: number) => {
  for (let second = 0; second < seconds; second++)
    act(() => {
      vi.advanceTimersByTime(1000);
    });
};
const said = () => root.querySelector('[role="status"]')?.textContent;
const calm = () => Object.values(dailyRecord.load().days).map((day) => day.calm);

test.each([
  [0, 'طلّع', 6],
  [5, 'طلّع', 1],
  [6, 'استني', 3],
  [8, 'استني', 1],
  [9, 'خدي', 6],
  [14, 'خدي', 1],
  [15, 'طلّع', 6],
  [100, 'خدي', 5],
])('after %i seconds', (elapsed, word, left) => {
  const now = phaseAt(elapsed);
  expect([now.phase.text.split(' ')[0], now.left]).toEqual([word, left]);
});

test('the exercise waits while it is paused, and counts once, for the day on which it ends', () => {
  act(() => render(<CalmBreathingPage />, root));
  press('ابدأي');
  wait(100);
  press('وقّفي');
  wait(30);
  expect(root.textContent).toContain('فاضل 1:20');
  expect(calm()).toEqual([]);
  press('كمّلي');
  expect(said()).toBe('خدي النفس ببطء وبخفة');
  wait(80);
  expect(said()).toBe('خلصتي. حاسّة بإيه دلوقتي؟');
  expect(root.textContent).toContain('فاضل 0:00');
  wait(20);
  expect(calm()).toEqual([1]);
  expect(Object.keys(dailyRecord.load().days)).toEqual(['2026-04-23']);

  press('ابدأي');
  expect(root.textContent).toContain('فاضل 3:00');
  wait(179);
  press('من الأول');
  wait(10);
  expect(calm()).toEqual([1]);
});

test('a plan is copied in the order of its choices, with its empty lines', () => {
  localStorage.setItem('kirot-calmplan-v1', '{"soothe":["أمشي شوية","تنفس بطيء (صفحة تهدئة)"],"people":"ماما","x":1}');
  const plan = calmPlan.load();
  expect(calmPlanText(plan).split('\n')).toEqual([
    'خطتي للهدوء',
    'علامات إني متضايق: ',
    'اللي بيهديني: أمشي شوية، تنفس بطيء (صفحة تهدئة)',
    'ناس أكلمهم: ماما',
    'اللي يهمني: ',
    'هتمرن امتى وفين: ',
    'للطوارئ: ١٢٣',
  ]);
  calmPlan.update((fresh) => ({ ...fresh, values: 'الصدق' }));
  expect(JSON.parse(localStorage.getItem('kirot-calmplan-v1') ?? '')).toMatchObject({ x: 1, values: 'الصدق' });
});
