import type { Store } from '../../services/stores/store';
import { Callout } from '../blocks';
import { PageLink } from '../links';

/** Stands where a page would else say that nothing is noted yet, although it is stored and cannot be read. */
export function UnreadableNote({ of }: { of: readonly Pick<Store<unknown>, 'isDamaged'>[] }) {
  if (!of.some((store) => store.isDamaged())) return null;
  return (
    <Callout title="فيه سجل مش بيفتح">
      <p>
        اللي كان متسجل هنا لسه محفوظ على الجهاز، ومفيش حاجة اتمسحت، بس مش بيتقري. من{' '}
        <PageLink to="/safety">صفحة النسخة الاحتياطية</PageLink> تقدري تحفظيه في ملف، أو ترجعي نسخة قديمة.
      </p>
    </Callout>
  );
}
