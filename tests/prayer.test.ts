import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { address, betweenPrayers, type Stored, settled, visit } from './guide';

const cairo: Stored = {
  ...settled,
  'kirot-prayer-v1': JSON.stringify({
    city: 'القاهرة',
    lat: 30.0444,
    lon: 31.2357,
    egypt: true,
    method: 'egypt',
    tz: 'Africa/Cairo',
    mode: 'calc',
  }),
};

/** Opens the app two minutes before maghrib, which is at 17:05. */
async function beforeMaghrib(path: string) {
  const opened = await visit(path, cairo, { permissions: ['notifications'] });
  await opened.page.clock.install({ time: new Date('2026-12-30T17:03:00+02:00') });
  await opened.page.reload();
  return opened;
}

const news = (page: Page) => page.getByRole('alert').filter({ hasText: 'حان الآن وقت صلاة المغرب' });
const help = (page: Page) => page.locator('.dz-bnav a[href="#/emergency"]');

test('a prayer is announced at its minute, once, and leaves the way to help free', async () => {
  const { page, context, errors } = await beforeMaghrib('/#/prayer');
  await page.getByText('المغرب (الجاية)').waitFor();
  await page.clock.runFor(30_000);
  expect(await news(page).count()).toBe(0);
  await page.clock.runFor(120_000);
  await news(page).waitFor();
  await help(page).click();
  await news(page).waitFor({ state: 'detached' });
  await page.goBack();
  await news(page).getByRole('button', { name: 'تمام' }).click();
  await page.reload();
  await page.clock.runFor(60_000);
  expect(await news(page).count()).toBe(0);
  expect(errors).toEqual([]);
  await context.close();
});

test('on an emergency page it waits until that is left', async () => {
  const { page, context } = await beforeMaghrib('/#/c/cpr');
  await page.clock.runFor(180_000);
  expect(await news(page).count()).toBe(0);
  await page.evaluate(() => {
    location.hash = '/home';
  });
  await page.clock.runFor(20_000);
  await news(page).waitFor();
  await context.close();
});

test('the question for a place moves nothing, is asked once, and a refusal is told', async () => {
  const { 'kirot-prayer-asked': _, ...unasked } = settled;
  const { page, context } = await visit('/', unasked);
  await betweenPrayers(page);
  const question = page.getByRole('dialog', { name: 'مكانك لمواعيد الصلاة' });
  const heading = page.getByRole('heading', { level: 1 });
  await heading.waitFor();
  const top = await heading.boundingBox();
  await question.waitFor();
  expect((await heading.boundingBox())?.y).toBe(top?.y);

  await question.getByLabel('المدينة').selectOption('أسوان');
  // This browser refuses notifications.
  const bar = page.getByRole('alert').filter({ hasText: 'مش دلوقتي' });
  await bar.getByText('تنبيه الصلاة مقفول').waitFor();
  expect(await question.count()).toBe(0);
  await bar.getByRole('button', { name: 'فعّلي الإشعارات' }).click();
  await bar.getByText('إذن الإشعارات ماتفعّلش').waitFor();
  await bar.getByRole('link', { name: 'صفحة الصلاة' }).waitFor();
  await help(page).click({ trial: true });
  await bar.getByRole('button', { name: 'مش دلوقتي' }).click();
  expect(await bar.count()).toBe(0);
  await page.getByText('الصلاة الجاية:').waitFor();
  await context.close();
});

test('that the device is silent about prayers is said over no field', async () => {
  const { page, context } = await visit('/#/home', cairo);
  await betweenPrayers(page);
  await page.getByRole('alert').filter({ hasText: 'تنبيه الصلاة مقفول' }).waitFor();
  const isFree = await page.locator('.dz-hubq').evaluate((field) => {
    field.scrollIntoView();
    const { x, y, width, height } = field.getBoundingClientRect();
    return document.elementFromPoint(x + width / 2, y + height / 2) === field;
  });
  expect(isFree).toBe(true);
  await context.close();
});

/** A phone that lets nothing through on the channel of the call to prayer. */
function muteShell() {
  const status = { exactAlarm: true, channelExists: true, channelImportance: 5, channelOn: false, notifications: true };
  const device = { manufacturer: 'Samsung', model: 'A12', sdk: 31, batteryExempt: true, bootPermission: true };
  const testIn = async () => {
    throw new Error('no alarm service');
  };
  const answers: Record<string, unknown> = {
    checkPermissions: { display: 'granted' },
    getPending: { notifications: [] },
  };
  const LocalNotifications = new Proxy({}, { get: (_, name) => async () => answers[String(name)] });
  const AthanDiag = { status: async () => ({ ...status, ...device }), testIn };
  Object.assign(window, { KirotShell: { isNativePlatform: () => true, Plugins: { LocalNotifications, AthanDiag } } });
}

test('the phone tells why no call to prayer came', async () => {
  const { page, context } = await visit('/', cairo);
  await context.addInitScript(muteShell);
  await page.goto(`${address}/?#/athan-diag`);
  await page.getByText('Samsung').waitFor();
  const reasons = await page.locator('main li.is-bad').allInnerTexts();
  expect(reasons.map((text) => text.replace(/\s+/g, ' '))).toEqual([
    'قناة الأذان ✘ موجودة (أهمية ٥)',
    'تنبيهات متجدولة على الجهاز ✘ ٠',
  ]);
  await page.getByRole('button', { name: 'جرّبي دلوقتي' }).click();
  await page.getByText('فشل: no alarm service').waitFor();
  await context.close();
});
