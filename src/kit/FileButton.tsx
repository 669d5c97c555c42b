import type { ComponentChildren } from 'preact';

export interface FileButtonProps {
  children: ComponentChildren;
  accept: string;
  /** For screen readers, where many buttons have the same words. */
  label?: string;
  onFile?: (file: File) => void;
  /** Takes several at once. */
  onFiles?: (files: File[]) => void;
  disabled?: boolean;
}

/** A button that takes files from the device. The same file can be taken again. */
export function FileButton({ children, accept, label, onFile, onFiles, disabled }: FileButtonProps) {
  return (
    <label class="file-button is-compact">
      {children}
      <input
        class="dz-unseen"
        type="file"
        accept={accept}
        aria-label={label}
        disabled={disabled}
        multiple={Boolean(onFiles)}
        onChange={(event) => {
          const files = Array.from(event.currentTarget.files ?? []);
          event.currentTarget.value = '';
          if (!files[0]) return;
          onFile?.(files[0]);
          onFiles?.(files);
        }}
      />
    </label>
  );
}
