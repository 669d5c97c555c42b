import { expect, test } from 'vitest';
import { adultBmi } from './adultBmi';

test.each([
  ['70', '175', '22.9', 'وزن طبيعي', ['56.7', '76.3']],
  ['٧٠', '١٧٥', '22.9', 'وزن طبيعي', ['56.7', '76.3']],
  ['100', '200', '25.0', 'زيادة وزن (قبل السمنة)', ['74.0', '99.6']],
  // Also where a division first would give a little less than 25.
  ['64', '160', '25.0', 'زيادة وزن (قبل السمنة)', ['47.4', '63.7']],
  ['74', '200', '18.5', 'وزن طبيعي', ['74.0', '99.6']],
  ['160', '200', '40.0', 'سمنة درجة تالتة', ['74.0', '99.6']],
  // The class is that of the exact value, 24.97.
  ['99.88', '200', '25.0', 'وزن طبيعي', ['74.0', '99.6']],
])('%s kg and %s cm: %s, %s', (weight, height, value, name, healthy) => {
  const { bmi, ...rest } = adultBmi(weight, height);
  expect([bmi?.value, bmi?.of.n, rest.healthy]).toEqual([value, name, healthy]);
});

test.each([
  ['', '200', true],
  ['0', '200', true],
  ['-70', '200', true],
  ['100', '10', true],
  ['170', '70', true],
  ['70', '', false],
  ['70', 'كتير', false],
])('«%s» and «%s» have no class', (weight, height, hasHealthyWeight) => {
  const { bmi, healthy } = adultBmi(weight, height);
  expect([bmi, healthy !== undefined]).toEqual([undefined, hasHealthyWeight]);
});
