import { traitsOf } from '../../words/traits';
import type { Phrase, Way } from './phrases';

export interface SpokenRule {
  /** Of its warning. */
  title: string;
  /** The special case of the danger that it tells of. */
  inCase?: string;
  /** The rest of a text may make everyday talk of it: 'دم كتير في الفيلم'. */
  unsure?: true;
  /** With these words the search must not guess this danger, whatever it has learnt: its act would harm. */
  isNot?: true;
  /** A text says all of these. */
  says: readonly Phrase[];
  /** None of these. */
  unless: readonly Phrase[];
}

/** Whom a rule means: 'حد' may be anybody, and 'ابني' any child. */
const whoever = new Map([
  ['حد', ['حد', 'ابني', 'بيبي']],
  ['ابني', ['ابني', 'بيبي']],
]);

const formsOf = (word: string): Way => {
  const exact = /^«(.+)»$/.exec(word)?.[1];
  const { stems, words } = traitsOf(exact ?? word);
  return exact ? words.map((one) => `=${one}`) : stems;
};

const wayOf = (text: string): Way => text.split('_').flatMap(formsOf);

/** Each way to take one of each. */
const combinations = (choices: readonly (readonly string[])[]): readonly string[][] =>
  choices.reduce<readonly string[][]>((all, some) => all.flatMap((one) => some.map((next) => [...one, next])), [[]]);

/** Reads words as they are written in spokenDangers.txt. */
export function readPhrase(text: string, lists: ReadonlyMap<string, string>): Phrase {
  const listed = (name: string): readonly string[] | undefined =>
    lists
      .get(name)
      ?.split('/')
      .flatMap((one) => (one === name ? [one] : (listed(one) ?? [one])));
  const waysOf = (way: string): readonly string[] =>
    listed(way) ??
    combinations(way.split('_').map((word) => listed(word) ?? whoever.get(word) ?? [word])).map((one) => one.join('_'));
  return text.split(/\s+/).map((word) => {
    const ways = word.split('/').flatMap(waysOf).map(wayOf);
    return [...new Map(ways.map((way) => [way.join(' '), way])).values()];
  });
}

/** What a text says, so that it needs a warning whatever the search has learnt: see the head of spokenDangers.txt. */
export function readRules(text: string): SpokenRule[] {
  const lists = new Map(Array.from(text.matchAll(/^(\S+) = (.+)$/gm), ([, name = '', words = '']) => [name, words]));
  const [, ...parts] = text.split(/^# /m);
  return parts.flatMap((part) => {
    const [heading = '', ...lines] = part.trim().split('\n');
    const [title = '', inCase] = heading.split(': ');
    return lines
      .filter((line) => /^[^(\s]/.test(line))
      .map((line) => {
        const [says = '', ...unless] = line
          .replace(/^[؟×]/, '')
          .trim()
          .split(/\s*،?\s+[إا]لا مع\s+/);
        return {
          title,
          ...(inCase && { inCase }),
          ...(line.startsWith('؟') && { unsure: true as const }),
          ...(line.startsWith('×') && { isNot: true as const }),
          says: says.split(/\s*\+\s*/).map((phrase) => readPhrase(phrase, lists)),
          unless: unless.map((phrase) => readPhrase(phrase, lists)),
        };
      });
  });
}
