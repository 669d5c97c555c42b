// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { addToRamadanLog, ramadanLog } from './ramadanLog';
import { findSweets, sweetCount } from './ramadanSweets';

it.each([
  ['أكلت كنافة ٢', 3, 2],
  ['كنافه', 3, 1],
  ['حلويات', 16, 1],
  ['كنافة 60', 3, 1],
  ['بسبوسة 1,5', 1, 1.5],
  ['بيتزا', 0, 1],
  ['رز بلبن', 1, 1],
  ['نص حتة بسبوسة', 1, 0.5],
  ['بسبوسة حتتين', 1, 2],
])('finds what «%s» may mean, and how many', (query, sweets, count) => {
  expect(findSweets(query)).toHaveLength(sweets);
  expect(sweetCount(query)).toBe(count);
});

it('adds to the day, and leaves the other days as they are', () => {
  addToRamadanLog('بسبوسة', 168, '2026-02-20');
  addToRamadanLog('كنافة', 255.5, '2026-02-21');
  addToRamadanLog('كنافة', 255.5, '2026-02-21');
  expect(Object.values(ramadanLog.load()).map((entries) => entries.map(({ k }) => k))).toEqual([[168], [255.5, 255.5]]);
});
