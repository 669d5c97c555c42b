// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { beforeEach, expect, test } from 'vitest';
import { screenFreeActivities } from './activities';
import { ScreenFreePage } from './ScreenFreePage';
import { screenFree } from './screenFreeStore';

let root: HTMLElement;
beforeEach(() => {
  localStorage.clear();
  root = document.body.appendChild(document.createElement('main'));
  act(() => render(<ScreenFreePage />, root));
  return () => {
    act(() => render(null, root));
    root.remove();
  };
});

const press = (name: string) => {
  const button = Array.from(root.querySelectorAll('button')).find(
    (one) => one.textContent === name || one.getAttribute('aria-label') === name,
  );
  if (!button) throw new Error(`no button ${name}`);
  act(() => button.click());
};
const titles = () => Array.from(root.querySelectorAll('article h3'), ({ textContent }) => textContent);

test('every age and every kind has something to do, with few things and in few words', () => {
  expect(screenFreeActivities.map(({ id }) => id)).toEqual(Array.from({ length: 50 }, (_, at) => at + 1));
  for (const { age, tools, steps } of screenFreeActivities) {
    expect(age.length).toBeGreaterThan(0);
    expect(tools.length).toBeLessThanOrEqual(3);
    expect(steps.split(' ').length).toBeLessThan(48);
  }
});

test('filters narrow the list, never the favourites; where nothing is left, the suggestion comes from all', () => {
  press('في المفضلة: غسل الخضار');
  press('عملناه: غسل الخضار');
  press('٩–١٢ سنة');
  expect(titles()).toHaveLength(22);
  press('مطبخ');
  expect(titles()).toEqual([]);
  expect(root.querySelector('.dz-rows')?.textContent).toContain('غسل الخضار');
  press('اقترحي نشاط دلوقتي');
  const suggested = () => root.querySelector('.is-lit h2')?.textContent;
  for (let times = 0; times < 20; times++) {
    const before = suggested();
    press('غيّري');
    expect(suggested()).not.toBe(before);
  }
  press('الكل');
  press('عملناه: غسل الخضار');
  expect(screenFree.load()).toEqual({ age: '', tag: 'مطبخ', favs: [44], done: [] });
});
