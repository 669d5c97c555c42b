import { defineStore } from '../../services/store';
import { fieldsOf, textsOf } from '../../services/stored';
import { inWordsOfToday } from '../../services/storedWords';

export const travelChecklistItems = [
  'كارت التطعيمات (بتاعي وبتاع الأولاد)',
  'تقرير الدكتور لو عندي مرض مزمن أو بتاخد علاج ثابت',
  'اسألي دكتورك عن علاجي وكميته للرحلة',
  'أرقام الطوارئ في البلد اللي رايحها',
] as const;

export const mostOwnItems = 8;

export interface TravelChecklist {
  /** The texts of what is ticked. */
  chk: string[];
  /** What the person added. */
  mine: string[];
}

export const travelChecklist = defineStore<TravelChecklist>({
  key: 'kirot-travel-v1',
  read(json) {
    const { chk, mine } = fieldsOf(json);
    return { chk: inWordsOfToday(textsOf(chk), travelChecklistItems), mine: textsOf(mine) };
  },
});

/** The list with one more item of the person's own, or null where it adds nothing. */
export function withOwnItem(list: TravelChecklist, typed: string): TravelChecklist | null {
  const item = typed.trim();
  const known: readonly string[] = [...travelChecklistItems, ...list.mine];
  if (!item || known.includes(item) || list.mine.length >= mostOwnItems) return null;
  return { ...list, mine: [...list.mine, item] };
}
