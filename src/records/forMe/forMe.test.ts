// @vitest-environment happy-dom
import { beforeEach, expect, test } from 'vitest';
import { localDateKey } from '../../lib/dates';
import { toMasculine } from '../../services/text/masculineWords';
import { plainText } from '../../services/text/textPipeline';
import { beforeDoctorCard, beforeDoctorCardText, beforeDoctorQuestions, blankBeforeDoctorCard } from './beforeDoctor';
import { deskBreak, deskReminders, deskReminderTimes, deskTimes } from './deskBreak';
import { firstForMeProfile, forMe } from './forMeProfile';
import { myNumbers, myNumbersDefaults, resultsOf, withOwnSex } from './myNumbers';
import { suggestionsFor } from './suggestions';
import { travelChecklist, travelChecklistItems, withOwnItem } from './travelChecklist';

beforeEach(() => localStorage.clear());
const put = (key: string, value: unknown) => localStorage.setItem(key, JSON.stringify(value));

test('what other pages know comes first, and the page governs from the first change on', () => {
  expect(firstForMeProfile()).toEqual({ age: '', sex: '', preg: '', cond: [] });
  put('kirot-reg-v1', { birth: '', age: '٤٠ سنة' });
  localStorage.setItem('kirot-gender-v1', 'm');
  put('kirot-adults-v2', {
    active: 'b',
    adults: [
      { id: 'a' },
      { id: 'b', pregnant: 'yes', smoker: 'yes', chronic: [{ disease: 'غدة درقية' }, { disease: 'سكر' }] },
    ],
  });
  expect(firstForMeProfile()).toEqual({ age: '40', sex: 'm', preg: 'p', cond: ['dm', 'th', 'sm'] });
  put('kirot-reg-v1', { birth: '', age: '40', at: `${new Date().getFullYear() - 2}-01-01T08:00:00.000Z` });
  expect(firstForMeProfile().age).toBe('42');
  put('kirot-reg-v1', { birth: 'قريب', age: '40' });
  expect(firstForMeProfile().age).toBe('');
  for (const [typed, age] of [
    [{ age: '٧١' }, '71'],
    [{ age: '60', birthYear: `${new Date().getFullYear() - 71}` }, '71'],
  ] as const) {
    localStorage.setItem('kirot-adults-v2', JSON.stringify({ adults: [{ id: 'a', ...typed }], active: 'a' }));
    expect(firstForMeProfile().age).toBe(age);
  }
  put('kirot-forme-v1', { age: '٧', sex: 'x', preg: 'b', cond: ['dm'] });
  expect(forMe.load()).toEqual({ age: '7', sex: '', preg: 'b', cond: ['dm'] });
});

const routes = (age: string, sex: 'm' | 'f' | '' = '', cond: string[] = []) =>
  suggestionsFor({ age, sex, preg: '', cond }).map(({ to }) => to);

test('pages that fit', () => {
  expect(routes('')).toEqual(['/yomi', '/emergency-numbers']);
  expect(routes('0')).toContain('/child-fever');
  expect(routes('11', 'f')).not.toContain('/cycle-calc');
  expect(routes('12', 'f')).toContain('/cycle-calc');
  expect(routes('', 'f')).toContain('/cycle-calc');
  expect(routes('', '', ['mh', 'dm']).slice(0, 2)).toEqual(['/diabetes', '/mental']);
  expect(suggestionsFor({ age: '070', sex: '', preg: '', cond: [] })[0]?.why).toBe('السن 70');
  expect(routes('70')).toHaveLength(6 + 2);
});

test('the card for the doctor numbers the questions as they were chosen', () => {
  expect(beforeDoctorCardText(blankBeforeDoctorCard).split('\n')).toHaveLength(11);
  const text = plainText(
    beforeDoctorCardText({ ...blankBeforeDoctorCard, prob: 'أ\nب', qs: ['ج', 'د'], extra: '  هـ ' }),
  );
  expect(text).toContain('المشكلة: أ\nب\n');
  expect(text).toContain('أسئلتي:\n1. ج\n2. د\n3. هـ\n\n');
  // Prepared on Thursday, read on Sunday
  const since = (sinceOn: string) =>
    beforeDoctorCardText({ ...blankBeforeDoctorCard, since: 'النهاردة', sinceOn }).split('\n')[4];
  expect(since(localDateKey())).toBe('من إمتى: النهاردة');
  expect(since('2026-11-05')).toBe('من إمتى: النهاردة (اتكتب يوم 2026-11-05)');
  const found = plainText(
    beforeDoctorCardText({ ...blankBeforeDoctorCard, prob: 'كتلة من امبارح', probOn: '2026-11-05' }),
  );
  expect(found).toMatch(/كتلة من امبارح \(اتكتب يوم .+\)\n/);
});

test('own items of the travel list', () => {
  const list = { chk: [], mine: ['شاحن'] };
  expect(withOwnItem(list, ' دوا ')?.mine).toEqual(['شاحن', 'دوا']);
  expect(withOwnItem(list, '  ')).toBeNull();
  expect(withOwnItem(list, travelChecklistItems[0])).toBeNull();
  expect(withOwnItem(list, toMasculine(travelChecklistItems[2]))).toBeNull();
  expect(withOwnItem({ chk: [], mine: [...'12345678'] }, 'دوا')).toBeNull();
});

test('desk reminders', () => {
  const settings = deskBreak.load();
  expect(deskReminderTimes(settings)).toEqual(['09:00', '10:30', '12:00', '13:30', '15:00', '16:30']);
  const whole = { on: true, from: 5, to: 23, every: 60 };
  expect([deskTimes(whole).length, deskReminderTimes(whole).pop()]).toEqual([19, '16:00']);
  expect(new Set(deskReminders(whole).map(({ id }) => id)).size).toBe(12);
  expect(deskReminders({ ...whole, on: false })).toEqual([]);
  expect(deskReminders({ ...whole, from: 18, to: 9 })).toEqual([]);
});

test.each([
  [{ kg: '64', cm: '160' }, { bmi: { value: 25, name: 'زيادة وزن' } }],
  [{ kg: '64', cm: '١.٦٠' }, { bmi: { value: 25, name: 'زيادة وزن' } }],
  [
    { kg: '٨٠', cm: '١٧٠', age: '٣٠' },
    { bmi: { name: 'زيادة وزن' }, energy: [2507, 3027], fluids: 3.7 },
  ],
  [{ kg: '80', age: '17' }, { energy: undefined }],
  [{ kg: '35', sex: 'f' }, { fluids: 2.7 * 0.55 }],
  [
    { kg: '70,5', cm: '95' },
    { bmi: undefined, fluids: 3.7 },
  ],
  [
    { kg: '19', cm: '170', age: '30' },
    { bmi: undefined, energy: undefined, fluids: undefined },
  ],
])('numbers of %o', (typed, wanted) => {
  const results = resultsOf(withOwnSex({ ...myNumbersDefaults, ...typed }));
  expect({ bmi: undefined, energy: undefined, fluids: undefined, ...results }).toMatchObject(wanted);
});

test("a woman whose numbers were kept as a man's gets her own, until she chooses him herself", () => {
  localStorage.setItem('kirot-gender-v1', 'f');
  put('kirot-numbers-v1', { kg: '60', cm: '160', age: '30', sex: 'm', band: 'light' });
  expect(withOwnSex(myNumbers.load())).toMatchObject({ kg: '60', sex: 'f' });
  myNumbers.update((fresh) => ({ ...fresh, sex: 'm' }));
  // Another text, so that it is read anew.
  localStorage.setItem('kirot-numbers-v1', `${localStorage.getItem('kirot-numbers-v1')} `);
  expect(withOwnSex(myNumbers.load()).sex).toBe('m');
});

test('a child gets no class of the adults: at eight years a 21 is far too heavy, not «وزن طبيعي»', () => {
  const { bmi } = resultsOf({ ...myNumbersDefaults, kg: '34', cm: '127', age: '8' });
  expect(bmi?.value).toBeCloseTo(21.1, 1);
  expect(bmi?.name).toBeUndefined();
});

test('what was ticked in the words of an older version is still ticked', () => {
  put('kirot-travel-v1', { chk: ['اسأل دكتورك عن علاجي وكميته للرحلة', 'شاحن'] });
  expect(travelChecklist.load().chk).toEqual([travelChecklistItems[2], 'شاحن']);
  put('kirot-bdoc-v1', { qs: ['محتاج إيه من تحاليل أو أشعة، ولسه ليه؟'] });
  expect(beforeDoctorCard.load().qs).toEqual([beforeDoctorQuestions[1]]);
});
