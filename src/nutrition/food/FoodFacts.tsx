import { SectionCard } from '../../kit/blocks';
import { recipeLine } from '../sums/dishes';
import { foodLabel } from '../sums/everydayFoods';
import {
  type FoodRecord,
  type NutrientTotals,
  type NutrientVector,
  nutrientLabels,
  parseNutrients,
  scaleNutrients,
} from '../sums/nutrients';
import { oneDecimal, wholeNumber } from '../sums/swaps';
import type { PartAmount } from './amounts';
import { StatCard } from './StatCard';

export interface TotalsCardProps {
  title: string;
  /** How much it is. */
  amount: string;
  totals: NutrientTotals;
  starch: number | null;
  /** What the source reports of a single food. */
  vector?: NutrientVector;
}

/** What an amount holds, in large figures. What the source does not report is no nought: soda has sugar. */
export function TotalsCard({ title, amount, totals, starch, vector }: TotalsCardProps) {
  const grams = (l: string, value: number | null) =>
    value === null ? <StatCard l={l} v="غير مذكور" /> : <StatCard l={l} v={oneDecimal(value)} u="g" />;
  const reported = (key: 'p' | 'f' | 'fib' | 'sug' | 'c') => (vector?.[key] === null ? null : totals[key]);
  return (
    <section class="dz-sec is-lit">
      <h2>{title}</h2>
      <p class="dz-small">{amount}</p>
      <div class="dz-duo dz-stats">
        {grams('بروتين (جرام)', reported('p'))}
        {grams('دهون (جرام)', reported('f'))}
        {grams('ألياف (جرام)', reported('fib'))}
        {grams('نشا (جرام)', starch)}
        {grams('سكريات كلية (جرام)', reported('sug'))}
        {grams('كربوهيدرات كلية (جرام)', reported('c'))}
        <StatCard l="سعرات" v={wholeNumber(totals.kcal)} u="kcal" />
      </div>
    </section>
  );
}

interface TableProps {
  label: string;
  heads: readonly string[];
  rows: readonly (readonly string[])[];
}

/** As many columns as a phone shows at once. */
const mostCells = 4;

function FactTable({ label, heads, rows }: TableProps) {
  const cells = heads.length - 1;
  return (
    <section
      class={`dz-scroll${cells > mostCells ? ' dz-even is-short' : ''}`}
      style={{ '--cells': cells }}
      tabindex={0}
      aria-label={label}
    >
      <table class="dz-cols">
        <thead>
          <tr>
            {heads.map((head) => (
              <th key={head} scope="col">
                {head}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {rows.map(([name = '', ...cells], at) => (
            <tr key={at}>
              <th scope="row">{name}</th>
              {cells.map((cell, place) => (
                <td key={place}>
                  <bdi dir="ltr">{cell}</bdi>
                </td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </section>
  );
}

/** What each part of a recipe adds. */
export function RecipeParts({ parts }: { parts: readonly PartAmount[] }) {
  return (
    <SectionCard>
      <FactTable
        label="مكونات الوصفة"
        heads={['المكون', 'جرام', 'سعرات', 'ب / ك / د']}
        rows={parts.map(({ name, totals: { g, kcal, p, c, f } }) => [
          name,
          wholeNumber(g),
          wholeNumber(kcal),
          [p, c, f].map(oneDecimal).join(' / '),
        ])}
      />
      <p class="dz-small">
        المصادر (<bdi>USDA SR Legacy</bdi>):{' '}
        {parts.map(({ fdc, name }) => (
          <span key={fdc}>
            <bdi dir="ltr">{fdc}</bdi> {name}،{' '}
          </span>
        ))}
        ب = بروتين، ك = كربوهيدرات، د = دهون (جرام).
      </p>
    </SectionCard>
  );
}

export function CoffeeParts({ parts }: { parts: readonly PartAmount[] }) {
  return (
    <SectionCard>
      <FactTable
        label="مكونات القهوة"
        heads={['المكون', 'جرام', 'سعرات', 'كافيين (مجم)']}
        rows={parts.map(({ name, totals: { g, kcal, caf } }) => [name, ...[g, kcal, caf].map(wholeNumber)])}
      />
    </SectionCard>
  );
}

/** The source's own figures of a food. */
export function FoodFacts({ food }: { food: FoodRecord }) {
  const vector = parseNutrients(food);
  const rows = [100, 250, 500].map((grams) => {
    const totals = scaleNutrients(vector, grams);
    const others = (['p', 'c', 'f', 'fib', 'sug'] as const).map((key) =>
      vector[key] === null ? '—' : oneDecimal(totals[key]),
    );
    return [`${grams} جم`, wholeNumber(totals.kcal), ...others];
  });
  return (
    <SectionCard>
      {food.recipe ? (
        <p class="dz-small">{recipeLine(food.recipe)} أرقام كل مكون من USDA، والكميات تقدير لحصة في البيت.</p>
      ) : (
        <p class="dz-small">
          المصدر: <bdi>USDA FoodData Central</bdi>، رقم <bdi dir="ltr">{food.id}</bdi>: {foodLabel(food)}. لكل ١٠٠ جرام:{' '}
          {wholeNumber(vector.kcal ?? 0)} سعر.
        </p>
      )}
      <FactTable
        label="القيم حسب الوزن"
        heads={['لكل', 'سعرات', 'بروتين', 'كربو', 'دهون', 'ألياف', 'سكريات']}
        rows={rows}
      />
      <p class="dz-small">
        القيم لكل ١٠٠ و٢٥٠ و٥٠٠ جرام (ضرب مباشر في أرقام USDA لكل ١٠٠ جم). الجرامات = جم، والسعرات = سعر.
      </p>
      <details>
        <summary>الفيتامينات والمعادن لكل ١٠٠ جرام (اللي USDA ذكرته بس)</summary>
        <ul class="dz-vals">
          {nutrientLabels.map(([key, label, unit]) => (
            <li key={key}>
              {label}
              {vector[key] === null ? (
                <small class="dz-small">مش مذكور في USDA</small>
              ) : (
                <b>
                  <bdi dir="ltr">
                    {vector[key]} {unit}
                  </bdi>
                </b>
              )}
            </li>
          ))}
        </ul>
        <p class="dz-small">"مش مذكور" معناها USDA ما قاستش القيمة للصنف ده، مش إنها صفر.</p>
      </details>
    </SectionCard>
  );
}
