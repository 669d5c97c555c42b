import { useState } from 'preact/hooks';
import { GuideNewTabLink, LinkRow, PageLink } from '../kit/links';
import { AmountField, ListField } from '../kit/log/fields';
import { PageTitle } from '../kit/PageTitle';
import { spanOf } from '../lib/counted';
import { numberIn } from '../lib/typedNumber';
import { readGender } from '../services/text/gender';
import { BloodPressureRangeCheck } from './BloodPressureRangeCheck';
import { CalculatorFold } from './CalculatorFold';
import { DueDateCalculator } from './DueDateCalculator';
import { waterNeedSourceUrl } from './data/sources';
import { Refusal } from './Refusal';
import { isRefused } from './sums/typed';
import { waterNeed } from './sums/water';
import '../kit/log/log.css';

const cupLitres = 0.25;

function WaterNeed() {
  const [sex, setSex] = useState<string>(() => readGender() || 'm');
  const [weight, setWeight] = useState('');
  const kg = numberIn(weight);
  const refused = isRefused(weight, kg, 30, 600);
  const need = kg > 0 && !refused ? waterNeed(sex, kg) : null;
  return (
    <CalculatorFold name="احتياج الميه اليومي">
      <p class="dz-wp">
        تقدير عام للبالغين الأصحاء لكل سوائل اليوم، من الشرب ومن الأكل. الأرقام من توصية الأكاديميات الوطنية الأمريكية،
        زي ما مايو كلينك نشرتها.
      </p>
      <div class="dz-times">
        <AmountField label="الوزن (كجم)" placeholder="70" value={weight} onChange={setWeight} />
        <ListField
          label="النوع"
          value={sex}
          options={[
            ['m', 'رجل'],
            ['f', 'ست'],
          ]}
          onChange={setSex}
        />
      </div>
      <Refusal>
        {refused &&
          (kg < 30 ? 'الحسبة دي للكبار، مش للأطفال. والرضيع أقل من ٦ شهور لبن بس.' : 'اكتبي الوزن بالكيلو، زي ٧٠.')}
      </Refusal>
      <div role="status">
        {need && (
          <p class="dz-info is-lit">
            حوالي {need.total.toFixed(1)} لتر سوائل في اليوم (منها تقريبا {need.drinks.toFixed(1)} لتر مشروبات، يعني{' '}
            {spanOf(Math.round(need.drinks / cupLitres), 'كوباية', 'أكواب')} مية وشاي ولبن وعصير).
          </p>
        )}
      </div>
      <p class="dz-small">
        الاحتياج بيزيد مع الحر والمجهود والحمل والرضاعة. ومع أمراض القلب والكلى بيختلف، فاسألي الدكتور عن الكمية اللي
        تناسبك. المصدر:{' '}
        <GuideNewTabLink href={waterNeedSourceUrl}>مايو كلينك / الأكاديميات الوطنية الأمريكية</GuideNewTabLink>
      </p>
    </CalculatorFold>
  );
}

const others = [
  ['/weight', 'أرقامك: الوزن والBMI والسعرات والنوم', 'اكتبي وزنك وطولك وسنك مرة واحدة وتشوفي الأربعة أرقام'],
  ['/daily-needs', 'احتياجك اليومي من السعرات', 'معادلات FAO/WHO/UNU ومعامل النشاط'],
  ['/meal-calc', 'حاسبة السعرات والوجبات', 'سعرات وبروتين وكربوهيدرات من USDA'],
  ['/cycle-calc', 'الدورة والتبويض', 'الدورة الجاية وأيام التبويض المتوقعة (تقدير)'],
  ['/child-growth', 'نمو الطفل', 'الطول والوزن على منحنيات WHO حسب السن'],
  ['/pregnancy-follow', 'متابعة الحمل', 'مواعيد التواصل حسب توصية WHO'],
] as const;

/** Three small calculators that keep nothing, and the way to the larger ones. */
export function CalculatorsPage() {
  return (
    <>
      <PageTitle>الحاسبات</PageTitle>
      <BloodPressureRangeCheck />
      <DueDateCalculator />
      <WaterNeed />
      <h2 class="dz-wh">حاسبات تانية</h2>
      {others.map(([to, name, line]) => (
        <LinkRow key={to} to={to} name={name} line={line} />
      ))}
      <PageLink to="/hub/calc" class="dz-back">
        باقي الحاسبات (كتلة الجسم والسعرات){'\u00a0'}←
      </PageLink>
    </>
  );
}
