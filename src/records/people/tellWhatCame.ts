import { countKeepsakes, namesOf, stayedBehind } from '../../services/keepsakes';
import { tellNext } from '../../services/undoRestore';
import { countMissingPapers } from '../movePapers';

/**
 * After a restore the page begins anew, and names what did not come along. `stays`: what the backup says of it. `declined`:
 * how many of its entries somebody did not want.
 */
export async function tellWhatCame(stays: unknown, declined = 0): Promise<void> {
  const papers = await countMissingPapers().catch(() => 0);
  const missing = [
    ...(declined > 0 ? [`تسجيلات ما اتضافتش (${declined})`] : []),
    ...(papers > 0 ? [`الأوراق المتصورة (${papers})`] : []),
    ...namesOf(stayedBehind(stays, await countKeepsakes())).map(([, name]) => name),
  ];
  tellNext(
    missing.length > 0
      ? `بياناتك رجعت من النسخة، ما عدا: ${missing.join('، ')}. لو الموبايل القديم لسه معاكي، احفظيها منه قبل ما تمسحيه.`
      : 'done',
  );
}
