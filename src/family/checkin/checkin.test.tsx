// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fillStorage, restartApp } from '../../services/fakeDevice';

const key = 'kirot-checkin-v1';
let root: HTMLElement;

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ now: new Date(2026, 11, 30, 20) });
  vi.stubGlobal('fetch', async () => Response.json({}));
  root = document.body.appendChild(document.createElement('main'));
});
afterEach(() => {
  act(() => render(null, root));
  root.remove();
  vi.useRealTimers();
  vi.unstubAllGlobals();
  restartApp();
});

const open = async (card: 'DailyCheckinCard' | 'CheckinAbove' = 'DailyCheckinCard') => {
  const { [card]: Card } = await import('./DailyCheckinCard');
  act(() => render(<Card />, root));
  pass(1200);
};
const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
const press = (text: string) =>
  act(() =>
    Array.from(root.querySelectorAll('button'))
      .find((button) => button.textContent === text)
      ?.click(),
  );
const comeBack = () => act(() => void document.dispatchEvent(new Event('visibilitychange')));
const stored = () => JSON.parse(localStorage.getItem(key) ?? 'null');
const days = (count: number, a: string) =>
  Array.from({ length: count }, (_, ago) => ({ d: `2026-12-${29 - ago}`, a })).reverse();

test('one tap answers, one line thanks, and the card is gone for the day', async () => {
  localStorage.setItem(key, JSON.stringify([null, { a: 'تعبان' }, ...days(2, 'مشغول')]));
  await open();
  press('تعبانة');
  expect(root.querySelector('[role=status]')).not.toBeNull();
  press('بعدين');
  expect(stored()).toEqual([...days(2, 'مشغول'), { d: '2026-12-30', a: 'بعدين' }]);
  pass(1600);
  comeBack();
  pass(5000);
  expect(root.textContent).toBe('');
  vi.setSystemTime(new Date(2026, 11, 31, 8));
  comeBack();
  expect(root.textContent).toContain('كرت الأمان');
});

test('whoever reads the days is not interrupted', async () => {
  await open();
  press('سجل الأيام');
  expect(root.textContent).toContain('لسه مفيش ردود محفوظة.');
  press('الحمد لله');
  pass(5000);
  expect(root.textContent).toContain('30/12/26: الحمد لله');
  press('اقفلي السجل');
  expect(root.textContent).toBe('');
});

test('nobody was missed before the first answer', async () => {
  const { answerCheckin, questionOfNow } = await import('./checkins');
  const asked = () => new Set([0, 1, 2].map((day) => questionOfNow(Date.now() + day * 86_400_000)));
  expect(asked()).toEqual(new Set([0]));
  answerCheckin('تعبان');
  expect(asked()).toEqual(new Set([0, 1, 2]));
});

test('ninety days are kept', async () => {
  const { answerCheckin } = await import('./checkins');
  const long = Array.from({ length: 90 }, (_, at) => ({ d: `2025-01-${at}`, a: 'مشغول' }));
  localStorage.setItem(key, JSON.stringify(long));
  answerCheckin('تعبان');
  expect(stored()).toHaveLength(90);
  expect(stored()[0].d).toBe('2025-01-1');
});

test('whoever puts it off three times running has a week of rest', async () => {
  const { isCheckinDue } = await import('./checkins');
  localStorage.setItem(key, JSON.stringify(days(2, 'بعدين')));
  expect(isCheckinDue('2026-12-30')).toBe(true);
  localStorage.setItem(key, JSON.stringify(days(3, 'بعدين')));
  expect(['2026-12-30', '2027-01-05', '2027-01-06'].map((day) => isCheckinDue(day))).toEqual([false, false, true]);
});

const turnTo = (page: string) =>
  act(() => {
    location.hash = page;
    dispatchEvent(new Event('hashchange'));
  });

test('whoever goes on to the next page without an answer is not followed there', async () => {
  location.hash = '#/bp';
  await open('CheckinAbove');
  turnTo('#/ten');
  expect(root.textContent).toContain('كرت الأمان');
  for (const page of ['#/bp', '#/dawlab', '#/ten']) {
    turnTo(page);
    expect(root.textContent).toBe('');
  }
  expect(stored()).toBeNull();
});

test('above a page it comes only with another page, and a full device thanks for nothing', async () => {
  location.hash = '#/bp';
  await open('CheckinAbove');
  comeBack();
  expect(root.textContent).toBe('');
  turnTo('#/diabetes');
  expect(root.textContent).toContain('كرت الأمان');
  fillStorage();
  press('تعبانة');
  expect(root.textContent).toBe('');
  turnTo('#/bp');
  expect(root.textContent).toBe('');
});
