import type { ComponentChildren, ComponentType } from 'preact';
import { useRef, useState } from 'preact/hooks';
import type { WipeBoxProps } from './WipeBox';

interface WipeButtonProps extends Pick<WipeBoxProps, 'first'> {
  children: ComponentChildren;
  /** The question did not load. */
  onFail: () => void;
}

/** A button in whose place the question stands that wipes the device. */
export function WipeButton({ children, first, onFail }: WipeButtonProps) {
  const [WipeBox, setWipeBox] = useState<ComponentType<WipeBoxProps>>();
  const opener = useRef<HTMLButtonElement>(null);
  const open = () => {
    import('./WipeBox').then((module) => setWipeBox(() => module.WipeBox), onFail);
  };
  const leave = () => {
    setWipeBox(undefined);
    requestAnimationFrame(() => opener.current?.focus());
  };
  if (WipeBox) return <WipeBox onLeave={leave} first={first} />;
  return (
    <button type="button" class="dz-btn is-quiet" ref={opener} onClick={open}>
      {children}
    </button>
  );
}
