import { expect, test } from 'vitest';
import { routePathOf } from '../lib/routePath';
import { matchPath } from './route';

test.each([
  ['/d/:id', '/d/flu', { id: 'flu' }],
  ['/o/:slug', '/o/%D8%A3', { slug: 'أ' }],
  ['/d/:id', '/d/', null],
  ['/d/:id', '/d/flu/more', null],
  ['/vaccines', '/vaccine', null],
])('%s against %s', (pattern, path, params) => {
  expect(matchPath(pattern, path)).toEqual(params);
});

test.each([
  ['', '/'],
  ['#', '/'],
  ['#/', '/'],
  ['#/diary?x=1', '/diary'],
  ['#/first-aid/', '/first-aid'],
  ['#/first-aid/?at=burns', '/first-aid'],
])('%s is the route %s', (hash, path) => {
  expect(routePathOf(hash)).toBe(path);
});
