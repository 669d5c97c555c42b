import { expect, test } from 'vitest';
import { dueForReview, readingTime, sectionCounts, topBy, weakestPages } from './figures';
import pages from './reviewPages.built';

test.each([
  [3599, '60 دقيقة'],
  [3600, 'ساعة'],
  [5400, '1.5 ساعة'],
])('%s seconds are %s', (sec, text) => expect(readingTime(sec)).toBe(text));

test('sections add up their pages; of equals the first stays first', () => {
  const hit = (section: string, n: number, sec = 0) => ({ page: '', section, n, sec });
  const sections = sectionCounts([hit('أ', 1, 5), hit('', 2), hit('ب', 1), hit('أ', 1)]);
  expect(topBy('n', sections).map(({ section, n }) => [section, n])).toEqual([
    ['أ', 2],
    ['أخرى', 2],
    ['ب', 1],
  ]);
});

test('the pages that helped least come first, by their share and then by their votes', () => {
  const votes = (page: string, y: number, n: number) => ({ page, y, n });
  const weakest = weakestPages([votes('fine', 9, 1), votes('none', 0, 0), votes('half', 1, 1), votes('more', 2, 2)]);
  expect(weakest.map(({ page }) => page)).toEqual(['more', 'half', 'fine']);
});

test('every medical page is due again after 180 days, and reproductive health comes last', () => {
  const now = Date.parse('2026-12-30T12:00:00Z');
  const [first, second] = pages;
  const reviews = { [first?.route ?? '']: '2026-07-03', [second?.route ?? '']: '2026-07-02' };
  expect(pages).toHaveLength(332);
  const due = dueForReview(pages, reviews, now);
  expect(due).toHaveLength(331);
  expect(due[0]).toBe(second);
  expect(new Set(pages.map(({ route }) => route)).size).toBe(332);
});
