// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { notificationId } from '../../services/reminders/notifications';
import { RamadanPage } from './RamadanPage';
import { ramadanLog } from './ramadanLog';
import { ramadanReminders } from './ramadanReminders';

const page = document.body;
const show = () => act(() => render(<RamadanPage />, page));
const shown = () => page.textContent?.replace(/\s+/g, ' ') ?? '';

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ now: new Date(2026, 1, 25, 18), toFake: ['Date'] });
});
afterEach(() => {
  act(() => render(null, page));
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

function field(label: string): HTMLInputElement {
  const labelled = Array.from(page.querySelectorAll('label')).find((one) => one.textContent?.startsWith(label));
  const found = labelled?.querySelector('input');
  if (!found) throw new Error(`no field «${label}»`);
  return found;
}

const fill = (label: string, value: string, event = 'input') =>
  act(() => {
    const found = field(label);
    found.value = value;
    found.dispatchEvent(new Event(event, { bubbles: true }));
  });

const press = (text: string) =>
  act(() => {
    const button = Array.from(page.querySelectorAll('button')).find((one) => one.textContent?.startsWith(text));
    if (!button) throw new Error(`no button «${text}»`);
    button.click();
  });

test.each([
  ['auto', '2026-02-25', 'وضع رمضان شغال (التاريخ الهجري على جهازك: شهر رمضان)'],
  ['auto', '2026-12-30', 'موقوف (التاريخ الهجري على جهازك: مش رمضان)'],
  // Its first day, and the eve of the feast, as long as nobody has seen the moon
  ['auto', '2026-02-18', 'يمكن رمضان، والرؤية هي اللي بتحدد'],
  ['auto', '2027-03-09', 'وضع رمضان شغال (التاريخ الهجري على جهازك: يمكن رمضان'],
  ['on', '2026-12-30', 'وضع رمضان شغال (اخترتيه بإيدك)'],
  ['off', '2026-02-25', 'موقوف (اخترتيه بإيدك)'],
])('in mode %s on %s the state is «%s»', (mode, day, text) => {
  vi.setSystemTime(new Date(`${day}T12:00`));
  localStorage.setItem('kirot-ramadan', mode);
  show();
  expect(shown()).toContain(text);
});

test('in Medina the feast has come where Egypt still looks for the moon', () => {
  vi.setSystemTime(new Date('2027-03-09T12:00'));
  localStorage.setItem('kirot-prayer-v1', JSON.stringify({ city: 'المدينة المنورة', method: 'makkah' }));
  show();
  expect(shown()).toContain('موقوف (التاريخ الهجري على جهازك: مش رمضان)');
});

test.each([
  ['', 1800.4, 'النهاردة: 1800 سعر'],
  ['2000', 1800, 'النهاردة: 1800 سعر من 2000 (باقي 200)'],
  ['2000', 2100, 'النهاردة: 2100 سعر من 2000 (زيادة 100)'],
  ['0', 5, 'النهاردة: 5 سعر من 0'],
])('with the goal «%s» and %d eaten the day reads «%s»', (goal, k, text) => {
  localStorage.setItem('kirot-ram-target', goal);
  ramadanLog.save({ '2026-02-25': [{ n: 'أكل', k, t: '' }], '2026-02-24': [{ n: 'أكل', k: 900, t: '' }] });
  show();
  expect(page.querySelector('.is-lit')?.textContent).toBe(text);
});

test('sweets and foods of the own join the day, with the number that somebody typed', () => {
  show();
  press('أم علي');
  expect(shown()).toContain('رقم غير متاح');
  fill('سعر للحصة', '٣٠٠');
  fill('عدد الحصص', '٢');
  press('أضيفي لليوم');
  fill('اسم الأكلة', ' محشي ');
  fill('سعر للحصة', '90');
  press('أضيفي لليوم واحفظي الرقم');
  expect(ramadanLog.load()['2026-02-25']?.map(({ n, k }) => [n, k])).toEqual([
    ['أم علي (2 × حصة، رقمي)', 600],
    ['محشي (1 حصة، رقمي)', 90],
  ]);
  expect(shown()).toContain('محفوظ عندك: محشي ٩٠');
});

test('both times remind every day from the next time on, and only while it is wished', async () => {
  vi.stubGlobal('Notification', { permission: 'granted', requestPermission: async () => 'granted' });
  show();
  await act(async () => field('ذكّرني').click());
  expect(shown()).toContain('اكتبي ميعاد الفطار أو السحور الأول');
  expect(field('ذكّرني').checked).toBe(true);
  fill('الفطار', '17:50');
  fill('السحور', '04:10');
  expect(shown()).toContain('اتجدول تذكير يومي');
  expect(
    ramadanReminders(Date.now()).map(({ id, at, daily }) => [id, new Date(at).toString().slice(4, 21), daily]),
  ).toEqual([
    [notificationId('ram-iftar'), 'Feb 26 2026 17:50', true],
    [notificationId('ram-suhoor'), 'Feb 26 2026 04:10', true],
  ]);
  await act(async () => field('ذكّرني').click());
  expect(ramadanReminders(Date.now())).toEqual([]);
  expect(shown()).not.toContain('اتجدول');
});

test('a phone that forbids notifications is told so', async () => {
  vi.stubGlobal('Notification', { permission: 'denied', requestPermission: async () => 'denied' });
  localStorage.setItem('kirot-ram-iftar', '17:50');
  show();
  await act(async () => field('ذكّرني').click());
  expect(shown()).toContain('الإشعارات مش مسموحة في الجهاز ده');
  expect(shown()).not.toContain('اتجدول');
});
