import { useCallback, useEffect, useState } from 'preact/hooks';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { siteAddress } from '../../lib/settings';
import { siteJson } from '../../services/site';
import { isFields } from '../../services/stores/storage';
import { textOf } from '../../services/stores/storedJson';
import { PlainWords } from '../extra/PlainWords';
import { formatQuestionDate } from '../questionService';
import '../site.css';

interface PublishedAnswer {
  kind: string;
  text: string;
  answer: string;
  /** ISO 8601 */
  answered_at: string;
}

/** 'offline': no readable answer came. */
async function loadAnswers(): Promise<PublishedAnswer[] | 'offline'> {
  const { status, data } = await siteJson(`${siteAddress}/api/answers`);
  if (status === 0) return 'offline';
  const answers = isFields(data) && data.ok === true && Array.isArray(data.answers) ? data.answers : [];
  return answers.filter(isFields).map(({ kind, text, answer, answered_at }) => ({
    kind: textOf(kind),
    text: textOf(text).slice(0, 1000),
    answer: textOf(answer).slice(0, 1000),
    answered_at: textOf(answered_at),
  }));
}

function Answers({ answers, onRetry }: { answers: PublishedAnswer[] | 'offline' | undefined; onRetry: () => void }) {
  if (!answers) {
    return (
      <p class="dz-status is-busy" role="status">
        بنحمّل...
      </p>
    );
  }
  if (answers === 'offline') {
    return (
      <>
        <p class="dz-status is-error" role="alert">
          مقدرناش نجيب الأسئلة. اتأكدي من النت وجربي تاني.
        </p>
        <button type="button" class="dz-btn is-quiet" onClick={onRetry}>
          جربي تاني
        </button>
      </>
    );
  }
  if (answers.length === 0) {
    return <p class="dz-wp">لسه مفيش أسئلة مجاوبة. لما صاحب التطبيق يرد على سؤال هيظهر هنا.</p>;
  }
  return (
    <>
      {answers.map(({ kind, text, answer, answered_at }, at) => (
        <section key={at} class="dz-sec site-words">
          <p class="dz-over">{kind}</p>
          <p class="dz-wp site-lines">
            <b>
              <UserText>{text}</UserText>
            </b>
          </p>
          <p class="dz-wp site-lines site-answer" data-site>
            <PlainWords>{answer}</PlainWords>
          </p>
          <p class="dz-small">{formatQuestionDate(answered_at)}</p>
        </section>
      ))}
    </>
  );
}

/** What visitors asked, and what the owner answered to everybody. */
export function AnswersPage() {
  const [answers, setAnswers] = useState<PublishedAnswer[] | 'offline'>();
  const load = useCallback(() => {
    setAnswers(undefined);
    loadAnswers().then(setAnswers);
  }, []);
  useEffect(load, [load]);
  return (
    <>
      <PageTitle>أسئلة وردودها</PageTitle>
      <p class="dz-wp">
        أسئلة بعتها ناس من زرار "ابعتلنا رأيك أو سؤالك" وصاحب التطبيق جاوب عليها. كل حاجة هنا مجهولة تمامًا: مفيش اسم ولا
        رقم ولا أي بيانات عن اللي سأل.
      </p>
      <Answers answers={answers} onRetry={load} />
    </>
  );
}
