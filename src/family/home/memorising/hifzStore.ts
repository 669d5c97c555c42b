import { isFields } from '../../../services/stores/storage';
import { defineStore } from '../../../services/stores/store';
import { fieldsOf, textOf } from '../../../services/stores/storedJson';
import { type ByOwner, ownedByChildren, readByOwner, readWhose, type Whose } from '../whose';

/** The days on which a child knew a surah by heart, by its number in the Mushaf. */
export type Memorised = Readonly<Record<string, string>>;

export interface HifzProgress extends Whose {
  done: ByOwner<Memorised>;
}

const readMemorised = (json: unknown): Memorised =>
  Object.fromEntries(Object.entries(isFields(json) ? json : {}).map(([surah, day]) => [surah, textOf(day)]));

export const hifz = defineStore<HifzProgress>({
  key: 'kirot-hifz-v1',
  read(json) {
    const { done, ...whose } = fieldsOf(json);
    return { ...readWhose(whose), done: readByOwner(done, readMemorised) };
  },
});

ownedByChildren(
  hifz,
  (state, change) => ({ ...state, done: change(state.done) }),
  (childId) => (Object.keys(hifz.load().done[childId] ?? {}).length > 0 ? 'نجوم حفظ القرآن' : ''),
);
