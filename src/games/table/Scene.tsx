import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { useFocusBehind } from '../../kit/useFocusBehind';

const hastyMs = 500;

/**
 * Whether a tap comes so soon after a change of `state` that the finger meant what stood here before. A key that is
 * pressed, or a screen reader, counts no taps.
 */
export function useIsHasty(state: unknown): (tap: MouseEvent) => boolean {
  const was = useRef(state);
  const since = useRef(Number.NEGATIVE_INFINITY);
  useLayoutEffect(() => {
    if (was.current !== state) since.current = performance.now();
    was.current = state;
  }, [state]);
  return ({ detail, timeStamp }) => detail > 0 && timeStamp - since.current < hastyMs;
}

export interface SceneProps {
  /** Another name is another scene. */
  name: string;
  class?: string;
  children: ComponentChildren;
}

/** What comes next in a game: the focus goes along, and a second tap on what went before does nothing. */
export function Scene({ name, class: look, children }: SceneProps) {
  const place = useRef<HTMLElement>(null);
  useFocusBehind(name, place);
  const isHasty = useIsHasty(name);
  return (
    <section
      id="scene"
      ref={place}
      tabIndex={-1}
      class={look}
      onClickCapture={(event) => isHasty(event) && event.stopPropagation()}
    >
      {children}
    </section>
  );
}

/** The phone goes from hand to hand, and shows nothing on its way. */
export const HandOver = ({ player, show, onShow }: { player: number; show: string; onShow: () => void }) => (
  <>
    <h2>خد الموبايل يا لاعب {player}</h2>
    <p>متوريهوش لحد.</p>
    <button type="button" class="dz-btn" onClick={onShow}>
      {show}
    </button>
  </>
);
