import { useEffect, useState } from 'preact/hooks';
import { type DateKey, localDateKey } from '../../lib/dates';
import { defineMediaDb } from './mediaDb';
import { isFields, parseJson, storageGet, storageSet } from './storage';

/**
 * Photographed papers. The stores hold what is said about a paper, and this database its content as a data address:
 * thirty of them would fill the storage that all records share.
 */
const db = defineMediaDb('kirot-papers-v1', ['papers']);

// A drawing (SVG) can hold a script.
const documentAddress = /^data:(?:image\/(?!svg)|application\/pdf)/i;
/** Addresses in records are shown only where they hold the content themselves. */
export const documentOf = (address: unknown): string =>
  typeof address === 'string' && documentAddress.test(address) ? address : '';

/** By the person and the record that names the paper. */
export const paperKey = (who: string, id: string): string => `${who} ${id}`;
const idOf = (key: string) => key.slice(key.lastIndexOf(' ') + 1);

/** Those whose content this device does not hold. */
export async function missingPapers(keys: readonly string[]): Promise<string[]> {
  const here = new Set(await db.keys('papers'));
  return keys.filter((key) => !here.has(key));
}

export const readPaper = (key: string) => db.get<string>('papers', key);

/** False where another paper stands under that key. Rejects where the device has no room. */
export async function keepPaper(key: string, content: string): Promise<boolean> {
  const there = await readPaper(key);
  if (there !== undefined) return there === content;
  await db.put('papers', content, key);
  return true;
}

/** Whether one of the texts names a paper. It is first looked for where the last one stood: years of readings are long. */
function namedIn(texts: string[]): (key: string) => boolean {
  return (key) => {
    const place = texts.findIndex((text) => text.includes(idOf(key)));
    texts.unshift(...texts.splice(place, place < 0 ? 0 : 1));
    return place >= 0;
  };
}

/** The papers that the text of a backup names, the newest first. */
export async function papersNamedIn(text: string): Promise<string[]> {
  const named = (await db.keys('papers')).filter(namedIn(text.split('"kirot-')));
  return named.sort((one, other) => (idOf(one) < idOf(other) ? 1 : -1));
}

export async function forgetPapersOf(who: string): Promise<void> {
  const own = (await db.keys('papers')).filter((key) => key.startsWith(paperKey(who, '')));
  if (own.length > 0) await db.remove('papers', ...own);
}

/** Papers that nothing stored names any more, with the day on which that was first seen. */
const unnamedKey = 'kirot_unnamed-papers';

/**
 * A deleted paper can be taken back, a restore can be undone, and another tab may be about to name what it just kept. So
 * a content goes only when it was without a name on an earlier day already, or `now`.
 */
export async function forgetUnnamedPapers(now = false): Promise<void> {
  const keys = await db.keys('papers');
  const texts = Object.keys(localStorage).flatMap((key) => (key === unnamedKey ? [] : [storageGet(key)]));
  const isNamed = namedIn(texts);
  const unnamed = keys.filter((key) => !isNamed(key));
  const since = parseJson(storageGet(unnamedKey));
  const today = localDateKey();
  const seen = new Map<string, DateKey>(
    unnamed.map((key) => [key, String((isFields(since) && since[key]) || today)] as const),
  );
  const gone = unnamed.filter((key) => now || (seen.get(key) ?? today) < today);
  if (gone.length > 0) await db.remove('papers', ...gone);
  for (const key of gone) seen.delete(key);
  if (since || seen.size > 0) storageSet(unnamedKey, JSON.stringify(Object.fromEntries(seen)));
}

/** A content for the screen: undefined while it is read, '' where the device does not hold it. */
export function usePaper(key: string): string | undefined {
  const [read, setRead] = useState<{ key: string; content: string }>();
  useEffect(() => {
    let late = false;
    readPaper(key)
      .catch(() => undefined)
      .then((content) => late || setRead({ key, content: documentOf(content) }));
    return () => {
      late = true;
    };
  }, [key]);
  return read?.key === key ? read.content : undefined;
}
