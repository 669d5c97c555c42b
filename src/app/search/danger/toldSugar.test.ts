import { expect, test, vi } from 'vitest';
import { matchRedFlags } from './allWarnings';
import { toldSugarIn } from './toldSugar';

vi.mock('./learnt/dangerEar.built', () => ({
  default: { titles: [], traits: '', kinds: '', weights: '', known: '', alone: '' },
}));

test.each([
  ['السكر 62 وانا صايم', /^رعشة أو عرق.*عصير.*والصايم يفطر/],
  ['سكر بابا نزل ٥٥', /^رعشة أو عرق.*عصير/],
  ['السكر طلع ٣٫١', /^رعشة أو عرق.*عصير/],
  ['حامل والسكر طلع ٥٢٠', /^نعسان أو ملخبط؟ اطلب الإسعاف/],
  ['السكر طلع ٢٨٫٥', /^نعسان أو ملخبط؟ اطلب الإسعاف/],
  ['السكر فوق ال500', /^نعسان أو ملخبط؟ اطلب الإسعاف/],
])('"%s" is told what holds for this number', (text, act) => {
  const [advice = ''] = matchRedFlags(text).map(({ s }) => s);
  expect(advice).toMatch(act);
});

test('nobody with a high sugar reads of juice', () => {
  const [advice] = matchRedFlags('السكر 320 وبيرجع ونفسه سريع');
  expect(advice?.s).not.toContain('عصير');
});

test.each([
  ['ابني بيشرب كتير وخس وبيرجع', true],
  ['ريحة بقه زي الاسيتون ونفسه سريع', true],
  ['الانسولين باظ وسكره بيعلى', true],
  ['السكر مش بيعلى', false],
  ['السكر نزل وعطشان', false],
  ['عطشان وعرقان وبيترعش', false],
])('"%s" sounds like a high sugar: %s', (text, isHigh) => {
  expect(toldSugarIn(text)?.isHigh ?? false).toBe(isHigh);
});

test.each([
  'السكر 95 صايم',
  'مريض سكر وعمري 65',
  'عندي سكر من 40 سنه',
  'مريض سكر 62 سنه',
  'السكر التراكمي 65',
  'السكر 6.5',
  'عندي سكر والكرياتينين 1.4',
  'سكر 50 جرام',
  'كيلو السكر ب 40',
])('"%s" is no sugar that cannot wait', (text) => expect(matchRedFlags(text)).toEqual([]));
