import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const site = 'https://guide.test';
const addressOf = (request: string | { url: string }) =>
  new URL(typeof request === 'string' ? request : request.url, site).href;

type Server = (path: string) => Response | Promise<Response>;

const html = (text: string, status = 200) => new Response(text, { status, headers: { 'Content-Type': 'text/html' } });
const hangs = () => new Promise<Response>(() => {});
const noLine = () => Promise.reject(new TypeError('no network'));

const entry = (build: string) => `<script src="/assets/index-${build}.js"></script>`;
const startPage = (build: string) =>
  `<html>${entry(build)}<template id="offline"><link href="/assets/shared.js"><link href="/assets/panic-${build}.js"></template></html>`;
const filesOf = (build: string) => ['/assets/shared.js', `/assets/index-${build}.js`, `/assets/panic-${build}.js`];

/** A host that holds one build, and answers as hosts do for files that it lacks. */
const host =
  (build: string): Server =>
  (path) => {
    if (path === '/') return html(startPage(build));
    if (!filesOf(build).includes(path)) return html('not here', 404);
    return new Response(path, { headers: { 'Content-Type': 'text/javascript' } });
  };

/** A reply as `fetch` hands it over when the host sent on to another path. */
const sentOn = (reply: Response): Response =>
  Object.defineProperties(reply, {
    redirected: { value: true },
    clone: { value: () => sentOn(Response.prototype.clone.call(reply)) },
  });

/** A phone: what it stored, and the worker that the browser starts anew for each visit. */
function phone(server: Server) {
  const stores = new Map<string, Map<string, Response>>();
  const device = { server, isFull: (_path: string) => false, pages: 1 };
  const open = async (name: string) => {
    const store = stores.get(name) ?? new Map<string, Response>();
    stores.set(name, store);
    return {
      match: async (request: string) => store.get(addressOf(request))?.clone(),
      put: async (request: string, reply: Response) => {
        if (device.isFull(new URL(addressOf(request)).pathname)) throw new DOMException('', 'QuotaExceededError');
        store.set(addressOf(request), reply);
      },
      delete: async (request: string) => store.delete(addressOf(request)),
      keys: async () => Array.from(store.keys(), (url) => ({ url })),
    };
  };

  function worker() {
    const handlers: Record<string, (event: object) => void> = {};
    runInNewContext(readFileSync('public/sw.js', 'utf8'), {
      self: {
        location: new URL(site),
        skipWaiting: async () => {},
        clients: { claim: async () => {}, matchAll: async () => Array(device.pages) },
        addEventListener: (name: string, handler: (event: object) => void) => {
          handlers[name] = handler;
        },
      },
      caches: { open, keys: async () => [...stores.keys()] },
      fetch: async (request: string | { url: string }) => device.server(new URL(addressOf(request)).pathname),
      ...{ URL, Response, Set, Promise, TypeError, setTimeout },
    });
    return (name: string, request?: object) => {
      const tasks: Promise<unknown>[] = [];
      let answer: Promise<Response> | undefined;
      handlers[name]?.({
        request,
        waitUntil: (task: Promise<unknown>) => tasks.push(task),
        respondWith: (reply: Promise<Response>) => {
          answer = reply;
        },
      });
      return { answer, rest: async () => answer?.then(() => Promise.all(tasks)) ?? Promise.all(tasks) };
    };
  }

  const request = (path: string, mode: string) => ({ url: site + path, method: 'GET', mode, headers: new Headers() });
  const textOf = async (answer: Promise<Response> | undefined) => {
    const reply = await answer?.catch(() => undefined);
    return reply?.ok ? reply.text() : undefined;
  };

  return {
    device,
    /** What the worker before this one left, which knew no whole builds */
    async leave(build: string) {
      const cache = await open('kirot-offline-v2');
      for (const path of ['/', ...filesOf(build)]) await cache.put(path, await host(build)(path));
    },
    install: () => worker()('install').rest(),
    /** The status with which a file is answered. */
    async ask(path: string) {
      const reply = await worker()('fetch', request(path, 'cors')).answer;
      return reply?.status;
    },
    /** Opens the app at an address, asks for all files of a build, and lets the app look for a newer one. */
    async visit(path: string, build: string) {
      const fire = worker();
      // Browsers refuse a reply that was sent on where a page opens.
      const opened = fire('fetch', request(path, 'navigate')).answer;
      const page = textOf(opened?.then((reply) => (reply.redirected ? Response.error() : reply)));
      await vi.advanceTimersByTimeAsync(5000);
      const files = Promise.all(filesOf(build).map((file) => textOf(fire('fetch', request(file, 'cors')).answer)));
      const question = fire('fetch', request('/', 'cors'));
      const newest = Promise.race([textOf(question.answer), new Promise((rest) => setTimeout(rest, 60_000, 'waits'))]);
      await vi.advanceTimersByTimeAsync(100_000);
      return { page: await page, files: await files, newest: await newest };
    },
    stored: () =>
      Array.from(stores.get('kirot-offline-v2')?.keys() ?? [], (url) => new URL(url).pathname).filter((path) =>
        path.startsWith('/assets/'),
      ),
  };
}

/** A visit that shows this build to its last file. */
const whole = (build: string) => ({ page: startPage(build), files: filesOf(build) });

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const only =
  (paths: RegExp, server: Server, otherwise: Server): Server =>
  (path) =>
    paths.test(path) ? server(path) : otherwise(path);

const portal = () => html(`<html>${entry('portal')}Buy a card</html>`);

test.each<[what: string, server: Server, isFull?: (path: string) => boolean]>([
  ['there is no line', noLine],
  ['the line hangs', hangs],
  ['the host answers 500', () => html('', 500)],
  ['the host answers 404', () => html('', 404)],
  ['a portal answers everything with its own page', portal],
  ['a portal answers in place of the files', only(/assets/, portal, host('b'))],
  ['a new start page comes without its scripts', only(/assets/, noLine, host('b'))],
  ['a new start page comes, and then the line hangs', only(/assets/, hangs, host('b'))],
  ['a new build lacks one page', only(/panic/, () => html('', 404), host('b'))],
  ['a new start page breaks off', only(/^\/$/, () => html(startPage('b').slice(0, -20)), host('b'))],
  ['the phone has no room for a second build', host('b'), (path) => path.includes('panic-b')],
])('a build that is here whole opens to its last page though %s', async (_, server, isFull = () => false) => {
  const { device, install, visit, stored } = phone(host('a'));
  await install();
  expect(stored().sort()).toEqual(filesOf('a').sort());

  Object.assign(device, { server, isFull });
  for (const path of ['/', '/panic']) expect(await visit(path, 'a')).toMatchObject(whole('a'));
  if (isFull('/assets/panic-b.js')) expect(stored().sort()).toEqual(filesOf('a').sort());

  // All is well again: the new build comes whole, then it opens, and then the old one goes.
  Object.assign(device, { server: host('b'), isFull: () => false });
  expect(await visit('/', 'a')).toEqual({ ...whole('a'), newest: startPage('b') });
  device.pages = 2;
  expect(await visit('/', 'b')).toMatchObject(whole('b'));
  expect(stored()).toEqual(expect.arrayContaining(filesOf('a')));
  device.pages = 1;
  expect(await visit('/', 'b')).toMatchObject(whole('b'));
  expect(stored().sort()).toEqual(filesOf('b').sort());
});

test('a first visit that breaks off leaves an app that starts, and the next one completes it', async () => {
  const { device, install, visit } = phone(only(/panic/, noLine, host('a')));
  await install();
  device.server = noLine;
  expect(await visit('/panic', 'a')).toMatchObject({
    page: startPage('a'),
    files: [...filesOf('a').slice(0, 2), undefined],
  });
  device.server = host('a');
  await visit('/', 'a');
  device.server = noLine;
  expect(await visit('/panic', 'a')).toMatchObject(whole('a'));
});

test.each([
  ['whole', /^$/],
  ['in part', /panic/],
])('an app that came %s while the host sent on from its start page opens without a line', async (_, missing) => {
  const { device, install, visit } = phone(
    only(/^\/$/, () => sentOn(html(startPage('a'))), only(missing, noLine, host('a'))),
  );
  await install();
  device.server = noLine;
  expect(await visit('/', 'a')).toMatchObject({ page: startPage('a') });
});

test('a phone that fills up on the first visit still opens the app without a line', async () => {
  const { device, install, visit } = phone(host('a'));
  let full = false;
  device.isFull = (path) => {
    full ||= path.includes('panic');
    return full;
  };
  await install();
  device.server = noLine;
  expect(await visit('/', 'a')).toMatchObject({
    page: startPage('a'),
    files: [...filesOf('a').slice(0, 2), undefined],
  });
});

test('a build from before counts as whole, and an update that breaks off does not harm it', async () => {
  const { leave, install, visit } = phone(only(/panic/, noLine, host('b')));
  await leave('a');
  await install();
  expect(await visit('/panic', 'a')).toMatchObject(whole('a'));
});

test('a picture outlives a host that fails, and goes when the site has it no longer', async () => {
  const picture = () => new Response('', { headers: { 'Content-Type': 'image/png' } });
  const { device, ask } = phone(picture);
  expect(await ask('/one.png')).toBe(200);
  device.server = () => html('', 503);
  expect(await ask('/one.png')).toBe(200);
  device.server = () => html('', 404);
  expect(await ask('/one.png')).toBe(404);
});
