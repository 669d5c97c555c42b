import { birthdayIn, daysBetween, localDateKey, parseDateKey } from '../../lib/dates';
import { defineBelongings, defineLuggage, definePersonStore } from '../../services/people/personStore';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { entriesOf, fieldsOf, listOf, textOf } from '../../services/stores/storedJson';

/** A letter to a child that is shown from a day on. Its words are stored as they are: it is sealed for the eye only. */
export interface SealedLetter {
  id: string;
  childId: string;
  body: string;
  /** The day on which it opens. */
  open: string;
  /** The day on which it was sealed. */
  created: string;
}

export const childLettersKey = 'kirot-letters-v1';

const readLetters = (json: unknown): SealedLetter[] =>
  entriesOf(listOf(json), { childId: '', body: '', open: '', created: '' });

export const childLetters = defineStore<SealedLetter[]>({ key: childLettersKey, read: readLetters });

export const loadChildLetters = childLetters.load;

const lettersOf = (childId: string) => childLetters.load().filter((letter) => letter.childId === childId);

defineBelongings({
  ...childLetters,
  forget(childId) {
    if (lettersOf(childId).length === 0) return;
    childLetters.update((fresh) => fresh.filter((letter) => letter.childId !== childId));
  },
  treasure: (childId) => (lettersOf(childId).length > 0 ? 'الخطابات' : ''),
});

// Whoever takes a child back from a copy finds the letters again: nobody can write them a second time.
defineLuggage(childLettersKey, {
  of: (ids) => Object.fromEntries(ids.map((id) => [id, lettersOf(id)])),
  take(json) {
    const came = isFields(json) ? readLetters(Object.values(json).flat()) : [];
    const missing = came.filter(({ id }) => !childLetters.load().some((letter) => letter.id === id));
    return missing.length === 0 || childLetters.update((fresh) => [...fresh, ...missing]);
  },
});

/** What is being written to a child. It outlives a phone call and a closed tab. */
export const letterDrafts = definePersonStore({
  key: 'kirot-letter-drafts-v1',
  read(json) {
    const { body, open } = fieldsOf(json);
    return { body: textOf(body), open: textOf(open) };
  },
});

export const longestLetter = 2000;

/** How many days it stays sealed: 0 once it is open, undefined where its day is none. */
export function daysSealed({ open }: Pick<SealedLetter, 'open'>, today = localDateKey()): number | undefined {
  return parseDateKey(open) ? Math.max(0, daysBetween(today, open)) : undefined;
}

/** The day on which a child has so many years. */
export const birthdayAt = (age: number, birth: string): string => birthdayIn(Number(birth.slice(0, 4)) + age, birth);

/** Never today: a letter for today's birthday would be open at once. */
export function nextBirthday(birth: string, today = localDateKey()): string {
  const year = Number(today.slice(0, 4));
  const thisYear = birthdayIn(year, birth);
  return thisYear > today ? thisYear : birthdayIn(year + 1, birth);
}
