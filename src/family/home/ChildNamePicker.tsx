import type { ComponentChildren } from 'preact';
import { TextField } from '../../kit/log/fields';
import { UserText } from '../../kit/UserText';
import type { ChildRecord } from '../../records/childRecord';
import type { Owner, Whose } from './whose';

export interface ChildNamePickerProps {
  title: string;
  /** The household's children who may be chosen. */
  among: readonly ChildRecord[];
  /** Whose things the page shows. */
  owner: Owner | undefined;
  /** What stands in the field. */
  typed: string;
  /** With the record of a child who was pressed. */
  onChoose: (whose: Whose, child?: ChildRecord) => void;
  /** What stands beside the name of a child. */
  beside?: (child: ChildRecord) => string;
  children?: ComponentChildren;
}

/** Whose table is this? One of the household's children, or any name. */
export function ChildNamePicker(props: ChildNamePickerProps) {
  const { title, among, owner, typed, onChoose, beside, children } = props;
  return (
    <section class="dz-sec dz-whose">
      <h2>{title}</h2>
      {among.length > 0 && (
        <div class="dz-strip">
          {among.map((child) => (
            <button
              key={child.id}
              type="button"
              class="dz-chip"
              aria-pressed={child.id === owner?.child}
              onClick={() => onChoose({ child: child.id, who: '' }, child)}
            >
              <span>
                <UserText>{child.name}</UserText>
                {beside?.(child)}
              </span>
            </button>
          ))}
        </div>
      )}
      <TextField
        label={among.length > 0 ? 'أو اكتبي اسم الطفل' : 'اسم الطفل'}
        maxLength={40}
        value={typed}
        onChange={(who) => onChoose({ child: '', who })}
      />
      {children}
    </section>
  );
}
