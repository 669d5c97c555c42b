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

/** What one press turns on and the next one off. */
const toggles = '[aria-pressed], [aria-expanded], [type="checkbox"], summary';
/** Who presses again later than this wants the other state back. */
const turnBackMs = secondTapMs / 2;
/** A tap on a label reaches its box as a tap of its own, at once. */
const labelMs = 30;

const withoutDigits = (words: string | null) => words?.replace(/\p{Nd}/gu, '');

/** Whether a second tap would undo the first one. A button that counts goes on counting. */
const turnsBack = ({ control, words, at }: Tap, now: number) =>
  now - at > labelMs &&
  now - at < turnBackMs &&
  (control.matches(toggles) || withoutDigits(control.textContent) !== withoutDigits(words));

/** The same button may be drawn anew under the finger, as on the pages of a story. Nothing else that came there was meant. */
const isMeant = (tap: Tap, now: Element, at: number) =>
  now === tap.control ? !turnsBack(tap, at) : !tap.stood.has(now) && now.textContent === tap.words;

/**
 * Who taps twice means one thing. The second tap would take the tick away again. Or the first one takes a row out of its
 * list: then the next row stands under the finger, and would be ticked, noted or deleted too. What has just come there
 * takes no tap, except the call for an ambulance.
 */
export function ignoreSecondTaps(): void {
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
        !isMeant(last, control, at) &&
        !control.matches('[href="tel:123"], .dz-call, .dz-ambulance')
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
