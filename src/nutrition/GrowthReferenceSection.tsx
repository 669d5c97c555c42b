import { GuideText } from '../kit/guide/GuideText';
import { OutboundLink } from '../kit/links';
import { yearsAndMonthsOf } from '../lib/counted';
import { type GrowthSex, growthReferenceUrl } from './data/growthTables';
import { GrowthReferenceChart } from './GrowthChart';
import { ZScore } from './GrowthPointCard';
import { referenceZScore, zToPercentile } from './sums/growth';
import {
  amongChildren,
  type GrowthPoint,
  growthReferenceIndicators,
  newestOf,
  type ReferenceIndicator,
} from './sums/growthPoints';

interface Measured {
  sex: GrowthSex;
  /** From five years on. */
  points: readonly GrowthPoint[];
}

/** What an indicator can say of these points. */
export const pointsOf = ({ from, to, measured }: ReferenceIndicator, points: readonly GrowthPoint[]) =>
  points.flatMap((point) => {
    const v = measured(point);
    return v !== undefined && point.m >= from && point.m <= to ? [{ m: point.m, v, typed: point.typed }] : [];
  });

function Indicator({ sex, indicator, points }: Measured & { indicator: ReferenceIndicator }) {
  const { key, title, unit, from, to } = indicator;
  const own = pointsOf(indicator, points);
  const newest = newestOf(own);
  return (
    <section class="dz-card">
      <h3>
        <GuideText>{title}</GuideText>
      </h3>
      <GrowthReferenceChart sex={sex} indicator={indicator} points={own} />
      <p class="dz-small">
        <GuideText>{'الخطوط: ٣ و١٥ و٥٠ (الأخضر) و٨٥ و٩٧ — محسوبة من جداول LMS الرسمية.'}</GuideText>
      </p>
      <div aria-live="polite">
        {own.length === 0 && (
          <p>
            مفيش قياس في المدى ده ({Math.round(from / 12)}–{Math.round(to / 12)} سنة).
          </p>
        )}
        {own.map((point, at) => {
          const { m, v } = point;
          const z = referenceZScore(sex, key, m, v);
          const percentile = zToPercentile(z);
          return (
            <div key={at}>
              <p>
                سن {yearsAndMonthsOf(m)}: {v} {unit} — النسبة المئوية ≈ {percentile}% · <ZScore z={z} />
              </p>
              {point === newest && <p>{amongChildren(sex, key, percentile)}</p>}
            </div>
          );
        })}
      </div>
    </section>
  );
}

export function GrowthReferenceSection({ sex, points }: Measured) {
  return (
    <section class="dz-older">
      <h2 class="dz-sh">من ٥ لـ١٩ سنة (WHO ٢٠٠٧)</h2>
      <p class="dz-wp">
        <GuideText>
          {
            'القياسات اللي عمرها فوق ٥ سنين بتتقارن بمرجع منظمة الصحة العالمية للأطفال والمراهقين من ٥ لـ١٩ سنة (WHO Growth Reference ٢٠٠٧): الطول/عمر، و BMI/عمر، والوزن/عمر لحد ١٠ سنين بس (المنظمة مش بتنشر وزن/عمر بعد كده، وبتستخدم BMI/عمر بدله). ده مش تشخيص.'
          }
        </GuideText>
      </p>
      {growthReferenceIndicators.map((indicator) => (
        <Indicator key={indicator.key} sex={sex} indicator={indicator} points={points} />
      ))}
      <p class="dz-src">
        <GuideText>
          {
            'الجداول: WHO Growth Reference ٢٠٠٧ (٥–١٩ سنة) — height-for-age و BMI-for-age و weight-for-age (٥–١٠ سنين). الملفات الرسمية (expanded z-score tables) اتنزّلت واتقرت يوم ٥ ديسمبر ٢٠٢٦، والنسبة المئوية و z محسوبين من نفس جداول LMS. '
          }
        </GuideText>{' '}
        <OutboundLink href={growthReferenceUrl}>المصدر</OutboundLink>.
      </p>
      <p class="dz-small">
        النسبة المئوية معناها مكان القياس وسط أطفال نفس السن والنوع في المرجع، مش حكم على الصحة. لو القياس تحت خط ٣ أو
        فوق خط ٩٧ أو بيتغير بسرعة، اعرضيه على دكتور الأطفال.
      </p>
    </section>
  );
}
