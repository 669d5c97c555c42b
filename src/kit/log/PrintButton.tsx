import type { ComponentChildren } from 'preact';
import { canPrint } from '../../services/phone/shell';

export interface PrintButtonProps {
  /** Starts the printing: see `usePrintSheet`. */
  onClick: () => void;
  /** The main thing to do there. */
  isMain?: boolean;
  disabled?: boolean;
  children: ComponentChildren;
}

/** Stands only where the device prints. */
export const PrintButton = ({ isMain, ...button }: PrintButtonProps) =>
  canPrint() ? <button type="button" class={isMain ? 'dz-btn' : 'dz-btn is-quiet'} {...button} /> : null;
