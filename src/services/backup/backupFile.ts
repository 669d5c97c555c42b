import { counted } from '../../lib/counted';
import { documentOf, keepPaper, papersNamedIn, readPaper } from '../stores/papers';
import { isFields } from '../stores/storage';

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
    for (const key of await papersNamedIn(text)) {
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
