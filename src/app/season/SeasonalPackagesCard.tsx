import { BulletList, SectionCard, SourceLine } from '../../kit/blocks';
import { OutboundLink, PageChips } from '../../kit/links';
import { fluSeasonSource, type SeasonNote, winterNote } from './seasonNotes';

interface SeasonalPackage extends SeasonNote {
  links: readonly (readonly [to: string, name: string])[];
}

const schoolPackage: SeasonalPackage = {
  title: 'باكج عودة المدارس',
  bullets: [
    'الإنفلونزا بتنتشر بسهولة في الأماكن الزحمة زي المدارس. الإيدين تتغسل وتتنشف بانتظام.',
    'قبل أول يوم: جدول التطعيمات والشنطة ومواعيد المذاكرة. كل صفحة من دول فيها مصادرها.',
  ],
  links: [
    ['/vaccines', 'تطعيمات الطفل'],
    ['/child-safety', 'أمان الطفل وشنطة المدرسة'],
    ['/study', 'جدول المذاكرة'],
    ['/child-care', 'رعاية الطفل'],
  ],
  ...fluSeasonSource,
};

const winterPackage: SeasonalPackage = {
  ...winterNote,
  title: 'باكج الشتا',
  links: [
    ['/child-fever', 'حرارة الطفل'],
    ['/hub/resp', 'أمراض الصدر'],
    ['/hub/epidemic', 'أمراض معدية'],
    ['/vaccines', 'التطعيمات'],
  ],
};

/** From the middle of September to the middle of October, and in the three months of winter. */
export function packagesOfDay(date: Date): readonly SeasonalPackage[] {
  const [month, day] = [date.getMonth() + 1, date.getDate()];
  if ((month === 9 && day >= 15) || (month === 10 && day <= 15)) return [schoolPackage];
  return [12, 1, 2].includes(month) ? [winterPackage] : [];
}

function Package({ title, bullets, links, src, url }: SeasonalPackage) {
  return (
    <SectionCard title={title}>
      <BulletList items={bullets} />
      <PageChips pages={links} />
      <SourceLine>
        المصدر: <OutboundLink href={url}>{src}</OutboundLink>
      </SourceLine>
    </SectionCard>
  );
}

/** The guide's pages for the start of school and for winter. */
export function SeasonalPackagesCard() {
  const packages = packagesOfDay(new Date());
  if (packages.length === 0) return null;
  return (
    <div>
      {packages.map((content) => (
        <Package key={content.title} {...content} />
      ))}
      <SourceLine>
        توقيت الباكجات تقريبي من عندنا (المدارس ١٥ سبتمبر لـ ١٥ أكتوبر، والشتا ديسمبر لـ فبراير). مش تاريخ رسمي لأي جهة.
      </SourceLine>
    </div>
  );
}
