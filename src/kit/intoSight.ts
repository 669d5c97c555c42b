/** Brings a box to the middle of the screen. Of one that is taller, in large letters, its beginning is seen. */
export function bringIntoSight(box: HTMLElement | null): void {
  box?.scrollIntoView({ block: 'center' });
  if (box && box.getBoundingClientRect().top < 0) box.scrollIntoView();
}
