import { expect, test } from 'vitest';
import { siteSearch } from '../siteSearch';
import { boundedEditDistance } from '../words/editDistance';
import { rankSearchEntries } from './ranking';
import { makeSearchEntry, type SearchRecord } from './searchText';

const page = (record: Partial<SearchRecord>) =>
  makeSearchEntry({ to: '/page', label: 'صفحة', hint: '', body: 'نص', ...record });

test.each<[string, string, Partial<SearchRecord>, number, boolean]>([
  ['the title', 'سكري', { label: 'السكري' }, 160, false],
  ['a word of the title', 'قرمزي', { label: 'اللون القرمزي' }, 96, false],
  ['the hint', 'قرمزي', { hint: 'لون قرمزي' }, 48, false],
  ['the keywords before the hint', 'قرمزي', { hint: 'لون قرمزي', kw: 'قرمزي' }, 12.8, false],
  ['the keywords of a page without a text', 'قرمزي', { body: '', kw: 'قرمزي' }, 19.2, false],
  ['the text', 'قرمزي', { body: 'لون قرمزي' }, 28.8, false],
  ['another name for the title', 'diabetes', { label: 'السكري' }, 88, true],
  ['another name in the title', 'diabetes', { label: 'مرض السكري' }, 55, true],
  ['another name in the hint', 'diabetes', { hint: 'مرض السكري' }, 26, true],
  ['another name in the keywords', 'diabetes', { kw: 'سكري' }, 5, true],
  ['another name in the keywords alone', 'diabetes', { body: '', kw: 'سكري' }, 7, true],
  ['another name in the text', 'diabetes', { body: 'مرض السكري' }, 12, true],
])('%s counts as it should', (_, query, record, base, viaSyn) => {
  const [result] = rankSearchEntries(query, [page(record)]);
  expect(result).toMatchObject({ matched: 1, viaSyn });
  expect(result?.base).toBeCloseTo(base);
  expect(result?.score).toBeCloseTo(base + 55);
});

const routes = (query: string, records: readonly Partial<SearchRecord>[], limit?: number) =>
  rankSearchEntries(query, records.map(page), limit).map(({ e }) => e.to);

test('pages with every word leave out the others', () => {
  const both = { to: '/both', hint: 'قرمزي بنفسجي' };
  expect(routes('قرمزي بنفسجي', [{ to: '/one', label: 'قرمزي' }, both])).toEqual(['/both']);
  expect(routes('قرمزي مجهول', [{ to: '/one', label: 'قرمزي' }, both])).toEqual(['/one', '/both']);
});

test('a faint match shows only where there is no good one', () => {
  const faint = { to: '/faint', kw: 'قرمزي' };
  expect(routes('قرمزي', [faint])).toEqual(['/faint']);
  expect(routes('قرمزي', [faint, { to: '/good', label: 'قرمزي' }])).toEqual(['/good']);
});

test('of equals the shorter title comes first, then the earlier page', () => {
  const records = ['اللون القرمزي الغامق', 'اللون القرمزي', 'الثوب القرمزي'].map((label, at) => ({
    to: `/${at}`,
    label,
  }));
  expect(routes('قرمزي', records)).toEqual(['/1', '/2', '/0']);
  expect(routes('قرمزي', records, 2)).toEqual(['/1', '/2']);
});

test('a misspelt word finds the nearest one', () => {
  const entries = ['بنفسج', 'زعفران', 'زعفرانه'].map((label, at) => page({ to: `/${at}`, label }));
  const found = (query: string) => siteSearch(query, entries).map(({ e }) => e.to);
  expect(found('بنفصج')).toEqual(['/0']);
  expect(found('زعغرانه')[0]).toBe('/2');
  expect(found('؟؟')).toEqual([]);
  expect(found('')).toEqual([]);
  expect(found('قطقطقطقط')).toEqual([]);
  expect(found('قققق')).toEqual([]);
  expect(found('za3faran')[0]).toBe('/1');
});

test('where one page alone holds every word, those that hold some come after it', () => {
  const both = page({ to: '/both', label: 'بنفسج', hint: 'زعفران' });
  const entries = [page({ to: '/one', hint: 'زعفران' }), both, page({ to: '/none', label: 'ريحان' })];
  expect(siteSearch('بنفسج زعفران', entries).map(({ e }) => e.to)).toEqual(['/both', '/one']);
});

test('a page whose title is typed comes first, with what its words count', () => {
  const entries = [page({ to: '/else', label: 'علاج السكري', hint: 'السكري' }), page({ label: 'السكري' })];
  expect(siteSearch('سكري', entries)[0]).toMatchObject({ e: { to: '/page' }, base: 160, score: 215, matched: 1 });
});

test('a page that joins the list later is found', () => {
  const entries = [page({ to: '/0', label: 'بنفسج' })];
  expect(siteSearch('أقحوان', entries)).toEqual([]);
  entries.push(page({ to: '/1', label: 'أقحوان' }));
  expect(siteSearch('أقحوان', entries).map(({ e }) => e.to)).toEqual(['/1']);
});

test('after thousands of searches a page is still listed once', () => {
  const entries = [page({ label: 'بنفسج' })];
  siteSearch('بنفسج', entries);
  for (let other = 0; other < 4000; other++) rankSearchEntries(`${other}`, entries);
  expect(siteSearch('بنفسج', entries)).toHaveLength(1);
});

test.each([
  ['كتاب', 'كتب', 1],
  ['كتاب', 'كباب', 1],
  ['kitten', 'sitting', 3],
  ['ab', 'ba', 2],
  ['', 'ab', 2],
])('%s and %s are %i apart', (a, b, distance) => {
  expect(boundedEditDistance(a, b, 3)).toBe(distance);
  expect(boundedEditDistance(a, b, distance - 1)).toBeGreaterThan(distance - 1);
});
