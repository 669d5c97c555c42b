import { NumericField } from '../kit/fields';
import { GuideLines } from '../kit/guide/GuideText';
import { GuideNewTabLink } from '../kit/links';
import { DayField, TextField } from '../kit/log/fields';
import { PageTitle } from '../kit/PageTitle';
import { daysOf } from '../lib/counted';
import type { DateKey } from '../lib/dates';
import { longDate } from '../lib/dateText';
import { useKeptText } from '../services/stores/keptText';
import { useToday } from '../services/useEveryMinute';
import signs from './data/cycleSigns.built';
import { cycleSourceLink, ovulationStudyUrl } from './data/sources';
import { Refusal } from './Refusal';
import { type Cycle, cycleOf, isAnyLeftOut } from './sums/cycle';
import { WarningBox } from './WarningBox';
import '../kit/log/log.css';
import './band.css';

const Day = ({ children }: { children: string }) => <b>{longDate(children, { year: false })}</b>;

interface EstimateProps {
  length: number;
  dates: NonNullable<Cycle['dates']>;
  today: DateKey;
}

function Estimate({ length, dates, today }: EstimateProps) {
  const { next, ovulation, fertileFrom } = dates;
  return (
    <section class="dz-sec is-lit" role="status">
      <p class="dz-said">
        الدورة الجاية المتوقعة: <Day>{next}</Day> <small class="dz-small">(أول يوم + {length} يوم)</small>
      </p>
      {next < today && (
        <div class="dz-wp">
          <p>الميعاد ده عدى. لو الدورة لسه ما جتش وفيه احتمال حمل، اعملي اختبار حمل.</p>
          <GuideLines>{signs.late}</GuideLines>
        </div>
      )}
      <p class="dz-wp">
        التبويض غالبا بين: <Day>{ovulation[0]}</Day> و <Day>{ovulation[1]}</Day>
      </p>
      <p class="dz-wp">
        أعلى فرصة حمل: الأيام اللي حوالين التبويض. الحيوانات المنوية ممكن تعيش لحد ٧ أيام، فالفرصة ممكنة من حوالي{' '}
        <Day>{fertileFrom}</Day> لحد آخر أيام التبويض المتوقعة.
      </p>
      <p class="dz-small">
        القاعدة من NHS: عند أغلب الستات التبويض بيحصل قبل الدورة الجاية بـ ١٠ لـ ١٦ يوم، والحيوانات المنوية بتعيش لحد ٧
        أيام. الصفحة حسبت التواريخ من القاعدتين دول. المصدر:{' '}
        <GuideNewTabLink href={cycleSourceLink}>NHS, Periods and fertility in the menstrual cycle</GuideNewTabLink>
      </p>
    </section>
  );
}

/** The next period and the days around ovulation, as an estimate. Its three answers stay on the device. */
export function CycleCalculatorPage() {
  const [last, setLast] = useKeptText('kirot-cyc-last');
  const [typedLength, setTypedLength] = useKeptText('kirot-cyc-len', '28');
  const [past, setPast] = useKeptText('kirot-cyc-past');
  const { mean, spread, length, dates } = cycleOf(last, typedLength, past);
  const today = useToday();
  const isToCome = last > today;
  const estimate = isToCome ? undefined : dates;

  return (
    <div data-to-her>
      <PageTitle intimate>حاسبة الدورة والتبويض (تقدير)</PageTitle>
      <p class="dz-wp">
        اكتبي أول يوم في آخر دورة وطول دورتك. النتيجة تقدير، مش تشخيص ومش وسيلة منع حمل. بياناتك على جهازك بس.
      </p>
      <section class="dz-sec">
        <DayField label="أول يوم في آخر دورة" value={last} onChange={setLast} />
        <Refusal>{isToCome && 'اليوم ده لسه ما جاش. راجعي اليوم والشهر.'}</Refusal>
        <NumericField
          noLetters
          label="طول دورتك بالأيام (من أول يوم دورة لقبل أول يوم الدورة الجاية)"
          value={typedLength}
          onChange={setTypedLength}
        />
        <TextField
          label="أطوال دورات فاتت (اختياري، بفاصلة: ٢٧, ٢٩, ٢٨)"
          value={past}
          onChange={setPast}
          hint={
            mean !== null &&
            `المتوسط من الدورات اللي كتبتيها${isAnyLeftOut(past) ? ' (بين 15 و60 بس)' : ''}: ${mean} يوم (حسبته من أرقامك). الحسبة تحت بتستخدمه.`
          }
        />
      </section>
      {!estimate ? (
        <p class="dz-wp" role="status">
          اكتبي التاريخ وطول الدورة (بين ١٥ و٦٠) عشان يظهر التقدير. لو دورتك أقصر من كده، أو أطول بعد أول كام سنة من
          البلوغ، روحي للدكتورة الأسبوع ده.
        </p>
      ) : (
        <>
          <Estimate length={length} dates={estimate} today={today} />
          <section class="dz-sec">
            <p>
              <b>احتمال الحمل حسب القرب من يوم التبويض:</b>
            </p>
            <p>
              دراسة سنة ١٩٩٥ في <bdi>New England Journal of Medicine</bdi> تابعت ٢٢١ ست صحتهم كويسة وبيحاولوا يحملوا،
              وعرفت يوم التبويض من هرمونات البول. الحمل حصل بس لما العلاقة كانت في يوم التبويض أو في الـ ٥ أيام اللي
              قبله. الاحتمال كان ١٠ من كل ١٠٠ قبل التبويض بـ ٥ أيام، و٣٣ من كل ١٠٠ في اليوم نفسه. اليوم اللي في الصفحة
              تقدير من تواريخك، فالأرقام دي مش وعد. أرقام باقي الأيام ما قريناهاش، فمش مكتوبة هنا. المصدر:{' '}
              <GuideNewTabLink href={ovulationStudyUrl}>PubMed</GuideNewTabLink>
            </p>
          </section>
        </>
      )}
      <div role="status">
        {estimate && (length < 21 || length > 35) && (
          <WarningBox>
            NHS بتقول الدورات المنتظمة من ٢١ لـ٣٥ يوم طبيعية. طول دورتك ({length}) خارج المدى ده، فالتقدير أقل دقة. لو
            دوراتك دايما كده أو بتتغير، كلمي دكتورة.
          </WarningBox>
        )}
        {estimate && spread > 7 && (
          <WarningBox>
            دوراتك اللي كتبتيها بتفرق {daysOf(spread)} بين أقصر وأطول واحدة. الدورات غير المنتظمة بتقلل دقة التقدير ده
            (مفيش مصدر اتقرا بيحدد قد إيه). خدي المدى كله بحذر.
          </WarningBox>
        )}
      </div>
      <p class="dz-wp">من غير وسيلة منع، الحمل ممكن يحصل في أي يوم. {signs.unprotected}</p>
      <p class="dz-small">
        التقدير ده من التواريخ بس. مش بيحسب علامات الجسم، زي الإفرازات الشفافة اللي بتتمط قرب التبويض (NHS)، ولا اختبار
        التبويض. لو بتحاولي تحملي، اسألي الدكتورة من دلوقتي عن حمض الفوليك، وعن أي دوا بتاخديه كل يوم أو كل أسبوع. ولو
        مش عايزة حمل، اسأليها عن وسيلة تناسبك. الصفحة مفيهاش أسماء أدوية، والمحتوى مش مراجع من دكتور.
      </p>
    </div>
  );
}
