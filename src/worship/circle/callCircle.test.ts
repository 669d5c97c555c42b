// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { dailyRecord, weeklyHabitSummary } from '../habits/dailyRecord';
import { addToCircle, callCircle, noteCall, sinceLastCall } from './callCircle';

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ now: new Date('2026-04-22T21:00'), toFake: ['Date'] });
});

test('two numbers of somebody stay two', () => {
  addToCircle('ماما', '٠١٠٠ ١٢٣-٤٥٦٧ / 02-33456789');
  expect(callCircle.load()[0]?.ph).toBe('01001234567, 0233456789');
});

test('the circle takes five people with a name', () => {
  expect(addToCircle('   ', '0100')).toBe(false);
  for (const name of ['ماما', 'س'.repeat(50), 'خالد', 'منى', 'علي']) expect(addToCircle(` ${name} `, 'بيت')).toBe(true);
  expect(addToCircle('سادس', '')).toBe(false);
  const people = callCircle.load();
  expect(people.map(({ n }) => n.length)).toEqual([4, 40, 4, 3, 3]);
  expect(people[0]).not.toHaveProperty('ph');
});

test('every call counts, and the days since then are days of the calendar', () => {
  addToCircle('ماما', '');
  const mother = () => callCircle.load()[0] ?? { id: '', n: '' };
  expect(sinceLastCall(mother())).toBe('لسه ما سجلتيش مكالمة');
  noteCall(mother().id);
  noteCall(mother().id);
  expect(weeklyHabitSummary(dailyRecord.load()).call).toBe(2);
  expect(sinceLastCall(mother())).toBe('كلمتيه النهاردة');
  // The clock changes on this night.
  vi.setSystemTime(new Date('2026-04-24T01:10'));
  expect(sinceLastCall(mother())).toBe('من يومين');
});
