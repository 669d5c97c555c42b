import { countKeepsakes, namesOf, stayedBehind } from '../../services/keepsakes';
import { tellNext } from '../../services/undoRestore';
import { adultProfiles } from '../adults';
import { childRecords } from '../children';
import { countMissingPapers } from '../movePapers';

const namesTwice = (people: readonly { name: string }[]): string[] => {
  const names = people.map(({ name }) => name.trim()).filter(Boolean);
  return Array.from(new Set(names.filter((name, at) => names.indexOf(name) < at)));
};

/** Two phones of a family may each have a file of the same child: then a dose is asked for twice. As `said`. */
export function saidOfTwins(): string {
  const twice = [...namesTwice(adultProfiles.load().adults), ...namesTwice(childRecords.load().children)];
  if (twice.length === 0) return '';
  return ` وفيه ملفين باسم ${twice.join('، ')}: لو لنفس الشخص، سيبي الأكمل وامسحي التاني، عشان ميعاد الدوا ما يتكررش.`;
}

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
  const twins = saidOfTwins();
  if (missing.length === 0) return void tellNext(twins ? `بياناتك رجعت من النسخة.${twins}` : 'done');
  tellNext(
    `بياناتك رجعت من النسخة، ما عدا: ${missing.join('، ')}. لو الموبايل القديم لسه معاكي، احفظيها منه قبل ما تمسحيه.${twins}`,
  );
}
