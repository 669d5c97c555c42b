import type { ComponentChildren, CSSProperties } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { UserText } from '../../kit/UserText';
import type { Player, Step } from './players';
import { useIsHasty } from './useIsHasty';

const slideMs = 220;

/** The piece stands on its new place already: it comes from the old one. */
function slide(from: Element | undefined, to: Element | undefined): void {
  const piece = to?.firstElementChild;
  if (!from || !to || !piece || from === to || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  const [start, end] = [from.getBoundingClientRect(), to.getBoundingClientRect()];
  const away = `translate(${start.left - end.left}px, ${start.top - end.top}px)`;
  piece.animate([{ transform: away }, { transform: 'none' }], { duration: slideMs, easing: 'ease-out' });
}

/** «عسكري أبيض: من خانة e2 لخانة e4», in the words that the places have. */
function inWords(from: Element | undefined, to: Element | undefined): string {
  const [left, reached] = [from, to].map((spot) => spot?.getAttribute('aria-label'));
  return `${to?.textContent}: ${from === to ? `على ${reached}` : `من ${left} ل${reached}`}`;
}

export interface BoardProps {
  /** Whose side is lit: 1 is near, 2 far. Nobody's after the end. */
  turn: Player | undefined;
  /** The pieces that have just gone from place to place. */
  steps?: readonly Step[];
  /** What has just been played, where nothing goes from place to place. */
  told?: string;
  class?: string;
  style?: CSSProperties;
  children: ComponentChildren;
}

export function Board({ turn, steps, told, class: more = '', style, children }: BoardProps) {
  const board = useRef<HTMLDivElement>(null);
  const shown = useRef(steps);
  const isHasty = useIsHasty(turn);
  /** Who does not see the board hears what the other one has moved. */
  const [moved, setMoved] = useState('');
  useLayoutEffect(() => {
    if (steps === shown.current) return;
    shown.current = steps;
    const spots = board.current?.querySelectorAll('.dz-spot') ?? [];
    for (const { from, to } of steps ?? []) slide(spots[from], spots[to]);
    setMoved((steps ?? []).map(({ from, to }) => inWords(spots[from], spots[to])).join('، '));
  }, [steps]);
  return (
    <>
      <p class="dz-unseen" role="status">
        <UserText>{told ?? moved}</UserText>
      </p>
      <div
        class={`dz-board ${more}`}
        data-turn={turn}
        ref={board}
        style={style}
        onClickCapture={(event) => isHasty(event) && event.stopPropagation()}
      >
        {children}
      </div>
    </>
  );
}

export interface SpotProps {
  /** The name of the place. */
  name: string;
  /** Where it lies, if its name does not say so. */
  where?: string;
  /** What stands there, in words. */
  holds?: string | undefined;
  onClick: () => void;
  isChosen?: boolean;
  /** A tap here makes sense now. */
  isOpen?: boolean;
  /** A dark square. */
  isDark?: boolean;
  /** The piece that moved last came to here. */
  isLast?: boolean;
  /** It came from here. */
  isFrom?: boolean;
  style?: CSSProperties;
  children?: ComponentChildren;
}

/** One place of a board. */
export function Spot({ name, where, holds, onClick, style, children, ...is }: SpotProps) {
  const words = [where, holds, is.isOpen && 'ممكنة'].filter(Boolean).join('، ');
  const marks = [
    holds && 'is-held',
    is.isOpen && 'is-open',
    is.isDark && 'is-alt',
    is.isFrom && 'is-from',
    is.isLast && 'is-last',
  ];
  const id = `spot-${name.replace(/\s/g, '-')}`;
  return (
    <button
      type="button"
      class={['dz-spot', ...marks].filter(Boolean).join(' ')}
      aria-label={name}
      aria-describedby={words ? id : undefined}
      aria-pressed={is.isChosen || undefined}
      style={style}
      onClick={onClick}
    >
      {children}
      {words && (
        <span class="dz-unseen" id={id}>
          {words}
        </span>
      )}
    </button>
  );
}

/** The marks that the last step leaves on a place. */
export const marksOf = (steps: readonly Step[], place: number) => ({
  isLast: steps.some(({ to }) => to === place),
  isFrom: steps.some(({ from, to }) => from === place && to !== place),
});
