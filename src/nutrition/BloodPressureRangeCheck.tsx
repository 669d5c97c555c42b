import { useState } from 'preact/hooks';
import { GuideLines } from '../kit/guide/GuideText';
import { WhenToSeek } from '../kit/guide/WhenToSeek';
import { GuideNewTabLink } from '../kit/links';
import { AmountField, ListField } from '../kit/log/fields';
import { lowPressureBelow } from '../lib/measured';
import { CalculatorFold } from './CalculatorFold';
import signs from './data/pressureSigns.built';
import { bloodPressureSourceUrl, hypertensionFactSheetUrl } from './data/sources';
import { Refusal } from './Refusal';
import { checkPressure, highPressureFrom, type MeasuredAt, type PressureCheck } from './sums/bloodPressure';

const refusals: Partial<Record<PressureCheck['state'], string>> = {
  impossible:
    'راجعي القراءة: الرقم العالي بيبقى بين ٥١ و٢٩٩، والواطي بين ٢١ و١٩٩. لو الجهاز كاتب كده فعلا ومعاه تعب، اتصلي بالإسعاف ١٢٣.',
  swapped: 'راجعي القراءة: الرقم العالي بيتكتب الأول، والواطي بعده.',
};

const places = { clinic: 'العيادة', home: 'البيت' };

/** In which range a blood pressure lies. It compares, and does not diagnose. */
export function BloodPressureRangeCheck() {
  const [high, setHigh] = useState('');
  const [low, setLow] = useState('');
  const [at, setAt] = useState<MeasuredAt>('clinic');
  const check = checkPressure(high, low, at);
  const limits = <bdi dir="ltr">{highPressureFrom[at].join('/')}</bdi>;
  const reading = 'systolic' in check && <bdi dir="ltr">{`${check.systolic}/${check.diastolic}`}</bdi>;

  return (
    <CalculatorFold name="ضغط الدم: قراءتك في أي نطاق؟">
      <p class="dz-wp">
        اكتبي القراءة زي ما الجهاز عرضها، واختاري قستيها فين. الحاسبة بتقارن بالحدود المنشورة، مش بتشخّص.
      </p>
      <div class="dz-times">
        <AmountField
          label="الرقم العالي (الانقباضي)"
          keys="numeric"
          placeholder="120"
          value={high}
          onChange={setHigh}
        />
        <AmountField label="الرقم الواطي (الانبساطي)" keys="numeric" placeholder="80" value={low} onChange={setLow} />
      </div>
      <ListField
        label="قستيها فين؟"
        value={at}
        options={[
          ['clinic', 'عيادة أو صيدلية'],
          ['home', 'البيت'],
        ]}
        onChange={(place) => setAt(place === 'home' ? 'home' : 'clinic')}
      />
      <Refusal>{refusals[check.state]}</Refusal>
      <div role="status">
        {reading && (
          <p class="dz-info is-lit">
            {check.state === 'high' ? (
              <>
                القراءة {reading} في نطاق الضغط العالي حسب حدود {places[at]} ({limits}).
              </>
            ) : (
              <>
                القراءة {reading} أقل من حد الضغط العالي ({limits} في {places[at]}).
              </>
            )}
          </p>
        )}
        {check.state === 'high' && <WhenToSeek advice={signs.high} />}
        {check.state === 'below' && check.systolic < lowPressureBelow && (
          <>
            <p>
              ده ضغط واطي. ناس كتير ضغطهم كده وهم كويسين، والمهم انتي حاسّة بإيه. لو بتاخدي دوا ضغط، كلمي الدكتور قبل
              الجرعة الجاية.
            </p>
            <WhenToSeek advice={signs.low} />
          </>
        )}
      </div>
      <div class="dz-small">
        <p>
          قراءة واحدة مش تشخيص. منظمة الصحة العالمية بتأكد الضغط العالي لما القراءة تفضل ١٤٠ على ٩٠ أو أكتر في يومين
          مختلفين. الحدود دي للكبار. ضغط الطفل بيتقارن بسنه وطوله عند الدكتور. القهوة والتوتر والمجهود بيرفعوا الرقم،
          فاقعدي مرتاحة كام دقيقة قبل القياس.
        </p>
        {check.state !== 'high' && <GuideLines>{signs.line}</GuideLines>}
        <p>
          المصدر: <GuideNewTabLink href={bloodPressureSourceUrl}>NHS</GuideNewTabLink> ·{' '}
          <GuideNewTabLink href={hypertensionFactSheetUrl}>WHO</GuideNewTabLink>
        </p>
      </div>
    </CalculatorFold>
  );
}
