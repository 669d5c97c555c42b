import { defineStore } from '../services/stores/store';
import { fieldsOf, fillTexts } from '../services/stores/storedJson';

/** What the laboratory said about one coming blood test. */
export const blankTestPrepNote = {
  name: '',
  /** 'YYYY-MM-DDTHH:MM' or ''. */
  when: '',
  /** 'yes', 'no', or '' for somebody who does not know. */
  fast: '',
  hours: '',
  meds: '',
  notes: '',
  asked: false,
};
export type TestPrepNote = typeof blankTestPrepNote;

const { asked: _, ...blankTexts } = blankTestPrepNote;

export const testPrepNote = defineStore<TestPrepNote>({
  key: 'kirot-testprep',
  read(json) {
    const stored = fieldsOf(json);
    return { ...fillTexts(blankTexts, stored), asked: stored.asked === true };
  },
});
