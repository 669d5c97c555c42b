import { useEffect, useRef } from 'preact/hooks';

/**
 * The pressed button goes with what it closes: the focus goes on to what stands there now, the element with this `ref`
 * or else the page.
 */
export function useFocusBehind<Place extends HTMLElement>(state: unknown) {
  const was = useRef(state);
  const place = useRef<Place>(null);
  useEffect(() => {
    const hasChanged = was.current !== state;
    was.current = state;
    if (hasChanged && document.activeElement === document.body) {
      const main = document.querySelector<HTMLElement>('main');
      (place.current ?? main)?.focus({ preventScroll: true });
      // The next question to a newcomer may stand far above the button that was pressed last.
      if (main?.classList.contains('dz-gate')) scrollTo(0, 0);
    }
  }, [state]);
  return place;
}
