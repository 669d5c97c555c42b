// @vitest-environment happy-dom
import { render } from 'preact';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gamesRoutes } from '../routes';
import { gameCodeKey, normalizeGameCode } from './gameCode';
import { offlineGames } from './OfflineGamesList';

// It stands in no document, so the frame loads nothing.
const root = document.createElement('div');

beforeEach(() => {
  vi.resetModules();
  localStorage.clear();
});
afterEach(() => {
  render(null, root);
  vi.unstubAllEnvs();
});

/** The page as a deployment with this companion site shows it. */
async function open(companion: string) {
  vi.stubEnv('VITE_COMPANION_GAMES_URL', companion);
  const { registerPages } = await import('../../services/route');
  registerPages(gamesRoutes.map(({ path }) => path));
  const { GamesHubPage } = await import('./GamesHubPage');
  render(<GamesHubPage />, root);
}

const frame = () => root.querySelector('iframe');
const field = () => root.querySelector('input') as HTMLInputElement;
const status = () => root.querySelector('#game-code-msg')?.textContent;

async function type(text: string) {
  field().value = text;
  field().dispatchEvent(new Event('input', { bubbles: true }));
  await Promise.resolve();
}
async function press(text: string) {
  Array.from(root.querySelectorAll('button'))
    .find(({ textContent }) => textContent?.includes(text))
    ?.click();
  await new Promise((done) => setTimeout(done, 20));
}

test.each([
  ['ab-12 cd', 'AB12CD'],
  ['abcdefgh', 'ABCDEF'],
  ['ألعاب ١٢', ''],
])('what counts of «%s» is «%s»', (text, code) => expect(normalizeGameCode(text)).toBe(code));

test('every game of the list has its page', () => {
  expect(offlineGames).toHaveLength(8);
  const paths = gamesRoutes.map(({ path }) => path);
  for (const { to } of offlineGames) expect(paths).toContain(to);
});

test('a whole code opens its room, each time anew; a short one changes nothing', async () => {
  await open('https://games.test/start//');
  expect(frame()?.getAttribute('src')).toBe('https://games.test/start/');
  await type('ab-12');
  await press('ادخل');
  expect(status()).toBe('الكود ٦ حروف أو أرقام. اتأكدي منه مع اللي بعتهولك.');
  expect(localStorage.getItem(gameCodeKey)).toBeNull();

  await type('ab-12 c3');
  expect(field().value).toBe('AB12C3');
  await press('ادخل');
  const first = frame();
  expect(first?.getAttribute('src')).toBe('https://games.test/start/?code=AB12C3');
  expect(status()).toBe('بنفتح غرفة AB12C3…');
  expect(localStorage.getItem(gameCodeKey)).toBe('AB12C3');
  await press('ادخل');
  expect(frame()).not.toBe(first);
});

test('a known code waits in the field, and its room opens only when somebody joins', async () => {
  localStorage.setItem(gameCodeKey, '123456');
  await open('https://games.test');
  expect(field().value).toBe('123456');
  // The digits pass leaves this element alone.
  expect(root.querySelector('button code')?.textContent).toBe('123456');
  expect(frame()?.getAttribute('src')).toBe('https://games.test/');
});

test('without a companion site the games of the phone stand alone', async () => {
  await open('');
  expect(root.querySelector('iframe, input, button')).toBeNull();
  expect(root.querySelectorAll('a.dz-link')).toHaveLength(8);
});
