import { expect, test } from 'vitest';
import { growthLmsTable, growthPercentileTable, growthReferenceLms } from '../data/growthTables';
import {
  growthAgeMonths,
  growthBandText,
  growthCurveZ,
  growthLmsAt,
  growthZScore,
  referenceLmsAt,
  referenceValueAtZ,
  referenceZScore,
  zToPercentile,
} from './growth';
import { growthResult } from './growthPoints';

// As the World Health Organization publishes them.
test.each<[table: string, month: number, row: number[]]>([
  ['boy, w', 0, [2.5, 2.9, 3.3, 3.9, 4.3]],
  ['boy, w', 12, [7.8, 8.6, 9.6, 10.8, 11.8]],
  ['boy, w', 60, [14.3, 16, 18.3, 21.1, 23.8]],
  ['girl, w', 0, [2.4, 2.8, 3.2, 3.7, 4.2]],
  ['girl, w', 60, [14, 15.7, 18.2, 21.3, 24.4]],
  ['boy, h', 0, [46.3, 47.9, 49.9, 51.8, 53.4]],
  ['boy, h', 23, [81.3, 83.8, 86.9, 90, 92.6]],
  ['boy, h', 24, [81.4, 83.9, 87.1, 90.3, 92.9]],
  ['boy, h', 60, [101.2, 105.2, 110, 114.8, 118.7]],
  ['girl, h', 0, [45.6, 47.2, 49.1, 51.1, 52.7]],
  ['girl, h', 23, [79.6, 82.2, 85.5, 88.8, 91.5]],
  ['girl, h', 24, [79.6, 82.4, 85.7, 89.1, 91.8]],
  ['girl, h', 60, [100.5, 104.5, 109.4, 114.4, 118.4]],
  ['boy, w', 0, [0.3487, 3.3464, 0.14602]],
  ['boy, w', 1, [0.2303, 4.4525, 0.13413]],
  ['boy, w', 12, [0.0645, 9.646, 0.10925]],
  ['boy, w', 24, [-0.0136, 12.1482, 0.11425]],
  ['boy, w', 60, [-0.1506, 18.3352, 0.13517]],
  ['girl, w', 0, [0.3809, 3.2322, 0.14171]],
  ['girl, w', 1, [0.1727, 4.1716, 0.13738]],
  ['girl, w', 60, [-0.3518, 18.2179, 0.14821]],
  ['boy, h', 0, [1, 49.8842, 0.03795]],
  ['boy, h', 1, [1, 54.6645, 0.03559]],
  ['boy, h', 24, [1, 87.8018, 0.03479]],
  ['boy, h', 25, [1, 87.9737, 0.03542]],
  ['boy, h', 60, [1, 109.9593, 0.04214]],
  ['girl, h', 0, [1, 49.1477, 0.0379]],
  ['girl, h', 24, [1, 86.4008, 0.03733]],
  ['girl, h', 25, [1, 86.5922, 0.03786]],
  ['girl, h', 60, [1, 109.4189, 0.04346]],
  ['hfa, b', 61, [1, 110.2647, 0.04164]],
  ['hfa, b', 120, [1, 137.7795, 0.04626]],
  ['hfa, b', 228, [1, 176.5432, 0.04134]],
  ['hfa, g', 61, [1, 109.6016, 0.04355]],
  ['hfa, g', 228, [1, 163.1548, 0.04009]],
  ['bmi, b', 61, [-0.7387, 15.2641, 0.0839]],
  ['bmi, b', 120, [-1.7407, 16.4433, 0.10566]],
  ['bmi, b', 228, [-0.8419, 22.1883, 0.12948]],
  ['bmi, g', 61, [-0.8886, 15.2441, 0.09692]],
  ['bmi, g', 228, [-0.7496, 21.4269, 0.14441]],
  ['wfa, b', 61, [-0.2026, 18.5057, 0.12988]],
  ['wfa, b', 120, [-0.6764, 31.1586, 0.16305]],
  ['wfa, g', 61, [-0.4681, 18.2579, 0.14295]],
  ['wfa, g', 120, [-0.5958, 31.8578, 0.17262]],
])('%s at %i months', (name, month, row) => {
  const [table = '', key = ''] = name.split(', ');
  const tables: Record<string, unknown> = row.length === 5 ? growthPercentileTable : growthLmsTable;
  const reference: Record<string, unknown> = growthReferenceLms;
  const rows = ((tables[table] ?? reference[table]) as Record<string, readonly unknown[]>)[key] ?? [];
  expect(rows[table in reference ? month - 61 : month]).toEqual(row);
});

test('every table has a row for each of its months, and its lines never cross', () => {
  const rows = (tables: object) =>
    Object.values(tables).flatMap((table) => Object.values(table) as (readonly number[])[][]);
  expect([...rows(growthPercentileTable), ...rows(growthLmsTable)].map(({ length }) => length)).toEqual(
    Array(8).fill(61),
  );
  expect(rows(growthReferenceLms).map(({ length }) => length)).toEqual([168, 168, 168, 168, 60, 60]);
  const steps = rows(growthPercentileTable).flatMap((table) =>
    table.flatMap((row) => row.slice(1).map((value, at) => value - (row[at] ?? 0))),
  );
  expect(Math.min(...steps)).toBeGreaterThan(0);
});

test.each([
  ['2025-01-01', 0],
  ['2024-12-01', 0],
  ['2025-01-03', 0.1],
  ['2025-01-16', 0.5],
  ['2026-01-01', 12],
  // The clock changes between these days.
  ['2025-04-24', 3.7],
  ['2030-01-02', 60],
  ['2030-01-03', 60.1],
  ['2030-01-31', 61],
  ['2050-01-01', 228],
  ['2025-02-30', Number.NaN],
  ['', Number.NaN],
])('born on 1 January 2025, on %s the child is %d months old', (day, months) => {
  expect(growthAgeMonths('2025-01-01', day)).toBe(months);
});

test.each([
  ['boy', 'w', 12, 9.6, -0.04, 48.3],
  ['boy', 'h', 24, 87.1, -0.23, 40.9],
  ['girl', 'w', 6.5, 7.3, -0.19, 42.4],
  // Between these months the power passes through zero.
  ['boy', 'w', 21.5, 11.5, -0.11, 45.4],
  ['boy', 'w', 3, 60, 4, 99.9],
  ['girl', 'h', 3, 1, -4, 0.1],
] as const)('a %s, %s at %d months: %d is z %d, percentile %d', (sex, measure, months, value, z, percentile) => {
  const exact = growthZScore(sex, measure, months, value);
  expect(exact).toBeCloseTo(z, 2);
  expect(zToPercentile(exact)).toBe(percentile);
});

test('between two months a row lies on the line between theirs, and after the last month stays the last', () => {
  expect(growthLmsAt('boy', 'w', 60)).toEqual([-0.1506, 18.3352, 0.13517]);
  expect(growthLmsAt('boy', 'w', 60.9)).toEqual(growthLmsAt('boy', 'w', 60));
  expect(growthLmsAt('girl', 'w', 6.5)[1]).toBeCloseTo(7.4716, 4);
  expect(referenceLmsAt('girl', 'wfa', 120)).toEqual([-0.5958, 31.8578, 0.17262]);
});

test('the five lines are the percentiles that they are named for, and curves and scores agree', () => {
  expect(growthCurveZ.map(zToPercentile)).toEqual([3, 15, 50, 85, 97]);
  for (const indicator of ['hfa', 'bmi', 'wfa'] as const) {
    for (const z of growthCurveZ) {
      const value = referenceValueAtZ('girl', indicator, 100, z);
      expect(referenceZScore('girl', indicator, 100, value)).toBeCloseTo(z, 6);
    }
  }
});

test.each([
  [7.7, 'أقل من خط ٣'],
  [7.8, 'على خط 3'],
  [8, 'بين خط 3 وخط 15'],
  [8.6, 'على خط 15'],
  [9.6, 'على خط 50'],
  [11.8, 'بين خط 85 وخط 97'],
  [11.9, 'أعلى من خط ٩٧'],
])('%d kg lie %s', (value, text) => {
  expect(growthBandText([7.8, 8.6, 9.6, 10.8, 11.8], value)).toBe(text);
});

test.each([
  // Two weeks old: the lines of one month would call a sound weight too low, and those of the birth another too high.
  ['boy', 'w', 0.5, 3.3, 'بين خط 3 وخط 15', 12.2],
  ['boy', 'w', 0.4, 4.5, 'بين خط 85 وخط 97', 89.4],
] as const)(
  'a %s, %s at %d months: the lines and the percentile agree about %d',
  (sex, measure, months, value, band, percentile) => {
    expect(growthResult(sex, measure, months, value)).toMatchObject({ band, percentile });
  },
);
