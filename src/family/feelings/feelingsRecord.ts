import { formatDate } from '../../lib/dateText';
import { definePersonStore } from '../../services/people/personStore';
import { isFields } from '../../services/stores/storage';
import { listOf, textOf } from '../../services/stores/storedJson';
import { ownWords } from '../../services/text/textPipeline';

/** What each member of the household feels, in their own words. Nothing here reads a meaning into them. */

export interface FeelingsEntry {
  id: string;
  /** 'YYYY-MM-DD'. */
  date: string;
  text: string;
  /** One of `feelingsSinceOptions`, or ''. */
  since: string;
  /** How much it troubles: a place in `feelingsLevelNames`. 0 is not given. */
  level: number;
}

export const feelingsSinceOptions = [
  'النهارده',
  'من يومين',
  'من أسبوع',
  'من أسبوعين أو أكتر',
  'من شهر أو أكتر',
] as const;
export const feelingsLevelNames = ['مش محدد', 'خفيف', 'متوسط', 'شديد'] as const;

/** For each person, the oldest first. */
export const feelingsRecord = definePersonStore<FeelingsEntry[]>({
  key: 'kirot-feelings-v1',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .map((entry) => ({
        ...entry,
        id: textOf(entry.id),
        date: textOf(entry.date),
        text: textOf(entry.text),
        since: textOf(entry.since),
        level: feelingsLevelNames[Number(entry.level)] ? Number(entry.level) : 0,
      })),
});

export const newestFeelings = (entries: readonly FeelingsEntry[]): FeelingsEntry[] =>
  [...entries].sort((one, other) => {
    const [first, second] = one.date === other.date ? [one.id, other.id] : [one.date, other.date];
    return first === second ? 0 : first < second ? 1 : -1;
  });

/** Since when, and how much it troubles, as far as it was said. */
export const aboutFeeling = ({ since, level }: FeelingsEntry): string =>
  [since, level > 0 && `مضايقه: ${feelingsLevelNames[level]}`].filter(Boolean).join(' · ');

/** The doctor's sheet as text. Whoever sends it keeps what people typed by `plainText`. */
export function feelingsText(name: string, entries: readonly FeelingsEntry[]): string {
  return [
    `ورقة للدكتور: ${ownWords(name)}`,
    `اللي كتبه ${ownWords(name)} بكلامه، من الأحدث للأقدم، من غير تفسير. الورقة كلام الشخص نفسه وليست تشخيصا.`,
    ...newestFeelings(entries).flatMap((entry) => [
      [formatDate(entry.date), aboutFeeling(entry)].filter(Boolean).join(' · '),
      ownWords(entry.text),
    ]),
  ].join('\n');
}
