import type { DateKey } from '../../lib/dates';
import { defineStore } from '../../services/stores/store';
import { fieldsOf, textOf } from '../../services/stores/storedJson';

const lastPage = 604;

/** How far somebody is who reads a page of the Quran a day. */
export interface QuranWirdProgress {
  /** The page to read next, 1 to 604 */
  next: number;
  /** The day on which the page before it was read */
  doneOn?: DateKey;
}

export const isPage = (page: unknown): page is number =>
  Number.isInteger(page) && Number(page) >= 1 && Number(page) <= lastPage;

export const quranWird = defineStore<QuranWirdProgress>({
  key: 'kirot-quran-wird-v1',
  read(json) {
    const { next, doneOn } = fieldsOf(json);
    if (!isPage(next)) return { next: 1 };
    return textOf(doneOn) ? { next, doneOn: textOf(doneOn) } : { next };
  },
});

/** The page of the day: the one that was read today, or else the next. */
export const pageOfDay = ({ next, doneOn }: QuranWirdProgress, today: DateKey): number =>
  doneOn === today ? next - 1 || lastPage : next;

export const afterReading = (page: number, today: DateKey): QuranWirdProgress => ({
  next: (page % lastPage) + 1,
  doneOn: today,
});
