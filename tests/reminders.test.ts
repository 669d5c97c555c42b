import { expect, test } from 'vitest';
import { settled, visit } from './guide';

const household = {
  ...settled,
  'kirot-large-text': '1',
  'kirot-adults-v2': JSON.stringify({ adults: [{ id: 'mona', name: 'منى' }] }),
  'kirot-ptools-v1': JSON.stringify({ mona: { meds: [{ id: 'pill', rt: '٠٨:٠٠،٢٠:٠٠' }] } }),
};

/** What the shell offers before the page loads. Its calls are kept in `rings`. */
const shells = {
  plugin: () => {
    const rings: string[] = [];
    const plugin = new Proxy(
      {},
      {
        get: (_, name) => async (request: { notifications?: { title: string }[] }) => {
          if (name === 'schedule') rings.push(...(request.notifications ?? []).map(({ title }) => title));
          return {};
        },
      },
    );
    Object.assign(window, {
      rings,
      KirotShell: { isNativePlatform: () => true, Plugins: { LocalNotifications: plugin } },
    });
  },
  bridge: () => {
    const rings: string[] = [];
    Object.assign(window, {
      rings,
      KirotNative: { schedule: (_: number, __: number, title: string) => rings.push(title) },
    });
  },
};

test.each(Object.entries(shells))('a start plans the stored reminders through the %s', async (_, shell) => {
  const { context, page, errors } = await visit('/', household);
  await context.addInitScript(shell);
  await page.reload();
  // Other reminders of the app may be planned beside them.
  const doses = () =>
    page.evaluate(() => (window as unknown as { rings: string[] }).rings.filter((title) => title === 'وقت الدوا قرّب'));
  await expect.poll(async () => (await doses()).length).toBe(2);
  expect(await page.evaluate(() => document.documentElement.className)).toContain('large-text');
  expect(errors).toEqual([]);
  await context.close();
});

test('an open page rings by itself', async () => {
  const { context, page } = await visit('/', household, { permissions: ['notifications'] });
  await context.addInitScript(() => {
    const rings: string[] = [];
    class Notice {
      static permission = 'granted';
      constructor(title: string) {
        rings.push(title);
      }
    }
    Object.assign(window, { rings, Notification: Notice });
  });
  await page.clock.install({ time: new Date('2026-04-23T19:00:00+02:00') });
  // The start asks for this when everything is planned.
  await Promise.all([page.waitForRequest('**/api/content'), page.reload()]);
  await page.clock.fastForward('00:45:00');
  await expect
    .poll(() => page.evaluate(() => (window as unknown as { rings: string[] }).rings))
    .toEqual(['وقت الدوا قرّب']);
  await context.close();
});
