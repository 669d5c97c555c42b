import { newRecordId } from '../lib/ids';
import { entriesOf } from '../services/stores/storedJson';

/** A laboratory or imaging result as it stands on the paper. */
export interface LabResultEntry {
  id: string;
  /** 'YYYY-MM-DD' or ''. */
  date: string;
  name: string;
  result: string;
  /** The photo as a data address, until it stands among the papers; else ''. */
  img: string;
  /** It stands there. */
  hasPhoto?: boolean;
}

export const newLabResultEntry = (): LabResultEntry => ({ id: newRecordId(), date: '', name: '', result: '', img: '' });

/** An address in a record is shown only where it holds the picture itself. */
const pictureOf = (address: string): string => (/^data:image\//.test(address) ? address : '');

export const labResultsOf = (json: unknown): LabResultEntry[] =>
  entriesOf(json, { date: '', name: '', result: '', img: '' }).map((entry) => ({
    ...entry,
    img: pictureOf(entry.img),
  }));
