import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { createServer } from 'vite';
import { afterAll, expect, test, vi } from 'vitest';
import { learnt } from '../scripts/learnt';

const home = process.cwd();
const folder = mkdtempSync(join(tmpdir(), 'learnt-'));
afterAll(() => {
  process.chdir(home);
  rmSync(folder, { recursive: true });
});

test('what was learnt is kept until something changes that it was learnt from', async () => {
  process.chdir(folder);
  mkdirSync('src');
  const lesson = vi.fn();
  vi.stubGlobal('lesson', lesson);
  const module = resolve('src/dangerEar.built.ts');
  writeFileSync(
    module,
    `const sentences = import.meta.glob('./*.txt', { eager: true, query: '?raw', import: 'default' });
    lesson();
    export default Object.values(sentences).join();`,
  );
  /** What a process learns that begins now, and how often it had to. */
  const learn = async () => {
    lesson.mockClear();
    const server = await createServer({ configFile: false, plugins: [learnt()], server: { middlewareMode: true } });
    const { default: value } = await server.ssrLoadModule(module);
    await server.close();
    return [value, lesson.mock.calls.length];
  };

  writeFileSync('src/a.txt', 'one');
  expect(await learn()).toEqual(['one', 1]);
  expect(await learn()).toEqual(['one', 0]);
  writeFileSync('src/a.txt', 'two');
  expect(await learn()).toEqual(['two', 1]);
  writeFileSync('src/b.txt', 'three');
  expect(await learn()).toEqual(['two,three', 1]);
  writeFileSync('.cache/learnt/dangerEar.json', '{"json":"\\"tw');
  expect(await learn()).toEqual(['two,three', 1]);
  lesson.mockImplementationOnce(() => writeFileSync('src/a.txt', 'written meanwhile'));
  writeFileSync('src/a.txt', 'four');
  expect(await learn()).toEqual(['written meanwhile,three', 2]);
  expect(await learn()).toEqual(['written meanwhile,three', 0]);
});
