import { normalizeName } from '../../lib/searchText';
import { type Fields, isFields } from '../../services/stores/storage';

/** What two phones noted, put together. Nothing that stands here is replaced or removed. */

/** Without its empty fields: one phone has written them, the other not yet. */
const contentOf = (entry: Fields) => JSON.stringify(entry, (_, value) => (value === '' ? undefined : value));

/** What an entry is known by. A night has only its day, a fever its moment, and a word nothing but itself. */
export const nameOf = (entry: unknown) =>
  isFields(entry) ? (entry.id ?? entry.d ?? entry.at ?? contentOf(entry)) : entry;

/** The list with what another one has beyond it. */
export function appendNewById(existing: readonly unknown[], incoming: readonly unknown[]): unknown[] {
  const known = new Set(existing.map(nameOf));
  return [...existing, ...incoming.filter((entry) => entry && !known.has(nameOf(entry)))];
}

/**
 * A person's medicine by its name, its dose and the hours at which it rings: a dose that the doctor changed is news. The
 * household's list does not say whose it is.
 */
const doseOf = (entry: unknown): string =>
  isFields(entry) && entry.rt
    ? [entry.name, entry.dose, entry.rt].map((text) => normalizeName(String(text ?? ''))).join(' | ')
    : '';

/** What both devices noted of one medicine, each by itself, is one row: from two somebody would take it twice. */
function asOneMedicine(known: readonly unknown[], incoming: readonly unknown[]): readonly unknown[] {
  const names = new Set(known.map(nameOf));
  const doses = new Map(known.map((entry) => [doseOf(entry), nameOf(entry)]));
  return incoming.map((entry) => {
    const dose = doseOf(entry);
    return isFields(entry) && dose && doses.has(dose) && !names.has(nameOf(entry))
      ? { ...entry, id: doses.get(dose) }
      : entry;
  });
}

/** What another device noted above all that both know is newer than that, and stays above it. */
function withNewEntries(known: readonly unknown[], incoming: readonly unknown[]): unknown[] {
  const names = new Set(known.map(nameOf));
  const firstKnown = incoming.findIndex((entry) => names.has(nameOf(entry)));
  const newer = incoming.every(isFields) ? incoming.slice(0, Math.max(firstKnown, 0)) : [];
  return appendNewById([...newer, ...known], incoming);
}

const hasIds = (list: readonly unknown[]) => list.every((entry) => isFields(entry) && entry.id !== undefined);

const dayOf = (entry: unknown) => (isFields(entry) && entry.id === undefined ? String(entry.d ?? '') : '');

/** A list with one entry a day goes on in the direction of the longer one of both. */
function runsLike(list: unknown[], ...both: (readonly unknown[])[]): unknown[] {
  if (!list.every(dayOf)) return list;
  const [longer = []] = both.sort((one, other) => other.length - one.length);
  const way = dayOf(longer[0]) > dayOf(longer[longer.length - 1]) ? -1 : 1;
  return list.sort((one, other) => way * dayOf(one).localeCompare(dayOf(other)));
}

interface Merged {
  value: unknown;
  /** How many entries that adds. */
  more: number;
}

/** Whose ids may name what is kept for them. */
type People = ReadonlySet<string>;

function mergedLists(stored: readonly unknown[], incoming: readonly unknown[], people: People): Merged {
  let more = 0;
  const others = new Map(incoming.map((entry) => [nameOf(entry), entry]));
  const known = stored.map((entry) => {
    const other = others.get(nameOf(entry));
    if (!isFields(entry) || !isFields(other)) return entry;
    const both = merged(entry, other, people, 'record');
    more += both.more;
    return both.value;
  });
  const value = runsLike(withNewEntries(known, incoming), stored, incoming);
  return { value, more: more + value.length - stored.length };
}

const saysNone = /^(?:لا|لأ|مفيش|مافيش|معنديش|ماعنديش|no|none)(?: (?:يوجد|توجد|حاجة|حساسية))*\.?$/i;

const thingsIn = (line: string) =>
  line
    .split(/[،,\n]| و/)
    .map(normalizeName)
    .filter(Boolean);

/** Thing by thing: «فول» is another allergy than «فول سوداني». */
const isToldIn = (line: string, other: string) => thingsIn(line).every((thing) => thingsIn(other).includes(thing));

/** A line of text that tells one thing after the other: each phone may know of another allergy. */
function bothLines(here: string, there: string): string {
  if (saysNone.test(there.trim()) || isToldIn(there, here)) return here;
  if (saysNone.test(here.trim()) || isToldIn(here, there)) return there;
  const more = there.split(/[،,\n]/).map((part) => part.trim());
  return [here, ...more.filter((part) => !isToldIn(part, here))].join('، ');
}

const isLine = (name: string) => name === 'allergies' || name === 'surgeries';

/** One answer in several fields: a name here and a number from there would be nobody's. */
const together = [
  ['contactName', 'contactPhone'],
  ['contact2Name', 'contact2Phone'],
  ['lastBp', 'bpSys', 'bpDia'],
  ['lastSugar', 'sugarVal', 'sugarType'],
];

const isAnswered = (name: string, person: Fields) =>
  (together.find((names) => names.includes(name)) ?? [name]).some((one) => person[one]);

/** What both phones answered about a person. Nothing where the answer given here stays, or is a list of its own. */
function mergedAnswer(name: string, person: Fields, other: unknown): Merged | undefined {
  const mine = person[name];
  // The draft of a letter is empty once it was sealed: its words must not lie open again.
  if ('body' in person) return undefined;
  // What nobody has answered here is no choice.
  if (mine === '' && other && typeof other === 'string' && !isAnswered(name, person)) return { value: other, more: 1 };
  if (isLine(name) && mine && other) {
    const value = bothLines(String(mine), String(other));
    return { value, more: value === mine ? 0 : 1 };
  }
  // The doses that were given, by their numbers
  if (name === 'vac' && isFields(mine) && isFields(other)) {
    const value = { ...other, ...mine };
    return { value, more: Object.keys(value).length - Object.keys(mine).length };
  }
  return undefined;
}

/** Of a medicine that runs out, the later count is the true one. */
const countedLater = (stored: Fields, { left, perDay, leftAt }: Fields): Fields | undefined =>
  'leftAt' in stored && String(leftAt ?? '') > String(stored.leftAt) ? { left, perDay, leftAt } : undefined;

const isDay = /^\d{4}-\d\d-\d\d$/;

function mergedFields(stored: Fields, incoming: Fields, people: People, isPerson: boolean): Merged {
  const count = countedLater(stored, incoming);
  const value: Fields = { ...stored, ...count };
  let more = count ? 1 : 0;
  for (const [name, other] of Object.entries(incoming)) {
    const mine = value[name];
    const isNew = !(name in stored) && (people.has(name) || isDay.test(name));
    const both =
      (isPerson && mergedAnswer(name, stored, other)) ||
      (name in stored && merged(mine, other, people, people.has(name) ? 'person' : 'record')) ||
      (isNew && { value: other, more: 1 });
    if (!both) continue;
    value[name] = both.value;
    more += both.more;
  }
  return { value, more };
}

/**
 * Both together, list by list, person by person and day by day. Settings and counters are nobody's list: they stay as they
 * are here. `within`: where the two stand.
 */
export function merged(
  stored: unknown,
  incoming: unknown,
  people: People,
  within: 'store' | 'record' | 'person' = 'store',
): Merged {
  const unchanged = { value: stored, more: 0 };
  if (Array.isArray(stored) && Array.isArray(incoming)) {
    // Inside a record, what has no ids belongs to one day or one choice.
    const isChoice = within !== 'store' && !hasIds(incoming);
    return isChoice ? unchanged : mergedLists(stored, asOneMedicine(stored, incoming), people);
  }
  // What was eaten on one day is no part of another.
  if (!isFields(stored) || !isFields(incoming) || stored.day !== incoming.day) return unchanged;
  return mergedFields(stored, incoming, people, within === 'person' || people.has(String(stored.id)));
}
