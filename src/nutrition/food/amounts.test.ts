import { expect, it } from 'vitest';
import foodTable from '../data/foodTable';
import { foodRecordOf } from '../sums/nutrients';
import { childWeightOf, firstPortion, portionsOf, quantityOf } from './amounts';

const foods = foodTable.map(foodRecordOf);

it.each([
  [/^Beverages, carbonated, cola, regular$/, 'علبة'],
  [/^Cherry juice, tart$/, 'cup'],
])('%s begins with the measure that people drink, else with a cup', (name, label) => {
  const food = foods.find((one) => name.test(one.name));
  expect(food && portionsOf(food)[firstPortion(food, true)]?.[0]).toBe(label);
});

it('takes the numbers in its boxes with their units', () => {
  expect(['١٨ كيلو', '7.250', '3', ''].map(childWeightOf)).toEqual([18, 7.25, 5, 20]);
  expect(['٢,٥ كوباية', '0.3', ''].map(quantityOf)).toEqual([2.5, 0.5, 1]);
});
