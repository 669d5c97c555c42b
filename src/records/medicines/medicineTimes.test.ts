import { expect, test } from 'vitest';
import { dateTimeKey } from '../../lib/dates';
import { readChildRecord } from '../childRecord';
import { doseReminderIcsText } from './doseCalendar';
import {
  addHoursToDateTime,
  doseTimes,
  formatShortDateTime,
  refillReminderAt,
  refillRunOutDate,
} from './medicineTimes';
import { treatmentsForDoctor, withDoseTaken, withoutNext } from './treatments';

const at = (text: string) => new Date(text).getTime();

test('dose times count as the field shows them, and a word between them keeps its place', () => {
  expect(doseTimes('٠٨:٠٠،٢٠:٠٠')).toEqual(['08:00', '20:00']);
  expect(doseTimes('8:00,الضهر,20:30')).toEqual(['8:00', 'الضهر', '20:30']);
  expect(doseTimes('9 م, 9')).toEqual(['21:00', ' 9']);
  expect(doseTimes('1:00,2:00,3:00,4:00,5:00,6:00,7:00,8:00')).toHaveLength(7);
});

test.each([
  ['30', '2', '2026-03-16'],
  ['٣٠', '٢', '2026-03-16'],
  ['0', '1', '2026-03-01'],
  ['5', '1.5', '2026-03-04'],
  ['', '2', null],
  ['-1', '2', null],
  ['30', '0', null],
  ['30', '', null],
])('%s left and %s a day last until %s', (left, perDay, runOut) => {
  expect(refillRunOutDate(left, perDay, '2026-03-01')).toBe(runOut);
});

test.each([
  ['three days before', '30', '2026-03-01T12:00', '2026-03-13T10:00'],
  ['over: it rang', '30', '2026-03-13T10:00', null],
  ['little left in the morning', '2', '2026-03-01T09:00', '2026-03-01T10:00'],
  ['little left in the evening', '2', '2026-03-01T20:00', '2026-03-02T10:00'],
  ['nothing left in the evening', '0', '2026-03-01T20:00', null],
])('refill, %s', (_, left, now, ring) => {
  const medicine = { left, perDay: '2', leftAt: '2026-03-01' };
  expect(refillReminderAt(medicine, at(now))).toBe(ring && at(ring));
});

test.each([
  ['2025-03-01T22:30', '6', '2025-03-02T04:30'],
  ['2026-04-23T20:00', '12', '2026-04-24T09:00'],
  ['2026-10-29T20:00', '12', '2026-10-30T07:00'],
  ['', '6', ''],
  ['2025-03-01T22:30', '0', ''],
])('%s and %s hours', (taken, every, next) => {
  expect(addHoursToDateTime(taken, every)).toBe(next);
});

const syrup = { id: 's', disease: '', treatment: '', dose: '', taken: '', date: '', next: '', zone: '' };

test('a dose of the hour that comes twice, when the clock is set back, keeps its distance', () => {
  const given = withDoseTaken({ ...syrup, every: '6' }, Date.parse('2026-10-29T23:40+02:00'));
  expect([given.taken, given.next]).toEqual(['2026-10-29T23:40', '2026-10-30T05:40']);
});

test('after a flight the last dose is as long ago as before, and the next one keeps its distance', () => {
  const before = process.env.TZ;
  const read = (zone: string, meds: unknown) => {
    process.env.TZ = zone;
    const [entry] = readChildRecord({ meds: [meds] }).meds;
    return [entry?.taken, entry?.next];
  };
  process.env.TZ = 'Asia/Riyadh';
  const given = withDoseTaken({ ...syrup, every: '6' }, Date.parse('2027-12-14T22:00+03:00'));
  expect(read('Asia/Riyadh', given)).toEqual(['2027-12-14T22:00', '2027-12-15T04:00']);
  expect(read('Europe/Berlin', given)).toEqual(['2027-12-14T20:00', '2027-12-15T02:00']);
  expect(read('Europe/Berlin', withoutNext(given))).toEqual(['2027-12-14T20:00', '']);
  // Nobody knows where an older record was written.
  expect(read('Europe/Berlin', { ...given, zone: undefined })).toEqual(['2027-12-14T22:00', '2027-12-15T04:00']);
  process.env.TZ = before;
});

test('an antibiotic of spring says when its last dose was noted, and is none of today', () => {
  const { taken, ...rest } = {
    ...syrup,
    every: '8',
    treatment: 'شراب',
    taken: '2026-04-23T22:00',
    next: '2026-04-24T07:00',
  };
  const times = [taken, dateTimeKey(Date.now())].map((at) => treatmentsForDoctor([{ ...rest, taken: at }])[0]?.times);
  expect(times).toEqual(['كل 8 ساعات، آخر جرعة متسجلة 23 أبريل 2026', 'كل 8 ساعات']);
});

test('a short date and time', () => {
  expect([formatShortDateTime(at('2026-03-05T07:04')), formatShortDateTime(at('2026-12-31T23:59'))]).toEqual([
    '5 مارس، 7:04 ص',
    '31 ديسمبر، 11:59 م',
  ]);
});

test('the calendar file of a dose keeps clock times and escapes what was typed', () => {
  const entry = {
    ...syrup,
    id: 'x1',
    treatment: 'شراب; أحمر, حلو\nسطر',
    every: '8',
    // An hour that comes twice that night.
    next: '2026-10-29T23:50',
  };
  const lines = doseReminderIcsText('سلمى', entry).split('\r\n');
  expect(lines).toHaveLength(16);
  expect(lines.slice(4, 9)).toEqual([
    'UID:x1@pelano-kirot',
    expect.stringMatching(/^DTSTAMP:\d{8}T\d{6}Z$/),
    'DTSTART:20261029T235000',
    'DTEND:20261030T000500',
    'SUMMARY:جرعة سلمى: شراب\\; أحمر\\, حلو\\nسطر',
  ]);
});
