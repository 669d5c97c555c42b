import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { visit } from './guide';

/** What has the focus, and how far from the top of the screen. */
const focused = (page: Page) =>
  page.evaluate(() => {
    const { activeElement: element } = document;
    return { text: element?.textContent, top: Math.round(element?.getBoundingClientRect().top ?? 0) };
  });

const said = (page: Page, text: string) =>
  page.locator('[role=status]', { hasText: text }).waitFor({ state: 'attached' });

async function followAndReturn(page: Page) {
  const link = await focused(page);
  const path = await page.evaluate(() => location.hash);
  await page.keyboard.press('Enter');
  await page.waitForFunction((path) => location.hash !== path, path);
  await page.locator('main h1').waitFor();
  await page.goBack();
  await expect.poll(async () => (await focused(page)).text).toBe(link.text);
  await expect.poll(async () => Math.abs((await focused(page)).top - link.top)).toBeLessThan(3);
  await page.keyboard.press('Tab');
  // On to the next one, not to the top of the page.
  expect((await focused(page)).text).not.toBe(link.text);
  await page.keyboard.press('Shift+Tab');
  expect((await focused(page)).text).toBe(link.text);
}

test('a search says how many pages it found, and Back finds the words, the place and the focus', async () => {
  const { page, context } = await visit('/#/search');
  const field = page.getByRole('searchbox');
  await field.fill('صداع');
  await said(page, 'لقينا');
  expect(await page.getByText('مفيش نتيجة').count()).toBe(0);
  await page.keyboard.press('Enter');
  const isOnFirst = () => page.evaluate(() => document.activeElement === document.querySelector('.dz-found a'));
  await expect.poll(isOnFirst).toBe(true);
  for (let link = 1; link < 6; link++) await page.keyboard.press('Tab');
  await followAndReturn(page);
  expect(await field.inputValue()).toBe('صداع');

  // The phone's next reader comes by the bar.
  const bar = page.locator('.dz-bnav');
  await bar.getByText('الدليل').click();
  await page.waitForFunction(() => location.hash === '#/home');
  await bar.getByText('بحث').click();
  await page.waitForFunction(() => location.hash === '#/search');
  expect(await field.inputValue()).toBe('');
  await context.close();
});

test('the best answer of a search is shown to its end, where it says who must not wait', async () => {
  const { page, context } = await visit('/#/home');
  await page.getByRole('searchbox').fill('صداع');
  const answer = page.locator('.dz-found .dz-sub', { hasText: 'الإسعاف' }).first();
  await answer.waitFor();
  const seen = await answer.evaluate((line) => ({
    isBest: line === document.querySelector('.dz-found .dz-sub'),
    hidden: line.scrollHeight - line.clientHeight,
  }));
  expect(seen).toEqual({ isBest: true, hidden: 0 });
  await context.close();
});

test('a list that is drawn after its page is found as it was left', async () => {
  const { page, context } = await visit('/#/adults');
  await page.getByRole('button', { name: 'باطنة' }).click();
  await page.locator('main a[href^="#/d/"]').nth(12).focus();
  await followAndReturn(page);
  await context.close();
});

test('each page that is opened says its name, the first one does not', async () => {
  const { page, context } = await visit('/#/privacy');
  const names = page.locator('.dz-page > [role=status]');
  await page.locator('main h1').waitFor();
  expect(await names.textContent()).toBe('');
  await page.getByRole('link', { name: 'طوارئ', exact: true }).click();
  await expect.poll(() => names.textContent()).toBe('الطوارئ');
  await context.close();
});

test('whoever presses a button that goes with its card is not sent back to the top of the page', async () => {
  const { page, context } = await visit('/#/privacy');
  // What looks after the focus comes a moment after the page.
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => /assets\/start-/.test(name)),
  );
  await page.waitForTimeout(500);
  await page.locator('main').evaluate((main) => {
    main.insertAdjacentHTML('beforeend', '<section id="room"><p><button type="button">تمام</button></p></section>');
    const button = main.querySelector('#room button');
    button?.addEventListener('click', () => button.parentElement?.remove());
  });
  await page.locator('#room button').press('Enter');
  await expect.poll(() => page.evaluate(() => document.activeElement?.id)).toBe('room');

  // One that is off while it works has the focus again.
  await page.locator('#room').evaluate((room) => {
    room.innerHTML = '<button type="button" id="busy">تمام</button>';
    const button = room.querySelector('button') as HTMLButtonElement;
    button.addEventListener('click', () => {
      button.disabled = true;
      setTimeout(() => (button.disabled = false), 100);
    });
  });
  await page.locator('#busy').press('Enter');
  await expect.poll(() => page.evaluate(() => document.activeElement === document.body)).toBe(true);
  await expect.poll(() => page.evaluate(() => document.activeElement?.id)).toBe('busy');
  await context.close();
});
