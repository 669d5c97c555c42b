import { definePersonStore } from '../../services/people/personStore';
import { isFields } from '../../services/stores/storage';
import { fieldsOf, fillTexts } from '../../services/stores/storedJson';

/** What a family notes while it gets to know a child. */

const blankNotes = { teeth: '', words: '', note: '' };

export type KnowChildEntry = typeof blankNotes & {
  /** The foods that were tried, by group and English name. */
  foods: Partial<Record<string, boolean>>;
};

export const knowChild = definePersonStore<KnowChildEntry>({
  key: 'kirot-know-v1',
  read(json) {
    const stored = fieldsOf(json);
    return {
      ...fillTexts(blankNotes, stored),
      foods: isFields(stored.foods) ? (stored.foods as KnowChildEntry['foods']) : {},
    };
  },
});
