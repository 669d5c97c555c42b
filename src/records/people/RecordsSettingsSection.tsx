import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { FileButton } from '../../kit/FileButton';
import { StaysHere } from '../../kit/StaysHere';
import { backupFileTypes, takePapers } from '../../services/backup/backupFile';
import { namesOf, useKeepsakes } from '../../services/backup/keepsakes';
import { copyText } from '../../services/phone/files';
import { plainText } from '../../services/text/textPipeline';
import { withoutStoppedMedicines } from '../medicines/cameAlong';
import { buildAllRecordsExport, importAllRecords } from './allRecords';
import { BackupText } from './BackupText';
import { handOverRecords, leftOutOfText } from './exchange';
import { LargeTextSwitch } from './LargeTextSwitch';
import { startAnew } from './startAnew';
import { holdsPeople, takePeople } from './takePeople';

const notWhole = 'الملف ده مش نسخة كاملة من الموقع.';

/** The size of the texts, and all records of the household on their way to another device. */
export function RecordsSettingsSection() {
  const [pasted, setPasted] = useState('');
  const [status, setStatus] = useState<ComponentChildren>('');
  const [byHand, setByHand] = useState('');

  const kept = useKeepsakes();

  const save = async () => {
    const text = buildAllRecordsExport(kept);
    const { outcome, said } = await handOverRecords(text, 'all', 'كل الملفات');
    if (outcome === 'no') {
      const copied = await copyText(text);
      setByHand(copied ? '' : text);
      const instead = copied ? ` اتنسخ النص: الصقيه في رسالة لنفسك.${leftOutOfText(text)}` : '';
      return setStatus(`التنزيل مش متاح هنا.${instead}`);
    }
    setByHand('');
    const without = namesOf(kept ?? {}).map(([, name]) => name);
    const whole = `اتنزل ملف فيه كل الملفات${without.length > 0 ? `، ما عدا ${without.join(' و')}` : ''}.`;
    setStatus(outcome === 'saved' ? whole + said : '');
  };

  const takeOthers = async (text: string) => {
    setStatus('');
    setStatus((await takePeople(text))?.said ?? notWhole);
  };

  const take = async (text: string) => {
    const found = importAllRecords(text);
    if (!found && holdsPeople(text)) {
      return setStatus(
        <span>
          {notWhole} فيه ملفات أفراد بس.{' '}
          <button type="button" class="dz-do" onClick={() => takeOthers(text)}>
            ضيفيهم للي عندك
          </button>
        </span>,
      );
    }
    if (!found) return takeOthers(text);
    let { complete } = found;
    let declined = 0;
    if (found.more > 0) {
      const question = `في الملف تسجيلات مش موجودة على الجهاز ده، زي قراءات أو أدوية بتذكيراتها (عددها ${found.more}). نضيفها للي عندك؟`;
      if (confirm(plainText(question))) complete = withoutStoppedMedicines(found.addMore) && complete;
      else declined = found.more;
    }
    complete = (await takePapers(found.papers)) && complete;
    if (!complete) {
      return setStatus('مساحة الجهاز خلصت قبل ما الملف كله يدخل. اللي دخل محفوظ. فضي مساحة واسترجعي الملف تاني.');
    }
    setStatus('اتسترجعت الملفات. الصفحة هتتحدث...');
    await startAnew(900, found.stays, declined);
  };

  return (
    <>
      <LargeTextSwitch />
      <section class="dz-sec" id="move">
        <h2>نقل كل الملفات لجهاز تاني</h2>
        <p class="dz-wp">
          ملف واحد فيه ملفات كل الأفراد (كبار وأطفال) والقراءات والأدوية واليوميات. ابعتيه لنفسك بأي طريقة، وافتحيه على
          الجهاز الجديد. الاسترجاع بيضيف من غير ما يمسح اللي موجود.
        </p>
        <p class="dz-small">فيه كمان كل اللي اتسجل غيرهم، زي الدورة وملف الحمل. اللي هتبعتيه له هيشوفه.</p>
        <StaysHere kept={kept} />
        <div class="dz-actions">
          <button type="button" class="dz-btn" onClick={save}>
            تنزيل ملف كل الملفات
          </button>
          <FileButton accept={backupFileTypes} onFile={async (file) => take(await file.text().catch(() => ''))}>
            استرجاع من ملف: اختاري الملف
          </FileButton>
        </div>
        <BackupText text={byHand} />
        <label class="dz-field">
          <span>أو الصقي النص هنا</span>
          <textarea rows={2} value={pasted} onInput={(event) => setPasted(event.currentTarget.value)} />
        </label>
        <div class="dz-actions">
          <button type="button" class="dz-btn is-quiet" disabled={!pasted.trim()} onClick={() => take(pasted)}>
            استرجاع من النص
          </button>
        </div>
        <p class="dz-status" role="status">
          {status}
        </p>
      </section>
    </>
  );
}
