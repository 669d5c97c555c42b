import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { settled, visit } from './guide';

const family = {
  ...settled,
  'kirot-children-v2': JSON.stringify({
    v: 2,
    children: [{ id: 'l', name: 'ليلى', birth: '2026-01-31', vac: { 1: '2026-02-01' } }],
  }),
};

const button = (page: Page, name: string) => page.getByRole('button', { name });

/** The size of the shown certificate, and from where to where the name reaches. */
const nameOn = (page: Page) =>
  page.locator('.dz-picture').evaluate(async (image: HTMLImageElement) => {
    await image.decode();
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [image.naturalWidth, image.naturalHeight];
    const pen = canvas.getContext('2d');
    pen?.drawImage(image, 0, 0);
    const { data = [] } = pen?.getImageData(0, 520, 1080, 200) ?? {};
    let [first, last] = [1080, 0];
    for (let at = 0; at < data.length; at += 4) {
      if (data[at] !== 194 || data[at + 1] !== 51 || data[at + 2] !== 95) continue;
      const x = (at / 4) % 1080;
      [first, last] = [Math.min(first, x), Math.max(last, x)];
    }
    return { size: [canvas.width, canvas.height], first, last };
  });

test('a name stands in the middle of its certificate, be it short, long or in two alphabets, and the picture is saved', async () => {
  const { page, context, errors } = await visit('/#/certificates', family);
  const widths: number[] = [];
  for (const name of ['مي', 'عبد الرحمن محمد عبد العزيز', 'Laila ليلى', 'Wwwwwwwwwwwwwwwwwwwwwwww']) {
    await page.getByLabel('اسم الطفل').fill(name);
    await button(page, 'اعملي الشهادة').click();
    await page.getByAltText(`شهادة إنجاز لـ ${name}`).waitFor();
    const { size, first, last } = await nameOn(page);
    expect(size).toEqual([1080, 1350]);
    expect(Math.abs(first + last - 1080), name).toBeLessThan(60);
    expect(first, name).toBeGreaterThan(100);
    widths.push(last - first);
  }
  expect(widths[1]).toBeGreaterThan(3 * (widths[0] ?? 0));
  const [file] = await Promise.all([page.waitForEvent('download'), button(page, 'شاركي / احفظي كصورة').click()]);
  expect(file.suggestedFilename()).toBe('kirot-certificate.png');
  await page.getByText('اتحفظت الصورة').waitFor();
  expect(errors).toEqual([]);
  await context.close();
});

test('the vaccinations go to the share sheet as a picture, and are printed without the page', async () => {
  const { page, context, errors } = await visit('/#/vaccine-stars', family);
  await page.evaluate(() => {
    const shared: string[] = [];
    Object.assign(navigator, {
      canShare: () => true,
      share: async ({ title, files }: ShareData) => void shared.push(`${title} ${files?.[0]?.name}`),
    });
    Object.assign(window, { shared, print: () => {} });
  });
  await button(page, 'حفظ كصورة').click();
  await page.getByText('اتبعتت لقائمة المشاركة.').waitFor();
  expect(await page.evaluate(() => (window as unknown as { shared: string[] }).shared)).toEqual([
    'شهادة تطعيمات vaccination-certificate.png',
  ]);

  // The shown picture follows the record.
  const picture = page.getByAltText('شهادة تطعيمات ليلى');
  const before = await picture.getAttribute('src');
  await button(page, 'خدوا نجمة').first().click();
  await expect.poll(() => picture.getAttribute('src')).not.toBe(before);

  await button(page, 'طباعة / PDF').click();
  await page.emulateMedia({ media: 'print' });
  await page.locator('#cert-print').waitFor();
  expect(await page.locator('#cert-print').innerText()).toContain('المسجّل: ٢ من ٨ (٢٥٪)');
  expect(await picture.isVisible()).toBe(false);
  const sheetsAfterKey = () => page.keyboard.press('Shift').then(() => page.locator('#cert-print').count());
  await expect.poll(sheetsAfterKey).toBe(0);
  expect(errors).toEqual([]);
  await context.close();
});
