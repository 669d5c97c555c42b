import { useEffect, useState } from 'preact/hooks';
import { appName } from '../lib/appInfo';
import { currentRoutePath } from '../services/route';
import { renderTextsIn } from '../services/text/textPipeline';

/** What the open page is called, in the words that the app wrote: not turned for men. */
export interface PageName {
  path: string;
  name: string;
  /** Somebody else may hold the phone next: the app does not write this name down by itself. */
  intimate: boolean;
}

let current: PageName | undefined;
let titleOfApp: string | undefined;
const listeners = new Set<() => void>();

function change(next: PageName | undefined): void {
  current = next;
  for (const tell of listeners) tell();
}

/** Calls back now and after each change, until the returned function is called. */
export function onPageName(listener: (page: PageName | undefined) => void): () => void {
  const tell = () => listener(current);
  listeners.add(tell);
  tell();
  return () => listeners.delete(tell);
}

/** The text in the wording and the digits of whoever reads it. */
function asShown(text: string): string {
  const line = document.createElement('p');
  line.textContent = text;
  renderTextsIn(line);
  return line.textContent;
}

/** What the browser's history and the list of open apps show of an intimate page. */
export const intimateTitle = 'الدليل';

/** Names the open page until the returned function is called. */
export function nameThePage(name: string, intimate = false): () => void {
  const own = { path: currentRoutePath(), name, intimate };
  window.navigation?.updateCurrentEntry({ state: { intimate } });
  titleOfApp ??= document.title;
  document.title = `${intimate ? intimateTitle : asShown(name)} — ${appName}`;
  change(own);
  return () => {
    if (current !== own) return;
    document.title = titleOfApp ?? appName;
    change(undefined);
  };
}

export const isIntimatePage = (): boolean => current?.intimate === true;

/** The address of the intimate page that stands behind a lock: browsers show it above the lock screen. */
let putAway = '';
const forgetAddress = () => {
  putAway = '';
};

export function putAddressAway(): void {
  if (!isIntimatePage() || putAway) return;
  putAway = location.hash;
  history.replaceState(null, '', '#/');
  // Somebody may go elsewhere from the lock screen.
  addEventListener('hashchange', forgetAddress, { once: true });
}

export function giveAddressBack(): void {
  if (!putAway) return;
  history.replaceState(null, '', putAway);
  window.navigation?.updateCurrentEntry({ state: { intimate: true } });
  forgetAddress();
}

/** The page before the open one that was not intimate, where the browser tells. */
export function lastOpenToAll(): NavigationHistoryEntry | undefined {
  const { navigation } = window;
  const before = navigation?.entries().slice(0, navigation.currentEntry?.index);
  return before?.findLast((entry) => !(entry.getState() as Partial<PageName> | undefined)?.intimate);
}

/** The path of the open page if it is an intimate one, else ''. */
export function useIntimatePath(): string {
  const [page, setPage] = useState(current);
  useEffect(() => onPageName(setPage), []);
  return page?.intimate ? page.path : '';
}

/** The name of a page while it is open. Before the page has arrived it is ''. */
export function usePageName(path: string): string {
  const [page, setPage] = useState(current);
  useEffect(() => onPageName(setPage), []);
  return page?.path === path ? page.name : '';
}
