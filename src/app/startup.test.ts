// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';

beforeEach(() => {
  vi.resetModules();
  sessionStorage.clear();
  history.replaceState(null, '', '/#/child-danger');
});

test.each<[what: string, visited: readonly string[], way: readonly string[]]>([
  ['stays on the page that opened', [], ['/#/', '/#/child-danger']],
  ['has moved on', ['/#/child-first-aid'], []],
  ['has been elsewhere and is here again', ['/#/child-first-aid', '/#/child-danger'], []],
])('whoever %s before the app has started keeps the way back', async (_, visited, way) => {
  const { seedHistory } = await import('./startup');
  for (const address of visited) history.pushState(null, '', address);
  const written: string[] = [];
  for (const step of ['replaceState', 'pushState'] as const)
    vi.spyOn(history, step).mockImplementation((_state, _title, url) => void written.push(String(url)));
  seedHistory();
  expect(written).toEqual(way);
});
