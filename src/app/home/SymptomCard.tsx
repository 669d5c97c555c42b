import { SectionCard } from '../../kit/blocks';
import { PageLink } from '../../kit/links';
import { SymptomFinder } from '../search/symptoms/SymptomFinder';

export function SymptomCard() {
  return (
    <SectionCard heading="اسألني لو محتار">
      <SymptomFinder home />
      <PageLink to="/ask" class="dz-back">
        افتحي الصفحة كاملة وعلامات الطوارئ ←
      </PageLink>
    </SectionCard>
  );
}
