import { useContext, useEffect, useMemo, useRef, useState } from 'preact/hooks';
import { Paragraph, SectionCard } from '../../kit/blocks';
import { LinkRow } from '../../kit/links';
import { AmountField, ListField } from '../../kit/log/fields';
import { PageInPage, PageTitle } from '../../kit/PageTitle';
import { counted } from '../../lib/counted';
import { RamadanSweetsLookup } from '../../worship/ramadan/RamadanSweetsLookup';
import {
  type CalculatorMode,
  calculatorModes,
  type DrinkKind,
  drinkKindFilters,
  drinkKinds,
  type JuiceAge,
  type PersonKind,
  personKinds,
  type SpecialState,
  specialStates,
} from '../data/calculatorChoices';
import { pregnancyAdvice } from '../data/pregnancyFoods';
import { coffeeRecipes, egyptianRecipes } from '../data/recipes';
import { foodLabel } from '../sums/everydayFoods';
import { type FoodRecord, parseNutrients, recordsOf, scaleNutrients } from '../sums/nutrients';
import { oneDecimal, wholeNumber } from '../sums/swaps';
import {
  boxNumber,
  childWeightOf,
  coffeeAmounts,
  firstPortion,
  portionsOf,
  quantityOf,
  recipeAmounts,
  startCoffeeAmounts,
  startRecipeGrams,
  sugarFdcId,
  teaspoonGrams,
  withSugar,
} from './amounts';
import { ChoiceChips } from './ChoiceChips';
import { DrinkLimitsCard } from './DrinkLimitsCard';
import { CoffeeParts, FoodFacts, RecipeParts, TotalsCard } from './FoodFacts';
import { FoodSearch } from './FoodSearch';
import pictures from './food.pictures.json';
import { SwapsCard } from './SwapsCard';
import { useFoodTable } from './useFoodTable';
import '../../kit/log/log.css';
import './nutrition.css';

const recipeChoices = egyptianRecipes.map(({ id, name }) => [id, name] as const);
const coffeeChoices = coffeeRecipes.map(({ id, name }) => ({ id, label: name }));

/** Amounts of each recipe, as they were typed. */
function useAmounts(start: Record<string, string[]>, first: string) {
  const [id, choose] = useState(first);
  const [all, setAll] = useState(start);
  const amounts = all[id] ?? [];
  const set = (at: number, text: string) =>
    setAll({ ...all, [id]: amounts.map((amount, place) => (place === at ? text : amount)) });
  return { id, choose, amounts, set };
}

/** Foods, drinks and recipes in numbers. */
export function MealCalculatorPage() {
  const { foods, failed } = useFoodTable();
  const isPart = useContext(PageInPage);
  const [person, setPerson] = useState<PersonKind>('adult');
  const [state, setState] = useState<SpecialState>('none');
  const [mode, setMode] = useState<CalculatorMode>('food');
  const [drinkKind, setDrinkKind] = useState<DrinkKind>('juice');
  const [query, setQuery] = useState('');
  const [chosen, setChosen] = useState<FoodRecord>();
  const [portionAt, setPortionAt] = useState(0);
  const [quantity, setQuantity] = useState('1');
  const [spoons, setSpoons] = useState('0');
  const [childWeight, setChildWeight] = useState('20');
  const [juiceAge, setJuiceAge] = useState<JuiceAge>('1');
  const recipe = useAmounts(startRecipeGrams, 'koshary');
  const coffee = useAmounts(startCoffeeAmounts, 'spanish');

  const records = useMemo(() => recordsOf(foods ?? []), [foods]);
  const isDrink = mode === 'drink';
  const isCoffee = isDrink && drinkKind === 'coffee';
  const ownRecipe = egyptianRecipes.find(({ id }) => id === recipe.id);
  const ownCoffee = coffeeRecipes.find(({ id }) => id === coffee.id);

  const begin = (change: () => void) => {
    change();
    setQuery('');
    setChosen(undefined);
  };
  const ask = (text: string, keepsChoice = false) => {
    setQuery(text);
    if (!keepsChoice) setChosen(undefined);
  };
  const choose = (food: FoodRecord) => {
    setChosen(food);
    setQuantity('1');
    setPortionAt(firstPortion(food, isDrink));
  };

  // The list of what was found may be longer than the screen.
  const amountBox = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (chosen) amountBox.current?.scrollIntoView({ block: 'center' });
  }, [chosen]);

  const sugar = records.get(sugarFdcId);
  const spoonCount = Math.max(0, boxNumber(spoons));
  const portions = chosen ? portionsOf(chosen) : [];
  const [portion = '', portionGrams = 0] = portions[portionAt] ?? portions[portions.length - 1] ?? [];
  const grams = portionGrams * quantityOf(quantity);
  const vector = useMemo(() => chosen && parseNutrients(chosen), [chosen]);
  const plain = vector && scaleNutrients(vector, grams);
  const chosenTotals = plain && isDrink ? withSugar(plain, sugar, spoonCount) : plain;
  const sugarText =
    isDrink && spoonCount > 0
      ? ` + ${counted(spoonCount, 'معلقة', 'معالق')} سكر (${oneDecimal(spoonCount * teaspoonGrams(sugar))} جرام)`
      : '';

  const madeRecipe = mode === 'egy' && foods && ownRecipe && recipeAmounts(ownRecipe, recipe.amounts, records);
  const madeCoffee = isCoffee && coffeeAmounts(coffee.id, coffee.amounts);
  const adviceOn = state === 'preg' ? pregnancyAdvice : undefined;
  const offered = useMemo(() => (adviceOn ? foods?.filter((food) => !adviceOn(food)) : foods), [foods, adviceOn]);
  const picks = mode === 'food' || (isDrink && !isCoffee);
  const limitedTotals = madeCoffee ? madeCoffee.totals : isDrink ? chosenTotals : undefined;

  return (
    <>
      <LinkRow
        to="/meal-text"
        picture={pictures.plate}
        name="اكتب وجبتك مرة واحدة"
        line="«ورك فراخ ٢٥٠ جرام، طبق رز ١٢٠ جرام» — نتيجة لكل صنف ومجموع"
      />
      <LinkRow
        to="/daily-needs"
        picture={pictures.gauge}
        name="احتياجك اليومي من السعرات"
        line="BMR ومعامل النشاط من FAO/WHO/UNU، وشرح إزاي تحسبي أكلك"
      />
      <PageTitle>حاسبة السعرات والمشروبات</PageTitle>
      {/* The page of fasting holds this one. */}
      {!isPart && (
        <LinkRow
          to="/fasting"
          picture={pictures.moon}
          name="الصيام"
          line="متابعة رمضان والصيام المتقطع: ميه وسعرات وسكر وضغط"
        />
      )}
      <p class="dz-wp">
        اكتبي اسم الأكل أو المشروب بالعربي (أو بالإنجليزي لو مش لاقيه) زي ما اسمه في <bdi>USDA FoodData Central</bdi>{' '}
        (قاعدة <bdi>SR Legacy</bdi>، حوالي {foods?.filter((food) => !food.recipe).length ?? 6108} صنف). الأرقام عن كل
        ١٠٠ جرام والمقادير المنزلية ووزنها من نفس القاعدة. القاعدة أمريكية، فالأكلات المصرية زي الكشري والمحشي محسوبة من
        وصفات. واللي مش موجود بنقولك عليه ومش بنخمّن رقم. تقدير تقريبي، مش رقم منتج بعينه.
      </p>
      {failed && <p role="alert">تعذر تحميل قاعدة البيانات. حدّثي الصفحة.</p>}
      {!foods && !failed && <p role="status">جاري تحميل قاعدة USDA...</p>}

      <SectionCard>
        <p class="dz-wp">الفئة العمرية</p>
        <ChoiceChips label="الفئة العمرية" items={personKinds} v={person} on={setPerson} />
        <p class="dz-wp">حالة خاصة</p>
        <ChoiceChips label="حالة خاصة" items={specialStates} v={state} on={setState} />
        <div class="dz-weigh">
          {person === 'kid' && (
            <AmountField
              label="وزن الطفل بالكيلو (للكافيين حسب EFSA): "
              value={childWeight}
              onChange={setChildWeight}
            />
          )}
        </div>
        <p class="dz-wp">اختاري</p>
        <ChoiceChips label="اختاري" items={calculatorModes} v={mode} on={(next) => begin(() => setMode(next))} />
        {isDrink && (
          <ChoiceChips
            label="نوع المشروب"
            items={drinkKinds}
            v={drinkKind}
            on={(next) => begin(() => setDrinkKind(next))}
          />
        )}

        {mode === 'sweet' && <RamadanSweetsLookup />}

        {mode === 'egy' && (
          <>
            <ListField label="الأكلة" options={recipeChoices} value={recipe.id} onChange={recipe.choose} />
            <div class="dz-weigh">
              {foods &&
                ownRecipe?.parts.map(([fdc, name], at) => (
                  <AmountField
                    key={`${recipe.id} ${fdc}`}
                    label={`${name} (جرام): `}
                    value={recipe.amounts[at] ?? ''}
                    onChange={(text) => recipe.set(at, text)}
                  />
                ))}
            </div>
            <p class="dz-small">
              دي حسبة وصفة، مش صنف في قاعدة USDA ومش رقم أكلة بعينها. الكميات افتراض مني لوصفة عادية لحصة واحدة، وكل بيت
              بيعملها بكميات مختلفة، فعدّليها. الأرقام لكل مكون من USDA، والمجموع جمع بسيط. اللحمة والزيت وطريقة الطبخ
              بتفرق كتير.
            </p>
          </>
        )}

        {picks && (
          <FoodSearch
            foods={foods}
            query={query}
            onQuery={ask}
            chosen={chosen}
            onChoose={choose}
            filter={isDrink && drinkKind !== 'coffee' ? drinkKindFilters[drinkKind] : undefined}
            isHotDrink={isDrink && drinkKind === 'hot'}
            adviceOn={adviceOn}
          />
        )}
        {picks && chosen && (
          <div class="dz-weigh" ref={amountBox}>
            {adviceOn?.(chosen) && <p class="dz-callout is-note">{adviceOn(chosen)}</p>}
            <select
              aria-label="المقدار"
              value={String(Math.min(portionAt, portions.length - 1))}
              onChange={(event) => setPortionAt(Number(event.currentTarget.value))}
            >
              {portions.map(([label, weight], at) => (
                <option key={`${at} ${label}`} value={String(at)}>
                  {/* The isolate keeps an English measure in its order. */}
                  {`\u2068${label}\u2069 (${weight} جرام)`}
                </option>
              ))}
            </select>
            <AmountField label="الكمية: " value={quantity} onChange={setQuantity} />
            {isDrink && (
              <>
                <AmountField label="عدد معالق السكر الصغيرة: " value={spoons} onChange={setSpoons} />
                <p class="dz-small">
                  الملعقة الصغيرة سكر حبيبات = {teaspoonGrams(sugar)} جرام، حسب <bdi dir="ltr">USDA {sugarFdcId}</bdi>{' '}
                  (سكر حبيبات: {wholeNumber(Number(sugar?.raw.split('|')[0] ?? 0))} kcal لكل ١٠٠ جرام). السعرات
                  والسكريات بتزيد مع كل معلقة.
                </p>
              </>
            )}
          </div>
        )}

        {isCoffee && (
          <>
            <ChoiceChips label="القهوة" items={coffeeChoices} v={coffee.id} on={coffee.choose} />
            <div class="dz-weigh">
              {ownCoffee?.parts.map(([row, label], at) => (
                <AmountField
                  key={`${coffee.id} ${row}`}
                  label={`${label} (${row === 'choc' || row === 'sugar' ? 'عدد' : 'أونصة سائلة'}): `}
                  value={coffee.amounts[at] ?? ''}
                  onChange={(text) => coffee.set(at, text)}
                />
              ))}
            </div>
            <p class="dz-small">
              الكميات الافتراضية افتراض مني للمثال، مش وصفة رسمية. كل كافيه بيعمل المشروب بكميات مختلفة، فعدّليها بنفسك.
              دي حسبة من مكونات، مش بيانات منتج.
            </p>
          </>
        )}
      </SectionCard>

      {madeCoffee && (
        <>
          <TotalsCard
            title={`النتيجة: ${ownCoffee?.name} (حسبة من مكونات)`}
            amount={`الوزن الكلي تقريبا ${wholeNumber(madeCoffee.totals.g)} جرام`}
            totals={madeCoffee.totals}
            starch={null}
          />
          <CoffeeParts parts={madeCoffee.parts} />
        </>
      )}
      {madeRecipe && (
        <>
          <TotalsCard
            title={`${ownRecipe?.name} (حسبة وصفة، حصة واحدة)`}
            amount={`الوزن الكلي ${wholeNumber(madeRecipe.totals.g)} جرام`}
            totals={madeRecipe.totals}
            starch={madeRecipe.starch}
          />
          <RecipeParts parts={madeRecipe.parts} />
        </>
      )}
      {picks && chosen && chosenTotals && vector && (
        <>
          <TotalsCard
            title={foodLabel(chosen)}
            amount={`${quantityOf(quantity)} × \u2068${portion}\u2069، وزن الكمية: ${wholeNumber(grams)} جرام${sugarText}`}
            totals={chosenTotals}
            starch={vector.starch === null ? null : (vector.starch * grams) / 100}
            vector={vector}
          />
          <FoodFacts food={chosen} />
        </>
      )}
      {isDrink && drinkKind === 'soft' && chosen && !chosen.lc.includes('energy') && (
        <Paragraph>
          مشروبات الطاقة: لو الصنف اللي بتدوري عليه مش في القايمة فده معناه إنه مش موجود في USDA SR Legacy، ومش بنكتب له
          رقم.
        </Paragraph>
      )}
      {limitedTotals && (
        <DrinkLimitsCard
          amount={{
            totals: limitedTotals,
            person,
            state,
            childWeight: childWeightOf(childWeight),
            drinkKind,
            ...(chosen?.port && { portions: chosen.port }),
            juiceAge,
          }}
          hidesSugar={vector?.sug === null && (vector.c ?? 0) >= 1}
          onJuiceAge={setJuiceAge}
        />
      )}
      {isDrink && state === 'preg' && chosen?.lc.includes('energy') && (
        <Paragraph>مشروبات الطاقة مش للحامل، حتى لو الحسبة طلعت رقم.</Paragraph>
      )}
      {mode === 'food' && offered && chosen && plain && (
        <SwapsCard foods={offered} chosen={chosen} grams={grams} kcal={plain.kcal} />
      )}
      <p>
        <b>
          معلومات عامة للتثقيف بس، مش بديل عن الدكتور. لو عندك سكر أو ضغط أو أي مرض، أو حامل أو مرضعة، اتبعي خطة دكتورك.
          الموقع ما اتراجعش من طبيب.
        </b>
      </p>
    </>
  );
}
