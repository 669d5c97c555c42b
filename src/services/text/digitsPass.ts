import { formatDateTime } from '../../lib/dateText';
import { toArabicDigits, withArabicSigns } from '../../lib/digits';
import type { TextPass } from './textPipeline';

const machineReadable = new Set(['INPUT', 'TEXTAREA', 'CODE', 'PRE', 'SCRIPT', 'STYLE', 'TITLE']);
/** How far up an element protects the texts inside it. */
const levels = 6;

/** A Latin name keeps its digits: «CA 15-3» stands so on a laboratory's sheet. */
const isLatinName = (element: Element) => element.tagName === 'BDI' && /^\(?[A-Za-z]/.test(element.textContent ?? '');

const isVersion = (text: string) => /\d+\.\d+\.\d+/.test(text);

/** Converts each run of digits, but for runs of 7 and more, behind a '+', or beside a Latin letter. */
export function convertDigits(text: string): string {
  // No lookbehind: older iPhones refuse a script that holds one.
  return text.replace(
    /(^|[^A-Za-z+\d])(\d{1,6})(?![A-Za-z\d])/g,
    (_, before: string, run: string) => before + toArabicDigits(run),
  );
}

/** A date as it is stored, with or without its time. */
const storedDate = /\b\d{4}-\d\d-\d\d(?:[T ]\d\d:\d\d)?\b/g;

/**
 * Numbers and dates as people read them. Digits on screen are Arabic-Indic, except where they must be read by machines or
 * belong to Latin text.
 */
export const arabicDigitPass: TextPass = {
  id: 'digits',
  skips(parent) {
    let link: Element | undefined;
    for (let at = 0, element: Element | null = parent; element && at < levels; at++, element = element.parentElement) {
      if (machineReadable.has(element.tagName) || (element as HTMLElement).isContentEditable) return true;
      if (isLatinName(element)) return true;
      if (element.tagName === 'A') link ??= element;
    }
    if (!link) return false;
    return /^https?:/i.test(link.getAttribute('href') ?? '') || link.getAttribute('target') === '_blank';
  },
  apply(text, node) {
    if (!/[\d٠-٩]/.test(text) || isVersion(node.parentElement?.textContent ?? '')) return text;
    return convertDigits(text.replace(storedDate, formatDateTime)).replace(/[٠-٩.,٬]+/g, withArabicSigns);
  },
};
