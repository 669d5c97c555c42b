import { BulletList, Callout, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { GuidePageFrame, GuideSourcesLine } from '../../kit/guide/GuideFrame';
import { UrgentText } from '../../kit/guide/GuideText';
import { PageChips } from '../../kit/links';
import type { FieldTable, ValuesOf } from '../../kit/log/fieldTable';
import { ReadingsChart } from '../../kit/log/ReadingsChart';
import { RecordLog } from '../../kit/log/RecordLog';
import { localDateKey } from '../../lib/dates';
import { siteUrl } from '../../lib/sites';
import { useStore } from '../../services/stores/store';

import { type WeightTrendEntry, weightTrend } from './weightTrend';
import signs from './weightTrendSigns.built';

const between = (low: number, high: number, wrong: string) => (text: string) =>
  (Number(text) < low || Number(text) > high) && wrong;

const fields = {
  date: {
    kind: 'day',
    label: 'التاريخ',
    start: localDateKey,
    required: true,
    wrong: (date) => date > localDateKey() && 'اليوم ده لسه ما جاش.',
  },
  w: {
    kind: 'number',
    decimal: true,
    label: 'الوزن بالكيلو (اختياري)',
    wrong: between(2, 400, 'اكتبي الوزن بالكيلو، من ٢ إلى ٤٠٠.'),
  },
  waist: {
    kind: 'number',
    decimal: true,
    label: 'محيط الوسط بالسم (اختياري)',
    wrong: between(30, 250, 'اكتبي محيط الوسط بالسنتيمتر، من ٣٠ إلى ٢٥٠.'),
  },
} satisfies FieldTable;

const entryOf = ({ date, w, waist }: ValuesOf<typeof fields>): WeightTrendEntry => ({
  id: String(Date.now()),
  date,
  ...(w && { w: Number(w) }),
  ...(waist && { waist: Number(waist) }),
});

function Trend({ entries, of, label, unit }: TrendProps) {
  const points = entries.flatMap(({ date, [of]: v }) => (v === undefined ? [] : [{ date, v }]));
  const [first, last] = [points[0], points[points.length - 1]];
  return (
    <>
      <ReadingsChart pts={points} label={label} unit={unit} />
      {first && last && points.length > 1 && (
        <p class="dz-wp">
          من <bdi>{first.v}</bdi> لـ <bdi>{last.v}</bdi> {unit}.
        </p>
      )}
    </>
  );
}

interface TrendProps {
  /** By their day, the oldest first. */
  entries: readonly WeightTrendEntry[];
  of: 'w' | 'waist';
  label: string;
  unit: string;
}

const measuring = [
  'استخدمي مازورة قماش ما بتتمطش، على الجلد أو على هدوم خفيفة.',
  'لاقي آخر ضلع من تحت، وأعلى عضمة الحوض من الجنب. الوسط في النص بينهم.',
  'لفي المازورة مستوية حوالين جسمك، لازقة من غير ما تضغطي.',
  'اقفي مرتاحة ودراعاتك جنبك، واقري الرقم في آخر نفس طالع عادي.',
  'مرة واحدة كفاية، لأقرب مللي (٠٫١ سم).',
];

/** Weight and waist over the weeks, without classes and without aims. */
export function WeightTrendPage() {
  const [list, update] = useStore(weightTrend);
  const entries = [...list].sort((one, other) => one.date.localeCompare(other.date));
  return (
    <GuidePageFrame
      title="وزني بهدوء"
      intro="سجّلي وزنك ومحيط وسطك مرة في الأسبوع مثلًا، وشوفي الاتجاه على مدى الأسابيع. من غير تصنيف ومن غير أرقام مثالية."
    >
      <h2 class="dz-wh">تسجيل</h2>
      <RecordLog
        fields={fields}
        check={({ w, waist }) => (w || waist ? undefined : ['w', 'اكتبي الوزن أو محيط الوسط الأول.'])}
        entries={list}
        update={update}
        make={entryOf}
        newestLast
        most={20}
        title={list.length > 0 && 'قراءاتي'}
        row={({ date, w, waist }) => ({
          at: date,
          value: [w !== undefined && `${w} كجم`, waist !== undefined && `${waist} سم`]
            .filter(Boolean)
            .map((text, at) => (
              <span key={text}>
                {at > 0 && ' / '}
                {text}
              </span>
            )),
        })}
      >
        <SectionCard title="الاتجاه">
          <Trend entries={entries} of="w" label="الوزن" unit="كجم" />
          <Trend entries={entries} of="waist" label="محيط الوسط" unit="سم" />
          <SourceLine>
            مش بنقول إن الرقم ده كويس أو وحش ومش بنحط هدف. القراءة بتتغير ومحتاجة أسابيع عشان الاتجاه يبان. ده اختيار
            تصميم مننا مش دليل من مصدر.
          </SourceLine>
        </SectionCard>
        <SectionCard title="إزاي أقيس الوسط (من دليل WHO STEPS)">
          <BulletList items={measuring} />
        </SectionCard>
      </RecordLog>
      <Callout tone="note" title="لو الموضوع بيضايقك">
        لو متابعة الوزن بقت بتقلقك أو بتتعبك نفسيًا، أو لو الوزن بيتغير كتير من غير سبب واضح: كلّمي دكتور. الصفحة دي
        للمتابعة مش للتشخيص.
      </Callout>
      <UrgentText>{signs}</UrgentText>
      <PageChips
        pages={[
          ['/weight', 'الوزن ومؤشر كتلة الجسم'],
          ['/activity', 'النشاط البدني'],
        ]}
      />
      <SourceLine>{deviceOnlyDataNote}</SourceLine>
      <GuideSourcesLine
        items={[
          [
            // The page of the manuals: nobody could confirm the address of the file itself.
            siteUrl('who', 'teams/noncommunicable-diseases/surveillance/systems-tools/steps/manuals'),
            'منظمة الصحة العالمية: STEPS، قياس محيط الوسط (يناير ٢٠١٧)',
          ],
        ]}
      />
    </GuidePageFrame>
  );
}
