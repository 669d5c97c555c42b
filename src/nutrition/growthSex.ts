import { childRecords } from '../records/children';
import { definePersonStore } from '../services/people/personStore';
import { storageGet, storageRemove } from '../services/stores/storage';
import type { GrowthSex } from './data/growthTables';

const sexOf = (stored: unknown): GrowthSex | '' => (stored === 'boy' || stored === 'girl' ? stored : '');

/** Whose growth lines a child is compared with, by the child's id. '' stands for whoever has no record. */
export const growthSex = definePersonStore({ key: 'kirot-growth-sexes', read: sexOf });

/** Until the choice was kept for each child, one text served them all. */
const formerKey = 'kirot-growth-sex';

/** The former choice is taken along where it is plain whose it was. With several children the page asks. */
export function takeFormerChoice(): void {
  const former = sexOf(storageGet(formerKey));
  const [id = '', ...others] = childRecords.load().children.map((child) => child.id);
  if (!former || others.length > 0 || growthSex.of(id)) return;
  if (growthSex.updateOf(id, () => former)) storageRemove(formerKey);
}
takeFormerChoice();
