import { UserText } from '../../kit/UserText';
import { mealNutrientRows } from '../data/mealNutrientRows';
import type { NutrientVector } from '../sums/nutrients';

const notReported = 'غير متوفر في المصدر';

export interface WeighedFood {
  text: string;
  grams: number;
  vector: NutrientVector;
}

/** '12.0' with one decimal, '1,234' with none. */
const shown = (value: number, decimals: 0 | 1) =>
  decimals ? value.toFixed(1) : Math.round(value).toLocaleString('en-US');

const rounded = (value: number, decimals: 0 | 1) => (decimals ? Math.round(value * 10) / 10 : Math.round(value));

const cut = (text: string) => (text.length > 16 ? `${text.slice(0, 16)}…` : text);

const amountsOf = (foods: readonly WeighedFood[], key: keyof NutrientVector, decimals: 0 | 1) =>
  foods.map(({ vector, grams }) => {
    const value = vector[key];
    return value === null ? null : rounded((value * grams) / 100, decimals);
  });

/** The sum of the numbers as they are shown: whoever adds them up finds the same. */
const sumOf = (amounts: readonly (number | null)[]) => amounts.reduce<number>((sum, amount) => sum + (amount ?? 0), 0);

export const energyOf = (foods: readonly WeighedFood[]): number => sumOf(amountsOf(foods, 'kcal', 0));

/** What each food of a meal holds, and all of them together. */
export function MealNutrients({ foods }: { foods: readonly WeighedFood[] }) {
  const rows = mealNutrientRows
    .filter(([key]) => key !== 'caf' || foods.some(({ vector }) => (vector.caf ?? 0) > 0))
    .map(([key, label, unit, decimals]) => {
      const values = amountsOf(foods, key, decimals);
      const reported = values.filter((value) => value !== null);
      const total = reported.length > 0 ? sumOf(reported) : null;
      return { label, unit, decimals, values, total, isPartial: total !== null && reported.length < values.length };
    });
  return (
    <>
      {foods.length > 2 && <p class="dz-small">الجدول بيتسحب على الجنب لباقي الأصناف.</p>}
      <section
        class="dz-scroll dz-even"
        tabindex={0}
        aria-label="جدول القيم الغذائية"
        style={{ '--cells': foods.length + 1 }}
      >
        <table class="dz-cols">
          <thead>
            <tr>
              <td />
              {foods.map(({ text, grams }, at) => (
                <th key={at} scope="col">
                  <UserText>{cut(text)}</UserText>
                  <small>{Math.round(grams)} جم</small>
                </th>
              ))}
              <th scope="col" class="is-lit">
                الإجمالي
              </th>
            </tr>
          </thead>
          <tbody>
            {rows.map(({ label, unit, decimals, values, total, isPartial }, row) => (
              <tr key={label} class={row === 0 ? 'is-main' : undefined}>
                <th scope="row">
                  {label}
                  <small>{unit}</small>
                </th>
                {values.map((value, at) => (
                  <td key={at}>{value === null ? <small>{notReported}</small> : shown(value, decimals)}</td>
                ))}
                <td class="is-lit">
                  {total === null ? <small>{notReported}</small> : `${shown(total, decimals)}${isPartial ? '*' : ''}`}
                </td>
              </tr>
            ))}
          </tbody>
        </table>
      </section>
      {rows.some(({ isPartial }) => isPartial) && (
        <p class="dz-small">* الإجمالي ده محسوب من الأصناف اللي المصدر فيها الرقم بس.</p>
      )}
      {/* The table has no Turkish coffee, which is boiled with its grounds. */}
      {foods.some(({ text }) => text.includes('قهو')) && (
        <p class="dz-small">القهوة هنا محسوبة على قهوة مفلترة. الفنجان التركي فيه حوالي ضعف الكافيين ده.</p>
      )}
      <p class="dz-small">
        المصدر: <bdi dir="ltr">USDA FoodData Central (SR Legacy)</bdi>، القيم لكل ١٠٠ جم × الوزن. أوزان الطبق والكوباية
        والرغيف والحتة والملعقة تقديرات من الموقع (طبق متوسط ٢٥٠ جم، صغير ١٥٠، كبير ٤٠٠، كوباية ٢٤٠، رغيف ٩٠، ملعقة
        كبيرة ١٥، صغيرة ٥) ومش من <bdi>USDA</bdi>، فعدّلي الوزن لو مختلف. الصنف المختار هو أقرب اسم في <bdi>USDA</bdi>{' '}
        وممكن يختلف عن اللي في بيتك (مثلا نوع الرز).
      </p>
    </>
  );
}
