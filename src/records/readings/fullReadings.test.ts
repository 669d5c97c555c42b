// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { isLogFilling, readingsTable } from './fullReadings';
import type { Reading } from './readings';

const log = (length: number): Reading[] =>
  Array.from({ length }, (_, at) => ({ id: `${at}`, k: 'bp', a: 120, b: 80, d: '2026-12-01', at: 1000 + at }));

test.each([
  ['with room left', 1900, 0, false],
  ['nearly full', 1901, 0, true],
  ['full, after the file was taken out', 2000, 5000, false],
  ['full of readings that came after the file', 2000, 999, true],
  ['full, and the hundredth to go came after the file', 2000, 1098, true],
  ['full, and the next hundred are in the file', 2000, 1099, false],
  ['longer than that, and the next hundred are in the file', 3000, 1099, false],
])('the oldest readings are spoken of before they go: %s', (_, length, takenOutAt, isTold) => {
  expect(isLogFilling(log(length), takenOutAt)).toBe(isTold);
});

test('readings as a table keep what was typed in its own cell', () => {
  const at = new Date(2026, 11, 1, 7, 5).getTime();
  const sugar: Reading = { id: 's', k: 'sugar', a: 110, d: '2026-12-01', at, tag: 'قبل "الفطار"، بدري' };
  expect(readingsTable([sugar]).split('\r\n')[1]).toBe(
    '"2026-12-01","07:05","السكر (ملجم/دل)","110","","قبل ""الفطار""، بدري"',
  );
});
