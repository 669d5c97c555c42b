// @vitest-environment happy-dom
import { type ComponentType, render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { readChildRecord } from '../../records/childRecord';
import { childRecords } from '../../records/children';
import { registerPages } from '../../services/route';
import { LastReadingCard } from './LastReadingCard';
import { QuestionOfTheDayCard } from './QuestionOfTheDayCard';
import { TodayPage } from './TodayPage';

const root = document.createElement('div');
const draw = (Page: ComponentType) => act(() => render(<Page />, root));
const litText = () => Array.from(root.querySelectorAll('.is-lit'), (card) => card.textContent);

beforeEach(() => {
  localStorage.clear();
  registerPages(['/', '/search', '/emergency']);
  vi.useFakeTimers({ now: new Date('2026-12-09T21:59:30') });
});
afterEach(() => {
  act(() => render(null, root));
  vi.unstubAllGlobals();
});

const drawWithMedicines = async () => {
  draw(TodayPage);
  await act(async () => void (await import('./TodayMedicines')));
};

test('one card is lit: the search, or the next medicine until it was taken', async () => {
  draw(TodayPage);
  expect(litText()).toEqual([expect.stringContaining('بحث')]);
  act(() => render(null, root));

  localStorage.setItem('kirot-meds-v1', '[{"id":"a","name":"دوا الضغط","times":["23:00"]}]');
  await drawWithMedicines();
  expect(litText()).toEqual(['الدوا النهارده: الجاي: دوا الضغط الساعة 11:00 م']);
  act(() => {
    vi.advanceTimersByTime(35 * 60_000);
  });
  act(() => root.querySelector<HTMLElement>('.is-lit button')?.click());
  act(() => {
    vi.advanceTimersByTime(120_000);
  });
  expect(litText()).toEqual([expect.stringContaining('بحث')]);
  expect(root.textContent).toContain('خلصت مواعيد النهارده');
});

test('of one hour, each dose that is taken keeps its place and the name of its person', async () => {
  const names = ['منى', 'أحمد', 'محمد'];
  localStorage.setItem('kirot-adults-v2', JSON.stringify({ adults: names.map((name) => ({ id: name, name })) }));
  const medsOf = (name: string) => [name, { meds: [{ id: name, name: 'حديد', rt: '22:00' }] }];
  localStorage.setItem('kirot-ptools-v1', JSON.stringify(Object.fromEntries(names.map(medsOf))));
  await drawWithMedicines();
  const rows = () => Array.from(root.querySelectorAll('li'), (row) => /منى|أحمد|محمد/.exec(row.textContent ?? '')?.[0]);
  const before = rows();
  expect(before).toHaveLength(3);
  act(() => root.querySelectorAll<HTMLElement>('li button')[2]?.click());
  expect(root.querySelector('li.dz-gone')?.textContent).toContain(before[2]);
  expect(rows()).toEqual(before);
});

test('a dose of the coming night has its hour, and not a date in its place', async () => {
  const meds = [{ id: 'm', treatment: 'دوا الكحة', every: '8', next: '2026-12-10T02:00' }];
  childRecords.save({ v: 2, children: [readChildRecord({ id: 'y', name: 'يوسف', meds })], active: 'y' });
  await drawWithMedicines();
  expect(litText()).toEqual(['الدوا النهارده: الجاي: دوا الكحة (يوسف) بكرة الساعة 2:00 ص']);
});

test('every fact of the day leads to its page', async () => {
  const places = ['/meds', '/log', '/home', '/sleep', '/diary', '/prayer'];
  registerPages(['/', ...places]);
  localStorage.setItem('kirot-meds-v1', '[{"id":"a","name":"دوا الضغط","times":["23:00"]}]');
  localStorage.setItem('kirot-readings-v1', '[{"id":"a","k":"weight","a":70,"d":"2026-12-08","at":1}]');
  localStorage.setItem('kirot-prayer-v1', '{"city":"القاهرة","lat":30,"lon":31}');
  await drawWithMedicines();
  await act(async () => void (await import('./TodayCards')));
  const facts = Array.from(root.querySelectorAll('a.dz-info, .is-lit > b > a'), (fact) => fact.getAttribute('href'));
  expect(facts).toEqual([
    '#/meds?at=medicines',
    '#/log?at=weight',
    '#/prayer',
    '#/home?at=water',
    '#/sleep',
    '#/diary',
  ]);
});

test('a page that stands open overnight speaks of the new day', async () => {
  registerPages(['/', '/prayer', '/home']);
  localStorage.setItem('kirot-prayer-v1', '{"city":"القاهرة","lat":30,"lon":31}');
  localStorage.setItem('kirot-water-v1', '{"d":"2026-12-09","n":5,"goal":8}');
  draw(TodayPage);
  await act(async () => void (await import('./TodayCards')));
  const facts = () => Array.from(root.querySelectorAll('a.dz-info'), (fact) => fact.textContent).join();
  expect(facts()).toMatch(/الفجر بكرة.*5 من 8/);
  act(() => {
    vi.advanceTimersByTime(10 * 3_600_000);
  });
  expect(facts()).toMatch(/الظهر.*لسه مسجلتيش/);
});

test('the last reading is the one that was noted last, also after one under a wrong clock', () => {
  const reading = { id: 'a', k: 'weight', a: 70, d: '2027-12-09', at: Date.now() + 365 * 86_400_000 };
  const later = { ...reading, id: 'b', a: 71, d: '2026-12-09', at: Date.now() };
  localStorage.setItem('kirot-readings-v1', JSON.stringify([reading, later]));
  draw(LastReadingCard);
  expect(root.textContent).toContain('الوزن 71');
});

test('the question of the day takes one answer, and shows it also where the device keeps nothing', () => {
  vi.stubGlobal('localStorage', {
    getItem: () => null,
    setItem() {
      throw new DOMException('full', 'QuotaExceededError');
    },
  });
  draw(QuestionOfTheDayCard);
  expect(root.textContent).not.toContain('يوم واحد');
  const answers = () => Array.from(root.querySelectorAll('button'));
  act(() => answers()[2]?.click());
  act(() => answers()[1]?.click());
  expect(answers().map((answer) => answer.className)).toEqual(['is-right', '', 'is-wrong']);
  expect(root.textContent).toContain('يوم واحد');
});
