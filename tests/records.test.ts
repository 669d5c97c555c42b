import { buffer } from 'node:stream/consumers';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { address, facesStand, visit } from './guide';

const household = {
  'kirot-gender-v1': 'f',
  'kirot-reg-v1': '{"skip":true}',
  'kirot-children-v2': JSON.stringify({ v: 2, children: [{ id: 'c', name: 'يوسف' }] }),
};

/** The file that a button saves. */
async function saved(page: Page, button: string): Promise<Buffer> {
  const [file] = await Promise.all([page.waitForEvent('download'), page.getByRole('button', { name: button }).click()]);
  return buffer(await file.createReadStream());
}

test('a photo and a PDF are kept and open again, and what finds no room waits with its words', async () => {
  const { page, context, errors } = await visit('/#/family', household);
  // Not every browser that runs the tests can show a PDF itself.
  await page.evaluate(() => Object.defineProperty(navigator, 'pdfViewerEnabled', { value: true }));
  const photo = await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    // Half of it is transparent, as a scan may be.
    [canvas.width, canvas.height] = [3000, 1500];
    canvas.getContext('2d')?.fillRect(0, 0, 1500, 1500);
    return canvas.toDataURL('image/png').split(',')[1] ?? '';
  });
  const files = page.locator('input[type=file]');
  const status = page.locator('.dz-card > .dz-status');
  const picture = { name: 'صورة.png', mimeType: 'image/png', buffer: Buffer.from(photo, 'base64') };
  const paper = { name: 'روشتة.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };
  const letter = { name: 'جواب.docx', mimeType: 'application/msword', buffer: Buffer.from('x') };
  await files.setInputFiles([picture, paper, letter]);
  await expect.poll(() => status.last().textContent()).toMatch(/مش عارفين نقرا الملف ده.*اتحفظ ملفين/);

  const view = page.getByRole('button', { name: 'عرض' });
  await view.first().click();
  const shown = await page.locator('dialog img').evaluate(async (image: HTMLImageElement) => {
    await image.decode();
    const canvas = document.createElement('canvas');
    const context = canvas.getContext('2d');
    context?.drawImage(image, -1100, -100);
    return [image.naturalWidth, image.naturalHeight, context?.getImageData(0, 0, 1, 1).data[0]];
  });
  expect(shown).toEqual([1200, 600, 255]);
  await page.keyboard.press('Escape');
  await view.nth(1).click();
  // The site's own headers let it stand there.
  await expect.poll(() => page.locator('dialog iframe').getAttribute('src')).toMatch(/^blob:/);
  await page.keyboard.press('Escape');

  await page.evaluate(() => {
    for (let size = 2_000_000; size > 100; ) {
      try {
        localStorage.setItem(`filler${size}${Math.random()}`, 'x'.repeat(size));
      } catch {
        size = Math.floor(size / 2);
      }
    }
  });
  await page.getByLabel('اسم المستند (اختياري)').fill('أشعة صدر');
  await files.setInputFiles([picture]);
  await expect.poll(() => status.last().textContent()).toContain('لسه ما اتحفظش ملف واحد');
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (key.startsWith('filler')) localStorage.removeItem(key);
    location.hash = '/log';
  });
  await page.getByLabel('الرقم الكبير').waitFor();
  await page.goBack();
  await page.getByRole('button', { name: 'احفظي تاني' }).click();
  await expect.poll(() => page.locator('main').textContent()).toContain('أشعة صدر');
  expect(errors).toEqual([]);
  await context.close();
});

test('a photographed sheet stands beside the records, and a backup file brings it to an empty phone', async () => {
  const { page, context, errors } = await visit('/#/family', household);
  const sheet = await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [900, 1200];
    canvas.getContext('2d')?.fillText('Hb 11.2', 300, 300);
    return canvas.toDataURL('image/png').split(',')[1] ?? '';
  });
  const picture = { name: 'تحليل.png', mimeType: 'image/png', buffer: Buffer.from(sheet, 'base64') };
  await page.locator('input[type=file]').setInputFiles([picture]);
  const seesSheet = async () => {
    await page.getByRole('button', { name: 'عرض' }).click();
    const width = await page.locator('dialog img').evaluate(async (image: HTMLImageElement) => {
      await image.decode();
      return image.naturalWidth;
    });
    expect(width).toBe(900);
    await page.keyboard.press('Escape');
  };
  await seesSheet();
  await expect.poll(() => page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('base64');
  await page.reload();
  await seesSheet();

  await page.goto(`${address}/#/safety`);
  const backup = { name: 'backup.json', mimeType: 'application/json', buffer: await saved(page, 'احفظي كملف') };
  await page.evaluate(async () => {
    const { 'kirot-reg-v1': gate = '', 'kirot-gender-v1': gender = '' } = { ...localStorage };
    localStorage.clear();
    Object.assign(localStorage, { 'kirot-reg-v1': gate, 'kirot-gender-v1': gender });
    for (const { name = '' } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
  });
  await page.reload();
  page.on('dialog', (question) => question.accept());
  const restore = async () => {
    await page.getByLabel('ملف النسخة').setInputFiles(backup);
    await page.getByText('وفي النسخة كمان الأوراق المتصورة').waitFor();
    await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'استرجعي', exact: true }).click()]);
  };
  // A phone that takes no papers takes the records, and the papers another time.
  await page.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('full', 'QuotaExceededError');
    };
  });
  await restore();
  await page.goto(`${address}/#/family`);
  await page.getByRole('button', { name: 'عرض' }).click();
  await page.locator('dialog').getByText('الورقة دي مش على الجهاز ده').waitFor();
  await page.goto(`${address}/#/safety`);
  await restore();
  await page.goto(`${address}/#/family`);
  await seesSheet();
  expect(errors).toEqual([]);
  await context.close();
});

test('whoever wants to add somebody arrives at the button that does it', async () => {
  const { page, context } = await visit('/#/family', household);
  await page.getByRole('link', { name: 'فرد جديد' }).click();
  const add = page.getByRole('button', { name: '+ شخص جديد' });
  await add.waitFor();
  await expect.poll(() => add.evaluate((button) => document.activeElement === button)).toBe(true);
  const { y = -1 } = (await add.boundingBox()) ?? {};
  expect(y).toBeGreaterThanOrEqual(0);
  expect(y).toBeLessThan(500);
  await context.close();
});

test('the emergency card leaves as a picture with its code, which grows with a long list', async () => {
  const sizes: number[][] = [];
  for (const allergies of ['البنسلين', 'البنسلين، السلفا، الأسبرين، الفول السوداني، وكل المسكنات القوية']) {
    const { page, context, errors } = await visit('/#/adult-card?at=card', {
      ...household,
      'kirot-adults-v2': JSON.stringify({ v: 2, adults: [{ id: 'a', name: 'بابا', blood: 'O+', allergies }] }),
    });
    await page.getByRole('button', { name: 'اعرضي QR' }).click();
    await page.locator('.ec-code svg').waitFor();
    const picture = (await saved(page, 'حفظ كصورة')).toString('base64');
    sizes.push(
      await page.evaluate(async (data) => {
        const image = new Image();
        image.src = `data:image/png;base64,${data}`;
        await image.decode();
        const canvas = document.createElement('canvas');
        [canvas.width, canvas.height] = [348, 348];
        const context = canvas.getContext('2d');
        context?.drawImage(image, -40, -152);
        const colours = context?.getImageData(0, 0, 348, 348).data.filter((_, at) => at % 4 === 0) ?? [];
        // A code is about half black.
        return [
          image.width,
          image.height,
          Math.round((2 * colours.filter((red) => red < 128).length) / colours.length),
        ];
      }, picture),
    );
    expect(errors).toEqual([]);
    await context.close();
  }
  expect(sizes[0]).toEqual([900, 1034, 1]);
  expect(sizes[1]?.[1]).toBeGreaterThan(1034);
});

test('a medicine that was marked on the start page and a pressure are both in the report for the doctor', async () => {
  const medicines = ['دوا الضغط', 'أسبرين', 'دوا السكر'].map((name, id) => ({ id, name, times: ['08:00'] }));
  const stored = { ...household, 'kirot-children-v2': '', 'kirot-meds-v1': JSON.stringify(medicines) };
  const { page, context } = await visit('/');
  await page.clock.install({ time: new Date('2027-01-14T08:10:00+02:00') });
  await page.evaluate((entries) => {
    for (const [key, text] of entries) localStorage.setItem(key, text);
  }, Object.entries(stored));
  await page.reload();
  await page.getByRole('listitem').filter({ hasText: 'دوا الضغط' }).getByRole('button', { name: 'اتاخدت' }).click();
  await page.goto(`${address}/#/log`);
  await page.getByLabel('الرقم الكبير').fill('150');
  await page.getByLabel('الرقم الصغير').fill('90');
  await page.getByRole('button', { name: /^سجّلي?$/ }).click();
  await page.goto(`${address}/#/report`);
  await page.getByText('دوا الضغط: متسجل إنه اتاخد مرة واحدة في آخر ٧ أيام').waitFor();
  await page.getByText('١٥٠ على ٩٠').first().waitFor();
  await context.close();
});

test('a child’s sheet for the doctor has the allergies and a line for each symptom, and the page stays as it was', async () => {
  const { page, context } = await visit('/#/child-card?at=visit', {
    ...household,
    'kirot-children-v2': '{"v":2,"children":[{"id":"c","name":"يوسف","allergies":"البنسلين"}]}',
    'kirot-ptools-v1': '{"c":{"vSymptoms":"سخونية\\nكحة"}}',
  });
  await page.evaluate(() => {
    window.print = () => {};
  });
  await page.getByRole('button', { name: 'طباعة أو حفظ PDF' }).click();
  await facesStand(page);
  const place = () =>
    page.evaluate(() => [Math.round(scrollY), ...Array.from(document.querySelectorAll('details'), ({ open }) => open)]);
  const before = await place();
  expect(before[0]).toBeGreaterThan(0);
  await page.pdf();
  expect(await place()).toEqual(before);
  await page.emulateMedia({ media: 'print' });
  expect(await page.innerText('body')).toMatch(/حساسية: البنسلين.*سخونية\nكحة/s);
  await context.close();
});
