import { expect, test } from 'vitest';
import { counted, inDays, spanOf } from './counted';
import { pressureValues } from './measured';
import { phonesIn, telLink } from './phones';
import { clockText, readClock } from './typedClock';
import { amountOf, numberIn, parseDecimalInput } from './typedNumber';

const none = Number.NaN;

test.each([
  ['٣٨٫٢', 38.2, 38.2],
  ['38,2', 38.2, 38.2],
  [' ۱۲ ', 12, 12],
  ['٦ ونص', 6.5, 6.5],
  ['1,500', 1.5, 1500],
  ['١٬٢٥٠', 1250, 1250],
  ['١٬٢٥٠٫٥', 1250.5, 1250.5],
  ['١٢٥٠٫٥', 1250.5, 1250.5],
  ['1,250.50', none, 1250.5],
  ['12,500,000', none, 12_500_000],
  ['0.125', 0.125, 0.125],
  ['6-7', none, none],
  ['12 كجم', none, none],
  ['1,200,5', none, none],
  ['', none, none],
])('«%s» is the number %s, and the amount %s', (typed, number, amount) => {
  expect([parseDecimalInput(typed), amountOf(typed)]).toEqual([number, amount]);
});

test.each([
  ['70,5', 70.5],
  [' ٧٠ كجم', 70],
  ['الوزن 70', 70],
  ['70 ونص', 70.5],
  ['.5', 0.5],
  ['70-80', none],
  ['-5', none],
  ['70 وربع', none],
  ['٢٥ ألف', 25_000],
  ['', none],
])('the one number in «%s» is %s', (typed, number) => expect(numberIn(typed)).toBe(number));

test.each([
  [145, 90, '145/90'],
  ['145', '90', '145/90'],
  ['١٤٥', '٩٠', '١٤٥/٩٠'],
  [145, undefined, '145'],
  ['145', '', '145'],
  [145, 0, '145'],
])('a pressure of %s and %s reads %s', (upper, lower, text) => expect(pressureValues(upper, lower)).toBe(text));

test.each([
  ['٩', '09:00'],
  ['٩ ص', '09:00 sure'],
  ['٩ الصبح', '09:00 sure'],
  ['9:00 م', '21:00 sure'],
  ['٩ ونص بالليل', '21:30 sure'],
  ['الساعة ١٠ إلا ربع', '09:45'],
  ['12', '12:00'],
  ['١٢ بالليل', '00:00 sure'],
  ['١ بالليل', '01:00 sure'],
  ['١٢ الضهر', '12:00 sure'],
  ['١١ الضهر', '11:00 sure'],
  ['٢ الظهر', '14:00 sure'],
  ['930', '09:30'],
  ['0505', '05:05'],
  ['5.05', '05:05'],
  ['20:00', '20:00 sure'],
  ['25:00', undefined],
  ['9:75', undefined],
  ['5:1', undefined],
  ['٩ بعد الأكل', undefined],
  ['', undefined],
])('«%s» is the time %s', (typed, time) => {
  const clock = readClock(typed);
  expect(clock && clockText(clock) + (clock.isSure ? ' sure' : '')).toBe(time);
});

test.each([
  ['02-33456789', ['0233456789']],
  ['٠٢/٣٣٤٥٦٧٨٩', ['0233456789']],
  ['33456789/02', ['0233456789']],
  ['0100-123-4567', ['01001234567']],
  ['0100 123 0567', ['01001230567']],
  ['(03) 456 7890', ['034567890']],
  ['+20 (0)100 123 4567', ['+201001234567']],
  ['+44 20 7946 0958', ['+442079460958']],
  ['01001234567 - 01112345678', ['01001234567', '01112345678']],
  ['01001234567 01112345678', ['01001234567', '01112345678']],
  ['01001234567/02 33456789', ['01001234567', '0233456789']],
  ['0100123456701112345678', ['01001234567', '01112345678']],
  ['01001234567 أو 33456789', ['01001234567', '33456789']],
  ['منى (٢) — 0100 123 4567 داخلي 12', ['01001234567']],
  ['19623', ['19623']],
  ['16328، 19623', ['16328', '19623']],
  ['123', ['123']],
  ['مش عارفة', []],
])('«%s» dials %s', (typed, numbers) => {
  expect(phonesIn(typed).map(({ tel }) => tel)).toEqual(numbers);
});

test.each([
  ['٠١٢٢ ٣٣٣ ٤٤٥٥', 'tel:+201223334455'],
  ['+20 122 333 4455', 'tel:+201223334455'],
  // Of Jeddah, of Berlin, and a hotline.
  ['012 233 3445', 'tel:0122333445'],
  ['0151 23456789', 'tel:015123456789'],
  ['19623', 'tel:19623'],
])('«%s» rings from any country at %s', (typed, link) => {
  expect(phonesIn(typed).map(telLink)).toEqual([link]);
});

test('a number and its noun agree', () => {
  expect([0, 1, 2, 3, 10, 11, 2.5, 100, 103].map((count) => counted(count, 'يوم', 'أيام'))).toEqual([
    ...['0 يوم', 'يوم واحد', 'يومين', '3 أيام', '10 أيام', '11 يوم', '2.5 يوم', '100 يوم', '103 أيام'],
  ]);
  expect([counted(1, 'مرة', 'مرات'), counted(2, 'مرة', 'مرات')]).toEqual(['مرة واحدة', 'مرتين']);
  expect([1, 2, 8].map((hours) => `كل ${spanOf(hours, 'ساعة', 'ساعات')}`)).toEqual([
    'كل ساعة',
    'كل ساعتين',
    'كل 8 ساعات',
  ]);
  expect([0, 1, 2, 4].map(inDays)).toEqual(['النهارده', 'بكرة', 'بعد يومين', 'بعد 4 أيام']);
});
