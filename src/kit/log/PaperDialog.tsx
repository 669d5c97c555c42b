import type { ComponentChildren } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import './log.css';

export interface PaperDialogProps {
  label: string;
  onClose: () => void;
  /** More buttons. */
  actions?: ComponentChildren;
  children: ComponentChildren;
}

/** One paper over the whole screen. */
export function PaperDialog({ label, onClose, actions, children }: PaperDialogProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  useEffect(() => {
    // Old browsers draw it without a modal state: it stands over the page all the same.
    dialog.current?.showModal?.();
  }, []);
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: Escape closes it too
    <dialog
      ref={dialog}
      class="dz-veil"
      aria-label={label}
      onClose={onClose}
      onClick={(event) => event.target === event.currentTarget && onClose()}
    >
      <div class="dz-dialog dz-paperview">
        {children}
        <div class="dz-actions">
          {actions}
          <button type="button" class="dz-btn" onClick={onClose}>
            إغلاق
          </button>
        </div>
      </div>
    </dialog>
  );
}

/** A photographed paper as wide as the screen. A tap makes its small print legible. */
export function PaperPhoto({ src, alt }: { src: string; alt: string }) {
  const [isLarge, setLarge] = useState(false);
  return (
    <button type="button" class="dz-zoom" aria-pressed={isLarge} onClick={() => setLarge(!isLarge)}>
      <img src={src} alt={alt} />
    </button>
  );
}
