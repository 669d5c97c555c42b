import { useLayoutEffect, useRef } from 'preact/hooks';

const hastyMs = 500;

/**
 * Whether a tap comes so soon after the turn has passed that it is the second one of the player before. A key that is
 * pressed, or a screen reader, counts no taps.
 */
export function useIsHasty(turn: unknown): (tap: MouseEvent) => boolean {
  const was = useRef(turn);
  const since = useRef(Number.NEGATIVE_INFINITY);
  useLayoutEffect(() => {
    if (was.current !== turn) since.current = performance.now();
    was.current = turn;
  }, [turn]);
  return ({ detail, timeStamp }) => detail > 0 && timeStamp - since.current < hastyMs;
}
