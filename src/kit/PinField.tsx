import { toLatinDigits } from '../lib/digits';

export interface PinFieldProps {
  label: string;
  placeholder?: string;
  value: string;
  onChange: (pin: string) => void;
  onEnter?: () => void;
  large?: boolean;
}

/** A masked field that takes nothing but up to 8 digits, from either keyboard. */
export function PinField({ label, placeholder, value, onChange, onEnter, large }: PinFieldProps) {
  return (
    <input
      class={`dz-pin${large ? ' is-large' : ''}`}
      type="password"
      inputMode="numeric"
      // With another word browsers offer to save the PIN, and fill it in for whoever holds the phone.
      autocomplete="one-time-code"
      aria-label={label}
      placeholder={placeholder}
      value={value}
      onInput={(event) => {
        const pin = toLatinDigits(event.currentTarget.value)
          .replace(/[^0-9]/g, '')
          .slice(0, 8);
        event.currentTarget.value = pin;
        onChange(pin);
      }}
      onKeyDown={(event) => {
        if (event.key === 'Enter') onEnter?.();
      }}
    />
  );
}
