import { useMemo, useState } from 'preact/hooks';
import { Paragraph, SectionCard } from '../../kit/blocks';
import { DictationButton } from '../../kit/DictationButton';
import { AmountField } from '../../kit/log/fields';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { counted } from '../../lib/counted';
import { toArabicDigits } from '../../lib/digits';
import { amountOf, numberIn } from '../../lib/typedNumber';
import { useRestingText } from '../../services/useRestingText';
import { recipeLine } from '../sums/dishes';
import { foodLabel } from '../sums/everydayFoods';
import { type MatchedMealItem, matchMealItems } from '../sums/matchMeal';
import { parseNutrients } from '../sums/nutrients';
import { weighMeal } from '../sums/weighMeal';
import { energyOf, MealNutrients } from './MealNutrients';
import { useFoodTable } from './useFoodTable';
import '../../kit/log/log.css';
import './nutrition.css';

const example = 'انا اكلت طبق رز متوسط مع ورك فرخه مسلوق';

/** What the weight box counts as: its leading number, or the weight that the words gave. */
function weightInUse(item: MatchedMealItem, edited = ''): number {
  const typed = numberIn(edited, amountOf);
  return Number.isFinite(typed) && typed >= 0 ? typed : item.grams;
}

function weightNote({ gramsFrom, portionLabel = '' }: MatchedMealItem, edited = '') {
  return `${gramsFrom === 'typed' ? 'الوزن اللي كتبتيه.' : portionLabel}${edited ? ' (معدّل منك)' : ''}`;
}

interface ItemCardProps {
  item: MatchedMealItem;
  edited: string | undefined;
  onWeigh: (text: string) => void;
}

function ItemCard({ item, edited, onWeigh }: ItemCardProps) {
  const { row, err, unknown } = item;
  const name = (
    <h2>
      <UserText>{item.text}</UserText>
    </h2>
  );
  if (!row) {
    return (
      <section class="dz-card is-gold">
        {name}
        <p>{err} — مش متحسب، ومش متخمن.</p>
      </section>
    );
  }
  return (
    <section class="dz-card dz-weigh">
      {name}
      <p class="dz-sub">
        {foodLabel(row)}{' '}
        {!row.recipe && (
          <small class="dz-nh">
            <bdi lang="en" dir="ltr">
              ({row.name})
            </bdi>
          </small>
        )}
      </p>
      {row.recipe && <p class="dz-small">{recipeLine(row.recipe)}</p>}
      <AmountField label="الوزن (جم): " value={edited ?? String(Math.round(item.grams))} onChange={onWeigh} />
      <p class="dz-small">{weightNote(item, edited)}</p>
      {unknown.length > 0 && (
        <p class="dz-small dz-unread">
          كلمات ما فهمناهاش وما دخلتش في الحساب: <UserText>{unknown.join('، ')}</UserText>
        </p>
      )}
    </section>
  );
}

export interface MealTextPageProps {
  initial?: string;
  /** Inside the meal calculator, whose search box holds the meal. */
  embedded?: boolean;
}

/** A whole meal in everyday words: each food with its weight, and what all of it holds. */
export function MealTextPage({ initial = '', embedded = false }: MealTextPageProps) {
  // Until somebody types, the button reckons the example that the box shows.
  const [typed, setTyped] = useState<string>();
  const [isCalculated, setCalculated] = useState(false);
  const resting = useRestingText(initial);
  const text = embedded ? resting : (typed ?? example);
  const [edits, setEdits] = useState<{ text: string; weights: Record<number, string> }>({ text, weights: {} });
  // Also those of a text that comes back: a letter more and one less.
  if (edits.text !== text) setEdits({ text, weights: {} });
  const { weights } = edits;
  const { foods, failed } = useFoodTable();
  const isShown = (embedded || isCalculated) && (foods !== undefined || failed === true);
  const items = useMemo(() => {
    if (!isShown) return [];
    return foods ? weighMeal(text, foods) : matchMealItems(text, []);
  }, [isShown, text, foods]);
  const matched = useMemo(
    () => items.flatMap((item, at) => (item.row ? [{ item, at, vector: parseNutrients(item.row) }] : [])),
    [items],
  );
  const unmatched = items.length - matched.length;
  const weighed = matched.map(({ item, at, vector }) => ({
    text: item.text,
    grams: weightInUse(item, weights[at]),
    vector,
  }));

  // Three calories of chilli are no plate of something unknown with chilli.
  const missing =
    unmatched > 0 ? `، وبرة الحسبة ${toArabicDigits(counted(unmatched, 'صنف', 'أصناف'))} مش في الجدول` : '';
  const answer =
    (!embedded && !isCalculated && 'النتيجة بتظهر بعد ما تضغطي «احسبي».') ||
    (isShown && items.length === 0 && 'مش لاقي اسم أكل في الكلام ده. اكتبي اسم الأكلة، مثلا «طبق رز».') ||
    (matched.length > 0 && `في الأكل ده ${toArabicDigits(energyOf(weighed))} سعر${missing}. التفاصيل تحت.`);

  const write = (next: string) => {
    setTyped(next);
    setCalculated(false);
  };
  return (
    <>
      {embedded ? (
        <p>
          <b>فهمنا إنك كتبتي أكتر من صنف، فحسبناهم كل واحد لوحده:</b>
        </p>
      ) : (
        <>
          <PageTitle>اكتب وجبتك كلها مرة واحدة</PageTitle>
          <Paragraph>
            اكتبي أو قولي زي ما بتتكلمي: «انا اكلت طبق رز متوسط مع ورك فرخه مسلوق». بنشيل كلام زي «انا اكلت» و«احسبي»،
            ونقسم على «و» و«مع» والفاصلة، ونفهم طبق وكوباية وحبة وملعقة وصغير ومتوسط وكبير. لو كتبتي الوزن بالجرام
            بناخده زي ما هو.
          </Paragraph>
          <textarea
            rows={3}
            aria-label="الوجبة"
            placeholder={example}
            value={typed ?? ''}
            onInput={(event) => write(event.currentTarget.value)}
          />
          <DictationButton onText={(heard) => write(typed?.trim() ? `${typed} مع ${heard}` : heard)} />
          <div class="dz-actions">
            <button type="button" class="dz-btn" onClick={() => setCalculated(true)}>
              احسبي
            </button>
          </div>
        </>
      )}
      {!foods && !failed && <p role="status">جاري تحميل قاعدة USDA...</p>}
      <p class={answer ? 'dz-info' : 'dz-unseen'} role="status">
        {answer}
      </p>
      {items.map((item, at) => (
        <ItemCard
          key={`${at} ${item.text}`}
          item={item}
          edited={weights[at]}
          onWeigh={(weight) => setEdits({ text, weights: { ...weights, [at]: weight } })}
        />
      ))}
      {matched.length > 0 && (
        <SectionCard title="القيم الغذائية لكل صنف والإجمالي">
          <MealNutrients foods={weighed} />
        </SectionCard>
      )}
      {unmatched > 0 && <Paragraph>{`${counted(unmatched, 'صنف', 'أصناف')} مش في الجدول ومش في الإجمالي.`}</Paragraph>}
      <p class="dz-small">معلومات عامة للتثقيف بس، مش بديل عن الدكتور. الموقع ما اتراجعش من طبيب.</p>
    </>
  );
}
