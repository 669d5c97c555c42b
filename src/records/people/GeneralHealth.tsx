import { NumericField } from '../../kit/fields';
import { DayField, ListField, LongTextField } from '../../kit/log/fields';
import { UserText } from '../../kit/UserText';
import { addDays, localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { pressureInFull, typedLower, typedUpper } from '../../lib/typedNumber';
import { useRestingText } from '../../services/useRestingText';
import { ReadingAdvice } from '../readings/NewReadingAdvice';
import { mayBePregnant } from '../readings/pregnancyAtHome';
import { type AdultPart, answer } from './adultPart';
import { RecordSection } from './RecordSection';

export function PastIllness(part: AdultPart) {
  return (
    <RecordSection title="أمراض سابقة">
      <LongTextField label="اتعبتي أو اتمرضتي بإيه قبل كده؟ (اكتبيها زي ما تحبي)" {...answer(part, 'pastIll')} />
    </RecordSection>
  );
}

export function GeneralHealth(part: AdultPart) {
  const { allergies } = part.p;
  return (
    <RecordSection
      title="معلومات عامة"
      line={
        allergies && (
          <>
            حساسية: <UserText>{allergies}</UserText>
          </>
        )
      }
    >
      <LongTextField label="حساسية (أدوية أو أطعمة)" rows={2} {...answer(part, 'allergies')} />
      <LongTextField label="عمليات سابقة" rows={2} {...answer(part, 'surgeries')} />
      <NumericField label="بتنامي كام ساعة تقريبا؟" decimal {...answer(part, 'sleep')} />
      <NumericField label="الرياضة كام مرة في الأسبوع؟" decimal {...answer(part, 'exercise')} />
      <DayField label="تاريخ آخر فحص دوري" {...answer(part, 'lastCheck')} />
    </RecordSection>
  );
}

const sugarTypes = [
  ['صايم', 'صايم'],
  ['عشوائي', 'عشوائي'],
] as const;

/** A number of today or yesterday that cannot wait says so, once the fingers rest. */
function MeasuredAdvice({ p, k, day, a, b = '' }: MeasuredAdviceProps) {
  const [upper = '', lower = ''] = useRestingText(`${a}/${b}`, 800).split('/');
  if (!(Number(upper) > 0) || day < addDays(localDateKey(), -1)) return null;
  const reading = { id: '', k, d: day, at: 0, a: Number(upper), ...(Number(lower) > 0 && { b: Number(lower) }) };
  return (
    <div role="status">
      <ReadingAdvice
        reading={k === 'sugar' ? { ...reading, tag: p.sugarType } : reading}
        pregnancy={mayBePregnant(p)}
      />
    </div>
  );
}

interface MeasuredAdviceProps extends Pick<AdultPart, 'p'> {
  k: 'bp' | 'sugar';
  day: string;
  a: string;
  b?: string;
}

/** Written down as measured. Only what cannot wait for the next visit is said beside it. */
export function LastMeasurements(part: AdultPart) {
  const { lastBp, bpSys, bpDia, lastSugar, sugarVal } = part.p;
  // Newer readings may stand further down on the card.
  const on = (day: string) => day && ` يوم ${formatDate(day)}`;
  const known = [
    bpSys && bpDia ? `الضغط ${pressureInFull(bpSys, bpDia).join(' على ')}${on(lastBp)}` : formatDate(lastBp),
    sugarVal && `السكر ${sugarVal}${on(lastSugar)}`,
  ].filter(Boolean);
  return (
    <RecordSection title="آخر قياسات" line={known.join('، ')}>
      <DayField label="تاريخ آخر قياس ضغط" {...answer(part, 'lastBp')} />
      {lastBp && (
        <>
          <NumericField
            label="الضغط: الرقم الكبير (الانقباضي)"
            decimal
            {...answer(part, 'bpSys')}
            read={typedUpper}
            onRest={answer(part, 'bpDia').onChange}
          />
          <NumericField label="الضغط: الرقم الصغير (الانبساطي)" decimal read={typedLower} {...answer(part, 'bpDia')} />
          <MeasuredAdvice p={part.p} k="bp" day={lastBp} a={bpSys} b={bpDia} />
        </>
      )}
      <DayField label="تاريخ آخر قياس سكر" {...answer(part, 'lastSugar')} />
      {lastSugar && (
        <>
          <NumericField label="قراءة السكر" decimal {...answer(part, 'sugarVal')} />
          <ListField label="القياس كان" options={sugarTypes} empty="اختاري" {...answer(part, 'sugarType')} />
          <MeasuredAdvice p={part.p} k="sugar" day={lastSugar} a={sugarVal} />
        </>
      )}
      <p class="dz-wp dz-small">بنسجل التاريخ والرقم زي ما اتقاس. التقييم لدكتورك.</p>
    </RecordSection>
  );
}
