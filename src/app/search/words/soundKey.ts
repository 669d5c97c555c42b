import { boundedEditDistance } from './editDistance';

/** Arabic typed in Latin letters: the digits stand for letters that only look like them. */
const latinLetters: readonly (readonly [latin: RegExp, arabic: string])[] = [
  [/^[aeiou]/, 'ا'],
  [/sh|ch/g, 'ش'],
  [/kh|5/g, 'خ'],
  [/gh|8/g, 'غ'],
  [/th/g, 'س'],
  [/[2q]/g, 'ق'],
  [/3/g, 'ع'],
  [/[7h]/g, 'ه'],
  [/[9s]/g, 'س'],
  [/[6t]/g, 'ت'],
  [/[bp]/g, 'ب'],
  [/d/g, 'د'],
  [/[fv]/g, 'ف'],
  [/[gj]/g, 'ج'],
  [/k/g, 'ك'],
  [/l/g, 'ل'],
  [/m/g, 'م'],
  [/n/g, 'ن'],
  [/r/g, 'ر'],
  [/z/g, 'ز'],
  [/w/g, 'و'],
  [/y/g, 'ي'],
  [/[a-z0-9]/g, ''],
];

/** Letters that sound alike, or nearly. */
const alike: readonly (readonly [letters: RegExp, one: string])[] = [
  [/[صث]/g, 'س'],
  [/ط/g, 'ت'],
  [/ض/g, 'د'],
  [/[ظذ]/g, 'ز'],
  [/ح/g, 'ه'],
  [/غ/g, 'ق'],
];

/** A digit with a dot beside it: 'da3't' is 'ضغط'. */
const dotted: readonly (readonly [typed: RegExp, latin: string])[] = [
  [/3['’`]|['’`]3/g, '8'],
  [/7['’`]/g, '5'],
  [/9['’`]/g, 'd'],
  [/6['’`]/g, 'z'],
];

const replaceAll = (word: string, pairs: readonly (readonly [RegExp, string])[]) =>
  pairs.reduce((text, [letters, one]) => text.replace(letters, one), word);

/** Vowels as they are written where they are long. */
const latinVowels: readonly (readonly [latin: RegExp, arabic: string])[] = [
  [/a/g, 'ا'],
  [/[ei]/g, 'ي'],
  [/[ou]/g, 'و'],
];

/** "Her", "his" and a feminine sound alike at the end of a word, or nearly. */
const withEnding = (word: string): string => replaceAll(word, alike).replace(/ا$/, 'ه');

/** Whatever is farther apart is another word. */
const farthest = 3;

/** "Gh" is no "q", though they sound alike to many. */
const isOtherLetter = (latin: string, arabic: string): boolean => /8|gh/.test(latin) !== arabic.includes('غ');

/** How far the vowels of an Arabic word are from those of one in Latin letters that sounds alike, its own long or short. */
export function vowelsApart(latin: string, arabic: string): number {
  const single = latin.replace(/([^aeiou])\1+/g, '$1');
  const consonants = (text: string) => replaceAll(text.replace(/(.)\1+/g, '$1'), latinLetters.slice(0, -1));
  const likely = replaceAll(consonants(single.replace(/ee/g, 'i').replace(/e/g, '')), latinVowels);
  const forms = [likely, replaceAll(consonants(single), latinVowels), inArabicLetters(single)];
  const word = withEnding(arabic);
  const [most = 0, ...others] = forms
    .flatMap((form) => [form, form.replace(/و$/, 'ه')])
    .map((form) => boundedEditDistance(withEnding(form), word, farthest));
  // Of two that are equally near it is the one with the typed vowels: 'sot' is 'صوت', and no 'ست'.
  return Math.min(most, ...others) + most / 20 + (isOtherLetter(latin, arabic) ? 0.5 : 0);
}

/** Latin letters as an Arabic word is written: short vowels are left out. */
const written: readonly (readonly [latin: RegExp, arabic: string])[] = [
  [/(?:a|e)h?$/, 'ه'],
  [/^[aeiou]/, 'ا'],
  [/aa/g, 'ا'],
  [/ee|i$/g, 'ي'],
  [/oo|ou|[ou]$/g, 'و'],
  [/kh|5/g, 'خ'],
  [/gh|8/g, 'غ'],
  [/7/g, 'ح'],
  [/9/g, 'ص'],
  [/6/g, 'ط'],
  [/x/g, 'كس'],
  [/c(?!h)/g, 'ك'],
];

/** 'byewga3ny' is 'بيوجعني'. Where a long vowel is typed as a short one, it is lost. */
export const inArabicLetters = (word: string): string =>
  /^[0-9]+$/.test(word) ? word : replaceAll(replaceAll(word, written), latinLetters);

/** Letters that sound alike as one: 'صدر' and 'سدر'. */
export const likeLetters = (word: string): string => replaceAll(word, alike);

/** Letters of two signs as one, before their mark cuts the word in two. */
export const joinDots = (typed: string): string => replaceAll(typed.toLowerCase(), dotted);

/**
 * How a word sounds without its vowels, the same for 'ضغط', 'ضغت' and 'da8t'. A vowel counts where it opens the word, and
 * between two equal letters, which are no double one: 'حبوب', 'سكككر'. Too little is left of short words to tell them
 * apart: they have none.
 */
export function soundKey(word: string): string {
  const single = word
    .replace(/(.)\1+/g, '$1')
    .replace(/[هةا]$/, '')
    .replace(/([aeiou])h$/, '$1');
  const arabic = /[a-z0-9]/.test(single) ? replaceAll(single, latinLetters) : single;
  const letters = replaceAll(arabic, alike);
  const key = letters.charAt(0) + letters.slice(1).replace(/[اويء]/g, '');
  return key.length >= 2 ? key : '';
}
