// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { normalizeAdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import { readChildRecord } from '../childRecord';
import { vaccinationsDue } from './careDue';
import { adultCheckupNotices } from './checkupNotices';

test.each([
  ['2026-06-09', []],
  ['2026-06-10', ['ميعاد تطعيم طفلك بكره: سابين', 'ميعاد تطعيم طفلك بكره: فيتامين أ (كبسولة ١٠٠ ألف وحدة بالفم)']],
  [
    '2026-06-11',
    ['ميعاد تطعيم طفلك النهارده: سابين', 'ميعاد تطعيم طفلك النهارده: فيتامين أ (كبسولة ١٠٠ ألف وحدة بالفم)'],
  ],
  ['2026-06-12', []],
])('on %s a child who is nine months old on the 11th hears of: %j', (day, lines) => {
  const child = readChildRecord({ birth: '2025-09-11' });
  expect(vaccinationsDue([child], Date.parse(`${day}T23:30`))).toEqual(lines);
});

test('check-ups are told on the day before and on the day, also when the clock changes that night', () => {
  const chronic = [{ disease: 'ضغط', next: '2026-04-24' }, { next: '2026-04-25' }, { next: '2026-04-2' }];
  adultProfiles.save({ v: 2, adults: [normalizeAdultProfile({ name: 'بابا', chronic })], active: '' });
  expect(adultCheckupNotices('2026-04-23')).toEqual(['ميعاد كشف بابا: ضغط بكره']);
  expect(adultCheckupNotices('2026-04-24')).toEqual(['ميعاد كشف بابا: ضغط النهارده', 'ميعاد كشف بابا: المتابعة بكره']);
});
