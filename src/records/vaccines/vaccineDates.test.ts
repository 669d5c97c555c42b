import { expect, test, vi } from 'vitest';
import { ageInMonths, doseDate, isDoseGiven } from '../childRecord';
import { childVaccineSchedule } from '../data/vaccineSchedule';
import {
  isTooSoon,
  missedDoses,
  nextDose,
  reminderAtDueDay,
  reminderAtThreeDaysBefore,
  upcomingChildDoses,
  vaccineDueDate,
} from './vaccineDates';

const dueDates = (birth: string) => childVaccineSchedule.map(({ age }) => vaccineDueDate(birth, age));

test('every dose of the schedule falls due in its month, on the last day where the month is shorter', () => {
  expect(dueDates('2024-12-31')).toEqual([
    '2024-12-31',
    '2024-12-31',
    '2025-02-28',
    '2025-04-30',
    '2025-06-30',
    '2025-09-30',
    '2025-12-31',
    '2026-06-30',
    '2025-09-30',
    '2025-12-31',
    '2026-06-30',
    '2028-12-31',
    '2030-12-31',
    '2031-12-31',
    '2034-12-31',
    '2036-12-31',
    '2039-12-31',
  ]);
  expect(dueDates('2024-02-29')[6]).toBe('2025-02-28');
  expect([vaccineDueDate('', 'شهران'), vaccineDueDate('2024-01-01', 'قريب')]).toEqual([null, null]);
  expect(vaccineDueDate('2024-01-01', '18 شهرا')).toBe('2025-07-01');
});

test('reminders ring at nine, also for a dose that is due on the day without a midnight', () => {
  expect(reminderAtDueDay('2026-04-24')).toBe(new Date('2026-04-24T09:00').getTime());
  expect(reminderAtThreeDaysBefore('2026-04-26')).toBe(new Date('2026-04-23T09:00').getTime());
  expect(reminderAtThreeDaysBefore('2026-11-01')).toBe(new Date('2026-10-29T09:00').getTime());
});

test('a dose is ahead until nine on its day, and until it is given', () => {
  const child = { birth: '2026-01-10', vac: { 3: '2026-03-10', 4: { date: '2026-05-10' } } };
  const ahead = (now: string) => upcomingChildDoses(child, new Date(now).getTime()).map(({ d }) => d.number);
  expect(ahead('2026-01-10T08:59').slice(0, 3)).toEqual([1, 2, 5]);
  expect(ahead('2026-01-10T09:00')[0]).toBe(5);
  expect(upcomingChildDoses({ ...child, birth: '' })).toEqual([]);
});

test.each([
  // A baby's next dose is of the first 18 months, a schoolchild's of the school years.
  ['2026-07-11', { 1: {}, 2: {}, 3: {} }, 4, [4]],
  ['2026-11-05', {}, 1, [1, 2]],
  ['2025-12-10', {}, 7, [1, 2, 3, 4, 5, 6, 7, 9, 10]],
  ['2026-08-31', { 1: {}, 2: {}, 3: {} }, 4, []],
  ['2019-10-02', {}, 15, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14]],
  // Born shortly before midnight: the first 24 hours are not over yet.
  ['2026-12-30', {}, 1, []],
  ['', {}, undefined, []],
])('born %j: the next dose, and those that may have been missed', (birth, vac, next, missed) => {
  vi.useFakeTimers({ now: new Date('2026-12-31T12:00') });
  expect(nextDose({ birth, vac })?.d.number).toBe(next);
  expect(missedDoses({ birth, vac }).map(({ number }) => number)).toEqual(missed);
  vi.useRealTimers();
});

test.each([
  [{ 3: '2026-08-20' }, '2026-08-28', true],
  [{ 3: '2026-07-31' }, '2026-08-28', false],
  // The vaccine against tuberculosis is often given late, and disturbs no other.
  [{ 2: '2026-08-20' }, '2026-08-28', false],
  [{ 3: {} }, '2026-08-28', false],
])('with %j given, a dose on %s comes too soon: %s', (vac, due, expected) => {
  expect(isTooSoon({ vac }, due)).toBe(expected);
});

test.each([
  ['2026-03-10', '2026-03-10', true],
  [{ date: '2026-03-10' }, '2026-03-10', true],
  [{}, '', true],
  ['', '', false],
  [undefined, '', false],
])('a dose stored as %j', (stored, date, given) => {
  const child = { vac: { 3: stored } };
  expect([doseDate(child, 3), isDoseGiven(child, 3)]).toEqual([date, given]);
});

test.each([
  ['2026-01-31', '2026-03-30', 1],
  ['2026-01-31', '2026-03-31', 2],
  ['2026-03-30', '2026-03-30', 0],
  ['2026-03-31', '2026-03-30', null],
  ['2025', '2026-03-30', null],
])('born %s, on %s: %s months', (birth, today, months) => {
  expect(ageInMonths(birth, new Date(`${today}T12:00`))).toBe(months);
});
