import { toLatinDigits } from './digits';

/** One way of writing for every way of typing. Queries, texts of pages and the lexicon all pass through it. */
export function normalizeSearchText(text = ''): string {
  return text
    .toLowerCase()
    .replace(/[\u064B-\u065F\u0670\u0640]/g, '')
    .replace(/[أإآٱ]/g, 'ا')
    .replace(/ى/g, 'ي')
    .replace(/ة/g, 'ه')
    .replace(/ؤ/g, 'و')
    .replace(/ئ/g, 'ي')
    .replace(/[^\p{L}\p{N}\s]/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim();
}

/** A name as two people type it: «آتور ٢٠» is «اتور 20». */
export const normalizeName = (name: string): string => normalizeSearchText(toLatinDigits(name));
