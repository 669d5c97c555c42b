import { useEffect, useState } from 'preact/hooks';
import { Callout } from '../../kit/blocks';
import { PageLink } from '../../kit/links';
import { useHandOver } from '../../kit/log/useHandOver';
import { handOverFile } from '../../services/phone/files';
import { storageRemove } from '../../services/stores/storage';
import { damagedTexts } from '../../services/stores/store';
import { plainText } from '../../services/text/textPipeline';

/** Stands where somebody would miss records that are stored and cannot be read. */
export function DamagedRecordsNotice() {
  const [texts, setTexts] = useState(damagedTexts);
  useEffect(() => {
    // Every store is known when the start of the app is loaded.
    import('../start').then(() => setTexts(damagedTexts())).catch(() => {});
  }, []);
  const { copy, said } = useHandOver('السجل اللي مش بيفتح');
  if (texts.size === 0) return null;
  const text = () => JSON.stringify(Object.fromEntries(texts));
  const keep = async () => {
    const file = new File([text()], 'kirot-damaged-records.json', { type: 'application/json' });
    if ((await handOverFile(file, file.name)) === 'no') await copy(text)();
  };
  const forget = () => {
    if (!confirm(plainText('تمسحي السجل اللي مش بيفتح من الجهاز نهائيا؟'))) return;
    for (const key of texts.keys()) storageRemove(key);
    setTexts(damagedTexts());
  };
  return (
    <Callout title="فيه سجل مش بيفتح">
      <p class="dz-wp">
        اللي فيه لسه محفوظ على الجهاز ده، ومفيش حاجة اتمسحت. احفظي نسخة منه في ملف. ولو عندك نسخة احتياطية قديمة، رجعيها
        من <PageLink to="/safety">صفحة النسخ الاحتياطي</PageLink>.
      </p>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" onClick={keep}>
          احفظي السجل في ملف
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={forget}>
          امسحيه من الجهاز
        </button>
      </div>
      {said}
    </Callout>
  );
}
