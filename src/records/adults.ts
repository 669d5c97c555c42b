import { callBy, definePeople, type People, useActivePerson } from '../services/people/people';
import { useStore } from '../services/stores/store';
import { type AdultProfile, normalizeAdultProfile } from './adultRecord';
import { appointmentReminder } from './careReminders';
import { adultOfLegacyCard } from './legacyCards';

export const adultsStorageKey = 'kirot-adults-v2';
export const legacyAdultStorageKey = 'kirot-adult-v1';

export type AdultProfilesStore = People<'adults', AdultProfile>;

export const adultProfiles = definePeople({
  key: adultsStorageKey,
  event: 'kirot-adult',
  list: 'adults',
  read: normalizeAdultProfile,
  cardKey: legacyAdultStorageKey,
  ofCard: adultOfLegacyCard,
  remind: ({ name, appts }) => callBy(name, appts.map(appointmentReminder)),
});

export const useAdultProfiles = () => useStore(adultProfiles);
/** [chosen profile, its update, all profiles, their update]. */
export const useActiveAdult = () => useActivePerson(adultProfiles);
