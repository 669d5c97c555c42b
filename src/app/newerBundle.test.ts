// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const reload = vi.fn();

beforeEach(() => {
  vi.resetModules();
  sessionStorage.clear();
  document.body.innerHTML = '';
  document.head.innerHTML = '<script type="text/plain" src="/assets/index-old.js"></script>';
  vi.stubGlobal('fetch', async () => new Response('<script src="/assets/index-new.js"></script>'));
  vi.spyOn(location, 'reload').mockImplementation(reload);
});
afterEach(() => {
  vi.unstubAllGlobals();
  reload.mockClear();
});

test.each([
  ['nobody has touched', undefined, 1],
  ['somebody typed on before the app had come', 'focus', 0],
  ['somebody touched before anyone asked for a newer one', 'pointerdown', 0],
  ['somebody has typed on', 'keydown', 0],
  ['somebody has scrolled', 'wheel', 0],
])('a page that %s: after %s it reloads %i times', async (_, sign, times) => {
  if (sign === 'focus') document.body.appendChild(document.createElement('input')).focus();
  const { checkForNewerBundle } = await import('./newerBundle');
  if (sign) document.body.dispatchEvent(new Event(sign, { bubbles: true }));
  await checkForNewerBundle();
  await checkForNewerBundle();
  expect(reload).toHaveBeenCalledTimes(times);
});
