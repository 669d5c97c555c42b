import { localDateKey } from '../../lib/dates';
import { parseCopy } from '../../services/backup/backup';
import { withPapers } from '../../services/backup/backupFile';
import { luggageOf } from '../../services/people/personStore';
import { handOverFile } from '../../services/phone/files';
import { isFields } from '../../services/stores/storage';

/** The files in which records travel from one device to another. All name the app, and `kind` what they hold. */

export const exchangeText = (kind: string, v: number, content: Record<string, unknown>): string =>
  JSON.stringify({ app: 'kirot-health', kind, v, exported: new Date().toISOString(), ...content });

/** People with all that is kept for them: their cards show both as one. */
export const peopleText = (kind: 'adults' | 'children', people: readonly { id: string }[]): string =>
  exchangeText(kind, 2, { [kind]: people, luggage: luggageOf(people.map(({ id }) => id)) });

/** How a file reaches the other phone, and what that one needs, for whoever has no network now. As `said`. */
export const withoutNetwork = (): string =>
  navigator.onLine
    ? ''
    : ' مفيش نت دلوقتي: الملف يتنقل بالبلوتوث، والموبايل الجديد محتاج نت أول مرة بس عشان يفتح التطبيق.';

/** Gives such a text to the phone as a file, with the papers that it names. `said`: what came of them. */
export async function handOverRecords(text: string, name: string, title: string) {
  const { parts, said } = await withPapers(text);
  const file = new File(parts, `pelano-kirot-${name}-${localDateKey()}.json`, { type: 'application/json' });
  return { outcome: await handOverFile(file, title).catch(() => 'no' as const), said: said + withoutNetwork() };
}

/** More than any family has. Thousands of them, in a text that a stranger sent, would hold up every start of the app. */
export const mostPeople = 200;

/** The content of such a text, or nothing when it is another one. */
export function readExchange(text: string) {
  const file = parseCopy(text);
  if (!isFields(file) || file.app !== 'kirot-health') return undefined;
  return [file.adults, file.children].flat().length <= mostPeople ? file : undefined;
}

/** What a copied text leaves out, as a sentence that follows others. In a backup the records stand as quoted texts. */
export const leftOutOfText = (text: string): string =>
  /hasPhoto\\?":true|docs\\?":\[\{/.test(text) ? ' صور التحاليل مش في النص، هي في الملف بس.' : '';
