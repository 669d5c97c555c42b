import { useState } from 'preact/hooks';
import { runsInNativeShell } from '../services/phone/shell';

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
async function openAnew(isBroken = false): Promise<boolean> {
  const fromDevice = runsInNativeShell() || (isBroken && (await isOnDevice().catch(() => false)));
  const opens = fromDevice || (await siteAnswers().catch(() => false));
  if (opens) location.reload();
  return opens;
}

/** For a page whose code did not come, or an app that is broken. */
export function OpenAnew({ quiet = false, isBroken = false }: { quiet?: boolean; isBroken?: boolean }) {
  const [stays, setStays] = useState(false);
  return (
    <>
      <div class="dz-actions">
        <button
          type="button"
          class={quiet ? 'dz-btn is-quiet' : 'dz-btn'}
          onClick={async () => setStays(!(await openAnew(isBroken)))}
        >
          جربي تاني
        </button>
      </div>
      <p class="dz-status" role="status">
        {stays && 'النت لسه مش واصل. جربي كمان شوية.'}
      </p>
    </>
  );
}
