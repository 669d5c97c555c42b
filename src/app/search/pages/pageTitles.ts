import { addTo } from '../../../lib/addTo';
import { normalizeSearchText } from '../../../lib/searchText';
import { stripArticlePrefix } from '../words/article';
import { wordStem } from '../words/wordStem';
import { keptFor } from './keptFor';
import type { SearchEntry } from './searchText';

/** A source ('مصدر') has the letters of a chest ('صدر'), and nothing else in common with it. */
const withoutForms = (word: string): string => (/^مصا?در/.test(word) ? 'مصدر' : wordStem(word));

/** From the letters themselves to what a man, a woman and many have in common: 'كبير السن', 'نصيحه للحمل'. */
const readings: readonly ((word: string) => string)[] = [
  String,
  stripArticlePrefix,
  (word) => withoutForms(stripArticlePrefix(word)),
];

const readAs = (text: string, read: (word: string) => string): string => text.split(' ').map(read).join(' ');

/** A title without what it adds in brackets. */
const shortTitle = ({ label, nl }: SearchEntry): string =>
  label.includes('(') ? normalizeSearchText(label.slice(0, label.indexOf('('))) : nl;

const titlesOf = keptFor((entries) => {
  const whole = readings.map(() => new Map<string, SearchEntry[]>());
  const short = new Map<string, SearchEntry[]>();
  for (const entry of entries) {
    for (const [at, read] of readings.entries()) addTo(whole[at] ?? short, readAs(entry.nl, read), entry);
    addTo(short, shortTitle(entry), entry);
  }
  return { whole, short };
});

/** The pages that a text is the title of. Several months have one short title: it is none of theirs. */
export function pagesTitled(text: string, entries: readonly SearchEntry[]): readonly SearchEntry[] {
  const { whole, short } = titlesOf(entries);
  const asked = normalizeSearchText(text);
  for (const [at, read] of readings.entries()) {
    const titled = whole[at]?.get(readAs(asked, read));
    if (titled) return titled;
  }
  const titled = short.get(asked) ?? [];
  return titled.length === 1 ? titled : [];
}
