import { type Entry, entriesOf } from '../../services/stores/storedJson';
import { intakesOf, type MedicineIntakeEntry } from './intakes';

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

/** A medicine in the list that each person keeps. The log runs newest first. */
export type PtoolsMedicine = Entry<typeof blankMedicine> & { log: MedicineIntakeEntry[] };

/** What somebody takes, as cards and reports name it. */
export type ListedMedicine = Pick<PtoolsMedicine, 'id' | 'name' | 'dose' | 'times' | 'log'>;

export const ownMedicinesOf = (json: unknown): PtoolsMedicine[] =>
  entriesOf(json, blankMedicine).map((medicine) => ({ ...medicine, log: intakesOf(medicine.log) }));
