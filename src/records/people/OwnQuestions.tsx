import { NumericField } from '../../kit/fields';
import { PageLink } from '../../kit/links';
import { DayField, ListField, TextField } from '../../kit/log/fields';
import { type AdultPart, answer, Question, yesNoOf } from './adultPart';
import { RecordSection } from './RecordSection';

const regular = yesNoOf('منتظمة', 'مش منتظمة');

const pregnancy = [
  ['no', 'لا'],
  ['yes', 'حامل'],
  ['bf', 'مرضعة'],
] as const;

function ForMen(part: AdultPart) {
  return (
    <RecordSection title="خاص بالرجل (اختياري)">
      <Question {...part} name="ask" label="عندك استفسار صحي تحبي تتابعيه مع دكتور؟ (من غير تفاصيل)" />
      <p class="dz-wp">
        للأطفال: <PageLink to="/child-card">سجل صحة الطفل</PageLink>. معلومات صحة الرجل:{' '}
        <PageLink to="/hub/men">قسم صحة الرجال</PageLink>.
      </p>
    </RecordSection>
  );
}

function ForWomen(part: AdultPart) {
  return (
    <RecordSection title="خاص بالمرأة (اختياري)">
      <DayField label="تاريخ آخر دورة" {...answer(part, 'lmp')} />
      <Question {...part} name="regular" label="الدورة منتظمة؟" options={regular} />
      <ListField label="حامل أو مرضعة حاليا؟" options={pregnancy} empty="اختاري" {...answer(part, 'pregnant')} />
      <TextField label="عدد مرات الحمل والولادة (اكتبيهم زي ما تحبي)" {...answer(part, 'births')} />
      <TextField label="وسيلة تنظيم الأسرة (اختياري، بدون تقييم)" {...answer(part, 'fp')} />
      <DayField label="تاريخ آخر كشف نسا" {...answer(part, 'lastGyn')} />
      <DayField label="تاريخ آخر مسحة عنق الرحم" {...answer(part, 'lastPap')} />
      <DayField label="تاريخ آخر فحص ثدي" {...answer(part, 'lastBreast')} />
      <p class="dz-wp">
        <PageLink to="/women">قسم النساء</PageLink> · <PageLink to="/adult-vaccines">تطعيمات الكبار والحمل</PageLink>
      </p>
    </RecordSection>
  );
}

function ForGirls(part: AdultPart) {
  return (
    <RecordSection title="خاص بالفتاة (اختياري)">
      <NumericField label="سن بداية الدورة (تقريبي)" decimal {...answer(part, 'menarche')} />
      <Question {...part} name="regular" label="الدورة منتظمة؟" options={regular} />
      <Question {...part} name="ask" label="في حاجة تحبي تسألي عنها دكتورة؟" />
      <p class="dz-wp">
        <PageLink to="/adult-vaccines">التطعيمات</PageLink> · <PageLink to="/youth">قسم الشباب</PageLink>
      </p>
    </RecordSection>
  );
}

/** The questions that only a man, a woman or a girl is asked. */
export function OwnQuestions(part: AdultPart) {
  if (part.p.kind === 'man') return <ForMen {...part} />;
  return part.p.kind === 'woman' ? <ForWomen {...part} /> : <ForGirls {...part} />;
}
