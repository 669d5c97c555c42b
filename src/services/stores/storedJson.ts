import { newRecordId } from '../../lib/ids';
import { type Fields, isFields } from './storage';

/** What lies in storage as JSON: from older versions, from files of other devices, or damaged. */

/** An object, also where nothing is stored yet. Throws for anything else: it is not what the store keeps. */
export function fieldsOf(json: unknown): Fields {
  if (json === undefined || isFields(json)) return json ?? {};
  throw new TypeError('no object');
}

/** A list, also where nothing is stored yet. Throws for anything else. */
export function listOf(json: unknown): unknown[] {
  if (json === undefined || Array.isArray(json)) return json ?? [];
  throw new TypeError('no list');
}

/** A number counts as its text; anything else is the fallback. */
export const textOf = (json: unknown, fallback = ''): string =>
  typeof json === 'string' || Number.isFinite(json) ? String(json) : fallback;

/** The id of a person, by which much is kept. What every object has, like `constructor`, would be found there as theirs. */
export const personIdOf = (json: unknown): string => {
  const id = textOf(json);
  return id in {} ? `${id}.` : id;
};

export const textsOf = (json: unknown): string[] =>
  Array.isArray(json) ? json.filter((entry) => typeof entry === 'string') : [];

/** The stored record with its gaps filled. Unknown fields stay: another version may need them. */
export function fillTexts<Texts extends Record<string, string>>(blank: Texts, stored: Fields): Texts & Fields {
  const record: Fields = { ...stored };
  // Thousands of readings pass here before the start page stands.
  for (const name of Object.keys(blank)) record[name] = textOf(stored[name], blank[name]);
  return record as Texts & Fields;
}

export type Entry<Texts> = { id: string } & Texts;

/**
 * The records of a stored list. What is no record is dropped, and one without an id gets one: the same at every start where
 * its content names it.
 */
export function entriesOf<Texts extends Record<string, string>>(
  json: unknown,
  blank: Texts,
  nameOf: (texts: Texts) => string = () => '',
): Entry<Texts & Fields>[] {
  const taken = new Set<string>();
  const records = Array.isArray(json) ? json.filter(isFields) : [];
  return records.map((stored) => {
    const texts = fillTexts(blank, stored);
    const name = nameOf(texts);
    const id = textOf(stored.id) || (taken.has(name) ? '' : name) || newRecordId();
    taken.add(id);
    return { ...texts, id };
  });
}
