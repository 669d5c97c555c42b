import { useCallback, useEffect, useState } from 'preact/hooks';
import { Callout, SubHeading } from '../../kit/blocks';
import { GuideText } from '../../kit/guide/GuideText';
import { PageChips } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { keepUnsent, useDraftText } from '../../services/stores/drafts';
import { plainText } from '../../services/text/textPipeline';
import { PlainWords } from '../extra/PlainWords';
import {
  answeringOwner,
  callQuestionService,
  formatQuestionDate,
  questionStatusLabels,
  replyExpectationNote,
} from '../questionService';
import { type AskedQuestion, askTok, listQuestions, noteAnswersSeen } from './askedQuestions';
import '../site.css';

const refusals: Record<string, string> = {
  open: 'عندك سؤال مفتوح بالفعل. لما يترد عليه تقدري تبعتي تاني.',
  rate: 'بعتّي أسئلة كتير النهارده. جرّبي تاني بكرة.',
};
const notReached = 'مش قادر أوصل. اتأكدي من النت وجرّبي تاني.';
/** Without a place for the token no answer would find this device. */
const notKept = 'الجهاز مش بيحفظ حاجة دلوقتي، فالرد مش هيوصلك. فضي مساحة وجرّبي تاني.';
const notSent = 'السؤال ماتبعتش. اتأكدي من النت وجرّبي تاني.';
const notDeleted = 'السؤال ما اتمسحش. اتأكدي من النت وجرّبي تاني.';

const Failure = ({ children }: { children: string }) => (
  <p class="dz-status is-error" role="alert">
    {children}
  </p>
);

interface QuestionProps {
  question: AskedQuestion;
  onDelete: (question: AskedQuestion) => void;
  onRefresh: () => void;
}

function Question({ question, onDelete, onRefresh }: QuestionProps) {
  const { text, status, created_at, answer, answered_at } = question;
  const isAnswered = status === 'answered';
  return (
    <section class="dz-sec site-words" id={isAnswered ? undefined : 'asked'} tabIndex={-1}>
      <p class="dz-row">
        <b>سؤالك</b>{' '}
        <span class={`dz-status${isAnswered ? ' is-ok' : ''}`}>{questionStatusLabels[status] ?? status}</span>
      </p>
      <p class="dz-wp site-lines">
        <UserText>{text}</UserText>
      </p>
      <p class="dz-small">{formatQuestionDate(created_at)}</p>
      {isAnswered && (
        <div class="site-answer">
          <b>رد {answeringOwner}</b>
          <p class="dz-wp site-lines">
            <PlainWords>{answer}</PlainWords>
          </p>
          <p class="dz-small">{formatQuestionDate(answered_at)}</p>
        </div>
      )}
      {!isAnswered && (
        <p class="dz-wp">مستنية رد. لما يوصل هتلاقيه هنا، وهتلاقي علامة على كارت «ملاحظات واقتراحات» في الرئيسية.</p>
      )}
      <div class="dz-actions">
        {!isAnswered && (
          <button type="button" class="dz-btn is-quiet" onClick={onRefresh}>
            تحديث
          </button>
        )}
        <button type="button" class="dz-btn is-danger" onClick={() => onDelete(question)}>
          امسحي سؤالي
        </button>
      </div>
    </section>
  );
}

const HowItWorks = () => (
  <section class="dz-sec">
    <h2 class="dz-sh">إزاي بيشتغل؟</h2>
    <p class="dz-wp">
      سؤالك بيوصل لصفحة خاصة عند {answeringOwner}، وبيرد عليه بنفسه. مفيش أي رد آلي ومفيش دكاترة هنا. ردك بيظهر في
      الشاشة دي بس، ومحدش تاني بيشوفه، ومفيش أي بيانات عنك بتتبعت — لا اسم ولا رقم.
    </p>
    <p class="dz-wp">الرد بيظهر لما تفتحي التطبيق وتدخلي على الشاشة دي. مفيش إشعار فوري على الموبايل.</p>
    <p class="dz-wp">لو الموبايل ده بيمسكه حد غيرك، هيقدر يقرا هنا سؤالك والرد. امسحي السؤال بعد ما تقري الرد.</p>
    <PageChips pages={[['/privacy', 'الخصوصية وبياناتك']]} />
  </section>
);

interface QuestionFormProps {
  text: string;
  onText: (text: string) => void;
  onSend: () => Promise<void>;
  message: string;
}

function QuestionForm({ text, onText, onSend, message }: QuestionFormProps) {
  const [busy, setBusy] = useState(false);
  const [explained, setExplained] = useState(false);
  const send = async (event: Event) => {
    event.preventDefault();
    if (busy) return;
    setBusy(true);
    await onSend();
    setBusy(false);
  };
  return (
    <>
      <form class="dz-sec" onSubmit={send}>
        <label class="dz-field">
          <span>سؤالك</span>
          <textarea
            rows={4}
            maxLength={1000}
            readOnly={busy}
            value={text}
            onInput={(event) => onText(event.currentTarget.value)}
          />
        </label>
        <p class="dz-small">{`${text.length} من ١٠٠٠ حرف. متكتبيش رقم قومي ولا عنوان.`}</p>
        {message && <Failure>{message}</Failure>}
        <div class="dz-actions">
          <button type="submit" class="dz-btn" disabled={busy || text.trim().length < 3}>
            {busy ? 'جاري الإرسال...' : 'ابعتي السؤال'}
          </button>
          <button
            type="button"
            class="dz-btn is-quiet"
            aria-expanded={explained}
            onClick={() => setExplained(!explained)}
          >
            {explained ? 'اقفلي الشرح' : 'إيه ده؟'}
          </button>
        </div>
      </form>
      {explained && <HowItWorks />}
    </>
  );
}

/** Notes and suggestions about the app itself, and the answers that came to this device. */
export function ASK() {
  const [phase, setPhase] = useState<'load' | 'ok' | 'err'>('load');
  const [questions, setQuestions] = useState<readonly AskedQuestion[]>([]);
  const [text, setText] = useDraftText('question');
  const [message, setMessage] = useState('');
  /** The site has done what was asked, and its list has not shown it yet. */
  const [hasDone, setDone] = useState(false);
  const [said, say] = useState('');
  const token = askTok();

  const refresh = useCallback(async () => {
    const listed = token ? await listQuestions(token) : undefined;
    setPhase(listed ? 'ok' : 'err');
    if (!listed) return undefined;
    setQuestions(listed);
    setDone(false);
    noteAnswersSeen();
    return listed;
  }, [token]);
  useEffect(() => {
    void refresh();
  }, [refresh]);

  const refreshAnew = () => {
    setPhase('load');
    void refresh();
  };

  const send = async () => {
    setMessage('');
    say('');
    const reply = await callQuestionService(token, { action: 'send', text });
    if (reply?.ok === true) {
      setText('');
      setDone(true);
      say('سؤالك اتبعت.');
      await refresh();
      // The form has gone, and the focus with it.
      requestAnimationFrame(() => document.getElementById('asked')?.focus({ preventScroll: true }));
      return;
    }
    const error = String(reply?.error);
    // An earlier try may have arrived although its answer was lost.
    const listed = error === 'open' ? await refresh() : undefined;
    if (listed?.some((question) => question.text.trim() === text.trim())) {
      setText('');
      say('سؤالك اتبعت.');
      return;
    }
    keepUnsent('question');
    setMessage(refusals[error] ?? notSent);
  };

  const remove = async ({ id }: AskedQuestion) => {
    if (!confirm(plainText('تمسحي سؤالك ده؟ مش هتقدري ترجّعيه.'))) return;
    setMessage('');
    say('');
    const reply = await callQuestionService(token, { action: 'delete', id });
    if (reply?.ok === true) {
      setDone(true);
      say('سؤالك اتمسح.');
    }
    const listed = reply && (await refresh());
    if (!reply || listed?.some((question) => question.id === id)) alert(plainText(notDeleted));
  };

  const open = questions.find(({ status }) => status !== 'answered');
  const answered = questions.filter(({ status }) => status === 'answered');
  const draw = (question: AskedQuestion) => (
    <Question key={String(question.id)} question={question} onDelete={remove} onRefresh={refreshAnew} />
  );
  return (
    <>
      <PageTitle>ملاحظات واقتراحات</PageTitle>
      <p class="dz-wp">
        <GuideText>
          اكتبي هنا ملاحظة أو اقتراح عن التطبيق نفسه: حاجة ناقصة، خطأ في معلومة، أو صفحة مش واضحة. ده مش مكان سؤال صحي —
          للأسئلة الصحية ارجعي لدكتورك، ولو فيه خطر اتصلي بالإسعاف ١٢٣.
        </GuideText>
      </p>
      <Callout title="لو فيه خطر على حد، متستنيش رد" tone="warning">
        ألم في الصدر، ضيق نفس، إغماء، نزيف، تشنج، أو أي خطر على حد كبير أو طفل — اتصلي بالإسعاف ١٢٣ فورًا. الشاشة دي مش
        طوارئ.
      </Callout>
      <p class="dz-small">الرد مش فوري. {replyExpectationNote} إحنا مش بديل عن الدكتور، ومفيش هنا تشخيص ولا وصف دوا.</p>
      <p class={phase === 'err' && hasDone ? 'dz-status is-ok' : 'dz-unseen'} role="status">
        {said}
      </p>
      {phase === 'load' && (
        <p class="dz-status is-busy" role="status">
          بنحمّل...
        </p>
      )}
      {phase === 'err' && (
        <>
          <Failure>{token ? notReached : notKept}</Failure>
          <button type="button" class="dz-btn is-quiet" onClick={refreshAnew}>
            تحديث
          </button>
        </>
      )}
      {phase === 'ok' && (
        <>
          {open ? (
            <>
              {message && <Failure>{message}</Failure>}
              {draw(open)}
            </>
          ) : (
            <QuestionForm text={text} onText={setText} onSend={send} message={message} />
          )}
          {!open && answered.length > 0 && <SubHeading>ردود سابقة</SubHeading>}
          {answered.map(draw)}
        </>
      )}
    </>
  );
}
