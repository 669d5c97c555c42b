import { siteAddress } from '../lib/settings';
import { runsInNativeShell } from './phone/shell';

/** Prefix of the services that live on the page's own origin: the site's address where the page is served locally. */
export const siteBase =
  typeof location !== 'undefined' && (location.hostname === 'localhost' || runsInNativeShell()) ? siteAddress : '';

/** The app's address for people: what is shared leads there. */
export const ownAddress = (): string => siteAddress || location.origin;

export interface SiteRequest {
  /** Sent as JSON in a POST request. */
  body?: unknown;
  /** The request is given up after this time. */
  timeoutMs?: number;
  cache?: RequestCache;
}

/** `status` 0: nothing came back, or it was no JSON. */
export interface SiteReply {
  ok: boolean;
  status: number;
  data: unknown;
}

/** Asks a service of the site. Never throws: a failure is a reply that is not ok. */
export async function siteJson(address: string, request: SiteRequest = {}): Promise<SiteReply> {
  const { body, timeoutMs = 12_000, cache } = request;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeoutMs);
  try {
    const reply = await fetch(address, {
      signal: abort.signal,
      ...(cache && { cache }),
      ...(body !== undefined && {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(body),
      }),
    });
    return { ok: reply.ok, status: reply.status, data: await reply.json() };
  } catch {
    return { ok: false, status: 0, data: undefined };
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Sends a count to the site, also when the page closes meanwhile. Tells whether it arrived: a hotel's network answers
 * everything with its own page.
 */
export const beacon = (path: string, body: unknown): Promise<boolean> =>
  fetch(siteBase + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    keepalive: true,
  }).then(
    ({ ok, headers }) => ok && !headers.get('Content-Type')?.startsWith('text/html'),
    () => false,
  );
