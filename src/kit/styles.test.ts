import { readdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path/posix';
import { expect, test } from 'vitest';

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((file) => file.replace(/\\/g, '/'))
  .filter((file) => file.endsWith('.css'));

/** The classes with which the rules of a file begin: the pieces whose look it settles. */
function piecesOf(file: string): Set<string> {
  const css = readFileSync(`src/${file}`, 'utf8')
    .replace(/\/\*[\s\S]*?\*\//g, '')
    .replace(/@(media|supports)[^{]*\{/g, '');
  const rules = Array.from(css.matchAll(/([^{}]+)\{[^{}]*\}/g), ([, selectors = '']) =>
    selectors.split(/,(?![^(]*\))/),
  );
  return new Set(rules.flat().flatMap((selector) => /^\s*\.(dz-[\w-]+)/.exec(selector)?.[1] ?? []));
}

test('a class has its look from one room: styles stay when the page is left, and would change the next one', () => {
  const rooms = new Map<string, Set<string>>();
  for (const file of files) {
    // All games share one table, and every room may fit the pieces of the kit to its place.
    const room = file.startsWith('games/') ? 'games' : dirname(file);
    for (const piece of piecesOf(file)) rooms.set(piece, (rooms.get(piece) ?? new Set()).add(room));
  }
  const shared = Array.from(rooms, ([piece, of]) => [piece, ...of]).filter(
    ([, ...of]) => of.length > 1 && !of.some((room) => room.startsWith('kit')),
  );
  expect(files.length).toBeGreaterThan(20);
  expect(shared).toEqual([]);
});

test('no selector excludes several things at once: older phones would drop its whole rule', () => {
  const simple = /^(?:[.#]?[\w-]+|::?[\w-]+(?:\([^()]*\))?|\[[^\]]+\]|:has\(.*)$/;
  const excluded = files.flatMap((file) =>
    Array.from(readFileSync(`src/${file}`, 'utf8').matchAll(/:not\(((?:[^()]|\([^()]*\))*)\)/g), ([, of = '']) => of),
  );
  expect(excluded.length).toBeGreaterThan(20);
  expect(excluded.filter((selector) => !simple.test(selector))).toEqual([]);
});
