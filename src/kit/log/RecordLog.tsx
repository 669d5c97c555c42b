import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { newRecordId } from '../../lib/ids';
import { EntryForm, type EntryFormProps } from './EntryForm';
import type { FieldTable, ValuesOf } from './fieldTable';
import { draftOf } from './formDrafts';
import { RecordList, type RecordListProps } from './RecordList';

type Noted<Table extends FieldTable> = { id: string } & ValuesOf<Table>;

/** Where the store keeps an entry in another shape than the fields, the page makes it. */
type Make<Table extends FieldTable, Entry> =
  Noted<Table> extends Entry ? { make?: (values: Noted<Table>) => Entry } : { make: (values: Noted<Table>) => Entry };

export type RecordLogProps<Table extends FieldTable, Entry> = Omit<
  EntryFormProps<Table>,
  'onSave' | 'onType' | 'children'
> &
  RecordListProps<Entry> &
  Make<Table, Entry> & {
    /** Heading of the list. */
    title?: ComponentChildren;
    /** Where people look up more than they add: the form waits behind these words once something is noted. */
    fold?: string;
    /** What stands between the form and the list: a curve, for example. */
    children?: ComponentChildren;
  };

/** A notebook: the form that adds an entry, and the entries. README.md tells how a page gets one. */
export function RecordLog<Table extends FieldTable, Entry>(props: RecordLogProps<Table, Entry>) {
  const { fields, who, long, check, save, saved, from, stays, lit, strip, fold, title, children, ...list } = props;
  const { make = (values: Noted<Table>) => values as unknown as Entry } = props;
  const add = (values: ValuesOf<Table>) => {
    const entry = make({ id: newRecordId(), ...values });
    return list.update((fresh) => (list.newestLast ? [...fresh, entry] : [entry, ...fresh]));
  };
  const [open] = useState(() => list.entries.length === 0 || draftOf({ fields, who, long }) !== undefined);
  const form = (
    <EntryForm
      fields={fields}
      who={who}
      long={long}
      check={check}
      save={save}
      saved={saved}
      from={from}
      stays={stays}
      lit={lit}
      strip={strip}
      onSave={add}
    />
  );
  const records = <RecordList key={who} {...list} />;
  return (
    <>
      {fold ? (
        <details open={open}>
          <summary>{fold}</summary>
          {form}
        </details>
      ) : (
        form
      )}
      {children}
      {title ? (
        <section class="dz-sec">
          <h2>{title}</h2>
          {records}
        </section>
      ) : (
        records
      )}
    </>
  );
}
