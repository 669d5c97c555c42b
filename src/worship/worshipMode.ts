import { storageGet, storageRemove, storageSet } from '../services/stores/storage';

const worshipKey = 'kirot-worship-v1';
const ownerKey = 'kirot-owner-v1';

/** The switch of this device alone. */
export const isWorshipFlagSet = () => storageGet(worshipKey) === '1';
/** Whether the worship features show: switched on here, or on the owner's device. */
export const isWorshipModeOn = () => isWorshipFlagSet() || storageGet(ownerKey) === '1';

export function setWorshipFlag(on: boolean): boolean {
  return on ? storageSet(worshipKey, '1') : storageRemove(worshipKey);
}
