import { createHash } from 'node:crypto';
import { lstatSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { basename, join, relative, resolve } from 'node:path';
import { type Plugin, runnerImport } from 'vite';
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

/** Stays the same as long as the files do. Where some of them were found by their names, a new file may belong to them. */
function stampOf({ json, files }: Learnt): string {
  const texts = files.map((file) => readFileSync(file, 'utf8'));
  const names = texts.some((text) => text.includes('import.meta.glob')) ? namesInSource() : [];
  return createHash('sha256')
    .update(JSON.stringify([json, texts, names]))
    .digest('hex');
}

function readKept(file: string): Learnt | undefined {
  try {
    const { stamp, ...learnt } = JSON.parse(readFileSync(file, 'utf8'));
    return stamp === stampOf(learnt) ? learnt : undefined;
  } catch {
    // Nothing is kept yet, the text is torn, or a file that took part is gone.
    return undefined;
  }
}

async function learn(id: string, file: string): Promise<Learnt> {
  const began = Date.now();
  const { module, dependencies } = await runnerImport<{ default: unknown }>(id, {
    logLevel: 'error',
    plugins: [pictures()],
  });
  const files = [id, ...dependencies].map((one) => relative('', one));
  const learnt = { json: JSON.stringify(module.default), files };
  // It may have been learnt from a text that somebody has changed meanwhile.
  if (namesInSource().some((name) => lstatSync(join('src', name)).ctimeMs > began)) return learnt;
  mkdirSync(folder, { recursive: true });
  // Others may read the file now, or write it too.
  const own = `${file}.${process.pid}`;
  writeFileSync(own, JSON.stringify({ stamp: stampOf(learnt), ...learnt }));
  renameSync(own, file);
  return learnt;
}

/**
 * What some modules learn is learnt once, and kept in `.cache/` for the next build, the tests and the development server, until
 * a file changes that it was learnt from.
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
      for (const one of files) this.addWatchFile(resolve(one));
      return { code: `export default JSON.parse(${JSON.stringify(json)})`, moduleType: 'js' };
    },
  };
}
