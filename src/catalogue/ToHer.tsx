import type { ComponentChildren } from 'preact';

interface Props {
  of: { toHer?: boolean | undefined };
  children: ComponentChildren;
}

/** A page about a woman's body speaks to her, whoever reads it: her husband is not the one who should lie down. */
export function ToHer({ of: { toHer }, children }: Props) {
  return toHer ? <div data-to-her>{children}</div> : <>{children}</>;
}
