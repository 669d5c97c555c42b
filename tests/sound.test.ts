import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { address, type Stored, settled, visit } from './guide';
import { hum } from './hum';

const startPage = (route: Route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' });

const worship: Stored = { ...settled, 'kirot-worship-v1': '1' };

/** Opens a page of a site with recordings. `answer` sends a file; `asked` lists the files as they are fetched. */
async function visitRecorded(path: string, answer: (route: Route, file: string) => unknown, stored = worship) {
  const visited = await visit('/', stored);
  const { context, page } = visited;
  const asked: string[] = [];
  await context.addInitScript(() => {
    const elements = new Set<HTMLMediaElement>();
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      elements.add(this);
      return play.call(this);
    };
    const spoken: string[] = [];
    const speak = ({ text }: SpeechSynthesisUtterance) => spoken.push(text);
    const getVoices = () => [{ lang: 'ar-EG' }];
    Object.defineProperty(window, 'speechSynthesis', { value: { speak, getVoices, cancel() {} } });
    Object.defineProperty(window, 'SpeechSynthesisUtterance', {
      value: function Utterance(this: { text: string }, text: string) {
        this.text = text;
      },
    });
    const sounding = () => [...elements].filter((element) => !element.paused).length;
    Object.assign(window, { spoken, sounding });
  });
  await context.route(/\/(?:audio|quran)\//, (route) => {
    const file = new URL(route.request().url()).pathname;
    if (file === '/audio/manifest.json') return route.fulfill({ json: { '/': { f: 'home.ogg', kb: 9 } } });
    // The mascot asks its daily question wherever it finds somebody.
    if (route.request().method() === 'GET' && !file.includes('/mascot/')) asked.push(file.replace(/^.*\/|\.\w+$/g, ''));
    return answer(route, file);
  });
  // Another address, not only another route: the app starts anew.
  await page.goto(`${address}/?#${path}`);
  return { ...visited, asked };
}

const sounding = (page: Page) => page.evaluate(() => (window as unknown as { sounding(): number }).sounding());
const open = (page: Page, path: string) =>
  page.evaluate((to) => {
    location.hash = to;
  }, path);
const listen = (page: Page) => page.getByRole('button', { name: 'اسمعي وصف الصفحة' });
const stop = (page: Page) => page.getByRole('button', { name: 'وقف الوصف الصوتي' });
const recite = (page: Page) => page.getByRole('button', { name: 'تشغيل التلاوة' });

test('without recordings the app is silent and complete', async () => {
  const { page, context, errors } = await visit('/', worship);
  const asked: string[] = [];
  page.on('request', (request) => /\/(?:audio|quran)\//.test(request.url()) && asked.push(request.url()));
  await page.reload();
  for (const path of ['/', '/quran', '/emergency']) {
    await open(page, path);
    await page.getByRole('link', { name: 'شاركي الصفحة على واتساب' }).waitFor();
    await page.waitForLoadState('networkidle');
    expect(await page.locator('.dz-float button:not(.dz-fav), .dz-audiobar button, .dz-recite').count()).toBe(0);
  }
  expect(asked).toEqual([`${address}/audio/manifest.json`]);
  expect(errors).toEqual([]);
  await context.close();
});

test('one voice at a time, and none that goes along into an emergency page', async () => {
  const { page, context, asked, errors } = await visitRecorded('/', hum(20));
  await listen(page).click();
  await stop(page).waitFor();
  await expect.poll(() => sounding(page)).toBe(1);
  await recite(page).click();
  await listen(page).waitFor();
  await expect.poll(() => asked).toEqual(['home-1', 'fatiha']);
  await expect.poll(() => sounding(page)).toBe(1);

  await open(page, '/quran');
  await page.getByRole('button', { name: 'إيقاف التلاوة (الفاتحة)' }).waitFor();
  expect(await sounding(page)).toBe(1);
  await open(page, '/emergency');
  await expect.poll(() => sounding(page)).toBe(0);
  await listen(page).click();
  await expect.poll(() => sounding(page)).toBe(1);
  await stop(page).click();
  expect(await sounding(page)).toBe(0);
  expect(errors).toEqual([]);
  await context.close();
});

test('a recording that arrives after its page was left is not played', async () => {
  let arrive = () => {};
  const slow = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const { page, context, asked } = await visitRecorded('/', async (route) => {
    if (route.request().method() === 'GET') await slow;
    await hum(20)(route).catch(() => {});
  });
  await listen(page).click();
  await expect.poll(() => asked).toEqual(['home-1']);
  await open(page, '/quran');
  await listen(page).waitFor();
  arrive();
  await page.waitForTimeout(500);
  expect(await sounding(page)).toBe(0);
  expect(await page.locator('.dz-toast').count()).toBe(0);
  await context.close();
});

test('a host that answers with its start page has no recording', async () => {
  const { page, context } = await visitRecorded('/quran', (route, file) =>
    (file.startsWith('/quran/') ? hum(1) : startPage)(route),
  );
  await recite(page).waitFor();
  expect(await listen(page).count()).toBe(0);
  await context.close();
});

test('a press that brings no sound says why', async () => {
  let answer: (route: Route) => unknown = hum(1);
  const { page, context } = await visitRecorded('/', (route) => answer(route));
  await listen(page).waitFor();
  const cases: [answer: (route: Route) => unknown, offline: boolean, text: string][] = [
    [startPage, false, 'الوصف الصوتي للصفحة دي لسه بيتسجل'],
    [(route) => route.abort(), false, 'مش قادرين نحمّل الصوت دلوقتي، جربي تاني'],
    [(route) => route.abort(), true, 'مفيش نت دلوقتي، والوصف الصوتي مش محمّل على الجهاز'],
    [
      (route) => route.fulfill({ contentType: 'audio/ogg', body: 'noise' }),
      false,
      'الملف الصوتي مش بيتشغل على الجهاز ده',
    ],
  ];
  for (const [reply, offline, text] of cases) {
    answer = reply;
    await context.setOffline(offline);
    await listen(page).click();
    await page.getByRole('alert').getByText(text).waitFor();
    await listen(page).waitFor();
  }
  await context.close();
});

test('the recitation goes through its chapters, keeps its place while it is muted, and closes with the usual words', async () => {
  // The chapter that is muted lasts, so that a slow machine finds it still sounding.
  const { page, context, asked } = await visitRecorded('/quran', (route) =>
    hum(route.request().url().includes('falaq') ? 8 : 1)(route),
  );
  await recite(page).click();
  await page.getByRole('button', { name: 'إيقاف التلاوة (الفلق)' }).waitFor();
  await page.getByRole('button', { name: 'كتم القرآن' }).click();
  expect(await sounding(page)).toBe(0);
  expect(await recite(page).isDisabled()).toBe(true);
  await page.getByRole('button', { name: 'رجّعي صوت القرآن' }).click();
  await expect
    .poll(() => page.evaluate(() => (window as unknown as { spoken: string[] }).spoken))
    .toEqual(['صدق الله العظيم']);
  expect(asked).toEqual(['fatiha', 'ikhlas', 'falaq', 'falaq', 'nas']);
  await recite(page).waitFor();
  await context.close();
});

test('after five quiet minutes a recitation begins by itself, the next one in turn', async () => {
  const { page, context, asked } = await visitRecorded('/quran', hum(1), { ...settled, 'kirot-rot-i': '7' });
  await page.clock.install();
  await page.reload();
  await page.clock.runFor(5000);
  await listen(page).waitFor();
  await page.getByRole('heading', { name: 'القرآن', exact: true }).click();
  await page.clock.runFor(200_000);
  expect(asked).toEqual([]);
  await page.clock.runFor(105_000);
  await expect.poll(() => asked).toEqual(['falaq']);
  expect(await page.evaluate(() => localStorage.getItem('kirot-rot-i'))).toBe('3');

  await open(page, '/emergency');
  await page.clock.runFor(600_000);
  expect(asked).toEqual(['falaq']);
  await context.close();
});
