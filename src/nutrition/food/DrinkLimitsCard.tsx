import { Paragraph, SectionCard } from '../../kit/blocks';
import { counted } from '../../lib/counted';
import { childJuiceAges, type JuiceAge } from '../data/calculatorChoices';
import { type DrinkAmount, timesPerDayLimits } from '../sums/swaps';
import { ChoiceChips } from './ChoiceChips';
import { Measured } from './Measured';

export interface DrinkLimitsCardProps {
  amount: DrinkAmount;
  /** The source reports no sugar of a drink that can hardly be without. */
  hidesSugar: boolean;
  onJuiceAge: (age: JuiceAge) => void;
}

/** How many times a day a drink stays within the limits that have a number. */
export function DrinkLimitsCard({ amount, hidesSugar, onJuiceAge }: DrinkLimitsCardProps) {
  // The sugar that somebody stirs in is not all of it.
  const totals = hidesSugar ? { ...amount.totals, sug: 0 } : amount.totals;
  const { lines, least } = timesPerDayLimits({ ...amount, totals });
  // Only its caffeine has a number: «مرتين في اليوم» would recommend a cola.
  const isUnfit = amount.person === 'kid' && amount.drinkKind !== 'juice';
  const names = (times: number) => !isUnfit || times === 0;
  return (
    <SectionCard title="كام مرة في اليوم؟ (حسبة تعليمية)">
      {lines.map(({ text, times, source }) => (
        <p key={source}>
          <Measured>{text}</Measured>{' '}
          {names(times) && (
            <>
              → <b>{counted(times, 'مرة', 'مرات')}</b>{' '}
            </>
          )}
          <small class="dz-small">
            (المصدر: <bdi dir={source.includes('و') ? 'rtl' : 'ltr'}>{source}</bdi>)
          </small>
        </p>
      ))}
      {hidesSugar && (
        <Paragraph>سكر المشروب ده مش مكتوب في جدول USDA، فحد السكر مش محسوب هنا. ده مش معناه إنه من غير سكر.</Paragraph>
      )}
      {least === undefined && !hidesSugar && (
        <Paragraph>
          مفيش حد رقمي من مصدر رسمي نقدر نحسب بيه للاختيارات دي (مثلا كبار السن أو مشروب من غير كافيين وسكر). مش بنخمّن
          رقم.
        </Paragraph>
      )}
      {least !== undefined && names(least) && (
        <p>
          <b>
            أقل رقم من الحدود دي:{' '}
            {least === 0
              ? '0 (المقدار ده لوحده بيعدي حد من الحدود)'
              : `${counted(least, 'مرة', 'مرات')} في اليوم لنفس المقدار`}
            .
          </b>
        </p>
      )}
      <p class="dz-small">
        الحسبة بتاخد الحدود اللي مكتوبة تحت لكل حد لوحده (كافيين، سكر، عصير الأطفال)، ومش بتجمع المشروبات التانية في
        يومك. السكريات الكلية من USDA تقدير للسكر الحر اللي <bdi>WHO</bdi> بتتكلم عنه. ده تعليم عام مش نصيحة طبية. لو
        عندك مرض أو حمل اتبعي دكتورك.
      </p>
      {isUnfit && (
        <Paragraph>
          <bdi>AAP</bdi> بتنصح الأطفال بالمية واللبن، مش بمشروبات فيها سكر أو كافيين. مشروبات الطاقة مش للأطفال ولا
          المراهقين خالص. يعني الرقم اللي فوق مش معناه إن المشروب مناسب لطفل.
        </Paragraph>
      )}
      {amount.person === 'kid' && amount.drinkKind === 'juice' && (
        <>
          <p>
            <b>سن الطفل (للعصير)</b>
          </p>
          <ChoiceChips label="سن الطفل (للعصير)" items={childJuiceAges} v={amount.juiceAge} on={onJuiceAge} />
          <p class="dz-small">
            لو أقل من ١٢ شهر: <bdi>AAP</bdi> بتقول مفيش عصير بشكل روتيني. من ٤ لـ ٦ سنين الحد ٤ إلى ٦ أونصة، بنحسب بالـ
            ٤ (الأقل).
          </p>
        </>
      )}
    </SectionCard>
  );
}
