// @vitest-environment happy-dom
import { afterEach, describe, expect, it } from 'vitest';
import { localDateKey } from '../../lib/dates';
import { occasionOfDay, occasionReferenceDate, shamElNessimDate } from './occasions';
import { packagesOfDay } from './SeasonalPackagesCard';
import { isUndecorated, seasonOfDay, seasonOff } from './seasons';

const at = (day: string, clock = '12:00') => new Date(`${day}T${clock}`);

describe('Sham el-Nessim', () => {
  it.each([
    '2019-04-29',
    '2020-04-20',
    '2021-05-03',
    '2022-04-25',
    '2023-04-17',
    '2024-05-06',
    '2025-04-21',
    '2026-04-13',
    '2027-05-03',
    '2028-04-17',
  ])('is on %s', (day) => {
    expect(localDateKey(shamElNessimDate(Number(day.slice(0, 4))))).toBe(day);
  });
});

describe('the day', () => {
  it.each([
    // day, occasion of the header, season of the decorations
    ['2025-02-28', null, null],
    ['2025-03-01', 'ramadan', 'ramadan'],
    ['2025-03-29', 'ramadan', 'ramadan'],
    // Egypt still fasted: its moon had set with the sun.
    ['2025-03-30', null, null],
    ['2025-03-31', 'fitr', 'fitr'],
    ['2025-04-01', 'fitr', 'fitr'],
    ['2025-04-02', null, null],
    ['2025-06-05', null, null],
    ['2025-06-06', 'adha', 'adha'],
    ['2025-06-09', 'adha', 'adha'],
    ['2025-06-10', null, null],
    ['2025-06-26', 'hijri-new-year', null],
    ['2025-06-28', 'hijri-new-year', null],
    ['2025-06-29', null, null],
    ['2025-09-04', 'mawlid', null],
    ['2025-12-30', null, null],
    ['2025-12-31', 'gregorian-new-year', null],
    ['2026-01-01', 'gregorian-new-year', null],
    ['2026-01-07', 'coptic-christmas', null],
    ['2026-02-18', null, null],
    ['2026-02-19', 'ramadan', 'ramadan'],
    ['2026-04-13', 'sham-el-nessim', 'sham'],
    ['2027-03-09', null, null],
    // Egypt's feast is Makkah's, whatever Cairo sees of the moon.
    ['2027-05-15', null, null],
    ['2027-05-16', 'adha', 'adha'],
    // The month began a day after the calendar's: its moon had set with the sun.
    ['2027-08-14', null, null],
    ['2027-08-15', 'mawlid', null],
    // Inside Ramadan the header keeps to the month, and the eggs still come out.
    ['2023-04-17', 'ramadan', 'sham'],
    ['1998-01-01', 'ramadan', 'ramadan'],
  ])('%s is %s for the header and %s for the decorations', (day, occasion, season) => {
    for (const clock of ['00:01', '23:59']) {
      expect(occasionOfDay(at(day, clock))).toBe(occasion);
      expect(seasonOfDay(at(day, clock))).toBe(season);
    }
  });

  it('is a feast at once for households that pray by Makkah', () => {
    localStorage.setItem('kirot-prayer-v1', '{"city":"الرياض","method":"makkah"}');
    expect([occasionOfDay(at('2027-03-09')), occasionOfDay(at('2027-08-14'))]).toEqual(['fitr', 'mawlid']);
    localStorage.clear();
  });

  it.each([
    ['2026-09-14', []],
    ['2026-09-15', ['باكج عودة المدارس']],
    ['2026-10-15', ['باكج عودة المدارس']],
    ['2026-10-16', []],
    ['2026-11-30', []],
    ['2026-12-01', ['باكج الشتا']],
    ['2028-02-29', ['باكج الشتا']],
    ['2028-03-01', []],
  ])('%s has the packages %s', (day, titles) => {
    expect(packagesOfDay(at(day)).map(({ title }) => title)).toEqual(titles);
  });
});

describe('what the device holds', () => {
  afterEach(() => localStorage.clear());

  it('can set another day, and only by a whole date', () => {
    localStorage.setItem('kirot-season-date', '2026-03-05');
    expect(occasionReferenceDate()).toEqual(at('2026-03-05'));
    localStorage.setItem('kirot-season-date', '2026-3-5');
    expect(Math.abs(Number(occasionReferenceDate()) - Date.now())).toBeLessThan(1000);
  });

  it('holds a key only while the decorations are off', () => {
    expect(seasonOff.load()).toBe(0);
    expect(seasonOff.save(1)).toBe(true);
    expect(localStorage.getItem('kirot-season-off')).toBe('1');
    expect(seasonOff.update((off) => (off ? 0 : 1))).toBe(true);
    expect(localStorage.getItem('kirot-season-off')).toBeNull();
  });
});

it('leaves the emergency pages undecorated, and no page that only sounds like them', () => {
  expect(['/emergency', '/first-aid/burns', '/emergencyx', '/'].map(isUndecorated)).toEqual([true, true, false, false]);
});
