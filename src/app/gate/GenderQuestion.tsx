import { PageLink } from '../../kit/links';
import { MascotSays } from '../../kit/Mascot';
import { appName } from '../../lib/appInfo';
import { setGender } from '../../services/text/gender';

export function GenderQuestion() {
  return (
    <>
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
    </>
  );
}
