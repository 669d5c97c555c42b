import { GuideNewTabLink } from '../../kit/links';
import { AmountField } from '../../kit/log/fields';
import type { SweetRecord } from './ramadanSweets';

interface SweetFactsProps {
  sweet: SweetRecord;
  /** The calories of a portion as the person typed them, where no source gives any. */
  kcal: string;
  onKcal: (kcal: string) => void;
}

/** What is known of a sweet, and from where. */
export function SweetFacts({ sweet: { d, p = 'حصة', k, src, url, note }, kcal, onKcal }: SweetFactsProps) {
  return (
    <>
      <p>{d}</p>
      <p>
        {k === undefined ? (
          <>
            <b>رقم غير متاح</b>: مفيش رقم سعرات في مصدر اتقرا للحلوى دي. اكتبي رقمك للحصة.
          </>
        ) : (
          <b>
            {k} سعر لـ {p}
          </b>
        )}
        {src && url && (
          <small class="dz-small">
            {' '}
            المصدر: <GuideNewTabLink href={url}>{src}</GuideNewTabLink> (اتقرا). {note}
          </small>
        )}
      </p>
      {k === undefined && (
        <AmountField label="سعر للحصة" value={kcal} onChange={(text) => onKcal(text.replace(/[^0-9.]/g, ''))} />
      )}
    </>
  );
}
