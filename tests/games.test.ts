import { expect, test } from 'vitest';
import { lockedBy, openLock, returnAfterAMinute, settled, visit } from './guide';

test('a phone call costs nobody a game: it waits behind the lock, and while the page is loaded anew', async () => {
  const { page, context } = await visit('/#/games/chess', { ...settled, ...lockedBy('2468') });
  await openLock(page, '2468');
  const at = (square: string) => page.getByRole('button', { name: `خانة ${square}`, exact: true });
  await at('e2').click();
  await at('e4').click();
  await returnAfterAMinute(page);
  await openLock(page, '2468');
  await page.getByText('الدور على الأسود.').waitFor();
  expect(await at('e4').textContent()).toContain('عسكري أبيض');
  await page.reload();
  await openLock(page, '2468');
  await page.getByText('الدور على الأسود.').waitFor();
  await page.getByRole('link', { name: 'رجوع للألعاب' }).click();
  await page.locator('main a[href="#/games/chess"]').first().waitFor();
  await page.goBack();
  await page.getByText('الدور على الأبيض').waitFor();
  await context.close();
});

test('a tap on a magnet counts from the arena, and one beside the circle is answered too', async () => {
  const { page, context } = await visit('/#/games/magnetic');
  const arena = page.locator('.dz-arena');
  const { width, height } = (await arena.boundingBox()) ?? { width: 0, height: 0 };
  expect(width).toBeCloseTo(height, 0);
  const tap = (x: number, y: number) => arena.click({ position: { x: width * x, y: height * y } });
  const said = page.getByRole('status').first();
  await tap(0.7, 0.6);
  await page.getByText('ثبتت. الدور على اللاعب').waitFor();
  // At once it would be the second tap of a hurry.
  await page.waitForTimeout(600);
  await tap(0.71, 0.6);
  await page.getByText('في قطعة هنا خلاص').waitFor();
  await tap(0.03, 0.03);
  await expect.poll(() => said.textContent()).toBe('حط القطعة جوه الدايرة.');
  await context.close();
});

test('a finger that taps twice draws one tile and shows nobody the next hand, and the focus goes along with the phone', async () => {
  const { page, context } = await visit('/#/games/domino');
  const show = page.getByRole('button', { name: 'شف قطعك' });
  await show.dblclick();
  await page.getByText('قطع اللاعب ١ (٧)').waitFor();
  await page.waitForTimeout(600);
  await page.getByRole('button', { name: 'اسحب من المخزن' }).dblclick();
  await page.getByText('قطع اللاعب ١ (٨)').waitFor();
  await page.locator('.dz-hand .dz-tile').nth(3).dblclick();
  await page.getByText('خد الموبايل يا لاعب ٢').waitFor();
  expect(await page.locator('.dz-hand').count()).toBe(0);
  await page.keyboard.press('Tab');
  expect(await page.evaluate(() => document.activeElement?.textContent)).toBe('شف قطعك');
  await context.close();
});
