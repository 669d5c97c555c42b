import { useMemo } from 'preact/hooks';
import { DictationButton } from '../../kit/DictationButton';
import { UserText } from '../../kit/UserText';
import { useRestingText } from '../../services/useRestingText';
import { isDrinkOfAnyKind } from '../data/calculatorChoices';
import { everydayById, foodLabel, foundAs, searchEveryday } from '../sums/everydayFoods';
import { searchFoods, suggestFoods } from '../sums/foodSearch';
import { type FoodRecord, recordsOf } from '../sums/nutrients';
import { looksLikeMealSentence } from '../sums/parseMeal';
import { weighMeal } from '../sums/weighMeal';
import { MealTextPage } from './MealTextPage';

export interface FoodSearchProps {
  foods: readonly FoodRecord[] | undefined;
  query: string;
  onQuery: (query: string, keepsChoice?: boolean) => void;
  chosen: FoodRecord | undefined;
  onChoose: (food: FoodRecord) => void;
  /** Which drinks are wanted; foods have no filter. */
  filter: ((food: FoodRecord) => boolean) | undefined;
  isHotDrink: boolean;
  /** What somebody must know who may not eat everything. */
  adviceOn?: ((food: FoodRecord) => string | undefined) | undefined;
  /** Words of the empty field, and what follows where nothing is found. */
  example?: string;
  missing?: string;
}

const mostFound = 15;

/** What a query finds: foods as people here call them, and then the rest of the table. */
function found(foods: readonly FoodRecord[], query: string, filter?: FoodSearchProps['filter']): FoodRecord[] {
  const wanted = (food: FoodRecord) => !filter || filter(food);
  const everyday = searchEveryday(recordsOf(foods), query).filter(wanted);
  const all = [...new Set([...everyday, ...searchFoods(foods, query, filter)])].slice(0, mostFound);
  // «كشري كبير», «رز وفراخ»
  return all.length > 0 ? all : weighMeal(query, foods).flatMap(({ row }) => (row && wanted(row) ? [row] : []));
}

/** The drinks of a kind before anybody typed a name: those that people drink here, and then the shortest names. */
const drinksOf = (foods: readonly FoodRecord[], filter: (food: FoodRecord) => boolean): FoodRecord[] =>
  foods
    .filter(filter)
    .sort((a, b) => Number(everydayById.has(b.id)) - Number(everydayById.has(a.id)) || a.name.length - b.name.length)
    .slice(0, 12);

export function FoodSearch(props: FoodSearchProps) {
  const { foods, query, onQuery, chosen, onChoose, filter, isHotDrink, adviceOn, missing } = props;
  const asked = useRestingText(query).trim();
  const isMint = isHotDrink && /نعناع|mint/i.test(asked);
  const isMeal = looksLikeMealSentence(asked);
  const shown = useMemo(() => {
    if (!foods || isMeal) return [];
    if (asked) return found(foods, isMint ? 'tea herb' : asked, filter);
    return filter ? drinksOf(foods, filter) : [];
  }, [foods, asked, isMeal, isMint, filter]);
  const isMissing = Boolean(foods && asked && !isMeal && shown.length === 0);
  /** A cola among the juices: the table has it, and suggesting its own name would lead in a circle. */
  const elsewhere = useMemo(() => {
    if (!foods || !isMissing || !filter) return undefined;
    if (found(foods, asked, isDrinkOfAnyKind).length > 0) return 'المشروب ده من نوع تاني. غيّري النوع من فوق.';
    return found(foods, asked).length > 0 ? 'ده موجود في «أكل». اختاريه من فوق.' : undefined;
  }, [foods, isMissing, asked, filter]);
  const suggested = useMemo(
    () => (foods && isMissing && !elsewhere ? suggestFoods(foods, asked, filter) : { foods: [], words: [] }),
    [foods, isMissing, elsewhere, asked, filter],
  );
  const instead = elsewhere ?? missing;
  const rows = (list: readonly FoodRecord[], withEnergy: boolean) => {
    const labels = list.map(foodLabel);
    return list.map((food, at) => (
      <button key={food.id} type="button" aria-pressed={food.id === chosen?.id} onClick={() => onChoose(food)}>
        {labels[at]}
        {asked && foundAs(food, asked) && <small class="dz-nh">{foundAs(food, asked)}</small>}
        {/* Several foods of the table have one name in Arabic. */}
        {labels.indexOf(labels[at] ?? '') !== labels.lastIndexOf(labels[at] ?? '') && (
          <small class="dz-nh">
            <bdi lang="en" dir="ltr">
              {food.name}
            </bdi>
          </small>
        )}
        {withEnergy && <small class="dz-nh">{Math.round(Number(food.raw.split('|')[0]))} سعر/١٠٠ جم</small>}
        {food.recipe && <small class="dz-nh">محسوبة من وصفة</small>}
        {adviceOn?.(food) && <small class="dz-nh dz-unread">{adviceOn(food)}</small>}
      </button>
    ));
  };
  const usualExample = filter
    ? 'اكتبي اسم المشروب (مثال: برتقال، شاي أخضر، energy)'
    : 'اكتبي اسم الأكلة (مثال: أرز، فراخ مشوية، rice)';
  return (
    <>
      <input
        type="search"
        aria-label="ابحثي"
        placeholder={props.example ?? usualExample}
        value={query}
        onInput={(event) => onQuery(event.currentTarget.value)}
      />
      <DictationButton compact onText={onQuery} />
      {isMint && (
        <p class="dz-small">
          USDA مفيهاش "شاي نعناع" بالاسم. أقرب مدخل عندها: شاي أعشاب (غير البابونج) متخمر. مش بنفترض إنه نعناع بالظبط.
        </p>
      )}
      {isMeal && <MealTextPage embedded initial={asked} />}
      {shown.length > 0 && <div class="dz-hits">{rows(shown, true)}</div>}
      {isMissing && (
        <>
          {instead ? (
            <p role="status">{instead}</p>
          ) : (
            <>
              <p role="status">
                <b>مش موجود في قاعدة البيانات</b>
              </p>
              <p>
                مفيش صنف اسمه "<UserText>{asked}</UserText>" في <bdi>USDA SR Legacy</bdi> بالبحث ده.{' '}
                {suggested.foods.length + suggested.words.length > 0
                  ? 'أقرب نتايج:'
                  : 'جربي اسم تاني أو الاسم الإنجليزي.'}
              </p>
            </>
          )}
          <div class="dz-tabs">
            {suggested.words.map((word) => (
              <button key={word} type="button" onClick={() => onQuery(word, true)}>
                {word}
              </button>
            ))}
          </div>
          <div class="dz-hits">{rows(suggested.foods, false)}</div>
        </>
      )}
    </>
  );
}
