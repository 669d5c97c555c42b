import { expect, test } from 'vitest';
import { visit } from './guide';

/** A tap where the page stands: nothing scrolls into view for it. */
const tap = async (page: Awaited<ReturnType<typeof visit>>['page'], words: string) => {
  const box = await page.getByRole('button', { name: words, exact: true }).boundingBox();
  if (box) await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
};

test('feeds and nappies are noted with one tap each as soon as the page stands', async () => {
  const { page, context } = await visit('/#/baby-log');
  const sums = page.locator('.dz-today [role=status]');
  await sums.waitFor();
  for (const words of ['ثدي', 'رضاعة صناعية', 'سجّلي تغيير حفاضة']) await tap(page, words);
  await expect.poll(() => sums.textContent()).toMatch(/رضعتين .*حفاضة واحدة/);
  await context.close();
});

test('the fever page opens with the first signs of danger in view, and with a field for the temperature', async () => {
  const { page, context } = await visit('/#/child-fever');
  const field = page.getByLabel('الحرارة', { exact: true });
  await field.waitFor();
  const bottomOf = async (locator: typeof field) => {
    const box = await locator.boundingBox();
    return (box?.y ?? 0) + (box?.height ?? 0);
  };
  await expect.poll(() => bottomOf(page.locator('.dz-callout li').nth(1))).toBeLessThan((await bottomOf(field)) - 48);
  expect(await bottomOf(field)).toBeLessThan(660);
  await context.close();
});
