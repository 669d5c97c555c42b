import { plainText } from '../../services/text/textPipeline';
import { personalTools } from '../tools/personalTools';
import { scheduledMedicines } from './scheduledMedicines';

const allMedicines = () => [
  ...scheduledMedicines.load(),
  ...Object.values(personalTools.load()).flatMap((kept) => kept?.meds ?? []),
];

interface MedicineName {
  name: string;
  dose?: string;
}

/** The medicine itself may stand here already, with the dose from before. */
export const nameAndDose = ({ name, dose = '' }: MedicineName) => name + (dose && ` (${dose})`);

/**
 * A medicine that was stopped, and deleted here, may still stand in the copy of another phone, and would ring again: so
 * whoever knows is asked. `add` takes the copy. False: the device did not keep all of it.
 */
export function withoutStoppedMedicines(add: () => boolean): boolean {
  const before = new Set(allMedicines().map(({ id }) => id));
  const kept = add();
  const came = allMedicines().filter(({ id }) => !before.has(id));
  const names = Array.from(new Set(came.map(nameAndDose)));
  const areAllTaken = () =>
    confirm(`${plainText('معاهم أدوية مش في القايمة هنا:')} ${names.join('، ')}. ${plainText('لسه بتتاخد كلها؟')}`);
  if (came.length === 0 || areAllTaken()) return kept;
  const taken = names.length > 1 ? names.filter((name) => confirm(`${name}. ${plainText('لسه بيتاخد؟')}`)) : [];
  const stays = (medicine: MedicineName & { id: string }) =>
    before.has(medicine.id) || taken.includes(nameAndDose(medicine));
  scheduledMedicines.update((all) => all.filter(stays));
  personalTools.update((all) =>
    Object.fromEntries(
      Object.entries(all).map(([person, tools]) => [person, tools && { ...tools, meds: tools.meds.filter(stays) }]),
    ),
  );
  return kept;
}
