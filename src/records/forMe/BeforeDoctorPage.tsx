import type { ComponentChildren } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { Callout, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { ChoiceRow } from '../../kit/fields';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { GuideText } from '../../kit/guide/GuideText';
import { PageLink } from '../../kit/links';
import { LongTextField, TextField } from '../../kit/log/fields';
import { SentText } from '../../kit/log/SentText';
import { TakeBack } from '../../kit/log/TakeBack';
import { toggled } from '../../kit/log/TickList';
import { usePrintSheet } from '../../kit/log/usePrintSheet';
import { SharePdfButton } from '../../kit/SharePdfButton';
import { secondTapMs } from '../../kit/secondTap';
import { localDateKey } from '../../lib/dates';
import { whatsappUrl } from '../../lib/whatsapp';
import { copyText } from '../../services/phone/files';
import { useStore } from '../../services/stores/store';
import { useTyping } from '../../services/stores/typing';
import { plainText } from '../../services/text/textPipeline';
import { useEveryMinute } from '../../services/useEveryMinute';
import {
  type BeforeDoctorCard,
  beforeDoctorCard,
  beforeDoctorCardText,
  beforeDoctorQuestions,
  beforeDoctorSinceOptions,
  beforeDoctorTrendOptions,
  blankBeforeDoctorCard,
} from './beforeDoctor';

interface StepProps {
  card: BeforeDoctorCard;
  change: (change: Partial<BeforeDoctorCard>) => void;
}

const answers = (texts: readonly string[]) => texts.map((text) => [text, text] as const);

const WhoAndWhat = ({ card, change }: StepProps) => (
  <SectionCard title="هتروحي لمين؟ وإيه المشكلة؟">
    <TextField label="الدكتور أو التخصص" maxLength={60} value={card.who} onChange={(who) => change({ who })} />
    <LongTextField
      label="المشكلة"
      placeholder="المشكلة بكلامك"
      rows={3}
      maxLength={300}
      value={card.prob}
      onChange={(prob) => change({ prob, probOn: localDateKey() })}
    />
  </SectionCard>
);

const SinceWhen = ({ card, change }: StepProps) => (
  <SectionCard title="من إمتى وبتتطور إزاي؟">
    <p>
      <b>من إمتى؟</b>
    </p>
    <ChoiceRow
      label="من إمتى"
      value={card.since}
      options={answers(beforeDoctorSinceOptions)}
      onChange={(since) => change({ since, sinceOn: localDateKey() })}
    />
    <p>
      <b>بتتطور إزاي؟</b>
    </p>
    <ChoiceRow
      label="بتتطور"
      value={card.trend}
      options={answers(beforeDoctorTrendOptions)}
      onChange={(trend) => change({ trend })}
    />
  </SectionCard>
);

const Medicines = ({ card, change }: StepProps) => (
  <SectionCard title="أدوية وحساسية">
    <LongTextField
      label="الأدوية"
      placeholder="الأدوية اللي باخدها حاليًا (اكتبيها من علبتها)"
      rows={3}
      maxLength={300}
      value={card.meds}
      onChange={(meds) => change({ meds })}
    />
    <TextField
      label="حساسية"
      placeholder="حساسية من حاجة؟"
      maxLength={100}
      value={card.allergy}
      onChange={(allergy) => change({ allergy })}
    />
    <SourceLine>
      مفيش هنا اقتراح أدوية. اكتبي بس اللي بتاخديه فعلًا. <PageLink to="/my-files">ملفاتي الصحية</PageLink>
    </SourceLine>
  </SectionCard>
);

const Questions = ({ card, change }: StepProps) => (
  <SectionCard title="أسئلة للدكتور">
    <div class="dz-choice is-stack">
      {beforeDoctorQuestions.map((question) => (
        <button
          key={question}
          type="button"
          aria-pressed={card.qs.includes(question)}
          onClick={() => change({ qs: toggled(card.qs, question) })}
        >
          {question}
        </button>
      ))}
    </div>
    <TextField
      label="سؤال تاني"
      placeholder="سؤال تاني بتاعك"
      maxLength={150}
      value={card.extra}
      onChange={(extra) => change({ extra })}
    />
  </SectionCard>
);

function FinishedCard({ card }: StepProps) {
  const [status, setStatus] = useState('');
  // The card names the day: it may have stood open since yesterday.
  useEveryMinute();
  const text = () => beforeDoctorCardText(card);
  const shown = plainText(text());
  const print = usePrintSheet(() => <SentText>{shown}</SentText>);
  const copy = async () => setStatus((await copyText(shown)) ? 'اتنسخ.' : 'انسخي النص من الكارت بإيدك.');
  return (
    <SectionCard title="الكارت">
      <SentText>{shown}</SentText>
      <div class="dz-actions">
        <a class="dz-btn" href={whatsappUrl(shown)} target="_blank" rel="noopener noreferrer">
          ابعتي على واتساب
        </a>
        <button type="button" class="dz-btn is-quiet" onClick={copy}>
          انسخي
        </button>
        <SharePdfButton
          name="كارت-الدكتور"
          title="كارت زيارة الدكتور"
          text={text}
          onPrint={print}
          label="PDF أو طباعة"
        />
      </div>
      <p role="status">{status}</p>
      <SourceLine>زر واتساب بيفتح واتساب والنص جاهز، وانتي اللي بتختاري تبعتيه لمين. مفيش إرسال تلقائي.</SourceLine>
    </SectionCard>
  );
}

const steps: readonly ((props: StepProps) => ComponentChildren)[] = [
  WhoAndWhat,
  SinceWhen,
  Medicines,
  Questions,
  FinishedCard,
];

/** Five short steps to a card that can be read to the doctor. */
export function BeforeDoctorPage() {
  const [stored, update] = useStore(beforeDoctorCard);
  const [card, type] = useTyping(stored, update);
  const [at, setAt] = useState(0);
  /** The card before a new one was begun, until something is written on that. */
  const [before, setBefore] = useState<BeforeDoctorCard>();
  /** Allergies and medicines of the last visit stand in it: the next one may be somebody else's. */
  const [isOfLastVisit, setOfLastVisit] = useState(() => Object.values(stored).some(({ length }) => length > 0));
  const top = useRef<HTMLParagraphElement>(null);
  const isFirst = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step begins at its top
  useEffect(() => {
    if (!isFirst.current) top.current?.scrollIntoView({ block: 'nearest' });
    isFirst.current = false;
  }, [at]);
  const turned = useRef(Number.NEGATIVE_INFINITY);
  const next = ({ timeStamp }: Event) => {
    // A second tap of the same finger would skip a question that nobody saw. Whoever leafs through a full card taps slower.
    if (timeStamp - turned.current < secondTapMs / 2) return;
    turned.current = timeStamp;
    setAt(at + 1);
  };
  const Step = steps[at] ?? WhoAndWhat;
  const isLast = at === steps.length - 1;

  return (
    <GuidePageFrame
      title="قبل ما تروح للدكتور"
      intro="جاوبي على أسئلة سريعة والصفحة تبني لك كارت تقريه للدكتور أو تبعتيه. إنتي اللي بتكتبي المعلومات، والصفحة بتنظمها بس."
    >
      <p ref={top} aria-live="polite">
        الخطوة {at + 1} من {steps.length}
      </p>
      {before && (
        <TakeBack
          gone="الكارت القديم اتمسح."
          onClick={() => {
            type(() => before);
            setBefore(undefined);
            setAt(steps.length - 1);
          }}
        />
      )}
      <Step
        card={card}
        change={(change) => {
          setBefore(undefined);
          type((fresh) => ({ ...fresh, ...change }));
        }}
      />
      <div class="dz-actions">
        {at > 0 && (
          <button type="button" class="dz-btn is-quiet" onClick={() => setAt(at - 1)}>
            رجوع
          </button>
        )}
        {(isLast || (isOfLastVisit && at === 0)) && (
          <button
            type="button"
            class="dz-btn is-quiet"
            onClick={() => {
              setBefore(card);
              setOfLastVisit(false);
              type(() => blankBeforeDoctorCard);
              setAt(0);
            }}
          >
            ابدأي كارت جديد
          </button>
        )}
        {!isLast && (
          <button type="button" class="dz-btn" onClick={next}>
            التالي
          </button>
        )}
      </div>
      <Callout tone="warning" title="لو الحالة طارئة">
        <p>
          <GuideText>ما تكمليش الكارت: اتصلي بالإسعاف ١٢٣ أو روحي الطوارئ فورًا. </GuideText>
          <PageLink to="/emergency-numbers">أرقام الطوارئ</PageLink>
        </p>
      </Callout>
      <SourceLine>
        {deviceOnlyDataNote} الأسئلة المقترحة صياغة عامة مننا مش من مصدر طبي. وفيه كمان{' '}
        <PageLink to="/report">ملخص للدكتور</PageLink> بالأدوية والقراءات.
      </SourceLine>
    </GuidePageFrame>
  );
}
