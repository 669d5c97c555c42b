import { toArabicDigits } from '../../lib/digits';
import { quranPassages, shownVerse } from '../quran/verses';

/** One dhikr and how often it is said. */
export interface AdhkarItem {
  id: string;
  n: number;
  /** The hadith that has its words and its number, and who collected it. */
  source: string;
  /** The words, or the surah that is recited. */
  text?: string;
  surah?: { number: '112' | '113' | '114'; title: string };
}

const sameHadith = 'نفس الحديث';

/** Said in the morning and in the evening. */
export const adhkarBothTimes: readonly AdhkarItem[] = [
  {
    id: 'ikh',
    surah: { number: '112', title: 'سورة الإخلاص' },
    n: 3,
    source: 'حديث عبد الله بن خبيب، رواه أبو داود والترمذي',
  },
  { id: 'fal', surah: { number: '113', title: 'سورة الفلق' }, n: 3, source: sameHadith },
  { id: 'nas', surah: { number: '114', title: 'سورة الناس' }, n: 3, source: sameHadith },
  {
    id: 'sub',
    text: 'سُبْحَانَ اللَّهِ وَبِحَمْدِهِ',
    n: 100,
    source: 'حديث أبي هريرة في صحيح مسلم',
  },
  {
    id: 'lil',
    text: 'لَا إِلَهَ إِلَّا اللَّهُ وَحْدَهُ لَا شَرِيكَ لَهُ، لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ، يُحْيِي وَيُمِيتُ، وَهُوَ عَلَى كُلِّ شَيْءٍ قَدِيرٌ',
    n: 10,
    source: 'حديث أبي أيوب، رواه أحمد',
  },
];

/** The two halves of one supplication. */
export const adhkarMorningExtra: AdhkarItem = {
  id: 'asb',
  text: 'اللَّهُمَّ بِكَ أَصْبَحْنَا، وَبِكَ أَمْسَيْنَا، وَبِكَ نَحْيَا، وَبِكَ نَمُوتُ، وَإِلَيْكَ النُّشُورُ',
  n: 1,
  source: 'حديث أبي هريرة، رواه أبو داود',
};
export const adhkarEveningExtra: AdhkarItem = {
  ...adhkarMorningExtra,
  id: 'ams',
  text: 'اللَّهُمَّ بِكَ أَمْسَيْنَا، وَبِكَ أَصْبَحْنَا، وَبِكَ نَحْيَا، وَبِكَ نَمُوتُ، وَإِلَيْكَ الْمَصِيرُ',
  source: 'حديث أبي هريرة، رواه ابن ماجه',
};

/** The verses of a surah in one line, each with its number behind it. */
export const surahText = (number: keyof typeof quranPassages): string =>
  quranPassages[number].ayahs.map((verse, at) => `${shownVerse(verse)}\u00a0﴿${toArabicDigits(at + 1)}﴾`).join(' ');
