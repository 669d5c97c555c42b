// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { addDays, localDateKey } from '../../lib/dates';
import {
  type DailyHabitDay,
  dailyRecord,
  habitStreak,
  updateTodayHabits,
  weekDayKeys,
  weeklyHabitSummary,
  weekRotationIndex,
} from './dailyRecord';

// A Wednesday
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-04-22T21:00') });
  localStorage.clear();
});

/** Days counted back from today, with what was done on them. */
const store = (days: Record<number, DailyHabitDay>) =>
  dailyRecord.save({
    days: Object.fromEntries(Object.entries(days).map(([back, day]) => [addDays(localDateKey(), -Number(back)), day])),
  });

test.each([
  ['today is still to come', { 1: { wm: 1 }, 2: { ev: ['a'] } }, 2],
  ['with today', { 0: { wq: 1 }, 1: { wm: 1 }, 2: { g: ['x'] } }, 3],
  ['yesterday was missed', { 0: { calm: 1 }, 2: { wm: 1 } }, 1],
  ['two days were missed', { 2: { wm: 1 }, 3: { wm: 1 } }, 0],
  ['an emptied day', { 0: {}, 1: { ev: [] }, 2: { wm: 1 } }, 0],
] as const)('streak: %s', (_, days, streak) => {
  store(days);
  expect(habitStreak(dailyRecord.load())).toBe(streak);
});

test('a change of today keeps what another page stored, and the newest 120 days before it', () => {
  store({ ...Object.fromEntries(Array.from({ length: 122 }, (_, daysAgo) => [daysAgo, { wm: 1 }])), 0: { we: 1 } });
  updateTodayHabits((day) => ({ ...day, wq: 1 }));
  const days = Object.keys(dailyRecord.load().days).sort();
  expect([days.length, days[0]]).toEqual([121, '2025-12-23']);
  expect(dailyRecord.load().days['2026-04-22']).toEqual({ we: 1, wq: 1 });
});

test('a note that is written while the clock runs a year ahead deletes no other', () => {
  store({ 0: { g: ['x'] }, 3: { g: ['y'] } });
  vi.setSystemTime(new Date('2027-04-22T21:00'));
  updateTodayHabits((day) => ({ ...day, g: ['z'] }));
  expect(Object.keys(dailyRecord.load().days)).toHaveLength(3);
});

test('the week goes from Saturday to today', () => {
  store({
    0: { wm: 1, we: 1, call: ['mum', 'mum'] },
    1: { wq: 1 },
    4: { g: ['x', 'y'], calm: 2 },
    5: { wm: 1, calm: 9 },
  });
  localStorage.setItem('kirot-activity-v1', '{"g":"adult","wk":"2026-4-18","m":40}');
  expect(weekDayKeys()[0]).toBe('2026-04-18');
  expect(weeklyHabitSummary(dailyRecord.load())).toEqual({
    active: 3,
    wird: 2,
    grat: 2,
    calm: 2,
    call: 2,
    mins: 40,
    daysSoFar: 5,
  });
});

test('what is damaged inside a day does not reach the pages', () => {
  localStorage.setItem(
    'kirot-daily-v1',
    '{"days":{"2026-04-22":{"g":"x","calm":"many","call":[1,"a"],"wm":true},"2026-04-21":7}}',
  );
  expect(dailyRecord.load()).toEqual({ days: { '2026-04-22': { call: ['a'], wm: 1 } } });
});

test('the row of the week changes every Saturday', () => {
  const rows = ['2025-12-06', '2025-12-12', '2025-12-13', '2025-12-20', '2025-12-27'].map((day) => {
    vi.setSystemTime(new Date(`${day}T00:30`));
    return weekRotationIndex(4);
  });
  expect(rows).toEqual([2, 2, 3, 0, 1]);
});
