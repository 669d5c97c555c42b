import { useEffect, useState } from 'preact/hooks';
import { counted } from '../lib/counted';
import { type DateKey, dateKey } from '../lib/dates';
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
  const unnamed = keys.filter((key) => !texts.some((text) => text.includes(idOf(key))));
  const since = parseJson(storageGet(unnamedKey));
  const today = dateKey();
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

/**
 * The largest file that is read back: with more, a cheap phone runs out of memory. It is above what the stores hold, so
 * that every backup that was saved can be restored.
 */
export const backupFileLimit = 40_000_000;

/** For the picker. Before Android 10 a phone knows no JSON, and takes a backup for any file: it could not be chosen. */
export const backupFileTypes = '.json,application/json,text/plain,application/octet-stream';

export interface FileWithPapers {
  /** The file, in pieces: as one text it would be too much for a cheap phone. */
  parts: string[];
  /** What it holds of the papers, as a sentence that follows others; '' where there are none. */
  said: string;
}

/** The text of a backup with the papers that it names, as many of the newest as there is room for. */
export async function withPapers(text: string, limit = backupFileLimit): Promise<FileWithPapers> {
  const papers: string[] = [];
  let left = 0;
  let room = limit - new Blob([text]).size - 100;
  try {
    const named = (await db.keys('papers')).filter((key) => text.includes(idOf(key)));
    for (const key of named.sort((one, other) => (idOf(one) < idOf(other) ? 1 : -1))) {
      const content = await readPaper(key);
      // Another tab may have deleted it meanwhile.
      if (content === undefined) continue;
      const paper = `${papers.length > 0 ? ',' : ''}${JSON.stringify(key)}:${JSON.stringify(content)}`;
      // Ids may be Arabic: their letters take more than one byte.
      room -= paper.length + 3 * key.length;
      if (room > 0) papers.push(paper);
      else left += 1;
    }
  } catch {
    return { parts: [text], said: ' لو عندك أوراق متصورة، فهي مش في النسخة المرة دي. جربي تاني.' };
  }
  if (papers.length === 0) {
    const none = ` الأوراق المتصورة (${left}) مالهاش مكان في النسخة، وموجودة على الموبايل ده بس.`;
    return { parts: [text], said: left ? none : '' };
  }
  return {
    parts: [`${text.slice(0, -1)},"papers":{`, ...papers, '}}'],
    said: left
      ? ` في النسخة أحدث ${counted(papers.length, 'ورقة', 'ورقات')} من الأوراق المتصورة. الأقدم منهم (${left}) مالهمش مكان فيها، وموجودين على الموبايل ده بس.`
      : ` والأوراق المتصورة (${papers.length}) في النسخة.`,
  };
}

export type Papers = readonly (readonly [key: string, content: string])[];

/** The papers of a backup that this device may take. */
export const papersOf = (file: unknown): Papers =>
  isFields(file) && isFields(file.papers)
    ? Object.entries(file.papers).flatMap(([key, content]) => (documentOf(content) ? [[key, String(content)]] : []))
    : [];

/** False when the device has no room for all of them. */
export async function takePapers(papers: Papers): Promise<boolean> {
  try {
    for (const [key, content] of papers) await keepPaper(key, content);
    return true;
  } catch {
    return false;
  }
}
