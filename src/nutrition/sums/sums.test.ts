import { expect, test } from 'vitest';
import { adultLabRanges, labRangeFor, labRangeGroups } from '../data/adultLabRanges';
import { checkPressure } from './bloodPressure';
import { bodyMass, restingEnergy } from './bodyEnergy';
import { cycleOf, pastLengths } from './cycle';
import { dueDateOf } from './dueDate';
import { isOutsideLabRange, looksLikeThousands, meantInThousands, parseLabNumber } from './labRanges';
import { waterNeed } from './water';

test.each([
  ['140', '80', 'clinic', 'high'],
  ['139', '89', 'clinic', 'below'],
  ['135', '70', 'home', 'high'],
  ['134', '84', 'home', 'below'],
  ['51', '21', 'clinic', 'below'],
  ['50', '30', 'clinic', 'impossible'],
  ['300', '90', 'clinic', 'impossible'],
  ['120', '20', 'clinic', 'impossible'],
  ['250', '200', 'clinic', 'impossible'],
  ['80', '120', 'clinic', 'swapped'],
  ['120', '', 'clinic', 'missing'],
  ['١٢٠/٨٠', '', 'clinic', 'below'],
  ['120/95', '80', 'clinic', 'below'],
] as const)('pressure %s and %s at the %s: %s', (high, low, at, state) =>
  expect(checkPressure(high, low, at).state).toBe(state),
);

test.each([
  ['1', '1', '2026', { state: 'known', due: '2026-10-08', week: 25 }],
  // The clock changes between these days.
  ['20', '4', '2026', { state: 'known', due: '2027-01-25', week: 10 }],
  ['1', '1', '2027', { state: 'known', due: '2027-10-08' }],
  ['1', '7', '2024', { state: 'known', due: '2025-04-07', week: 104, tooLongAgo: true }],
  ['31', '4', '2026', { state: 'invalid' }],
  ['29', '2', '2027', { state: 'invalid' }],
  ['1', '', '2026', { state: 'missing' }],
])('last period on %s/%s/%s', (day, month, year, due) =>
  expect(dueDateOf(day, month, year, '2026-06-29')).toEqual(due),
);

test.each([
  ['m', 70, '3.7', '3.0'],
  ['f', 60, '2.3', '1.9'],
  ['m', 30, '2.0', '1.6'],
  ['f', 100, '2.7', '2.2'],
])('fluids of %s with %d kg', (sex, kg, total, drinks) => {
  const need = waterNeed(sex, kg);
  expect([need.total.toFixed(1), need.drinks.toFixed(1)]).toEqual([total, drinks]);
});

test.each([
  [30, 170, 70, 'm', 1.2, '24.2', 'وزن طبيعي', 1618, 1941],
  [30, 170, 70, 'f', 1.55, '24.2', 'وزن طبيعي', 1452, 2250],
  [18, 160, 64, 'f', 1.2, '25.0', 'زيادة وزن (قبل السمنة)', 1389, 1667],
  [17, 175, 80, 'm', 1.2, '26.1', undefined, undefined, undefined],
  [Number.NaN, 175, 80, 'm', 1.2, '26.1', undefined, undefined, undefined],
])('a body of %d years, %d cm, %d kg', (age, height, weight, sex, activity, bmi, name, atRest, need) => {
  const body = { age, height, weight, sex };
  const mass = bodyMass(body);
  expect([mass?.value.toFixed(1), mass?.name]).toEqual([bmi, name]);
  const energy = restingEnergy(body, activity);
  expect([energy?.atRest, energy?.need]).toEqual([atRest, need]);
});

test('a cycle counts in calendar days', () => {
  expect(cycleOf('2026-03-10', '28', '')).toEqual({
    mean: null,
    spread: 0,
    length: 28,
    dates: { next: '2026-04-07', ovulation: ['2026-03-22', '2026-03-28'], fertileFrom: '2026-03-15' },
  });
});

test.each([
  ['28', '27, 29, 28', { mean: 28, spread: 2, length: 28 }],
  ['28', '٢٧، ٣٠', { mean: 29, spread: 3, length: 29 }],
  ['30', '14 61 كلمة', { mean: null, spread: 0, length: 30 }],
  ['70', '28', { mean: 28, spread: 0, length: 28 }],
])('typed length %s and past lengths «%s»', (typed, past, known) => expect(cycleOf('', typed, past)).toEqual(known));
test('an empty or impossible length gives no dates', () => {
  for (const length of ['', '14', '61']) expect(cycleOf('2026-03-10', length, '').dates).toBeUndefined();
  expect(pastLengths('')).toEqual([]);
  expect(pastLengths('٢٧-٣٥ و٤٢يوم')).toEqual([27, 35, 42]);
});

const isOutside = (id: string, sex: string, typed: string) => {
  const found = adultLabRanges.find((one) => one.id === id);
  const range = found && labRangeFor(found, sex);
  const value = parseLabNumber(typed);
  return range && value !== null ? isOutsideLabRange(value, range) : null;
};

test.each([
  ['hb', 'm', '13', false],
  ['hb', 'm', '١٢٫٩', true],
  ['hb', 'm', '18', false],
  ['hb', 'm', '18.1', true],
  ['hb', '', '13', null],
  ['wbc', '', '4500', false],
  ['wbc', '', '4,500', true],
  ['a1c', '', '5.7', true],
  ['a1c', '', '5.69', false],
  ['tc', '', '200', true],
  ['hdl', 'm', '120', false],
  ['hdl', 'f', '49.9', true],
  ['na', '', '-2.5', true],
])('%s (%s) of %s: outside is %s', (id, sex, typed, outside) => expect(isOutside(id, sex, typed)).toBe(outside));

test.each([
  ['١٣٫٥', 13.5],
  ['13,5', 13.5],
  [' 5 ', 5],
  ['.5', 0.5],
  ['13.', null],
  ['1.2.3', null],
  ['5 g', null],
  ['', null],
])('a laboratory writes «%s»', (typed, value) => expect(parseLabNumber(typed)).toBe(value));

test.each([
  ['wbc', 7.5, 7500],
  ['wbc', 900, null],
  ['plt', 1200, 1_200_000],
  ['plt', 20000, null],
])('%s of %d on a sheet that counts in thousands is %s', (id, value, meant) => {
  const found = adultLabRanges.find((one) => one.id === id);
  expect(meantInThousands(value, (found && labRangeFor(found, 'f')) ?? { text: '' })).toBe(meant);
});

test('a comma in a test that counts in thousands is asked about', () => {
  const [cells, sugar] = ['wbc', 'fg'].map((id) => adultLabRanges.find((one) => one.id === id));
  expect(cells && 'any' in cells && looksLikeThousands('4,500', cells.any)).toBe(true);
  expect(sugar && 'any' in sugar && looksLikeThousands('99,5', sugar.any)).toBe(false);
});

test('the ranges say their numbers in plain form', () => {
  expect(adultLabRanges).toHaveLength(24);
  expect(labRangeGroups).toEqual(['صورة الدم (CBC)', 'السكر', 'الكلى', 'كيمياء الدم (CMP)', 'الدهون']);
  const texts = adultLabRanges.flatMap((one) => ('any' in one ? one.any.text : []));
  expect(texts).toContain('من 4500 لـ 11000 خلية/mcL');
  expect(texts).toContain('أقل من 5.7 %');
});
