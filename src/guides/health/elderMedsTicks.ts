import { defineStore } from '../../services/stores/store';
import { fieldsOf } from '../../services/stores/storedJson';

/** Ticked, or ticked once and no longer. Names that no question has any more stay, and count. */
export const elderMedsTicks = defineStore<Readonly<Record<string, unknown>>>({
  key: 'kirot-elder-q',
  read: fieldsOf,
});

export const tickCount = (ticks: Readonly<Record<string, unknown>>) =>
  Object.values(ticks).filter((ticked) => ticked === true).length;
