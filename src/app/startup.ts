import { session } from '../services/stores/storage';

const openedAt = location.hash;
const openedWith = history.length;

/** Back from a page that was opened by its address leads to the start page, and not out of the app. */
export function seedHistory(): void {
  // Whoever has been elsewhere since, even if back here by now, has a way back of their own.
  const hasMoved = location.hash !== openedAt || history.length !== openedWith;
  if (session.get('kirot-hist') || hasMoved) return;
  // Where nothing is kept, every reload would put one more page in the way back.
  if (!session.set('kirot-hist', '1')) return;
  const { hash, pathname, search } = location;
  if (['', '#', '#/'].includes(hash) || pathname !== '/') return;
  history.replaceState(null, '', `${pathname}${search}#/`);
  history.pushState(null, '', `${pathname}${search}${hash}`);
}

/** Paper shows what folds away on the screen. Behind a sheet of its own the page stays as it is, and where it is. */
export function installPrintHandlers(): void {
  let top = 0;
  addEventListener('beforeprint', () => {
    top = scrollY;
    for (const section of document.querySelectorAll('body:not(.is-printing-sheet) details, .dz-paper details'))
      section.setAttribute('open', '');
    document.body.classList.add('printing');
  });
  addEventListener('afterprint', () => {
    document.body.classList.remove('printing');
    scrollTo({ top, behavior: 'instant' });
  });
}

/** One step that fails leaves the rest of the start as it is. */
export function attempt(...steps: (() => unknown)[]): void {
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      console.error(error);
    }
  }
}
