import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { settled, visit } from './guide';

const circle = ['ماما', 'خالد', 'منى'].map((n) => ({ id: n, n }));
const favourites = ['/log', '/meds', '/family'].map((to) => ({ to, label: to }));
const treatment = (id: string) => ({ id, treatment: 'دوا الكحة', every: '8', next: '2026-01-02T08:00' });
const children = ['a', 'b', 'c'].map((id) => ({ id, name: id, meds: [treatment(`${id}1`)] }));

/** However busy the machine is, the page sees the second tap so many milliseconds after the first. */
async function tapTwice(page: Page, button: Locator, answered: () => Promise<unknown>, apartMs = 400): Promise<void> {
  const setTime = (timeStamp: number) =>
    page.evaluate(
      (at) => Object.defineProperty(Event.prototype, 'timeStamp', { value: at, configurable: true }),
      timeStamp,
    );
  await setTime(1_000_000);
  // The page may still move until the finger is there.
  await page.evaluate(() =>
    addEventListener('click', ({ clientX, clientY }) => Object.assign(window, { tapped: [clientX, clientY] }), true),
  );
  await button.tap();
  await answered();
  const [x, y] = await page.evaluate(() => (window as unknown as { tapped: [number, number] }).tapped);
  await setTime(1_000_000 + apartMs);
  await page.touchscreen.tap(x, y);
  await page.waitForTimeout(250);
}

test.each<[path: string, key: string, stored: unknown, button: string, left: RegExp]>([
  ['/log', 'kirot-children-v2', { v: 2, children, active: 'a' }, 'العلاج خلص', /2026-01-02T08:00/g],
  ['/call-circle', 'kirot-circle-v1', circle, 'شيلي', /"n":/g],
  ['/favorites', 'kirot-favs-v1', favourites, 'شيلي', /"to":/g],
  ['/hospital-bag', 'kirot-bag-extra', ['شاي', 'كتاب', 'مخدة'], 'مسح', /"[^"]+"/g],
  ['/home-safety', 'kirot-homesafe-v1', { all1: 'fix', all2: 'fix', all3: 'fix' }, 'اتصلح', /fix/g],
])('two quick taps on %s answer for one row', async (path, key, stored, name, left) => {
  const { page, context } = await visit(
    `/#${path}`,
    { ...settled, [key]: JSON.stringify(stored) },
    { hasTouch: true, isMobile: true },
  );
  const count = () =>
    page.evaluate((key) => localStorage.getItem(key) ?? '', key).then((text) => text.match(left)?.length);
  await tapTwice(page, page.getByRole('button', { name, exact: false }).first(), () => expect.poll(count).toBe(2));
  expect(await count()).toBe(2);
  await context.close();
});

test.each<[path: string, what: string, button: (page: Page) => Locator, answer: (button: Locator) => Promise<unknown>]>(
  [
    [
      '/chores',
      'give a star',
      (page) => page.locator('.is-ticks button').first(),
      (star) => expect.poll(() => star.getAttribute('aria-pressed')).toBe('true'),
    ],
    [
      '/study',
      'start the timer',
      (page) => page.locator('.dz-clock ~ .dz-actions button').first(),
      (start) => expect.poll(() => start.textContent()).toBe('وقّفي'),
    ],
    [
      '/hospital-bag',
      'pack a thing',
      (page) => page.locator('label:has([type="checkbox"])').first(),
      (label) => expect.poll(() => label.locator('input').isChecked()).toBe(true),
    ],
  ],
)('two quick taps on %s %s, and the second does not undo it', async (path, _, find, answer) => {
  const { page, context } = await visit(`/#${path}`, settled, { hasTouch: true, isMobile: true });
  const button = find(page);
  await tapTwice(page, button, () => answer(button), 200);
  await answer(button);
  await context.close();
});
