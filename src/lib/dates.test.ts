import { expect, test } from 'vitest';
import {
  addDays,
  addMonthsClamped,
  atClock,
  daysBetween,
  localDateKey,
  nextDailyTime,
  parseDateKey,
  weekStartKey,
} from './dates';
import { formatDate, formatDateTime } from './dateText';

// In 2026 Cairo's clock goes forward at the start of 24 April and back at the end of 29 October.

test('days follow each other over both clock changes', () => {
  const days = (from: string, count: number) => Array.from({ length: count }, (_, at) => addDays(from, at));
  expect(days('2026-04-22', 5)).toEqual(['2026-04-22', '2026-04-23', '2026-04-24', '2026-04-25', '2026-04-26']);
  expect(days('2026-10-28', 5)).toEqual(['2026-10-28', '2026-10-29', '2026-10-30', '2026-10-31', '2026-11-01']);
  expect(daysBetween('2026-04-22', '2026-11-02')).toBe(194);
  expect(daysBetween('2026-11-02', '2026-10-28')).toBe(-5);
});

test('a clock time comes back at the same time after the clock has changed', () => {
  const evening = atClock('2026-04-23', '20:00');
  const next = nextDailyTime('20:00', 0, evening) ?? 0;
  expect(new Date(next).getHours()).toBe(20);
  expect(next - evening).toBe(23 * 3_600_000);
});

test.each([
  ['a time still ahead', '2026-03-10T06:00', ' 7:05 ', 0, '2026-03-10T07:05'],
  ['a time behind', '2026-03-10T08:00', '7:05', 0, '2026-03-11T07:05'],
  ['midnight', '2026-03-10T06:00', '24:00', 0, '2026-03-11T00:00'],
  ['minutes before it', '2026-03-10T06:00', '07:05', 30, '2026-03-10T06:35'],
  ['half an hour before a dose after midnight', '2026-03-10T23:50', '00:15', 30, '2026-03-11T23:45'],
  ['the evening before the clock goes forward', '2026-04-23T21:00', '20:00', 0, '2026-04-24T20:00'],
  ['the evening before the clock goes back', '2026-10-28T21:00', '20:00', 0, '2026-10-29T20:00'],
  ['the evening on which it goes back', '2026-10-29T21:00', '20:00', 0, '2026-10-30T20:00'],
])('the next time: %s', (_, now, clock, lead, next) => {
  expect(nextDailyTime(clock, lead, new Date(now).getTime())).toBe(new Date(next).getTime());
});

test.each(['7:5', '07:05:00', 'الصبح', ''])('"%s" is no clock time', (text) => {
  expect(nextDailyTime(text, 0)).toBeNull();
});

test.each(['2026-02-30', 'أمس'])('%s is no date', (text) => {
  expect(parseDateKey(text)).toBeNull();
});

test('months end where they end, and weeks begin on Saturday', () => {
  expect(localDateKey(addMonthsClamped(new Date(2027, 0, 31), 1))).toBe('2027-02-28');
  expect(localDateKey(addMonthsClamped(new Date(2027, 10, 30), 3))).toBe('2028-02-29');
  expect(weekStartKey(new Date(2026, 11, 30))).toBe('2026-12-26');
  expect(weekStartKey(new Date(2026, 11, 26))).toBe('2026-12-26');
});

test.each([
  ['2024-03-05', '5 مارس 2024', '5 مارس 2024'],
  ['2024-03-05T00:07', '5 مارس 2024', '5 مارس 2024، 12:07 ص'],
  ['2024-03-05 13:30', '5 مارس 2024', '5 مارس 2024، 1:30 م'],
  ['غير معروف', 'غير معروف', 'غير معروف'],
  ['2024-13-01', '1  2024', '1  2024'],
])('%s is shown as a date and as a time', (text, date, dateTime) => {
  expect([formatDate(text), formatDateTime(text)]).toEqual([date, dateTime]);
});
