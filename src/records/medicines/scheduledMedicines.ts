import { defineStore, useStore } from '../../services/stores/store';
import { type Entry, entriesOf, fieldsOf, listOf, textOf, textsOf } from '../../services/stores/storedJson';
import { intakesOf, type MedicineIntakeEntry } from './intakes';

/** The household's medicine times, and its one message a day. Neither belongs to a person. */

export const medsStorageKey = 'kirot-meds-v1';

/** `times` are one to three clock times, 'HH:MM'. */
export type ScheduledMedicine = Entry<{ name: string; note: string }> & { times: string[]; log: MedicineIntakeEntry[] };

export const scheduledMedicines = defineStore<ScheduledMedicine[]>({
  key: medsStorageKey,
  read: (json) =>
    entriesOf(listOf(json), { name: '', note: '' }, ({ name }) => name).map((medicine) => ({
      ...medicine,
      times: textsOf(medicine.times),
      log: intakesOf(medicine.log),
    })),
});

export const useScheduledMedicines = () => useStore(scheduledMedicines);

export const dailyReminderKey = 'kirot-daily-rem-v1';

export interface DailyReminderSetting {
  on: boolean;
  /** 'HH:MM'. */
  time: string;
}

export const dailyReminder = defineStore<DailyReminderSetting>({
  key: dailyReminderKey,
  read(json) {
    const { on, time } = fieldsOf(json);
    return typeof on === 'boolean' && /^\d{1,2}:\d{2}$/.test(textOf(time))
      ? { on, time: textOf(time) }
      : { on: false, time: '09:00' };
  },
});
