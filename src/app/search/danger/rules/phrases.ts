import type { Told } from '../../words/traitsReader';

/**
 * One way to say a word: the stems of one word or of several side by side. A word that counts only as it stands has `=`
 * before it.
 */
export type Way = readonly string[];

/** Words in their order, each in one of its ways. */
export type Phrase = readonly (readonly Way[])[];

/** Where each word of a text stands, by its stem and, behind `=`, as it was said. */
export type Places = ReadonlyMap<string, readonly number[]>;

/** Words that are heard as another: the south's 'خوي' and 'جلبه', and "his blood". */
const heardAs = new Map(
  Object.entries({
    هد: 'خوي خيتي بوي',
    دم: 'دمه دمها دمي',
    قلب: 'جلبه جلبها جلبي',
  }).flatMap(([one, names]) => names.split(' ').map((name) => [name, one] as const)),
);

export function placesOf({ stems, words }: Told): Places {
  const places = new Map<string, number[]>();
  for (const [at, stem] of stems.entries()) {
    const word = words[at] ?? '';
    for (const form of new Set([stem, `=${word}`, heardAs.get(word) ?? stem])) {
      const found = places.get(form);
      if (found) found.push(at);
      else places.set(form, [at]);
    }
  }
  return places;
}

/** So many other words may stand between two of a phrase. */
const between = 2;

function startsOf([first = '', ...rest]: Way, places: Places): readonly number[] {
  const starts = places.get(first) ?? [];
  return rest.length > 0
    ? starts.filter((at) => rest.every((form, next) => places.get(form)?.includes(at + 1 + next)))
    : starts;
}

/** Where a phrase ends, each time that it is said. */
export function phraseEnds([ways = [], ...rest]: Phrase, places: Places, after?: readonly number[]): readonly number[] {
  const ends = ways.flatMap((way) =>
    startsOf(way, places)
      .filter((start) => !after || after.some((end) => start > end && start <= end + 1 + between))
      .map((start) => start + way.length - 1),
  );
  return ends.length === 0 || rest.length === 0 ? ends : phraseEnds(rest, places, ends);
}

export const isSaid = (phrase: Phrase, places: Places): boolean => phraseEnds(phrase, places).length > 0;
