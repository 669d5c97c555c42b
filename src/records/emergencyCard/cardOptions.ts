import { defineStore } from '../../services/stores/store';
import { fieldsOf } from '../../services/stores/storedJson';

/** Which rows the emergency card shows: one choice for all who live on the device. 1 shows a row, 0 hides it. */
const everything = { name: 1, birth: 1, blood: 1, allergy: 1, chronic: 1, meds: 1, sugar: 1, bp: 1, contacts: 1 };

export type EmergencyCardOptions = typeof everything;
export type CardOption = keyof EmergencyCardOptions;

const cardOptionNames = Object.keys(everything) as readonly CardOption[];

export const emergencyCardOptions = defineStore<EmergencyCardOptions>({
  key: 'kirot-card-opts-v1',
  read(json) {
    const stored = fieldsOf(json);
    const chosen = cardOptionNames.map((name) => [name, (stored[name] ?? 1) ? 1 : 0]);
    return { ...everything, ...Object.fromEntries(chosen) };
  },
});
