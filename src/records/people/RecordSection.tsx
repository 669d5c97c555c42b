import { type ComponentChildren, createContext } from 'preact';
import { useContext, useState } from 'preact/hooks';
import { UserText } from '../../kit/UserText';
import './people.css';

/** The name on the record, where several people have one: what stands open says whose numbers are typed there. */
export const RecordOwner = createContext('');

/** What somebody opened stays so until the app is closed, for every person. */
const opened = new Set<string>();

export interface RecordSectionProps {
  title: string;
  /** Follows the title: the name of whom it is about. */
  who?: ComponentChildren;
  /** What is noted there, in one line. */
  line?: ComponentChildren;
  /** Its name in an address ('?at='). */
  id?: string;
  /** Stands open at first: it is what somebody came for. */
  open?: boolean;
  children: ComponentChildren;
}

/** One of the questions of a person's record: its name and what is noted there, until somebody opens it. */
export function RecordSection({ title, who, line, id, open, children }: RecordSectionProps) {
  const [isOpen] = useState(open || opened.has(title));
  const owner = useContext(RecordOwner);
  return (
    <details
      id={id}
      open={isOpen}
      onToggle={({ currentTarget }) => {
        // Only what somebody opened by hand stands open for the next person too.
        if (open) return;
        if (currentTarget.open) opened.add(title);
        else opened.delete(title);
      }}
    >
      <summary>
        <span class="dz-lt">
          <h2>
            {title}
            {who && <> {who}</>}
          </h2>
          {owner && (
            <span class="dz-sub dz-owner">
              <UserText>{owner}</UserText>
            </span>
          )}
          {line && <span class="dz-sub">{line}</span>}
        </span>
      </summary>
      {children}
    </details>
  );
}
