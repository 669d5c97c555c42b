import { goOnAt } from '../../kit/intoSight';

/** So long a pressed button may take to go, or to hand the focus on. */
const settledAfterMs = 300;

/** The element itself and all around it, the nearest first. */
function* around(element: Element | null) {
  for (let one = element; one; one = one.parentElement) yield one;
}

const canTakeFocus = (one: Element) =>
  one.isConnected && !one.matches(':disabled, body, html') && getComputedStyle(one).visibility !== 'hidden';

/**
 * Whoever reads by ear or moves by keys goes on where they were, also where the button that they pressed has gone with its
 * card, was hidden, or was off for a moment. Pages that lead the focus elsewhere do so before.
 */
export function keepPlace(): void {
  const follow = ({ target }: Event) => {
    if (!(target instanceof Element)) return;
    const places = [...around(target)];
    setTimeout(() => {
      const isLost =
        document.activeElement === document.body && (!target.isConnected || target.closest('button, :disabled'));
      const place = isLost && places.find(canTakeFocus);
      if (place instanceof HTMLElement) goOnAt(place);
    }, settledAfterMs);
  };
  addEventListener('click', follow, true);
  addEventListener('change', follow, true);
}
