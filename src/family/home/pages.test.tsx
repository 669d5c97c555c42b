// @vitest-environment happy-dom
import { type FunctionComponent, render } from 'preact';
import { act } from 'preact/test-utils';
import { beforeEach, expect, test, vi } from 'vitest';
import { addDays, localDateKey, weekStartKey } from '../../lib/dates';
import { newChildRecord } from '../../records/childRecord';
import { childRecords } from '../../records/children';
import { forgetPerson, treasuresOf } from '../../services/people/personStore';
import { FamilyCalendarPage } from './calendar/FamilyCalendarPage';
import { ChoresPage } from './chores/ChoresPage';
import { cabinet } from './cupboard/cabinetStore';
import { MedicineCabinetPage } from './cupboard/MedicineCabinetPage';
import { HealthExpensesPage } from './expenses/HealthExpensesPage';
import { homeToolsMenu } from './HomeToolsPage';
import { LunchboxPage } from './lunchbox/LunchboxPage';
import { QuranMemorisationPage } from './memorising/QuranMemorisationPage';
import { CareRotaPage } from './rota/CareRotaPage';
import { settleOwners } from './whose';

const celebrated = vi.hoisted(() => vi.fn());
vi.mock('../celebration', () => ({ celebrate: celebrated }));

let root: HTMLElement;
const open = (Page: FunctionComponent) => {
  act(() => render(null, root));
  act(() => render(<Page />, root));
};
beforeEach(() => {
  localStorage.clear();
  celebrated.mockClear();
  HTMLElement.prototype.scrollIntoView = () => {};
  root = document.body.appendChild(document.createElement('main'));
  return () => {
    act(() => render(null, root));
    root.remove();
  };
});

const texts = (selector: string) => Array.from(root.querySelectorAll(selector), (found) => found.textContent);
const find = (selector: string, text: string) => {
  const found = Array.from(root.querySelectorAll<HTMLElement>(selector)).find(
    (one) => one.textContent?.trim().startsWith(text) || one.getAttribute('aria-label') === text,
  );
  if (!found) throw new Error(`no ${selector} ${text}`);
  return found;
};
const press = (text: string) => act(() => find('button', text).click());
const type = (label: string, text: string) =>
  act(() => {
    const field = find('label', label).querySelector('input') as HTMLInputElement;
    field.value = text;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
const choose = (label: string, value: string) =>
  act(() => {
    const found = find('select, label', label);
    const list = (found.querySelector('select') ?? found) as HTMLSelectElement;
    list.value = value;
    list.dispatchEvent(new Event('change', { bubbles: true }));
  });
const stored = (key: string) => JSON.parse(localStorage.getItem(key) ?? 'null');

test('the tools stand in the order in which the page introduces them', () => {
  const order = '/lunchbox /dawlab /hifz /voice-stories /famcal /edugames /chores /roster /healthcost /screenfree';
  expect(homeToolsMenu.map(({ to }) => to).join(' ')).toBe(order);
});

const children = (...names: string[]) =>
  localStorage.setItem(
    'kirot-children-v2',
    JSON.stringify({ v: 2, children: names.map((name) => ({ id: name, name, birth: '' })) }),
  );

test('a name typed with a blank, or with another last letter, is the same child', () => {
  children('عمر', '');
  open(ChoresPage);
  expect(texts('.dz-chip')).toEqual(['عمر']);
  press('رتّب سريرك لوحدك السبت');
  expect(texts('.dz-earned b')).toEqual(['★ 2']);
  type('أو اكتبي اسم الطفل', 'ليلى');
  expect(texts('.dz-earned b')).toEqual(['★ 0']);
  press('رتّب سريرك لوحدك السبت');
  type('أو اكتبي اسم الطفل', 'ليلي');
  expect(texts('.dz-earned b')).toEqual(['★ 2']);
  type('أو اكتبي اسم الطفل', 'عمر ');
  expect(texts('.dz-earned b')).toEqual(['★ 2']);
  press('رتّب سريرك لوحدك السبت');
  expect(texts('.dz-earned b')).toEqual(['★ 0']);
});

test('the first surah of a child without a name fixes the name', () => {
  open(QuranMemorisationPage);
  press('الناس');
  press('الملك');
  expect(stored('kirot-hifz-v1').who).toBe('طفلي');
  expect(Object.keys(stored('kirot-hifz-v1').done.طفلي)).toEqual(['67', '114']);
  expect(texts('.dz-counts b')).toEqual(['1/37', '1/11', '0/9']);
  expect(texts('.dz-whose p')).toEqual(['طفلي: اتحفظ سورتين — اللي بعدها: الفاتحة']);
});

test('another age empties the lunchboxes, another child does not', () => {
  localStorage.setItem(
    'kirot-children-v2',
    JSON.stringify({ v: 2, children: [{ id: 'a', name: 'عمر', birth: '2018-01-01' }] }),
  );
  vi.setSystemTime(new Date('2026-12-30T07:00'));
  open(LunchboxPage);
  press('السبت: لسه');
  press('عمر');
  expect(texts('h2')[1]).toBe('الأسبوع (1 من 7 أيام اتجهزت)');
  press('٤–٦ سنين');
  expect(stored('kirot-lunchbox-v1')).toEqual({ band: 'b4_6', child: 'a', who: '', done: {} });
  vi.useRealTimers();
});

test('only a certificate that is copied is celebrated; else it stands there to copy by hand', async () => {
  children('عمر');
  open(ChoresPage);
  press('رتّب سريرك لوحدك السبت');
  const writeText = vi.fn(async () => {});
  vi.stubGlobal('navigator', { clipboard: { writeText } });
  await act(async () => find('button', 'انسخي الشهادة').click());
  expect(celebrated).toHaveBeenCalledWith('الشهادة اتنسخت');
  vi.stubGlobal('navigator', {});
  document.execCommand = () => false;
  await act(async () => find('button', 'انسخي الشهادة').click());
  expect(celebrated).toHaveBeenCalledTimes(1);
  expect(root.querySelector('textarea')?.value).toMatch(/^شهادة شكر/);
  vi.unstubAllGlobals();
});

test('what a child has earned stays through a new name, and goes with the child, whose removal names it', async () => {
  const family = (...named: [id: string, name: string][]) =>
    childRecords.save({ v: 2, active: '', children: named.map(([id, name]) => ({ ...newChildRecord(name), id })) });
  const week = weekStartKey();
  // As phones kept it when there were only names
  localStorage.setItem(
    'kirot-hifz-v1',
    JSON.stringify({ who: 'عمر', done: { عمر: { 114: week }, سلمى: { 1: week } } }),
  );
  localStorage.setItem(
    'kirot-chores-v1',
    JSON.stringify({ who: 'عمر', band: '', log: { عمر: { [week]: { t6: { 0: true } } } } }),
  );
  family(['l', 'ليلى'], ['o', 'عمر']);
  open(QuranMemorisationPage);
  expect(texts('.dz-counts b')[0]).toBe('1/37');
  settleOwners();
  family(['l', 'ليلى'], ['o', 'عمرو']);
  open(QuranMemorisationPage);
  expect(texts('.dz-whose p')[0]).toContain('عمرو: اتحفظ سورة واحدة');
  press('الفلق');
  open(ChoresPage);
  expect(texts('.dz-earned b')).toEqual(['★ 2']);

  expect(await treasuresOf('o')).toEqual(['نجوم حفظ القرآن']);
  forgetPerson('o');
  open(QuranMemorisationPage);
  expect(texts('.dz-whose p')[0]).toContain('ليلى: اتحفظ 0 سورة');
  expect(stored('kirot-hifz-v1')).toEqual({ child: '', who: '', done: { سلمى: { 1: week } } });
  expect(stored('kirot-chores-v1').log).toEqual({});
});

test('what was ticked before anybody had a name is that of the first child with a record', () => {
  open(QuranMemorisationPage);
  press('الناس');
  open(ChoresPage);
  press('رتّب سريرك لوحدك السبت');
  children('عمر');
  open(QuranMemorisationPage);
  expect(texts('.dz-whose p')[0]).toContain('عمر: اتحفظ سورة واحدة');
  open(ChoresPage);
  expect(texts('.dz-earned b')).toEqual(['★ 2']);
});

test('the lunchbox asks only for children who may go to school: it holds honey', () => {
  localStorage.setItem(
    'kirot-children-v2',
    JSON.stringify({
      v: 2,
      children: [
        { id: 'l', name: 'ليلى', birth: addDays(localDateKey(), -300) },
        { id: 'o', name: 'عمر', birth: '' },
      ],
    }),
  );
  open(LunchboxPage);
  expect(texts('.dz-strip .dz-chip')).toEqual(['عمر']);
});

test('a box needs a name and the month on it; half typed, it outlives the app', async () => {
  open(MedicineCabinetPage);
  press('ضيفي علبة');
  press('احفظي');
  expect(cabinet.load().items).toEqual([]);
  type('اسم العلبة', 'شراب كحة');
  choose('الشهر', '2');
  choose('السنة', '2028');
  expect(cabinet.load()).toMatchObject({ open: true, draft: { name: 'شراب كحة', exp: '2028-02-29' } });

  vi.resetModules();
  const { MedicineCabinetPage: AfterRestart } = await import('./cupboard/MedicineCabinetPage');
  open(AfterRestart);
  expect(find('label', 'اسم العلبة').querySelector('input')?.value).toBe('شراب كحة');
  press('احفظي');
  expect(cabinet.load()).toMatchObject({ open: false, draft: null, items: [{ name: 'شراب كحة', exp: '2028-02-29' }] });
});

test('what was changed in a box and given up is gone; the last box of a shelf can be taken back', () => {
  cabinet.save({
    items: [{ id: 'a', name: 'قطرة', form: 'قطرة', qty: '', exp: '', place: 'رف الحمام', note: '' }],
    open: false,
    draft: null,
    remind: false,
  });
  open(MedicineCabinetPage);
  press('تعديل');
  type('اسم العلبة', 'غلط');
  press('إلغاء');
  press('تعديل');
  expect(find('label', 'اسم العلبة').querySelector('input')?.value).toBe('قطرة');
  press('إلغاء');
  press('امسحي');
  expect(cabinet.load().items).toEqual([]);
  press('إلغاء المسح');
  expect(cabinet.load().items).toHaveLength(1);
});

test('a record that cannot be read is told and not overwritten', () => {
  localStorage.setItem('kirot-chores-v1', '{"log":"x"}');
  open(ChoresPage);
  expect(texts('.dz-callout h3')).toEqual(['فيه سجل مش بيفتح']);
  press('رتّب سريرك لوحدك السبت');
  expect(Object.values({ ...localStorage })).toContain('{"log":"x"}');
  expect(childRecords.load().children).toEqual([]);
});

test('an expense keeps its day, kind and person for the next one, and shows the month that it belongs to', () => {
  open(HealthExpensesPage);
  press('سجّلي');
  type('المبلغ', '٠');
  press('سجّلي');
  expect(stored('kirot-healthcost-v1')).toBeNull();
  type('المبلغ', '١٢٫٥٠');
  type('لمين', 'ماما');
  choose('النوع', 'labs');
  choose('السنة', String(new Date().getFullYear() - 1));
  press('سجّلي');
  expect(stored('kirot-healthcost-v1').rows).toMatchObject([{ amount: 12.5, who: 'ماما', cat: 'labs' }]);
  expect(texts('.dz-records .dz-value')).toEqual(['١٢٫٥ ج']);
  type('المبلغ', '3');
  press('سجّلي');
  expect(celebrated).not.toHaveBeenCalled();
  expect(texts('.dz-records small')).toEqual(['ماما', 'ماما']);
  expect(texts('.dz-counts b')[0]).toBe('١٥٫٥ ج');
});

test('what is added to the calendar stands on the chosen day', () => {
  vi.setSystemTime(new Date('2026-12-30T07:00'));
  open(FamilyCalendarPage);
  press('١٧ ديسمبر ٢٠٢٦، الخميس');
  type('الميعاد', 'امتحان عربي');
  press('ضيفي');
  expect(stored('kirot-famcal-v1').events).toMatchObject([{ date: '2026-12-17', title: 'امتحان عربي', type: 'event' }]);
  expect(texts('.dz-records .dz-name')).toEqual(['امتحان عربي']);
  expect(root.querySelectorAll('.is-month i')).toHaveLength(1);
  press('النهاردة');
  expect(texts('.dz-records .dz-name')).toEqual([]);
  vi.useRealTimers();
});

test('a carer who is taken off the list keeps the days that were promised', () => {
  open(CareRotaPage);
  type('اسم واحد من الأخوات', ' منى ');
  press('ضيفي');
  type('اسم واحد من الأخوات', 'منى');
  press('ضيفي');
  expect(stored('kirot-roster-v1').people).toEqual(['منى']);
  choose('طبخ وغدا السبت', 'منى');
  press('امسحي منى');
  expect((find('select', 'طبخ وغدا السبت') as HTMLSelectElement).value).toBe('منى');
  choose('طبخ وغدا السبت', '');
  expect(Object.values(stored('kirot-roster-v1').plan)).toEqual([{ cook: {} }]);
});
