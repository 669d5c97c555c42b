// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { normalizeAdultProfile } from '../adultRecord';
import { lastReadingsOf } from '../readings/lastReadings';
import { emergencyCardOptions } from './cardOptions';
import { birthYearOf, cardRows, cardText } from './cardRows';

const everything = emergencyCardOptions.load();
const father = normalizeAdultProfile({
  name: 'بابا',
  birthYear: '1955',
  blood: 'O+',
  chronic: [{ disease: 'ضغط' }, { disease: '' }, { disease: 'سكر' }],
  sugarVal: '118',
  sugarType: 'صايم',
  lastSugar: '2026-12-09',
  bpSys: '128',
  contactName: 'سعاد',
  contactPhone: '010 0000 0000',
  contact2Phone: '01000000000 01100000000',
});

test('the card says what is known in the words of its owner, and a stroke where nothing is', () => {
  expect(
    cardText(cardRows(father, ['دواء 500', 'أنسولين 30 20 10'], lastReadingsOf(father), everything)).split('\n'),
  ).toEqual([
    'كارت الطوارئ — بيلان كيروت',
    'الاسم: بابا',
    'سنة الميلاد: ١٩٥٥',
    'فصيلة الدم: O+',
    'حساسية: -',
    'أمراض مزمنة: ضغط، سكر',
    'أدوية: دواء 500، أنسولين 30 20 10',
    'آخر سكر: ١١٨ (صايم) — ٩ ديسمبر ٢٠٢٦',
    'آخر ضغط: -',
    'لو محتاج تتصل بـ: سعاد — 01000000000',
    'أو: 01000000000 01100000000',
    'طوارئ: ١٢٣ (إسعاف)',
    'معلومات كتبها صاحب الكارت بنفسه، مش تقرير طبي.',
  ]);
});

test('a row that is switched off is nowhere on the card', () => {
  const rows = cardRows(father, [], {}, { ...everything, contacts: 0, blood: 0 });
  expect(rows.map(({ k }) => k)).toEqual(['name', 'birth', 'allergy', 'chronic', 'meds', 'sugar', 'bp']);
  expect(cardText(rows)).not.toMatch(/سعاد|O\+/);
});

test('without a year of birth it is counted back from the age', () => {
  const born = cardRows({ ...father, birthYear: '', age: '40' }, [], {}, everything).find(({ k }) => k === 'birth');
  const year = String(new Date().getFullYear() - 40).replace(/\d/g, (digit) => '٠١٢٣٤٥٦٧٨٩'[Number(digit)] ?? '');
  expect(born?.val).toBe(year);
});

test('an age that was written down two years ago has grown, and the year of birth has not', () => {
  vi.setSystemTime('2028-03-01T12:00');
  const adult = normalizeAdultProfile({ age: '46', ageOn: '2026-05-10' });
  vi.useRealTimers();
  expect([adult.age, birthYearOf(adult)]).toEqual(['47', '1980']);
});
