import { latinNumber } from './digits';
import { childKg, fullLower, fullUpper, heightInCm } from './measured';

/** Numbers as people type them. */

/**
 * The number that a text is, or NaN: '٣٨٫٢' and '38,2' are 38.2, «38 ونص» is 38.5, '120/80' and '' are none. The comma is a
 * decimal sign here; `amountOf` reads it before thousands as well.
 */
export function parseDecimalInput(typed: string): number {
  // Years of readings pass here.
  if (/^\d+$/.test(typed)) return Number(typed);
  const text = latinNumber(typed)
    .trim()
    .replace(/^(\d+)\s*و\s*نصف?$/, '$1.5')
    .replace(/^\d{1,3}(?:٬\d{3})+(?!\d)/, (thousands) => thousands.replace(/٬/g, ''))
    .replace(/[,،]/, '.');
  return /^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : Number.NaN;
}

/**
 * The number in a text about money, grams or calories: nobody counts thousandths of them. '1,500', '1.500' and '١٬٥٠٠' are
 * 1500, '1,250.50' is 1250.5, and '38,2' stays 38.2.
 */
export function amountOf(typed: string): number {
  const text = latinNumber(typed).trim();
  const [thousands] = /^[1-9]\d{0,2}([.,،٬ ])\d{3}(?:\1\d{3})*(?!\d|\1)/.exec(text) ?? [''];
  return parseDecimalInput(thousands.replace(/\D/g, '') + text.slice(thousands.length));
}

/** The one number of a text, whatever stands around it: «70 كجم» is 70, «25 ألف» is 25000. NaN for more than one: «6-7». */
export function numberIn(typed: string, read: (text: string) => number = parseDecimalInput): number {
  const text = latinNumber(typed);
  const number = read(text.replace(/^[^\d.-]+/, '').replace(/\D+$/, (end) => (/^\s*و\s*\S/.test(end) ? end : '')));
  return /\d\s*(?:[أا]لف|[آا]لاف)/.test(text) ? 1000 * number : number;
}

export const typedUpper = (typed: string) => fullUpper(parseDecimalInput(typed));
export const typedLower = (typed: string) => fullLower(parseDecimalInput(typed));

/** A pressure that was kept as it was typed: «16 على 10» is 160 over 100. What is no number stays. */
export const pressureInFull = (upper: string, lower: string): [upper: string, lower: string] => [
  String(typedUpper(upper) || upper),
  String(typedLower(lower) || lower),
];

/**
 * «145/90» as the device shows it, «145-90» where the keypad has no stroke, «145 90» and «١٤٥ على ٩٠»: there the second
 * number says that there are two.
 */
export const twoNumbers = /^([^/-]+?)\s*(?:[/-]|(?:\sعلى)?\s(?=\s*[\d٠-٩]))(.*)$/;

export const typedChildKg = (typed: string) => childKg(parseDecimalInput(typed));
export const typedCm = (typed: string) => heightInCm(parseDecimalInput(typed));
