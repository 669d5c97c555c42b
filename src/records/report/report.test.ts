// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { localDateKey } from '../../lib/dates';
import { plainText } from '../../services/text/textPipeline';
import type { Reading, ReadingKind } from '../readings/readings';
import { doctorReportFlags, doctorReportStats, doctorReportText, type ReportSource } from './doctorReport';
import { signsOf, waterWeight } from './readingSigns';

const now = new Date('2026-03-20T12:00').getTime();
const reading = (k: ReadingKind, a: number, b?: number, daysAgo = 1): Reading => {
  const at = now - daysAgo * 86_400_000;
  return { id: `${k}${a}${daysAgo}`, k, a, ...(b !== undefined && { b }), d: localDateKey(new Date(at)), at };
};
const bp = (a: number, b?: number, daysAgo?: number) => reading('bp', a, b, daysAgo);
const sugar = (a: number, daysAgo?: number) => reading('sugar', a, undefined, daysAgo);
const weighed = (a: number, daysAgo: number) => reading('weight', a, undefined, daysAgo);

test.each<[string, Reading[], RegExp[]]>([
  ['one very high pressure speaks for all', [bp(150, 95), bp(145, 85), bp(185, 100)], [/ضغط ١٨٥ على ١٠٠ يوم ١٩ مارس/]],
  ['two high pressures of one day are none', [bp(150, 95), bp(145, 85)], []],
  ['of two days they are', [bp(170, 105), bp(168, 104, 3)], [/^في قرايتين ضغط/]],
  ['three are, the limit itself included', [bp(150, 95), bp(145, 85), bp(140, 80)], [/^في ٣ قرايات ضغط/]],
  ['the lower number alone', [bp(120, 110)], [/١٢٠ على ١١٠/]],
  ['the upper number alone', [bp(185)], [/ضغط ١٨٥ يوم/]],
  ['one high sugar is none', [sugar(180)], []],
  ['a sugar in mmol/L is not low', [sugar(5.5)], []],
  ['a sugar of either unit is not called low', [sugar(26)], [/٢٦ .*عالية جدًا لو كاتب mmol\/L$/]],
  ['a pressure without its zeros', [bp(19, 12)], [/١٩٠ على ١٢٠/]],
  ['low comes before high', [sugar(200), sugar(180), sugar(70)], [/سكر ٧٠ \(واطية\)/, /^في قرايتين سكر/]],
  ['the lowest sugar speaks for all', [sugar(68, 3), sugar(41, 2), sugar(66)], [/سكر ٤١ \(واطية\)/]],
  [
    'a weight that came fast',
    [reading('weight', 74, undefined, 4), reading('weight', 76.2)],
    [/زاد ٢ كيلو .* ١٩ مارس/],
  ],
  [
    'a weight that falls for weeks',
    [weighed(50, 28), weighed(44, 19), weighed(41, 9)],
    [/نزل من ٥٠ لـ ٤١ كجم من يوم ٢٠ فبراير/],
  ],
  ['a little less weight, or a child on the same scale', [weighed(80, 28), weighed(77, 2), weighed(20, 1)], []],
  ['older than a week', [sugar(60, 10), bp(200, 120, 10)], []],
])('flags: %s', (_, readings, wanted) => {
  const flags = doctorReportFlags({ readings, now });
  expect(flags).toHaveLength(wanted.length);
  for (const [at, flag] of flags.entries()) expect(flag).toMatch(wanted[at] as RegExp);
});

test.each<[Reading[], boolean, number]>([
  [[bp(200, 120, 10)], false, 1],
  [[sugar(500, 25)], false, 1],
  [[bp(150, 95)], false, 0],
  [[bp(150, 95)], true, 1],
  [[bp(165, 95)], true, 1],
  [[bp(136, 80), bp(130, 86, 20)], false, 1],
  [[sugar(200), bp(130, 80)], false, 1],
  [[sugar(200), bp(130, 80)], true, 2],
  [[{ ...sugar(92), tag: 'صايم' }], false, 0],
  [[{ ...sugar(92), tag: 'صايم' }], true, 1],
  [[sugar(190), bp(130, 80)], true, 0],
  [[bp(75, 45)], false, 1],
  // 180 over 120 without its zeros, and a sugar of 99 in mmol/L.
  [[bp(18, 12)], false, 1],
  [[bp(12, 8), sugar(5.5)], true, 0],
])('readings that the guide sends to a doctor are never called nothing to see: %#', (list, pregnancy, count) => {
  expect(signsOf(list, { pregnancy, children: false })).toHaveLength(count);
});

test.each([
  ['two kilograms in three days', [weighed(80, 3)], true],
  ['on the third morning a little later', [weighed(80, 3.1)], true],
  ['the same in a month', [weighed(80, 30)], false],
  ['a child on the same scale', [weighed(20, 1)], false],
])('weight that comes fast is spoken of: %s', (_, before, isTold) => {
  expect(waterWeight(weighed(82, 0), before)).toBe(isTold);
});

test('a reading without its lower number counts only for the upper one', () => {
  expect(doctorReportStats('bp', [bp(130), bp(141, 85, 2), bp(120, 80, 3)])).toMatchObject({
    n: 3,
    last: { a: 130 },
    avg: 130,
    avg2: 83,
    max: 141,
    max2: 85,
  });
});

const source = (some: Partial<ReportSource>): ReportSource => ({
  ...{ readings: [], medicines: [], diary: [], days: 30, now },
  ...some,
});

test('the text of an empty report', () => {
  expect(doctorReportText(source({})).split('\n')).toEqual([
    'تقرير آخر ٣٠ يوم — بيلان كيروت',
    '',
    'الضغط: مفيش قرايات مسجلة',
    'السكر: مفيش قرايات مسجلة',
    '',
    'ده ملخص من اللي سجلتيه في التطبيق، مش تشخيص ولا تقرير طبي.',
  ]);
  expect(doctorReportText(source({ isShared: true }))).toContain('بتاعة البيت كله');
});

test('the text of a full report', () => {
  const readings = [bp(150, 90, 40), bp(130, 80, 2), bp(140, 81), sugar(110), reading('weight', 72.5)];
  const medicines = [
    { name: 'دوا الضغط', log: [{ t: now, s: 'taken' as const }] },
    { name: '', log: [] },
  ];
  const diary = [
    { d: '2026-03-19', note: 'دوخة' },
    { d: '2026-03-18', note: '' },
    { d: '2026-01-01', note: 'قديمة' },
  ];
  expect(
    plainText(doctorReportText(source({ readings, medicines, diary })))
      .split('\n')
      .slice(2, -2),
  ).toEqual([
    'الضغط: قرايتين · المتوسط ١٣٥ على ٨١ · أعلى انقباضي ١٤٠ · أعلى انبساطي ٨١ · آخر قراية ١٤٠ على ٨١ يوم ١٩ مارس',
    'السكر: قراية واحدة · المتوسط ١١٠ · أعلى ١١٠ · آخر قراية ١٩ مارس',
    'الوزن: آخر قياس ٧٢٫٥ كجم يوم ١٩ مارس',
    '',
    'الأدوية المسجلة:',
    '• دوا الضغط: متسجل إنه اتاخد مرة واحدة في آخر ٧ أيام',
    '',
    'آخر ملاحظات:',
    '• ١٩ مارس: دوخة',
    '• ١٨ مارس',
  ]);
});
