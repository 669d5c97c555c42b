import type { RefObject } from 'preact';
import { useEffect, useRef } from 'preact/hooks';

/**
 * The pressed button goes with what it closes: the focus goes on to what stands there now, to this place or else to the
 * page.
 */
export function useFocusBehind(state: unknown, place?: RefObject<HTMLElement | null>): void {
  const was = useRef(state);
  useEffect(() => {
    const hasChanged = was.current !== state;
    was.current = state;
    if (hasChanged && document.activeElement === document.body) {
      const main = document.querySelector<HTMLElement>('main');
      (place?.current ?? main)?.focus({ preventScroll: true });
      // The next question to a newcomer may stand far above the button that was pressed last.
      if (main?.classList.contains('dz-gate')) scrollTo(0, 0);
    }
  }, [state, place]);
}
