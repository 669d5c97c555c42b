import { whenIdle } from '../services/idle';
import { currentRoutePath } from '../services/route';
import { beacon } from '../services/site';
import { parseJson, session } from '../services/stores/storage';
import { isOwnerDevice } from './ownerDevice';

/**
 * Counts without any personal data: which pages open, for how long, which searches find something. The owner's own use is
 * counted nowhere.
 */

/** Adds an entry to a list of this session. False when it stood there already, or the list cannot be kept. */
export function addOnce(key: string, entry: string, most: number): boolean {
  const text = session.get(key);
  const list = text ? parseJson(text) : [];
  if (!Array.isArray(list) || list.includes(entry)) return false;
  return session.set(key, JSON.stringify([...list, entry].slice(-most)));
}

/** The section of every page that no subject claims. */
const otherPages = 'صفحات عامة';

/** The sections of the pages that were opened, as far as they are known. */
const sections = new Map<string, string>();

/** Finds the section of a page, after everything that people wait for. */
async function classify(route: string): Promise<void> {
  if (sections.has(route)) return;
  await whenIdle();
  try {
    const { analyticsSectionOf } = await import('./analyticsSections');
    sections.set(route, (await analyticsSectionOf(route)) ?? otherPages);
  } catch {
    // Without the network it stays among the others.
  }
}

interface PageRecord {
  route: string;
  /** How long the page was read. Without it the record counts a visit. */
  sec?: number;
}

/** Records whose section is still looked for. */
const waiting = new Set<PageRecord>();

function send(record: PageRecord): void {
  if (!waiting.delete(record) || isOwnerDevice()) return;
  const { route, ...time } = record;
  beacon('/api/hit', { page: route.slice(0, 120), ...time, section: sections.get(route) ?? otherPages });
}

function report(record: PageRecord): void {
  waiting.add(record);
  if (sections.has(record.route)) send(record);
  else classify(record.route).then(() => send(record));
}

let timedRoute = '';
let shownAt = 0;

/** Ends the present stretch of reading, and reports it when it was one. */
export function flushPageTime(): void {
  if (!timedRoute || !shownAt) return;
  const sec = Math.round((Date.now() - shownAt) / 1000);
  shownAt = 0;
  if (sec < 2 || sec > 1800 || timedRoute === '/owner') return;
  report({ route: timedRoute, sec });
}

export function reportPageView(): void {
  const route = currentRoutePath();
  if (isOwnerDevice() || route === timedRoute) return;
  flushPageTime();
  timedRoute = route;
  shownAt = Date.now();
  if (route === '/owner') return;
  if (addOnce('kirot-hits-s', route, 150)) report({ route });
  else classify(route);
}

/** The app may not come back: what is known goes out now. */
function leave(): void {
  flushPageTime();
  for (const record of waiting) send(record);
}

/** Counts the page that is open, and every later one. */
export function startPageCounters(): void {
  reportPageView();
  addEventListener('hashchange', reportPageView);
  addEventListener('pagehide', leave);
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') leave();
    else shownAt = Date.now();
  });
}

/** Seven digits or more, also as people group them. A reading like 140/90 is none. */
const phoneNumber = /[+(]?\p{Nd}(?:[\s().‐-–-]*\p{Nd}){6,}/gu;
/** Marks of direction come along when a number is copied. */
const directionMarks = /\p{Bidi_Control}/gu;

const withoutPhoneNumbers = (text: string) =>
  text.replace(directionMarks, '').replace(phoneNumber, ' ').replace(/\s+/g, ' ').trim();

function reportSearch(path: string, key: string, query: string): void {
  const q = withoutPhoneNumbers(query).slice(0, 120);
  if (!isOwnerDevice() && q.length >= 2 && addOnce(key, q, 80)) beacon(path, { q });
}

export const reportSearchNoResult = (query: string): void => reportSearch('/api/noresult', 'kirot-nr-s', query);
export const reportSearchHit = (query: string): void => reportSearch('/api/searchhit', 'kirot-sh-s', query);
