import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { allRoutes, findPage } from '../src/app/routes';
import { siteSearchEntries } from '../src/app/search/pages/searchIndex';
import { intimateTitle } from '../src/kit/pageName';
import { appName } from '../src/lib/appInfo';
import { address, collectErrors, visit } from './guide';
import { pathsBySubject } from './paths';

const tabs = 8;

/** The bar at the bottom leads there, and the owner knows the way: nobody searches for them. */
const withoutSearch = new Set(['/', '/today', '/home', '/search', '/owner']);
const found = new Set(siteSearchEntries.map(({ to }) => to));

/** Pages by their titles. */
const titled = new Map<string, string>();
/** One subject, told twice. Any other two pages are told apart by their titles, but intimate ones, which have none. */
const twins = [
  ['/', '/today'],
  ['/d/diabetes', '/diabetes'],
  ['/d/scabies', '/cx/scabies'],
  ['/d/sinusitis', '/cx/sinusitis'],
  ['/hub/health-sti', '/hub/health-wsti'],
];

/** What is wrong with the page that is open. */
async function faults(page: Page, path: string): Promise<string[]> {
  const { list, back, title } = await page.evaluate(async () => {
    const list: string[] = [];
    const screen = document.documentElement;
    const headings = document.querySelectorAll('h1').length;
    if (headings !== 1) list.push(`${headings} main headings`);
    if (screen.scrollWidth > screen.clientWidth) list.push(`${screen.scrollWidth} px wide`);

    // Whoever reads the ambulance's number can press it there, or in the same box. A link elsewhere leads to such a page.
    const texts = document.createTreeWalker(document.querySelector('main') ?? document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { parentElement: parent, textContent: text } = texts.currentNode;
      if (!parent || !/(^|[^\d٠-٩])(123|١٢٣)(?![\d٠-٩])/.test(text ?? '')) continue;
      const box = parent.closest('a, summary, p, li, td, h1, h2, h3')?.matches('a, summary')
        ? null
        : (parent.closest('aside, section, .dz-sec, .dz-card') ?? parent);
      if (box && !box.querySelector('a[href="tel:123"]')) list.push(`nothing to press: ${text?.slice(0, 80)}`);
    }

    // Parts that wait below the screen have no place yet: a text would be measured against its neighbour's ground.
    if (!document.getElementById('drawn')) {
      const drawn = Object.assign(document.createElement('style'), { id: 'drawn' });
      drawn.textContent = '* { content-visibility: visible !important; }';
      document.head.append(drawn);
    }
    // What still fades in would be called too pale.
    for (const moving of document.getAnimations()) {
      if (moving.effect?.getComputedTiming().iterations !== Number.POSITIVE_INFINITY) moving.finish();
    }
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(document, {
      resultTypes: ['violations'],
    });
    for (const { id, impact, nodes } of violations) {
      if (impact === 'serious' || impact === 'critical') list.push(`${id}: ${nodes[0]?.html.slice(0, 200)}`);
    }
    const back = document.querySelector('.dz-page a.dz-back')?.getAttribute('href') ?? null;
    return { list, back, title: document.title };
  });
  if (back !== null && 'redirect' in findPage(back.slice(1))) list.push(`the back link leads to ${back}`);
  const other = titled.get(title);
  if (
    other &&
    other !== path &&
    !title.startsWith(`${intimateTitle} —`) &&
    !twins.some((pages) => pages.includes(other) && pages.includes(path))
  )
    list.push(`its title '${title}' is also that of ${other}`);
  titled.set(title, path);
  if (!found.has(path) && !withoutSearch.has(path)) list.push('the search does not know it');
  return list;
}

/** Goes on as a link does. The listeners of the app come first: after this the last page is gone. */
const follow = (page: Page, path: string) =>
  page.evaluate(
    (to) =>
      new Promise<void>((gone) => {
        addEventListener('hashchange', () => gone(), { once: true });
        location.hash = to;
      }),
    path,
  );

/** An emergency page that is seconds late gives way to steps in reserve. A busy machine is no reason to test those. */
function waitPatiently() {
  const { setTimeout } = window;
  const patient = (work: TimerHandler, ms = 0, ...rest: unknown[]) =>
    setTimeout(work, ms === 3000 ? 10 * 60_000 : ms, ...rest);
  Object.assign(window, { setTimeout: patient });
}

/** A page that never arrives is told by its own name; a slow machine may take its time. */
const patience = 120_000;

const subjects = await pathsBySubject(await allRoutes());

/** What is wrong with the pages of each subject. The same few tabs go through all of them. */
async function visitEveryPage(): Promise<Map<string, string[]>> {
  const wrong = new Map([...subjects.keys()].map((subject) => [subject, [] as string[]]));
  const rest = [...subjects].flatMap(([subject, paths]) =>
    [...paths].map((path) => ({ subject, path, isSecond: false })),
  );
  const { context, page: first } = await visit();
  await first.close();
  context.setDefaultTimeout(patience);
  await context.addInitScript({ content: axe.source });
  await context.addInitScript(waitPatiently);
  const walk = async () => {
    const page = await context.newPage();
    const errors = collectErrors(page);
    for (let next = rest.pop(); next; next = rest.pop()) {
      const { subject, path, isSecond } = next;
      if (page.url() === 'about:blank') await page.goto(`${address}/#${path}`);
      else await follow(page, path);
      const isOpen = page.waitForFunction(
        ([to, ending]) =>
          location.hash === `#${to}` && document.title.endsWith(ending) && !document.querySelector('[aria-busy]'),
        [path, ` — ${appName}`] as const,
      );
      const opened = await isOpen.then(
        () => true,
        () => false,
      );
      const found = opened ? await faults(page, path) : ['did not open, or has no PageTitle'];
      found.push(...errors.splice(0));
      // A busy machine may miss a moment once. What is broken fails again.
      if (found.length > 0 && !isSecond) rest.unshift({ subject, path, isSecond: true });
      else for (const fault of found) wrong.get(subject)?.push(`${path}: ${fault}`);
    }
  };
  await Promise.all(Array.from({ length: tabs }, walk));
  await context.close();
  return wrong;
}

let faultsOf = new Map<string, string[]>();
beforeAll(async () => {
  faultsOf = await visitEveryPage();
}, 3_600_000);

test.each([...subjects.keys()])(
  'every page of %s opens, has a name, fits a phone, can be read by everybody and leads back',
  (subject) => {
    expect(faultsOf.get(subject)).toEqual([]);
  },
);

test.each(['/d/hypertension', '/cx/cad', '/c/cpr'])(
  '%s opens below the header, and Back finds its place',
  async (path) => {
    const { page, context } = await visit(`/#${path}`);
    // Other letters make lines of another length.
    await page.locator('link[href*="fonts"]:not([media])').waitFor({ state: 'attached' });
    await page.evaluate(() => document.fonts.ready);
    const wayBack = page.locator('.dz-page a.dz-back').first();
    const top = () => wayBack.evaluate((link) => Math.round(link.getBoundingClientRect().top));
    await expect.poll(top).toBe(16);
    // What stands below the first screen is drawn a moment later.
    const scrolled = () =>
      page.evaluate(() => {
        scrollTo(0, 900);
        return scrollY;
      });
    await expect.poll(scrolled).toBe(900);
    await page.waitForTimeout(100);
    await page.evaluate(() => {
      location.hash = '/d/diabetes';
    });
    await expect.poll(top).toBe(16);
    await page.goBack();
    await page.waitForTimeout(300);
    expect(await page.evaluate(() => scrollY)).toBe(900);
    await context.close();
  },
);
