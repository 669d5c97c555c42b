import { useState } from 'preact/hooks';
import { StaysHere } from '../../kit/StaysHere';
import { useKeepsakes } from '../../services/backup/keepsakes';
import { WipeButton } from '../gate/WipeButton';

/** For a phone that is sold or given away. */
export function WipeSection() {
  const kept = useKeepsakes();
  const [failed, setFailed] = useState(false);
  const first = (
    <>
      <StaysHere kept={kept} />
      <div class="dz-actions">
        <a class="dz-btn" href="#/safety?at=backup">
          احفظي نسخة الأول
        </a>
      </div>
    </>
  );
  return (
    <section class="dz-sec" id="wipe">
      <h2>مسح بياناتي من الموبايل ده</h2>
      <p class="dz-wp">الموبايل هيتباع أو يروح لحد؟ قبل المسح، اتأكدي إن بياناتك رجعت على الموبايل الجديد.</p>
      <WipeButton first={first} onFail={() => setFailed(true)}>
        امسحي بياناتي
      </WipeButton>
      <p class="dz-status is-error" role="status">
        {failed && 'حصلت مشكلة، جربي تاني'}
      </p>
    </section>
  );
}
