// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeBridge, restartApp } from '../../services/fakeDevice';
import { isExpecting, type PregnancyFile, pregnancyFile, pregnancyMonth, pregnancyWeek } from './pregnancyFile';

const key = 'kirot-preg-v1';
const page = document.body;

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(new Date('2026-04-01T12:00'));
});
afterEach(async () => {
  await act(() => render(null, page));
  delete window.KirotNative;
  vi.useRealTimers();
});

test.each([
  [{ lmp: '2026-01-01', due: '' }, '2026-01-07', 0],
  [{ lmp: '2026-01-01', due: '' }, '2026-01-08', 1],
  // Over the change of the clock, and an hour after midnight
  [{ lmp: '2026-04-17', due: '' }, '2026-04-24', 1],
  [{ lmp: '', due: '2026-10-08' }, '2026-10-08', 40],
  [{ lmp: '2026-01-01', due: '2027-01-01' }, '2026-01-15', 2],
  [{ lmp: '2026-02-01', due: '' }, '2026-01-30', -1],
  [{ lmp: '', due: '' }, '2026-01-30', undefined],
  [{ lmp: '2026-02-31', due: '' }, '2026-03-30', undefined],
  // She has given birth, or the pregnancy ended. An end of years ago is not that of this one.
  [{ lmp: '2026-01-01', due: '', birth: { date: '2026-03-01', note: '' } }, '2026-03-30', undefined],
  [{ lmp: '2026-01-01', due: '', birth: { date: '2024-03-01', note: '' } }, '2026-01-15', 2],
])('%o is on %s in week %s', (dates, today, week) =>
  expect(pregnancyWeek({ ...pregnancyFile.load(), ...dates }, today)).toBe(week),
);

test.each([
  [{}, false],
  [{ lmp: '2025-08-06' }, true],
  [{ due: '2026-05-10' }, true],
  [{ lmp: '2024-08-06' }, false],
  [{ lmp: '2025-06-01', birth: { date: '2026-03-08' } }, true],
  [{ lmp: '2025-06-01', birth: { date: '2026-02-08' } }, false],
  [{ lmp: '2025-12-01', birth: { date: '2024-02-08' } }, true],
])('%o means a pregnancy or a newborn: %s', (file, is) => {
  localStorage.setItem(key, JSON.stringify(file));
  expect(isExpecting(pregnancyFile.load())).toBe(is);
});

test('each month begins with its week', () => {
  const months = [-3, 4, 5, 8, 9, 13, 14, 17, 18, 21, 22, 26, 27, 30, 31, 34, 35, 60].map(pregnancyMonth);
  expect(months).toEqual([1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9]);
});

/** The app after a start, with a phone that rings by itself. */
async function start(file: Partial<PregnancyFile>) {
  localStorage.setItem(key, JSON.stringify(file));
  const pending = fakeBridge();
  restartApp();
  const { pregnancyFile, remindOfVisits } = await import('./pregnancyFile');
  remindOfVisits();
  const local = (at: number) => new Date(at).toLocaleString('sv').slice(0, 16);
  const set = (change: Partial<PregnancyFile>) => pregnancyFile.update((fresh) => ({ ...fresh, ...change }));
  return { set, rings: () => Array.from(pending, ([id, { at }]) => [id, local(at)]) };
}

test.each([
  ['2026-05-10', undefined, '2026-05-09 09:00', '2026-05-10 08:00'],
  // The day before has 23 hours, and 25.
  ['2026-04-24', '14:30', '2026-04-23 14:30', '2026-04-24 13:30'],
  ['2026-10-30', '09:00', '2026-10-29 09:00', '2026-10-30 08:00'],
])('the visit of %s at %s rings a day and an hour before', async (next, nextTime, dayBefore, hourBefore) => {
  const { rings } = await start({ next, ...(nextTime && { nextTime }) });
  expect(rings()).toEqual([
    [4997351, dayBefore],
    [4997352, hourBefore],
  ]);
});

test('a visit that was moved rings at its new time alone, and one that was taken out is silent', async () => {
  const { set, rings } = await start({ next: '2026-04-10' });
  set({ nextTime: '14:30' });
  expect(rings().map(([, at]) => at)).toEqual(['2026-04-09 14:30', '2026-04-10 13:30']);
  set({ next: '2026-04-01' });
  expect(rings().map(([, at]) => at)).toEqual(['2026-04-01 13:30']);
  set({ remind: false });
  expect(rings()).toEqual([]);
  set({ remind: true, next: '' });
  expect(rings()).toEqual([]);
});

test.each([
  ['2026-04-01', 'النهارده'],
  ['2026-04-02', 'بكرة'],
  ['2026-04-03', 'بعد يومين'],
  ['2026-04-04', null],
  ['2026-03-31', null],
  ['', null],
])('above every page, the visit of %s: %s', async (next, when) => {
  await start({ next });
  const { PregnancyVisitBanner } = await import('./PregnancyVisitBanner');
  await act(() => render(<PregnancyVisitBanner />, page));
  const text = page.querySelector('[role=status]')?.textContent ?? null;
  expect(text).toBe(when && `تذكير: ميعاد زيارة دكتور الحمل ${when} (${next}). ملف الحمل`);
});

test('the page asks for no permission when it opens, and keeps a file that it cannot read', async () => {
  await start({ next: '2026-04-10' });
  const ask = vi.fn(async () => {});
  Object.assign(window.KirotNative as object, { notifyPermission: ask, permissionState: async () => 'prompt' });
  localStorage.setItem(key, '{"lmp":"2026-0');
  const { PregnancyCarePage } = await import('./PregnancyCarePage');
  const { damagedTexts } = await import('../../services/stores/store');
  const tools = ['week', 'visit', 'records'].map((tool) => ({ tool }));
  await act(() => render(<PregnancyCarePage data={{ title: 'ملف الحمل', blocks: tools }} />, page));
  expect(JSON.parse(localStorage.getItem(key) ?? '')).toMatchObject({ remind: true, next: '' });
  expect([...damagedTexts().values()]).toEqual(['{"lmp":"2026-0']);
  expect(ask).not.toHaveBeenCalled();
  await act(() => page.querySelector<HTMLInputElement>('[role=switch]')?.click());
  await act(() => page.querySelector<HTMLInputElement>('[role=switch]')?.click());
  expect(ask).toHaveBeenCalledOnce();
});

test('what is half typed about a visit waits there, and in no other list', async () => {
  await start({});
  const { PregnancyCarePage } = await import('./PregnancyCarePage');
  const open = async () => {
    await act(() => render(null, page));
    await act(() => render(<PregnancyCarePage data={{ title: 'ملف الحمل', blocks: [{ tool: 'records' }] }} />, page));
    return Array.from(page.querySelectorAll('textarea'));
  };
  const [visit] = await open();
  await act(() => {
    Object.assign(visit as HTMLTextAreaElement, { value: 'البيبي كويس' }).dispatchEvent(
      new Event('input', { bubbles: true }),
    );
  });
  expect((await open()).map(({ value }) => value)).toEqual(['البيبي كويس', '', '']);
});
