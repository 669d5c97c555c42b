import { useState } from 'preact/hooks';
import { ChoiceRow } from '../../kit/fields';
import { PageLink } from '../../kit/links';
import { useDraftText } from '../../services/stores/drafts';
import { MessageForm } from './MessageForm';
import { useTextAboutPage } from './pageReference';
import { useSender } from './useSender';

export const opinionKinds = ['رأي', 'سؤال', 'اقتراح', 'شكوى'] as const;

/** What somebody wants to say or ask. The owner may publish it with an answer, and without a name. */
export function OpinionWidget({ intimate }: { intimate: string }) {
  const [isOpen, setOpen] = useState(false);
  // It waits with the text: a question that is sent later is no opinion.
  const [chosen, setKind] = useDraftText('opinion kind');
  const [sent, setSent] = useState<string>('رأي');
  const kind = chosen || sent;
  const { text, page, type, keep } = useTextAboutPage('opinion', intimate);
  const { state, send, reset } = useSender('/api/opinion');
  const toggle = () => {
    setOpen(!isOpen);
    reset();
  };
  return (
    <div class="site-form">
      <button type="button" class="dz-chip" aria-expanded={isOpen} onClick={toggle}>
        ابعتلنا رأيك أو سؤالك
      </button>
      {isOpen && state === 'ok' && (
        <p role="status">
          وصلت رسالتك لصاحب التطبيق. شكرًا ليكي. لو سؤالك اتجاوب هتلاقي الرد في صفحة{' '}
          <PageLink to="/answers">أسئلة وردودها</PageLink> من غير اسم أو أي بيانات عنك.
        </p>
      )}
      {isOpen && state !== 'ok' && (
        <>
          <p>رسالتك عن إيه؟</p>
          <ChoiceRow
            label="رسالتك عن إيه؟"
            options={opinionKinds.map((name) => [name, name] as const)}
            value={kind}
            onChange={setKind}
          />
          <MessageForm
            label="اكتبي رسالتك"
            note='متكتبيش بيانات شخصية أو صحية خاصة بيكي. رسالتك بتوصل لصاحب التطبيق بس. لو سؤالك اتجاوب ممكن يظهر مع الرد في صفحة "أسئلة وردودها" بشكل مجهول تمامًا (من غير اسم أو رقم أو أي حاجة تدل عليكي).'
            button="إرسال"
            failure="الرسالة ماتبعتتش. جرّبي تاني بعد شوية."
            text={text}
            onText={type}
            state={state}
            onSend={async () => {
              if (await send({ kind, text, page })) {
                type('');
                setSent(kind);
                setKind('');
              } else keep('opinion kind');
            }}
          />
        </>
      )}
    </div>
  );
}
