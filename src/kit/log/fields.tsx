import type { ComponentChildren } from 'preact';
import { localDateKey } from '../../lib/dates';
import { latinNumber } from '../../lib/digits';
import { DateSelect, timeLabel, timeOptions } from '../DateSelect';

/** Fields that take a value and hand over a value, never an event. */
export interface FieldProps<Value = string> {
  label: string;
  value: Value;
  onChange: (value: Value) => void;
  /** The form marks the field that it cannot take as it is. */
  invalid?: boolean;
}

interface TextFieldProps extends FieldProps {
  placeholder?: string;
  hint?: ComponentChildren;
  maxLength?: number;
}

/** Names to choose from, where any other text can be typed as well. */
export interface Suggestions {
  id: string;
  names: () => readonly string[];
}

const hintLine = (hint: ComponentChildren) => hint && <small class="dz-small">{hint}</small>;

export function TextField(props: TextFieldProps & { suggest?: Suggestions }) {
  const { label, value, onChange, invalid, hint, suggest, ...input } = props;
  return (
    <label class="dz-field">
      <span>{label}</span>
      <input
        {...input}
        value={value}
        aria-invalid={invalid}
        autocomplete="off"
        list={suggest?.id}
        onInput={(event) => onChange(event.currentTarget.value)}
      />
      {suggest && (
        <datalist id={suggest.id}>
          {suggest.names().map((name) => (
            <option key={name} value={name} />
          ))}
        </datalist>
      )}
      {hintLine(hint)}
    </label>
  );
}

export function LongTextField({ label, value, onChange, invalid, hint, ...input }: TextFieldProps & { rows?: number }) {
  return (
    <label class="dz-field">
      <span>{label}</span>
      <textarea
        {...input}
        value={value}
        aria-invalid={invalid}
        onInput={(event) => onChange(event.currentTarget.value)}
      />
      {hintLine(hint)}
    </label>
  );
}

export interface AmountFieldProps extends TextFieldProps {
  /** The number is copied from a device: it stands large beside its name. */
  big?: boolean;
  /** The keyboard: digits alone, with a decimal sign, those of a telephone, or all letters («120 مل»). */
  keys?: 'numeric' | 'decimal' | 'tel' | 'text';
}

/**
 * Arabic digits and the Arabic decimal comma become Latin ones while somebody types, and nothing else changes: 70.5 in a
 * field for whole numbers stays 70.5, so that the form can say so. `NumericField` drops whatever is no digit.
 */
export function AmountField(props: AmountFieldProps) {
  const { label, value, onChange, invalid, hint, big, keys = 'decimal', ...input } = props;
  return (
    <label class={big ? 'dz-num' : 'dz-field'}>
      <span>{label}</span>
      <input
        {...input}
        class={keys === 'text' ? undefined : 'dz-ltr'}
        inputMode={keys}
        autocomplete="off"
        value={value}
        aria-invalid={invalid}
        onInput={(event) => {
          const field = event.currentTarget;
          const text = latinNumber(field.value);
          if (text !== field.value) {
            const place = field.selectionStart;
            field.value = text;
            field.setSelectionRange(place, place);
          }
          onChange(text);
        }}
      />
      {hintLine(hint)}
    </label>
  );
}

/** A day as 'YYYY-MM-DD', or ''. Up to the end of this year, where nothing else is said. */
export function DayField({
  label,
  value,
  onChange,
  min,
  max = localDateKey(),
  wholeMonth,
}: FieldProps & { min?: string; max?: string; wholeMonth?: boolean }) {
  return (
    <div class="dz-field">
      <span>{label}</span>
      <DateSelect
        aria-label={label}
        value={value}
        min={min}
        max={max}
        wholeMonth={wholeMonth}
        onChange={(change) => onChange(change.target.value)}
      />
    </div>
  );
}

export interface TimeFieldProps extends FieldProps {
  /** Minutes between the times to choose from: 15, 30 or 60. */
  step?: number;
  /** The first line of the list: no time. False: there is always one. */
  empty?: string | false;
}

/** A time as 'HH:MM', or ''. A stored time between the steps is in the list as well. */
export function TimeField({ label, value, onChange, invalid, step = 15, empty = '—' }: TimeFieldProps) {
  const times = timeOptions(value).filter((time) => time === value || Number(time.slice(3)) % step === 0);
  return (
    <label class="dz-field">
      <span>{label}</span>
      <select value={value} aria-invalid={invalid} onChange={(event) => onChange(event.currentTarget.value)}>
        {empty !== false && <option value="">{empty}</option>}
        {times.map((time) => (
          <option key={time} value={time}>
            {timeLabel(time)}
          </option>
        ))}
      </select>
    </label>
  );
}

/** A time to the minute, as 'HH:MM' or ''. Where the device has no clock to choose from, Arabic digits count as well. */
export const ClockField = ({ label, value, onChange }: FieldProps) => (
  <label class="dz-field">
    <span>{label}</span>
    <input type="time" value={value} onInput={(event) => onChange(latinNumber(event.currentTarget.value))} />
  </label>
);

export type Options = readonly (readonly [value: string, label: string])[];

/** One of many answers. For up to four short ones `ChoiceRow` needs one tap less. */
export function ListField({
  label,
  value,
  onChange,
  invalid,
  options,
  empty,
  name,
  disabled,
}: FieldProps & {
  options: Options;
  empty?: string;
  /** Until something before it is chosen. */
  disabled?: boolean;
  /** For the ear, where the label is only a word of a sentence. */
  name?: string;
}) {
  return (
    <label class="dz-field">
      <span>{label}</span>
      <select
        aria-label={name}
        disabled={disabled}
        value={value}
        aria-invalid={invalid}
        onChange={(event) => onChange(event.currentTarget.value)}
      >
        {empty !== undefined && <option value="">{empty}</option>}
        {options.map(([option, text]) => (
          <option key={option} value={option}>
            {text}
          </option>
        ))}
      </select>
    </label>
  );
}

export function SwitchField({ label, value, onChange }: FieldProps<boolean>) {
  return (
    <label class="dz-toggle">
      <b>{label}</b>
      <input
        type="checkbox"
        role="switch"
        checked={value}
        aria-checked={value}
        onChange={(event) => {
          const next = event.currentTarget.checked;
          // It shows what is stored, also when the device says no.
          event.currentTarget.checked = value;
          onChange(next);
        }}
      />
    </label>
  );
}
