import { useState } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { PinField } from '../../kit/PinField';
import { appName } from '../../lib/appInfo';
import { secondsOf } from '../../lib/counted';
import { isPin, tryPin } from '../../services/lock/lock';
import { WipeButton } from './WipeButton';

const trouble = 'حصلت مشكلة، جربي تاني';

const seconds = (ms: number) => Math.ceil(ms / 1000);

/** Asks for the PIN. Nothing personal is drawn behind it. */
export function LockScreen({ onOpen }: { onOpen: () => void }) {
  const [pin, setPin] = useState('');
  const [status, setStatus] = useState('');
  const [busy, setBusy] = useState(false);

  const unlock = async () => {
    if (busy || !isPin(pin)) return;
    setBusy(true);
    try {
      const result = await tryPin(pin);
      if (result.is === 'open') return onOpen();
      const wait = seconds(result.waitMs);
      if (result.is === 'wait') setStatus(`استني ${secondsOf(wait)} وجربي تاني`);
      else {
        setStatus(wait ? `الرقم غلط. استني ${secondsOf(wait)}.` : 'الرقم غلط');
        setPin('');
      }
    } catch {
      setStatus(trouble);
    }
    setBusy(false);
  };

  const type = (typed: string) => {
    setPin(typed);
    // The same words a second time are said only where they were gone.
    if (typed) setStatus('');
  };

  return (
    <>
      <h1 class="dz-wh">{appName}</h1>
      <p class="dz-wp">اكتبي الرقم السري عشان تفتحي التطبيق.</p>
      <PinField label="الرقم السري" value={pin} onChange={type} onEnter={unlock} large />
      <p class="dz-status is-error" role="status">
        {status}
      </p>
      <div class="dz-actions">
        <button type="button" class="dz-btn" disabled={busy || !isPin(pin)} onClick={unlock}>
          فتح
        </button>
      </div>
      <p class="dz-wp">
        <PageLink to="/emergency-numbers">أرقام الطوارئ</PageLink> ·{' '}
        <PageLink to="/first-aid">الإسعافات الأولية</PageLink>
      </p>
      <p class="dz-small">نسيتي الرقم؟ مفيش طريقة لاسترجاعه. الحل الوحيد إنك تمسحي بيانات التطبيق من الجهاز كلها.</p>
      <WipeButton onFail={() => setStatus(trouble)}>نسيتي الرقم</WipeButton>
    </>
  );
}
