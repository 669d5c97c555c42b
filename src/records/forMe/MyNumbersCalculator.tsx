import type { ComponentChildren } from 'preact';
import thin from '../../guides/women/thinSigns.built';
import { NumericField } from '../../kit/fields';
import { UrgentText } from '../../kit/guide/GuideText';
import { OutboundLink } from '../../kit/links';
import { ListField } from '../../kit/log/fields';
import { nhsConditionUrl, siteUrl, whoFactSheetUrl } from '../../lib/sites';
import { useStore } from '../../services/stores/store';
import { type MyNumbersInputs, myNumbers, resultsOf, withOwnSex } from './myNumbers';

const activityBandLabels = [
  ['light', 'نشاط خفيف (شغل قاعدي)'],
  ['moderate', 'نشاط متوسط (رياضة ساعة كل يوم)'],
  ['vigorous', 'نشاط شديد (شغل بدني)'],
] as const;

const sources = [
  [whoFactSheetUrl('obesity-and-overweight'), 'WHO لتصنيف الوزن'],
  [siteUrl('fao', '3/y5686e/y5686e07.htm'), 'FAO/WHO/UNU ٢٠٠٤ للسعرات'],
  [
    siteUrl('mayoClinic', 'healthy-lifestyle/nutrition-and-healthy-eating/in-depth/water/art-20044256'),
    'مايو كلينك للسوائل',
  ],
  [nhsConditionUrl('insomnia'), 'NHS للنوم'],
] as const;

function Tile({ title, value, line }: { title: string; value: ComponentChildren; line: string }) {
  return (
    <div class="dz-card">
      <small>{title}</small>
      <b class="dz-value">{value}</b>
      <small class="dz-nh">{line}</small>
    </div>
  );
}

const thousands = (value: number) => String(value).replace(/(\d)(?=(\d{3})+$)/g, '$1,');

const classLine = (name: string | undefined) =>
  name ? `${name} حسب جدول WHO` : 'أقل من ١٨ سنة ليهم منحنى النمو، مش جدول الكبار';

/** Weight, height and age typed once, and what they say about a day's needs. */
export function MyNumbersCalculator() {
  const [kept, update] = useStore(myNumbers);
  const inputs = withOwnSex(kept);
  const { bmi, energy, fluids } = resultsOf(inputs);
  const change = (name: keyof MyNumbersInputs) => (value: string) => {
    update((fresh) => ({ ...fresh, [name]: value }));
  };
  const numbers = [
    { name: 'kg', label: 'الوزن (كجم)', placeholder: '80', decimal: true },
    { name: 'cm', label: 'الطول (سم)', placeholder: '170', decimal: true },
    { name: 'age', label: 'السن', placeholder: '30', decimal: false },
  ] as const;

  return (
    <section class="dz-wg">
      <h2>أرقامك في مكان واحد</h2>
      <p class="dz-wp">
        اكتبي وزنك وطولك وسنك مرة واحدة. الأرقام بتتحفظ على جهازك بس، وبعدها تفتحي الصفحة تلاقيها زي ما هي.
      </p>
      <div class="dz-times">
        {numbers.map(({ name, ...field }) => (
          <NumericField key={name} {...field} value={inputs[name]} onChange={change(name)} />
        ))}
      </div>
      <ListField
        label="النوع"
        value={inputs.sex}
        options={[
          ['m', 'رجل'],
          ['f', 'ست'],
        ]}
        onChange={change('sex')}
      />
      <ListField label="النشاط في اليوم" value={inputs.band} options={activityBandLabels} onChange={change('band')} />
      <div class="dz-duo" role="status">
        <Tile
          title="مؤشر كتلة الجسم"
          value={bmi ? bmi.value.toFixed(1) : '—'}
          line={bmi ? classLine(bmi.name) : 'اكتبي الوزن والطول'}
        />
        <Tile
          title="السعرات في اليوم"
          value={energy ? <span class="dz-ltr">{energy.map(thousands).join(' – ')}</span> : '—'}
          line={energy ? 'سعرات تقديرية للثبات' : 'السعرات محتاجة وزن وسن ١٨+'}
        />
        <Tile
          title="السوائل في اليوم"
          value={fluids ? `${fluids.toFixed(1)} لتر` : '—'}
          line={fluids ? `منها حوالي ${(fluids * 0.8).toFixed(1)} لتر مشروبات` : 'اكتبي الوزن، والحسبة للكبار'}
        />
        <Tile title="النوم" value="٧ – ٩ ساعات" line="متوسط احتياج الكبار حسب NHS" />
      </div>
      <div role="status">{bmi?.name && bmi.value < thin.below && <UrgentText>{thin.advice}</UrgentText>}</div>
      <p class="dz-small">
        الأرقام دي تقديرات حسابية للبالغين الأصحاء (١٨ سنة فأكتر)، مش قياس لجسمك ولا هدف شخصي. الاحتياج بيزيد مع الحر
        والمجهود والحمل والرضاعة، وبيختلف مع أمراض القلب والكلى والسكر — اسألي دكتورك. المصادر:{' '}
        {sources.map(([url, label], at) => (
          <span key={url}>
            {at > 0 && '، '}
            <OutboundLink href={url}>{label}</OutboundLink>
          </span>
        ))}
        .
      </p>
    </section>
  );
}
