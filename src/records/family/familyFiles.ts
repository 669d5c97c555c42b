import { type ByPerson, definePersonStore } from '../../services/people/personStore';
import { documentOf } from '../../services/stores/papers';
import { useStore } from '../../services/stores/store';
import { type Entry, entriesOf, fieldsOf } from '../../services/stores/storedJson';
import { appointmentName } from '../adultRecord';

/** The doctors, appointments and papers of each person. */

const blankDoctor = { name: '', spec: '', clinic: '', phone: '' };
const blankAppointment = { date: '', what: '', place: '', note: '' };
/**
 * `kind` is 'image' or 'file'. `data` is the paper itself as a data address, until `movePapers` has taken it where there is
 * room.
 */
const blankDocument = { date: '', cat: '', title: '', kind: 'file', data: '' };

export type FamilyDoctor = Entry<typeof blankDoctor>;
export type FamilyAppointment = Entry<typeof blankAppointment>;
export type FamilyDocument = Entry<typeof blankDocument> & { size: number };

/** Every list runs newest first. */
export interface FamilyMemberFile {
  doctors: FamilyDoctor[];
  appts: FamilyAppointment[];
  docs: FamilyDocument[];
}

/** By the id of the adult or child. */
export type FamilyFilesStore = ByPerson<FamilyMemberFile>;

export const familyFiles = definePersonStore<FamilyMemberFile>({
  key: 'kirot-family-v1',
  event: 'kirot-family',
  read(json) {
    const stored = fieldsOf(json);
    return {
      ...stored,
      doctors: entriesOf(stored.doctors, blankDoctor),
      appts: entriesOf(stored.appts, blankAppointment, appointmentName),
      docs: entriesOf(stored.docs, blankDocument).map((paper) => {
        const data = documentOf(paper.data);
        return { ...paper, data, size: data.length || Number(paper.size) || 0 };
      }),
    };
  },
});

/** Whose file stood open: after the lock screen nobody writes into another person's. Kept until the app is closed. */
export const openedFile = { of: '' };

export const useFamilyFiles = () => useStore(familyFiles);
