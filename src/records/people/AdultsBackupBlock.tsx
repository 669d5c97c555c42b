import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { FileButton } from '../../kit/FileButton';
import { backupFileTypes } from '../../services/backup/backupFile';
import { copyText } from '../../services/phone/files';
import { useAdultProfiles } from '../adults';
import { buildAdultsExport } from './adultsBackup';
import { BackupText, WholePhone, withoutHousehold } from './BackupText';
import { handOverRecords, leftOutOfText } from './exchange';
import { takePeople } from './takePeople';

interface AdultsBackupBlockProps {
  /** Says who came where people look then: a copy fills the empty page above this block. */
  announce?: ((said: ComponentChildren) => void) | undefined;
}

/** All adults as one file or text, out of the device and back into it. */
export function AdultsBackupBlock({ announce }: AdultsBackupBlockProps) {
  const [{ adults }] = useAdultProfiles();
  const [pasted, setPasted] = useState('');
  const [status, setStatus] = useState<ComponentChildren>('');
  const [byHand, setByHand] = useState('');

  const save = async () => {
    const text = buildAdultsExport();
    const { outcome, said } = await handOverRecords(text, 'adults', 'نسخة احتياطية');
    setByHand(outcome === 'no' ? text : '');
    if (outcome === 'saved')
      return setStatus([`اتنزل الملف.${said}`, withoutHousehold() ?? <WholePhone key="whole" />]);
    setStatus(outcome === 'no' ? 'مقدرناش ننزل الملف. استخدمي نسخ النص.' : '');
  };

  const copy = async () => {
    const text = buildAdultsExport();
    const copied = await copyText(text);
    setByHand(copied ? '' : text);
    // Whoever stands on one person's card may mean to send that one alone.
    const everybody = copied && adults.length > 1 ? ' فيه ملفات الكبار كلهم، مش ملف واحد.' : '';
    const said = (copied ? 'اتنسخ النص.' : 'النسخ مش متاح هنا.') + everybody + leftOutOfText(text);
    setStatus([said, withoutHousehold()]);
  };

  const restore = async (text: string) => {
    const taken = await takePeople(text);
    if (taken?.kept) setPasted('');
    if (taken?.kept && announce) return announce(taken.said);
    setStatus(taken ? taken.said : 'النص ده مش نسخة احتياطية من الموقع.');
  };

  return (
    <>
      {adults.length > 0 && (
        <div class="dz-actions">
          <button type="button" class="dz-btn" onClick={save}>
            تنزيل نسخة لكل الملفات
          </button>
          <button type="button" class="dz-btn is-quiet" onClick={copy}>
            نسخ النص
          </button>
        </div>
      )}
      <BackupText text={byHand} />
      <label class="dz-field">
        <span>استرجاع: الصقي النص هنا</span>
        <textarea rows={3} value={pasted} onInput={(event) => setPasted(event.currentTarget.value)} />
      </label>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" disabled={!pasted.trim()} onClick={() => restore(pasted)}>
          استرجاع
        </button>
        <FileButton accept={backupFileTypes} onFile={async (file) => restore(await file.text().catch(() => ''))}>
          أو اختاري ملف
        </FileButton>
      </div>
      <p class="dz-status" role="status">
        {status}
      </p>
    </>
  );
}
