// @vitest-environment happy-dom
import { type ComponentType, h, render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addDays } from '../../lib/dates';
import { type DailyHabitDay, dailyRecord } from '../habits/dailyRecord';
import { drawWeekCertificate } from './certificate';
import { FridayReviewPage } from './FridayReviewPage';
import { SevenDayChallengePage } from './SevenDayChallengePage';
import { WeekCardPage } from './WeekCardPage';
import { WeekChallengePage } from './WeekChallengePage';

let root: HTMLElement;
beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ toFake: ['Date'] });
  root = document.body.appendChild(document.createElement('div'));
});
afterEach(() => {
  render(null, root);
  root.remove();
  vi.unstubAllGlobals();
});

const open = async (page: ComponentType, day: string) => {
  vi.setSystemTime(new Date(`${day}T20:00`));
  render(null, root);
  await act(() => render(h(page, {}), root));
  return root.textContent ?? '';
};
const press = (words: string) =>
  act(async () => {
    const button = [...root.querySelectorAll('button')].find(({ textContent }) => textContent === words);
    if (!button) throw new Error(`no button '${words}'`);
    button.click();
  });
/** The same habit on a number of days. */
const store = (from: string, count: number, day: DailyHabitDay) =>
  dailyRecord.save({ days: Object.fromEntries(Array.from({ length: count }, (_, at) => [addDays(from, at), day])) });
const strip = () => [...root.querySelectorAll('[role="img"]')].map((cell) => cell.getAttribute('aria-label'));

test('the review has one question a week, and a wish that stays until Friday', async () => {
  expect(await open(FridayReviewPage, '2025-12-06')).toContain('إيه الحاجة الصغيرة اللي تعمليها الأسبوع الجاي لنفسك؟');
  expect(root.textContent).toContain('النهاردة مش الجمعة');
  const wish = () => root.querySelector('textarea') as HTMLTextAreaElement;
  await act(() => {
    wish().value = 'أمشي كل يوم';
    wish().dispatchEvent(new Event('input', { bubbles: true }));
  });
  const friday = await open(FridayReviewPage, '2025-12-12');
  expect(friday).toContain('إيه الحاجة الصغيرة اللي تعمليها الأسبوع الجاي لنفسك؟');
  expect(friday).not.toContain('النهاردة مش الجمعة');
  expect(wish().value).toBe('أمشي كل يوم');
  const saturday = await open(FridayReviewPage, '2025-12-13');
  expect(saturday).toContain('إيه اللي قلقك الأسبوع ده');
  expect(saturday).toContain('نيتك للأسبوع دهأمشي كل يوم');
  expect(wish().value).toBe('');
});

test.each([
  ['shared', async () => {}, true, 'اتشارك.'],
  ['given up', () => Promise.reject(new DOMException('', 'AbortError')), true, 'اتنسخ. الصقيه في أي رسالة.'],
  ['refused everywhere', () => Promise.reject(new Error()), false, 'انسخي النص من فوق بإيدك.'],
])('the week as a text: %s', async (_, share, copies, message) => {
  store('2025-12-06', 2, { wm: 1, we: 1, call: ['a'] });
  const texts: string[] = [];
  vi.stubGlobal('navigator', {
    share: ({ text }: ShareData) => {
      texts.push(text ?? '');
      return share();
    },
    clipboard: { writeText: async () => copies || Promise.reject(new Error()) },
  });
  document.execCommand = () => false;
  await open(WeekCardPage, '2025-12-08');
  await press('شاركي كنص');
  await vi.waitFor(() => expect(root.querySelector('[role="status"]')?.textContent).toBe(message));
  expect(texts[0]?.split('\n').slice(1, 9)).toEqual([
    '------------',
    'أيام فيها عادة: 2 من 3',
    'مرات الأذكار: 4',
    'حاجات حمدت عليها: 0',
    'جلسات تهدئة: 0',
    'مكالمات صلة: 2',
    'نشاط بدني: 0 دقيقة',
    '',
  ]);
});

test('seven days count from the day of choosing, until one chooses again', async () => {
  localStorage.setItem('kirot-challenge-v1', '{"id":"run","start":"2025-12-10"}');
  store('2025-12-10', 6, { g: ['x'] });
  await open(SevenDayChallengePage, '2025-12-10');
  await press('حاجة واحدة بحمد ربنا عليها كل يوم');
  expect(strip()[0]).toBe('يوم 1 تم');
  await press('وقّفي التحدي');
  await press('رجوع للتحدي');
  expect(strip()[0]).toBe('يوم 1 تم');
  expect(await open(SevenDayChallengePage, '2025-12-16')).toContain('وقّفي التحدي');
  expect(strip()[6]).toBe('يوم 7');
  const over = await open(SevenDayChallengePage, '2025-12-17');
  expect(over).toContain('6 من ٧ أيام');
  expect(over).toContain('التحدي خلص. اللي عملتيه يتحسب، وتقدري تبدأي تحدي جديد.');
  store('2025-12-10', 7, { g: ['x'] });
  expect(await open(SevenDayChallengePage, '2025-12-17')).toContain('خلصتي التحدي كله. شكرًا لنفسك.');
  await press('تحدي جديد');
  expect(root.textContent).toContain('اختاري تحديك');
});

test('five days of this week open the certificate', async () => {
  Object.defineProperty(document, 'fonts', {
    configurable: true,
    value: Object.assign(new EventTarget(), { load: async () => [], ready: Promise.resolve() }),
  });
  // Calm is the habit of this week. The Friday before does not count.
  store('2025-12-05', 5, { calm: 1 });
  expect(await open(WeekChallengePage, '2025-12-12')).toContain('كمّلي يوم واحد كمان وهتتفتح.');
  expect(root.querySelector('canvas')).toBeNull();
  // Three days are missing, and the week has two left.
  store('2025-12-06', 2, { calm: 1 });
  expect(await open(WeekChallengePage, '2025-12-11')).not.toContain('وهتتفتح');
  store('2025-12-06', 5, { calm: 1 });
  await open(WeekChallengePage, '2025-12-12');
  expect(root.querySelector('canvas')).not.toBeNull();
  // On Saturday another habit begins, and the certificate can still be had.
  const saturday = await open(WeekChallengePage, '2025-12-13');
  expect(saturday).toContain('0 من ٧ أيام');
  expect(saturday).toContain('شهادة الأسبوع اللي فات');
  expect(await open(WeekChallengePage, '2025-12-20')).not.toContain('شهادة الأسبوع');
});

test.each([
  ['   ', 'صاحب الشهادة', 52],
  [' هدى ', 'هدى', 52],
  ['و'.repeat(40), 'و'.repeat(40), 39],
])('the certificate of «%s» is for «%s» in letters of %i px', (name, written, size) => {
  const lines: [text: string, font: string][] = [];
  const context = {
    font: '',
    measureText: (text: string) => ({ width: (text.length * Number(/(\d+)px/.exec(context.font)?.[1])) / 2 }),
    fillText: (text: string) => lines.push([text, context.font]),
    fillRect: () => {},
    strokeRect: () => {},
  };
  const canvas = { getContext: () => context } as unknown as HTMLCanvasElement;
  drawWeekCertificate(canvas, { habit: '', daysDone: 5, week: '2025-12-06', name, site: 'guide.test' });
  expect(lines[2]?.[0]).toBe(written);
  expect(lines[2]?.[1]).toContain(`700 ${size}px`);
});
