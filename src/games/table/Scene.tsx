import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { useFocusBehind } from '../../kit/useFocusBehind';

export interface SceneProps {
  /** Another name is another scene. */
  name: string;
  class?: string;
  children: ComponentChildren;
}

/** What comes next in a game. The focus goes along. */
export function Scene({ name, class: look, children }: SceneProps) {
  const place = useRef<HTMLElement>(null);
  useFocusBehind(name, place);
  return (
    <section id="scene" ref={place} tabIndex={-1} class={look}>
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
