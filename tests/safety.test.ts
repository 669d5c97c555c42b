import { json } from 'node:stream/consumers';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { address, lockedBy, openLock, returnAfterAMinute, settled, visit } from './guide';

const story = 'السكر عالي من زمان. '.repeat(3000);

/** A household of six, with much to tell. */
const household = {
  ...settled,
  'kirot-adults-v2': JSON.stringify({
    v: 2,
    adults: ['سعاد', 'محمد', 'الحاجة فاطمة'].map((name, at) => ({
      id: `a${at}`,
      name,
      labs: [{ id: 'l', date: '2026-05-01', name: 'صورة دم', result: story }],
    })),
    active: 'a0',
  }),
  'kirot-children-v2': JSON.stringify({
    v: 2,
    children: ['ليلى', 'عمر', 'يوسف'].map((name, at) => ({
      id: `c${at}`,
      name,
      birth: '2025-02-28',
      vac: { 1: '2025-03-01' },
    })),
    active: 'c1',
  }),
  'kirot-ptools-v1': JSON.stringify({ a2: { meds: [{ id: 'pill', name: 'ضغط', rt: '08:00' }] } }),
  'kirot-favs-v1': '[{"to":"/d/asthma","label":"الربو"}]',
};

const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }));

/** Takes the backup as a person does who copies it by hand. */
async function backupOf(page: Page): Promise<string> {
  await page.goto(`${address}/#/safety`);
  await page.getByRole('button', { name: 'اعرضي النص' }).click();
  return page.getByLabel('نص النسخة', { exact: true }).inputValue();
}

async function restore(page: Page, backup: string): Promise<void> {
  await page.goto(`${address}/#/safety`);
  await page.getByLabel('أو الصقي نص النسخة').fill(backup);
  await page.getByRole('button', { name: 'اقرأي النص' }).click();
  await page.getByText('(نسخة بتاريخ').waitFor();
  page.once('dialog', (dialog) => dialog.accept());
  await page.getByRole('button', { name: 'استرجعي', exact: true }).click();
}

test('a household is backed up, and comes back whole and ringing on another device', async () => {
  const first = await visit('/', household);
  const backup = await backupOf(first.page);
  await first.context.close();

  const second = await visit('/');
  // A phone that rings only after it was asked
  await second.context.addInitScript(() => {
    const rings: string[] = [];
    Object.assign(window, {
      rings,
      KirotNative: {
        schedule: (_: number, __: number, title: string) => sessionStorage.getItem('asked') && rings.push(title),
        notifyPermission: () => sessionStorage.setItem('asked', 'yes'),
      },
    });
  });
  await second.page.reload();
  await Promise.all([second.page.waitForEvent('load'), restore(second.page, backup)]);
  const after = await stored(second.page);
  const data = JSON.parse(backup).data as Record<string, string>;
  expect(Object.keys(data).length).toBeGreaterThan(3);
  for (const key of ['kirot-adults-v2', 'kirot-children-v2', 'kirot-favs-v1']) expect(after[key]).toBe(data[key]);
  const rings = () => second.page.evaluate(() => (window as unknown as { rings: string[] }).rings);
  await expect.poll(rings).toContain('وقت الدوا قرّب: الحاجة فاطمة');
  await second.context.close();
});

test('a device that refuses one part of a backup keeps everything that was there', async () => {
  const first = await visit('/', household);
  const backup = await backupOf(first.page);
  await first.context.close();

  const { page, context } = await visit('/', { ...settled, 'kirot-favs-v1': '[{"to":"/bp","label":"الضغط"}]' });
  await page.evaluate(() => {
    const keep = Storage.prototype.setItem;
    Storage.prototype.setItem = function (key, text) {
      if (text.length > 50_000) throw new DOMException('full', 'QuotaExceededError');
      keep.call(this, key, text);
    };
  });
  await page.evaluate(() => {
    location.hash = '/safety';
  });
  await page.getByLabel('أو الصقي نص النسخة').fill(backup);
  await page.getByRole('button', { name: 'اقرأي النص' }).click();
  page.once('dialog', (dialog) => dialog.accept());
  await page.getByRole('button', { name: 'استرجعي', exact: true }).click();
  await page.getByText('بياناتك القديمة فضلت زي ما هي').waitFor();
  expect((await stored(page))['kirot-favs-v1']).toContain('/bp');
  await context.close();
});

test('the file holds what another tab has changed, and a damaged record of a backup replaces nothing', async () => {
  const { page, context } = await visit('/#/safety', household, { permissions: ['notifications'] });
  await page.getByRole('button', { name: 'اعرضي النص' }).click();
  const other = await context.newPage();
  await other.goto(address);
  await other.evaluate(() => localStorage.setItem('kirot-favs-v1', '[{"to":"/bp","label":"الضغط"}]'));
  const [file] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: 'احفظي كملف' }).click(),
  ]);
  const backup = (await json(await file.createReadStream())) as { data: Record<string, string> };
  expect(backup.data['kirot-favs-v1']).toContain('/bp');

  backup.data['kirot-adults-v2'] = household['kirot-adults-v2'].replace('"adults"', '"adalts"');
  backup.data['kirot-favs-v1'] = '[]';
  await Promise.all([page.waitForEvent('load'), restore(page, JSON.stringify(backup))]);
  await page.getByText('بياناتك رجعت من النسخة').waitFor();
  const after = await stored(page);
  expect([after['kirot-adults-v2'], after['kirot-favs-v1']]).toEqual([household['kirot-adults-v2'], '[]']);
  // The app has started: what was there before is not needed any more.
  await expect
    .poll(async () => Object.keys(await stored(page)).filter((key) => /^kirot_.*restore/.test(key)))
    .toEqual([]);
  await context.close();
});

test('a restore that is pressed twice happens once', async () => {
  const { page, context } = await visit('/#/safety', household);
  const backup = await backupOf(page);
  let questions = 0;
  page.on('dialog', () => {
    questions += 1;
  });
  const again = page.waitForEvent('load');
  await restore(page, backup);
  await page.getByRole('button', { name: 'استرجعي', exact: true }).evaluate((button: HTMLElement) => button.click());
  await again;
  await page.getByText('بياناتك رجعت من النسخة').waitFor();
  expect(questions).toBe(1);
  await context.close();
});

test('an app that does not start with a restored backup comes back with the records from before', async () => {
  const { page, context } = await visit('/', {
    ...settled,
    'kirot-adults-v2': '{"adults":[]}',
    'kirot_before-restore': JSON.stringify([['kirot-adults-v2', household['kirot-adults-v2']]]),
    'kirot_restore-starts': '2',
  });
  await page.getByText('فرجعنا بياناتك اللي كانت قبلها').waitFor();
  expect((await stored(page))['kirot-adults-v2']).toBe(household['kirot-adults-v2']);
  await context.close();
});

test('whoever turns the large letters off by a slip still has the switch under the finger', async () => {
  const { page, context } = await visit('/#/safety', { ...settled, 'kirot-large-text': '1' });
  const button = page.getByRole('button', { name: 'الخط الكبير' });
  await button.evaluate((element) => element.scrollIntoView());
  for (const pressed of ['false', 'true']) {
    const before = (await button.boundingBox())?.y;
    await button.click();
    expect([await button.getAttribute('aria-pressed'), (await button.boundingBox())?.y]).toEqual([
      pressed,
      expect.closeTo(before ?? 0, -1),
    ]);
  }
  await context.close();
});

test('the lock hides everything personal, slows guessing down, and survives a reload', async () => {
  const { page, context } = await visit('/#/safety', household);
  await page.getByLabel('رقم سري جديد').fill('٤a821');
  await page.getByLabel('أعيدي الرقم').fill('4821');
  await page.getByRole('button', { name: 'فعّلي القفل' }).click();
  await page.getByText('اتفعّل القفل').waitFor();
  await page.reload();

  const pin = page.getByLabel('الرقم السري');
  const open = page.getByRole('button', { name: 'فتح' });
  const guess = async (text: string, answer: RegExp) => {
    await pin.fill(text);
    await open.click();
    await page.getByText(answer).waitFor();
    // The field is cleared when the answer is there.
    if (!answer.source.includes('جرب')) await expect.poll(() => pin.inputValue()).toBe('');
  };
  await pin.waitFor();
  for (const name of ['سعاد', 'ليلى']) expect(await page.content()).not.toContain(name);
  for (let at = 0; at < 4; at++) await guess(`000${at}`, /الرقم غلط$/);
  await guess('0004', /استني/);
  await page.reload();
  await guess('4821', /استني .* وجربي تاني/);

  // The emergency pages open, with nothing of the household around them.
  await page.goto(`${address}/#/first-aid`);
  await page.locator('main .dz-call').waitFor();
  expect(await page.locator('.dz-fav').count()).toBe(0);

  // The wait is over.
  await page.evaluate(() => localStorage.setItem('kirot-lock-fails', '{"n":5,"until":0}'));
  await page.goto(`${address}/#/safety`);
  await pin.fill('4821');
  await pin.press('Enter');

  // The form that removes the lock is no way around it.
  const remove = page.getByRole('button', { name: 'شيلي القفل' });
  for (let at = 0; at < 5; at++) {
    await page.getByLabel('الرقم الحالي').fill(`000${at}`);
    await remove.click();
    await page.getByText(at < 4 ? /^الرقم الحالي غلط$/ : /غلط. استني/).waitFor();
    await expect.poll(() => remove.isEnabled()).toBe(true);
  }
  await page.getByLabel('الرقم الحالي').fill('4821');
  await remove.click();
  await page.getByText(/استني .* وجربي تاني/).waitFor();
  expect(await stored(page)).toHaveProperty('kirot-lock-v1');
  await context.close();
});

test('above the lock screen the browser names no intimate page, and whoever opens the lock is there again', async () => {
  const { page, context } = await visit('/#/contraception');
  const heading = page.getByRole('heading', { name: 'وسائل منع الحمل', exact: true });
  await heading.waitFor();
  await page.evaluate((lock) => Object.assign(localStorage, lock), lockedBy('4821'));
  await returnAfterAMinute(page);
  expect(new URL(page.url()).hash).toBe('#/');
  await openLock(page, '4821');
  await heading.waitFor();
  expect(new URL(page.url()).hash).toBe('#/contraception');
  await context.close();
});

test('a forgotten PIN ends in a clean device, also with the app open in another tab', async () => {
  const { page, context } = await visit('/', {
    ...household,
    'kirot-lock-v1': '{"s":"00","h":"00"}',
    kirot_tok: 'owner',
    'owner-stash': '{}',
  });
  const other = await context.newPage();
  await other.goto(`${address}/#/first-aid`);
  await other.evaluate(
    () =>
      new Promise((resolve) => {
        indexedDB.open('kirot-media-v1').onsuccess = resolve;
      }),
  );
  await page.evaluate(() => {
    const setCard = async (card: object) => localStorage.setItem('widget', Object.values(card).join(''));
    Object.assign(window, { KirotShell: { Plugins: { KirotCard: { setCard } } } });
  });
  await page.getByRole('button', { name: 'نسيتي الرقم' }).click();
  await page.getByRole('button', { name: 'امسحي كل البيانات' }).click();
  // A second question, whose answer waits until nobody taps on by chance.
  const wipe = page.getByRole('button', { name: 'آه، امسحي كل حاجة' });
  expect(await wipe.isDisabled()).toBe(true);
  await Promise.all([page.waitForEvent('load'), wipe.click()]);
  await page.getByRole('button', { name: 'ادخل من غير تسجيل' }).waitFor();
  await other.getByRole('button', { name: 'ادخل من غير تسجيل' }).waitFor();
  // Not the household's: the move of old cards, and the owner's pages and texts, which the site sends anew.
  const { 'kirot-migrated-v2': _moved, 'kirot-content-v1': _pages, kirot_texts: _texts, ...left } = await stored(page);
  expect(left).toEqual({ widget: '' });
  expect(await page.evaluate(() => indexedDB.databases())).toEqual([]);
  await context.close();
});

test('whoever changes phones is told what no file takes along, saves it first, and leaves an empty phone', async () => {
  const old = await visit('/#/album', household);
  const buffer = Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGNgAAAAAgABSK+kcQAAAABJRU5ErkJggg==',
    'base64',
  );
  await old.page.getByLabel('صورة أول يوم').setInputFiles({ name: 'a.png', mimeType: 'image/png', buffer });
  await old.page.getByAltText(/أول يوم/).waitFor();
  const photo = old.page.waitForEvent('download');
  await old.page.getByRole('button', { name: 'احفظي كل الصور كملفات (١)' }).click();
  expect((await photo).suggestedFilename()).toBe('عمر أول يوم.jpg');
  await old.page.goto(`${address}/#/my-files`);
  const link = old.page.getByRole('link', { name: 'صور الألبوم (١)' });
  expect(await link.getAttribute('href')).toBe('#/album');
  const download = old.page.waitForEvent('download');
  await old.page.getByRole('button', { name: 'تنزيل ملف كل الملفات' }).click();
  const file = Buffer.from(JSON.stringify(await json(await (await download).createReadStream())));
  await old.page.getByText('ما عدا صور الألبوم (١)').waitFor();

  // Asked whether the list that is there shall grow, the browser of the test says no.
  const next = await visit('/#/my-files', { ...settled, 'kirot-favs-v1': '[{"to":"/bp","label":"الضغط"}]' });
  await next.page
    .getByLabel('استرجاع من ملف')
    .setInputFiles({ name: 'all.json', mimeType: 'application/json', buffer: file });
  await next.page
    .locator('.dz-toast', { hasText: /بياناتك رجعت من النسخة، ما عدا: تسجيلات ما اتضافتش \(١\)، صور الألبوم/ })
    .waitFor();
  expect((await stored(next.page))['kirot-ptools-v1']).toBe(household['kirot-ptools-v1']);
  await next.context.close();

  await old.page.goto(`${address}/#/privacy`);
  await old.page.getByRole('button', { name: 'امسحي بياناتي' }).click();
  await old.page.getByRole('alertdialog').getByRole('link', { name: 'صور الألبوم (١)' }).waitFor();
  await old.page.getByRole('link', { name: 'احفظي نسخة الأول' }).click();
  await old.page.getByRole('button', { name: 'احفظي كملف' }).waitFor();
  await old.page.getByRole('button', { name: 'امسحي بياناتي' }).click();
  await old.page.getByRole('button', { name: 'امسحي كل البيانات' }).click();
  await old.page.getByRole('button', { name: 'آه، امسحي كل حاجة' }).click();
  await old.page.getByText('بياناتك اتمسحت').waitFor();
  expect(Object.keys(await stored(old.page))).not.toContain('kirot-adults-v2');
  await old.context.close();
});

test('a record that does not open is told, kept, and goes only when its owner says so', async () => {
  const half = '{"a0":{"docs":[{"id":"x","da';
  const { page, context } = await visit('/', { ...settled, 'kirot-family-v1': half });
  const notice = page.locator('aside', { hasText: 'فيه سجل مش بيفتح' });
  await notice.waitFor();
  expect((await stored(page))['kirot-family-v1']).toBe(half);
  page.once('dialog', (dialog) => dialog.accept());
  await notice.getByRole('button', { name: 'امسحيه من الجهاز' }).click();
  await notice.waitFor({ state: 'detached' });
  await context.close();
});
