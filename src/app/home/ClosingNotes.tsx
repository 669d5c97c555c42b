import nutritionQuestions from '../../guides/women/nutritionQuestions.built';
import { Callout, PageEndNote, Paragraph, SectionCard } from '../../kit/blocks';
import { GuideBlocks } from '../../kit/guide/GuidePage';
import diseaseCount from './diseaseCount.built';

/** What the guide is not, where its texts come from, and what it holds. */
export function ClosingNotes() {
  return (
    <>
      <Callout title="قبل ما تبدأي" tone="warning">
        الموقع ده للتوعية فقط، وما بيغنيش عن الطبيب. لازم ترجعي لطبيبك المعالج قبل أي قرار علاجي، وفي الطوارئ اتصلي
        بالإسعاف ١٢٣.
      </Callout>
      <SectionCard heading="المصادر">
        <Paragraph>
          كل معلومة هنا معمولها رابط مصدر: منظمة الصحة العالمية، هيئة الرعاية الصحية المصرية، اليونيسف مصر (جدول
          التطعيمات المنسوب لوزارة الصحة والسكان)، والصليب الأحمر الدولي. وبعض الصفحات من مصادر خارجية موضحة على الصفحة
          نفسها (NHS وNCCIH وMedscape). مفيش صفحة اتراجعت طبيا لحد دلوقتي.
        </Paragraph>
      </SectionCard>
      <GuideBlocks blocks={nutritionQuestions.blocks} />
      <PageEndNote />
      <p class="dz-small">
        معلومات مبسطة بالعربي عن تطعيمات الأطفال ومواعيدها، و{diseaseCount} مرضا بأعراضها ورسوم توضيحية وفيديوهات رسمية
        وعلاجاتها، مقسمة للأطفال والشباب وكبار السن، وكل قسم فيه العيون والجلدية والباطنة والصدر والعظام والأنف والأذن
        والحنجرة، وقسم خاص بالنساء.
      </p>
    </>
  );
}
