// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { localDateKey } from '../../lib/dates';
import { MoodDiaryPage } from './MoodDiaryPage';
import { entriesOfToday, type MoodDiaryEntry, moodDiary, textForDoctor, updateDiary } from './moodDiary';
import { SleepLogPage } from './SleepLogPage';
import { hoursMinutesText, saveNight, sleepDurationMinutes, sleepLog } from './sleepLog';

const root = document.createElement('div');
beforeEach(() => {
  localStorage.clear();
  document.body.append(root);
});
afterEach(() => {
  act(() => render(null, root));
  vi.useRealTimers();
});

const press = (name: string) =>
  act(() =>
    Array.from(root.querySelectorAll('button'))
      .find((button) => (button.getAttribute('aria-label') ?? button.textContent) === name)
      ?.click(),
  );
const type = (selector: string, text: string) =>
  act(() => {
    const field = root.querySelector<HTMLInputElement>(selector);
    if (!field) throw new Error(selector);
    field.value = text;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
const said = () => Array.from(root.querySelectorAll('[role="status"]'), ({ textContent }) => textContent).join('');

test.each([
  ['23:00', '07:00', '8 س 00 د'],
  ['01:00', '09:30', '8 س 30 د'],
  ['22:00', '22:00', '24 س 00 د'],
  ['', '07:00', '0 س 00 د'],
])('from %s to %s', (bed, wake, text) => {
  expect(hoursMinutesText(sleepDurationMinutes({ bed, wake }))).toBe(text);
});

test('there is one night for a date, the newest first', () => {
  for (const d of ['2026-04-20', '2026-04-22', '2026-04-21']) saveNight({ d, bed: '23:00', wake: '07:00' });
  saveNight({ d: '2026-04-21', bed: '00:00', wake: '05:00' });
  expect(sleepLog.load().map(({ d, bed }) => [d, bed])).toEqual([
    ['2026-04-22', '23:00'],
    ['2026-04-21', '00:00'],
    ['2026-04-20', '23:00'],
  ]);
  act(() => render(<SleepLogPage />, root));
  expect(root.textContent).toContain('آخر 3 ليالي · المتوسط (حسبته أنا): 7 س 00 د');
  type('[type="time"]', '');
  press('احفظي');
  expect(said()).toBe('اكتبي التاريخ ووقتين صح');
  expect(sleepLog.load()).toHaveLength(3);
});

test('a night whose day was taken out again is not noted for today', () => {
  act(() => render(<SleepLogPage />, root));
  const day = root.querySelector('select') as HTMLSelectElement;
  act(() => {
    day.value = '';
    day.dispatchEvent(new Event('change', { bubbles: true }));
  });
  press('احفظي');
  expect(said()).toBe('اكتبي التاريخ ووقتين صح');
  expect(sleepLog.load()).toEqual([]);
});

test('a second sleep on one day takes the place of the first, which can come back', () => {
  const first = { d: localDateKey(), bed: '03:00', wake: '09:00' };
  saveNight(first);
  act(() => render(<SleepLogPage />, root));
  press('احفظي');
  press('احفظي');
  expect(sleepLog.load()).toMatchObject([{ bed: '23:00' }]);
  press('إلغاء المسح');
  expect(sleepLog.load()).toEqual([first]);
  expect(said()).toBe('');
});

test('a mood, a note or both; a second tap takes the mood back', () => {
  act(() => render(<MoodDiaryPage />, root));
  press('كويس');
  press('كويس');
  press('احفظي');
  expect(said()).toBe('اختاري شعورك أو اكتبي ملاحظة');
  type('textarea', ' دوخة ');
  press('احفظي');
  expect(said()).toBe('اتحفظ على الجهاز');
  // A note without a face may be a dark one: where help is stands there once, whatever was noted.
  const helplines = () => root.textContent?.match(/أفكار إنك تأذي نفسك/g);
  expect(helplines()).toHaveLength(1);
  press('وحش جدا');
  press('احفظي');
  expect(helplines()).toHaveLength(1);
  press('امسحي');
  press('وحش');
  press('احفظي');
  expect(moodDiary.load()).toMatchObject([
    { d: localDateKey(), mood: 2, note: '' },
    { d: localDateKey(), mood: 0, note: 'دوخة' },
  ]);
});

test('what is for the writer alone is in no copy and in no count', () => {
  const entry = (id: number, some: Partial<MoodDiaryEntry>): MoodDiaryEntry => ({
    ...{ id, d: localDateKey(), mood: 0, note: '' },
    ...some,
  });
  updateDiary(() => [
    entry(3, { mood: 1, note: 'سر', own: true }),
    entry(2, { d: '2026-04-21', mood: 4, note: 'نمت كويس' }),
    entry(1, { d: '2026-04-20', note: 'صداع' }),
  ]);
  expect(entriesOfToday(moodDiary.load())).toBe(0);
  expect(textForDoctor(moodDiary.load())).toBe('2026-04-21 | الشعور: 4/5 (كويس) | نمت كويس\n2026-04-20 | صداع');
});

test('whoever kept a note to herself keeps the next one, too', () => {
  updateDiary(() => [{ id: 1, d: '2026-04-20', mood: 1, note: 'سر', own: true }]);
  act(() => render(<MoodDiaryPage />, root));
  type('textarea', 'سر تاني');
  press('احفظي');
  expect(moodDiary.load()[0]).toMatchObject({ note: 'سر تاني', own: true });
});

test('the diary keeps its newest 400 entries', () => {
  updateDiary(() => Array.from({ length: 401 }, (_, at) => ({ id: 500 - at, d: '2026-04-21', mood: 3, note: '' })));
  expect(moodDiary.load()).toHaveLength(400);
  expect(moodDiary.load()[399]?.id).toBe(101);
});
