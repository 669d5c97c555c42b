// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, expect, test, vi } from 'vitest';
import { fillStorage } from '../../services/fakeDevice';
import { loadPrayerSettings } from '../prayerSettings';
import { PrayerPrompt, takePlaceOfRegistration } from './PrayerPrompt';

afterEach(() => {
  act(() => render(null, document.body));
  vi.unstubAllGlobals();
  localStorage.clear();
});

test('the question stays while the place of an earlier sign-up is taken', async () => {
  localStorage.setItem('kirot-reg-v1', '{"city":"أسوان"}');
  await act(() => render(<PrayerPrompt />, document.body));
  await act(takePlaceOfRegistration);
  expect(loadPrayerSettings()?.city).toBe('أسوان');
  expect(document.querySelector('select')).not.toBeNull();
});

test('a place that a full phone did not keep is never called saved', async () => {
  const refused = fillStorage();
  await act(() => render(<PrayerPrompt />, document.body));
  const city = document.querySelector('select') as HTMLSelectElement;
  await act(() => {
    city.value = 'القاهرة';
    city.dispatchEvent(new Event('change', { bubbles: true }));
  });
  expect(refused).toContain('kirot-prayer-v1');
  expect(document.body.textContent).not.toContain('اتحفظ مكانك');
});
