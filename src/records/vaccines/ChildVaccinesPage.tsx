import { TopicPhoto } from '../../catalogue/pictures/TopicPhoto';
import topicIllustrations from '../../catalogue/pictures/topics.pictures.json?files';
import quizCards from '../../guides/health/quizCards.built';
import { BulletList, Callout, PageEndNote, Paragraph, SectionCard } from '../../kit/blocks';
import { LinkRow, OutboundLink, PageLink } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { useActiveChild } from '../children';
import { routineVaccineDoses } from '../data/vaccineSchedule';
import { ChildCardPage } from '../people/ChildCardPage';
import pictures from '../records.pictures.json';
import afterBcg from './afterBcg.built';
import afterDose from './afterDose.built';
import { ChildVaccineTracker, nextDoseId } from './ChildVaccineTracker';
import { vaccineScheduleSources } from './scheduleSources';
import { VaccineScheduleSourceNote } from './VaccineScheduleSourceNote';
import { nextDose } from './vaccineDates';

/** The pictures of the doses from birth to 18 months. */
const vaccineAgeIconKeys: Readonly<Record<number, string>> = {
  1: 'v0',
  2: 'v0',
  3: 'v2',
  4: 'v4',
  5: 'v6',
  6: 'v9',
  7: 'v12',
  8: 'v18',
};

const ageIcon = (dose: number, age: string) => (
  <img
    src={topicIllustrations[vaccineAgeIconKeys[dose] ?? '']}
    alt={`أيقونة ${age}`}
    width={48}
    height={48}
    loading="lazy"
    decoding="async"
  />
);

const tracker = (
  <section class="dz-sec">
    <h2>جدول تطعيمات الطفل</h2>
    <ChildVaccineTracker bare icon={ageIcon} />
    <VaccineScheduleSourceNote />
  </section>
);

/** A child's vaccinations against the national schedule. */
export function ChildVaccinesPage() {
  const [child] = useActiveChild();
  const next = child && nextDose(child);
  return (
    <>
      <PageTitle>جدول التطعيمات</PageTitle>
      <TopicPhoto topic="vaccine" />
      {next && (
        <LinkRow
          to={`/vaccines?at=${nextDoseId}`}
          name={`${next.due < localDateKey() ? 'تطعيم فات ميعاده' : 'التطعيم الجاي'}: ${formatDate(next.due)}`}
          line={next.d.vaccines}
        />
      )}
      <section>
        <p class="dz-over">سجل الطفل</p>
        <h2 class="dz-wh">السجل الصحي وتتبع التطعيمات</h2>
        <ChildCardPage tracker={tracker} />
      </section>
      <p>
        <PageLink to="/bites" class="dz-back">
          لقاحات عضات الحيوانات ولدغات الثعبان والعقرب ←
        </PageLink>
      </p>
      <SectionCard label="الجدول الإجباري المجاني" heading>
        <Paragraph>جدول تطعيمات الأطفال من الولادة لحد ١٨ شهرا (المصدر مكتوب تحت).</Paragraph>
        {/* With a child the schedule stands above, with its dates. */}
        {!child && <BulletList items={routineVaccineDoses.map(({ age, vaccines }) => `${age}: ${vaccines}.`)} />}
        <Callout tone="note" title="قبل ما تعتمدي على الجدول">
          المصادر اللي اتقرت بتذكر كمان جرعات فيتامين أ وتطعيمات في سن المدرسة (مش داخلة في الجدول ده، وبتظهر في سجل
          الطفل بعد ما تكتبي تاريخ ميلاده)، وممكن المواعيد تتغير مع حملات الوزارة. اسألي وحدة الصحة القريبة منك عن
          الجرعات المتاحة لطفلك.
        </Callout>
      </SectionCard>
      <LinkRow
        to="/adult-vaccines"
        name="تطعيمات الكبار"
        line="الإنفلونزا والمكورات والحزام الناري وRSV وكوفيد، وتطعيمات الحمل"
        picture={pictures.shield}
      />
      <SectionCard label="نصايح عامة" heading>
        <BulletList
          items={[
            'التزمي بمواعيد الجرعات، ولو فاتتك جرعة كلمي وحدة الصحة عشان تعرفي تكملي إزاي.',
            `بلغي الدكتور بأي أعراض جانبية ظهرت بعد التطعيمات السابقة. ${afterDose}`,
            'عنده برد أو كحة خفيفة؟ التطعيم في ميعاده. حرارته عالية؟ اسألي وحدة الصحة عن يوم تاني.',
            afterBcg,
            'التطعيمات مش بتسبب توحد. الدراسة اللي قالت كده طلعت غلط.',
            'الأم أخدت حقن بيولوجية في الحمل، أو عندها فيروس نقص المناعة؟ كلمي الدكتور قبل أول تطعيم. تطعيم الدرن ونقط الشلل ممكن يتأجلوا.',
            'الطفل أو حد عايش معاه مناعته ضعيفة، من مرض أو دوا؟ قولي ده قبل أي تطعيم، لأن أنواع منه فيها ميكروب حي.',
            'التطعيمات الإجبارية مجانية في وحدات الصحة.',
          ]}
        />
      </SectionCard>
      <LinkRow {...quizCards.vaccines} />
      <SectionCard label="مصادر الجدول" heading>
        <Paragraph>
          <OutboundLink href={vaccineScheduleSources.eha}>
            هيئة الرعاية الصحية المصرية (مصري رسمي): تطعيمات الأطفال من اليوم الأول لـ ١٨ شهرا
          </OutboundLink>
        </Paragraph>
        <Paragraph>
          <OutboundLink href={vaccineScheduleSources.unicef}>
            اليونيسف مصر: الجدول الزمني لتطعيمات الطفولة (وزارة الصحة والسكان)
          </OutboundLink>
        </Paragraph>
        <Paragraph>
          <OutboundLink href={vaccineScheduleSources.emro}>
            منظمة الصحة العالمية: برنامج التحصين الموسع في مصر
          </OutboundLink>
        </Paragraph>
      </SectionCard>
      <PageEndNote />
    </>
  );
}
