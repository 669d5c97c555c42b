import { useState } from 'preact/hooks';
import { useDraftText } from '../../services/stores/drafts';
import { UserText } from '../UserText';
import './log.css';

interface AddLineProps {
  /** Names what is half typed, while it waits. */
  name: string;
  label: string;
  placeholder: string;
  maxLength: number;
  /** False: it was not added, and stays in the field. */
  onAdd: (text: string) => boolean;
}

/** One short text and the button that adds it to a list. */
export function AddLine({ name, label, placeholder, maxLength, onAdd }: AddLineProps) {
  const [typed, type] = useDraftText(name);
  /** The eye sees the list grow. */
  const [added, setAdded] = useState('');
  const add = (event: Event) => {
    event.preventDefault();
    const text = typed.trim().slice(0, maxLength);
    if (!text || !onAdd(text)) return;
    type('');
    setAdded(text);
  };
  return (
    <form class="dz-entry" onSubmit={add}>
      <input
        aria-label={label}
        placeholder={placeholder}
        autocomplete="off"
        maxLength={maxLength}
        value={typed}
        onInput={(event) => type(event.currentTarget.value)}
      />
      <button type="submit" class="dz-btn">
        ضيفي
      </button>
      <span class="dz-unseen" role="status">
        {added && (
          <>
            اتضافت: <UserText>{added}</UserText>
          </>
        )}
      </span>
    </form>
  );
}
