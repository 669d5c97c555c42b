import { useEffect, useState } from 'preact/hooks';
import { takeRestoreNews } from '../services/backup/undoRestore';
import { saveRefusedEvent } from '../services/stores/store';

const texts: Partial<Record<string, string>> = {
  refused:
    'اللي كتبتيه ما اتحفظش، لأن مساحة التطبيق على الجهاز خلصت أو المتصفح مانع الحفظ. امسحي من التطبيق تسجيلات أو صور قديمة مش محتاجاها، وبعدها احفظي تاني.',
  done: 'بياناتك رجعت من النسخة.',
  wiped: 'بياناتك اتمسحت من الموبايل ده.',
  back: 'النسخة اللي استرجعتيها ما اشتغلتش على الجهاز ده، فرجعنا بياناتك اللي كانت قبلها.',
  stuck:
    'النسخة اللي استرجعتيها ما اشتغلتش على الجهاز ده، وبياناتك اللي كانت قبلها ما رجعتش كلها. هي لسه محفوظة على الجهاز. فضي مساحة على الموبايل، واقفلي التطبيق وافتحيه.',
};

const goodNewsMs = 10_000;

/** Says, on whatever page it happens, that the device did not keep what was entered, and what came of a restore. */
export function StorageNotice() {
  const [news, setNews] = useState<string>(takeRestoreNews);
  useEffect(() => {
    const show = () => setNews('refused');
    addEventListener(saveRefusedEvent, show);
    return () => removeEventListener(saveRefusedEvent, show);
  }, []);
  // Good news asks for no answer.
  useEffect(() => {
    if (news !== 'done' && news !== 'wiped') return;
    const timer = setTimeout(setNews, goodNewsMs, '');
    return () => clearTimeout(timer);
  }, [news]);
  const text = texts[news] ?? news;
  if (!text) return null;
  return (
    <div class="dz-toast" role="alert">
      <p>{text}</p>
      <button type="button" class="dz-btn is-quiet" onClick={() => setNews('')}>
        تمام
      </button>
    </div>
  );
}
