import { canBeReplaced } from '../../services/text/textOverrides';

/** Presses of the editor's own buttons are no questions about texts. */
const ownParts = '#kirot-ed, #kirot-ed-m';
const longMs = 650;
/** A finger is never quite still. */
const nearPx = 10;
/** A press that was long may end in a click, or not: after this time it did not. */
const clickMs = 400;

/** How far a point is from what is drawn of a text. */
function distanceTo(node: Text, x: number, y: number): number {
  const range = document.createRange();
  range.selectNodeContents(node);
  const distances = Array.from(range.getClientRects(), ({ left, right, top, bottom }) =>
    Math.hypot(Math.max(left - x, 0, x - right), Math.max(top - y, 0, y - bottom)),
  );
  return Math.min(...distances);
}

/** A number or a bracket alone stands on every page: replaced, it would change all of them. */
const isText = ({ data }: Text) => /\p{L}/u.test(data);

/** The text under a finger, or beside it in the element that was pressed. */
function textAt(element: Element, x: number, y: number): Text | undefined {
  const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  let found: Text | undefined;
  let nearest = Number.POSITIVE_INFINITY;
  while (walker.nextNode()) {
    const node = walker.currentNode as Text;
    if (!isText(node) || !canBeReplaced(node)) continue;
    const distance = distanceTo(node, x, y);
    if (distance >= nearest) continue;
    found = node;
    nearest = distance;
  }
  return found;
}

/** Calls back with the text on which somebody rests a finger. Short presses do what they always do. */
export function startInlineTextEditor(onText: (node: Text) => void): () => void {
  let pressed: { x: number; y: number; timer: ReturnType<typeof setTimeout> } | undefined;
  let swallows = false;
  const installed = new AbortController();
  const { signal } = installed;
  const options = { capture: true, signal };

  const letGo = () => {
    clearTimeout(pressed?.timer);
    pressed = undefined;
    if (swallows) setTimeout(() => (swallows = false), clickMs);
  };

  document.addEventListener(
    'pointerdown',
    ({ target, clientX: x, clientY: y }) => {
      letGo();
      swallows = false;
      if (!(target instanceof Element) || target.closest(ownParts)) return;
      const open = () => {
        swallows = true;
        const node = textAt(target, x, y);
        if (node) onText(node);
      };
      pressed = { x, y, timer: setTimeout(open, longMs) };
    },
    options,
  );
  document.addEventListener(
    'pointermove',
    ({ clientX, clientY }) => {
      if (pressed && Math.hypot(clientX - pressed.x, clientY - pressed.y) > nearPx) clearTimeout(pressed.timer);
    },
    options,
  );
  document.addEventListener('pointerup', letGo, options);
  document.addEventListener('pointercancel', letGo, options);
  // The phone would open a menu, or carry the link away.
  for (const name of ['contextmenu', 'dragstart'] as const) {
    document.addEventListener(
      name,
      (event) => {
        if (!(event.target instanceof Element && event.target.closest('#kirot-ed-m'))) event.preventDefault();
      },
      options,
    );
  }
  // The press that opened the editor follows no link and presses no button.
  document.addEventListener(
    'click',
    (event) => {
      if (!swallows) return;
      swallows = false;
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    options,
  );
  return () => {
    clearTimeout(pressed?.timer);
    installed.abort();
  };
}
