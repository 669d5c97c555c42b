// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { ChildRecord } from '../../records/childRecord';
import { newChildRecord } from '../../records/childRecord';
import {
  calendarEntries,
  comingUp,
  type Household,
  monthCalendar,
  monthGrid,
  stepMonth,
} from './calendar/familyCalendar';
import { certificateText, choreBandForMonths, choreWeek, withTick } from './chores/chores';
import { type CabinetItem, cabinetReminders, newCabinetItem } from './cupboard/cabinetStore';
import { cabinetCalendar, cabinetExpiryStatus, cabinetText } from './cupboard/cupboard';
import type { HealthCostRow } from './expenses/healthCostStore';
import { costsFile, formatPounds, monthsToChoose, spending, spreadsheetText } from './expenses/healthCosts';
import { lunchboxBandForMonths, shoppingList, shoppingText } from './lunchbox/lunchbox';
import { juzProgress, juzSurahLists, nextSurah, surahTeachingPath, withSurah } from './memorising/memorising';
import { surahTable } from './memorising/surahTable';
import { todaysRotaText, weeksRotaText, weekToRepeat, withCarer } from './rota/careRota';
import { monthsSince } from './whose';

// A Wednesday
beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-12-30T21:00') }));
afterEach(() => void vi.useRealTimers());

test.each([
  ['2019-12-30', 'b7_9', 'm6_8'],
  ['2019-12-31', 'b4_6', 'm6_8'],
  ['2016-12-30', 'b10_12', 'm9_12'],
  ['2020-12-30', 'b4_6', 'm6_8'],
  ['2020-12-31', 'b4_6', 'm3_5'],
  ['2027-02-01', 'b4_6', 'm3_5'],
  ['', 'b7_9', 'm6_8'],
])('a child born on %s gets the tables %s and %s', (birth, box, tasks) => {
  const months = monthsSince(birth);
  expect([lunchboxBandForMonths(months), choreBandForMonths(months)]).toEqual([box, tasks]);
});

test('the shopping list begins with what is eaten most often, and asks for no more than the days need', () => {
  const list = shoppingList('b7_9');
  expect(list.slice(0, 10).map(({ name, amount, days }) => [name, amount, days])).toEqual([
    ['مياه', '7 زجاجات', 7],
    ['عيش بلدي', '3 أرغفة', 3],
    ['خيار', 'خيارتين', 2],
    ['موز', 'موزتين', 2],
    ['عيش توست', '4 شرايح', 2],
    ['خس', 'رأس', 2],
    ['تفاح', 'تفاحتين', 2],
    ['عصير فواكه', 'كرتونتين', 2],
    ['عيش فينو', 'رغيفين', 2],
    ['زبادي', 'علبتين', 2],
  ]);
  expect(list.find(({ id }) => id === 'egg')?.amount).toBe('بيضة');
  expect((['b4_6', 'b7_9', 'b10_12'] as const).map((band) => shoppingList(band).length)).toEqual([24, 26, 29]);
  expect(shoppingText('b7_9', 'عمر').split('\n').slice(0, 5)).toEqual([
    'قايمة مشتريات اللانش بوكس — عمر (٧–٩ سنين)',
    '٣٠ ديسمبر ٢٠٢٦',
    '',
    '• مياه: ٧ زجاجات',
    '• عيش بلدي: ٣ أرغفة',
  ]);
});

test('the surahs are all there, and a child learns them from the last one back', () => {
  expect(surahTable).toHaveLength(114);
  expect(surahTable.reduce((sum, { ayahs }) => sum + ayahs, 0)).toBe(6236);
  expect(surahTable.filter(({ type }) => type === 'مدنية')).toHaveLength(28);
  expect([2, 36, 78, 103, 114].map((n) => surahTable[n - 1]?.ayahs)).toEqual([286, 83, 40, 3, 6]);
  expect(surahTeachingPath.map(({ n }) => n)).toEqual([1, ...Array.from({ length: 37 }, (_, at) => 114 - at)]);

  const juz30 = juzSurahLists[30].reduce((memorised, { n }) => withSurah(memorised, n), {});
  expect(juzProgress(juz30, 30)).toEqual({ got: 37, total: 37, pct: 100 });
  expect(juzProgress(juz30, 29).got).toBe(0);
  expect(nextSurah(juz30)?.name).toBe('الفاتحة');
  expect(nextSurah(withSurah(juz30, 1))).toBeUndefined();
  expect(juzProgress(withSurah(juz30, 114), 30).pct).toBe(97);
});

const box = (name: string, exp: string): CabinetItem => ({ ...newCabinetItem(), id: name, name, exp });

test.each([
  ['2026-12-29', 'expired', 'منتهي من يوم'],
  ['2026-12-30', 'soon', 'صالح لحد النهارده'],
  ['2027-03-30', 'soon', 'باقي ٩٠ يوم'],
  ['2027-03-31', 'ok', 'ساري — باقي ٩١ يوم'],
  ['', 'unknown', 'مفيش تاريخ صلاحية'],
  ['2027-02-31', 'unknown', 'مفيش تاريخ صلاحية'],
])('a box with the date «%s» is %s', (exp, k, t) => {
  expect(cabinetExpiryStatus(exp)).toEqual({ k, t });
});

test('what leaves the cupboard names only what is or will soon be out of date', () => {
  const items = [
    box('قديم', '2026-12-29'),
    box('قريب\nEND:VCALENDAR', '2027-01-02'),
    box('جديد', '2029-01-01'),
    box('؟', ''),
  ];
  expect(cabinetText(items.slice(2))).toBe('دولاب الدوا — ٣٠ ديسمبر ٢٠٢٦');
  expect(cabinetText([items[0] as CabinetItem])).toBe(
    'دولاب الدوا — ٣٠ ديسمبر ٢٠٢٦\nلازم يتشال (منتهي):\n• قديم — أقراص',
  );
  const lines = cabinetCalendar(items).split('\r\n');
  expect(lines.slice(0, 11)).toEqual([
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Kirot//Dawlab//AR',
    'BEGIN:VEVENT',
    'UID:قريب END:VCALENDAR@kirot',
    'DTSTAMP:20270102T090000',
    'DTSTART:20270102T090000',
    'SUMMARY:مراجعة صلاحية قريب END:VCALENDAR',
    'DESCRIPTION:دولاب الدوا',
    'END:VEVENT',
    'BEGIN:VEVENT',
  ]);
  expect(lines).toHaveLength(3 + 2 * 7 + 1);
});

test('the phone rings once for the boxes of one day, a month before and on the day, and never names a medicine', () => {
  const items = [box('حقن', '2027-03-01'), box('شراب', '2027-03-01'), box('؟', '')];
  const state = { items, open: false, draft: null, remind: true };
  const rings = cabinetReminders(state);
  expect(rings.map(({ at }) => new Date(at).toString().slice(4, 21))).toEqual([
    'Jan 30 2027 09:00',
    'Mar 01 2027 09:00',
  ]);
  expect(new Set(rings.map(({ id }) => id)).size).toBe(2);
  expect(JSON.stringify(rings)).not.toMatch(/حقن|شراب/);
  expect(cabinetReminders({ ...state, remind: false })).toEqual([]);
});

test('stars count by task, and only 10 of them earn something', () => {
  const week = '2026-12-26';
  const tick = (log: Parameters<typeof withTick>[0], task: string, ...days: number[]) =>
    days.reduce((next, day) => withTick(next, 'عمر', week, task, day), log);
  // 4 days of 2 stars, and one of 1
  const nine = tick({}, 't6', 0, 1, 2, 6, 5, 5);
  const log = tick(nine, 't9', 0);
  expect(choreWeek(log.عمر, week, 'm6_8')).toMatchObject({ total: 9, most: 77, reward: undefined });
  const ten = choreWeek(tick(log, 't9', 3).عمر, week, 'm6_8');
  expect(ten).toMatchObject({ total: 10, reward: { stars: 10 } });
  expect(choreWeek(log.ليلى, week, 'm6_8').total).toBe(0);
  expect(choreWeek(log.عمر, '2027-01-02', 'm6_8').total).toBe(0);
  expect(certificateText('عمر', week, ten).split('\n').slice(0, 4)).toEqual([
    'شهادة شكر',
    'عمر جمع 10 نجوم في مهام البيت الأسبوع ده (٢٦ ديسمبر ٢٠٢٦)',
    '',
    '• رتّب سريرك لوحدك: 8 نجوم',
  ]);
});

const child = (id: string, birth: string, vac: ChildRecord['vac'] = {}): ChildRecord => ({
  ...newChildRecord(id, birth),
  id,
  vac,
});
const house = (parts: Partial<Household>): Household => ({ children: [], adults: [], files: {}, events: [], ...parts });
const event = (date: string, title: string) => ({ id: title, date, title, type: 'exam', who: '' });
const told = (entries: readonly { date: string; title: string }[]) =>
  entries.map(({ date, title }) => `${date} ${title}`);

test('the calendar gathers what is noted of each person', () => {
  const files = {
    عمر: { doctors: [], docs: [], appts: [{ id: '7', date: '2026-12-17', what: '', place: 'العيادة', note: '' }] },
  };
  const entries = calendarEntries(
    house({
      children: [
        child('عمر', '2004-02-29', { 6: '2016-09-01', 99: { date: '2016-11-01' }, 5: {}, 7: 'زمان' }),
        child('', '2020-01-01'),
      ],
      files,
      events: [event('2026-12-20', 'امتحان')],
    }),
    2026,
    2028,
  );
  expect(told(entries)).toEqual([
    '2026-03-01 عيد ميلاد عمر',
    '2028-02-29 عيد ميلاد عمر',
    '2016-09-01 تطعيم: سابين',
    '2016-11-01 تطعيم: 99',
    '2026-12-17 ميعاد',
    '2026-12-20 امتحان',
  ]);
  expect(entries[4]).toMatchObject({ id: 'fa-عمر-7', who: 'عمر', place: 'العيادة', src: 'family' });
});

test('what comes next begins today, and knows the birthdays of early January', () => {
  const baby = child('ليلى', '2026-12-02', { 1: '2026-12-05' });
  const soon = comingUp(
    house({
      children: [child('عمر', '2016-01-05'), child('سارة', '2016-12-29'), baby],
      events: [event('2026-12-29', 'فات'), event('2027-01-09', 'تاني'), event('2026-12-30', 'أول')],
    }),
  );
  expect(told(soon).slice(0, 3)).toEqual(['2026-12-30 أول', '2027-01-05 عيد ميلاد عمر', '2027-01-09 تاني']);
  expect(soon).toHaveLength(6);
  // The next vaccination stands there before it is given.
  expect(told(soon)[3]).toMatch(/^2027-02-02 تطعيم: /);
});

test('a month begins below its weekday, and its file holds its days alone', () => {
  expect(monthGrid({ year: 2026, month: 12 })).toMatchObject({ before: 3, days: { length: 31 } });
  expect(monthGrid({ year: 2028, month: 2 }).days).toHaveLength(29);
  expect([stepMonth({ year: 2026, month: 12 }, 1), stepMonth({ year: 2026, month: 1 }, -1)]).toEqual([
    { year: 2027, month: 1 },
    { year: 2025, month: 12 },
  ]);
  const events = [event('2026-12-20', 'امتحان, عربي'), event('2027-01-02', 'بعده')];
  expect(monthCalendar(house({ events }), { year: 2026, month: 12 }).split('\r\n')).toEqual([
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Kirot//FamilyCal//AR',
    'BEGIN:VEVENT',
    'UID:امتحان, عربي@kirot',
    'DTSTAMP:20261220T090000',
    'DTSTART;VALUE=DATE:20261220',
    'SUMMARY:امتحان, عربي',
    'END:VEVENT',
    'END:VCALENDAR',
  ]);
  expect(monthCalendar(house({}), { year: 2026, month: 11 }).split('\r\n')).toHaveLength(4);
  const ofTwo = ['منى', 'محمد'].map((who) => ({ ...event('2026-12-20', 'تحليل'), who }));
  expect(monthCalendar(house({ events: ofTwo }), { year: 2026, month: 12 }).match(/SUMMARY.*/g)).toEqual([
    'SUMMARY:تحليل (منى)',
    'SUMMARY:تحليل (محمد)',
  ]);
});

const cost = (date: string, cat: string, amount: number, who = '', note = ''): HealthCostRow => ({
  date,
  who,
  cat,
  amount,
  note,
  id: date,
});

test.each([
  [0, '٠ ج'],
  [1234.5, '١\u202f٢٣٤٫٥ ج'],
  [1000000, '١\u202f٠٠٠\u202f٠٠٠ ج'],
  [0.1 + 0.2, '٠٫٣ ج'],
])('%d pounds are written %s', (amount, text) => {
  expect(formatPounds(amount)).toBe(text);
});

test('expenses: where the money went, and the table for a spreadsheet', async () => {
  const rows = [
    cost('2026-12-01', 'dental', 50, 'عمر'),
    cost('2026-12-02', 'meds', 12.5, '', 'صيدلية, الناصية'),
    cost('2025-11-02', 'meds', 37.5, 'ماما, وبابا'),
    cost('2026-12-03', 'new', 10),
  ];
  const { total, byCategory, byPerson } = spending(rows.slice(0, 3));
  expect(total).toBe(100);
  expect(byCategory.map(({ id, pct }) => [id, pct])).toEqual([
    ['meds', 50],
    ['dental', 50],
  ]);
  expect(byPerson.map(({ who }) => who)).toEqual(['عمر', '', 'ماما, وبابا']);
  expect(spreadsheetText(rows).split('\n')).toEqual([
    'التاريخ,لمين,النوع,المبلغ,ملاحظة',
    '2026-12-01,عمر,سنان,50,',
    '2026-12-02,البيت,أدوية,12.5,صيدلية  الناصية',
    '2025-11-02,ماما  وبابا,أدوية,37.5,',
    '2026-12-03,البيت,new,10,',
  ]);
  expect(monthsToChoose(rows).slice(11)).toEqual([
    ['2026-12', 'ديسمبر 2026'],
    ['2025-11', 'نوفمبر 2025'],
  ]);
  expect(JSON.parse(await costsFile(rows).text())).toEqual({ v: 1, rows });
});

test('the rota tells today and the week, and an empty week repeats the last one', () => {
  const shared = withCarer(withCarer({}, 'visit', 4, 'منى'), 'call', 0, 'أحمد');
  const rota = { person: 'الوالدة', people: [], plan: { '2026-12-26': shared, '2026-12-12': {} } };
  expect(todaysRotaText(rota)).toBe(
    'مناوبة رعاية الوالدة\n٣٠ ديسمبر ٢٠٢٦\n• زيارة النهاردة: منى\n\nلو حد مش قادر على نوبته يقول قبلها بيوم، عشان نلاقي بديل من غير زعل.',
  );
  expect(weeksRotaText(rota).split('\n').slice(0, 8)).toEqual([
    'مناوبة رعاية الوالدة',
    'أسبوع ٢٦ ديسمبر ٢٠٢٦',
    '',
    'السبت',
    '  - مكالمة اطمئنان: أحمد',
    'الحد',
    '  - فاضي',
    'الاتنين',
  ]);
  expect(withCarer(shared, 'visit', 4, '')).toEqual({ visit: {}, call: { 0: 'أحمد' } });
  expect(weekToRepeat(rota.plan, '2026-12-26')).toBeUndefined();
  expect(weekToRepeat(rota.plan, '2027-01-09')).toBe(shared);
  expect(weekToRepeat({}, '2027-01-09')).toBeUndefined();
});
