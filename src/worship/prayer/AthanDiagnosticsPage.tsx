import type { ComponentChildren } from 'preact';
import { useCallback, useEffect, useState } from 'preact/hooks';
import { PageTitle } from '../../kit/PageTitle';
import { addDays, localDateKey } from '../../lib/dates';
import { clockLabel, longDate } from '../../lib/dateText';
import { openExactAlarmSettings } from '../../services/reminders/notificationCheck';
import { askPlugin, exactAlarmsAllowed } from '../../services/reminders/notificationPlugin';
import {
  canNotifyInBackground,
  getNotificationPermission,
  lastNotificationError,
  messageOf,
} from '../../services/reminders/notifications';
import { rearmReminders } from '../../services/reminders/planReminders';
import { isPrayerConfigured, loadPrayerSettings, type PrayerSettings } from '../prayerSettings';
import { type AthanStatus, athanDiagPlugin } from './athanDiagPlugin';
import { dayAtPlace, prayersOn } from './moments';
import '../../kit/log/log.css';
import './prayer.css';

/** One that rings at this very moment is no longer the next one. */
const soonestMs = 15_000;
const searchedDays = 7;

/** In words: when the phone should ring next, by its own clock. */
function nextAthanText(settings: PrayerSettings | null, now: Date = new Date()): string {
  if (!isPrayerConfigured(settings)) return 'مفيش مدينة متسجلة — اختاري المدينة من صفحة الصلاة الأول';
  const today = dayAtPlace(settings, now);
  const [next] = Array.from({ length: searchedDays + 1 }, (_, days) => prayersOn(settings, addDays(today, days)))
    .flat()
    .filter(({ at }) => at > now.getTime() + soonestMs)
    .sort((one, other) => one.at - other.at);
  if (!next) return 'مش قادر أحسب — اختاري المدينة من صفحة الصلاة';
  const at = new Date(next.at);
  return `${next.name} — ${longDate(localDateKey(at), { year: false })} الساعة ${clockLabel(at.getHours(), at.getMinutes())}`;
}

interface Readings {
  status?: AthanStatus | undefined;
  permission: string;
  exactAlarms?: boolean | undefined;
  pending?: number | undefined;
  nextAthan: string;
  error: string;
}

const unread: Readings = { permission: '...', nextAthan: '...', error: '' };

const orNothing = () => undefined;

/** Each reading fails on its own. */
async function readDevice(): Promise<Readings> {
  const [status, permission, exactAlarms, pending] = await Promise.all([
    athanDiagPlugin()?.status?.().catch(orNothing),
    getNotificationPermission(),
    exactAlarmsAllowed().catch(orNothing),
    askPlugin('getPending').then((list) => list?.notifications?.length ?? 0, orNothing),
  ]);
  const nextAthan = nextAthanText(loadPrayerSettings());
  return { status, permission, exactAlarms, pending, nextAthan, error: lastNotificationError };
}

export const yesNoText = (yes: boolean): string => (yes ? 'نعم' : 'لأ');
const unreadable = 'مش مقروء';

/** Label, value, and whether the value explains a call to prayer that did not come. */
type Row = readonly [label: string, value: ComponentChildren, isBad?: boolean];

function rowsOf({ status, permission, exactAlarms, pending, nextAthan, error }: Readings): Row[] {
  const may = (allowed: boolean | undefined): [string, boolean] => [
    allowed === undefined ? unreadable : yesNoText(allowed),
    allowed === false,
  ];
  const channel = status?.channelExists ? `موجودة (أهمية ${status.channelImportance})` : 'لسه مش متعملة';
  const rows: Row[] = [
    ['إذن الإشعارات', ...may(permission === 'granted')],
    ['إذن المنبه الدقيق (النظام)', ...may(status?.exactAlarm ?? exactAlarms)],
    ['استثناء البطارية', ...may(status?.batteryExempt)],
    ['قناة الأذان', status ? channel : unreadable, status?.channelOn === false],
    ['إشعارات التطبيق مسموحة', ...may(status?.notifications)],
    ['إذن إعادة الجدولة بعد الريستارت', ...may(status?.bootPermission)],
    ['تنبيهات متجدولة على الجهاز', pending ?? unreadable, pending === 0],
    ['موعد الأذان الجاي', nextAthan],
    ['الجهاز', status ? <bdi>{`${status.manufacturer} ${status.model} · أندرويد ${status.sdk}`}</bdi> : unreadable],
  ];
  return error ? [...rows, ['آخر خطأ في الجدولة', <bdi key="error">{error}</bdi>, true]] : rows;
}

const insideOnly = 'التجربة دي بتشتغل جوه التطبيق بس.';

/** A real alarm of the system. Says when it rings, or why it does not. */
async function testAlarm(): Promise<string> {
  const plugin = athanDiagPlugin();
  if (!plugin?.testIn) return insideOnly;
  try {
    const { at, exact } = await plugin.testIn({ seconds: 60 });
    const parts = { hour: '2-digit', minute: '2-digit', second: '2-digit' } as const;
    const clock = new Date(at).toLocaleTimeString('ar-EG', parts);
    const kind = exact ? ' (منبه دقيق).' : ' (منبه غير دقيق — فعّلي «المنبهات والتذكيرات»).';
    return `اتجدول تنبيه حقيقي الساعة ${clock}${kind} اقفلي التطبيق واستني.`;
  } catch (error) {
    return `فشل: ${messageOf(error)}`;
  }
}

type Action = readonly [label: string, act: () => unknown];

export function AthanDiagnosticsPage() {
  const [readings, setReadings] = useState(unread);
  const [message, setMessage] = useState('');
  const refresh = useCallback(async () => {
    setMessage('بنقرا من الجهاز...');
    setReadings(await readDevice());
    setMessage('');
  }, []);
  useEffect(() => {
    refresh();
  }, [refresh]);

  const test = async () => {
    setMessage('بنجدول تنبيه بعد ٦٠ ثانية من النظام مباشرة...');
    setMessage(await testAlarm());
  };
  const planAgain = () => {
    rearmReminders();
    refresh();
  };
  const inApp: readonly Action[] = [
    ['جدول ١٤ يوم', planAgain],
    ['إعدادات المنبه الدقيق', openExactAlarmSettings],
    ['إعدادات البطارية', () => athanDiagPlugin()?.openBattery?.().catch(orNothing)],
  ];
  const actions: readonly Action[] = [...(canNotifyInBackground ? inApp : []), ['حدّث الأرقام', refresh]];
  return (
    <>
      <PageTitle>تشخيص الأذان</PageTitle>
      <p class="dz-wp">كل رقم هنا مقروء من الموبايل دلوقتي. لو حاجة ✘ دي السبب.</p>
      <section class="dz-sec">
        <ul class="dz-vals is-told">
          {rowsOf(readings).map(([label, value, isBad]) => (
            <li key={label} class={isBad ? 'is-bad' : undefined}>
              {label}
              <b>
                {isBad && '✘ '}
                {value}
              </b>
            </li>
          ))}
        </ul>
      </section>
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={test}>
          جرّبي دلوقتي (٦٠ ثانية)
        </button>
        {actions.map(([label, act]) => (
          <button key={label} type="button" class="dz-btn is-quiet" onClick={act}>
            {label}
          </button>
        ))}
      </div>
      <p class="dz-wp" role="status">
        {message}
      </p>
      <p class="dz-small">
        {canNotifyInBackground
          ? 'التجربة بتحط تنبيه حقيقي في منبه النظام بعد ٦٠ ثانية — مش مؤقت جوه التطبيق. لو التطبيق قافل ووصل، يبقى مسار الأذان سليم على الجهاز.'
          : 'أنتي على المتصفح: الأرقام دي بتظهر كاملة جوه التطبيق بس، والأذان بييجي والتطبيق مفتوح.'}
      </p>
    </>
  );
}
