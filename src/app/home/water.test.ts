// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { readWaterDay, saveWaterDay } from './water';

vi.useFakeTimers({ now: new Date('2026-04-24T08:00') });

test.each([
  ['today', '{"d":"2026-04-24","n":6,"goal":10}', { n: 6, goal: 10 }],
  ['yesterday: the goal stays', '{"d":"2026-04-23","n":6,"goal":20}', { n: 0, goal: 20 }],
  ['no numbers', '{"d":"2026-04-24","n":"x","goal":0}', { n: 0, goal: 8 }],
  ['below nothing', '{"d":"2026-04-24","n":-3}', { n: 0, goal: 8 }],
  ['half a text', '{"d":"2026-0', { n: 0, goal: 8 }],
  ['something else', '[1]', { n: 0, goal: 8 }],
])('water, %s', (_, stored, shown) => {
  localStorage.setItem('kirot-water-v1', stored);
  expect(readWaterDay()).toEqual({ d: '2026-04-24', ...shown });
});

test('a glass that is drunk just after midnight is the first of the new day', () => {
  saveWaterDay({ d: '2026-04-24', n: 7, goal: 9 });
  vi.setSystemTime(new Date('2026-04-25T00:01'));
  const day = readWaterDay();
  saveWaterDay({ ...day, n: day.n + 1 });
  expect(readWaterDay()).toEqual({ d: '2026-04-25', n: 1, goal: 9 });
});
