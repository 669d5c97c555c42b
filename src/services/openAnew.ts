import { runsInNativeShell } from './shell';

/** How long somebody waits to hear that there is still no line */
const patienceMs = 5000;

/** The service worker begins with one of these pages when no line answers. */
const isOnDevice = async (): Promise<boolean> =>
  Boolean(navigator.serviceWorker?.controller && ((await caches.match('/whole')) ?? (await caches.match('/'))));

const siteAnswers = (): Promise<boolean> =>
  Promise.race([
    fetch('/', { method: 'HEAD', cache: 'no-store' }).then(({ ok }) => ok),
    new Promise<boolean>((resolve) => setTimeout(resolve, patienceMs, false)),
  ]);

/**
 * Opens the app anew. False where nothing would be won: a missing page comes with the line alone, and before the device
 * holds a copy, a reload would close what still runs, the emergency pages among it. `isBroken`: what is here has fallen.
 */
export async function openAnew(isBroken = false): Promise<boolean> {
  const fromDevice = runsInNativeShell() || (isBroken && (await isOnDevice().catch(() => false)));
  const opens = fromDevice || (await siteAnswers().catch(() => false));
  if (opens) location.reload();
  return opens;
}
