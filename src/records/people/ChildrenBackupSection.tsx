import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { FileButton } from '../../kit/FileButton';
import { PrintButton } from '../../kit/log/PrintButton';
import { usePrintSheet } from '../../kit/log/usePrintSheet';
import { SharePdfButton } from '../../kit/SharePdfButton';
import { UserText } from '../../kit/UserText';
import { backupFileTypes } from '../../services/backup/backupFile';
import { copyText, shareText } from '../../services/phone/files';
import { dropsDownloads } from '../../services/phone/shell';
import { plainText } from '../../services/text/textPipeline';
import { useActiveChild } from '../children';
import { BackupText, WholePhone } from './BackupText';
import { childRecordText } from './childRecordText';
import { childrenBackupText } from './childrenBackup';
import { handOverRecords, leftOutOfText } from './exchange';
import { takePeople } from './takePeople';

const title = 'نسخة احتياطية: سجل صحة الأطفال';

/** The record on paper: its first line is the heading of the sheet already. */
function RecordSheet({ text }: { text: string }) {
  const [first = '', ...blocks] = text.split('\n\n');
  return (
    <div class="dz-lines" data-user>
      {[first.split('\n').slice(1).join('\n'), ...blocks].map((block) => {
        const [line = '', ...rest] = block.split('\n');
        return (
          <p key={block}>
            {line.endsWith(':') ? <b>{line}</b> : line}
            {rest.length > 0 && `\n${rest.join('\n')}`}
          </p>
        );
      })}
    </div>
  );
}

/** The children's records as a file, as paper, and back into the app. */
export function ChildrenBackupSection() {
  const [child, , { children }] = useActiveChild();
  const [pasted, setPasted] = useState('');
  const [status, setStatus] = useState<ComponentChildren>('');
  const [byHand, setByHand] = useState('');
  const isShared = dropsDownloads();

  const print = usePrintSheet(() => (
    <>
      <h1>السجل الصحي للطفل: {child?.name ? <UserText>{child.name}</UserText> : '-'}</h1>
      {child && <RecordSheet text={plainText(childRecordText(child))} />}
      <p class="dz-small">بيلان كيروت: للتوعية والتنظيم فقط، ومش بديل عن الدكتور.</p>
    </>
  ));

  const say = (words: ComponentChildren, text = '') => {
    setStatus(words);
    setByHand(text);
  };

  const copy = async (copied: string, refused: string) => {
    const text = childrenBackupText();
    const leftOut = leftOutOfText(text);
    if (await copyText(text)) say(copied + leftOut);
    else say(refused + leftOut, text);
  };

  const save = async () => {
    const text = childrenBackupText();
    if (window.KirotNative?.share && (await shareText(text, title)) === 'shared') {
      return say(leftOutOfText(text));
    }
    const { outcome, said } = await handOverRecords(text, 'backup', title);
    if (outcome === 'saved') return say([`اتنزل ملف النسخة الاحتياطية.${said}`, <WholePhone key="whole" />]);
    if (outcome === 'no') return copy('اتنسخ نص النسخة. الصقيه في رسالة لنفسك.', 'النسخ مش متاح هنا.');
    say('');
  };

  const take = async (text: string) => {
    const taken = await takePeople(text);
    say(taken ? taken.said : 'الملف أو النص ده مش نسخة احتياطية من الموقع.');
    if (taken?.kept) setPasted('');
  };

  return (
    <>
      <p class="dz-wp">
        <b>
          البيانات على الجهاز ده بس. لو الموبايل ضاع أو اتمسح التطبيق هتضيع. خدي نسخة احتياطية كل فترة وابعتيها لنفسك
          على واتساب أو إيميل.
        </b>
      </p>
      <div class="dz-actions">
        <button type="button" class="dz-btn" disabled={children.length === 0} onClick={save}>
          {isShared ? 'مشاركة النسخة الاحتياطية' : 'تنزيل نسخة احتياطية'}
        </button>
        <button
          type="button"
          class="dz-btn is-quiet"
          disabled={children.length === 0}
          onClick={() => copy('اتنسخ نص النسخة الاحتياطية.', 'النسخ مش متاح هنا.')}
        >
          نسخ النص
        </button>
        <PrintButton disabled={!child} onClick={print}>
          طباعة / PDF
        </PrintButton>
        {child && (
          <SharePdfButton
            name={`سجل-${child.name || 'طفل'}`}
            title="السجل الصحي للطفل"
            text={() => childRecordText(child)}
            onPrint={print}
          />
        )}
      </div>
      <BackupText text={byHand} />
      <label class="dz-field">
        <span>استرجاع من نسخة احتياطية: الصقي النص هنا</span>
        <textarea rows={3} value={pasted} onInput={(event) => setPasted(event.currentTarget.value)} />
      </label>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" disabled={!pasted.trim()} onClick={() => take(pasted)}>
          استرجاع
        </button>
        <FileButton accept={backupFileTypes} onFile={async (file) => take(await file.text().catch(() => ''))}>
          أو اختاري ملف
        </FileButton>
      </div>
      <p class="dz-status" role="status">
        {status}
      </p>
    </>
  );
}
