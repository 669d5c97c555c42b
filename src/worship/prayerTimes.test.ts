// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import {
  defaultPrayerSettings,
  findPrayerCity,
  isInsideEgypt,
  loadPrayerSettings,
  presetPrayerCityIfUnset,
  savePrayerSettings,
  setPrayerCityFromName,
} from './prayerSettings';
import { clockToMinutes, formatPrayerClock, prayerTimesForDay, trimmedClockToMinutes } from './prayerTimes';
import { zoneOffsetHours } from './solarTimes';

beforeEach(() => localStorage.clear());

// Published tables give these times, but for maghrib, which waits for the minute after sunset. Where the device stands makes no difference, and neither does its own clock change.
describe.each(['Africa/Cairo', 'America/New_York', 'Pacific/Auckland'])('on a device in %s', (zone) => {
  beforeEach(() => {
    process.env.TZ = zone;
  });
  afterEach(() => {
    process.env.TZ = 'Africa/Cairo';
  });

  test.each([
    ['القاهرة', '2024-06-21', '04:08 05:55 12:57 16:32 20:00 21:33'],
    ['القاهرة', '2025-03-01', '04:54 06:21 12:07 15:25 17:54 19:11'],
    ['لندن', '2024-06-21', '01:02 04:43 13:02 17:25 21:22 01:02'],
    ['لندن', '2024-12-21', '06:00 08:04 11:59 13:38 15:54 17:51'],
    // Around the nights in which Egypt's clocks change: a second way of counting gives the same, to a minute
    ['القاهرة', '2026-04-23', '03:47 05:20 11:53 15:29 18:28 19:49'],
    ['القاهرة', '2026-04-24', '04:46 06:19 12:53 16:29 19:28 20:50'],
    ['أسوان', '2026-10-29', '05:30 06:53 12:32 15:46 18:12 19:26'],
    ['أسوان', '2026-10-30', '04:30 05:54 11:32 14:46 17:11 18:25'],
  ])('%s on %s', (city, day, times) => {
    const place = findPrayerCity(city);
    const day6 = prayerTimesForDay({ ...defaultPrayerSettings, ...place }, new Date(`${day}T12:00`));
    expect(Object.values(day6).join(' ')).toBe(times);
  });
});

test('nobody breaks the fast while the sun is still setting', () => {
  const cairo = { ...defaultPrayerSettings, ...findPrayerCity('القاهرة') };
  // The sun is gone at 17:46:26, and the printed calendar says 17:47.
  expect(prayerTimesForDay(cairo, new Date('2026-02-19T12:00')).maghrib).toBe('17:47');
});

test.each([
  ['مكة', '2024-06-21', '19:06 20:36'],
  ['مكة', '2026-02-20', '18:21 20:21'],
  ['الدوحة', '2026-02-20', '17:31 19:01'],
])('isha in %s on %s is 90 minutes after maghrib, and two hours in a Saudi Ramadan', (city, day, times) => {
  const settings = { ...defaultPrayerSettings, ...findPrayerCity(city) };
  const { maghrib, isha } = prayerTimesForDay(settings, new Date(`${day}T12:00`));
  expect([maghrib, isha].join(' ')).toBe(times);
});

test('Egypt keeps its summer time by law, as browsers know that have heard of it', () => {
  const clock = new Intl.DateTimeFormat('en-GB', { timeZone: 'Africa/Cairo', timeStyle: 'short' });
  for (let at = Date.UTC(2023, 0); at < Date.UTC(2041, 0); at += 3_600_000) {
    const offset = zoneOffsetHours(new Date(at), 'Africa/Cairo');
    const shown = new Date(at + offset * 3_600_000).toISOString().slice(11, 16);
    if (clock.format(at) !== shown) throw new Error(`${new Date(at).toISOString()} is no ${shown}`);
  }
});

test('clocks are written inside the day and read strictly', () => {
  expect([23.9999, -0.5, 24.25, Number.NaN].map(formatPrayerClock)).toEqual(['00:00', '23:30', '00:15', '--:--']);
  expect(['5:07', '5:7', ' 05:07', '--:--', '', undefined].map(clockToMinutes)).toEqual([307, -1, -1, -1, -1, -1]);
  expect(trimmedClockToMinutes(' 05:07')).toBe(307);
  expect(zoneOffsetHours(new Date('2026-01-01'), 'Asia/Kolkata')).toBe(5.5);
});

test.each([
  ['طنطا', 'الغربية (طنطا)'],
  ['سيناء', 'شمال سيناء (العريش)'],
  ['حدائق القاهرة', 'القاهرة'],
  ['اسكندريه', 'الإسكندرية'],
  ['المعادي بالقاهره', 'القاهرة'],
  ['القناطر الخيرية', undefined],
  ['كفر الدوار', undefined],
  ['ال', 'القاهرة'],
  [' ', undefined],
  ['طوكيو', undefined],
])('%s means %s', (typed, city) => {
  expect(findPrayerCity(typed)?.city).toBe(city);
});

test('a typed place never replaces what the user chose, and keeps the other settings', () => {
  savePrayerSettings({ ...defaultPrayerSettings, sound: true });
  expect(presetPrayerCityIfUnset('أسوان')).toBe(true);
  expect(loadPrayerSettings()).toMatchObject({ city: 'أسوان', sound: true, tz: 'Africa/Cairo' });
  expect(presetPrayerCityIfUnset('قنا')).toBe(false);
  expect(setPrayerCityFromName('', 'أسيوط')).toBe(true);
  savePrayerSettings({ ...defaultPrayerSettings, mode: 'manual' });
  expect(setPrayerCityFromName('لندن', '')).toBe(false);
});

test('the box around Egypt leaves its borders out', () => {
  expect([isInsideEgypt(21, 30), isInsideEgypt(30, 37), isInsideEgypt(30.04, 31.24)]).toEqual([false, false, true]);
});
