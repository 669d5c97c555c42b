import { isFields } from '../../services/stores/storage';
import type { Update } from '../../services/stores/store';
import { newAdultId, normalizeAdultProfile } from '../adultRecord';
import { type AdultProfilesStore, adultProfiles } from '../adults';
import { peopleText, readExchange } from './exchange';

export const buildAdultsExport = (): string => peopleText('adults', adultProfiles.load().adults);

/** Adds the adults of such a text; nobody is removed or changed. 'no' when the text is another one. */
export function restoreAdultsFromText(text: string, update: Update<AdultProfilesStore>): 'done' | 'refused' | 'no' {
  const file = readExchange(text);
  if (file?.kind === 'adults' && Array.isArray(file.adults)) {
    const listed = file.adults.filter(isFields);
    const kept = update((fresh) => {
      const known = new Set<unknown>(fresh.adults.map(({ id }) => id));
      const added = listed.map(normalizeAdultProfile).filter(({ id }) => !known.has(id) && known.add(id));
      return { ...fresh, adults: [...fresh.adults, ...added], active: fresh.active || (added[0]?.id ?? '') };
    });
    return kept ? 'done' : 'refused';
  }
  if (file?.kind === 'adult' && isFields(file.profile)) {
    const profile = normalizeAdultProfile(file.profile);
    const kept = update((fresh) => {
      // By this id the phone's calendar knows the appointments: only a second profile gets another.
      const isKnown = fresh.adults.some(({ id }) => id === profile.id);
      const adult = isKnown ? { ...profile, id: newAdultId() } : profile;
      return { ...fresh, adults: [...fresh.adults, adult], active: adult.id };
    });
    return kept ? 'done' : 'refused';
  }
  return 'no';
}
