// @vitest-environment happy-dom
import { type ComponentType, render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addDays, localDateKey } from '../../lib/dates';
import { dailyRecord } from './dailyRecord';
import { EveningRoutinePage } from './EveningRoutinePage';
import { GratitudePage } from './GratitudePage';

const root = document.createElement('div');
beforeEach(() => {
  localStorage.clear();
  document.body.append(root);
});
afterEach(() => {
  act(() => render(null, root));
  vi.restoreAllMocks();
});

const open = (Page: ComponentType) => act(() => render(<Page />, root));
const press = (name: string) =>
  act(() =>
    Array.from(root.querySelectorAll('button'))
      .find(({ textContent }) => textContent === name)
      ?.click(),
  );
const add = (text: string) => {
  const field = root.querySelector('input');
  if (!field) return false;
  act(() => {
    field.value = text;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  act(() => {
    root.querySelector('form')?.dispatchEvent(new Event('submit', { bubbles: true, cancelable: true }));
  });
  return true;
};
const today = () => dailyRecord.load().days[localDateKey()] ?? {};

test('three notes of gratitude a day, and the newest two weeks of earlier ones', () => {
  const earlier = Array.from({ length: 20 }, (_, back) => [
    addDays(localDateKey(), -back - 1),
    { g: [`يوم ${back + 1}`] },
  ]);
  dailyRecord.save({ days: Object.fromEntries(earlier) });
  open(GratitudePage);
  add('   ');
  expect(today().g).toBeUndefined();
  for (const note of ['  أمي ', 'الشمس', 'القهوة']) add(note);
  expect(today().g).toEqual(['أمي', 'الشمس', 'القهوة']);
  expect(add('رابعة')).toBe(false);
  press('مسح');
  expect(today().g).toEqual(['الشمس', 'القهوة']);
  expect(add('البحر')).toBe(true);
  const shown = Array.from(root.querySelectorAll('.dz-card li'), ({ textContent }) => textContent);
  expect([shown.length, shown[0], shown[13]]).toEqual([14, 'يوم 1', 'يوم 14']);
});

test('the evening takes six things of its own, and ticks belong to the day', () => {
  open(EveningRoutinePage);
  let now = 1000;
  vi.spyOn(Date, 'now').mockImplementation(() => now++);
  for (let at = 1; at <= 6; at++) add(`حاجة ${at}`);
  expect(add('سابعة')).toBe(false);
  press('حاجة 6');
  press('أجهّز حاجات بكرة');
  expect(root.querySelector('h2')?.textContent).toBe('النهاردة: 2 من 10');
  press('شيلي آخر حاجة ضفتيها');
  expect(add('مكانها')).toBe(true);
  press('أجهّز حاجات بكرة');
  expect(today().ev).toHaveLength(1);
});
