import { toLatinDigits } from '../../lib/digits';
import { normalizeSearchText } from '../../lib/searchText';
import type { AudienceLabel } from '../data/groups';

export const everyChip = 'الكل';

export interface AudienceFilter {
  /** The search text as typed. */
  q: string;
  /** The chosen chip. */
  sub: string;
}

/** Who comes back to an audience page finds its list as it was left, until the app starts anew. */
export const audienceFilterMemory: Partial<Record<AudienceLabel, AudienceFilter>> = {};

export const rememberedFilter = (group: AudienceLabel): AudienceFilter =>
  audienceFilterMemory[group] ?? { q: '', sub: everyChip };

export const isActive = ({ q, sub }: AudienceFilter): boolean => sub !== everyChip || q.trim() !== '';

/** Few type a hamza: «no result» for 'انيميا' would be untrue while 'أنيميا' is listed. Digits are the same on every keyboard. */
export function matches({ chip, words }: { chip?: string | undefined; words: string }, { q, sub }: AudienceFilter) {
  return (sub === everyChip || chip === sub) && words.includes(toLatinDigits(normalizeSearchText(q)));
}
