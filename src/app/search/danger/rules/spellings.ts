import { traitsOf } from '../../words/traits';
import type { SpokenRule } from './plainWords';

/** Fewer sentences may have a slip in common. */
const often = 10;

/** For each word that some rule listens for, in the form in which it is compared, how people write it. */
export function spellingsOf(rules: readonly SpokenRule[], sentences: readonly string[]): Record<string, string> {
  const forms = new Set(rules.flatMap(({ says }) => says.flat(3)));
  const found = new Map<string, number>();
  for (const sentence of sentences.filter((text) => !/[a-z]/i.test(text))) {
    const { words, stems } = traitsOf(sentence);
    for (const [at, stem] of stems.entries()) {
      const spelling = `${stem} ${words[at]}`;
      if (forms.has(stem)) found.set(spelling, (found.get(spelling) ?? 0) + 1);
    }
  }
  const spellings: Record<string, string> = {};
  for (const form of forms) if (form.startsWith('=')) spellings[form] = form.slice(1);
  for (const [spelling, count] of found) {
    const [stem = '', word = ''] = spelling.split(' ');
    if (count >= often && word.length > 3) spellings[stem] = `${spellings[stem] ?? ''} ${word}`.trim();
  }
  return spellings;
}
