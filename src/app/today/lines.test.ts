// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { addDays } from '../../lib/dates';
import { nextPrayer } from '../../worship/prayer/moments';
import { defaultPrayerSettings, findPrayerCity } from '../../worship/prayerSettings';
import { dailyQuestionIndex, withAnswer } from './dailyQuestion';

test.each([
  ['2026-01-01', 1],
  ['2026-01-12', 0],
  ['2026-12-31', 5],
  ['2028-12-31', 6],
])('on %s the question has the place %i', (day, place) => {
  expect(dailyQuestionIndex(day)).toBe(place);
});

test('every day of a year has the question after yesterday’s, also when the clock changes', () => {
  for (let day = '2026-01-02'; day < '2027-01-01'; day = addDays(day, 1)) {
    expect(dailyQuestionIndex(day), day).toBe((dailyQuestionIndex(addDays(day, -1)) + 1) % 12);
  }
});

// The clock goes forward in the night to 24 April.
test.each([
  ['the first ever', '', 0, 1],
  ['yesterday', '2026-04-23', 5, 6],
  ['the day before', '2026-04-22', 5, 1],
])('an answer after %s', (_, last, streak, now) => {
  expect(withAnswer({ last, streak }, 2, '2026-04-24')).toEqual({ last: '2026-04-24', streak: now, pick: 2 });
});

const cairo = { ...defaultPrayerSettings, ...findPrayerCity('القاهرة') };
const typed = { ...defaultPrayerSettings, mode: 'manual' as const };

test.each([
  ['the prayer of this minute has come', cairo, '2024-06-21T12:57', 'العصر 16:32'],
  ['sunrise is no prayer', cairo, '2024-06-21T05:00', 'الظهر 12:57'],
  ['after the last, on the eve of summer time', cairo, '2026-04-23T23:00', 'الفجر 04:46 tomorrow'],
  ['typed times', { ...typed, manual: { asr: ' 15:10 ', isha: 'later' } }, '2026-04-23T12:00', 'العصر  15:10 '],
  ['nothing typed', typed, '2026-04-23T12:00', 'الفجر  tomorrow'],
])('next prayer: %s', (_, settings, now, expected) => {
  const next = nextPrayer(settings, new Date(now));
  expect(`${next?.name} ${next?.time}${next?.isTomorrow ? ' tomorrow' : ''}`).toBe(expected);
});

test('without a place there is no next prayer', () => {
  expect([nextPrayer(null), nextPrayer({ ...cairo, city: '' })]).toEqual([null, null]);
});
