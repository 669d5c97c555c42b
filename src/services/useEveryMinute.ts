import { useEffect, useReducer } from 'preact/hooks';
import { type DateKey, localDateKey } from '../lib/dates';

/** Draws the page anew every minute, and when somebody comes back to it: its lines speak of now. */
export function useEveryMinute(): void {
  const [, redraw] = useReducer((count: number, _: undefined) => count + 1, 0);
  useEffect(() => {
    const draw = () => redraw(undefined);
    const timer = setInterval(draw, 60_000);
    document.addEventListener('visibilitychange', draw);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', draw);
    };
  }, []);
}

/** Today, also on a page that stood open overnight. What somebody chose beside it stays: `chosen ?? today`. */
export function useToday(): DateKey {
  useEveryMinute();
  return localDateKey();
}
