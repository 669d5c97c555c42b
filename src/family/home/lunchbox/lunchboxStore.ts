import { isFields } from '../../../services/stores/storage';
import { defineStore } from '../../../services/stores/store';
import { fieldsOf, textOf } from '../../../services/stores/storedJson';
import { ownedByChildren, readWhose, type Whose } from '../whose';

export interface LunchboxState extends Whose {
  /** The id of an age, as stored. */
  band: string;
  /** Which boxes are ready, by `boxKey`. They stay until somebody unticks them or chooses another age. */
  done: Record<string, boolean>;
}

export const lunchbox = defineStore<LunchboxState>({
  key: 'kirot-lunchbox-v1',
  read(json) {
    const { band, done, ...whose } = fieldsOf(json);
    const ready = isFields(done) ? Object.entries(done).filter(([, isReady]) => isReady === true) : [];
    return {
      band: textOf(band) || 'b7_9',
      ...readWhose(whose),
      done: Object.fromEntries(ready) as Record<string, boolean>,
    };
  },
});

ownedByChildren(lunchbox, (state) => state);
