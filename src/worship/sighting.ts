import { type HijriDate, mayBeginLater } from '../lib/hijri';
import { isFields, parseJson, storageGet } from '../services/stores/storage';

/** Households that pray by Makkah keep its calendar. Read as it is stored: the store would bring every city along. */
function praysByMakkah(): boolean {
  const settings = parseJson(storageGet('kirot-prayer-v1'));
  return isFields(settings) && settings.method === 'makkah';
}

/** In such a month the sighting may have put each day a day later than the calendar. */
export const isByCalendarAlone = (hijri: HijriDate): boolean => mayBeginLater(hijri) && !praysByMakkah();
