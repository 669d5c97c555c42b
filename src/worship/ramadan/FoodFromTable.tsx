import { useEffect, useRef, useState } from 'preact/hooks';
import { AmountField } from '../../kit/log/fields';
import { amountOf, parseDecimalInput } from '../../lib/typedNumber';
import { portionsOf } from '../../nutrition/food/amounts';
import { FoodSearch } from '../../nutrition/food/FoodSearch';
import { useFoodTable } from '../../nutrition/food/useFoodTable';
import { recipeLine } from '../../nutrition/sums/dishes';
import { foodLabel } from '../../nutrition/sums/everydayFoods';
import { type FoodRecord, parseNutrients } from '../../nutrition/sums/nutrients';
import { addToRamadanLog } from './ramadanLog';

interface ChosenFoodProps {
  food: FoodRecord;
  onAdded: () => void;
}

function ChosenFood({ food, onAdded }: ChosenFoodProps) {
  // The last one is a single gram, for pages that have no field for grams.
  const portions = portionsOf(food).slice(0, -1);
  const [grams, setGrams] = useState(String(Math.round(portions[0]?.[1] ?? 100)));
  const [times, setTimes] = useState('1');
  const card = useRef<HTMLElement>(null);
  // The list of what was found may be longer than the screen.
  useEffect(() => card.current?.scrollIntoView({ block: 'center' }), []);
  const per100 = parseNutrients(food).kcal ?? 0;
  const weight = amountOf(grams) || 0;
  const count = parseDecimalInput(times) || 0;
  const kcal = (per100 * weight * count) / 100;
  const add = () => {
    if (addToRamadanLog(`${foodLabel(food)} (${count} × ${weight} جم)`, kcal)) onAdded();
  };
  return (
    <section class="dz-card dz-weigh is-acc" ref={card}>
      <p>
        <b>{foodLabel(food)}</b>: {Math.round(per100)} سعر لكل ١٠٠ جرام
      </p>
      <div class="dz-tabs">
        {portions.map(([label, portion]) => (
          <button
            key={`${label} ${portion}`}
            type="button"
            aria-pressed={String(Math.round(portion)) === grams}
            onClick={() => {
              setGrams(String(Math.round(portion)));
              setTimes('1');
            }}
          >
            <bdi>{label}</bdi>: {Math.round(portion)} جم
          </button>
        ))}
      </div>
      <AmountField label="الجرامات:" value={grams} onChange={setGrams} />
      <AmountField label="×" aria-label="× كام مرة" value={times} onChange={setTimes} />
      <p class="dz-fig" role="status">
        = {Math.round(kcal)} سعر
      </p>
      <button type="button" class="dz-btn" onClick={add}>
        أضيفي لليوم
      </button>
      <p class="dz-small">
        {food.recipe ? (
          recipeLine(food.recipe)
        ) : (
          <>
            المصدر: <bdi>USDA FoodData Central</bdi>، <bdi>SR Legacy</bdi>، رقم {food.id}.
          </>
        )}
      </p>
    </section>
  );
}

/** Any food of the table, by its weight. The table comes with this part. */
export function FoodFromTable() {
  const { foods, failed } = useFoodTable();
  const [query, setQuery] = useState('');
  const [chosen, setChosen] = useState<FoodRecord>();
  const ask = (text: string, keepsChoice = false) => {
    setQuery(text);
    if (!keepsChoice) setChosen(undefined);
  };
  return (
    <>
      {failed && <p role="alert">تعذر تحميل قاعدة البيانات. حدّثي الصفحة.</p>}
      {!foods && !failed && <p role="status">جاري تحميل القاعدة...</p>}
      <FoodSearch
        foods={foods}
        query={query}
        onQuery={ask}
        chosen={chosen}
        onChoose={setChosen}
        filter={undefined}
        isHotDrink={false}
        example="اكتبي اسم الأكلة (بالعربي أو الإنجليزي: dates, rice...)"
        missing="مفيش في USDA بالاسم ده. جربي الاسم بالإنجليزي أو ضيفيها من عندك تحت."
      />
      {chosen && <ChosenFood key={chosen.id} food={chosen} onAdded={() => ask('')} />}
    </>
  );
}
