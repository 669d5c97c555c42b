import { expect, it } from 'vitest';
import {
  fastingConditionWarnings,
  fastingReadingWarnings,
  parseCalories,
  pressureDanger,
  type SugarUnit,
  sugarDanger,
  symptomDangers,
} from './warnings';

it.each([
  ['135', '70', 'bp'],
  ['120', '85', 'bp'],
  ['150', '55', 'bp'],
  ['89', '70', 'lowbp'],
  ['110', '59', 'lowbp'],
  ['120', '80', undefined],
  ['150', '', undefined],
])('a pressure of %s over %s cites %s', (sys, dia, source) => {
  expect(fastingReadingWarnings('', 'mg', sys, dia, '', false).flatMap(({ src = [] }) => src)[0]).toBe(source);
});

it.each<[string, SugarUnit, string, 'low' | 'high' | undefined]>([
  ['٦٥', 'mg', 'سكرك المسجل 65 mg/dL (حوالي 3.6 mmol/L', 'low'],
  ['٣٫٨', 'mmol', 'سكرك المسجل 3.8 mmol/L. NHS', 'low'],
  ['72', 'mg', '', undefined],
  ['71', 'mg', '(حوالي 3.9 mmol/L', 'low'],
  ['0', 'mg', 'سكرك المسجل 0 mg/dL', 'low'],
  ['300', 'mg', '', undefined],
  ['٣٢٠', 'mg', '', 'high'],
  ['', 'mg', '', undefined],
  // The unit of the first day was left as it was: the number itself tells.
  ['3.8', 'mg', 'سكرك المسجل 3.8 mmol/L', 'low'],
  ['18', 'mg', '', 'high'],
  ['62', 'mmol', 'سكرك المسجل 62 mg/dL', 'low'],
])('a sugar of «%s» in %s', (sugar, unit, text, danger) => {
  const [box] = fastingReadingWarnings(sugar, unit, '', '', '', false);
  expect(box?.text ?? '').toContain(text);
  expect(Boolean(box)).toBe(text !== '');
  expect(sugarDanger(sugar, unit)).toBe(danger);
});

it.each([
  ['١,٨٠٠ سعر', 1800],
  ['1.800', 1800],
  ['950,5', 950.5],
  ['1800-2000', 1800],
  ['كتير', null],
])('calories of «%s» are %s', (typed, calories) => {
  expect(parseCalories(typed)).toBe(calories);
});

it('knows the limit that a doctor set, and asks a diabetic for it', () => {
  const boxes = (sugar: string, unit: SugarUnit, limit: string, diabetic = true) =>
    fastingReadingWarnings(sugar, unit, '', '', limit, diabetic).map(({ isNote, src }) => (isNote ? 'note' : src?.[0]));
  expect(boxes('180', 'mg', '180')).toEqual(['duk']);
  expect(boxes('179', 'mg', '180')).toEqual([]);
  expect(boxes('3.5', 'mmol', '3')).toEqual(['hypo', 'duk']);
  expect(boxes('110', 'mg', '')).toEqual(['note']);
  expect(boxes('110', 'mg', '', false)).toEqual([]);
  expect(boxes('', 'mg', '')).toEqual([]);
});

it.each([
  [['dm', 'heart'], 'ram', '55', ['duk']],
  [['preg'], 'ram', '', [undefined]],
  [['preg', 'eat', 'bone'], 'if', '', ['mayo', 'mayo', 'mayo']],
  [['eat', 'bone'], 'ram', '', []],
  [['kidney'], 'if', '', ['note']],
  [[], 'ram', '١٢ سنة', ['note']],
  [[], 'ram', '١٧ سنة', []],
  [[], 'if', '17', [undefined]],
] as const)('somebody with %s in mode %s, aged «%s», reads %s', (ill, mode, age, boxes) => {
  expect(fastingConditionWarnings(ill, mode, { age }).map(({ isNote, src }) => (isNote ? 'note' : src?.[0]))).toEqual(
    boxes,
  );
});

it('warns a thin person of fasting by the hour, and nobody whose height is half typed', () => {
  const boxes = (weight: string, height: string) => fastingConditionWarnings([], 'if', { age: '30', weight, height });
  expect(boxes('٤٥', '165')).toHaveLength(1);
  expect(boxes('٤٥', '١.٦٥')).toHaveLength(1);
  expect(boxes('60', '165')).toEqual([]);
  expect(boxes('60', '1')).toEqual([]);
  expect(boxes('60', '2')).toEqual([]);
  // A child of 13 is measured by other limits.
  const [child] = fastingConditionWarnings([], 'if', { age: '13', weight: '42', height: '155' });
  expect(child?.text).toMatch(/^الجسم قبل ١٨ سنة/);
});

it('takes a dizzy diabetic without a reading, and a dizzy pregnant woman, seriously', () => {
  expect(symptomDangers(['diz'], ['dm'], '')).toEqual(['unmeasured']);
  expect(symptomDangers(['diz'], ['dm'], '110')).toEqual([]);
  expect(symptomDangers(['diz'], ['preg'], '')).toEqual(['pregnant']);
  expect(symptomDangers(['head'], ['preg'], '')).toEqual(['pregnant']);
  expect(symptomDangers(['faint'], ['dm'], '')).toEqual(['unmeasured', 'faint']);
  expect(symptomDangers(['head', 'tired'], [], '')).toEqual([]);
});

it.each([
  ['١٨٥', '100', [], 'pressure'],
  ['170', '115', ['bp'], undefined],
  ['142', '80', ['preg'], 'pregnantPressure'],
  ['138', '88', ['preg'], undefined],
  ['190', '', ['preg'], 'pregnantPressure'],
  ['18', '12', [], 'pressure'],
  ['12', '8', ['preg'], undefined],
  ['75', '45', [], 'lowPressure'],
  ['', '', [], undefined],
])('a pressure of %s over %s with %s is %s', (sys, dia, ill, danger) => {
  expect(pressureDanger(sys, dia, ill)).toBe(danger);
});
