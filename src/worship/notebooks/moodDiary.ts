import { type DateKey, localDateKey } from '../../lib/dates';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';
import { ownWords, plainText } from '../../services/text/textPipeline';

export interface MoodDiaryEntry {
  /** When it was written, in epoch milliseconds */
  id: number;
  d: DateKey;
  /** 1 to 5, or 0: none was chosen */
  mood: number;
  note: string;
  /** For the writer alone: no report and no copy takes it along. */
  own?: true;
}

export const moodNames = ['وحش جدا', 'وحش', 'عادي', 'كويس', 'كويس جدا'] as const;
export const moodName = (mood: number): string => moodNames[mood - 1] ?? '';

export const longestNote = 500;
const mostKept = 400;

/** The newest first. */
export const moodDiary = defineStore<readonly MoodDiaryEntry[]>({
  key: 'kirot-diary-v1',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .map(({ own, ...entry }, at) => ({
        ...entry,
        id: Number(entry.id) || at,
        d: textOf(entry.d),
        mood: moodName(Number(entry.mood)) ? Number(entry.mood) : 0,
        note: textOf(entry.note),
        ...(own === true && { own }),
      })),
});

export const updateDiary = (change: (fresh: MoodDiaryEntry[]) => MoodDiaryEntry[]): boolean =>
  moodDiary.update((fresh) => change([...fresh]).slice(0, mostKept));

/** What others may read: the doctor's report, and whoever opens the start page. */
export const sharedEntries = (diary: readonly MoodDiaryEntry[]) => diary.filter(({ own }) => !own);

export const entriesOfToday = (diary: readonly MoodDiaryEntry[]): number =>
  sharedEntries(diary).filter(({ d }) => d === localDateKey()).length;

const mostCopied = 30;

export const textForDoctor = (diary: readonly MoodDiaryEntry[]): string =>
  plainText(
    sharedEntries(diary)
      .slice(0, mostCopied)
      .map(({ d, mood, note }) =>
        [d, mood > 0 && `الشعور: ${mood}/5 (${moodName(mood)})`, note && ownWords(note)].filter(Boolean).join(' | '),
      )
      .join('\n'),
  );
