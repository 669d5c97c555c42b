import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { PageLink } from '../kit/links';
import { NewMember, PersonButtons, type ShownPerson } from '../kit/log/PersonSwitcher';
import { UserText } from '../kit/UserText';
import { useAdultProfiles } from '../records/adults';
import { useChildRecords } from '../records/children';

/** Everybody at home, for notebooks in which each has pages of their own. */

const adultKinds: Partial<Record<string, string>> = { man: 'رجل', woman: 'امرأة' };

/** The adults, then the children. */
function useHousehold(): ShownPerson[] {
  const [{ adults }] = useAdultProfiles();
  const [{ children }] = useChildRecords();
  return [
    ...adults.map(({ id, name, kind }) => ({ id, name, nameless: adultKinds[kind] ?? 'فتاة' })),
    ...children.map(({ id, name }) => ({ id, name, nameless: 'طفل' })),
  ];
}

/** [whose page it is, everybody, the buttons to choose]. */
export function useMember(): [ShownPerson | undefined, ShownPerson[], ComponentChildren] {
  const people = useHousehold();
  const [chosen, setChosen] = useState('');
  const member = people.find(({ id }) => id === chosen) ?? people[0];
  return [
    member,
    people,
    <PersonButtons key="people" label="أهل البيت" people={people} chosen={member?.id} onChoose={setChosen}>
      <NewMember />
    </PersonButtons>,
  ];
}

export const callOf = ({ name, nameless }: ShownPerson): string => name.trim() || nameless;

export const MemberName = ({ of }: { of: ShownPerson }) =>
  of.name.trim() ? <UserText>{of.name.trim()}</UserText> : <>{of.nameless}</>;

export const NobodyYet = () => (
  <p class="dz-empty">
    ضيفي فرد الأول من «<PageLink to="/my-files?at=new">رعاية الأسرة</PageLink>» عشان يظهر اسمه هنا.
  </p>
);
