import { pressureInFull } from '../../lib/typedNumber';
import { definePersonStore, usePersonStore } from '../../services/people/personStore';
import { type Entry, entriesOf, fieldsOf, fillTexts } from '../../services/stores/storedJson';
import { medicineReminders } from '../careReminders';
import { ownMedicinesOf, type PtoolsMedicine } from '../medicines/ownMedicine';

/** What each person keeps for themselves: readings, medicines, a diary and notes for the next visit. */

export const ptoolsStorageKey = 'kirot-ptools-v1';

/** Values as they were typed. `b` is the lower pressure, `kind` says when sugar was measured. */
const blankReading = { date: '', a: '', b: '', kind: '' };
const blankDiaryEntry = { date: '', text: '', sev: '' };
const blankNotes = { vSymptoms: '', vQuestions: '' };

export type PtoolsReading = Entry<typeof blankReading>;
export type PtoolsDiaryEntry = Entry<typeof blankDiaryEntry>;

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
      meds: ownMedicinesOf(stored.meds),
      diary: entriesOf(stored.diary, blankDiaryEntry),
    };
  },
  remind: ({ meds }, now) => meds.flatMap((medicine) => medicineReminders(medicine, now)),
});

export const usePtoolsSection = (personId: string) => usePersonStore(personalTools, personId);
