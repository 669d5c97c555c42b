import { storageGet, storageSet } from '../stores/storage';

export const largeTextKey = 'kirot-large-text';

/** The whole app is drawn in the size that its root names. */
export const isLargeText = (): boolean => document.documentElement.classList.contains('large-text');

const draw = (large: boolean) => void document.documentElement.classList.toggle('large-text', large);

/** As it was chosen last. */
export const applyLargeText = (): void => draw(storageGet(largeTextKey) === '1');

/** A phone that is too full to keep the choice has it until the app is closed. */
export function setLargeText(large: boolean): void {
  storageSet(largeTextKey, large ? '1' : '0');
  draw(large);
}
