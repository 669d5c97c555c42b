import type { ComponentChildren } from 'preact';
import { PageLink } from '../../kit/links';
import { MascotSays } from '../../kit/Mascot';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { appName } from '../../lib/appInfo';
import { setGender, useGender } from '../../services/gender';
import { usePolledRoutePath } from '../../services/route';
import { passesGate } from './gates';

/** Asks once in which form the app should speak. The emergency pages never wait for the answer. */
export function GenderGate({ children }: { children: ComponentChildren }) {
  const gender = useGender();
  const path = usePolledRoutePath();
  const isOpen = gender !== '' || passesGate('gender', path);
  useFocusBehind(isOpen);
  if (isOpen) return <>{children}</>;
  return (
    <main class="dz-page dz-gate" tabIndex={-1}>
      <MascotSays size={110} say={`أهلا وسهلا بيك في ${appName}!`} />
      <h1 class="dz-wh">قولنا انت مين عشان نكلمك صح</h1>
      <p class="dz-wp">التطبيق بيظبط كلامه ومحتواه على اختيارك، وتقدر تغيره في أي وقت من صفحة الأمان.</p>
      <div class="dz-gatechoice">
        <button type="button" class="dz-btn" onClick={() => setGender('f')}>
          أنا أنثى
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={() => setGender('m')}>
          أنا ذكر
        </button>
      </div>
      <p class="dz-small">
        اختيارك بيتخزن على جهازك بس. <PageLink to="/emergency-numbers">أرقام الطوارئ</PageLink> شغالة دايما من غير
        اختيار.
      </p>
    </main>
  );
}
