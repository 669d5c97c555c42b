import { toLatinDigits } from '../../../lib/digits';

/** Words in one spelling, numbers as they are reckoned with, and a blank between all of them. */
export const plainWithNumbers = (text: string): string =>
  toLatinDigits(text)
    .replace(/(\d)[.,٫،](?=\d)/g, '$1.')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/[^\d.\u0621-\u064A]+/g, ' ');
