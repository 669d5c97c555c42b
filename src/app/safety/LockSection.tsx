import { useState } from 'preact/hooks';
import { PinField } from '../../kit/PinField';
import { secondsOf } from '../../lib/counted';
import { isPin, removeLock, setLock, tryPin } from '../../services/lock/lock';
import { canUseSubtleCrypto, readLockRecord } from '../../services/lock/lockRecord';

const failed = 'حصلت مشكلة، جربي تاني';

/** What is wrong with the current PIN, or ''. Guessing is as slow here as on the lock screen. */
async function refusal(pin: string): Promise<string> {
  const result = await tryPin(pin);
  if (result.is === 'open') return '';
  const seconds = Math.ceil(result.waitMs / 1000);
  if (result.is === 'wait') return `استني ${secondsOf(seconds)} وجربي تاني`;
  return seconds ? `الرقم الحالي غلط. استني ${secondsOf(seconds)}.` : 'الرقم الحالي غلط';
}

/** Sets, changes or removes the PIN. */
export function LockSection() {
  const [exists, setExists] = useState(() => readLockRecord() !== null);
  const [current, setCurrent] = useState('');
  const [pin, setPin] = useState('');
  const [again, setAgain] = useState('');
  const [status, setStatus] = useState('');
  const [busy, setBusy] = useState(false);

  const set = async (): Promise<string> => {
    if (!canUseSubtleCrypto()) return 'الجهاز ده مش بيدعم القفل';
    if (!isPin(pin)) return 'الرقم السري من ٤ لـ ٨ أرقام';
    if (pin !== again) return 'الرقمين مش زي بعض';
    // Another tab may have set a lock meanwhile.
    const refused = readLockRecord() && (await refusal(current));
    if (refused) return refused;
    if (!(await setLock(pin))) return 'الجهاز ما حفظش القفل. ممكن المساحة خلصت.';
    setExists(true);
    setCurrent('');
    setPin('');
    setAgain('');
    return 'اتفعّل القفل. هيتطلب لما تفتحي التطبيق، وبعد ما تسيبيه أكتر من دقيقة.';
  };

  const remove = async (): Promise<string> => {
    const refused = await refusal(current);
    if (refused) return refused;
    if (!removeLock()) return failed;
    setExists(false);
    setCurrent('');
    return 'اتشال القفل';
  };

  const run = (action: () => Promise<string>) => async () => {
    if (busy) return;
    setBusy(true);
    setStatus('');
    setExists(readLockRecord() !== null);
    setStatus(await action().catch(() => failed));
    setBusy(false);
  };

  return (
    <section class="dz-sec" id="lock">
      <h2>قفل التطبيق برقم سري</h2>
      <p class="dz-wp">
        الرقم بيتحفظ على جهازك بس بشكل مشفّر (مش بنقدر نقراه). ده بيمنع حد يفتح التطبيق على موبايلك، بس مش بيشفّر البيانات
        نفسها. لو نسيتيه مفيش استرجاع، والحل مسح البيانات. صفحة أرقام الطوارئ والإسعافات بتفتح من غير رقم.
      </p>
      {exists && <PinField label="الرقم الحالي" placeholder="الرقم الحالي" value={current} onChange={setCurrent} />}
      <PinField
        label="رقم سري جديد"
        placeholder={exists ? 'رقم جديد (٤ لـ ٨ أرقام)' : 'رقم سري (٤ لـ ٨ أرقام)'}
        value={pin}
        onChange={setPin}
      />
      <PinField label="أعيدي الرقم" placeholder="اكتبيه تاني" value={again} onChange={setAgain} onEnter={run(set)} />
      <div class="dz-actions">
        <button type="button" class="dz-btn" aria-disabled={busy} onClick={run(set)}>
          {exists ? 'غيّري الرقم' : 'فعّلي القفل'}
        </button>
        {exists && (
          <button type="button" class="dz-btn is-danger" aria-disabled={busy} onClick={run(remove)}>
            شيلي القفل
          </button>
        )}
      </div>
      <p class="dz-status" role="status">
        {status}
      </p>
    </section>
  );
}
