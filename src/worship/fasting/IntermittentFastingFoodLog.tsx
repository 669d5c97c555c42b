import { X } from 'lucide-preact';
import { useState } from 'preact/hooks';
import { AmountField, TextField } from '../../kit/log/fields';
import { UserText } from '../../kit/UserText';
import { newRecordId } from '../../lib/ids';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { foodRowsToday, type IfFoodRow, ifFoodLog, updateFoodToday } from './foodLog';
import { parseCalories, parseLooseNumber } from './warnings';

const readers = { kcal: parseCalories, prot: parseLooseNumber };
const sumOf = (rows: readonly IfFoodRow[], of: 'kcal' | 'prot') =>
  Math.round(rows.reduce((sum, row) => sum + (readers[of](row[of]) ?? 0), 0) * 10) / 10;

const nothing = { name: '', kcal: '', prot: '' };

/** What is eaten in today's hours of eating. */
export function IntermittentFastingFoodLog() {
  useStore(ifFoodLog);
  useEveryMinute();
  const [typed, setTyped] = useState(nothing);
  const rows = foodRowsToday();
  const add = (event: Event) => {
    event.preventDefault();
    const name = typed.name.trim();
    if (name && updateFoodToday((fresh) => [...fresh, { ...typed, name, id: newRecordId() }])) setTyped(nothing);
  };
  return (
    <section class="dz-sec dz-fast">
      <h2>سجل أكل اليوم (نافذة الأكل)</h2>
      <p class="dz-small">
        اكتبي أي أكلة أو مشروب أو مكمّل بروتين (بودرة أو أي بروتين) بالاسم اللي تحبيه، والسعرات والبروتين بالجرام من ملصق
        المنتج أو من حاسبتك. التطبيق بيجمع بس. مفيش توصية بأي منتج أو كمية، واسألي الدكتور أو أخصائي التغذية. مش بيتبعت
        لأي مكان، وبيتمسح تلقائي بكرة.
      </p>
      <form class="dz-form" onSubmit={add}>
        <TextField
          label="الاسم"
          placeholder="الاسم (مثال: بودرة بروتين، فراخ، رز)"
          value={typed.name}
          onChange={(name) => setTyped({ ...typed, name })}
        />
        <AmountField
          label="السعرات"
          placeholder="السعرات (اكتبيها)"
          value={typed.kcal}
          onChange={(kcal) => setTyped({ ...typed, kcal })}
        />
        <AmountField
          label="البروتين بالجرام"
          placeholder="البروتين بالجرام (اكتبيه)"
          value={typed.prot}
          onChange={(prot) => setTyped({ ...typed, prot })}
        />
        <button type="submit" class="dz-btn">
          ضيفي للجدول
        </button>
      </form>
      {rows.length > 0 && (
        <table class="dz-eaten">
          <thead>
            <tr>
              <th>الاسم</th>
              <th>سعرات</th>
              <th>بروتين (جم)</th>
              <td />
            </tr>
          </thead>
          <tbody>
            {rows.map(({ id, name, kcal, prot }) => (
              <tr key={id}>
                <th>
                  <UserText>{name}</UserText>
                </th>
                <td>{kcal || '-'}</td>
                <td>{prot || '-'}</td>
                <td>
                  <button
                    type="button"
                    class="dz-do"
                    aria-label="مسح"
                    onClick={() => updateFoodToday((fresh) => fresh.filter((row) => row.id !== id))}
                  >
                    <X aria-hidden="true" />
                  </button>
                </td>
              </tr>
            ))}
          </tbody>
          <tfoot>
            <tr>
              <th>الإجمالي</th>
              <td>{sumOf(rows, 'kcal')}</td>
              <td>{sumOf(rows, 'prot')}</td>
              <td />
            </tr>
          </tfoot>
        </table>
      )}
    </section>
  );
}
