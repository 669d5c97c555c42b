import { toLatinDigits } from '../../lib/digits';

/** What stands in a text of the guide. */
export type TextPart =
  | string
  | { bold: readonly TextPart[] }
  /** Latin words and readings keep their own order inside the Arabic line. */
  | { latin: string }
  | { to: string; text: string }
  | { tel: string; text: string };

/** Numbers that a text may name and a reader may need at once. */
const hotlines = '123|997|911|16328|16000|15115|15335|16474|16023|08008880700';

/** Numbers that also count other things: they dial behind the name of their service. */
const services = '(?:النجدة|جرايم الإنترنت|الرعاية العاجلة) ';
const serviceLines = '122|108|137';

const arabic = (digits: string) => digits.replace(/\d/g, (digit) => '٠١٢٣٤٥٦٧٨٩'.charAt(Number(digit)));

/** A bracket belongs to them only with its other half: «(NIH، مش NCCIH)» is an Arabic bracket. */
const latinWords = String.raw`[A-Za-z](?:[A-Za-z\d .,'’&+:%°–/-]*[A-Za-z\d%+²])?`;

const patterns = {
  link: String.raw`\[([^\]]+)\]\(([^()\s]+)\)`,
  bold: String.raw`\*\*(.+?)\*\*`,
  number: String.raw`(?:(?:اتصلي? ب)?الإسعاف )?\(?(?:${hotlines}|${arabic(hotlines)})\)?|(?:اتصلي? ب)?${services}(?:${serviceLines}|${arabic(serviceLines)})`,
  latin: String.raw`\(${latinWords}\)|${latinWords}|[\d٠-٩]+/[\d٠-٩]+`,
};
const token = new RegExp(`(${patterns.number})|${patterns.link}|${patterns.bold}|(${patterns.latin})`, 'g');

/** Of a longer number, a measure or a share: nothing to dial. */
const continuesNumber =
  /^(?:[\d٠-٩٪%/]|[.,٫:][\d٠-٩]| ?(?:جم|جرام|مجم|كجم|كيلو|سم|مل|سعر|يوم|أسبوع|شهر|سنة|ساعة|دقيقة|مرة|من كل)(?![\u0621-\u064a]))/;

/**
 * Reads a text of the guide: `**bold**`, `[words](/page)` or `[words](https://…)`, the ambulance and the hotlines in every
 * spelling, and Latin names and readings. Everything else is plain.
 */
export function partsOf(text: string): readonly TextPart[] {
  const parts: TextPart[] = [];
  let plainFrom = 0;
  const add = (at: number, length: number, part: TextPart) => {
    if (at > plainFrom) parts.push(text.slice(plainFrom, at));
    parts.push(part);
    plainFrom = at + length;
  };
  for (const match of text.matchAll(token)) {
    const [all, number, words, to, bold, latin] = match;
    const at = match.index;
    if (number) {
      const isPartOfNumber =
        /[\d٠-٩/.٫٬]/.test(text.charAt(at - 1)) || continuesNumber.test(text.slice(at + all.length));
      if (!isPartOfNumber) add(at, all.length, { tel: toLatinDigits(number).replace(/\D/g, ''), text: all });
    } else if (words && to) add(at, all.length, { to, text: words });
    else if (bold) add(at, all.length, { bold: partsOf(bold) });
    else if (latin) add(at, all.length, { latin });
  }
  if (plainFrom < text.length) parts.push(text.slice(plainFrom));
  return parts;
}
