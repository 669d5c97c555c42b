import { type SiteReply, siteBase, siteJson } from '../services/site';
import { type Fields, isFields, storageGet } from '../services/stores/storage';
import { textOf } from '../services/stores/storedJson';
import { type ExtraPage, readExtraPages } from './extraPage';
import { ownerTokenKey } from './ownerDevice';

/** The way to the site's service for its owner, and what it answers. Forms and pages of the owner lean on this file. */

const timeLimit = 15_000;

export interface OwnerReply {
  /** The site has done what was asked. */
  ok: boolean;
  /** Why not: 'offline' when no readable answer came, 'bad_password' when the sign-in has ended, or the site's word. */
  error: string;
  data: Fields;
}

/** Asks the owner's service. Never throws. */
export const postOwnerApi = (body: Fields, timeoutMs = timeLimit): Promise<SiteReply> =>
  siteJson(`${siteBase}/api/admin`, { body, timeoutMs, cache: 'no-store' });

function readReply({ status, data }: SiteReply): OwnerReply {
  if (status === 0 || !isFields(data)) return { ok: false, error: 'offline', data: {} };
  return { ok: data.ok === true, error: data.ok === true ? '' : textOf(data.error, 'refused'), data };
}

/** What the owner does, signed with the token of this device. */
export const postOwnerAction = async (fields: Fields): Promise<OwnerReply> =>
  readReply(await postOwnerApi({ token: storageGet(ownerTokenKey), ...fields }));

interface Sent {
  id: number;
  /** ISO 8601 */
  created_at: string;
}

export interface OwnerDashboard {
  /** Registrations */
  count: number;
  rating: { count: number; avg: number };
  ratings: (Sent & { stars: number; comment: string })[];
  reports: (Sent & { page: string; text: string })[];
  opinions: (Sent & { kind: string; text: string; page: string; answer: string })[];
  /** How often a page was opened, and how many seconds it was read. */
  hits: { page: string; n: number; sec: number; section: string }[];
  noresults: { q: string; c: number }[];
  searchTop: { q: string; c: number }[];
  banner: string;
  useful: { page: string; y: number; n: number }[];
  /** The last review of a page by its route: 'YYYY-MM-DD' */
  reviews: Record<string, string>;
  cityCounts: { city: string; c: number }[];
  genderCounts: { g: string; c: number }[];
  ageBands: { band: string; c: number }[];
  /** The owner's pages, the hidden ones included. */
  content: ExtraPage[];
}

/** The records of a list, each with the fields of the blank one. */
function records<Row extends Record<string, string | number>>(json: unknown, blank: Row): Row[] {
  const fill = (found: Fields) =>
    Object.entries(blank).map(([name, empty]) => [
      name,
      typeof empty === 'number' ? Number(found[name]) || 0 : textOf(found[name]),
    ]);
  return (Array.isArray(json) ? json : []).filter(isFields).map((found) => Object.fromEntries(fill(found)) as Row);
}

const sent = { id: 0, created_at: '' };

/** What the service answers to a request without an action, with its gaps filled. */
export function normalizeDashboard(data: Fields): OwnerDashboard {
  const rating = isFields(data.rating) ? data.rating : {};
  const reviews = isFields(data.reviews) ? data.reviews : {};
  return {
    count: Number(data.count) || 0,
    rating: { count: Number(rating.count) || 0, avg: Number(rating.avg) || 0 },
    ratings: records(data.ratings, { ...sent, stars: 0, comment: '' }),
    reports: records(data.reports, { ...sent, page: '', text: '' }),
    opinions: records(data.opinions, { ...sent, kind: '', text: '', page: '', answer: '' }),
    hits: records(data.hits, { page: '', n: 0, sec: 0, section: '' }),
    noresults: records(data.noresults, { q: '', c: 0 }),
    searchTop: records(data.searchTop, { q: '', c: 0 }),
    banner: textOf(data.banner),
    useful: records(data.useful, { page: '', y: 0, n: 0 }),
    reviews: Object.fromEntries(Object.entries(reviews).map(([route, date]) => [route, textOf(date)])),
    cityCounts: records(data.cityCounts, { city: '', c: 0 }),
    genderCounts: records(data.genderCounts, { g: '', c: 0 }),
    ageBands: records(data.ageBands, { band: '', c: 0 }),
    content: readExtraPages(data.content),
  };
}
