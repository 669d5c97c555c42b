import { bytesToHex } from '../../lib/hex';
import { isFields, storageGet, storageSet } from '../../services/stores/storage';
import { textOf } from '../../services/stores/storedJson';
import { callQuestionService } from '../questionService';

/** What this device has asked. The site knows it by a random token, and by nothing else. */

const tokenKey = 'kirot-ask-token-v1';
/** Epoch milliseconds: when the answers were last looked at. */
const seenKey = 'kirot-ask-seen-v1';

export interface AskedQuestion {
  id: unknown;
  text: string;
  status: string;
  /** ISO 8601 */
  created_at: string;
  answer: string;
  answered_at: string;
}

const isToken = (text: string) => /^[0-9a-f]{64}$/.test(text);

/** The token of this device, made when it is first needed. Empty where it cannot be kept: an answer would find nobody. */
export function askTok(): string {
  const known = storageGet(tokenKey);
  if (isToken(known)) return known;
  try {
    const token = bytesToHex(crypto.getRandomValues(new Uint8Array(32)));
    return storageSet(tokenKey, token) ? token : '';
  } catch {
    return '';
  }
}

/** The questions of the device, or undefined when the site does not tell. */
export async function listQuestions(token: string): Promise<AskedQuestion[] | undefined> {
  const reply = await callQuestionService(token, { action: 'list' });
  if (reply?.ok !== true) return undefined;
  const asks = Array.isArray(reply.asks) ? reply.asks.filter(isFields) : [];
  return asks.map(({ id, text, status, created_at, answer, answered_at }) => ({
    id,
    text: textOf(text),
    status: textOf(status),
    created_at: textOf(created_at),
    answer: textOf(answer).slice(0, 1000),
    answered_at: textOf(answered_at),
  }));
}

export const noteAnswersSeen = (): boolean => storageSet(seenKey, String(Date.now()));

/** How many answers came since somebody looked. A device that has asked nothing sends nothing. */
export async function countNewAnswers(): Promise<number> {
  const token = storageGet(tokenKey);
  if (!token) return 0;
  const noted = Number(storageGet(seenKey)) || 0;
  // A moment that is still to come was noted under a wrong clock.
  const seen = noted <= Date.now() ? noted : 0;
  const questions = (await listQuestions(token)) ?? [];
  return questions.filter(({ status, answered_at }) => status === 'answered' && Date.parse(answered_at) > seen).length;
}
