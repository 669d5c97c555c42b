import { spanOf } from '../../lib/counted';
import type { OwnerDashboard } from '../ownerApi';

/** What the page reckons from the counts of the site. */

export interface SectionCount {
  section: string;
  n: number;
  sec: number;
}

/** Opens and reading time of whole sections, in the order in which they first come. */
export function sectionCounts(hits: OwnerDashboard['hits']): SectionCount[] {
  const sections = new Map<string, SectionCount>();
  for (const { section, n, sec } of hits) {
    const name = section || 'أخرى';
    const before = sections.get(name);
    sections.set(name, { section: name, n: (before?.n ?? 0) + n, sec: (before?.sec ?? 0) + sec });
  }
  return [...sections.values()];
}

export const topBy = (key: 'n' | 'sec', list: readonly SectionCount[], most = 12): SectionCount[] =>
  [...list].sort((one, other) => other[key] - one[key]).slice(0, most);

export const readingTime = (sec: number): string =>
  sec >= 3600 ? spanOf(Math.round(sec / 360) / 10, 'ساعة', 'ساعات') : spanOf(Math.round(sec / 60), 'دقيقة', 'دقايق');

export interface Judged {
  page: string;
  y: number;
  n: number;
  /** The share of those who found no use in it. */
  ratio: number;
}

/** The pages that helped least; of equals the one that more people judged. */
export const weakestPages = (useful: OwnerDashboard['useful']): Judged[] =>
  useful
    .filter(({ y, n }) => y + n > 0)
    .map((votes) => ({ ...votes, ratio: votes.n / (votes.y + votes.n) }))
    .sort((one, other) => other.ratio - one.ratio || other.y + other.n - one.y - one.n)
    .slice(0, 20);

export const reviewIntervalDays = 180;

/** The pages that nobody reviewed for so long. The site dates its reviews in UTC. */
export function dueForReview<Page extends { route: string }>(
  pages: readonly Page[],
  reviews: Record<string, string>,
  now: number,
): Page[] {
  const cutOff = new Date(now - reviewIntervalDays * 86_400_000).toISOString().slice(0, 10);
  return pages.filter(({ route }) => (reviews[route] ?? '') < cutOff);
}
