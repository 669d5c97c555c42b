// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fillStorage } from '../../services/fakeDevice';
import { AdhkarCounterPage } from './AdhkarCounterPage';
import { dailyRecord } from './dailyRecord';

const root = document.createElement('div');
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-04-22T23:58') });
  localStorage.clear();
  document.body.append(root);
});
afterEach(() => {
  act(() => render(null, root));
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const open = (mode: 'm' | 'e') =>
  act(() => {
    render(<AdhkarCounterPage key={mode} mode={mode} />, root);
  });
const counters = () => Array.from(root.querySelectorAll<HTMLButtonElement>('.dz-tap button'));
const heard = () => counters().map((counter) => counter.querySelector('.dz-unseen')?.textContent?.replace(/^.*، /, ''));
const tap = (at: number, times: number) => {
  for (let time = 0; time < times; time++) act(() => counters()[at]?.click());
};
const today = () => dailyRecord.load().days['2026-04-22'];

test('the morning is done when each dhikr has its number, and says nothing of the evening', () => {
  localStorage.setItem('kirot-wird-2026-04-21', '{"mikh":3}');
  open('m');
  expect(localStorage.getItem('kirot-wird-2026-04-21')).toBeNull();
  expect(heard()).toEqual(['0 من 3', '0 من 3', '0 من 3', '0 من 100', '0 من 10', '0 من 1']);
  for (const [at, times] of [4, 3, 3, 100, 10].entries()) tap(at, times);
  expect(today()).toBeUndefined();
  expect(root.querySelectorAll('.is-lit')).toHaveLength(1);
  tap(5, 1);
  expect(today()).toEqual({ wm: 1 });
  expect(counters().every((counter) => counter.getAttribute('aria-disabled') === 'true')).toBe(true);

  open('e');
  expect(heard()).toEqual(['0 من 3', '0 من 3', '0 من 3', '0 من 100', '0 من 10', '0 من 1']);
  open('m');
  expect(heard()[3]).toBe('100 من 100');
});

test('the morning begins at zero at midnight, the evening goes on while somebody counts', () => {
  const wait = (minutes: number) =>
    act(() => {
      vi.advanceTimersByTime(minutes * 60_000);
    });
  open('m');
  tap(3, 2);
  wait(3);
  expect(heard()[3]).toBe('0 من 100');
  tap(3, 1);
  expect(Object.keys(localStorage)).toEqual(['kirot-wird-2026-04-23']);

  vi.setSystemTime(new Date('2026-04-23T23:58'));
  open('e');
  tap(3, 60);
  wait(3);
  tap(3, 1);
  expect(heard()[3]).toBe('61 من 100');
  act(() => root.querySelector<HTMLButtonElement>('.dz-actions button')?.click());
  expect(dailyRecord.load().days).toEqual({ '2026-04-23': { we: 1 } });
  wait(61);
  expect(heard()[3]).toBe('0 من 100');
});

test('where the device keeps nothing, the page still counts', () => {
  fillStorage();
  open('m');
  tap(0, 2);
  expect(heard()[0]).toBe('2 من 3');
});
