// @vitest-environment happy-dom
import { render } from 'preact';
import { afterEach, expect, test, vi } from 'vitest';
import { OthelloGame } from '../othello/Board';
import { SpyWordGame } from '../spy/Board';

const root = document.createElement('div');
document.body.append(root);
afterEach(() => {
  vi.useRealTimers();
  render(null, root);
});

const drawn = () => vi.waitFor(() => expect(root.querySelector('.dz-game')).not.toBeNull());
const discs = () => root.querySelectorAll('.dz-spot .dz-man').length;

async function press(text: string) {
  const button = Array.from(root.querySelectorAll('button')).find(({ textContent }) => textContent?.includes(text));
  if (!button) throw new Error(`no button «${text}» in ${root.textContent}`);
  button.click();
  await Promise.resolve();
}

async function go(to: string) {
  const gone = new Promise((done) => addEventListener('hashchange', done, { once: true }));
  location.hash = to;
  await gone;
}

test('a game waits behind the lock screen, and ends when its page is left', async () => {
  await go('/games/othello');
  render(<OthelloGame />, root);
  await drawn();
  root.querySelector<HTMLElement>('.is-open')?.click();
  await vi.waitFor(() => expect(discs()).toBe(5));

  // The lock takes the page away. The address stays.
  render(null, root);
  render(<OthelloGame />, root);
  await drawn();
  expect(discs()).toBe(5);

  render(null, root);
  await go('/games');
  await go('/games/othello');
  render(<OthelloGame />, root);
  await drawn();
  expect(discs()).toBe(4);
});

test('a game that a wrong tap has ended goes on, until somebody plays in the new one', async () => {
  await go('/games');
  await go('/games/othello');
  render(<OthelloGame />, root);
  await drawn();
  const play = async (count: number) => {
    root.querySelector<HTMLElement>('.is-open')?.click();
    await vi.waitFor(() => expect(discs()).toBe(count));
  };
  await play(5);
  await press('لعبة جديدة');
  await press('لعبة جديدة');
  expect(discs()).toBe(4);
  await press('رجوع للعبة');
  expect(discs()).toBe(5);
  await press('لعبة جديدة');
  await play(5);
  expect(root.textContent).not.toContain('رجوع للعبة');
});

test('the minute of talk runs out by itself', async () => {
  await go('/games/spy');
  render(<SpyWordGame />, root);
  await drawn();
  await press('ابدأ');
  // Whoever comes back to it may be another player.
  await press('شف كلمتك');
  render(null, root);
  render(<SpyWordGame />, root);
  await drawn();
  for (let player = 0; player < 4; player++) {
    await press('شف كلمتك');
    expect(root.querySelector('.dz-moment > b')?.textContent).toBeTruthy();
    await press('خبي');
  }
  vi.useFakeTimers();
  // Each second begins a frame after the last one.
  for (let second = 0; second < 62; second++) await vi.advanceTimersByTimeAsync(1000);
  expect(root.textContent).toContain('مين الجاسوس');
  expect(Array.from(root.querySelectorAll('button')).find((one) => one.textContent === 'اكشف')?.disabled).toBe(true);
});
