// @vitest-environment happy-dom
import { readFileSync } from 'node:fs';
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dailyRecord } from '../habits/dailyRecord';
import { QuranWirdPage } from './QuranWirdPage';

const text = readFileSync('src/worship/quran/generated/mushaf.json', 'utf8');
const key = 'kirot-quran-wird-v1';
let root: HTMLElement;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-12-30T21:00'), toFake: ['Date'] });
  localStorage.clear();
  vi.stubGlobal('fetch', async () => new Response(text));
  root = document.body.appendChild(document.createElement('div'));
  Element.prototype.scrollIntoView = () => {};
});
afterEach(() => {
  render(null, root);
  root.remove();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const open = async () => {
  render(null, root);
  await act(async () => render(<QuranWirdPage />, root));
  await vi.waitFor(() => expect(root.textContent).not.toContain('بحمّل الصفحة'));
};
const press = (words: string) =>
  act(() => {
    const button = [...root.querySelectorAll('button')].find(({ textContent }) => textContent?.includes(words));
    if (!button) throw new Error(`no button '${words}'`);
    button.click();
  });
const goTo = async (typed: string) => {
  const field = root.querySelector('input') as HTMLInputElement;
  await act(() => {
    field.value = typed;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  await act(() => {
    root.querySelector('form')?.dispatchEvent(new Event('submit', { cancelable: true }));
  });
  return field.value;
};
const stored = () => JSON.parse(localStorage.getItem(key) ?? 'null');

test('a page that was read stays for the day, and the next one comes tomorrow', async () => {
  await open();
  expect(stored()).toEqual({ next: 1 });
  localStorage.setItem(key, '{"next":604,"doneOn":"2026-12-29"}');
  await open();
  expect(root.textContent).toContain('سورة الإخلاص');
  await press('قريت الصفحة ٦٠٤');
  expect(stored()).toEqual({ next: 1, doneOn: '2026-12-30' });
  expect(dailyRecord.load().days['2026-12-30']).toEqual({ wq: 1 });
  expect(root.textContent).toContain('الصفحة ٦٠٤ من ٦٠٤');
  expect(root.textContent).not.toContain('قريت الصفحة');
  vi.setSystemTime(new Date('2026-12-31T00:10'));
  await open();
  expect(root.textContent).toContain('قريت الصفحة ١');
});

test.each([
  ['٢٥', 25],
  ['12 صفحة', 12],
  ['604', 604],
  ['0', undefined],
  ['٦٠٥', undefined],
  ['البقرة', undefined],
])('whoever types «%s» goes to page %s', async (typed, page) => {
  localStorage.setItem(key, '{"next":8,"doneOn":"2026-12-30"}');
  await open();
  const left = await goTo(typed);
  expect(stored()).toEqual(page ? { next: page } : { next: 8, doneOn: '2026-12-30' });
  expect(left === '').toBe(page !== undefined);
});

test('whoever has read another surah in between finds the way back', async () => {
  localStorage.setItem(key, '{"next":45,"doneOn":"2026-12-29"}');
  await open();
  await goTo('293');
  await press('قريت الصفحة ٢٩٣');
  await goTo('294');
  expect(root.textContent).toContain('وِردك كان عند الصفحة ٤٥');
  await press('رجوع لوِردي');
  expect(stored()).toEqual({ next: 45, doneOn: '2026-12-29' });
  expect(root.textContent).toContain('قريت الصفحة ٤٥');
});

test('without the text, or on a device that keeps nothing, one can still go on', async () => {
  vi.stubGlobal('fetch', async () => new Response('<html>', { status: 404 }));
  await open();
  expect(root.textContent).toContain('مش قادر أفتح النص');
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError');
  });
  await goTo('٢٥');
  await press('قريت الصفحة ٢٥');
  expect(root.textContent).toContain('قريت وِرد النهارده ✓');
});
