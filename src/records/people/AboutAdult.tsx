import { ChoiceRow, NumericField } from '../../kit/fields';
import { TextField } from '../../kit/log/fields';
import { UserText } from '../../kit/UserText';
import { yearsOf } from '../../lib/counted';
import { localDateKey } from '../../lib/dates';
import { normalizeName } from '../../lib/searchText';
import { useAdultProfiles } from '../adults';
import { type AdultPart, answer, Question, yesNoOf } from './adultPart';
import { RecordSection } from './RecordSection';

const kinds = [
  ['man', 'رجل'],
  ['woman', 'امرأة'],
  ['girl', 'فتاة / مراهقة'],
] as const;

export function AboutAdult(part: AdultPart) {
  const { p, set } = part;
  const isFemale = p.kind !== 'man';
  const hasMarried = !['', 'single'].includes(p.marital);
  const [{ adults }] = useAdultProfiles();
  // Lists, doses and reminders know people by their name alone.
  const called = normalizeName(p.name);
  const hasNamesake = called && adults.some(({ id, name }) => id !== p.id && normalizeName(name) === called);
  return (
    <RecordSection
      title="أنا"
      open={!p.name && !p.age}
      line={
        (p.name || p.age) && (
          <>
            <UserText>{p.name}</UserText>
            {p.name && p.age && '، '}
            {p.age && yearsOf(p.age)}
          </>
        )
      }
    >
      <ChoiceRow label="أنا" options={kinds} value={p.kind} onChange={(kind) => set((fresh) => ({ ...fresh, kind }))} />
      <p class="dz-wp dz-small">النسخة بتتختار بإيدك. الفتاة تحت ١٨ سنة تقدر تختار نسخة المرأة لو ده الأنسب ليها.</p>
      <TextField label="الاسم" {...answer(part, 'name')} />
      <p class="dz-small" role="status">
        {hasNamesake && 'فيه ملف تاني بالاسم ده. ضيفي كلمة تفرق بينهم، زي السن.'}
      </p>
      <NumericField
        label="السن"
        decimal
        value={p.age}
        onChange={(age) => set((fresh) => ({ ...fresh, age, ageOn: age && localDateKey() }))}
      />
      <TextField label="محل الميلاد (اختياري)" {...answer(part, 'birthplace')} />
      <TextField label="الإقامة الحالية: المدينة أو المحافظة (اختياري)" {...answer(part, 'city')} />
      <Question
        {...part}
        name="marital"
        label="الحالة الاجتماعية؟"
        options={[
          ['married', 'متزوج/ة'],
          ['single', 'أعزب/عزباء'],
          ['widowed', 'أرمل/ة'],
          ['divorced', 'مطلق/ة'],
        ]}
      />
      {hasMarried && <Question {...part} name="hasKids" label="عندك أطفال؟" />}
      {hasMarried && p.hasKids === 'yes' && <NumericField label="عدد الأطفال" decimal {...answer(part, 'kids')} />}
      <NumericField label="الوزن (كجم)" decimal {...answer(part, 'weight')} />
      <NumericField label="الطول (سم)" decimal {...answer(part, 'height')} />
      <Question
        {...part}
        name="smoker"
        label={isFemale ? 'مدخنة؟' : 'مدخن؟'}
        options={isFemale ? yesNoOf('مدخنة', 'مش مدخنة') : yesNoOf('مدخن', 'مش مدخن')}
      />
    </RecordSection>
  );
}
