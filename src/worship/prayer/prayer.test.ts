// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeBridge, restartApp } from '../../services/fakeDevice';
import { defaultPrayerSettings, findPrayerCity, type PrayerSettings } from '../prayerSettings';
import { takeDuePrayer } from './announcement';
import { nextPrayer, nextPrayerText } from './moments';
import { finishedClock, typedClock } from './typedClock';

const placeIn = (city: string): PrayerSettings => ({ ...defaultPrayerSettings, ...findPrayerCity(city) });
const cairo = placeIn('القاهرة');
const typed = (manual: PrayerSettings['manual']): PrayerSettings => ({
  ...defaultPrayerSettings,
  mode: 'manual',
  manual,
});

beforeEach(() => localStorage.clear());
afterEach(() => {
  process.env.TZ = 'Africa/Cairo';
  vi.useRealTimers();
});

// Maghrib in Cairo is at 20:00 on this day, which is 17:00 in Greenwich.
test.each([
  ['Africa/Cairo', 'المغرب 20:00'],
  ['Asia/Dubai', 'المغرب 20:00 بتوقيت مصر'],
  ['Asia/Riyadh', 'المغرب 20:00 بتوقيت مصر'],
  ['Pacific/Auckland', 'المغرب 20:00 بتوقيت مصر'],
])('a phone in %s names the next prayer: %s', (zone, text) => {
  process.env.TZ = zone;
  const next = (now: string) => nextPrayer(cairo, new Date(now));
  expect(nextPrayerText(next('2024-06-21T16:59:59Z') as never)).toBe(text);
  expect(next('2024-06-21T17:00:00Z')?.id).toBe('isha');
});

test('times that somebody typed say so once the phone is elsewhere', () => {
  const berlin = { ...typed({ maghrib: '16:50' }), typedIn: 'Europe/Berlin' };
  const said = ['Europe/Berlin', 'Asia/Riyadh'].map((zone) => {
    process.env.TZ = zone;
    return nextPrayerText(nextPrayer(berlin, new Date('2028-02-02T16:30')) as never);
  });
  expect(said).toEqual(['المغرب 16:50', 'المغرب 16:50 بتوقيت المكان اللي فات']);
});

test('a phone that has never heard of summer time calls when the clock that it shows says so', () => {
  // In Cairo by its settings, and by its old table always two hours ahead: its owner has put the clock on by hand.
  process.env.TZ = 'Etc/GMT-2';
  const options = Intl.DateTimeFormat.prototype.resolvedOptions.call(new Intl.DateTimeFormat());
  vi.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue({ ...options, timeZone: 'Africa/Cairo' });
  const next = (clock: string) => nextPrayerText(nextPrayer(cairo, new Date(clock)) as never);
  expect([next('2024-06-21T19:59'), next('2024-06-21T20:00')]).toEqual(['المغرب 20:00', 'العشا 21:33']);
  expect(takeDuePrayer(cairo, new Date('2024-06-21T20:01'))?.id).toBe('maghrib');
  // In winter it knows as much as any other.
  expect(next('2024-12-21T16:00')).toBe('المغرب 17:00');
});

test('far north the night prayer of a summer day comes after midnight', () => {
  const next = nextPrayer(placeIn('لندن'), new Date('2026-07-16T22:30:00Z'));
  expect(next).toMatchObject({ id: 'isha', isTomorrow: true });
});

test.each([
  ['at its minute', cairo, '2024-06-21T12:57:00+03:00', 'dhuhr'],
  ['ten minutes later', cairo, '2024-06-22T13:07:59+03:00', 'dhuhr'],
  ['too late', cairo, '2024-06-21T13:08:00+03:00', undefined],
  ['sunrise is no prayer', cairo, '2024-06-21T05:56:00+03:00', undefined],
  ['as typed', typed({ asr: '15:10' }), '2024-06-21T15:10:00+03:00', 'asr'],
  ['no such time', typed({ asr: '25:00' }), '2024-06-22T01:00:00+03:00', undefined],
  ['without a place', defaultPrayerSettings, '2024-06-21T12:57:00+03:00', undefined],
])('announced %s, and once', (_, settings, now, id) => {
  expect(takeDuePrayer(settings, new Date(now))?.id).toBe(id);
  expect(takeDuePrayer(settings, new Date(now))).toBeUndefined();
});

test.each([
  ['maghrib', '0505', '17:05'],
  ['maghrib', '505', '17:05'],
  ['asr', '3:20', '15:20'],
  ['dhuhr', '11:57', '11:57'],
  ['dhuhr', '1:01', '13:01'],
  ['dhuhr', '12', '12:00'],
  ['isha', '٩ ونص', '21:30'],
  ['isha', '٩ الصبح', '09:00'],
  ['fajr', '5a:12', '05:12'],
  ['isha', '00:40', '00:40'],
  ['isha', '8:30', '20:30'],
  ['isha', '29:00', '29:00'],
  ['fajr', '5:1', '5:1'],
] as const)('%s typed as %s is %s', (prayer, keys, time) => {
  const text = [...keys].reduce((shown, key) => typedClock(shown + key), '');
  expect(finishedClock(prayer, text)).toBe(time);
});

/** A phone that rings with the app closed, at noon of a winter day. */
async function startPhone(settings: PrayerSettings) {
  vi.useFakeTimers({ now: new Date('2026-12-09T12:00:00+02:00'), toFake: ['Date'] });
  restartApp();
  const pending = fakeBridge();
  localStorage.setItem('kirot-prayer-v1', JSON.stringify(settings));
  const { schedulePrayerNotifications } = await import('./reminders');
  const { prayerStore } = await import('../prayerSettings');
  schedulePrayerNotifications();
  const rings = () =>
    Array.from(pending.values(), ({ at, body }) => `${new Date(at).toISOString().slice(5, 16)} ${body}`).sort();
  return { rings, save: prayerStore.save };
}

test('fourteen days ring with the app closed, and follow every change', async () => {
  const { rings, save } = await startPhone(cairo);
  // Two prayers of the first day are over.
  expect(rings()).toHaveLength(14 * 5 - 2);
  expect(rings()[0]).toBe('12-09T12:37 حان الآن موعد أذان العصر');
  expect(rings()[3]).toBe('12-10T03:08 حان الآن موعد أذان الفجر — الصلاة خير من النوم');
  expect(rings().pop()).toMatch(/^12-22T.* العشا$/);

  save(placeIn('لندن'));
  expect(rings()).toHaveLength(14 * 5 - 1);
  expect(rings()[0]).toBe('12-09T11:53 حان الآن موعد أذان الظهر بتوقيت لندن');

  save(typed({ maghrib: '17:00', isha: '25:00', asr: '3:' }));
  expect(rings()).toHaveLength(14);
  save(defaultPrayerSettings);
  expect(rings()).toEqual([]);
});

test('a prayer that is due in a moment stays planned when the plan is made anew, but is not planned then', async () => {
  const { rings, save } = await startPhone(cairo);
  vi.setSystemTime(new Date('2026-12-09T14:36:50+02:00'));
  save({ ...cairo, sound: true });
  expect(rings()[0]).toMatch('12-09T12:37');
  save(typed({ maghrib: '14:37' }));
  expect(rings()[0]).toMatch('12-10T12:37');
  vi.setSystemTime(new Date('2026-12-09T14:36:39+02:00'));
  save(typed({ isha: '14:37' }));
  expect(rings()[0]).toMatch('12-09T12:37');
});
