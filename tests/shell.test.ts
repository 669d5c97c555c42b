import { expect, test } from 'vitest';
import { visit } from './guide';

type Call = [name: string, ...about: unknown[]];

/** An Android phone's shell: its plug-ins, and a web view without notifications, voices or a share sheet for files. */
function shell(): void {
  const calls: Call[] = [];
  const heard: ((event: { id: string }) => void)[] = [];
  const missing = { value: undefined, configurable: true };
  Object.defineProperties(Navigator.prototype, { share: missing, canShare: missing });
  Object.defineProperties(window, { speechSynthesis: missing });
  Reflect.deleteProperty(window, 'Notification');
  const notifications = {
    schedule: async (request: { notifications: { title: string; schedule: { every?: string } }[] }) => {
      for (const { title, schedule } of request.notifications) calls.push(['ring', title, schedule.every]);
    },
    cancel: async () => {},
    getPending: async () => ({ notifications: [] }),
    checkPermissions: async () => ({ display: 'granted' }),
    requestPermissions: async () => ({ display: 'granted' }),
    createChannel: async () => {},
    deleteChannel: async () => {},
    checkExactNotificationSetting: async () => ({ exact_alarm: 'granted' }),
  };
  const voice = {
    available: async () => ({ arabic: true }),
    addListener: async (_: string, listener: (event: { id: string }) => void) => {
      heard.push(listener);
      return { remove() {} };
    },
    speak: async ({ text, id }: { text: string; id: string }) => {
      calls.push(['speak', text]);
      setTimeout(() => {
        for (const listener of heard) listener({ id });
      }, 300);
      return { started: true };
    },
    stop: async () => {},
  };
  Object.assign(window, {
    calls,
    KirotOpen: { open: (address: string) => calls.push(['open', address]) },
    KirotShell: { isNativePlatform: () => true, Plugins: { LocalNotifications: notifications, KirotTts: voice } },
  });
}

test('a household starts, plans a medicine, calls, and saves its records inside the shell', async () => {
  const { context, page, errors } = await visit('/', {}, { permissions: ['clipboard-write'] });
  await context.addInitScript(shell);
  await page.reload();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const go = (path: string) =>
    page.evaluate((hash) => {
      location.hash = hash;
    }, path);
  const calls = () => page.evaluate(() => (window as unknown as { calls: Call[] }).calls);

  await press('ادخل من غير تسجيل');
  await press('أنا أنثى');
  await go('/meds');
  await page.getByLabel('اسم الدواء').fill('كونكور');
  await page.getByLabel('وقت ١').selectOption('08:00');
  await press('احفظي وفعّلي التذكير');
  await page.getByText('اتحفظ والتذكير هييجيك كل يوم').waitFor();
  await expect.poll(calls).toContainEqual(['ring', 'موعد الدواء: كونكور', 'day']);

  await go('/prayer');
  await page.locator('main select').first().selectOption('القاهرة');
  await press('تفعيل إشعار الأذان');
  await page.getByText('اتفعل إشعار الأذان').waitFor();
  await expect.poll(async () => (await calls()).filter(([name]) => name === 'ring').length).toBeGreaterThan(30);

  await go('/parenting-police');
  await page.getByRole('button', { name: 'مكالمة لولد' }).click();
  await press('رد');
  await page.getByText('انتهت المكالمة').waitFor();
  await expect.poll(calls).toContainEqual(['speak', expect.stringContaining('شرطة الأطفال')]);
  await press('ارجعي للاختيار');

  // The phone's Back button puts the call away, and stays on its page.
  await page.getByRole('button', { name: 'مكالمة لولد' }).click();
  await page.getByRole('dialog').waitFor();
  await page.evaluate(() => history.back());
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await page.evaluate(() => location.hash)).toBe('#/parenting-police');

  // No file leaves this phone, and nothing says that one did.
  await go('/safety');
  await press('احفظي كملف');
  await page.getByText('حفظ الملف مش شغال هنا').waitFor();

  await go('/vaccines');
  const source = page.locator('main a[href^="https"]').first();
  await source.click();
  expect(await calls()).toContainEqual(['open', await source.getAttribute('href')]);
  await page.goBack();
  await expect.poll(() => page.evaluate(() => location.hash)).toBe('#/safety');
  expect(errors).toEqual([]);
  await context.close();
});
