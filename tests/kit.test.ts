import { fileURLToPath } from 'node:url';
import axe from 'axe-core';
import { build } from 'vite';
import { beforeAll, expect, test } from 'vitest';
import { pictures } from '../scripts/pictures.ts';
import { address, type Stored, visit } from './guide';

/** A page with every piece of the kit, built from the sources as they are now. */
const files = new Map<string, string | Uint8Array>();
const pageAddress = `${address}/pieces/index.html`;

beforeAll(async () => {
  const built = await build({
    configFile: false,
    logLevel: 'error',
    plugins: [pictures()],
    build: { write: false, rolldownOptions: { input: fileURLToPath(new URL('kit/pieces.tsx', import.meta.url)) } },
  });
  for (const { output } of [built].flat() as {
    output: { fileName: string; code?: string; source?: string | Uint8Array }[];
  }[])
    for (const { fileName, code, source } of output) files.set(`/${fileName}`, code ?? source ?? '');
  const [script, style] = ['.js', '.css'].map((end) => [...files.keys()].find((name) => name.endsWith(end)));
  files.set(
    '/pieces/index.html',
    `<!doctype html><html lang="ar" dir="rtl"><title>القطع</title><link rel="icon" href="data:,"><link rel="stylesheet" href="${style}"><body><script type="module" src="${script}"></script></body></html>`,
  );
});

async function pieces(stored: Stored = {}) {
  const opened = await visit('/robots.txt', {
    'kirot-adults-v2': '{"adults":[{"id":"a","name":"منى"},{"id":"b","name":"بابا"}]}',
    ...stored,
  });
  const types: Record<string, string> = {
    js: 'text/javascript',
    css: 'text/css',
    html: 'text/html',
    woff2: 'font/woff2',
  };
  await opened.context.route('**/*', (route) => {
    const name = new URL(route.request().url()).pathname;
    const body = files.get(name);
    if (body === undefined) return route.continue();
    return route.fulfill({
      body: typeof body === 'string' ? body : Buffer.from(body),
      contentType: types[name.replace(/.*\./, '')],
    });
  });
  opened.errors.length = 0;
  await opened.page.goto(pageAddress);
  await opened.page.waitForSelector('[data-piece]');
  return opened;
}

test('every piece fits a phone, can be read by everybody and is large enough for a thumb', async () => {
  const { page, context, errors } = await pieces();
  await page.addScriptTag({ content: axe.source });
  const faults = await page.evaluate(async () => {
    const list: string[] = [];
    for (const piece of document.querySelectorAll<HTMLElement>('[data-piece]')) {
      const say = (fault: string) => list.push(`${piece.dataset.piece}: ${fault}`);
      if (piece.offsetHeight < 10) say('nothing to see');
      for (const part of piece.querySelectorAll<HTMLElement>('*')) {
        const { left, right } = part.getBoundingClientRect();
        if (left < -1 || right > innerWidth + 1) say(`${part.className || part.tagName} leaves the screen`);
      }
      for (const target of piece.querySelectorAll<HTMLElement>(
        'button, select, textarea, input:not([type=file], [type=checkbox])',
      ))
        if (target.offsetHeight < 44) say(`${target.textContent || target.tagName} is ${target.offsetHeight} px high`);
      const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(piece, {
        resultTypes: ['violations'],
      });
      for (const { id, impact, nodes } of violations)
        if (impact === 'serious' || impact === 'critical') say(`${id}: ${nodes[0]?.html.slice(0, 160)}`);
    }
    return list;
  });
  expect([...faults, ...errors]).toEqual([]);
  await context.close();
});

test('every list of a guide shows its numbers', async () => {
  const { page, context } = await pieces();
  const numbers = await page.evaluate(() =>
    Array.from(document.querySelectorAll('.dz-wg li, .dz-steps li'), (item) => {
      const { content, display, visibility, color } = getComputedStyle(item, '::before');
      const room = Number.parseFloat(getComputedStyle(item).paddingInlineStart);
      return (
        content.includes('counter') &&
        display !== 'none' &&
        visibility === 'visible' &&
        color !== 'transparent' &&
        room > 20
      );
    }),
  );
  expect(numbers).toEqual([true, true, true, true]);
  await context.close();
});

test('the heading of an open fold covers what scrolls under it', async () => {
  const { page, context } = await visit('/#/fasting');
  const fold = page.locator('details.dz-fold').first();
  await fold.locator('summary').click();
  const [ground, heading] = await fold.evaluate((box) =>
    [box, ...box.children].map((part) => getComputedStyle(part).backgroundColor),
  );
  expect(heading).toBe(ground);
  await context.close();
});

test('what leaves the page has its wording and its digits, and every button tells what happened', async () => {
  const { page, context } = await pieces({ 'kirot-gender-v1': 'm' });
  await page.evaluate(() => {
    const seen = { drawn: '', copied: '', prints: 0 };
    Object.assign(window, { seen, print: () => seen.prints++ });
    const { fillText } = CanvasRenderingContext2D.prototype;
    CanvasRenderingContext2D.prototype.fillText = function (text, x, y) {
      seen.drawn += `${text}\n`;
      fillText.call(this, text, x, y);
    };
    const clipboard = {
      async writeText(text: string) {
        seen.copied = text;
      },
    };
    Object.defineProperties(navigator, { clipboard: { value: clipboard }, canShare: { value: undefined } });
  });
  const seen = () => page.evaluate(() => (window as unknown as { seen: object }).seen);
  const text = 'ملخص للدكتور\nاسأل عن ٢ دوا\nاسألي بابا ٣ مرات';

  await page.click('text=شارك كملف PDF');
  await page.waitForSelector('text=فتحنا الطباعة بداها');
  await page.click('text=انسخ النص');
  await page.waitForSelector('text=اتنسخ النص.');
  expect(await seen()).toEqual({ drawn: `${text}\n`, copied: text, prints: 1 });

  await page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject();
    document.execCommand = () => false;
  });
  await page.click('text=انسخ النص');
  expect(await page.inputValue('[data-piece=useHandOver] textarea')).toBe(text);
  await context.close();
});

test('the printer gets the sheet and nothing of the page', async () => {
  const { page, context } = await pieces();
  await page.evaluate(() => {
    window.print = () => {};
  });
  await page.emulateMedia({ media: 'print' });
  const printed = async () => (await page.innerText('body')).trim();
  expect(await printed()).not.toContain('ورقة الدكتور');
  await page.evaluate(() => document.querySelector<HTMLElement>('[data-piece=usePrintSheet] button')?.click());
  expect(await printed()).toBe('ورقة الدكتور');
  // A print dialog may draw the sheet more than once.
  await page.evaluate(() => dispatchEvent(new Event('afterprint')));
  expect(await printed()).toBe('ورقة الدكتور');
  const printedAfterKey = () => page.keyboard.press('Shift').then(printed);
  await expect.poll(printedAfterKey).not.toContain('ورقة الدكتور');
  await context.close();
});

test('a reminder that the device does not allow stays off and says that nothing will ring', async () => {
  const { page, context } = await pieces();
  const piece = page.locator('[data-piece=ReminderSwitch]');
  await page.evaluate(() => {
    Notification.requestPermission = async () => 'denied';
  });
  await piece.getByRole('switch').click();
  await piece.getByText('مفيش حاجة هترن').waitFor();
  expect(await piece.getByRole('switch').isChecked()).toBe(false);

  await page.evaluate(() => {
    Notification.requestPermission = async () => 'granted';
  });
  await piece.getByText('اسمحي بالإشعارات', { exact: true }).click();
  await piece.getByText('التنبيه بيشتغل والموقع مفتوح بس').waitFor();
  expect(await piece.getByRole('switch').isChecked()).toBe(true);
  await context.close();
});
