// @vitest-environment happy-dom
import { render } from 'preact';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sparklinePath } from './sparkline';
import { WaterCounter } from './WaterCounter';
import { waterStore } from './water';

test.each([
  [[120], 'M4.0,17.0h0'],
  [[5, 5], 'M4.0,17.0L96.0,17.0h0'],
  [[100, 120, 110], 'M4.0,28.0L50.0,6.0L96.0,17.0h0'],
])('the line of %j', (values, path) => {
  expect(sparklinePath(values)).toBe(path);
});

const root = document.createElement('div');
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 4, 10, 23, 59) });
  localStorage.clear();
  document.body.append(root);
});
afterEach(() => {
  render(null, root);
  vi.useRealTimers();
});

const press = (name: string) => {
  const buttons = [...root.querySelectorAll('button')];
  buttons.find((button) => (button.getAttribute('aria-label') ?? button.textContent) === name)?.click();
};

test('a glass after midnight counts for the new day, and the goal stays', async () => {
  waterStore.save({ d: '2026-05-10', n: 6, goal: 10 });
  render(<WaterCounter />, root);
  press('كوباية');
  await vi.advanceTimersByTimeAsync(100);
  expect(root.textContent).toContain('7 من 10 أكواب');
  vi.setSystemTime(new Date(2026, 4, 11, 0, 0, 10));
  press('كوباية');
  expect(waterStore.load()).toEqual({ d: '2026-05-11', n: 1, goal: 10 });
});

test('the counter stays within its bounds', async () => {
  waterStore.save({ d: '2026-05-10', n: 0, goal: 20 });
  render(<WaterCounter />, root);
  press('أنقص كوباية');
  press('زودي الهدف');
  expect(waterStore.load()).toMatchObject({ n: 0, goal: 16 });
  for (let times = 0; times < 20; times++) press('قللي الهدف');
  expect(waterStore.load().goal).toBe(4);
});
