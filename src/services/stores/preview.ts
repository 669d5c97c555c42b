import { storageRemove } from './storage';

/** While the owner looks at the app as a new visitor would, what is stored lies here. */
export const stashKey = 'owner-stash';

export function isPreviewActive(): boolean {
  try {
    return localStorage.getItem(stashKey) !== null;
  } catch {
    return false;
  }
}

/** What was put aside is gone for good. */
export function endPreview(): void {
  storageRemove(stashKey);
}
