import { tellNext } from '../../services/backup/undoRestore';
import { updateCardWidget } from '../../services/phone/cardWidget';
import { forgetAllReminders } from '../../services/reminders/planReminders';
import { mediaDatabases, previewDatabase } from '../../services/stores/mediaDb';
import { emptyStorage, startOtherTabsAnew } from '../../services/stores/otherTabs';
import { endPreview } from '../../services/stores/preview';

const deleteDatabase = (name: string) =>
  new Promise<void>((resolve, reject) => {
    const request = indexedDB.deleteDatabase(name);
    request.onsuccess = () => resolve();
    request.onerror = () => reject(request.error);
    // Another tab holds it open until it starts anew. One that sleeps does so later, and the deletion waits for it.
    request.onblocked = () => setTimeout(resolve, 2000);
  });

/** Leaves nothing personal on the device: records, photos, the lock, the owner's marks, pending reminders. */
export async function wipeDevice(): Promise<void> {
  endPreview();
  await forgetAllReminders();
  updateCardWidget({});
  emptyStorage(localStorage);
  emptyStorage(sessionStorage);
  startOtherTabsAnew();
  await Promise.all([...mediaDatabases, ...mediaDatabases.map(previewDatabase)].map(deleteDatabase));
  tellNext('wiped');
}
