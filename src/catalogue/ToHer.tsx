import type { ComponentChildren } from 'preact';

interface Props {
  of: { id: string; patients?: 'children' | 'pregnant' | undefined };
  children: ComponentChildren;
}

/** A page about pregnancy speaks to her, whoever reads it: her husband is not the one who should lie down. */
export function ToHer({ of: { id, patients }, children }: Props) {
  return patients === 'pregnant' || id === 'pregwarn' ? <div data-to-her>{children}</div> : <>{children}</>;
}
