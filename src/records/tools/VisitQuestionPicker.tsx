import { OutboundLink } from '../../kit/links';
import { siteUrl } from '../../lib/sites';
import { doctorVisitQuestions } from '../data/doctorVisitQuestions';

/** The notes with one more question at their end. */
export const withQuestion = (notes: string, question: string): string =>
  `${notes && `${notes.trimEnd()}\n`}- ${question}`;

interface VisitQuestionPickerProps {
  onAdd: (question: string) => void;
  /** What is noted already: a question in there needs no second tap. */
  noted: string;
}

export function VisitQuestionPicker({ onAdd, noted }: VisitQuestionPickerProps) {
  return (
    <details>
      <summary>أسئلة جاهزة تضيفيها بضغطة</summary>
      <p class="dz-small">
        اضغطي على السؤال يتضاف لقايمتك تحت. أسئلة عامة مقترحة من NHS، مش بتشخص ومش بتقول دوا. اكتبي أهم ٢ أو ٣ أسئلة،
        وهاتي معاكي الأدوية كلها (بالفيتامينات والمكملات)، واكتبي إيه اللي هيقوله الدكتور عشان ماتنسيش. لو مفهمتيش حاجة
        قولي: "ممكن تعيد تاني؟".
      </p>
      {doctorVisitQuestions.map(([title, questions]) => (
        <section key={title}>
          <b>{title}</b>
          <div class="dz-choice is-stack">
            {questions.map((question) => (
              <button
                key={question}
                type="button"
                disabled={noted.includes(`- ${question}`)}
                onClick={() => onAdd(question)}
              >
                {question}
              </button>
            ))}
          </div>
        </section>
      ))}
      <p class="dz-src">
        المصدر:{' '}
        <OutboundLink href={siteUrl('nhs', 'nhs-services/gps/what-to-ask-your-doctor/')}>
          NHS: What to ask your doctor or other healthcare professional
        </OutboundLink>
        . ترجمة وتبسيط بالمصري.
      </p>
    </details>
  );
}
