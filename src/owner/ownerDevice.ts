import { isPreviewActive } from '../services/stores/preview';
import { storageGet } from '../services/stores/storage';

/**
 * What makes a device the owner's: a token that the site gave for the password, and a flag. Every page asks for it, so this
 * loads with the app; what only the owner needs does not.
 */

export const ownerTokenKey = 'kirot_tok';
export const ownerFlagKey = 'kirot-owner-v1';
const changeEvent = 'kirot-owner-change';

export const isOwnerDevice = (): boolean => storageGet(ownerFlagKey) === '1' || isPreviewActive();

export const notifyOwnerChange = (): boolean => dispatchEvent(new Event(changeEvent));

/** Calls back after every sign-in and exit, also in another tab, and when the browser shows an old page again. */
export function onOwnerChange(listener: () => void): () => void {
  const inOtherTab = ({ key }: StorageEvent) => {
    if (key === null || key === ownerTokenKey || key === ownerFlagKey) listener();
  };
  addEventListener(changeEvent, listener);
  addEventListener('storage', inOtherTab);
  addEventListener('pageshow', listener);
  return () => {
    removeEventListener(changeEvent, listener);
    removeEventListener('storage', inOtherTab);
    removeEventListener('pageshow', listener);
  };
}
