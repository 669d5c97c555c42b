import { normalizeName } from '../../lib/searchText';
import { isFields } from '../../services/stores/storage';

/** When a medicine was taken, or left out. The newest stands first. */
export interface MedicineIntakeEntry {
  /** Epoch milliseconds. */
  t: number;
  s: 'taken' | 'skipped';
}

export const mostIntakes = 200;

const isIntake = (entry: unknown): entry is MedicineIntakeEntry =>
  isFields(entry) && typeof entry.t === 'number' && (entry.s === 'taken' || entry.s === 'skipped');

export const intakesOf = (json: unknown): MedicineIntakeEntry[] => (Array.isArray(json) ? json.filter(isIntake) : []);

/** Many people write a medicine down in two places: in the household's list, which rings, and in their own. */
export function isSameMedicine(one: { name: string }): (other: { name: string }) => boolean {
  const name = normalizeName(one.name);
  return (other) => normalizeName(other.name) === name;
}

export interface WithIntakes {
  log: MedicineIntakeEntry[];
}

const weekMs = 7 * 86_400_000;

/** How often it was taken, or left out, in the last seven days. */
export const timesLately = (
  log: readonly MedicineIntakeEntry[],
  of: MedicineIntakeEntry['s'],
  now = Date.now(),
): number => log.filter(({ t, s }) => s === of && now - t < weekMs).length;

export const withIntake = <Medicine extends WithIntakes>(medicine: Medicine, entry: MedicineIntakeEntry): Medicine => ({
  ...medicine,
  log: [entry, ...medicine.log].slice(0, mostIntakes),
});

export const withoutIntake = <Medicine extends WithIntakes>(
  medicine: Medicine,
  { t }: MedicineIntakeEntry,
): Medicine => ({
  ...medicine,
  log: medicine.log.filter((entry) => entry.t !== t),
});
