import { plainText } from '../../services/text/textPipeline';
import { personalTools } from '../tools/personalTools';
import { scheduledMedicines } from './scheduledMedicines';

const allMedicines = () => [
  ...scheduledMedicines.load(),
  ...Object.values(personalTools.load()).flatMap((kept) => kept?.meds ?? []),
];

/** With its dose: the medicine itself may stand here already, with the one from before. */
export const named = ({ name, dose = '' }: { name: string; dose?: string }) => name + (dose && ` (${dose})`);

/**
 * A medicine that was stopped, and deleted here, may still stand in the copy of another phone, and would ring again: so
 * whoever knows is asked. `add` takes the copy.
 */
export function leaveStoppedMedicines(add: () => void): void {
  const before = new Set(allMedicines().map(({ id }) => id));
  add();
  const isKnown = ({ id }: { id: string }) => before.has(id);
  const came = allMedicines().filter((medicine) => !isKnown(medicine));
  const names = Array.from(new Set(came.map(named))).join('، ');
  const ask = () =>
    confirm(`${plainText('معاهم أدوية مش في القايمة هنا:')} ${names}. ${plainText('لسه بتتاخد كلها؟')}`);
  if (came.length === 0 || ask()) return;
  scheduledMedicines.update((all) => all.filter(isKnown));
  personalTools.update((all) =>
    Object.fromEntries(
      Object.entries(all).map(([person, kept]) => [person, kept && { ...kept, meds: kept.meds.filter(isKnown) }]),
    ),
  );
}
