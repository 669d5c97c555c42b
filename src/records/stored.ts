import type { LabResultEntry } from '../kit/labResults';
import { entriesOf } from '../services/stores/storedJson';

/** An address in a record is shown only where it holds the picture itself. */
const pictureOf = (address: string): string => (/^data:image\//.test(address) ? address : '');

export const labResultsOf = (json: unknown): LabResultEntry[] =>
  entriesOf(json, { date: '', name: '', result: '', img: '' }).map((entry) => ({
    ...entry,
    img: pictureOf(entry.img),
  }));

/** By this the phone's calendar knows an appointment again that has no id. */
export const appointmentName = ({ date, what }: { date: string; what: string }): string => date + what;
