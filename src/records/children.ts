import { definePeople, type People, useActivePerson } from '../services/people/people';
import { useStore } from '../services/stores/store';
import { vaccineReminders } from './careReminders';
import { type ChildRecord, readChildRecord } from './childRecord';
import { childOfLegacyCard } from './legacyCards';

export const childrenStorageKey = 'kirot-children-v2';
export const legacyChildCardKey = 'kirot-child-card-v1';

export type ChildRecordsStore = People<'children', ChildRecord>;

export const childRecords = definePeople({
  key: childrenStorageKey,
  event: 'kirot-children',
  list: 'children',
  read: readChildRecord,
  cardKey: legacyChildCardKey,
  ofCard: childOfLegacyCard,
  remind: vaccineReminders,
});

export const useChildRecords = () => useStore(childRecords);
/** [chosen child, its update, all children, their update]. */
export const useActiveChild = () => useActivePerson(childRecords);
