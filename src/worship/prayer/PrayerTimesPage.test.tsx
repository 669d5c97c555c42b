// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test, vi } from 'vitest';
import { fillStorage } from '../../services/fakeDevice';
import { defaultPrayerSettings } from '../prayerSettings';
import { PrayerTimesPage } from './PrayerTimesPage';

test('a full phone shows the times of the chosen city all the same', async () => {
  const refused = fillStorage();
  await act(() => render(<PrayerTimesPage />, document.body));
  const city = document.querySelector('select') as HTMLSelectElement;
  await act(() => {
    city.value = 'القاهرة';
    city.dispatchEvent(new Event('change', { bubbles: true }));
  });
  expect(refused).toContain('kirot-prayer-v1');
  expect(document.body.textContent).toContain('مواعيد اليوم: القاهرة');
  act(() => render(null, document.body));
  vi.unstubAllGlobals();
});

test("what was typed and is no time of the day is nobody's prayer time", async () => {
  const manual = { fajr: '05:12', dhuhr: '12:', asr: '25:00', maghrib: '17:75' };
  localStorage.setItem('kirot-prayer-v1', JSON.stringify({ ...defaultPrayerSettings, mode: 'manual', manual }));
  await act(() => render(<PrayerTimesPage />, document.body));
  const shown = Array.from(document.querySelectorAll('.dz-vals b'), (time) => time.textContent);
  expect(shown).toEqual(['05:12', '--:--', '--:--', '--:--', '--:--']);
  act(() => render(null, document.body));
});

test('whoever only touches a time that was typed elsewhere still reads whose clock it follows', async () => {
  const typed = { mode: 'manual', manual: { maghrib: '16:50' }, typedIn: 'Europe/Berlin' };
  localStorage.setItem('kirot-prayer-v1', JSON.stringify({ ...defaultPrayerSettings, ...typed }));
  await act(() => render(<PrayerTimesPage />, document.body));
  const fields = document.querySelectorAll('.dz-typed input');
  for (const field of fields) act(() => void field.dispatchEvent(new Event('focusout', { bubbles: true })));
  expect(document.body.textContent).toContain('بتوقيت المكان اللي فات');
  act(() => render(null, document.body));
});
