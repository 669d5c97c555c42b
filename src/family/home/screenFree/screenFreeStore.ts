import { defineStore } from '../../../services/stores/store';
import { fieldsOf } from '../../../services/stores/storedJson';
import { type ScreenFreeAge, type ScreenFreeTag, screenFreeAges, screenFreeTags } from './screenFreeKinds';

export interface ScreenFreePrefs {
  /** '' shows all ages, or all kinds. */
  age: ScreenFreeAge | '';
  tag: ScreenFreeTag | '';
  /** Ids of activities, in the order in which they were marked. */
  favs: readonly number[];
  done: readonly number[];
}

const idsOf = (json: unknown): number[] => (Array.isArray(json) ? json.filter(Number.isInteger) : []);

export const screenFree = defineStore<ScreenFreePrefs>({
  key: 'kirot-screenfree-v1',
  read(json) {
    const { age, tag, favs, done } = fieldsOf(json);
    return {
      age: screenFreeAges.find(({ id }) => id === age)?.id ?? '',
      tag: screenFreeTags.find((kind) => kind === tag) ?? '',
      favs: idsOf(favs),
      done: idsOf(done),
    };
  },
});
