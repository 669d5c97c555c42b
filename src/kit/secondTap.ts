/** Two taps of one finger follow each other within this time. */
export const secondTapMs = 800;

const controls = 'a, button, input, select, summary, textarea';

const controlOf = (target: Element) => target.closest('label')?.control ?? target.closest(controls);

const holds = ({ left, right, top, bottom }: DOMRect, { clientX: x, clientY: y }: MouseEvent) =>
  x >= left && x <= right && y >= top && y <= bottom;

interface Tap {
  control: Element;
  words: string | null;
  place: DOMRect;
  at: number;
  /** All that could be pressed at the time. */
  stood: Set<Element>;
}

/** The same button may be drawn anew under the finger, as on the pages of a story. Nothing else that came there was meant. */
const isMeant = ({ control, words, stood }: Tap, now: Element) =>
  now === control || (!stood.has(now) && now.textContent === words);

/**
 * Who taps twice means one thing. The first tap may take a row out of its list: then the next row stands under the finger,
 * and would be ticked, noted or deleted too. What has just come there takes no tap, except the call for an ambulance.
 */
export function ignoreTapsOnMovedRows(): void {
  let last: Tap | undefined;
  addEventListener(
    'click',
    (event) => {
      const { target, timeStamp: at, detail } = event;
      const control = target instanceof Element && controlOf(target);
      if (!control) return;
      // A mouse says by itself which of its clicks is a second one.
      const isQuick = last && at - last.at < secondTapMs && (!isMouse(event) || detail > 1);
      if (
        last &&
        isQuick &&
        holds(last.place, event) &&
        !isMeant(last, control) &&
        !control.matches('[href="tel:123"]')
      ) {
        last.at = at;
        event.preventDefault();
        event.stopImmediatePropagation();
        return;
      }
      last = {
        control,
        words: control.textContent,
        place: (target.closest('label') ?? control).getBoundingClientRect(),
        at,
        stood: new Set(document.querySelectorAll(controls)),
      };
    },
    true,
  );
}

const isMouse = (event: Event) => (event as PointerEvent).pointerType === 'mouse';
