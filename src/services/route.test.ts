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

test('a route is the hash without its query', () => {
  expect([routePathOf(''), routePathOf('#/diary?x=1'), routePathOf('#')]).toEqual(['/', '/diary', '/']);
});
