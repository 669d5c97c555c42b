import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { address, lockedBy, openLock, returnAfterAMinute, settled, visit } from './guide';

const visitStories = (settings = {}, stored = {}) =>
  visit(
    '/#/voice-stories',
    { ...settled, ...stored, 'kirot-voicestories-v1': JSON.stringify(settings) },
    { permissions: ['microphone'] },
  );

const button = (page: Page, name: string) => page.getByRole('button', { name });
const stories = (page: Page) => page.locator('.dz-records > li');
const storiesInOrder = (page: Page) => page.locator('.dz-records .dz-name').allTextContents();

/** The device has room for sounds of so many bytes; undefined: for all. */
const leaveRoom = (page: Page, bytes?: number) =>
  page.evaluate((most) => {
    const device = window as unknown as { put?: IDBObjectStore['put'] };
    device.put ??= IDBObjectStore.prototype.put;
    const { put } = device;
    IDBObjectStore.prototype.put = function (value: { blob: Blob }, ...rest) {
      if (most !== undefined && value.blob.size > most) throw new DOMException('full', 'QuotaExceededError');
      return put.call(this, value, ...rest);
    };
  }, bytes);

/** How long the story is that the database holds, in seconds. */
const lengthOf = (page: Page, place = 0) =>
  page.evaluate(async (at) => {
    const db = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('kirot-voice-stories-v1');
      request.onsuccess = () => resolve(request.result);
    });
    const records = await new Promise<{ id: string; blob: Blob }[]>((resolve) => {
      const request = db.transaction('clips').objectStore('clips').getAll();
      request.onsuccess = () => resolve(request.result);
    });
    db.close();
    const story = records.map(({ id }) => id.split('.')[0]).filter((id, i, all) => all.indexOf(id) === i)[at];
    const pieces = records.filter(({ id }) => id.split('.')[0] === story).map(({ blob }) => blob);
    const sound = await new Blob(pieces).arrayBuffer();
    return { pieces: pieces.length, seconds: (await new AudioContext().decodeAudioData(sound)).duration };
  }, place);

test('a story that is being read survives a closed tab, and is whole when the page is left', async () => {
  const { page, context, errors } = await visitStories({ who: 'جدة' });
  await button(page, 'ابدأي التسجيل').click();
  await page.getByLabel('اسم القصة').fill('الأرنب الكسلان');
  await page.waitForTimeout(7500);
  await page.close();

  const again = await context.newPage();
  await again.goto(`${address}/#/voice-stories`);
  await stories(again).first().waitFor();
  expect(await stories(again).first().textContent()).toMatch(/الأرنب الكسلان.*جدة · [٠0]:[٠0][٥٦56]/);
  const cut = await lengthOf(again);
  expect(cut.pieces).toBeGreaterThan(1);
  expect(cut.seconds).toBeGreaterThan(5);
  await button(again, 'شغّلي').click();
  await button(again, 'وقّفي').waitFor();

  await button(again, 'ابدأي التسجيل').click();
  await again.waitForTimeout(1000);
  await again.evaluate(() => {
    location.hash = '/ten';
  });
  await again.getByRole('heading', { name: 'أدوات البيت' }).waitFor();
  await again.goBack();
  await expect.poll(() => storiesInOrder(again)).toEqual(['قصة من غير اسم', 'الأرنب الكسلان']);
  expect((await lengthOf(again, 1)).pieces).toBe(1);
  expect(errors).toEqual([]);
  await context.close();
});

test('a full phone keeps a story in its pieces, and what finds no room at all waits on the page', async () => {
  const { page, context } = await visitStories();
  await button(page, 'ابدأي التسجيل').click();
  await page.waitForTimeout(6500);
  const { pieces } = await lengthOf(page).catch(() => ({ pieces: 0 }));
  expect(pieces).toBeGreaterThan(0);
  // No room for the whole, but for what is still to come of it
  await leaveRoom(page, 60_000);
  await button(page, 'وقّفي واحفظي').click();
  await page.getByText('اتسجلت واتحفظت على جهازك.').waitFor();
  await page.reload();
  await stories(page).waitFor();
  const kept = await lengthOf(page);
  expect(kept.pieces).toBe(pieces + 1);
  expect(kept.seconds).toBeGreaterThan(6);

  await leaveRoom(page, 0);
  await page.getByLabel('اسم القصة').fill('بياع الفوانيس');
  await button(page, 'ابدأي التسجيل').click();
  await page.waitForTimeout(1000);
  await button(page, 'وقّفي واحفظي').click();
  await page.getByText('مقدرتش أحفظ التسجيل على الجهاز.').waitFor();
  expect(await page.getByLabel('اسم القصة').inputValue()).toBe('بياع الفوانيس');
  await leaveRoom(page);
  await button(page, 'جربي تاني').click();
  await expect.poll(() => storiesInOrder(page)).toEqual(['بياع الفوانيس', 'قصة من غير اسم']);
  await context.close();
});

/** A minute of a low tone. */
function toneFile(name: string) {
  const rate = 8000;
  const sound = Buffer.alloc(44 + rate * 60, 128);
  sound.write('RIFF');
  sound.writeUInt32LE(sound.length - 8, 4);
  sound.write('WAVEfmt ', 8);
  for (const [at, value] of [
    [16, 16],
    [24, rate],
    [28, rate],
    [40, rate * 60],
  ] as const)
    sound.writeUInt32LE(value, at);
  for (const [at, value] of [
    [20, 1],
    [22, 1],
    [32, 1],
    [34, 8],
  ] as const)
    sound.writeUInt16LE(value, at);
  sound.write('data', 36);
  for (let at = 44; at < sound.length; at++) sound[at] = 128 + Math.round(20 * Math.sin(at / 6));
  return { name, mimeType: 'audio/wav', buffer: sound };
}

test('a story falls silent when its timer ends, also behind the lock screen, and alone', async () => {
  const { page, context, errors } = await visitStories({ who: 'ماما', timer: 15 }, lockedBy('2580'));
  await openLock(page, '2580');
  await page.getByLabel('ملف صوتي').setInputFiles(toneFile('Bedtime.WAV'));
  await stories(page).waitFor();
  await page.getByLabel('اسم القصة').fill('التانية');
  await page.getByLabel('ملف صوتي').setInputFiles(toneFile('x.wav'));
  await expect.poll(() => storiesInOrder(page)).toEqual(['التانية', 'Bedtime']);
  expect(await stories(page).first().textContent()).toContain('ماما · تسجيل محفوظ');

  await button(page, 'شغّلي').last().click();
  await page.getByText(/باقي [١1][٤4]:[٥5]/).waitFor();
  await button(page, 'امسحي').first().click();
  await page.getByText('اتمسحت.').waitFor();
  expect(await button(page, 'وقّفي').count()).toBe(1);
  await returnAfterAMinute(page);
  await openLock(page, '2580');
  await page.getByText(/باقي [١1][٣3]:/).waitFor();
  await returnAfterAMinute(page);
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 13 * 60_000;
  });
  await page.waitForTimeout(1500);
  await openLock(page, '2580');
  await button(page, 'شغّلي').waitFor();
  expect(await page.getByText('هتقف لوحدها').count()).toBe(0);

  await button(page, 'شغّلي').click();
  await button(page, 'وقّفي').waitFor();
  await button(page, 'امسحي').click();
  await page.getByText('لسه مفيش تسجيلات').waitFor();
  expect(errors).toEqual([]);
  await context.close();
});
