import { useState } from 'preact/hooks';
import { MessageForm } from './MessageForm';
import { useTextAboutPage } from './pageReference';
import { useSender } from './useSender';

/** Somebody found a mistake on the page that is open. */
export function ReportMistakeWidget({ intimate }: { intimate: string }) {
  const [isOpen, setOpen] = useState(false);
  const { text, page, type, keep } = useTextAboutPage('mistake', intimate);
  const { state, send, reset } = useSender('/api/report');
  const toggle = () => {
    setOpen(!isOpen);
    reset();
  };
  return (
    <div class="site-form">
      <button type="button" class="dz-chip" aria-expanded={isOpen} onClick={toggle}>
        بلّغي عن خطأ في الصفحة دي
      </button>
      {isOpen && state === 'ok' && (
        <p class="dz-status is-ok" role="status">
          وصلنا بلاغك، شكرًا. بنراجعه ونصلّح لو لزم.
        </p>
      )}
      {isOpen && state !== 'ok' && (
        <MessageForm
          label={
            <>
              إيه الخطأ اللي لقيتيه؟ (الصفحة بتتسجل لوحدها: <bdi dir="ltr">{page}</bdi>)
            </>
          }
          note="متكتبيش بيانات شخصية أو صحية خاصة بيكي. البلاغ بيوصل لصاحب الموقع بس."
          button="إرسال البلاغ"
          failure="مقدرناش نبعت البلاغ. جرّبي تاني بعد شوية."
          text={text}
          onText={type}
          state={state}
          onSend={async () => {
            if (await send({ text, page })) type('');
            else keep();
          }}
        />
      )}
    </div>
  );
}
