import { pressureInFull } from '../../lib/typedNumber';
import { definePersonStore, usePersonStore } from '../../services/people/personStore';
import { type Entry, entriesOf, fieldsOf, fillTexts } from '../../services/stores/storedJson';
import { medicineReminders } from '../careReminders';
import { intakesOf, type MedicineIntakeEntry } from '../medicines/intakes';

/** What each person keeps for themselves: readings, medicines, a diary and notes for the next visit. */

export const ptoolsStorageKey = 'kirot-ptools-v1';

/** Values as they were typed. `b` is the lower pressure, `kind` says when sugar was measured. */
const blankReading = { date: '', a: '', b: '', kind: '' };
const blankDiaryEntry = { date: '', text: '', sev: '' };
const blankMedicine = {
  name: '',
  dose: '',
  /** When it is taken, in the person's own words. */
  times: '',
  since: '',
  by: '',
  note: '',
  /** The times to be reminded of, as typed: '08:00,20:00'. `doseTimes` reads them. */
  rt: '',
  /** Minutes between the reminder and the dose. */
  lead: '30',
  /** What is left, what a day takes, and the day on which that was noted. */
  left: '',
  perDay: '',
  leftAt: '',
};
const blankNotes = { vSymptoms: '', vQuestions: '' };

export type PtoolsReading = Entry<typeof blankReading>;
export type PtoolsDiaryEntry = Entry<typeof blankDiaryEntry>;
/** The log runs newest first. */
export type PtoolsMedicine = Entry<typeof blankMedicine> & { log: MedicineIntakeEntry[] };

/** Every list runs newest first. */
export type PtoolsSection = typeof blankNotes & {
  bp: PtoolsReading[];
  sugar: PtoolsReading[];
  weight: PtoolsReading[];
  meds: PtoolsMedicine[];
  diary: PtoolsDiaryEntry[];
};

export const personalTools = definePersonStore<PtoolsSection>({
  key: ptoolsStorageKey,
  event: 'kirot-ptools',
  read(json) {
    const stored = fieldsOf(json);
    return {
      ...fillTexts(blankNotes, stored),
      bp: entriesOf(stored.bp, blankReading).map((reading) => {
        const [a, b] = pressureInFull(reading.a, reading.b);
        return { ...reading, a, b };
      }),
      sugar: entriesOf(stored.sugar, blankReading),
      weight: entriesOf(stored.weight, blankReading),
      meds: entriesOf(stored.meds, blankMedicine).map((medicine) => ({
        ...medicine,
        log: intakesOf(medicine.log),
      })),
      diary: entriesOf(stored.diary, blankDiaryEntry),
    };
  },
  remind: ({ meds }, now) => meds.flatMap((medicine) => medicineReminders(medicine, now)),
});

export const usePtoolsSection = (personId: string) => usePersonStore(personalTools, personId);
