import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { basename, join, relative, resolve } from 'node:path';
import { normalizePath, type Plugin, runnerImport } from 'vite';
import { pictures } from './pictures.ts';

/** Modules that learn from tens of thousands of sentences. */
const learning = /\/(?:dangerEar|questionTable)\.built\.ts$/;

const folder = '.cache/learnt';

/** What a module has learnt, and the files that took part. */
interface Learnt {
  json: string;
  files: readonly string[];
}

const namesInSource = () => readdirSync('src', { recursive: true, encoding: 'utf8' }).sort();

/** Stays the same as long as the files do. Where some of them are found by their names, a new file may be another of them. */
function stampOf({ json, files }: Learnt, names: readonly string[]): string {
  const texts = files.map((file) => readFileSync(file, 'utf8'));
  const found = texts.some((text) => text.includes('import.meta.glob')) ? names : [];
  return createHash('sha256')
    .update(JSON.stringify([json, texts, found]))
    .digest('hex');
}

function readKept(file: string): Learnt | undefined {
  try {
    const { stamp, ...learnt } = JSON.parse(readFileSync(file, 'utf8'));
    return stamp === stampOf(learnt, namesInSource()) ? learnt : undefined;
  } catch {
    // Nothing is kept yet, its text is torn, or a file that took part is gone.
    return undefined;
  }
}

async function learn(id: string, file: string): Promise<Learnt> {
  const began = Date.now();
  const names = namesInSource();
  const { module, dependencies } = await runnerImport<{ default: unknown }>(id, {
    logLevel: 'error',
    plugins: [pictures()],
  });
  const files = [id, ...dependencies].map((one) => relative('', one));
  // Somebody has written another sentence meanwhile.
  if (files.some((one) => Math.floor(statSync(one).ctimeMs) > began)) return learn(id, file);
  const learnt = { json: JSON.stringify(module.default), files };
  mkdirSync(folder, { recursive: true });
  // Another process may read the file now, or write it too.
  const own = `${file}.${process.pid}`;
  writeFileSync(own, JSON.stringify({ stamp: stampOf(learnt, names), ...learnt }));
  renameSync(own, file);
  return learnt;
}

/**
 * What some modules learn is kept in `.cache/` for the next build, the tests and the development server, until a file changes
 * that it was learnt from.
 */
export function learnt(): Plugin {
  const underWay = new Map<string, Promise<Learnt>>();
  return {
    name: 'learnt',
    apply: 'serve',
    enforce: 'pre',
    async load(id) {
      if (!learning.test(id)) return null;
      const file = join(folder, `${basename(id, '.built.ts')}.json`);
      const found = underWay.get(id) ?? Promise.resolve(readKept(file) ?? learn(id, file));
      underWay.set(id, found);
      const { json, files } = await found.finally(() => underWay.delete(id));
      for (const one of files) this.addWatchFile(normalizePath(resolve(one)));
      return { code: `export default JSON.parse(${JSON.stringify(json)})`, moduleType: 'js' };
    },
  };
}
