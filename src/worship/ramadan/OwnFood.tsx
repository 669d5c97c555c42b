import { useState } from 'preact/hooks';
import { AmountField, TextField } from '../../kit/log/fields';
import { UserText } from '../../kit/UserText';
import { toArabicDigits } from '../../lib/digits';
import { amountOf, parseDecimalInput } from '../../lib/typedNumber';
import { useStore } from '../../services/stores/store';
import { customFoods, keepCustomFood } from './customFoods';
import { addToRamadanLog } from './ramadanLog';

const nothing = { name: '', kcal: '', times: '1' };

/** A food that no table knows, with the number from its packet. */
export function OwnFood() {
  const [saved] = useStore(customFoods);
  const [typed, setTyped] = useState(nothing);
  const n = typed.name.trim();
  const k = amountOf(typed.kcal) || 0;
  const times = parseDecimalInput(typed.times) || 0;
  const add = (event: Event) => {
    event.preventDefault();
    if (keepCustomFood({ n, k }) && addToRamadanLog(`${n} (${times} حصة، رقمي)`, k * times)) setTyped(nothing);
  };
  return (
    <>
      {/* Not «you ate»: it is not turned for men. */}
      <h3 class="dz-sh" data-user>
        أكلتي أنا (رقم من عندك)
      </h3>
      <p class="dz-small">
        أي أكلة تانية مش في قاعدة USDA: مفيش مصدر اتقرا ليها، فاكتبي رقم السعرات للحصة من علبة المنتج أو من مصدر بتثقي
        فيه، وهنحفظها عندك.
      </p>
      <form class="dz-form" onSubmit={add}>
        <TextField label="اسم الأكلة" value={typed.name} onChange={(name) => setTyped({ ...typed, name })} />
        <div class="is-short">
          <AmountField
            label="سعر للحصة"
            value={typed.kcal}
            onChange={(kcal) => setTyped({ ...typed, kcal: kcal.replace(/[^0-9.]/g, '') })}
          />
        </div>
        <div class="is-short">
          <AmountField
            label="×"
            aria-label="× كام مرة"
            value={typed.times}
            onChange={(count) => setTyped({ ...typed, times: count })}
          />
        </div>
        <button type="submit" class="dz-btn" disabled={!n || k === 0}>
          أضيفي لليوم واحفظي الرقم
        </button>
      </form>
      {saved.length > 0 && (
        <p class="dz-small">
          محفوظ عندك: <UserText>{saved.map((food) => `${food.n} ${toArabicDigits(food.k)}`).join('، ')}</UserText>
        </p>
      )}
    </>
  );
}
