import { siteAddress } from '../../lib/settings';
import { runsInNativeShell } from './shell';

declare global {
  interface Window {
    __kirotExtLinks?: boolean;
    __kirotLastExternal?: { href: string; via: 'bridge' | 'native' };
  }
}

const outsideLinkProtocols = [
  'whatsapp:',
  'tel:',
  'mailto:',
  'sms:',
  'intent:',
  'geo:',
  'market:',
  'maps:',
  'itms-apps:',
];

/** Runs when the app starts, also in browsers too old for `URL.canParse`. */
function parsed(address: string, base?: string): URL | undefined {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}

const hostOf = (address: string) => parsed(address)?.hostname ?? '';

export function isOutsideLink(raw: string | null | undefined): boolean {
  const link = (raw ?? '').trim();
  const lower = link.toLowerCase();
  if (outsideLinkProtocols.some((protocol) => lower.startsWith(protocol))) return true;
  const host = /^https?:\/\//.test(lower) && hostOf(link);
  // Links to the app's own site stay inside.
  return Boolean(host) && host !== hostOf(siteAddress) && host !== location.hostname;
}

/** Shows an address outside the app: through the shell's opener, else by a navigation that the shell takes out. */
function openOutsideLink(raw: string): 'bridge' | 'native' {
  const address = parsed(raw, location.href)?.href ?? raw;
  try {
    if (window.KirotOpen?.open) {
      window.KirotOpen.open(address);
      return 'bridge';
    }
  } catch {
    // The navigation below serves as well.
  }
  console.log(`[kirot] open-outside ${address}`);
  location.href = address;
  return 'native';
}

/**
 * In the native shell outside links open outside the app. The link's other handlers still run: some pages note that a
 * call was made.
 */
export function installOutsideLinkInterceptor(): void {
  if (typeof window === 'undefined' || window.__kirotExtLinks) return;
  window.__kirotExtLinks = true;
  document.addEventListener(
    'click',
    (event) => {
      if (!runsInNativeShell() || !(event.target instanceof Element)) return;
      const href = event.target.closest('a[href]')?.getAttribute('href');
      if (!href || !isOutsideLink(href)) return;
      event.preventDefault();
      window.__kirotLastExternal = { href, via: openOutsideLink(href) };
    },
    { capture: true },
  );
}
