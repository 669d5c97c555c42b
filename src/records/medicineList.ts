import { spanOf } from '../lib/counted';
import type { AdultProfile } from './adultRecord';
import type { MedicineIntakeEntry } from './intakes';
import { type PtoolsMedicine, personalTools } from './personalTools';

/** What somebody takes, as cards and reports name it. */
export type ListedMedicine = Pick<PtoolsMedicine, 'id' | 'name' | 'dose' | 'times' | 'log'>;

const nameOf = ({ name }: { name: string }) => name.trim();

/** The person's own list, and the treatments that stand with their illnesses. */
export function medicinesOf({ id, chronic }: Pick<AdultProfile, 'id' | 'chronic'>): ListedMedicine[] {
  const { meds } = personalTools.of(id);
  const listed = new Set(meds.map(nameOf));
  const treatments = chronic
    .map(({ id, treatment, dose }) => ({ id, name: treatment, dose, times: '', log: [] }))
    .filter((medicine) => nameOf(medicine) && !listed.has(nameOf(medicine)));
  return [...meds, ...treatments];
}

const weekMs = 7 * 86_400_000;

/** How often it was taken lately; '' where nobody notes that. */
export function takenText(log: readonly MedicineIntakeEntry[], now = Date.now()): string {
  const taken = log.filter(({ t, s }) => s === 'taken' && now - t < weekMs).length;
  return taken > 0 ? `اتاخد ${taken === 1 ? 'مرة واحدة' : spanOf(taken, 'مرة', 'مرات')} في آخر ٧ أيام` : '';
}
