// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addDays, localDateKey } from '../../lib/dates';
import { FastingFollowUpPage } from './FastingFollowUpPage';
import {
  fastingCupsToday,
  fastingFollowUps,
  fastingSetupDefaults,
  fastingSetupFromFamilyRecord,
  typedDays,
  typedSetups,
} from './followUp';
import { IntermittentFastingFoodLog } from './IntermittentFastingFoodLog';
import type { FastingMode } from './warnings';

const page = document.body;
beforeEach(() => {
  localStorage.clear();
  for (const drafts of [typedSetups, typedDays.ram, typedDays.if]) drafts.clear();
  vi.useFakeTimers({ now: new Date(2026, 1, 28, 15) });
});
afterEach(() => {
  act(() => render(null, page));
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const shown = () => page.textContent?.replace(/\s+/g, ' ') ?? '';

function field(label: string): HTMLInputElement {
  const labelled = Array.from(page.querySelectorAll('label')).find((one) => one.textContent?.startsWith(label));
  const found = labelled?.querySelector<HTMLInputElement>('input, select, textarea');
  if (!found) throw new Error(`no field «${label}»`);
  return found;
}

const fill = (label: string, value: string) => {
  act(() => {
    const found = field(label);
    found.value = value;
    found.dispatchEvent(new Event('input', { bubbles: true }));
  });
  act(() => void vi.advanceTimersByTime(1000));
};

const press = (text: string) =>
  act(() => {
    const button = Array.from(page.querySelectorAll('button')).find((one) => one.textContent?.startsWith(text));
    if (!button) throw new Error(`no button «${text}»`);
    button.click();
  });

const begin = (mode: FastingMode, setup = {}) => {
  const known = { ...fastingSetupDefaults(), age: '55', weight: '78', height: '164', start: '2026-02-17', ...setup };
  fastingFollowUps[mode].save({ setup: known, days: [] });
  act(() => render(<FastingFollowUpPage key={mode} mode={mode} />, page));
};

test.each([
  ['٦٥', 'mg', 'سكرك المسجل 65'],
  ['٣٫٨', 'mmol', 'سكرك المسجل 3.8'],
])('a diabetic who types «%s» is told to eat before he reads anything else about it', (typed, unit, quoted) => {
  begin('ram', { ill: ['dm'], unit });
  expect(shown()).toContain('اليوم 12 من 30');
  const before = page.querySelectorAll('.dz-callout.is-warning').length;
  fill('السكر (', typed);
  const [alarm, ...others] = page.querySelectorAll('.dz-callout.is-warning');
  expect([before, others.length]).toEqual([0, 0]);
  expect(alarm?.getAttribute('role')).toBe('alert');
  expect(alarm?.querySelector('h3')?.textContent).toMatch(/^افطري فورا لو السكر نزل/);
  expect(alarm?.querySelector('a')?.getAttribute('href')).toBe('tel:123');
  expect(shown().indexOf('افطري فورا لو السكر نزل', shown().indexOf('سجّل اليوم'))).toBeLessThan(
    shown().indexOf(quoted),
  );
  press('احفظي اليوم');
});

test.each([
  ['mg', '250', '٢٤٩', 0],
  ['mg', '250', '٢٥٠', 1],
  ['mmol', '14', '١٤٫٥', 1],
  ['mg', '', '٢٩٩', 0],
])("a doctor's own limit counts right below the reading (%s, «%s»): «%s»", (unit, highSugar, typed, alarms) => {
  begin('ram', { ill: ['dm'], unit, highSugar });
  fill('السكر (', typed);
  const found = Array.from(page.querySelectorAll('.dz-callout.is-warning h3'), ({ textContent }) => textContent);
  expect(found.filter((text) => text?.startsWith('افطري دلوقتي'))).toHaveLength(alarms);
});

test('the first digits of a good reading frighten nobody', () => {
  begin('ram', { ill: ['dm'] });
  act(() => {
    field('السكر (').value = '1';
    field('السكر (').dispatchEvent(new Event('input', { bubbles: true }));
  });
  act(() => void vi.advanceTimersByTime(300));
  fill('السكر (', '110');
  expect(page.querySelector('.dz-callout.is-warning')).toBeNull();
  press('احفظي اليوم');
});

test('a day is saved once, by its number and its own date, and the days stand in order', () => {
  begin('ram');
  press('+ كوباية');
  press('+ كوباية');
  press('احفظي اليوم');
  press('- كوباية');
  press('احفظي اليوم');
  fill('رقم اليوم', '99');
  act(() => void field('رقم اليوم').dispatchEvent(new Event('focusout', { bubbles: true })));
  expect(field('رقم اليوم').value).toBe('30');
  fill('رقم اليوم', '٣');
  act(() => void field('رقم اليوم').dispatchEvent(new Event('focusout', { bubbles: true })));
  press('احفظي اليوم');
  const { days } = fastingFollowUps.ram.load();
  expect(days.map(({ n, date, water }) => [n, date, water])).toEqual([
    [3, '2026-02-19', 0],
    [12, '2026-02-28', 1],
  ]);
});

test('a cup counts without any other button, and the night after iftar is one with its day', () => {
  begin('ram');
  press('+ كوباية');
  vi.setSystemTime(new Date(2026, 2, 1, 3));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  press('+ كوباية');
  expect(fastingFollowUps.ram.load().days).toMatchObject([{ n: 12, date: '2026-02-28', water: 2 }]);
  expect(fastingCupsToday()).toBe(2);
  vi.setSystemTime(new Date(2026, 2, 1, 7));
  expect(fastingCupsToday()).toBe(0);
});

test.each([
  ['before the fast', '2026-03-02', '2026-03-02', '1', 'قبل أول يوم', ['1 2026-02-28 310', '1 2026-03-02 ']],
  ['on its last day', '2026-01-30', '2026-03-10', '', 'بعد آخر يوم', ['30 2026-02-28 310', '30 2026-03-10 ']],
])('what was noted %s is not taken for another day, and is kept', (_, start, later, number, name, kept) => {
  begin('ram', { start });
  fill('السكر (', '310');
  press('احفظي اليوم');
  vi.setSystemTime(new Date(`${later}T15:00`));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect([field('السكر (').value, page.querySelector('.dz-callout.is-warning')]).toEqual(['', null]);
  expect(field('رقم اليوم').value).toBe(number);
  press('+ كوباية');
  press('+ كوباية');
  expect(fastingFollowUps.ram.load().days.map(({ n, date, sugar }) => `${n} ${date} ${sugar}`)).toEqual(kept);
  expect(shown()).toContain(name);
});

test('the month began a day earlier than somebody thought: today keeps its readings, under its new number', () => {
  begin('ram', { start: '2026-02-20' });
  fill('السكر (', '120');
  press('احفظي اليوم');
  press('عدّلي البيانات الأولى');
  act(() => {
    const day = page.querySelector<HTMLSelectElement>('select[aria-label="اليوم"]') as HTMLSelectElement;
    day.value = '19';
    day.dispatchEvent(new Event('change', { bubbles: true }));
  });
  press('ابدأي المتابعة');
  expect(shown()).toContain('اليوم 10 من 30');
  expect(field('السكر (').value).toBe('120');
});

test('a saved day has the calories of the Ramadan page, each day its own', () => {
  localStorage.setItem('kirot-ram-log', JSON.stringify({ '2026-02-27': [{ n: 'كشري', k: 640 }] }));
  begin('ram');
  press('احفظي اليوم');
  expect(shown()).not.toContain('سعرات 640');
  fill('رقم اليوم', '11');
  act(() => void field('رقم اليوم').dispatchEvent(new Event('focusout', { bubbles: true })));
  press('احفظي اليوم');
  expect(shown()).toContain('سعرات 640');
});

test('a day that the device refuses is not called saved, and stays on the screen', () => {
  begin('ram');
  fill('السكر (', '110');
  const device = localStorage;
  const setItem = () => {
    throw new DOMException('full', 'QuotaExceededError');
  };
  vi.stubGlobal('localStorage', { getItem: (key: string) => device.getItem(key), setItem });
  press('احفظي اليوم');
  expect(shown()).toContain('اليوم ما اتحفظش');
  expect(shown()).not.toContain('اليوم اتحفظ');
  expect(field('السكر (').value).toBe('110');
  vi.unstubAllGlobals();
  press('احفظي اليوم');
  expect(shown()).toContain('اليوم اتحفظ');
  expect(fastingFollowUps.ram.load().days[0]?.sugar).toBe('110');
});

test('on a full phone a diabetic is warned all the same, and nothing is called saved', () => {
  const setItem = () => {
    throw new DOMException('full', 'QuotaExceededError');
  };
  vi.stubGlobal('localStorage', { getItem: () => null, setItem });
  act(() => render(<FastingFollowUpPage mode="ram" />, page));
  for (const [label, number] of Object.entries({ السن: '70', الوزن: '82', الطول: '170' })) fill(label, number);
  press('ابدأي المتابعة');
  fill('السكر (', '٦٢');
  expect(page.querySelector('.dz-callout.is-warning h3')?.textContent).toMatch(/^افطري فورا/);
  press('احفظي اليوم');
  expect(shown()).toContain('اليوم ما اتحفظش');
  expect(shown()).toContain('لسه مفيش أيام متسجلة.');
});

test.each([
  ['10', '2026-02-10', 'اليوم 10 من 10'],
  ['', '2026-01-01', 'اليوم 30 من 30'],
  ['0.4', '2026-02-10', 'اليوم 1 من 1'],
  ['16', '2026-03-05', 'اليوم 1 من 16'],
  ['16', '', 'اليوم 1 من 16'],
])('%s days that began on «%s»: %s', (daysN, start, text) => {
  begin('if', { daysN, start });
  expect(shown()).toContain(text);
});

test.each([
  ['600', '900', false],
  ['', '550', false],
  ['1500', '1600', true],
])('of a goal of «%s» calories and %s eaten, the page says that it is too much: %s', (kcal, eaten, isTooMuch) => {
  begin('if', { kcal, daysN: '30', start: '2026-02-28' });
  fill('السعرات اللي أكلتيها', eaten);
  expect(shown().includes('أعلى من هدفك')).toBe(isTooMuch);
  expect(shown().includes('أقل من ٨٠٠ سعر كل يوم خطر')).toBe(!isTooMuch);
});

test("today's water is that of the follow-up with more cups, never the sum", () => {
  const day = (water: number, date = '2026-02-28') => ({ n: 1, date, water });
  localStorage.setItem('kirot-fast-ram', JSON.stringify({ setup: null, days: [day(4), day(9, '2026-02-27')] }));
  expect(fastingCupsToday()).toBe(4);
  localStorage.setItem('kirot-fast-if', JSON.stringify({ setup: null, days: [day(6)] }));
  expect(fastingCupsToday()).toBe(6);
});

test('a pressure that comes as one text before the first day fills both fields', () => {
  act(() => render(<FastingFollowUpPage mode="ram" />, page));
  act(() => field('الانقباضي').focus());
  fill('الانقباضي', '١٦/١٠');
  act(() => field('السن').focus());
  expect([field('الانقباضي').value, field('الانبساطي').value]).toEqual(['160', '100']);
});

test('a pregnancy that stands only in its own file is known, though the card said «no» before', () => {
  const adult = { id: 'a', kind: 'woman', pregnant: 'no' };
  localStorage.setItem('kirot-adults-v2', JSON.stringify({ active: 'a', adults: [adult] }));
  localStorage.setItem('kirot-preg-v1', JSON.stringify({ lmp: addDays(localDateKey(), -230) }));
  expect(fastingSetupFromFamilyRecord().ill).toEqual(['preg']);
});

test('the health file fills in what it knows', () => {
  const adult = { id: 'a', age: '29', weight: '70', pregnant: 'bf', chronic: [{ disease: 'سكر نوع تاني' }] };
  localStorage.setItem('kirot-adults-v2', JSON.stringify({ active: 'a', adults: [{ id: 'b' }, adult] }));
  expect(fastingSetupFromFamilyRecord()).toMatchObject({ age: '29', weight: '70', height: '', ill: ['dm', 'preg'] });
  act(() => render(<FastingFollowUpPage mode="ram" />, page));
  expect(field('السن').value).toBe('29');
  expect(shown()).toContain('املي السن والوزن والطول الأول.');
  fill('الطول', '١٦٠');
  press('ابدأي المتابعة');
  expect(fastingFollowUps.ram.load().setup).toMatchObject({ height: '160', start: '2026-02-28', unit: 'mg' });
});

test("the food log adds up today's rows and forgets yesterday's", () => {
  const old = { day: 'Fri Feb 27 2026', rows: [{ id: 1, name: 'رز', kcal: '300', prot: '' }] };
  localStorage.setItem('kirot-if-foodlog-v1', JSON.stringify(old));
  act(() => render(<IntermittentFastingFoodLog />, page));
  expect(page.querySelector('table')).toBeNull();
  fill('السعرات', '7,5');
  press('ضيفي للجدول');
  expect([page.querySelector('table'), field('السعرات').value]).toEqual([null, '7,5']);
  fill('الاسم', 'فول');
  fill('البروتين', 'abc');
  press('ضيفي للجدول');
  expect(page.querySelector('tbody')?.textContent).toBe('فول7,5abc');
  expect(page.querySelector('tfoot')?.textContent).toBe('الإجمالي7.50');
});
