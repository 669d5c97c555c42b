import { BulletList, Callout, Paragraph, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { PageChips } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { shortName } from '../../lib/appInfo';
import { counted } from '../../lib/counted';
import { addDays, weekStartKey } from '../../lib/dates';
import { useKeptText } from '../../services/stores/keptText';
import { storageGet } from '../../services/stores/storage';
import { useEveryMinute } from '../../services/useEveryMinute';
import { useDailyRecord, weeklyHabitSummary, weekRotationIndex } from '../habits/dailyRecord';

/** One a week, the same for everybody. */
const fridayQuestions = [
  'إيه أكتر لحظة ارتحتي فيها الأسبوع ده؟',
  'مين ساعدك الأسبوع ده، وإزاي تشكريه؟',
  'إيه الحاجة الصغيرة اللي تعمليها الأسبوع الجاي لنفسك؟',
  'إيه اللي قلقك الأسبوع ده، وإيه الخطوة الصغيرة اللي في إيدك؟',
];

/** A wish for the week after. Each week has its own, a plain text. */
const intentionKey = (week: string) => `kirot-friday-${week}` as const;

function Intention({ week }: { week: string }) {
  const [text, setText] = useKeptText(intentionKey(week));
  return (
    <textarea
      rows={3}
      maxLength={200}
      placeholder="حاجة صغيرة وواضحة"
      aria-label="نيتي للأسبوع الجاي"
      value={text}
      onInput={({ currentTarget }) => setText(currentTarget.value)}
    />
  );
}

/** Looks back over the week since Saturday. It can be opened on any day. */
export function FridayReviewPage() {
  useEveryMinute();
  const [record] = useDailyRecord();
  const { active, daysSoFar, wird, grat, calm, call, mins } = weeklyHabitSummary(record);
  const week = weekStartKey();
  const intended = storageGet(intentionKey(addDays(week, -7))).trim();
  return (
    <GuidePageFrame
      title={`جمعة ${shortName}`}
      intro="مراجعة هادية لأسبوعك (بيبدأ السبت)، وسؤال تفكري فيه، ونية صغيرة للأسبوع الجاي."
    >
      {new Date().getDay() !== 5 && (
        <Callout title="النهاردة مش الجمعة">تقدري تفتحيها أي يوم. هي بتحسب أسبوعك لحد دلوقتي.</Callout>
      )}
      <SectionCard title="أسبوعك لحد دلوقتي">
        <BulletList
          items={[
            `أيام عملتي فيها حاجة من «يومي»: ${active}\u00a0من\u00a0${daysSoFar}`,
            `مرات الأذكار (صباح ومساء): ${wird}`,
            `حاجات حمدت عليها: ${grat}`,
            `جلسات تهدئة: ${calm}`,
            `مكالمات صلة: ${call}`,
            `نشاط بدني مسجل: ${counted(mins, 'دقيقة', 'دقايق')}`,
          ]}
        />
      </SectionCard>
      {intended && (
        <SectionCard title="نيتك للأسبوع ده">
          <p class="dz-wp">
            <UserText>{intended}</UserText>
          </p>
        </SectionCard>
      )}
      <SectionCard title="سؤال الأسبوع">
        <p class="dz-wp">
          <b>{fridayQuestions[weekRotationIndex(fridayQuestions.length)]}</b>
        </p>
        <Paragraph>فكّري فيه دقيقة، من غير ما تكتبي لو مش عايزة.</Paragraph>
      </SectionCard>
      <SectionCard title="نيتي للأسبوع الجاي">
        <Intention key={week} week={week} />
      </SectionCard>
      <Callout title="ملحوظة">
        دي وقفة هادية مقترحة، مش علاج، ومفيش دراسة وراها. والصفحة مفيهاش أحكام الجمعة ولا فضلها، لأننا ما قريناش مصدر
        معتمد عنهم.
      </Callout>
      <PageChips
        pages={[
          ['/week-card', 'اعملي كارت لأسبوعك'],
          ['/challenge', 'تحدي ٧ أيام'],
          ['/yomi', 'يومي'],
        ]}
      />
      <SourceLine>{deviceOnlyDataNote}</SourceLine>
    </GuidePageFrame>
  );
}
