import { isNativePlatform, shellPlugin } from '../phone/shell';

/** The shell's notification plug-in: it rings with the app closed. Asked about once, when the app starts. */
export const nativeShellActive = isNativePlatform();

export interface PluginNotification {
  id: number;
  title: string;
  body: string;
  channelId: string;
  schedule: { at: Date; every?: 'day'; allowWhileIdle: true };
}

interface Channel {
  id: string;
  name: string;
  description?: string;
  /** 1 to 5. */
  importance?: number;
  sound?: string;
  vibration?: boolean;
  /** 1: its notifications are readable on a locked screen. */
  visibility?: number;
}

interface LocalNotifications {
  schedule(request: { notifications: PluginNotification[] }): Promise<unknown>;
  cancel(request: { notifications: { id: number }[] }): Promise<unknown>;
  getPending(): Promise<{ notifications: { id: number }[] }>;
  checkPermissions(): Promise<{ display: string }>;
  requestPermissions(): Promise<{ display: string }>;
  createChannel(channel: Channel): Promise<unknown>;
  deleteChannel(channel: { id: string }): Promise<unknown>;
  listChannels(): Promise<{ channels: Channel[] }>;
  checkExactNotificationSetting(): Promise<{ exact_alarm: string } | undefined>;
  changeExactNotificationSetting(): Promise<unknown>;
}

/** The plug-in is called at once, before this returns. Rejects when it lacks the operation. */
export async function askPlugin<Name extends keyof LocalNotifications>(
  name: Name,
  ...request: Parameters<LocalNotifications[Name]>
): Promise<Awaited<ReturnType<LocalNotifications[Name]>>> {
  const plugin = shellPlugin<LocalNotifications>('LocalNotifications') as
    | Record<string, (...request: unknown[]) => Promise<never>>
    | undefined;
  if (!plugin?.[name]) throw new Error(`LocalNotifications.${name} is missing`);
  return plugin[name](...request);
}

/** Whether alarms ring to the minute. */
export async function exactAlarmsAllowed(): Promise<boolean> {
  if (!nativeShellActive) return true;
  const setting = await askPlugin('checkExactNotificationSetting').catch(() => undefined);
  return !setting || setting.exact_alarm === 'granted';
}

const ignore = () => {};
const heard = { vibration: true, visibility: 1 };

/** The calls to prayer have sounds of their own, and ring without them where the shell lacks the files. */
const prayerChannels = [
  {
    channel: { id: 'athan2', name: 'الأذان', description: 'تنبيه وقت الصلاة بصوت الأذان', sound: 'adhan.mp3' },
    silent: { id: 'athan2', name: 'الأذان', description: 'تنبيه وقت الصلاة' },
  },
  {
    channel: {
      id: 'athan2-fajr',
      name: 'أذان الفجر',
      description: 'أذان الفجر بصوت «الصلاة خير من النوم»',
      sound: 'adhan_fajr.mp3',
    },
    silent: { id: 'athan2-fajr', name: 'أذان الفجر', description: 'أذان الفجر' },
  },
];

async function createChannels(): Promise<void> {
  await askPlugin('deleteChannel', { id: 'athan' }).catch(ignore);
  for (const { channel, silent } of prayerChannels) {
    await askPlugin('createChannel', { ...channel, ...heard, importance: 5 })
      .catch(() => askPlugin('createChannel', { ...silent, ...heard, importance: 5 }))
      .catch(ignore);
  }
  await askPlugin('createChannel', {
    id: 'dhikr',
    name: 'الأذكار والتذكير',
    description: 'تذكير بالذكر ومواعيد الرعاية',
    ...heard,
    importance: 4,
  }).catch(ignore);
}

let notificationChannelsReady: Promise<void> | undefined;

/** Creates the channels, once after each start. */
export function ensureNotificationChannels(): Promise<void> {
  if (!nativeShellActive) return Promise.resolve();
  notificationChannelsReady ??= createChannels();
  return notificationChannelsReady;
}
