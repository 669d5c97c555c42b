import { useEffect, useState } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { daysBetween, localDateKey } from '../../lib/dates';
import { onReturn } from '../../services/phone/shell';
import {
  canNotifyInBackground,
  getNotificationPermission,
  notificationId,
  scheduleNotification,
} from '../../services/reminders/notifications';
import { allowReminders } from '../../services/reminders/planReminders';
import { currentRoutePath, useRoutePath } from '../../services/route';
import { storageGet, storageSet } from '../../services/stores/storage';
import { useStore } from '../../services/stores/store';
import { playPrayerBeep } from '../prayerBeep';
import { isPrayerConfigured, loadPrayerSettings, prayerStore } from '../prayerSettings';
import { announcedForMs, isQuietPage, takeDuePrayer } from './announcement';
import type { Prayer } from './moments';
import { asking, PrayerPrompt, usePlaceQuestion } from './PrayerPrompt';
import { callToPrayer } from './reminders';
import './prayer.css';

const canEverNotify = canNotifyInBackground || 'Notification' in window;

/** Whether the device keeps quiet about prayers although there is a place to count for. */
function useSilence(path: string): [isSilent: boolean, ask: () => Promise<boolean>] {
  const [settings] = useStore(prayerStore);
  const [isSilent, setSilent] = useState(false);
  const hasPlace = isPrayerConfigured(settings);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it may have been allowed on the page just left
  useEffect(() => {
    if (!hasPlace || !canEverNotify) return setSilent(false);
    let gone = false;
    const read = () =>
      asking.then(getNotificationPermission).then((permission) => gone || setSilent(permission !== 'granted'));
    read();
    const stop = onReturn(read);
    return () => {
      gone = true;
      stop();
    };
  }, [hasPlace, path]);
  const ask = async () => {
    const allowed = await allowReminders();
    setSilent(!allowed);
    return allowed;
  };
  return [isSilent, ask];
}

/** A browser promises less than the app on a phone. */
const offText = canNotifyInBackground
  ? 'تنبيهات الصلاة مقفولة على الجهاز، فمش هتوصلك.'
  : 'تنبيه الصلاة مقفول. بييجي والتطبيق مفتوح بس.';

/** Over the header: there is nothing below it that somebody reads or fills in. */
function NotificationBar({ ask, onLater }: { ask: () => Promise<boolean>; onLater: () => void }) {
  const [isRefused, setRefused] = useState(false);
  return (
    <div class="dz-top is-off" role="alert">
      {isRefused ? 'إذن الإشعارات ماتفعّلش.' : offText}
      <div class="dz-actions">
        {isRefused ? (
          <PageLink to="/prayer" class="dz-btn">
            صفحة الصلاة
          </PageLink>
        ) : (
          <button type="button" class="dz-btn" onClick={async () => setRefused(!(await ask()))}>
            فعّلي الإشعارات
          </button>
        )}
        <button type="button" class="dz-btn is-quiet" onClick={onLater}>
          مش دلوقتي
        </button>
      </div>
    </div>
  );
}

function PrayerAlert({ prayer, onSeen }: { prayer: Prayer; onSeen: () => void }) {
  return (
    <div class="dz-top" role="alert">
      حان الآن وقت صلاة {prayer.name}
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={onSeen}>
          تمام
        </button>
        <PageLink to="/prayer" class="dz-btn is-quiet">
          مكاني
        </PageLink>
      </div>
    </div>
  );
}

const lookEveryMs = 15_000;

/** The prayer whose time has come while the app is open, until somebody has seen it. */
function useAnnouncement(): [prayer: Prayer | undefined, seen: () => void] {
  const [prayer, setPrayer] = useState<Prayer>();
  useEffect(() => {
    const look = () => {
      // «Now» is true for a few minutes only, also where the page stood open overnight.
      setPrayer((shown) => (shown && Date.now() - shown.at < announcedForMs ? shown : undefined));
      if (isQuietPage(currentRoutePath())) return;
      const settings = loadPrayerSettings();
      const due = takeDuePrayer(settings);
      if (!due) return;
      setPrayer(due);
      if (settings?.sound) playPrayerBeep();
      if (canNotifyInBackground || !document.hidden) return;
      // Open, but behind something else: the message at the top would be seen too late.
      const { title, body } = callToPrayer(due);
      scheduleNotification(notificationId(`pray-${due.id}`), Date.now() + 1000, title, body);
    };
    look();
    const timer = setInterval(look, lookEveryMs);
    document.addEventListener('visibilitychange', look);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', look);
    };
  }, []);
  return [prayer, () => setPrayer(undefined)];
}

const putOffKey = 'kirot-prayer-later';
const restDays = 7;

/** Whoever does not want to be told now has a week of rest. */
const isPutOffStill = () => daysBetween(storageGet(putOffKey), localDateKey()) < restDays;

/** One message at the top edge: a prayer whose time has come, else that the device is silent about them. */
function TopMessage({ path }: { path: string }) {
  const [prayer, seen] = useAnnouncement();
  const [isSilent, ask] = useSilence(path);
  const [isPutOff, setPutOff] = useState(isPutOffStill);
  const isAsked = usePlaceQuestion();
  if (isQuietPage(path)) return null;
  if (prayer) return <PrayerAlert prayer={prayer} onSeen={seen} />;
  // Its own pages say the same, and more; the question for a place asks for the permission itself.
  if (!isSilent || isPutOff || isAsked || ['/prayer', '/athan-diag'].includes(path)) return null;
  const putOff = () => {
    storageSet(putOffKey, localDateKey());
    setPutOff(true);
  };
  return <NotificationBar ask={ask} onLater={putOff} />;
}

/** The start page asks among its own cards, the prayer times above their list. */
const asksItself = ['/', '/today', '/prayer'];

/** Below any other page the question for a place moves nothing, and nobody reads around it. */
export function PrayerPromptAndAlerts() {
  const path = useRoutePath();
  return (
    <>
      <TopMessage path={path} />
      {!asksItself.includes(path) && !isQuietPage(path) && <PrayerPrompt />}
    </>
  );
}
