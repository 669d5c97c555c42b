import { useState } from 'preact/hooks';
import { copyText, handOverFile, type ShareOutcome } from '../../services/phone/files';
import { plainText } from '../../services/text/textPipeline';

export const shareOutcomes: Record<ShareOutcome, string> = {
  shared: 'اتفتحت شاشة المشاركة.',
  cancelled: 'اتلغت المشاركة. مفيش حاجة اتبعتت.',
  no: 'المشاركة مش متاحة على الجهاز ده.',
};

/**
 * For buttons that hand a text or a file over. `said` stands below them and tells only what happened; where the device
 * copies nothing, the text itself stands there. `title` names what is handed over.
 */
export function useHandOver(title: string) {
  const [status, setStatus] = useState('');
  const [working, setWorking] = useState(false);
  const [byHand, setByHand] = useState('');

  /** A press of a button that ends with the words of what happened. */
  const press = (act: () => Promise<string>) => async () => {
    setWorking(true);
    setStatus('');
    setByHand('');
    setStatus(await act().catch(() => 'معرفناش نجهز الملف.'));
    setWorking(false);
  };

  /** Letter for letter. `copied` is called when the text is on the clipboard, and only then. */
  const copy = (text: () => string, copied = () => 'اتنسخ النص.') =>
    press(async () => {
      const words = text();
      if (await copyText(words)) return copied();
      setByHand(words);
      return 'الجهاز منع النسخ. النص كله هنا، تقدري تنسخيه بإيدك.';
    });

  const save = (file: () => File | Promise<File>) =>
    press(async () => {
      const outcome = await handOverFile(await file(), plainText(title));
      return outcome === 'saved' ? 'بدأ تنزيل الملف.' : shareOutcomes[outcome];
    });

  const said = (
    <>
      <p class="dz-status" role="status">
        {status}
      </p>
      {byHand && (
        <textarea
          aria-label={title}
          readOnly
          rows={6}
          value={byHand}
          onFocus={(event) => event.currentTarget.select()}
        />
      )}
    </>
  );
  return { working, press, copy, save, said };
}
