import { storageGet, storageSet } from '../stores/storage';

export const largeTextKey = 'kirot-large-text';

export const isLargeText = (): boolean => storageGet(largeTextKey) === '1';

/** Draws the whole app in the chosen size. */
export const applyLargeText = (): void => {
  document.documentElement.classList.toggle('large-text', isLargeText());
};

/** False when the device did not keep the choice; then the size stays as it is. */
export function setLargeText(on: boolean): boolean {
  const kept = storageSet(largeTextKey, on ? '1' : '0');
  applyLargeText();
  return kept;
}
