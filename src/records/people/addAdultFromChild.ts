import { blankCondition, newAdultId, newAdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import type { ChildRecord } from '../childRecord';

/** A child has grown up: what is known goes along, and nobody writes it again. False when the device did not keep it. */
export function addAdultFromChild(
  child: Pick<ChildRecord, 'name' | 'allergies' | 'chronic' | 'notes' | 'illness'>,
): boolean {
  const blank = newAdultProfile();
  const { name, allergies, notes, illness } = child;
  const chronic = child.chronic ? [{ ...blankCondition, id: newAdultId(), disease: child.chronic }] : [];
  const adult = {
    ...blank,
    name,
    allergies,
    pastIll: notes,
    hasChronic: chronic.length ? 'yes' : '',
    chronic,
    timeline: illness.map(({ date, what, med, dose, by, notes }) => ({
      id: newAdultId(),
      date,
      what,
      med,
      dose,
      by,
      notes,
    })),
  };
  return adultProfiles.update((fresh) => ({ ...fresh, adults: [...fresh.adults, adult], active: adult.id }));
}
