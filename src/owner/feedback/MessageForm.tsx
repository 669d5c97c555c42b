import type { ComponentChildren } from 'preact';
import { FullNote } from '../FullNote';
import type { Sender } from './useSender';

export interface MessageFormProps {
  label: ComponentChildren;
  note: ComponentChildren;
  button: string;
  failure: string;
  text: string;
  onText: (text: string) => void;
  state: Sender['state'];
  onSend: () => void;
}

/** A few lines to the owner, and what happens to them. */
export function MessageForm({ label, note, button, failure, text, onText, state, onSend }: MessageFormProps) {
  const isSending = state === 'sending';
  const send = (event: Event) => {
    event.preventDefault();
    onSend();
  };
  return (
    <form onSubmit={send}>
      <label class="dz-field">
        <span>{label}</span>
        {/* What is typed after the button would be gone with the rest. */}
        <textarea
          rows={3}
          maxLength={1000}
          readOnly={isSending}
          value={text}
          onInput={(event) => onText(event.currentTarget.value)}
        />
      </label>
      <FullNote text={text} most={1000} />
      <p class="dz-small">{note}</p>
      {state === 'err' && (
        <p class="dz-status is-error" role="alert">
          {failure}
        </p>
      )}
      <div class="dz-actions">
        <button type="submit" class="dz-btn" disabled={isSending || text.trim().length < 3}>
          {isSending ? 'جاري الإرسال...' : button}
        </button>
      </div>
    </form>
  );
}
