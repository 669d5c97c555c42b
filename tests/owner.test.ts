import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { localPassword } from '../scripts/services.mjs';
import { address, lockedBy, openLock, settled, visit } from './guide';

async function signIn(page: Page) {
  await page.getByLabel('كلمة السر').fill(localPassword);
  await page.keyboard.press('Enter');
  await page.getByText('كل اللي الناس بتبعته').waitFor();
}

const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** The preview empties the session, so what the device holds is written once and by hand. */
async function ownerVisit(device: Record<string, string> = {}) {
  const visited = await visit('/#/owner', {});
  await visited.page.evaluate((entries) => Object.assign(localStorage, entries), { ...settled, ...device });
  await visited.page.reload();
  return visited;
}

test('a page that the site refuses, or does not answer, keeps its text and comes there once', async () => {
  const { page, context } = await ownerVisit();
  await signIn(page);
  const title = `العناية بالبشرة ${Date.now()}`;
  await button(page, 'إضافة محتوى جديد').click();
  await page.getByLabel('العنوان').fill(title);
  await page.getByLabel('النص', { exact: true }).fill('فقرة أولى');
  await page.getByLabel('صورة').fill('//example.org/x.png');
  await button(page, 'حفظ').click();
  await page.getByText('لينك الصورة لازم يبدأ').waitFor();
  await page.reload();
  await page.getByLabel('صورة').fill('/icon-192.png ');

  // The site has kept it, and its answer was lost.
  await page.route('**/api/admin', async (route) => {
    if (route.request().postDataJSON().action !== 'content_save') return route.continue();
    await route.fetch();
    await route.abort();
  });
  await button(page, 'حفظ').click();
  await page.getByText('مشكلة في النت. جرب تاني.').waitFor();
  await page.unroute('**/api/admin');

  // The sign-in ends meanwhile.
  const token = (await stored(page)).kirot_tok;
  await page.evaluate(() => localStorage.setItem('kirot_tok', 'old'));
  await button(page, 'حفظ').click();
  await page.getByLabel('كلمة السر').waitFor();
  await page.evaluate((kept) => localStorage.setItem('kirot_tok', kept ?? ''), token);
  await signIn(page);
  expect(await page.getByLabel('النص', { exact: true }).inputValue()).toBe('فقرة أولى');
  await button(page, 'حفظ').click();
  await page.getByText('الصفحة اتحفظت.').waitFor();
  const pages: { title: string }[] = await (await fetch(`${address}/api/content`)).json();
  expect(pages.filter((page) => page.title === title)).toMatchObject([{ body: 'فقرة أولى', image: '/icon-192.png' }]);
  await page.locator('li', { hasText: title }).getByRole('link', { name: 'عرض' }).first().click();
  await page.getByRole('heading', { name: title.slice(0, 10) }).waitFor();
  await context.close();
});

test('a slow answer takes no other text with it, and no word of a stranger pushes a button away', async () => {
  const send = (path: string, body: object) => fetch(address + path, { method: 'POST', body: JSON.stringify(body) });
  await send('/api/noresult', { q: 'x'.repeat(120) });
  const { page, context } = await ownerVisit();
  await signIn(page);
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(360);

  page.on('dialog', (dialog) => dialog.accept());
  const write = async (title: string) => {
    await button(page, 'إضافة محتوى جديد').click();
    await page.getByLabel('العنوان').fill(title);
    await page.getByLabel('النص', { exact: true }).fill('فقرة');
  };
  const [first, second] = [`أول ${Date.now()}`, `تاني ${Date.now()}`];
  await write(first);
  await button(page, 'حفظ').click();
  await page.getByText('الصفحة اتحفظت.').waitFor();
  await write(second);
  let answer = () => {};
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/api/admin', async (route) => {
    if (route.request().postDataJSON().action === 'content_save') await held;
    await route.continue();
  });
  await button(page, 'حفظ').dblclick();
  await page.locator('#content li', { hasText: first }).getByRole('button', { name: 'تعديل' }).click();
  await page.getByLabel('النص', { exact: true }).fill('ألفين حرف');
  answer();
  await page.locator('#content li', { hasText: second }).getByRole('button', { name: 'تعديل' }).waitFor();
  expect(await page.getByLabel('النص', { exact: true }).inputValue()).toBe('ألفين حرف');
  const pages: { title: string }[] = await (await fetch(`${address}/api/content`)).json();
  expect(pages.filter(({ title }) => title === second)).toHaveLength(1);
  await context.close();
});

test('what another phone did meanwhile is neither undone nor overwritten unasked', async () => {
  const { page, context } = await ownerVisit();
  await signIn(page);
  const token = (await stored(page)).kirot_tok;
  const onOtherPhone = (fields: object) =>
    fetch(`${address}/api/admin`, { method: 'POST', body: JSON.stringify({ token, ...fields }) });
  const title = `صفحة من موبايلين ${Date.now()}`;
  const written = { section: 'general', title, image: '', src: '', status: 'published' };
  await onOtherPhone({ action: 'content_save', id: 0, ...written, body: 'الأول' });
  const onSite = async () => {
    const { content } = await (await onOtherPhone({})).json();
    return content.filter((page: { title: string }) => page.title === title);
  };
  const [{ id }] = await onSite();
  const questions: string[] = [];
  page.on('dialog', (dialog) => {
    questions.push(dialog.message());
    return questions.length === 1 ? dialog.dismiss() : dialog.accept();
  });
  const row = page.locator('#content li', { hasText: title }).first();
  const save = async () => {
    await button(page, 'حفظ').click();
    await page.getByText('الصفحة اتحفظت.').waitFor();
    await button(page, 'إضافة محتوى جديد').waitFor();
  };
  const change = async (body: string) => {
    await row.getByRole('button', { name: 'تعديل' }).click();
    await page.getByLabel('النص', { exact: true }).fill(body);
  };

  // Hidden below its open form: the form does not publish it again.
  await button(page, 'تحديث').click();
  await change('التاني');
  await row.getByRole('button', { name: 'إخفاء' }).click();
  await row.getByRole('button', { name: 'نشر' }).waitFor();
  await save();
  expect(await onSite()).toMatchObject([{ body: 'التاني', status: 'hidden' }]);
  expect(questions).toEqual([]);

  await change('هنا');
  await onOtherPhone({ action: 'content_save', id, ...written, body: 'هناك' });
  await button(page, 'حفظ').click();
  await expect.poll(() => questions).toHaveLength(1);
  expect(await onSite()).toMatchObject([{ body: 'هناك' }]);
  await onOtherPhone({ action: 'content_delete', id });
  await save();
  expect(await onSite()).toMatchObject([{ body: 'هنا' }]);
  await context.close();
});

test('an answer and a corrected text of another phone are not overwritten unasked', async () => {
  const { page, context } = await ownerVisit();
  await signIn(page);
  const token = (await stored(page)).kirot_tok;
  const post = async (path: string, fields: object) =>
    (await fetch(address + path, { method: 'POST', body: JSON.stringify(fields) })).json();
  const questions: string[] = [];
  page.on('dialog', (dialog) => {
    questions.push(dialog.message());
    return dialog.dismiss();
  });

  const question = `سؤال من موبايلين ${Date.now()}`;
  await post('/api/opinion', { kind: 'سؤال', text: question, page: '/' });
  await button(page, 'تحديث').click();
  const row = page.locator('#opinions li', { hasText: question });
  await row.getByRole('button', { name: 'رد عليها' }).click();
  await row.getByLabel('الرد', { exact: true }).fill('من هنا');
  const { opinions } = await post('/api/admin', { token });
  const { id } = opinions.find(({ text }: { text: string }) => text === question);
  await post('/api/admin', { token, action: 'answer', id, answer: 'من هناك' });
  await button(page, 'نشر الرد').click();
  await row.getByText('من هناك').waitFor();

  await button(page, 'فتح الموقع للتعديل').click();
  await page.locator('#kirot-ed').waitFor();
  const heading = page.getByRole('heading', { level: 1 });
  const box = await heading.boundingBox();
  await page.mouse.move((box?.x ?? 0) + (box?.width ?? 0) - 10, (box?.y ?? 0) + 10);
  await page.mouse.down();
  const field = page.locator('#kirot-ed-m textarea');
  await field.waitFor();
  await page.mouse.up();
  const o = await field.inputValue();
  // Only this page is told: on the site it would change the page that another test looks at.
  await page.route('**/api/overrides', (route) => route.fulfill({ json: [{ o, n: 'عنوان من هناك' }] }));
  await field.fill('عنوان من هنا');
  await page.locator('#kirot-s').click();
  await expect
    .poll(() => questions)
    .toEqual([expect.stringContaining('من هناك'), expect.stringContaining('عنوان من هناك')]);
  await page.locator('#kirot-c').click();
  expect(await heading.innerText()).toBe('عنوان من هناك');
  await context.close();
});

test('the owner sees at once what everybody is told', async () => {
  const { page, context } = await ownerVisit();
  await signIn(page);
  let text = '';
  // On the site it would push every page down that another test looks at.
  await page.route('**/api/banner', (route) => route.fulfill({ json: { text } }));
  await page.route('**/api/admin', async (route) => {
    const sent = route.request().postDataJSON();
    if (sent.action === 'setbanner') return route.fulfill({ json: { ok: true } });
    const reply = await route.fetch();
    await route.fulfill({ json: { ...(await reply.json()), banner: text } });
  });
  page.on('dialog', (dialog) => dialog.accept());
  const banner = page.locator('.site-banner');
  text = 'عيد سعيد';
  await page.getByLabel('نص البانر').fill(text);
  await button(page, 'نشر البانر').click();
  await banner.getByText(text).waitFor();
  await button(page, 'إزالة').waitFor();
  text = '';
  await button(page, 'إزالة').click();
  await banner.waitFor({ state: 'detached' });
  await page.unrouteAll({ behavior: 'wait' });
  await context.close();
});

test('after an exit every tab asks for the password again, and nothing opens the page without it', async () => {
  const { page, context } = await ownerVisit();
  await signIn(page);
  const other = await context.newPage();
  await other.goto(`${address}/#/owner`);
  await other.getByText('كل اللي الناس بتبعته').waitFor();
  await page.evaluate(() => {
    location.hash = '#/bites';
  });
  await button(page, 'خروج').click();
  await other.getByLabel('كلمة السر').waitFor();
  await page.goBack();
  await page.getByLabel('كلمة السر').waitFor();
  expect(await page.getByText('كل اللي الناس بتبعته').count()).toBe(0);
  expect(Object.keys(await stored(page)).filter((key) => /owner|_tok|_cred/.test(key))).toEqual([]);
  await signIn(other);
  await page.locator('.ow-strip').waitFor();
  await context.close();
});

test('the preview shows the first screens, stays behind the lock, and gives everything back', async () => {
  const records = { 'kirot-meds-v1': '[]', 'kirot-empty-v1': '' };
  const { page, context } = await ownerVisit({ ...lockedBy('4821'), ...records });
  await page.getByLabel('الرقم السري', { exact: true }).waitFor();
  expect(await page.locator('.ow-strip').count()).toBe(0);
  await openLock(page, '4821');
  await signIn(page);
  // What the site tells everybody may change meanwhile: other tests write to it.
  const { kirot_texts: _, 'kirot-content-v1': __, ...before } = await stored(page);
  const other = await context.newPage();
  await other.goto(`${address}/#/bites`);
  await openLock(other, '4821').catch(() => {});

  await button(page, 'معاينة كزائر جديد').click();
  await openLock(page, '4821');
  await button(page, 'ادخل من غير تسجيل').waitFor();
  expect(await stored(page)).not.toHaveProperty('kirot-meds-v1');
  await other.getByLabel('الرقم السري', { exact: true }).waitFor();
  await button(page, 'ادخل من غير تسجيل').click();

  await button(page, 'الرجوع لوضع المالك').click();
  await openLock(page, '4821');
  await page.getByText('كل اللي الناس بتبعته').waitFor();
  expect(await stored(page)).toMatchObject({ ...before, ...records });
  expect(await stored(page)).not.toHaveProperty('owner-stash');
  await context.close();
});
