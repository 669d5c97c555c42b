import { useState } from 'preact/hooks';
import thin from '../guides/women/thinSigns.built';
import { BulletList, Callout, PageEndNote, SectionCard, SourceLine } from '../kit/blocks';
import { GuideText, UrgentText } from '../kit/guide/GuideText';
import { OutboundLink } from '../kit/links';
import { AmountField, ListField } from '../kit/log/fields';
import { PageTitle } from '../kit/PageTitle';
import { shortestAdult } from '../lib/measured';
import { numberIn } from '../lib/typedNumber';
import { calculatorIconArt } from '../reference/pageIcons';
import { readGender } from '../services/text/gender';
import { Band } from './Band';
import { bmiWhoSourceLink } from './data/sources';
import { Refusal } from './Refusal';
import { bmiStretches, placeOfBmi } from './sums/bands';
import { bodyMass, restingEnergy } from './sums/bodyEnergy';
import { isRefused } from './sums/typed';
import '../kit/log/log.css';

const activities = [
  ['1.2', 'قليل الحركة (١.٢)'],
  ['1.375', 'نشاط خفيف (١.٣٧٥)'],
  ['1.55', 'نشاط متوسط (١.٥٥)'],
  ['1.725', 'نشيط (١.٧٢٥)'],
  ['1.9', 'نشيط جدا (١.٩)'],
] as const;

const underAge =
  'للأقل من ١٨ سنة (أو لو ما دخلتيش العمر): ماتستخدميش تصنيفات الكبار. الأطفال والمراهقين بيتقيّموا بمنحنيات نمو WHO حسب العمر والنوع، اسألي الدكتور.';

/** Body mass index, and the calories of a day, from five answers that nothing keeps. */
export function BmiCaloriePage() {
  const [typed, setTyped] = useState({ age: '', height: '', weight: '', sex: readGender() || 'm', activity: '1.2' });
  const change = (name: keyof typeof typed) => (value: string) => setTyped((now) => ({ ...now, [name]: value }));

  const numbers = {
    age: numberIn(typed.age),
    height: numberIn(typed.height),
    weight: numberIn(typed.weight),
  };
  const refusal =
    (isRefused(typed.age, numbers.age, 1, 120) && 'العمر بالسنين، من ١ لـ ١٢٠.') ||
    (isRefused(typed.height, numbers.height, 50, 280) && 'الطول بالسنتيمتر، من ٥٠ لـ ٢٨٠. يعني ١٧٠ مش ١.٧٠.') ||
    (isRefused(typed.weight, numbers.weight, 5, 600) && 'الوزن بالكيلو، من ٥ لـ ٦٠٠.') ||
    (numbers.age >= 18 && numbers.height < shortestAdult && 'راجعي الطول والوزن: كل رقم في خانته.');
  const body = { ...numbers, sex: typed.sex };
  const mass = refusal ? null : bodyMass(body);
  const energy = refusal ? null : restingEnergy(body, Number(typed.activity));

  return (
    <>
      {calculatorIconArt}
      <Callout title="تقدير فقط" tone="warning">
        النتايج دي تقديرية للتوعية وليست نصيحة طبية. مش للأطفال والمراهقين تحت ١٨ سنة، ولا للحوامل والمرضعات، ولا لأصحاب
        الأمراض المزمنة: دول لازم دكتور أو أخصائي تغذية. ولو جالك اضطراب أكل قبل كده، عد السعرات ممكن يرجعه، فاسألي
        الدكتور الأول.
      </Callout>
      <section class="dz-sec">
        <p class="dz-over">حاسبة</p>
        <PageTitle>احسب كتلة الجسم (BMI) والسعرات</PageTitle>
        <div class="dz-times">
          <AmountField label="العمر (سنة)" value={typed.age} onChange={change('age')} />
          <AmountField label="الطول (سم)" value={typed.height} onChange={change('height')} />
          <AmountField label="الوزن (كجم)" value={typed.weight} onChange={change('weight')} />
        </div>
        <Refusal>{refusal}</Refusal>
        <ListField
          label="النوع"
          value={typed.sex}
          options={[
            ['m', 'ذكر'],
            ['f', 'أنثى'],
          ]}
          onChange={change('sex')}
        />
        <ListField label="النشاط" value={typed.activity} options={activities} onChange={change('activity')} />
      </section>
      <section class={`dz-sec${mass ? ' is-lit' : ''}`}>
        <p class="dz-over">النتيجة</p>
        <h2>كتلة الجسم (BMI)</h2>
        <div role="status">
          {mass ? (
            <>
              <p>
                <bdi>BMI</bdi> = {mass.value.toFixed(1)} كجم/م²
              </p>
              {mass.name ? (
                <>
                  <Band stretches={bmiStretches} at={placeOfBmi(mass.value)}>
                    {mass.value.toFixed(1)}
                  </Band>
                  <p class="dz-said">
                    التصنيف حسب WHO للكبار: <b>{mass.name}</b>
                  </p>
                  {mass.value < thin.below && <UrgentText>{thin.advice}</UrgentText>}
                </>
              ) : (
                <p>{underAge}</p>
              )}
            </>
          ) : (
            <p>ادخلي الطول والوزن.</p>
          )}
        </div>
        <BulletList
          items={[
            'المعادلة: الوزن (كجم) ÷ مربع الطول (متر)',
            'BMI مؤشر عام: مبيفرقش بين دهون وعضلات، فمش دقيق لكل الناس',
            'حدود WHO دي من جدول ١٩٩٨، واتعملت على ناس أصلهم أوروبي. وعند العرب احتمال السكر بيزيد من ٢٣ (NICE).',
          ]}
        />
        <SourceLine>
          <OutboundLink href={bmiWhoSourceLink}>WHO (٢٠٠٠): تصنيف الوزن حسب BMI للكبار</OutboundLink>
        </SourceLine>
      </section>
      <SectionCard label="النتيجة" heading="السعرات التقديرية يوميا">
        <div role="status">
          {energy ? (
            <ul class="dz-vals">
              <li>
                معدل الأيض أثناء الراحة (REE) ≈ <b>{energy.atRest} سعر/يوم</b>
              </li>
              <li>
                الاحتياج اليومي التقريبي مع النشاط ≈ <b>{energy.need} سعر/يوم</b>
              </li>
            </ul>
          ) : (
            <p>ادخلي العمر (١٨ فأكتر) والطول والوزن.</p>
          )}
        </div>
        <BulletList
          items={[
            'المعادلة: Mifflin-St Jeor: (١٠ × الوزن كجم) + (٦.٢٥ × الطول سم) - (٥ × العمر) + ٥ للرجال، أو - ١٦١ للسيدات',
            'بعدين الناتج بيتضرب في معامل النشاط (١.٢ إلى ١.٩)',
            'ده تقدير، والاحتياج الفعلي بيختلف من شخص لشخص. صفحة [احتياجك اليومي](/daily-needs) بتطلع رقم أعلى. «قليل الحركة» هنا يعني قاعد طول اليوم، وأقل نشاط هناك يوم عادي.',
            'مش لتحديد حمية علاجية: اسألي أخصائي تغذية',
          ]}
        />
        <SourceLine>
          <OutboundLink href="https://reference.medscape.com/calculator/846/mifflin-st-jeor-equation">
            <GuideText>مصدر غير WHO: Medscape (معادلة Mifflin-St Jeor ومعاملات النشاط)</GuideText>
          </OutboundLink>
        </SourceLine>
      </SectionCard>
      <PageEndNote />
    </>
  );
}
