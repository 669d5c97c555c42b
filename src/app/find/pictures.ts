import { useEffect, useReducer } from 'preact/hooks';
import { routeIcons } from '../../catalogue/pictures/routeIcons';
import { lineIsFree } from '../../services/idle';

/** A picture out of the sheet with all of its kind. */
const drawing = /<use href="([^"#]+)[^>]*>/;
const sheetOf = (picture: string) => drawing.exec(picture)?.[1] ?? '';

/**
 * Sheets that the browser has read. A weak phone takes up to half a second for one, and the next letter would wait: so they
 * are read while nobody types, and a picture is an empty badge until then.
 */
const read = new Set(['']);

/** A sheet stays read as long as one of its pictures is in the page. */
let kept: HTMLElement | undefined;

function readSheetOf(picture: string): void {
  kept ??= document.body.appendChild(Object.assign(document.createElement('div'), { hidden: true }));
  kept.insertAdjacentHTML('beforeend', picture);
  read.add(sheetOf(picture));
}

const isUnread = (picture: string) => !read.has(sheetOf(picture));

/** One picture of each sheet: all of them are too many to look through at every letter. */
const samples = [...new Map(Object.values(routeIcons).map((picture = '') => [sheetOf(picture), picture])).values()];

const restMs = 250;

/** So long they leave a slow line to what hears of dangers. */
const patienceMs = 4000;

/** The pictures of the pages that a search finds. It is drawn anew with each letter, which puts the reading off. */
export function usePictures(): (to: string) => string {
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);
  const missing: string[] = [];
  useEffect(() => {
    const next = missing[0] ?? samples.find(isUnread);
    if (!next) return;
    let isOver = false;
    lineIsFree(patienceMs, restMs).then(() => {
      if (isOver) return;
      readSheetOf(next);
      drawAgain(0);
    });
    return () => {
      isOver = true;
    };
  });
  return (to) => {
    // What the owner wrote has none: its badge stays empty.
    const picture = routeIcons[to] ?? '';
    if (!isUnread(picture)) return picture;
    missing.push(picture);
    return picture.replace(drawing, '');
  };
}
