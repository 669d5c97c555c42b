import { stashKey } from './preview';
import { storageRemove, storageSet } from './storage';

/** How the open tabs of the app learn that one of them has changed everything that is stored. */

const anewKey = 'kirot-anew';

/** What belongs to the app, whatever its name begins with. */
const isOurs = (key: string) => key.startsWith('kirot-') || key.startsWith('kirot_') || key === stashKey;

export function emptyStorage(storage: Storage): void {
  for (const key of Object.keys(storage).filter(isOurs)) storage.removeItem(key);
}

export function startOtherTabsAnew(): void {
  storageSet(anewKey, '1');
  storageRemove(anewKey);
}

/** What this page still knows must not be written over what is stored now. */
export function startAnew(route = '/'): void {
  Storage.prototype.setItem = () => {};
  location.hash = `#${route}`;
  location.reload();
}

/** After a wipe in another tab, or a preview that began or ended there, this one starts anew. */
export function followOtherTabs(): () => void {
  const follow = ({ key, newValue }: StorageEvent) => {
    if (key !== anewKey || !newValue) return;
    emptyStorage(sessionStorage);
    startAnew();
  };
  addEventListener('storage', follow);
  return () => removeEventListener('storage', follow);
}
