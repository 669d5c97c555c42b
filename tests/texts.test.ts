import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { localPassword } from '../scripts/services.mjs';
import { address, visit } from './guide';

/** Writes into the page as the app does: the observer cannot tell them apart. */
const write = (page: Page, html: string) =>
  page.evaluate((content) => {
    const room = document.createElement('div');
    room.id = 'room';
    room.innerHTML = content;
    document.querySelector('main')?.append(room);
  }, html);

const texts = (page: Page, selector: string) => page.locator(selector).allInnerTexts();

const choose = (page: Page, gender: string) =>
  page.evaluate((value) => {
    localStorage.setItem('kirot-gender-v1', value);
    dispatchEvent(new Event('kirot-gender'));
  }, gender);

const askOwnerService = async (body: object) =>
  (await fetch(`${address}/api/admin`, { method: 'POST', body: JSON.stringify(body) })).json();

async function replaceText(orig: string, text: string) {
  const { token } = await askOwnerService({ action: 'check', password: localPassword });
  await askOwnerService({ token, action: 'edit', orig, text });
}

test('replaced texts, the masculine and Arabic digits settle together, and follow what the app writes', async () => {
  await replaceText('خدي 3 أكواب', 'اشربي 8 أكواب');
  const { page, context } = await visit('/', { 'kirot-gender-v1': 'm', 'kirot-reg-v1': '{"skip":true}' });
  await write(
    page,
    `<p id="a">  خدي 3 أكواب  </p><p id="b">لو انتي محتاجة تسألي</p><input placeholder="اكتبي هنا 5">
     <p id="own"><span data-user>خدي 3 أكواب</span></p><ul><li>يوم 1</li><li>يوم 2</li></ul>`,
  );
  await expect.poll(() => texts(page, '#room p')).toEqual(['اشرب ٨ أكواب', 'لو انت محتاج تسأل', 'خدي ٣ أكواب']);
  expect(await page.getAttribute('#room input', 'placeholder')).toBe('اكتب هنا 5');

  // The app draws other texts into the same elements.
  await page.evaluate(() => {
    const node = (selector: string) => document.querySelector(selector)?.firstChild as Text;
    node('#a').data = 'اختاري 2';
    for (const [at, row] of document.querySelectorAll('#room li').entries())
      (row.firstChild as Text).data = `صف ${at + 7}`;
    document.querySelector('#room input')?.setAttribute('placeholder', 'ابحث أو اسألي');
  });
  await expect.poll(() => texts(page, '#a, #room li')).toEqual(['اختار ٢', 'صف ٧', 'صف ٨']);

  await choose(page, 'f');
  await expect.poll(() => texts(page, '#a, #b')).toEqual(['اختاري ٢', 'لو انتي محتاجة تسألي']);
  expect(await page.getAttribute('#room input', 'placeholder')).toBe('ابحث أو اسألي');
  await choose(page, 'm');
  await expect.poll(() => texts(page, '#a, #b')).toEqual(['اختار ٢', 'لو انت محتاج تسأل']);

  // Nothing is left to do: no pass answers another for ever. The clock and late parts of the page may write once.
  const changes = () =>
    page.evaluate(async () => {
      let count = 0;
      new MutationObserver((list) => {
        count += list.length;
      }).observe(document.body, { subtree: true, characterData: true, attributes: true, childList: true });
      await new Promise((resolve) => setTimeout(resolve, 700));
      return count;
    });
  await expect.poll(changes).toBe(0);
  await context.close();
});

test('digits stay Latin where machines or Latin words need them', async () => {
  const { page, context } = await visit();
  const cases: [html: string, shown: string][] = [
    ['يوم 15 و2025', 'يوم ١٥ و٢٠٢٥'],
    ['COVID-19', 'COVID-١٩'],
    ['B12 و10mg', 'B12 و10mg'],
    ['+20 و01001234567', '+20 و01001234567'],
    ['الإصدار 2.99.17 من 3', 'الإصدار 2.99.17 من 3'],
    ['<code>123</code>', '123'],
    ['<a href="HTTPS://example.org">صفحة 5</a>', 'صفحة 5'],
    ['<a href="#/x">صفحة 5</a>', 'صفحة ٥'],
    ['<a href="tel:123">اتصل بـ 123</a>', 'اتصل بـ ١٢٣'],
    // A browser's translator
    ['<font><font>Take 3 cups</font></font>', 'Take 3 cups'],
  ];
  await write(page, cases.map(([html]) => `<p>${html}</p>`).join(''));
  await expect.poll(() => texts(page, '#room p')).toEqual(cases.map(([, shown]) => shown));
  await context.close();
});

test('«تحذير» stands before prohibitions, and moves when a list draws other rows', async () => {
  const { page, context } = await visit();
  await write(
    page,
    `<ul><li>ماتديش أسبرين لطفل صغير</li><li>اشربي مية كتير في الحر</li><li>المصادر: تجنب العدوى</li>
     <li><a href="#/x">بلاش زيت على الحرق</a></li><li><span data-user>بلاش أنسى الدوا بكرة</span></li></ul>`,
  );
  const labelled = () =>
    page.evaluate(() =>
      Array.from(document.querySelectorAll('#room li'), (row) => row.querySelector('.kirot-warn') !== null),
    );
  await expect.poll(labelled).toEqual([true, false, false, false, false]);
  await page.evaluate(() => {
    const [first, second] = document.querySelectorAll('#room li');
    (first?.lastChild as Text).data = 'الراحة بتساعد الجسم كتير';
    (second?.lastChild as Text).data = 'بلاش زيت على الحرق';
  });
  await expect.poll(labelled).toEqual([false, true, false, false, false]);
  await context.close();
});

test('the owner can give «تحذير» another wording, and the page comes to rest', async () => {
  const { page, context } = await visit();
  // For this visitor alone: others look for the usual word meanwhile.
  await page.route('**/api/overrides', (route) => route.fulfill({ json: [{ o: 'تحذير', n: 'خد بالك' }] }));
  await page.reload();
  await write(page, '<p class="dz-wp">ماتديش أسبرين لطفل صغير</p>');
  await expect.poll(() => texts(page, '#room .kirot-warn')).toEqual(['خد بالك']);
  const label = await page.$('#room .kirot-warn');
  await page.waitForTimeout(600);
  expect(await label?.evaluate((element) => element.isConnected)).toBe(true);
  await context.close();
});

test('no replacement shows another number than the one that is dialled', async () => {
  await replaceText('١٢٣', '١٢٥');
  const { page, context } = await visit();
  await write(page, '<p>١٢٣</p><p><a href="tel:123">اتصل <b>١٢٣</b></a></p>');
  await expect.poll(() => texts(page, '#room p')).toEqual(['١٢٥', 'اتصل ١٢٣']);
  await replaceText('١٢٣', '١٢٣');
  await context.close();
});
