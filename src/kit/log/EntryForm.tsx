import type { ComponentChildren } from 'preact';
import { useEffect, useId, useRef, useState } from 'preact/hooks';
import { twoNumbers } from '../../lib/typedNumber';
import { useEveryMinute } from '../../services/useEveryMinute';
import { secondTapMs } from '../secondTap';
import { DrawnField, type FieldTable, readField, startOf, type ValuesOf } from './fieldTable';
import { type DraftedForm, draftOf, keepDraft, type Typed } from './formDrafts';
import './log.css';

export interface EntryFormProps<Table extends FieldTable> extends DraftedForm {
  fields: Table;
  /** False: the device did not keep it. Then everything typed stays in the form. */
  onSave: (values: ValuesOf<Table>) => boolean;
  /**
   * What no single field can tell: [the field to fill, why the entry cannot be noted yet]. Without words the field is
   * only marked.
   */
  check?: (values: ValuesOf<Table>) => [field: keyof Table & string, wrong: string] | false | undefined;
  /** Words of the button. */
  save?: string;
  /** Said when the device has kept the entry, and only then. */
  saved?: string | (() => string);
  /** What stands in the fields until somebody types: the entry to correct, the day that was chosen. */
  from?: Partial<ValuesOf<Table>> | undefined;
  /** Fields that the next entry begins with: several things are bought on one day, for one child. */
  stays?: readonly (keyof Table & string)[];
  /** Told with every change, for what must outlive the app itself. */
  onType?: (typed: Partial<ValuesOf<Table>>) => void;
  /** False where the form is one of many: a screen has one lit card. */
  lit?: boolean;
  /** For one short field: a strip that waits above the thumb. It must stand directly in the page's column. */
  strip?: boolean;
  /** More buttons. */
  children?: ComponentChildren;
}

interface Status {
  tone: 'ok' | 'error';
  text: string;
  /** The field that it speaks of. */
  field?: string;
}

/** A day and a month without a year, or a day without its time, hand over nothing: the date would be lost unsaid. */
function isHalfDate(place: Element | undefined): boolean {
  const parts = Array.from(
    place?.querySelectorAll<HTMLSelectElement>('.dz-date select, .dz-datetime select') ?? [],
    ({ value }) => value,
  );
  return parts.some(Boolean) && !parts.every(Boolean);
}

/** Of a half date, the part that is missing. */
function wrongControl(form: HTMLElement | null): HTMLElement | undefined {
  const controls =
    form?.querySelectorAll<HTMLInputElement>(
      '.is-wrong input, .is-wrong select, .is-wrong textarea, .is-wrong button',
    ) ?? [];
  return Array.from(controls).find(({ value }) => !value) ?? controls[0];
}

function Form<Table extends FieldTable>(props: EntryFormProps<Table>) {
  const {
    fields,
    onSave,
    who,
    long,
    check,
    save = 'سجّلي',
    saved = 'اتسجلت على جهازك.',
    from,
    stays = [],
    onType,
    lit = true,
    strip,
    children,
  } = props;
  const draft = { fields, who, long };
  // A form that stood open since yesterday offers today.
  useEveryMinute();
  const [typed, setTyped] = useState<Typed>(() => draftOf(draft) ?? {});
  const [isFound, setFound] = useState(Boolean(long) && Object.values(typed).some(Boolean));
  const [status, setStatus] = useState<Status>();
  const [waits, setWaits] = useState(false);
  const [saves, setSaves] = useState(0);
  const savedAt = useRef(0);
  const form = useRef<HTMLFormElement>(null);
  const statusId = useId();

  useEffect(() => {
    if (!status?.field) return;
    const wrong = wrongControl(form.current);
    wrong?.focus();
    // Whoever comes back to it hears again what is wrong.
    wrong?.setAttribute('aria-describedby', statusId);
    return () => wrong?.removeAttribute('aria-describedby');
  }, [status, statusId]);

  // The strip's answer covers its field, and makes room for the next entry.
  useEffect(() => {
    if (!strip || status?.tone !== 'ok') return;
    const timer = setTimeout(setStatus, 2000, undefined);
    return () => clearTimeout(timer);
  }, [strip, status]);

  // A photo arrives late: what was typed in the meantime stays.
  const change = (name: string, value: string | boolean) =>
    setTyped((now) => {
      const next = { ...now, [name]: value };
      keepDraft(draft, next);
      onType?.(next as Partial<ValuesOf<Table>>);
      return next;
    });

  const pairOf = (name: string) => {
    const field = fields[name];
    return field?.kind === 'number' ? field.pair : undefined;
  };
  const inputOf = (name: string) =>
    form.current?.children[Object.keys(fields).indexOf(name)]?.querySelector<HTMLInputElement>('input');

  const fill = (name: string, value: string | boolean) => {
    const next = pairOf(name);
    const [, first, rest] = (next && twoNumbers.exec(String(value))) || [];
    if (!next || first === undefined) return change(name, value);
    change(name, first.trim());
    if (rest) change(next, rest.trim());
    inputOf(next)?.focus();
    // An older number there makes room for the one that is being typed.
    if (!rest) inputOf(next)?.select();
  };

  /** Enter after the first number of two leads to the second: half a reading would be noted as a whole one. */
  const goOn = (event: KeyboardEvent) => {
    const first = event.key === 'Enter' && Object.keys(fields).find((name) => inputOf(name) === event.target);
    const next = first && pairOf(first);
    const second = next && inputOf(next);
    if (!second || second.value || !inputOf(first)?.value) return;
    event.preventDefault();
    second.focus();
  };

  const given: Partial<Typed> = from ?? {};
  const values = Object.entries(fields).map(
    ([name, field]) => [name, typed[name] ?? given[name] ?? startOf(field)] as const,
  );

  const beginAnew = (typed: Typed) => {
    keepDraft(draft);
    setTyped(typed);
    setSaves((times) => times + 1);
    setFound(false);
  };

  const refuse = (text: string, field: string) => setStatus({ tone: 'error', text, field });

  const submit = (event: Event) => {
    event.preventDefault();
    if (waits) return;
    const [half] = values.find((_, at) => isHalfDate(form.current?.children[at])) ?? [];
    if (half) return refuse('التاريخ ناقص.', half);
    // A second tap of the same finger asks for nothing new.
    if (status?.tone === 'ok' && event.timeStamp - savedAt.current < secondTapMs) return;
    const noted: Typed = {};
    for (const [name, value] of values) {
      const read = readField(fields[name] as Table[string], value);
      if ('wrong' in read) return refuse(read.wrong, name);
      noted[name] = read.value;
    }
    const [field, wrong = ''] = check?.(noted as ValuesOf<Table>) || [];
    if (field) return refuse(wrong, field);
    if (!onSave(noted as ValuesOf<Table>)) {
      setStatus({ tone: 'error', text: 'ما اتحفظش على الجهاز. المكتوب لسه هنا.' });
      return;
    }
    // What the form offers by itself is offered anew: tomorrow that is another day.
    const chosen = stays.filter((name) => noted[name] !== startOf(fields[name] as Table[string]));
    beginAnew(Object.fromEntries(chosen.map((name) => [name, noted[name] ?? ''])));
    savedAt.current = event.timeStamp;
    setStatus({ tone: 'ok', text: typeof saved === 'string' ? saved : saved() });
    // Whoever saved from the keyboard goes on with the next entry; after a tap no keyboard covers the page.
    if (form.current?.querySelector('input:focus')) form.current.querySelector('input')?.focus();
  };

  const said = (
    <p class={`dz-status${status ? ` is-${status.tone}` : ''}`} id={statusId} role="status">
      {status?.text}
    </p>
  );

  return (
    <form
      ref={form}
      class={strip ? 'dz-entry is-docked is-lit' : `dz-card dz-form${lit ? ' is-lit' : ''}`}
      noValidate
      onKeyDown={goOn}
      onSubmit={submit}
    >
      {values.map(([name, value]) => (
        <div
          // What is left of a date is gone with the entry.
          key={fields[name]?.kind === 'day' ? `${name} ${saves}` : name}
          class={`${fields[name]?.short ? 'is-short' : ''}${status?.field === name ? ' is-wrong' : ''}` || undefined}
        >
          <DrawnField
            field={fields[name] as Table[string]}
            value={value}
            invalid={status?.field === name}
            onWait={setWaits}
            onChange={(next) => {
              setStatus(undefined);
              fill(name, next);
            }}
          />
        </div>
      ))}
      {!strip && said}
      <div class="dz-actions">
        <button type="submit" class="dz-btn" disabled={waits} aria-describedby={statusId}>
          {save}
        </button>
        {isFound && (
          <button type="button" class="dz-btn is-quiet" onClick={() => beginAnew({})}>
            امسحي المكتوب
          </button>
        )}
        {children}
      </div>
      {strip && said}
    </form>
  );
}

/** The fields of a notebook and the button that notes them down. */
export function EntryForm<Table extends FieldTable>(props: EntryFormProps<Table>) {
  return <Form key={props.who} {...props} />;
}
