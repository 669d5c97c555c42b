import { localDateKey } from '../lib/dates';
import { formatDate } from '../lib/dateText';
import { toArabicDigits } from '../lib/digits';
import { ownerName, siteAddress } from '../lib/settings';
import { siteJson } from '../services/site';
import { type Fields, isFields } from '../services/stores/storage';

/** The private channel between one device and the people behind the app. */

export const questionServiceEndpoint = `${siteAddress}/api/ask`;

/** Who reads and answers. */
export const answeringOwner = ownerName || 'صاحب التطبيق';

export const questionStatusLabels: Record<string, string> = {
  sent: 'وصل السؤال',
  read: `${answeringOwner} قرأ سؤالك`,
  answered: 'فيه رد',
};

export const replyExpectationNote = `${answeringOwner} بيرد بنفسه لما يقدر.`;

/** The local day of an instant: '٥ مارس ٢٠٢٦'. */
export function formatQuestionDate(instant: string): string {
  const date = new Date(instant);
  return Number.isNaN(date.getTime()) ? '' : toArabicDigits(formatDate(localDateKey(date)));
}

/** Undefined when nothing readable came back, or not in half a minute. A refusal is an answer. */
export async function callQuestionService(token: string, fields: Fields): Promise<Fields | undefined> {
  const request = { body: { token, ...fields }, cache: 'no-store', timeoutMs: 30_000 } as const;
  const { data } = await siteJson(questionServiceEndpoint, request);
  return isFields(data) ? data : undefined;
}
