import { useState } from 'preact/hooks';
import { GuideText, UrgentText } from '../../kit/guide/GuideText';
import { AmountField } from '../../kit/log/fields';
import { parseDecimalInput } from '../../lib/typedNumber';
import { myNumbers, myNumbersDefaults } from '../../records/forMe/myNumbers';
import { useStore } from '../../services/stores/store';
import { useRestingText } from '../../services/useRestingText';
import { adultBmi, adultBmiClasses } from './adultBmi';
import thin from './thinSigns.built';
import '../../kit/log/log.css';

const sources =
  'المصدر: تصنيف وزن البالغين بتاع WHO 1998، في تقرير [WHO Technical Report Series 894](https://iris.who.int/handle/10665/42330). وصفحة [WHO, Obesity and overweight](https://www.who.int/news-room/fact-sheets/detail/obesity-and-overweight) بتقول إن ٢٥ أو أكتر زيادة وزن، و٣٠ أو أكتر سمنة. و[WHO Europe](https://www.who.int/europe/news-room/fact-sheets/item/a-healthy-lifestyle---who-recommendations) بتنصح برقم بين ١٨.٥ و٢٥. في نفس التقرير جدول تاني بحدود مختلفة للشعوب الآسيوية، ومش معروض هنا.';

/** For adults: where a weight stands in the classes of the WHO, and which weight is normal for the height. */
export function AdultBmiCalculator() {
  // What she typed above, or on another day, is not asked again. These classes are none for a child.
  const [kept] = useStore(myNumbers);
  const { kg, cm } = parseDecimalInput(kept.age) < 18 ? myNumbersDefaults : kept;
  const [weight = kg, setWeight] = useState<string>();
  const [height = cm, setHeight] = useState<string>();
  // Once the fingers rest: the «6» of «65» would send everybody to the emergency room.
  const { bmi, healthy } = adultBmi(useRestingText(weight, 800), useRestingText(height, 800));
  return (
    <>
      <p class="dz-wp">
        اكتبي وزنك وطولك (للبالغين ١٨ سنة فأكتر). الرقم ده للفرز العام بس، مش تشخيص. للأطفال والمراهقين WHO بتستخدم جدول
        مختلف حسب السن، فمش بنحسبه هنا.
      </p>
      <div class="dz-pair">
        <AmountField label="الوزن (كجم): " value={weight} onChange={setWeight} />
        <AmountField label="الطول (سم): " value={height} onChange={setHeight} />
      </div>
      <div role="status">
        {healthy && (
          <div class="dz-card">
            {bmi && (
              <p class="dz-wp">
                <b>
                  مؤشر كتلة الجسم: <bdi dir="ltr">{bmi.value}</bdi> ({bmi.of.n}) حسب جدول <bdi dir="ltr">WHO</bdi>{' '}
                  للبالغين.
                </b>
              </p>
            )}
            {bmi && Number(bmi.value) < thin.below && <UrgentText>{thin.advice}</UrgentText>}
            <p>
              لطولك ده، الوزن اللي مؤشره بين ١٨.٥ و٢٤.٩ (الطبيعي حسب <bdi dir="ltr">WHO</bdi>) هو من {healthy[0]} لـ{' '}
              {healthy[1]} كجم. ده حساب حسابي من الجدول، مش هدف شخصي.
            </p>
          </div>
        )}
      </div>
      <table class="dz-rev">
        <thead>
          <tr>
            <th scope="col">
              مؤشر الكتلة <bdi dir="ltr">kg/m²</bdi>
            </th>
            <th scope="col">التصنيف</th>
          </tr>
        </thead>
        <tbody>
          {adultBmiClasses.map((row) => (
            <tr key={row.r} class={row === bmi?.of ? 'is-on' : undefined}>
              <td>{row.r}</td>
              <td>{row.n}</td>
            </tr>
          ))}
        </tbody>
      </table>
      <p class="dz-wp dz-small">
        <GuideText>{sources}</GuideText>
      </p>
      <p class="dz-wp">لو حامل أو مرضعة، اسألي دكتورك عن الوزن المناسب.</p>
      <p class="dz-wp">لو جالك اضطراب أكل قبل كده، سيبي الأرقام دي وابدأي بالدكتور.</p>
    </>
  );
}
