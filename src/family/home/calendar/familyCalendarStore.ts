import { defineStore } from '../../../services/stores/store';
import { type Entry, entriesOf, fieldsOf, listOf } from '../../../services/stores/storedJson';

const blankEvent = { date: '', title: '', type: 'event', who: '' };

/** What the family itself put into its calendar. */
export type FamilyCalendarEvent = Entry<typeof blankEvent>;

export interface FamilyCalendarStore {
  /** In the order in which they were added. */
  events: FamilyCalendarEvent[];
}

export const familyCalendar = defineStore<FamilyCalendarStore>({
  key: 'kirot-famcal-v1',
  read: (json) => ({ events: entriesOf(listOf(fieldsOf(json).events), blankEvent) }),
});
