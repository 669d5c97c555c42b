import { Check, X } from 'lucide-preact';
import { useState } from 'preact/hooks';
import { daysInARow } from '../../lib/counted';
import { localDateKey } from '../../lib/dates';
import { dailyQuestionIndex, dailyQuestionStore, withAnswer } from './dailyQuestion';
import { dailyHealthQuestions } from './data/dailyHealthQuestions';

export function QuestionOfTheDayCard() {
  // Kept here as well: the answer shows also where the device keeps nothing.
  const [state, setState] = useState(dailyQuestionStore.load);
  const question = dailyHealthQuestions[dailyQuestionIndex()];
  if (!question) return null;

  const { q, o, a, why } = question;
  const answered = state.last === localDateKey();
  const choose = (pick: number) => {
    const next = withAnswer(dailyQuestionStore.load(), pick);
    dailyQuestionStore.save(next);
    setState(next);
  };
  const markOf = (at: number) => {
    if (!answered) return undefined;
    return at === a ? 'is-right' : at === state.pick ? 'is-wrong' : undefined;
  };

  return (
    <section class="dz-sec">
      <p class="dz-row">
        <b class="dz-over">سؤال اليوم</b> {state.streak > 0 && <span class="dz-small">{daysInARow(state.streak)}</span>}
      </p>
      <h2 class="dz-question">{q}</h2>
      <div class="dz-choice is-stack">
        {o.map((answer, at) => (
          // The pressed one keeps the focus.
          <button
            key={answer}
            type="button"
            class={markOf(at)}
            aria-disabled={answered || undefined}
            onClick={() => answered || choose(at)}
          >
            {markOf(at) === 'is-right' && <Check aria-hidden="true" />}
            {markOf(at) === 'is-wrong' && <X aria-hidden="true" />}
            {answer}
          </button>
        ))}
      </div>
      <p role="status">
        {answered && (
          <>
            <b>{state.pick === a ? 'إجابة صح' : `الإجابة الصح: ${o[a]}.`}</b> {why}
          </>
        )}
      </p>
      {!answered && <p class="dz-small">اختاري إجابة تعرفي منها الصح والسبب، وهتتحسب في عدّاد الأيام المتتالية.</p>}
    </section>
  );
}
