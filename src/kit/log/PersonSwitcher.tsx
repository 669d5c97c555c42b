import { Plus } from 'lucide-preact';
import type { ComponentChildren } from 'preact';
import { type PeopleStore, useActivePerson } from '../../services/people/people';
import { UserText } from '../UserText';
import './log.css';

export interface ShownPerson {
  id: string;
  name: string;
  /** Stands there for somebody without a name yet. */
  nameless: string;
}

interface PersonButtonsProps {
  /** Names the group for screen readers: «الأطفال». */
  label: string;
  people: readonly ShownPerson[];
  /** The id of whoever is chosen. */
  chosen: string | undefined;
  onChoose: (id: string) => void;
  /** More buttons. */
  children?: ComponentChildren;
}

const NewFace = ({ children }: { children: string }) => (
  <>
    <span class="dz-ni is-new">
      <Plus aria-hidden="true" />
    </span>
    <span>
      <span class="dz-unseen">+ </span>
      {children}
    </span>
  </>
);

/** Where the whole household stands side by side: the way to where somebody joins it. */
export const NewMember = () => (
  <a href="#/my-files?at=new">
    <NewFace>فرد جديد</NewFace>
  </a>
);

/** People side by side, one of whom is chosen. */
export function PersonButtons({ label, people, chosen, onChoose, children }: PersonButtonsProps) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a grid everywhere
    <div class="dz-people" role="group" aria-label={label}>
      {people.map(({ id, name, nameless }) => (
        <button key={id} type="button" aria-pressed={id === chosen} onClick={() => onChoose(id)}>
          <span class="dz-ni is-letter" aria-hidden="true" data-user>
            {[...(name.trim() || nameless)][0]}
          </span>
          {name.trim() ? <UserText>{name}</UserText> : nameless}
        </button>
      ))}
      {children}
    </div>
  );
}

export interface PersonSwitcherProps<List extends string, Person> {
  store: PeopleStore<List, Person>;
  /** Names the group for screen readers: «الأطفال». */
  label: string;
  /** Shown for somebody without a name yet. */
  nameless: string | ((person: Person) => string);
  /** Adds a person, where the page can. */
  onNew?: () => void;
  /** Words of that button. */
  newPerson?: string;
}

/** Whose page is this? Chooses among the stored people of one list. */
export function PersonSwitcher<List extends string, Person extends { id: string; name: string }>(
  props: PersonSwitcherProps<List, Person>,
) {
  const { store, label, nameless, onNew, newPerson = 'شخص جديد' } = props;
  const [active, , people, update] = useActivePerson(store);
  const persons: Person[] = people[store.list];
  return (
    <PersonButtons
      label={label}
      chosen={active?.id}
      onChoose={(id) => update((fresh) => ({ ...fresh, active: id }))}
      people={persons.map((person) => ({
        id: person.id,
        name: person.name,
        nameless: typeof nameless === 'string' ? nameless : nameless(person),
      }))}
    >
      {onNew && (
        <button type="button" onClick={onNew}>
          <NewFace>{newPerson}</NewFace>
        </button>
      )}
    </PersonButtons>
  );
}
