// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { fillStorage, restartApp } from '../../services/fakeDevice';
import { permanentTeethByEruption, primaryTeethByEruption } from './teeth';
import { milestonesOf, teethMessages } from './teethDates';

const page = document.body;
const mariam = { id: 'a', name: 'مريم', birth: '2026-01-10' };

beforeEach(() => {
  localStorage.clear();
  restartApp();
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(new Date(2026, 6, 3, 9));
});
afterEach(async () => {
  await act(() => render(null, page));
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const keepChildren = (...children: object[]) =>
  localStorage.setItem('kirot-children-v2', JSON.stringify({ v: 2, children, active: '' }));

async function openPage(): Promise<void> {
  const { TeethPage } = await import('./TeethPage');
  await act(() => render(<TeethPage data={{ title: 'الأسنان', blocks: [{ tool: 'dates' }] }} />, page));
}

it.each([
  ['2025-08-31', ['2026-03-03', '2026-08-31'], ['2026-07-31', '2026-08-31'], ['2027-10-01', '2028-05-31']],
  ['2024-02-29', ['2024-08-29', '2025-03-01'], ['2025-01-29', '2025-03-01'], ['2026-03-29', '2026-11-29']],
])('the stages of a child born on %s', (birth, ...stages) =>
  expect(
    milestonesOf(birth)
      .slice(0, 3)
      .map(({ from, to }) => [from, to]),
  ).toEqual(stages),
);

it.each([
  ['2026-07-02', []],
  ['2026-07-03', ['أول سن ممكن يبان خلال 7 أيام.']],
  ['2026-07-10', ['أول سن ممكن يبان من النهارده.']],
  ['2026-07-11', []],
])('on %s the first tooth is announced: %j', (today, texts) => {
  const children = [mariam, { ...mariam, id: 'b' }, { id: 'c', name: '', birth: '' }];
  expect(teethMessages(children, { a: true, c: true }, today).map(({ text }) => text)).toEqual(texts);
});

test('the tables begin with the tooth that comes first', () => {
  expect(primaryTeethByEruption.map(({ id }) => id)).toEqual(['c', 'l', 'm1', 'k', 'm2']);
  expect(permanentTeethByEruption.map(([, above]) => above)).toEqual([
    '٦-٧ سنين',
    '٧-٨ سنين',
    '٨-٩ سنين',
    '١٠-١١ سنة',
    '١٠-١٢ سنة',
    '١١-١٢ سنة',
    '١٢-١٣ سنة',
    '١٧-٢١ سنة',
  ]);
});

test('the wish to be told is kept for one child, and shows above the pages from the next start on', async () => {
  keepChildren(mariam, { ...mariam, id: 'b', name: 'يوسف' });
  const banner = async () => {
    const { TeethAlertBanner } = await import('./TeethAlertBanner');
    await act(() => render(<TeethAlertBanner />, page));
    return page.textContent;
  };
  expect(await banner()).toBe('');
  await openPage();
  await act(() => page.querySelector('input')?.click());
  expect(JSON.parse(localStorage.getItem('kirot-teeth-v1') ?? '')).toEqual({ a: true });
  expect(await banner()).toBe('');
  await act(() => render(null, page));
  restartApp();
  expect(await banner()).toContain('مريم: أول سن ممكن يبان خلال 7 أيام.');
  expect(page.textContent).not.toContain('يوسف');
});

test('a wish that the device refused is not ticked', async () => {
  keepChildren(mariam);
  await openPage();
  fillStorage();
  await act(() => page.querySelector('input')?.click());
  expect(page.querySelector('input')?.checked).toBe(false);
});

test('without a registered child a day is asked for, and nothing can be ticked', async () => {
  keepChildren({ id: 'a', name: 'مريم', birth: '' });
  await openPage();
  expect(page.textContent).toContain('مفيش طفل متسجل على الجهاز ده.');
  expect(page.querySelectorAll('select')).toHaveLength(3);
  expect(page.querySelector('input')).toBeNull();
});
