import { useCallback, useEffect, useState } from 'preact/hooks';
import { SectionCard } from '../../kit/blocks';
import { plainText } from '../../services/text/textPipeline';
import {
  biometricWord,
  enrolBiometricUnlock,
  hasBiometricUnlock,
  isBiometricAvailable,
  removeBiometricUnlock,
  unlockWithBiometric,
} from '../biometric';
import { type LoginResult, ownerLoginCheck } from '../ownerMode';

const messages: Record<Exclude<LoginResult, 'ok'>, string> = {
  locked: 'محاولات كتير. جرب بعد ربع ساعة.',
  err: 'مفيش نت. جرب تاني.',
  bad: 'كلمة السر غلط.',
  full: 'مفيش مساحة على الجهاز تحفظ الدخول. امسح حاجة وجرب تاني.',
};

export interface PasswordScreenProps {
  /** Why the page asks again. */
  reason: string;
  onOpen: () => void;
}

export function PasswordScreen({ reason, onOpen }: PasswordScreenProps) {
  const [password, setPassword] = useState('');
  const [message, setMessage] = useState(reason);
  const [busy, setBusy] = useState(false);
  const enter = async (event: Event) => {
    event.preventDefault();
    if (busy) return;
    setBusy(true);
    const result = await ownerLoginCheck(password.trim());
    setBusy(false);
    if (result !== 'ok') return setMessage(messages[result]);
    setPassword('');
    onOpen();
  };
  return (
    <form class="dz-sec" onSubmit={enter}>
      <p class="dz-wp">اكتب كلمة سر الإدارة عشان تدخل وضع المالك.</p>
      {/* Password managers keep the password under this name. */}
      <input type="text" name="username" value="admin" autocomplete="username" readOnly hidden />
      <label class="dz-field">
        <span>كلمة السر</span>
        <input
          type="password"
          name="password"
          autocomplete="current-password"
          dir="ltr"
          value={password}
          onInput={(event) => setPassword(event.currentTarget.value)}
        />
      </label>
      {message && (
        <p class="dz-status is-error" role="alert">
          {message}
        </p>
      )}
      <div class="dz-actions">
        <button type="submit" class="dz-btn" disabled={busy}>
          دخول
        </button>
      </div>
    </form>
  );
}

/** Asks for the finger at once, and again when somebody wants. */
export function UnlockScreen({ onOpen, onPassword }: { onOpen: () => void; onPassword: () => void }) {
  const [state, setState] = useState<'waiting' | 'failed'>('waiting');
  const unlock = useCallback(async () => {
    setState('waiting');
    if (await unlockWithBiometric()) onOpen();
    else setState('failed');
  }, [onOpen]);
  useEffect(() => {
    void unlock();
  }, [unlock]);
  const waits = state === 'waiting';
  return (
    <section class="dz-sec">
      <p class="dz-wp">افتح اللوحة بـ{biometricWord}.</p>
      {!waits && (
        <p class="dz-status is-error" role="alert">
          البصمة ما اشتغلتش. جرّب تاني، أو ادخل بكلمة السر.
        </p>
      )}
      <div class="dz-actions">
        <button type="button" class="dz-btn" disabled={waits} onClick={unlock}>
          {waits ? 'بتستنى البصمة...' : 'افتح بالبصمة'}
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={onPassword}>
          دخول بكلمة السر بدل البصمة
        </button>
      </div>
    </section>
  );
}

export function BiometricCard() {
  const [enrolled, setEnrolled] = useState(hasBiometricUnlock);
  const [available, setAvailable] = useState(true);
  useEffect(() => {
    isBiometricAvailable().then(setAvailable);
  }, []);
  const enrol = async () => {
    const done = await enrolBiometricUnlock();
    setEnrolled(done);
    if (!done) alert(plainText('البصمة ما اتفعّلتش. جرب تاني أو استخدم كلمة السر.'));
  };
  const remove = () => {
    removeBiometricUnlock();
    setEnrolled(hasBiometricUnlock());
  };
  return (
    <SectionCard id="finger" heading="فتح اللوحة بالبصمة">
      {enrolled ? (
        <>
          <p class="dz-wp">مفعّلة على الجهاز ده: بعد الضغطات على اللوجو هتفتح بـ{biometricWord} على طول.</p>
          <button type="button" class="dz-btn is-quiet" onClick={remove}>
            إلغاء البصمة
          </button>
        </>
      ) : (
        <>
          <p class="dz-wp">
            تقدر تفتح اللوحة بـ{biometricWord} بدل كلمة السر كل مرة. التفعيل بيتم من هنا وأنت داخل بكلمة السر.
          </p>
          <button type="button" class="dz-btn is-quiet" onClick={enrol}>
            تفعيل البصمة
          </button>
          {!available && <p class="dz-small">الجهاز/المتصفح ده مش بيقول إن فيه بصمة متاحة.</p>}
        </>
      )}
    </SectionCard>
  );
}
