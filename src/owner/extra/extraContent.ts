import { useEffect, useState } from 'preact/hooks';
import { siteBase, siteJson } from '../../services/site';
import { parseJson, storageGet, storageSet } from '../../services/stores/storage';
import { type ExtraPage, extraSectionLabel, readExtraPages } from '../extraPage';

/**
 * The pages that the owner wrote, as the site told them last. What is stored is a copy, for when there is no network: a
 * device that has no room for it loses nothing.
 */

const copyKey = 'kirot-content-v1';
const changeEvent = 'kirot-content-change';
/** Letters. What the household writes down itself needs the device's room more. */
const longestCopy = 1_000_000;

let pages: readonly ExtraPage[] = readExtraPages(parseJson(storageGet(copyKey)));

function keepCopy(): void {
  let room = longestCopy;
  const kept = pages.filter((page) => {
    room -= JSON.stringify(page).length;
    return room >= 0;
  });
  storageSet(copyKey, JSON.stringify(kept));
}

let asking: Promise<boolean> | undefined;

async function ask(): Promise<boolean> {
  const { ok, data } = await siteJson(`${siteBase}/api/content`, { cache: 'no-cache', timeoutMs: 30_000 });
  asking = undefined;
  if (!ok || !Array.isArray(data)) return false;
  pages = readExtraPages(data);
  keepCopy();
  dispatchEvent(new Event(changeEvent));
  return true;
}

/** Asks the site for its pages. False when it did not tell them: then those of the last time stay. */
export function fetchExtraContent(): Promise<boolean> {
  asking ??= ask();
  return asking;
}

export const publishedExtraPages = (): ExtraPage[] => pages.filter(({ status }) => status !== 'hidden');
export const findExtraPage = (slug: string): ExtraPage | undefined =>
  publishedExtraPages().find((page) => page.slug === slug);

export const extraPageRoute = ({ slug }: ExtraPage): string => `/o/${encodeURIComponent(slug)}`;

const inOneLine = (text: string) => text.replace(/\s+/g, ' ');
const mostOfALine = 90;

/** The beginning of a page's text, without the marks of its lists. */
export const extraPageExcerpt = (body: string): string =>
  inOneLine(withoutListMarks(body)).trim().slice(0, mostOfALine);

export const withoutListMarks = (body: string): string => body.replace(/^\s*[-•*]\s+/gm, '');

export const extraContentSearchEntries = () =>
  publishedExtraPages().map((page) => ({
    to: extraPageRoute(page),
    label: page.title,
    hint: inOneLine(page.body).slice(0, mostOfALine),
    body: page.body,
    kw: `${page.title} ${extraSectionLabel(page.section)} محتوى اضافي`,
  }));

export function onExtraContentChange(listener: () => void): () => void {
  addEventListener(changeEvent, listener);
  return () => removeEventListener(changeEvent, listener);
}

/** Draws the component again whenever the site has told its pages. */
export function useExtraContentRefresh(): void {
  const [, redraw] = useState(0);
  useEffect(() => onExtraContentChange(() => redraw((times) => times + 1)), []);
}
