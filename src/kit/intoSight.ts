/** Brings a box to the middle of the screen. Of one that is taller, in large letters, its beginning is seen. */
export function bringIntoSight(box: HTMLElement | null): void {
  box?.scrollIntoView({ block: 'center' });
  if (box && box.getBoundingClientRect().top < 0) box.scrollIntoView();
}

/** Whoever reads by ear or moves by keys goes on here. Nothing scrolls, and only a button gets a frame. */
export function goOnAt(place: HTMLElement): void {
  if (!place.matches('button')) {
    if (!place.hasAttribute('tabindex')) place.tabIndex = -1;
    place.dataset.place = '';
  }
  place.focus({ preventScroll: true });
}
