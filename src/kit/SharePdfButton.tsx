import { useState } from 'preact/hooks';
import { canPrint } from '../services/phone/shell';
import { plainText } from '../services/text/textPipeline';

export interface SharePdfButtonProps {
  /** Name of the file, without its ending. */
  name: string;
  title: string;
  /**
   * Builds the document's text when the button is pressed. Its first line is the heading. What a person typed stands in
   * `ownWords`.
   */
  text: () => string;
  /** Prints the page, where files cannot be shared. */
  onPrint: () => void;
  label?: string;
}

const outcomes = {
  shared: 'اتفتحت شاشة المشاركة بملف PDF. اختاري تبعتيه لمين بنفسك.',
  cancelled: 'اتلغت المشاركة. مفيش حاجة اتبعتت.',
  print: 'شاشة مشاركة الملفات مش متاحة على الجهاز ده، فتحنا الطباعة بداها. اختاري "حفظ كـPDF" منها.',
};

const neither = 'المشاركة والطباعة مش متاحين على الجهاز ده.';

export function SharePdfButton({ name, title, text, onPrint, label = 'شاركي كملف PDF' }: SharePdfButtonProps) {
  const [working, setWorking] = useState(false);
  const [status, setStatus] = useState('');

  const share = async () => {
    setWorking(true);
    setStatus('');
    try {
      const { sharePdf, textToPdfBlocks } = await import('./pdf');
      const outcome = await sharePdf(name, plainText(title), textToPdfBlocks(plainText(text())));
      if (outcome === 'print' && !canPrint()) return setStatus(neither);
      setStatus(outcomes[outcome]);
      if (outcome === 'print') onPrint();
    } catch {
      setStatus(canPrint() ? 'معرفناش نعمل الملف. جربي الطباعة.' : 'معرفناش نعمل الملف.');
    } finally {
      setWorking(false);
    }
  };

  return (
    <>
      <button type="button" class="dz-btn is-quiet" disabled={working} onClick={share}>
        {working ? 'بنجهز الملف...' : label}
      </button>
      <p class={status ? 'dz-wp dz-small' : 'dz-unseen'} role="status">
        {status}
      </p>
    </>
  );
}
