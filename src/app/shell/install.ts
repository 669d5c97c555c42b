import { latestApkPath } from '../../lib/appInfo';
import { siteAddress, updateServer } from '../../lib/settings';
import { storageGet, storageSet } from '../../services/stores/storage';

/** When the app offers itself for the home screen, and what it knows of newer versions. */

export const installHideKey = 'kirot-install-hide';
export const installHideDays = 14;
export const updateVersionsUrl = `${updateServer}/apk/versions.json`;
export const updateSeenKey = 'kirot-update-seen-v1';
export const latestApkUrl = siteAddress + latestApkPath;

export function isStandaloneDisplay(): boolean {
  try {
    return (
      matchMedia('(display-mode: standalone)').matches || (navigator as { standalone?: boolean }).standalone === true
    );
  } catch {
    return false;
  }
}

export function isInstallHidden(now: number = Date.now()): boolean {
  const dismissedAt = Number(storageGet(installHideKey)) || 0;
  // A day that is still to come was noted under a wrong clock.
  return dismissedAt <= now && now - dismissedAt < installHideDays * 86_400_000;
}

export const hideInstall = (): boolean => storageSet(installHideKey, String(Date.now()));

/** Safari on a phone or tablet has no prompt of its own: the steps are told. */
export const isIosSafari = (userAgent: string): boolean =>
  /iPad|iPhone|iPod/.test(userAgent) && !/CriOS|FxiOS/.test(userAgent);

export interface UpdateOffer {
  code: number;
  name: string;
  apk: string;
  notes: string;
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** People install a package over their own app: it comes from the server that lists it, unread on the way. */
function isFromUpdateServer(address: string): boolean {
  try {
    const { protocol, origin } = new URL(address);
    return protocol === 'https:' && origin === new URL(updateVersionsUrl, location.href).origin;
  } catch {
    return false;
  }
}

/** The newer version that the server lists, or null. */
export function readUpdate(list: unknown, ownCode: number): UpdateOffer | null {
  const app = (list as { apps?: { kirot?: Record<string, unknown> } } | null)?.apps?.kirot;
  const code = Number(app?.versionCode) || 0;
  if (!app || code <= ownCode) return null;
  const apk = text(app.apk);
  return {
    code,
    name: text(app.versionName),
    apk: isFromUpdateServer(apk) ? apk : latestApkUrl,
    notes: text(app.notes).slice(0, 2000),
  };
}
