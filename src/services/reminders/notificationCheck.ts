import { appName } from '../../lib/appInfo';
import { askPlugin, exactAlarmsAllowed, nativeShellActive } from './notificationPlugin';
import {
  getNotificationPermission,
  lastNotificationError,
  messageOf,
  notificationId,
  scheduleNotification,
} from './notifications';

/** What helps when reminders come late or not at all. */

export const exactAlarmAdvice = `عشان التذكير يوصل في معاده بالظبط حتى والموبايل قافل الشاشة أو في وضع توفير الطاقة: اسمحي بـ"المنبهات والتذكيرات" من إعدادات التطبيق، ويفضل كمان تقفلي تحسين البطارية (الإعدادات ← التطبيقات ← ${appName} ← البطارية ← بدون قيود). التذكير محلي بالكامل: بيشتغل من غير إنترنت وبيترجع يتجدول لوحده بعد ما تعيدي تشغيل الموبايل.`;

/** Opens the system's page of this app for exact alarms. */
export async function openExactAlarmSettings(): Promise<void> {
  if (nativeShellActive) await askPlugin('changeExactNotificationSetting').catch(() => {});
}

/** Rings after so many seconds, at least 5, and gives their number. */
export function sendTestNotification(seconds = 10): number {
  const wait = Math.max(5, seconds);
  scheduleNotification(
    notificationId('test-notify'),
    Date.now() + wait * 1000,
    appName,
    'التنبيهات شغالة تمام — ده تنبيه تجريبي.',
  );
  return wait;
}

const mark = (good: boolean, yes: string, no: string) => (good ? `✔ ${yes}` : `✘ ${no}`);

async function prayerChannelLine(): Promise<string> {
  const { channels } = await askPlugin('listChannels');
  const channel = channels.find(({ id }) => id === 'athan2');
  if (!channel) return '✘ قناة الأذان لسه مش متعملة — دوسي «تفعيل إشعار الأذان»';
  const importance = channel.importance ?? 0;
  if (importance < 4) {
    return `✘ قناة الأذان مكتومة أو صوتها واطي (أهمية ${importance}): من إعدادات الإشعارات ← الأذان ← خليها «مهم/صوت»`;
  }
  return `✔ قناة الأذان: صوت وأهمية عالية${channel.sound ? '' : ' (من غير صوت الأذان المخصوص، هيستخدم نغمة الجهاز)'}`;
}

async function pendingLines(): Promise<string[]> {
  try {
    const { notifications } = await askPlugin('getPending');
    const planned = mark(
      notifications.length > 0,
      `تنبيهات متجدولة على الجهاز: ${notifications.length}`,
      'مفيش ولا تنبيه متجدول على الجهاز — اختاري مدينتك ودوسي «تفعيل إشعار الأذان»',
    );
    return lastNotificationError ? [planned, `✘ آخر خطأ في الجدولة: ${lastNotificationError}`] : [planned];
  } catch (error) {
    return [`✘ حصل خطأ في الفحص: ${messageOf(error)}`];
  }
}

/** A report in lines: what is set up for reminders, and what is missing. */
export async function notificationSelfCheck(): Promise<string> {
  if (!nativeShellActive) return 'الفحص ده بيشتغل جوه التطبيق على الموبايل بس.';
  const lines = [
    mark(
      (await getNotificationPermission()) === 'granted',
      'إذن الإشعارات: مفعّل',
      `إذن الإشعارات: مقفول (الإعدادات ← التطبيقات ← ${appName} ← الإشعارات)`,
    ),
    mark(
      await exactAlarmsAllowed(),
      'المنبهات الدقيقة: مسموحة',
      'المنبهات الدقيقة: مقفولة (إعدادات التطبيق ← المنبهات والتذكيرات)',
    ),
    await prayerChannelLine().catch(() => ''),
    ...(await pendingLines()),
    `لو كله ✔ والأذان مجاش: افتحي إعدادات الموبايل ← البطارية ← ${appName} ← «بدون قيود»، وفي موبايلات شاومي/أوبو/هواوي/سامسونج فعّلي «التشغيل التلقائي» و«السماح بالعمل في الخلفية».`,
  ];
  return lines.filter(Boolean).join('\n');
}
