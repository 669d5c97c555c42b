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
      (place.current ?? document.querySelector<HTMLElement>('main'))?.focus({ preventScroll: true });
    }
  }, [state]);
  return place;
}
