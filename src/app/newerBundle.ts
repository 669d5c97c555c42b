import { siteBase } from '../services/site';
import { session } from '../services/stores/storage';

const bundlePath = /\/assets\/index-[^"']+?\.js/;

/** Whether somebody has touched the page. The first field of the search takes words before the app has come. */
let isInUse = document.activeElement !== document.body;
const use = () => {
  isInUse = true;
};
for (const sign of ['pointerdown', 'keydown', 'wheel'])
  addEventListener(sign, use, { capture: true, once: true, passive: true });

/**
 * Reloads once in a session when another build opens now than the one that runs. The service worker answers this request
 * when it has looked for a new build and stored it, which can take a while: somebody who has touched the page by then is
 * left alone, and gets the new build with the next start.
 */
export async function checkForNewerBundle(): Promise<void> {
  try {
    const page = await (await fetch(`${siteBase}/`, { cache: 'no-store' })).text();
    const served = bundlePath.exec(page)?.[0];
    const running = document.querySelector<HTMLScriptElement>('script[src*="/assets/index-"]')?.src;
    if (!served || !running || running.endsWith(served) || isInUse || session.get('kirot_rl')) return;
    // Without the mark the page could reload for ever.
    if (session.set('kirot_rl', '1')) location.reload();
  } catch {
    // Offline: the running build serves well.
  }
}
