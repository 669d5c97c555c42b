import { appName } from '../../lib/appInfo';
import { addDays } from '../../lib/dates';
import { canNotifyInBackground, notificationId } from '../../services/reminders/notifications';
import { type Reminder, registerReminders } from '../../services/reminders/planReminders';
import { storageSet } from '../../services/stores/storage';
import { isPrayerConfigured, type PrayerSettings, prayerStore } from '../prayerSettings';
import { dayAtPlace, type Prayer, prayersOn, withOtherClock } from './moments';

/** The phone goes on ringing for so long when nobody opens the app. */
const plannedDays = 14;
/** Nearer than this the open app announces the prayer itself. */
const soonestMs = 20_000;

export const callToPrayer = ({ id, name }: Pick<Prayer, 'id' | 'name'>) => ({
  title: appName,
  body: `حان الآن موعد أذان ${name}${id === 'fajr' ? ' — الصلاة خير من النوم' : ''}`,
  channel: id === 'fajr' ? 'athan-fajr' : 'athan',
});

/** Empty where nothing rings with the app closed: an open app shows its own alert. */
function prayerReminders(settings: PrayerSettings | null, now: number): Reminder[] {
  if (!isPrayerConfigured(settings)) return [];
  // By which clock and on which day they were planned, for whoever looks into a phone that stayed silent.
  const clock = new Date(now);
  storageSet('kirot-prayer-sig', `${clock.getTimezoneOffset()}|${clock.toDateString()}`);
  if (!canNotifyInBackground) return [];
  const today = dayAtPlace(settings, new Date(now));
  return Array.from({ length: plannedDays }, (_, day) =>
    prayersOn(settings, addDays(today, day)).map((prayer) => ({
      ...callToPrayer(withOtherClock(prayer, settings, clock)),
      id: notificationId(`pray-${prayer.id}`, day),
      at: prayer.at,
      soonestMs,
    })),
  ).flat();
}

export const schedulePrayerNotifications = (): void =>
  registerReminders('prayer', (now) => prayerReminders(prayerStore.load(), now), prayerStore);
