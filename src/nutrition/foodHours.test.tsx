// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test } from 'vitest';
import { foodPlaceOptions } from './data/foodHours';
import guide from './data/foodHours.built';
import { FoodHoursPage } from './FoodHoursPage';
import { foodVerdict } from './sums/foodVerdict';

test.each([
  ['room', 'b', true, 'جوه المدة المسموحة: ساعتين برة التلاجة'],
  ['room', 'c', false, 'المدة عدت المسموح. الأكل ده لازم يترمى'],
  ['hot', 'a', true, 'جوه المدة المسموحة: ساعة واحدة'],
  ['hot', 'b', false, 'المدة عدت'],
  ['fridge', 'a', true, 'جوه المدة المسموحة: التلاجة'],
  ['fridge', 'b', false, 'أكتر من ٤ ساعات من غير كهربا. اللحمة'],
  ['freezer_full', 'b', true, 'الفريزر المليان بيحفظ الأكل لحد 48 ساعة وبابه مقفول (FoodSafety.gov). الساعات'],
  ['freezer_full', 'c', false, 'أكتر من 48 ساعة من غير كهربا. الشكل'],
  ['freezer_half', 'a', true, 'الفريزر اللي نصه مليان بيحفظ الأكل لحد 24 ساعة'],
  ['freezer_half', 'b', false, 'أكتر من 24 ساعة من غير كهربا.'],
] as const)('food in the %s for band %s: safe %s', (place, band, within, opening) => {
  const verdict = foodVerdict(place, band);
  expect(verdict?.within).toBe(within);
  expect(verdict?.text.slice(0, opening.length)).toBe(opening);
});

test.each(foodPlaceOptions)('whoever is not sure throws it away: %s', (place) => {
  expect(foodVerdict(place, 'u')).toEqual({ within: false, text: expect.stringMatching(/^مش عارفة المدة؟/) });
});

test('the verdict waits for all three answers, and another place asks for its own hours', () => {
  const room = document.createElement('div');
  act(() => render(<FoodHoursPage data={guide} />, room));
  const [kind, place, hours] = [...room.querySelectorAll('select')] as [
    HTMLSelectElement,
    HTMLSelectElement,
    HTMLSelectElement,
  ];
  const choose = (list: HTMLSelectElement, value: string) =>
    act(() => {
      list.value = value;
      list.dispatchEvent(new Event('change', { bubbles: true }));
    });
  const verdict = () => room.querySelector('[role="status"] h2')?.textContent;

  expect(hours.disabled).toBe(true);
  choose(place, 'room');
  choose(hours, 'c');
  expect(verdict()).toBeUndefined();
  choose(kind, 'بيض');
  expect(verdict()).toBe('بيض · سايب برة في الأوضة، أكتر من ساعتين لحد ٤ ساعات');
  choose(place, 'freezer_full');
  expect(verdict()).toBeUndefined();
  expect(hours.value).toBe('');
});
