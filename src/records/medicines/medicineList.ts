import { counted } from '../../lib/counted';
import type { AdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import { type ChildRecord, childNameOrDefault } from '../childRecord';
import { childRecords } from '../children';
import { livesAlone } from '../readings/lastReadings';
import { personalTools } from '../tools/personalTools';
import { isSameMedicine, type MedicineIntakeEntry, timesLately } from './intakes';
import { clockTo12HourArabic, doseTimes } from './medicineTimes';
import type { ListedMedicine } from './ownMedicine';
import { scheduledMedicines } from './scheduledMedicines';
import { treatmentsForDoctor } from './treatments';

const nameOf = ({ name }: { name: string }) => name.trim();

const hoursText = (clocks: readonly string[]) => clocks.map(clockTo12HourArabic).join(' و');

/** The person's own list. Where nobody wrote down when a medicine is taken, the hours that ring say it. */
const ownList = (personId: string): ListedMedicine[] =>
  personalTools
    .of(personId)
    .meds.map((medicine) => ({ ...medicine, times: medicine.times || hoursText(doseTimes(medicine.rt)) }));

/** With the treatments that stand with their illnesses. */
export function medicinesOf({ id, chronic }: Pick<AdultProfile, 'id' | 'chronic'>): ListedMedicine[] {
  const meds = ownList(id);
  const listed = new Set(meds.map(nameOf));
  const treatments = chronic
    .map(({ id, treatment, dose }) => ({ id, name: treatment, dose, times: '', log: [] }))
    .filter((medicine) => nameOf(medicine) && !listed.has(nameOf(medicine)));
  return [...meds, ...treatments];
}

/** What stands in the household's list alone. */
export const medicinesBeside = (own: readonly ListedMedicine[]) =>
  scheduledMedicines.load().filter((medicine) => !own.some(isSameMedicine(medicine)));

/** As this adult's doctor must see them: with the household's list where nobody else lives. */
export function medicinesForDoctor(p: Pick<AdultProfile, 'id' | 'chronic'>): ListedMedicine[] {
  const own = medicinesOf(p);
  if (!livesAlone()) return own;
  return [
    ...own.map((medicine) => {
      const same = scheduledMedicines.load().filter(isSameMedicine(medicine));
      return {
        ...medicine,
        times: medicine.times || hoursText(same.flatMap(({ times }) => times)),
        log: [medicine, ...same].flatMap(({ log }) => log),
      };
    }),
    ...medicinesBeside(own).map(({ times, ...medicine }) => ({ ...medicine, dose: '', times: hoursText(times) })),
  ];
}

/** With the treatments that are not over. */
export const medicinesOfChild = ({ id, meds }: Pick<ChildRecord, 'id' | 'meds'>): ListedMedicine[] => [
  ...ownList(id),
  ...treatmentsForDoctor(meds),
];

/** They name the child: whoever reads them may be somebody else's doctor. */
const namingChild = (child: ChildRecord): ListedMedicine[] =>
  medicinesOfChild(child).map((medicine) => ({
    ...medicine,
    name: `${childNameOrDefault(child.name)}: ${medicine.name}`,
  }));

/** The list with the clock times and, where only one person has a record, all that they take. */
export function medicinesOfHousehold(): Pick<ListedMedicine, 'name' | 'log'>[] {
  const listed = scheduledMedicines.load();
  const { adults } = adultProfiles.load();
  const { children } = childRecords.load();
  const own = livesAlone() ? [...adults.flatMap(medicinesOf), ...children.flatMap(namingChild)] : [];
  return [
    ...listed.map((medicine) => ({
      name: medicine.name,
      log: [medicine, ...own.filter(isSameMedicine(medicine))].flatMap(({ log }) => log),
    })),
    ...own.filter((medicine) => !listed.some(isSameMedicine(medicine))),
  ];
}

/** How often it was taken lately; '' where nobody notes that. Who takes it every day may note it now and then. */
export function takenText(log: readonly MedicineIntakeEntry[], now?: number): string {
  const taken = timesLately(log, 'taken', now);
  return taken > 0 ? `متسجل إنه اتاخد ${counted(taken, 'مرة', 'مرات')} في آخر ٧ أيام` : '';
}
