import { OutboundLink } from '../../kit/links';
import { LongTextField } from '../../kit/log/fields';
import { toggled } from '../../kit/log/TickList';
import { whoFactSheetUrl } from '../../lib/sites';
import { familyHistoryFields, kinshipDegreeOptions, relativeOptions } from '../data/adultOptions';
import { type AdultPart, answer, Question } from './adultPart';
import { RecordSection } from './RecordSection';

type Relatives = 'famDx' | 'famBp' | 'famOtherRel';

function RelativeChips({ p, set, name, label }: AdultPart & { name: Relatives; label: string }) {
  return (
    <div class="dz-field">
      <span>{label}</span>
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere */}
      <div class="dz-strip is-soft" role="group" aria-label={label}>
        {relativeOptions.map((relative) => (
          <button
            key={relative}
            type="button"
            class="dz-chip"
            aria-pressed={p[name].includes(relative)}
            onClick={() => set((fresh) => ({ ...fresh, [name]: toggled(fresh[name], relative) }))}
          >
            {relative}
          </button>
        ))}
      </div>
    </div>
  );
}

/** Who in the family has what, as the doctor will ask. */
export function FamilyHistory(part: AdultPart) {
  const { p } = part;
  const known = familyHistoryFields.flatMap(([name, illness]) =>
    p[name].length > 0 ? [`${illness}: ${p[name].join('، ')}`] : [],
  );
  return (
    <RecordSection title="تاريخ العيلة المرضي (اختياري)" line={known.join('. ')}>
      <p class="dz-wp dz-small">
        حددي الأمراض اللي موجودة في العيلة ومين فيهم، عشان تفضل مسجلة عندك للمتابعة. ده تسجيل بس، مش تقييم ولا تشخيص.
      </p>
      {familyHistoryFields.map(([name, illness]) => (
        <RelativeChips key={name} {...part} name={name} label={`${illness}: مين في العيلة عنده؟`} />
      ))}
      <LongTextField label="مرض تاني في العيلة (اكتبيه)" rows={2} {...answer(part, 'famOther')} />
      {p.famOther.trim() && <RelativeChips {...part} name="famOtherRel" label="مين في العيلة عنده؟" />}
      <h3 class="dz-sh">الأب والأم أقارب؟</h3>
      <p class="dz-wp dz-small">
        توعية عامة من منظمة الصحة العالمية: قرابة الدم بين الأبوين بترفع احتمال بعض الأمراض الوراثية النادرة عند
        الأطفال. ده كلام عام للعلم بس، مش تقييم ليكي ولا لعيلتك.{' '}
        <OutboundLink href={whoFactSheetUrl('birth-defects')}>المصدر: WHO (اتقريت ١ ديسمبر ٢٠٢٦)</OutboundLink>
      </p>
      <Question {...part} unseen name="parentsRel" label="الأب والأم أقارب؟" />
      {p.parentsRel === 'yes' && (
        <Question
          {...part}
          name="parentsDeg"
          label="قرابة من أي درجة؟"
          options={kinshipDegreeOptions.map((degree) => [degree, degree] as const)}
        />
      )}
    </RecordSection>
  );
}
