import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { latinNumber } from '../lib/digits';
import { amountOf, numberIn, parseDecimalInput, twoNumbers } from '../lib/typedNumber';

interface FieldProps {
  label: string;
  value: string;
  onChange: (text: string) => void;
}

export function SearchField({ label, value, onChange }: FieldProps) {
  return (
    <label class="dz-field">
      <span>{label}</span>
      <input type="search" value={value} onInput={(event) => onChange(event.currentTarget.value)} />
    </label>
  );
}

export interface NumericFieldProps extends FieldProps {
  /** The number may have a fraction. */
  decimal?: boolean;
  maxLength?: number;
  placeholder?: string;
  /** Letters vanish while somebody types. */
  noLetters?: boolean;
  /** The number that is meant, where people leave out its last zero: it takes the place of theirs when they go on. */
  read?: (typed: string) => number;
  /** Takes the second number of «١٢٠/٨٠»: that of the field right below. */
  onRest?: (value: string) => void;
}

/**
 * The one number of a typed text, as Latin digits with a point: «70 كجم» is 70, «6 ونص» is 6.5. '' where there is none, or
 * more than one («6-7»), or a fraction among whole numbers.
 */
export function numericText(typed: string, decimal = false): string {
  const number = numberIn(typed, decimal ? parseDecimalInput : amountOf);
  return Number.isInteger(number) || (decimal && number > 0) ? String(number) : '';
}

/** Why nothing is kept of what was typed. */
function refusal(typed: string, decimal?: boolean): string | undefined {
  if (!/[\d\p{L}]/u.test(typed) || numericText(typed, decimal)) return undefined;
  return numericText(typed, true) ? 'اكتبي الرقم من غير كسور.' : 'اكتبي رقم واحد بس.';
}

/** Takes a number as people type it, in any digits. What is no number stays in the field, which says so, and is not kept. */
export function NumericField(props: NumericFieldProps) {
  const { label, value, onChange, decimal, maxLength, placeholder, noLetters, read, onRest } = props;
  const [typed, setTyped] = useState(value);
  // Also «70.», on its way to 70.5.
  const isOwn = numericText(typed, decimal) === value;
  const wrong = isOwn && refusal(typed, decimal);
  return (
    <label class="dz-field">
      <span>{label}</span>
      <input
        class="dz-ltr"
        inputMode={decimal ? 'decimal' : 'numeric'}
        autocomplete="off"
        value={isOwn ? typed : value}
        placeholder={placeholder}
        aria-invalid={Boolean(wrong)}
        onBlur={(event) => {
          // Also left in the very moment in which it was filled: `value` is not drawn yet.
          const last = numericText(event.currentTarget.value, decimal);
          const meant = read && last && String(read(last));
          if (meant && meant !== last) onChange(meant);
        }}
        onInput={(event) => {
          const field = event.currentTarget;
          const [, first = field.value, rest] = (onRest && twoNumbers.exec(field.value)) || [];
          const latin = latinNumber(first);
          const text = noLetters ? latin.replace(/\s*\p{L}+\s*/gu, '') : latin;
          const whole = numericText(text, decimal);
          const kept = whole.slice(0, maxLength);
          const shown = kept === whole ? text : kept;
          if (shown !== field.value) {
            const place = field.selectionStart;
            field.value = shown;
            field.setSelectionRange(place, place);
          }
          setTyped(shown);
          onChange(kept);
          if (rest === undefined) return;
          if (rest) onRest?.(numericText(rest, decimal));
          const next = field.closest('label')?.nextElementSibling?.querySelector('input');
          next?.focus();
          // An older number there makes room for the one that is being typed.
          if (!rest) next?.select();
        }}
      />
      {wrong && (
        <small class="dz-small" role="alert">
          {wrong}
        </small>
      )}
    </label>
  );
}

export interface ChoiceRowProps<T extends string> {
  /** Names the group for screen readers. */
  label: string;
  options: readonly (readonly [value: T, label: ComponentChildren])[];
  value: T | '';
  onChange: (value: T) => void;
  /** One answer under the other. */
  stack?: boolean;
}

export function ChoiceRow<T extends string>({ label, options, value, onChange, stack }: ChoiceRowProps<T>) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere
    <div class={`dz-choice${stack ? ' is-stack' : ''}`} role="group" aria-label={label}>
      {options.map(([option, text]) => (
        <button key={option} type="button" aria-pressed={option === value} onClick={() => onChange(option)}>
          {text}
        </button>
      ))}
    </div>
  );
}
