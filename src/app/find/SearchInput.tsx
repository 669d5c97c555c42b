import { Search } from 'lucide-preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import './find.css';

export interface SearchInputProps {
  value: string;
  onText: (text: string) => void;
  /** The field's name for screen readers. */
  label: string;
  placeholder?: string;
  onFocus?: () => void;
}

/** Less than this is left of the screen when a keyboard is open. */
const roomWithKeyboard = 560;

/** The answers stand below the field: an open keyboard must not hide them. */
function showAnswers(input: HTMLInputElement): void {
  if ((window.visualViewport?.height ?? innerHeight) < roomWithKeyboard) {
    input.parentElement?.scrollIntoView({ block: 'start', behavior: 'smooth' });
  }
}

/** The field that stands in the start page before the app has come. */
const firstField = () => document.querySelector<HTMLInputElement>('#top-first input');

/** What somebody in a hurry has typed there. */
export const typedFirst = (): string => firstField()?.value ?? '';

/** Whoever types there goes on in the app's own field. */
function takeOver(input: HTMLInputElement): void {
  const first = firstField();
  if (!first || first !== document.activeElement) return;
  const { selectionStart, selectionEnd } = first;
  input.focus({ preventScroll: true });
  input.setSelectionRange(selectionStart, selectionEnd);
  if (first.value) showAnswers(input);
}

/** The call, where it comes before anything to read, else the best page. */
const firstAnswer = (input: HTMLElement) =>
  input.closest('section')?.querySelector<HTMLElement>('[role=alert] h2 + a, .dz-found a, .dz-cards a');

/** The answers are there already: Enter puts the keyboard away and leads to them. */
function goToAnswers(input: HTMLInputElement): void {
  input.blur();
  if (input.value.trim()) firstAnswer(input)?.focus();
}

/** The lit field of a search that answers while somebody types. */
export function SearchInput({ value, onText, label, placeholder, onFocus }: SearchInputProps) {
  const field = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => {
    if (field.current) takeOver(field.current);
  }, []);
  return (
    <div class="dz-find">
      <Search aria-hidden="true" />
      <input
        ref={field}
        type="search"
        class="dz-hubq"
        value={value}
        aria-label={label}
        placeholder={placeholder}
        autocomplete="off"
        enterkeyhint="search"
        onFocus={onFocus}
        onInput={(event) => {
          if (!value) showAnswers(event.currentTarget);
          onText(event.currentTarget.value);
        }}
        onKeyDown={(event) => {
          if (event.key !== 'Enter') return;
          // Some browsers would open the answer with the same press.
          event.preventDefault();
          goToAnswers(event.currentTarget);
        }}
      />
    </div>
  );
}
