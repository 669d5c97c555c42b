import { useState } from 'preact/hooks';
import { GuideText } from '../../kit/guide/GuideText';
import { PageLink } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import type { BackTarget } from '../../services/route';
import type { QuizQuestion, QuizRecord } from './quizCatalogue';
import '../../kit/guide/guide.css';

const questionId = (at: number) => `question-${at}`;

/** The right answer stands first, then second, third, last, and first again: on every visit alike. */
function answersOf({ ok, bad }: QuizQuestion, at: number): string[] {
  const place = at % (bad.length + 1);
  return [...bad.slice(0, place), ok, ...bad.slice(place)];
}

interface QuestionProps {
  question: QuizQuestion;
  at: number;
  answers: readonly string[];
  chosen: string | undefined;
  onChoose: (answer: string) => void;
}

function Question({ question, at, answers, chosen, onChoose }: QuestionProps) {
  const { q, ok, why } = question;
  const markOf = (answer: string) => {
    if (chosen === undefined) return undefined;
    if (answer === ok) return 'right';
    return answer === chosen ? 'wrong' : undefined;
  };
  return (
    <section class="dz-card">
      <h2 id={questionId(at)} tabIndex={-1}>
        {at + 1}. {q}
      </h2>
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere */}
      <div
        class={`dz-choice is-stack${chosen === undefined ? '' : ' is-answered'}`}
        role="group"
        aria-labelledby={questionId(at)}
      >
        {answers.map((answer) => (
          <button
            key={answer}
            type="button"
            aria-disabled={chosen !== undefined}
            data-mark={markOf(answer)}
            onClick={() => chosen === undefined && onChoose(answer)}
          >
            {answer}
          </button>
        ))}
      </div>
      <p role="status">
        {chosen !== undefined && (
          <>
            <b>{chosen === ok ? 'صح.' : 'مش دي.'}</b> <GuideText>{why}</GuideText>
          </>
        )}
      </p>
    </section>
  );
}

/** Questions on what a page says. The reason comes at once, and nothing is kept. */
export function QuizPage({ data: { title, intimate, src, qs }, source }: { data: QuizRecord; source: BackTarget }) {
  const [chosen, setChosen] = useState<Readonly<Record<number, string>>>({});
  const right = qs.filter(({ ok }, at) => chosen[at] === ok).length;
  const startAnew = () => {
    setChosen({});
    // The button below the last question goes away, and the first one is far up.
    document.getElementById(questionId(0))?.focus();
  };
  const isComplete = qs.every((_, at) => chosen[at] !== undefined);
  return (
    <div class="dz-wg dz-read">
      <PageTitle intimate={intimate}>{title}</PageTitle>
      <p class="dz-wp">
        كل الأسئلة من معلومات مكتوبة في صفحة <PageLink to={source.to}>{source.label}</PageLink>. اختاري إجابة وهتشوفي
        التصحيح فورًا.
      </p>
      {qs.map((question, at) => (
        <Question
          key={question.q}
          question={question}
          at={at}
          answers={answersOf(question, at)}
          chosen={chosen[at]}
          onChoose={(answer) => setChosen((before) => ({ ...before, [at]: answer }))}
        />
      ))}
      <p role="status">
        {isComplete && (
          <b>
            النتيجة: {right} من {qs.length}.
          </b>
        )}
      </p>
      {isComplete && (
        <button type="button" class="dz-btn" onClick={startAnew}>
          جربي تاني
        </button>
      )}
      <p class="dz-small">المصدر: {src}. الاختبار للتوعية ومش بديل عن الدكتور.</p>
    </div>
  );
}
