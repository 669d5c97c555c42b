import { defineStore } from '../../services/stores/store';
import { fieldsOf, textsOf } from '../../services/stores/storedJson';
import { toMasculine } from '../../services/text/masculineWords';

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

/**
 * What was ticked is kept as the text of its line. Lines that speak to her by now were kept as a man still reads them: the
 * tick goes along.
 */
const inWordsOfToday = (texts: string[], lines: readonly string[]): string[] =>
  texts.map((text) => lines.find((line) => toMasculine(line) === text) ?? text);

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
  // A man reads some of the fixed lines in other words.
  const known: readonly string[] = [...travelChecklistItems, ...travelChecklistItems.map(toMasculine), ...list.mine];
  if (!item || known.includes(item) || list.mine.length >= mostOwnItems) return null;
  return { ...list, mine: [...list.mine, item] };
}
