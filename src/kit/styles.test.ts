import { readdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path/posix';
import { expect, test } from 'vitest';
import { tints } from '../../scripts/pictureSets';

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

const textOf = (folder: string, ending: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => ending.test(file))
    .map((file) => readFileSync(`${folder}/${file}`, 'utf8'))
    .join('\n');

const namesIn = (text: string, pattern: RegExp) => [
  ...new Set(Array.from(text.matchAll(pattern), ([, names = '']) => names.split(' ')).flat()),
];

test('somebody wears each class that has a style, and a style or a selector knows each class that is worn', () => {
  const startPage = readFileSync('index.html', 'utf8');
  const styles = textOf('src', /\.css$/) + startPage.slice(startPage.indexOf('<style>'));
  const code = startPage + textOf('src', /(?<!\.test)\.tsx?$/);
  const tests = textOf('src', /\.test\.tsx?$/) + textOf('tests', /\.tsx?$/);

  const selector = /\.([a-z][\w-]*)/g;
  const styled = namesIn(styles.replace(/\/\*[\s\S]*?\*\/|url\(.*?\)/g, ''), selector);
  const known = [...styled, ...namesIn(code + tests, selector)];
  const written = namesIn(code, /(?<=["'`\s}])([a-z][\w-]*)/g);
  const worn = new Set([
    ...namesIn(code, /\sclass="([^"]+)"/g),
    ...written.filter((name) => /^(?:dz|is|ow|site)-/.test(name)),
  ]);

  // Of `is-${tone}` the beginning is written, and elsewhere the 'warning' that follows.
  const beginnings = [...worn].filter((name) => name.endsWith('-'));
  const endings = [...namesIn(code, /'([a-z][\w-]*)'/g), ...Object.keys(tints)];
  const possible = new Set([...written, ...beginnings.flatMap((name) => endings.map((ending) => name + ending))]);
  const isKnown = (name: string) =>
    known.some((other) => (name.endsWith('-') ? other.startsWith(name) : other === name));

  expect({
    wornByNobody: styled.filter((name) => !possible.has(name)),
    knownToNobody: [...worn].filter((name) => !isKnown(name)),
  }).toEqual({ wornByNobody: [], knownToNobody: [] });
});
