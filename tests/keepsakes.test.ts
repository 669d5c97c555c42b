import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { address, settled, visit } from './guide';

const family = {
  ...settled,
  'kirot-children-v2': JSON.stringify({
    v: 2,
    active: 'l',
    children: [
      { id: 'l', name: 'ليلى', birth: '2026-01-31' },
      { id: 'y', name: 'يوسف' },
    ],
  }),
};
const visitFamily = (path: string, options: BrowserContextOptions = {}) =>
  visit(path, family, { permissions: ['microphone'], ...options });

const button = (page: Page, name: string) => page.getByRole('button', { name });
const choose = (page: Page, name: string) => page.getByRole('group', { name: 'الطفل' }).getByText(name).click();
const memories = (page: Page) => page.locator('.dz-records audio');

async function record(page: Page): Promise<void> {
  await button(page, 'ابدأي التسجيل').click();
  await button(page, 'وقّفي واحفظي').waitFor();
  await page.waitForTimeout(1500);
}

/** How far a recording plays within a second. */
const played = (page: Page) =>
  memories(page)
    .first()
    .evaluate(async (sound: HTMLAudioElement) => {
      await sound.play();
      await new Promise((resolve) => setTimeout(resolve, 1000));
      return sound.currentTime;
    });

const openAgain = async (context: BrowserContext, path: string) => {
  const page = await context.newPage();
  await page.goto(`${address}/#${path}`);
  return page;
};

test('a laugh that is being recorded is there after the tab was closed, the child was changed or the page was left', async () => {
  const { page, context, errors } = await visitFamily('/#/voice-box');
  await record(page);
  // Longer than the seconds that a closed tab may cost
  await page.waitForTimeout(5000);
  await page.close();

  const again = await openAgain(context, '/voice-box');
  await memories(again).first().waitFor();
  expect(await played(again)).toBeGreaterThan(0.2);
  await record(again);
  await choose(again, 'يوسف');
  await again.getByText('لسه مفيش تسجيلات').waitFor();
  await record(again);
  await again.evaluate(() => {
    location.hash = '/album';
  });
  await again.locator('.dz-photos').waitFor();
  await again.goBack();
  await expect.poll(() => memories(again).count()).toBe(2);
  await choose(again, 'يوسف');
  await expect.poll(() => memories(again).count()).toBe(1);
  expect(errors).toEqual([]);
  await context.close();
});

test('a recording that finds no room waits on the page, and a deleted one can be taken back', async () => {
  const { page, context } = await visitFamily('/#/voice-box', { reducedMotion: 'reduce' });
  await button(page, 'ابدأي التسجيل').waitFor();
  await page.evaluate(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('full', 'QuotaExceededError');
    };
    Object.assign(window, { makeRoom: () => Object.assign(IDBObjectStore.prototype, { put }) });
  });
  await page.getByLabel('اسم الذكرى').fill('أول ضحكة');
  await record(page);
  await button(page, 'وقّفي واحفظي').click();
  await page.getByText('الحفظ مش شغال على الجهاز ده.').waitFor();
  expect(await page.locator('.dz-cheer').count()).toBe(0);
  const [file] = await Promise.all([page.waitForEvent('download'), button(page, 'احفظي كملف').click()]);
  expect(file.suggestedFilename()).toMatch(/^أول ضحكة .*\.webm$/);

  await page.evaluate(() => (window as unknown as { makeRoom(): void }).makeRoom());
  await button(page, 'جربي تاني').click();
  await page.getByText('اتحفظت الذكرى').waitFor();
  expect(await page.locator('.dz-confetti').count()).toBe(0);
  await button(page, 'امسحي').click();
  await button(page, 'إلغاء المسح').click();
  await memories(page).waitFor();
  await page.reload();
  await memories(page).waitFor();
  expect(await played(page)).toBeGreaterThan(0.2);
  await context.close();
});

const photoOf = async (page: Page, colour: string) => {
  const address = await page.evaluate((fill) => {
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [1600, 1200];
    const pen = canvas.getContext('2d');
    if (pen) pen.fillStyle = fill;
    pen?.fillRect(0, 0, 1600, 1200);
    return canvas.toDataURL('image/png');
  }, colour);
  return { name: 'photo.png', mimeType: 'image/png', buffer: Buffer.from(address.split(',')[1] ?? '', 'base64') };
};

test('a deleted or replaced photograph can be taken back, and the focus stays with it', async () => {
  const { page, context } = await visitFamily('/#/album');
  await page.getByLabel('صورة أول يوم').setInputFiles(await photoOf(page, '#00f'));
  const remove = button(page, 'امسحي صورة أول يوم');
  await remove.focus();
  await page.keyboard.press('Enter');
  const back = button(page, 'إلغاء المسح');
  await expect.poll(() => back.evaluate((element) => element === document.activeElement)).toBe(true);
  expect(await page.locator('.dz-photos img').count()).toBe(0);
  await page.keyboard.press('Enter');
  await expect.poll(() => remove.evaluate((element) => element === document.activeElement)).toBe(true);
  const photo = page.locator('.dz-photos img');
  const first = await photo.getAttribute('src');
  await page.getByLabel('صورة أول يوم', { exact: true }).setInputFiles(await photoOf(page, '#0f0'));
  await expect.poll(() => photo.getAttribute('src')).not.toBe(first);
  await button(page, 'إلغاء تغيير صورة أول يوم').click();
  await expect.poll(() => photo.getAttribute('src')).toBe(first);
  await page.reload();
  expect(await photo.getAttribute('src')).toBe(first);
  await context.close();
});

test('the album hangs its photos from the right, and goes with its child after a question that names it, and is never lost to a restore', async () => {
  const { page, context, errors } = await visitFamily('/#/album');
  await page.getByLabel('صورة أول يوم').setInputFiles(await photoOf(page, '#00f'));
  await page.getByText('صورة جديدة لـ ليلى').waitFor();
  expect(await page.locator('.dz-confetti').count()).toBe(1);
  // The tap that ends the celebration still reaches what lies under it.
  await button(page, 'اعملي ألبوم أول سنة').click();
  expect(await page.getByText('صورة جديدة لـ').count()).toBe(0);
  const picture = page.getByAltText('ألبوم أول سنة لـ ليلى');
  const colours = await picture.evaluate(async (image: HTMLImageElement) => {
    await image.decode();
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [image.naturalWidth, image.naturalHeight];
    const pen = canvas.getContext('2d');
    pen?.drawImage(image, 0, 0);
    return [850, 230].map((x) => Array.from(pen?.getImageData(x, 240, 1, 1).data ?? []).slice(0, 3));
  });
  expect(colours[0]?.[2]).toBeGreaterThan(240);
  expect(colours[0]?.[0]).toBeLessThan(15);
  expect(colours[1]).toEqual([243, 236, 251]);
  await page
    .getByLabel('صورة شهر 1', { exact: true })
    .setInputFiles({ ...(await photoOf(page, '#0f0')), buffer: Buffer.from('x') });
  await page.getByText('الصورة دي مش راضية تتحفظ. جربي صورة تانية.').waitFor();
  await choose(page, 'يوسف');
  await page.getByLabel('صورة أول يوم').setInputFiles(await photoOf(page, '#0f0'));
  await page.locator('.dz-photos img').waitFor();
  expect(await picture.count()).toBe(0);

  let question = '';
  page.on('dialog', (dialog) => {
    question = dialog.message();
    void dialog.accept();
  });
  await page.goto(`${address}/#/child-card`);
  await page
    .getByRole('button', { name: /^(?:امسحي|مسح|احذف)/ })
    .last()
    .click();
  await expect.poll(() => question).toContain('صور الألبوم');
  expect(question).not.toContain('التسجيلات');
  await page.goto(`${address}/#/album`);
  await page.getByAltText('صورة يوسف').waitFor();

  // An older backup comes back, or the child is entered anew under the same name.
  await page.evaluate(() => {
    localStorage.setItem('kirot-children-v2', '{"v":2,"children":[{"id":"new","name":"يوسف"}]}');
  });
  await page.reload();
  await button(page, 'ضيفيها لـ يوسف').click();
  await page.getByAltText('صورة يوسف (أول يوم)').waitFor();
  await expect.poll(() => button(page, 'ضيفيها').count()).toBe(0);
  expect(await page.evaluate(() => indexedDB.databases().then((all) => all.length))).toBe(1);
  expect(errors).toEqual([]);
  await context.close();
});
