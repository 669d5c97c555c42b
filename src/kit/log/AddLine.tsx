import { useDraftText } from '../../services/stores/drafts';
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
  const add = (event: Event) => {
    event.preventDefault();
    const text = typed.trim().slice(0, maxLength);
    if (text && onAdd(text)) type('');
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
    </form>
  );
}
