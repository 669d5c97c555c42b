import { dirname, resolve } from 'node:path';
import { createRunnableDevEnvironment, type Plugin, type RunnableDevEnvironment, resolveConfig } from 'vite';
import { ESModulesEvaluator, ssrDynamicImportKey, ssrExportNameKey } from 'vite/module-runner';
import { learnt } from './learnt.ts';
import { pictures } from './pictures.ts';

/** What some code asks for before it waits: modules, and records that come in parts. */
export interface Asked {
  modules: string[];
  records: { module: string; key: string }[];
}

type Context = Parameters<ESModulesEvaluator['runInlinedModule']>[0];

/** Runs modules as they are, and can listen to what they ask for. */
class Listener extends ESModulesEvaluator {
  #asked: Asked | undefined;

  override runInlinedModule(context: Context, code: string) {
    const file = context.__vite_ssr_import_meta__.filename;
    const load = context[ssrDynamicImportKey];
    const name = context[ssrExportNameKey];
    return super.runInlinedModule(
      {
        ...context,
        [ssrDynamicImportKey]: (id, options) => {
          if (!this.#asked) return load(id, options);
          this.#asked.modules.push(id.startsWith('/src/') ? resolve(id.slice(1)) : resolve(dirname(file), id));
          return new Promise(() => {});
        },
        [ssrExportNameKey]: (as, value) =>
          name(as, as === 'default' && file.endsWith('.built.ts') ? () => this.#heard(file, value()) : value),
      },
      code,
    );
  }

  /** Records in parts tell whoever listens which one was asked for. */
  #heard(module: string, value: unknown): unknown {
    if (typeof value !== 'function' || !('all' in value)) return value;
    const find = (key: string) => {
      this.#asked?.records.push({ module, key });
      return value(key);
    };
    return Object.assign(find, { all: value.all });
  }

  listen(ask: () => unknown): Asked {
    const asked: Asked = { modules: [], records: [] };
    this.#asked = asked;
    try {
      ask();
    } finally {
      this.#asked = undefined;
    }
    return asked;
  }
}

/** The look of a page says nothing here. */
const withoutStyles: Plugin = {
  name: 'without-styles',
  enforce: 'pre',
  resolveId: (id) => (id.endsWith('.css') ? '\0styles' : null),
  load: (id) => (id === '\0styles' ? '' : null),
};

/**
 * Runs the app's own modules while it is built, for what can be worked out or asked then. What several of them import is read
 * and run once. `drawn`: the sheets of pictures that they have drawn from, by their addresses.
 */
export function moduleRunner() {
  const drawn = new Map<string, string>();
  const listener = new Listener();
  let running: Promise<RunnableDevEnvironment> | undefined;
  async function start() {
    const config = await resolveConfig(
      {
        configFile: false,
        envDir: false,
        cacheDir: '.cache/built',
        logLevel: 'error',
        plugins: [withoutStyles, pictures(drawn), learnt()],
        environments: {
          built: {
            consumer: 'server',
            dev: { moduleRunnerTransform: true },
            resolve: { external: true, mainFields: [], conditions: ['node', 'module-sync'] },
          },
        },
      },
      'serve',
    );
    const environment = createRunnableDevEnvironment('built', config, {
      runnerOptions: { evaluator: listener, hmr: { logger: false } },
      hot: false,
    });
    await environment.init();
    return environment;
  }
  return {
    drawn: drawn as ReadonlyMap<string, string>,
    async run<T>(id: string): Promise<T> {
      running ??= start();
      return (await running).runner.import(id);
    },
    /** What some code asks for. It is left waiting for it. */
    listen: (ask: () => unknown) => listener.listen(ask),
    async close() {
      await (await running)?.close();
      running = undefined;
    },
  };
}

export type ModuleRunner = ReturnType<typeof moduleRunner>;
