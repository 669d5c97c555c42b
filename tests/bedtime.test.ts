import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { settled, visit } from './guide';
import { hum } from './hum';

const startPage = (route: Route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' });
const noise = (route: Route) => route.fulfill({ contentType: 'audio/ogg', body: 'no sound at all' });

/** The site has recordings: its list names one, of whatever page. */
const listed = (route: Route) => route.fulfill({ json: { '/vaccines': { f: 'vaccines.ogg' } } });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const says = (page: Page, words: string) => page.locator('.dz-dock').getByText(words).waitFor();
const kept = (page: Page) =>
  page.evaluate(async () => {
    const requests = await (await caches.open('kirot-media-v1')).keys();
    return requests.map(({ url }) => new URL(url).pathname);
  });

test('without recordings the stories and lullabies are named, and nothing offers to play them', async () => {
  const { page, context } = await visit('/#/stories', settled);
  await page.getByText('القصص لسه ما اتسجلتش').waitFor();
  await page.getByText('القطة العطشانة').waitFor();
  await page.evaluate(() => {
    location.hash = '/sleep-music';
  });
  await page.getByText('الموسيقى لسه مش موجودة').waitFor();
  expect(await page.locator('.dz-dock, .dz-choice').count()).toBe(0);
  await context.close();
});

test('a story is kept on the phone when it is a sound, and leaves it when it cannot be played', async () => {
  const { page, context, errors } = await visit('/');
  let answer: (route: Route) => unknown = startPage;
  let asked = 0;
  await context.route(/(audio|quran)\//, noise);
  await context.route(/audio.manifest/, listed);
  await context.route(/audio.stories/, (route) => {
    if (route.request().method() === 'HEAD') return noise(route);
    asked++;
    return answer(route);
  });
  await context.addInitScript(() => Object.assign(window, { KirotShell: { isNativePlatform: () => true } }));
  await page.reload();
  await page.evaluate(() => {
    location.hash = '/stories';
  });
  await button(page, 'اسمعي القصة').click();
  await says(page, 'الصوت مش متاح دلوقتي. جربي تاني.');
  expect(await kept(page)).toEqual([]);

  answer = noise;
  await button(page, 'اسمعي القصة').click();
  await expect.poll(() => asked).toBe(2);
  await says(page, 'الصوت مش متاح دلوقتي. جربي تاني.');
  await expect.poll(() => kept(page)).toEqual([]);

  answer = hum(2);
  await button(page, 'القطة العطشانة').click();
  await button(page, 'اسمعي القصة').click();
  await says(page, 'القطة العطشانة بتتقال دلوقتي...');
  expect(await kept(page)).toEqual(['/audio/stories/story-8.ogg']);
  await says(page, 'القصة خلصت. تصبحوا على خير');

  answer = (route) => route.abort();
  await button(page, 'اسمعي القصة').click();
  await says(page, 'القطة العطشانة بتتقال دلوقتي...');
  expect(asked).toBe(3);
  // Another choice is heard at once, and what cannot be fetched says so.
  await button(page, 'القنفذ الخجول').click();
  await says(page, 'القصة واخدة وقت في التحميل.');
  expect(errors.filter((error) => !error.includes('ERR_FAILED'))).toEqual([]);
  await context.close();
});

test('the lullaby stops when its time is over, also on a phone that slept meanwhile', async () => {
  const { page, context } = await visit('/', settled);
  await context.route(/audio.manifest/, listed);
  await context.route(/audio.(sleep-|stories)/, hum(1));
  await page.clock.install();
  await page.evaluate(() => {
    location.hash = '/sleep-music';
  });
  await button(page, 'تشغيل (15 دقيقة)').or(button(page, 'تشغيل (١٥ دقيقة)')).click();
  const playing = page.getByText(/وبعدين هتقف لوحدها/);
  await playing.waitFor();
  // Chosen while it plays: it begins anew with this time.
  await page.locator('.dz-minutes button').nth(3).click();
  await page.getByText(/بتشتغل (30|٣٠) دقيقة/).waitFor();
  await page.clock.runFor('25:00');
  await playing.waitFor();
  await page.clock.fastForward('01:00:00');
  await says(page, 'الوقت خلص والموسيقى وقفت لوحدها. تصبحوا على خير');

  await page.locator('.dz-dock button').click();
  await playing.waitFor();
  await page.evaluate(() => {
    location.hash = '/stories';
  });
  await button(page, 'اسمعي القصة').waitFor();
  await page.goBack();
  await button(page, 'تشغيل (15 دقيقة)').or(button(page, 'تشغيل (١٥ دقيقة)')).waitFor();
  await context.close();
});
