import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { SectionCard } from '../../kit/blocks';
import type { Fields } from '../../services/stores/storage';
import type { ActionName } from './actions';
import { type Outcome, useAct } from './desk';

export interface OwnerListCardProps<Entry> {
  id?: string;
  title: string;
  note?: ComponentChildren;
  entries: readonly Entry[];
  /** Said in place of an empty list. */
  empty?: string;
  row: (entry: Entry) => ComponentChildren;
  keyOf: (entry: Entry) => string | number;
  /** Between the note and the list. */
  children?: ComponentChildren;
  /** Below the list. */
  end?: ComponentChildren;
}

/** So many rows show before somebody asks for all. */
const shownAtFirst = 30;

/** One list of the owner's page. */
export function OwnerListCard<Entry>(props: OwnerListCardProps<Entry>) {
  const { id, title, note, entries, empty, row, keyOf, children, end } = props;
  const [all, setAll] = useState(false);
  /** What arrives meanwhile pushes no row away in which somebody is writing. */
  const [before] = useState(entries.length);
  const shown = all ? entries : entries.slice(0, shownAtFirst + Math.max(0, entries.length - before));
  return (
    <SectionCard id={id} heading={title}>
      {note && <p class="dz-small">{note}</p>}
      {children}
      {entries.length === 0 && empty && <p class="dz-wp">{empty}</p>}
      {shown.length > 0 && (
        <ul class="dz-vals ow-list">
          {shown.map((entry) => (
            <li key={keyOf(entry)}>{row(entry)}</li>
          ))}
        </ul>
      )}
      {entries.length > shown.length && (
        <div class="dz-actions">
          <button type="button" class="dz-btn is-quiet" onClick={() => setAll(true)}>
            اعرض الكل ({entries.length})
          </button>
        </div>
      )}
      {end}
    </SectionCard>
  );
}

export interface ActButtonProps {
  name: ActionName;
  fields: Fields;
  /** The name of the thing, for the question before. */
  about?: string;
  onEnd?: (outcome: Outcome) => void;
  children: ComponentChildren;
}

/** A small button at the end of a row. */
export function ActButton({ name, fields, about, onEnd, children }: ActButtonProps) {
  const [act, busy] = useAct();
  const press = async () => {
    const outcome = await act(name, fields, about);
    onEnd?.(outcome);
  };
  return (
    <button type="button" class="dz-do" disabled={busy} onClick={press}>
      {children}
    </button>
  );
}
