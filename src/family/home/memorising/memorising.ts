import { localDateKey } from '../../../lib/dates';
import { formatHomeDate } from '../homeText';
import type { Memorised } from './hifzStore';
import { type SurahInfo, surahTable } from './surahTable';

const surahs = (first: number, last: number): readonly SurahInfo[] => surahTable.slice(first - 1, last);

/** The surahs that begin in each of the last three parts. */
export const juzSurahLists = { 28: surahs(58, 66), 29: surahs(67, 77), 30: surahs(78, 114) } as const;
export type Juz = keyof typeof juzSurahLists;

/** Children learn the opening first, then from the last surah back. */
export const surahTeachingPath: readonly SurahInfo[] = [...surahs(1, 1), ...[...juzSurahLists[30]].reverse()];

/** The surahs of a child with one more, or one fewer. */
export function withSurah(memorised: Memorised, surah: number): Memorised {
  const { [surah]: before, ...others } = memorised;
  return before === undefined ? { ...others, [surah]: localDateKey() } : others;
}

export function juzProgress(memorised: Memorised, juz: Juz) {
  const list = juzSurahLists[juz];
  const got = list.filter(({ n }) => n in memorised).length;
  return { got, total: list.length, pct: Math.round((got / list.length) * 100) };
}

export const nextSurah = (memorised: Memorised): SurahInfo | undefined =>
  surahTeachingPath.find(({ n }) => !(n in memorised));

export const hifzCertificateLine = `حفظ ${juzSurahLists[30].length} سورة من جزء عمّ كاملة`;

export const hifzCertificateText = (name: string): string =>
  ['شهادة حفظ جزء عمّ', `${name} ${hifzCertificateLine}`, formatHomeDate()].join('\n');
