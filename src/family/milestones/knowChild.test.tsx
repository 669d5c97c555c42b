// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { beforeEach, expect, test, vi } from 'vitest';
import { addMonthsClamped, localDateKey } from '../../lib/dates';
import { KnowYourChildPage } from './KnowYourChildPage';
import { knowChild } from './knowChild';

const celebrated = vi.hoisted(() => vi.fn());
vi.mock('../celebration', async (original) => ({ ...(await original<object>()), celebrate: celebrated }));
const chimed = vi.hoisted(() => vi.fn());
vi.mock('../chime', () => ({ playChime: chimed }));

let root: HTMLElement;
beforeEach(() => {
  localStorage.clear();
  celebrated.mockClear();
  chimed.mockClear();
  root = document.body.appendChild(document.createElement('main'));
  return () => {
    act(() => render(null, root));
    root.remove();
  };
});

/** A child of so many months, and a brother who is asked nothing. */
function open(months: number, vac = {}): void {
  const birth = localDateKey(addMonthsClamped(new Date(), -months));
  const children = [
    { id: 'l', name: 'ليلى', birth, vac },
    { id: 'y', name: 'يوسف', birth: '' },
  ];
  localStorage.setItem('kirot-children-v2', JSON.stringify({ v: 2, children }));
  act(() => render(<KnowYourChildPage />, root));
}

const headings = () => Array.from(root.querySelectorAll('h2'), ({ textContent }) => textContent);
const press = (words: string) =>
  act(() =>
    Array.from(root.querySelectorAll('button'))
      .find(({ textContent }) => textContent === words)
      ?.click(),
  );
const type = (label: string, text: string) =>
  act(() => {
    const field = Array.from(root.querySelectorAll('label'))
      .find(({ textContent }) => textContent?.startsWith(label))
      ?.querySelector('input') as HTMLInputElement;
    field.value = text;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
const grown = () => JSON.parse(localStorage.getItem('kirot-children-v2') ?? '').children[0].growth;

test.each([
  [5, 'الأكل (قبل ٦ شهور)', false],
  [6, 'أكلات جديدة (٦ شهور)', false],
  [9, 'أكلات جديدة (٧ لـ ٩ شهور)', false],
  [11, 'أكلات جديدة (١٠ لـ ١٢ شهر)', false],
  [12, 'أكلات جديدة (بعد السنة)', true],
])('at %i months the page speaks of «%s»', (months, food, asksForWords) => {
  open(months);
  expect(headings()).toContain(food);
  expect(headings().some((heading) => heading?.includes('كلام'))).toBe(asksForWords);
});

test('a vaccination whose day is over does not stand there as if it were to come', () => {
  open(3);
  expect(root.textContent).toContain('(شهران، فات ميعاده');
});

test('a schoolchild who has all doses of its first years still needs those of school', () => {
  open(7 * 12 + 3, Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((number) => [number, 'given'])));
  expect(root.textContent).toContain('الثنائي (دفتيريا وتيتانوس) (٧ سنين، فات ميعاده');
});

test('a measure is typed with any digits, and only a child who has grown is celebrated', () => {
  open(7);
  press('سجّلي القياس');
  type('الوزن', '0');
  press('سجّلي القياس');
  expect(root.querySelector('.dz-status.is-error')?.textContent).toBe('اكتبي الوزن أو الطول الأول.');
  expect(celebrated).not.toHaveBeenCalled();
  type('الوزن', '٧٫٥');
  press('سجّلي القياس');
  expect(grown()).toEqual([expect.objectContaining({ date: localDateKey(), weight: '7.5', height: '' })]);
  type('الوزن', '7.1');
  type('الطول', '66');
  press('سجّلي القياس');
  expect(celebrated).not.toHaveBeenCalled();
  type('الوزن', '7.8');
  press('سجّلي القياس');
  expect(celebrated).toHaveBeenCalledWith('كبر كمان!');
});

test('a food that was tried chimes once, and belongs to its child', () => {
  open(7);
  press('بروكلي');
  expect(knowChild.of('l').foods).toEqual({ 'veg:broccoli': true });
  expect(root.textContent).toContain('ليلى: 1 من 58 أكلة');
  press('بروكلي');
  expect(knowChild.of('l').foods).toEqual({ 'veg:broccoli': false });
  expect(chimed).toHaveBeenCalledTimes(1);
  expect(knowChild.of('y').foods).toEqual({});
});
