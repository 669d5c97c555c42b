import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';

export interface EveningItem {
  id: string;
  t: string;
}

export const eveningFixedItems: readonly EveningItem[] = [
  { id: 'adh', t: 'أذكار المساء' },
  { id: 'grat', t: 'أكتب حاجة بحمد ربنا عليها' },
  { id: 'prep', t: 'أجهّز حاجات بكرة' },
  { id: 'fix', t: 'أنام في معاد قريب من كل يوم' },
];

export const mostOwnItems = 6;

/** What somebody added to the evening, in the order added. */
export const ownEveningItems = defineStore<readonly EveningItem[]>({
  key: 'kirot-evening-v1',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .map((item) => ({ ...item, id: textOf(item.id), t: textOf(item.t) }))
      .filter(({ id, t }) => id && t)
      .slice(0, mostOwnItems),
});
