import { ChevronRight } from 'lucide-preact';
import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import '../catalogue.css';

export interface Chip {
  key: string;
  label: string;
  picture: ComponentChildren;
}

interface ChipChoiceProps {
  chips: readonly Chip[];
  chosen: string | undefined;
  onChoose: (key: string | undefined) => void;
  /** What the way back from a chosen chip says. */
  back: string;
  /** Chips that lead elsewhere, in front of the others. */
  children?: ComponentChildren;
}

/** A strip of chips. A chosen one takes the place of all, with a way back. */
export function ChipChoice({ chips, chosen, onChoose, back, children }: ChipChoiceProps) {
  const box = useRef<HTMLDivElement>(null);
  const choose = (key: string | undefined) => {
    // The pressed button is about to vanish, and the focus would go with it.
    box.current?.focus({ preventScroll: true });
    onChoose(key);
  };
  return (
    <div class="dz-strip" ref={box} tabIndex={-1}>
      {chosen === undefined ? (
        <>
          {children}
          {chips.map(({ key, label, picture }) => (
            <button key={key} type="button" class="dz-chip" onClick={() => choose(key)}>
              {picture}
              {label}
            </button>
          ))}
        </>
      ) : (
        <button type="button" class="dz-back" onClick={() => choose(undefined)}>
          <ChevronRight aria-hidden="true" />
          {back}
        </button>
      )}
      <p class="dz-unseen" role="status">
        {chips.find(({ key }) => key === chosen)?.label}
      </p>
    </div>
  );
}
