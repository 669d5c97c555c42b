import type { ComponentType } from 'preact';
import { latinNumber } from '../../lib/digits';
import { phonesIn } from '../../lib/phones';
import { amountOf, numberIn, parseDecimalInput } from '../../lib/typedNumber';
import { ChoiceRow } from '../fields';
import {
  AmountField,
  DayField,
  type FieldProps,
  ListField,
  LongTextField,
  type Options,
  type Suggestions,
  SwitchField,
  TextField,
  TimeField,
} from './fields';

/** What a notebook asks for, field by field. */
export type FieldTable = Readonly<Record<string, Field>>;

interface Common {
  label: string;
  /** Stands beside other short fields. */
  short?: boolean;
  /** What stands in the field at first: `localDateKey` for today, `clockKey` for now. */
  start?: string | (() => string);
  /** Without it nothing is noted. A text says so in words of its own. */
  required?: boolean | string;
  /** Says in words why a filled field cannot be noted as it is. */
  wrong?: (value: string) => string | false | undefined;
}

interface Written extends Common {
  placeholder?: string;
}

/** A field of a page's own: a photo, for example. While it waits, nothing can be noted. */
export type OwnField = ComponentType<FieldProps & { onWait: (waits: boolean) => void }>;

export type Field =
  /**
   * `pair`: the field for what follows a stroke, as in «١٢٠/٨٠». `read`: the number that is meant, where people type it in
   * another form than it is kept in.
   */
  | (Written & { kind: 'number'; decimal?: boolean; pair?: string; read?: (typed: string) => number })
  /** A number with its words, kept as typed: «120 مل». */
  | (Written & { kind: 'amount' })
  /** Only Latin digits can be dialled. */
  | (Written & { kind: 'phone' })
  | (Written & { kind: 'text'; maxLength?: number; suggest?: Suggestions })
  | (Written & { kind: 'long text'; rows?: number; maxLength?: number })
  | (Common & { kind: 'time'; step?: number })
  /** `wholeMonth`: what is printed on a box often has no day. */
  | (Common & { kind: 'day'; min?: string; max?: string; wholeMonth?: boolean })
  /** A few short answers side by side. */
  | (Common & { kind: 'choice'; options: Options })
  /** Many answers in a list that opens. `empty` is its first line: none of them. */
  | (Common & { kind: 'list'; options: Options; empty?: string })
  | { kind: 'switch'; label: string; start?: boolean; short?: undefined }
  | (Common & { kind: OwnField });

/** Numbers come as Latin digits with a point, days as 'YYYY-MM-DD', times as 'HH:MM'. */
export type ValuesOf<Table extends FieldTable> = {
  -readonly [Name in keyof Table]: Table[Name] extends { kind: 'switch' } ? boolean : string;
};

export const startOf = ({ kind, start }: Field): string | boolean =>
  kind === 'switch' ? start === true : (typeof start === 'function' ? start() : start) || '';

/** The value as it is noted, or why it cannot be. */
export function readField(field: Field, value: string | boolean): { value: string | boolean } | { wrong: string } {
  if (field.kind === 'switch' || typeof value === 'boolean') return { value };
  const isNumber = field.kind === 'number';
  const general = isNumber ? 'اكتبي رقم صحيح الأول.' : `لسه فاضي: ${field.label}`;
  const missing = typeof field.required === 'string' ? field.required : general;
  if (!value.trim()) return field.required ? { wrong: missing } : { value };
  const number = isNumber ? numberIn(value, field.read ?? (field.decimal ? parseDecimalInput : amountOf)) : 0;
  if (Number.isNaN(number)) return { wrong: missing };
  // «14590» and «145.90»: some keypads have no stroke to put between the two.
  if (isNumber && field.pair && (number >= 2000 || /\d\D\d\d/.test(latinNumber(value))))
    return { wrong: 'كل رقم في خانته: الكبير فوق، والصغير تحت.' };
  if (isNumber && !field.decimal && !Number.isInteger(number)) return { wrong: 'اكتبي الرقم من غير كسور.' };
  const kept = isNumber ? String(number) : value;
  if (field.kind === 'phone' && phonesIn(value).length === 0) return { wrong: 'اكتبي رقم التليفون بالأرقام.' };
  const wrong = field.wrong?.(kept);
  return wrong ? { wrong } : { value: kept };
}

interface DrawnFieldProps {
  field: Field;
  value: string | boolean;
  onChange: (value: string | boolean) => void;
  onWait: (waits: boolean) => void;
  invalid: boolean;
}

export function DrawnField({ field, value, onChange, onWait, invalid }: DrawnFieldProps) {
  if (field.kind === 'switch') return <SwitchField label={field.label} value={value === true} onChange={onChange} />;
  const props = { label: field.label, value: String(value), onChange, invalid };
  switch (field.kind) {
    case 'number':
      return (
        <AmountField {...props} placeholder={field.placeholder} big keys={field.decimal ? 'decimal' : 'numeric'} />
      );
    case 'amount':
      return <AmountField {...props} placeholder={field.placeholder} keys="text" />;
    case 'phone':
      return <AmountField {...props} placeholder={field.placeholder} keys="tel" />;
    case 'text':
      return (
        <TextField {...props} placeholder={field.placeholder} maxLength={field.maxLength} suggest={field.suggest} />
      );
    case 'long text':
      return <LongTextField {...props} placeholder={field.placeholder} rows={field.rows} maxLength={field.maxLength} />;
    case 'time':
      return <TimeField {...props} step={field.step} />;
    case 'day':
      return <DayField {...props} min={field.min} max={field.max} wholeMonth={field.wholeMonth} />;
    case 'list':
      return <ListField {...props} options={field.options} empty={field.empty} />;
    case 'choice':
      return (
        <div class="dz-field">
          <span>{field.label}</span>
          <ChoiceRow {...props} options={field.options} />
        </div>
      );
    default: {
      const Own = field.kind;
      return <Own {...props} onWait={onWait} />;
    }
  }
}
