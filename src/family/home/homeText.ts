import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { toArabicDigits } from '../../lib/digits';

/** A day inside a text that is copied: ٧ مارس ٢٠٢٥. The page turns its own digits by itself. Any other text stays. */
export function formatHomeDate(day: string = localDateKey()): string {
  const words = formatDate(day);
  return words === day ? day : toArabicDigits(words);
}

/** A calendar file with exactly these lines. A line break in a stored text would end its line. */
export function calendarOf(product: string, lines: readonly string[]): string {
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    `PRODID:-//Kirot//${product}//AR`,
    ...lines.map((line) => line.replace(/[\r\n]+/g, ' ')),
    'END:VCALENDAR',
  ].join('\r\n');
}
