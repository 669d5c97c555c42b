// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test, vi } from 'vitest';
import { fillStorage } from '../../services/fakeDevice';
import { PrayerPrompt } from './PrayerPrompt';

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
  act(() => render(null, document.body));
  vi.unstubAllGlobals();
});
