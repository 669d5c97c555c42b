import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { localPassword } from '../scripts/services.mjs';
import { address, lockedBy, openLock, returnAfterAMinute, settled, visit } from './guide';

const post = async (path: string, body: object) =>
  (await fetch(address + path, { method: 'POST', body: JSON.stringify(body) })).json();

const signIn = async (): Promise<string> =>
  (await post('/api/admin', { action: 'check', password: localPassword })).token;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const markup = '<img src=x onerror="alert()"> <script>alert()</script>';

/** Rests a finger on the middle of an element. */
async function pressLong(page: Page, selector: string): Promise<void> {
  const place = page.locator(selector);
  // Waits until it no longer moves.
  await place.tap({ trial: true });
  const { x, y, width, height } = (await place.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const touch = await page.context().newCDPSession(page);
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await page.waitForTimeout(900);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('the owner corrects a sentence by resting a finger on it, and everybody reads it', async () => {
  const token = await signIn();
  const { page, context } = await visit(
    '/#/extra',
    { ...settled, 'kirot-gender-v1': 'm', 'kirot-owner-v1': '1', kirot_tok: token },
    { hasTouch: true, isMobile: true },
  );
  await page.evaluate((kept) => sessionStorage.setItem('kirot_cred', JSON.stringify({ token: kept })), token);
  await page.reload();
  await page.locator('#kirot-ed').waitFor();
  // The last part of the footer: nothing moves under the finger any more.
  await button(page, 'قيّم الموقع').waitFor();
  const link = 'footer a[href="#/answers"]';
  await pressLong(page, link);
  const text = page.locator('#kirot-ed-m textarea');
  await expect.poll(() => text.inputValue()).toBe('أسئلة وردودها');
  expect(page.url()).toContain('#/extra');

  await text.fill('  ');
  await button(page, 'حفظ').tap();
  await page.getByText('النص فاضي.').waitFor();
  await text.fill('شوفي 5 ردود');
  await page.route('**/api/admin', (route) => route.abort());
  await button(page, 'حفظ').tap();
  await page.getByText('مشكلة في النت.').waitFor();
  await page.unroute('**/api/admin');
  await button(page, 'إلغاء').tap();
  await pressLong(page, link);
  await expect.poll(() => text.inputValue()).toBe('شوفي 5 ردود');
  await button(page, 'حفظ').tap();
  await page.getByText('اتحفظ، وهيظهر للكل.').waitFor();
  await expect.poll(() => page.locator(link).innerText()).toBe('شوف ٥ ردود');

  const visitor = await visit();
  await expect.poll(() => visitor.page.locator(link).innerText()).toBe('شوفي ٥ ردود');
  // A text that was put right stays so without a network.
  await visitor.page.route('**/api/overrides', (route) => route.abort());
  await visitor.page.reload();
  await expect.poll(() => visitor.page.locator(link).innerText()).toBe('شوفي ٥ ردود');
  await visitor.context.close();

  // Short presses go on as before, also right after a long one.
  await page.locator(link).tap();
  await page.waitForURL('**/#/answers');
  await pressLong(page, link);
  await expect.poll(() => text.inputValue()).toBe('شوفي 5 ردود');
  await text.fill('أسئلة وردودها');
  await button(page, 'حفظ').tap();
  await expect.poll(() => page.locator(link).innerText()).toBe('أسئلة وردودها');
  expect(await (await fetch(`${address}/api/overrides`)).json()).not.toContainEqual(
    expect.objectContaining({ o: 'أسئلة وردودها' }),
  );

  // The owner's own page is changed where it was written: the next change there would undo this one.
  const fields = { id: 0, section: 'general', title: 'صفحة المواعيد', image: '', src: '', status: 'published' };
  await post('/api/admin', { token, action: 'content_save', ...fields, body: 'على يومين' });
  const [{ id, slug }] = await (await fetch(`${address}/api/content`)).json();
  await page.evaluate((to) => {
    location.hash = to;
  }, `/o/${slug}`);
  await page.locator('article p', { hasText: 'على يومين' }).waitFor();
  await pressLong(page, 'article p:not(.dz-small)');
  await page.getByText('وبيتعدل من هناك.').waitFor();
  expect(await text.count()).toBe(0);
  await post('/api/admin', { token, action: 'content_delete', id });

  // Beside this title stands its count in brackets, and nearer to the finger.
  await page.evaluate(() => {
    location.hash = '#/herbs';
  });
  const title = 'أعشاب تانية';
  await pressLong(page, `summary:has-text("${title}")`);
  await expect.poll(() => text.inputValue()).toBe(title);
  await button(page, 'إلغاء').tap();
  await page.locator('#kirot-x').tap();
  await page.locator('.ow-strip').waitFor();
  expect(await page.locator('#kirot-ed').count()).toBe(0);
  await context.close();
});

test('a question gets its answer the next day, on the device that asked, and its markup stays text', async () => {
  const { page, context, errors } = await visit('/#/consult');
  const question = `ناقص صفحة عن النوم ${markup}`;
  const field = page.getByLabel('سؤالك');
  await field.fill(question);
  // The start page joins the way back a moment after the first page: a reload in between would open it.
  await page.waitForFunction(() => sessionStorage.getItem('kirot-hist'));
  await page.waitForTimeout(200);
  await page.reload();
  expect(await field.inputValue()).toBe(question);
  // It arrives, and the answer is lost on the way.
  await page.route('**/api/ask', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, 'ابعتي السؤال').click();
  await page.getByText('السؤال ماتبعتش.').waitFor();
  await page.unroute('**/api/ask');
  await button(page, 'ابعتي السؤال').click();
  await page.getByText('مستنية رد.').waitFor();
  expect(await page.getByText(question).count()).toBe(1);
  expect(await page.getByRole('alert').count()).toBe(0);

  const records = async (fields?: Record<string, string>) =>
    (await fetch(`${address}/admin`, fields && { method: 'POST', body: new URLSearchParams(fields) })).text();
  const hidden = (name: string, html: string) => new RegExp(`name="${name}" value="(\\w+)"`).exec(html)?.[1] ?? '';
  const token = await signIn();
  const opened = await records({ token, form: hidden('form', await records()) });
  const sent = { token, form: hidden('form', opened), id: hidden('id', opened) };
  await records({ ...sent, answer: `هتلاقيها في «جدول النوم» ${markup}` });

  await page.goto(`${address}/#/`);
  const card = page.locator('a[href="#/consult"]').filter({ hasText: 'ردود جديدة: ١' });
  await card.click();
  await page.getByText('هتلاقيها في «جدول النوم»').waitFor();
  expect(await page.locator('main img, main script').count()).toBe(0);
  await page.goto(`${address}/#/`);
  await page.getByText('ملاحظة أو اقتراح عن التطبيق نفسه.').waitFor();
  await page.waitForTimeout(300);
  expect(await page.getByText('رد جديد').count()).toBe(0);
  expect(errors.filter((error) => !error.includes('ERR_FAILED'))).toEqual([]);
  await context.close();
});

test('a question that is taken back is gone from the site, and one that is not says so', async () => {
  const { page, context } = await visit('/#/consult');
  const told: string[] = [];
  page.on('dialog', (dialog) => {
    told.push(dialog.message());
    return dialog.accept();
  });
  await page.getByLabel('سؤالك').fill('سؤال هرجع فيه');
  await button(page, 'ابعتي السؤال').click();
  await button(page, 'امسحي سؤالي').waitFor();
  await page.route('**/api/ask', (route) =>
    route.request().postDataJSON().action === 'delete'
      ? route.fulfill({ status: 500, json: { ok: false } })
      : route.continue(),
  );
  await button(page, 'امسحي سؤالي').click();
  await expect.poll(() => told.at(-1)).toContain('السؤال ما اتمسحش.');
  await page.unroute('**/api/ask');
  await button(page, 'امسحي سؤالي').click();
  await page.getByText('سؤالك اتمسح.').waitFor({ state: 'attached' });
  await button(page, 'ابعتي السؤال').waitFor();
  await page.reload();
  await button(page, 'ابعتي السؤال').waitFor();
  expect(await page.getByText('سؤال هرجع فيه').count()).toBe(0);
  await context.close();
});

test('what the owner writes joins the search, and carries no script; an announcement goes when it is put away', async () => {
  const token = await signIn();
  const admin = (fields: object) => post('/api/admin', { token, ...fields });
  const fields = { id: 0, section: 'magic', image: '', src: 'javascript:alert()', status: 'published' };
  await admin({ action: 'content_save', ...fields, title: `زعفران الجبل ${markup}`, body: markup });
  const { page, context, errors } = await visit();
  // On the site it would push every page down that another test looks at.
  await context.route('**/api/banner', (route) => route.fulfill({ json: { text: `قسم جديد ${markup}` } }));
  await page.goto(`${address}/?#/search`);
  const banner = page.getByRole('status').filter({ hasText: 'قسم جديد' });
  await banner.waitFor();
  await page.getByRole('searchbox').first().fill('زعفران الجبل');
  await page.getByRole('link', { name: 'زعفران الجبل' }).first().click();
  await page.getByRole('heading', { name: 'زعفران الجبل' }).waitFor();
  expect(await page.locator('main img, main script, main a[href^="java"]').count()).toBe(0);
  await page.getByLabel('إخفاء الإعلان').click();
  await page.reload();
  await page.getByRole('heading', { name: 'زعفران الجبل' }).waitFor();
  await page.waitForTimeout(500);
  expect(await banner.count()).toBe(0);

  // Somebody was sent a page that is newer than this visit.
  await admin({ action: 'content_save', ...fields, title: 'صفحة جديدة', body: 'نص' });
  const [{ slug }] = await (await fetch(`${address}/api/content`)).json();
  await page.evaluate((to) => {
    location.hash = to;
  }, `/o/${slug}`);
  await page.getByRole('heading', { name: 'صفحة جديدة' }).waitFor();
  expect(errors).toEqual([]);
  await context.close();
});

test('what somebody tells of an intimate page shows there alone, and no thanks tell the next reader of it', async () => {
  const { page, context } = await visit('/#/contraception');
  const go = (to: string) =>
    page.evaluate((hash) => {
      location.hash = hash;
    }, to);
  const report = page.getByLabel('إيه الخطأ اللي لقيتيه؟');
  await button(page, 'نعم').click();
  await page.getByText('رأيك وصل').waitFor();
  await button(page, 'بلّغي عن خطأ في الصفحة دي').click();
  await report.fill('الحبوب');
  await go('#/bites');
  await report.waitFor({ state: 'detached' });
  await button(page, 'بلّغي عن خطأ في الصفحة دي').click();
  expect(await report.inputValue()).toBe('');
  await go('#/contraception');
  await page.getByRole('heading', { name: 'وسائل منع الحمل', exact: true }).waitFor();
  await button(page, 'بلّغي عن خطأ في الصفحة دي').click();
  expect(await report.inputValue()).toBe('الحبوب');
  expect(await button(page, 'نعم').isVisible()).toBe(true);
  await context.close();
});

test('a message that does not arrive keeps its text, and one that does is thanked for', async () => {
  const { page, context } = await visit('/#/bites');
  await button(page, 'ابعتلنا رأيك أو سؤالك').click();
  await button(page, 'شكوى').click();
  await page.getByLabel('اكتبي رسالتك').fill('الخط صغير');
  await page.route('**/api/opinion', (route) => route.fulfill({ status: 500, body: 'gone' }));
  await button(page, 'إرسال').click();
  await page.getByText('الرسالة ماتبعتتش.').waitFor();
  expect(await page.getByLabel('اكتبي رسالتك').inputValue()).toBe('الخط صغير');
  await page.unroute('**/api/opinion');
  // Sent days later, when the app was closed meanwhile, it is still a complaint about this page.
  await page.evaluate(() => {
    sessionStorage.removeItem('kirot_draft texts');
    location.hash = '#/d/influenza';
  });
  await page.reload();
  await button(page, 'ابعتلنا رأيك أو سؤالك').click();

  // Nobody reads it from a locked phone.
  await page.evaluate((lock) => Object.assign(localStorage, lock), lockedBy('4821'));
  await returnAfterAMinute(page);
  expect(await page.getByLabel('اكتبي رسالتك').isVisible()).toBe(false);
  await openLock(page, '4821');
  await button(page, 'إرسال').click();
  await page.getByText('وصلت رسالتك لصاحب التطبيق.').waitFor();
  await page.goBack();

  // As the network of a hotel answers
  await page.route('**/api/useful', (route) => route.fulfill({ contentType: 'text/html', body: '<h1>Welcome</h1>' }));
  await button(page, 'نعم').click();
  await page.getByText('رأيك ماوصلش.').waitFor();
  await page.unroute('**/api/useful');
  await button(page, 'نعم').click();
  await page.getByText('رأيك وصل').waitFor();

  // Sent later from another page, a report is still about the page on which it was written.
  await button(page, 'بلّغي عن خطأ في الصفحة دي').click();
  await page.getByLabel('إيه الخطأ اللي لقيتيه؟').fill('الرقم غلط');
  await page.evaluate(() => {
    location.hash = '#/d/influenza';
  });
  await page.waitForTimeout(300);
  await button(page, 'إرسال البلاغ').click();
  await page.getByText('وصلنا بلاغك').waitFor();
  await page.goBack();

  await button(page, 'قيّمي الموقع').click();
  expect(await button(page, 'ابعتي التقييم').isDisabled()).toBe(true);
  await page.getByRole('radio', { name: '4 من ٥' }).check();
  await button(page, 'ابعتي التقييم').click();
  await page.getByText('وصل تقييمك.').waitFor();
  const { opinions, ratings, reports } = await post('/api/admin', { token: await signIn() });
  expect(reports[0]).toMatchObject({ text: 'الرقم غلط', page: '/bites' });
  expect(opinions[0]).toMatchObject({ kind: 'شكوى', text: 'الخط صغير', page: '/bites' });
  expect(ratings[0]).toMatchObject({ stars: 4, comment: '', page: '/bites' });
  await context.close();
});

test('without a package on the site the page says so; with one it is saved', async () => {
  const { page, context } = await visit('/#/get', {});
  await page.getByText('مش قادرين نوصل لملف أندرويد دلوقتي.').waitFor();
  await page.route('**/apk/*.apk', (route) =>
    route.fulfill({ contentType: 'application/vnd.android.package-archive', body: 'PK' }),
  );
  await page.reload();
  const link = page.getByRole('link', { name: 'حمّلي التطبيق (APK)' });
  const [file] = await Promise.all([page.waitForEvent('download'), link.click()]);
  expect(file.suggestedFilename()).toBe('kirot-health-latest.apk');
  await context.close();
});
