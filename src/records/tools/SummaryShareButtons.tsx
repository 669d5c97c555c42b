import { useState } from 'preact/hooks';
import { whatsappUrl } from '../../lib/whatsapp';
import { copyText, shareText } from '../../services/phone/files';
import { plainText } from '../../services/text/textPipeline';

/** Sends the summary to a relative: by the share sheet, else by the clipboard. */
export function SummaryShareButtons({ text }: { text: string }) {
  const [status, setStatus] = useState('');
  const summary = plainText(text);
  const share = async () => {
    if ((await shareText(summary, 'ملخص صحي')) === 'shared') return setStatus('اتفتحت شاشة المشاركة');
    setStatus(
      (await copyText(summary))
        ? 'اتنسخ الملخص. الصقيه في الرسالة اللي تختاري تبعتيها لمين.'
        : 'المتصفح منع النسخ. استخدمي زرار الواتساب.',
    );
  };
  return (
    <>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" onClick={share}>
          شاركي الملخص مع حد من العيلة
        </button>
        <a class="dz-btn is-quiet" href={whatsappUrl(summary)} target="_blank" rel="noopener noreferrer">
          واتساب
        </a>
      </div>
      <p role="status">{status}</p>
      <p class="dz-small">
        الملخص نص بس بيتبعت لما أنتي تضغطي وتختاري الشخص بنفسك. التطبيق مش بيبعت أي حاجة لوحده، وبياناتك فاضلة على
        جهازك. اتأكدي إنك عايزة الشخص ده يشوف الأعراض والأدوية. (مش متجرب على موبايل حقيقي.)
      </p>
    </>
  );
}
