import { useMemo } from 'preact/hooks';
import { defineBelongings } from '../../services/people/personStore';
import { storageRemove } from '../../services/stores/storage';
import { defineStore, useStore } from '../../services/stores/store';
import { followUpReminder } from '../careReminders';

/** The evening reminder to send tomorrow's appointments to a relative: one switch for each person. */

const changed = 'kirot-follow';

const followUpOf = (personId: string) =>
  defineStore<0 | 1>({ key: `kirot-follow-${personId}`, event: changed, read: (json) => (json === 1 ? 1 : 0) });

defineBelongings({
  key: changed,
  forget: (personId) => storageRemove(followUpOf(personId).key),
  remind: (personId) => (followUpOf(personId).load() ? followUpReminder(personId) : []),
  isDamaged: () => false,
  /** Any person's switch, also in another tab. */
  subscribe(listener) {
    addEventListener(changed, listener);
    addEventListener('storage', listener);
    return () => {
      removeEventListener(changed, listener);
      removeEventListener('storage', listener);
    };
  },
});

/** [on, switch it]. The switch tells whether the device kept it. */
export function useFollowUp(personId: string): [boolean, (on: boolean) => boolean] {
  const store = useMemo(() => followUpOf(personId), [personId]);
  const [value] = useStore(store);
  return [value === 1, (on) => store.save(on ? 1 : 0)];
}
