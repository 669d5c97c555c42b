import { useState } from 'preact/hooks';
import { AmountField } from '../../kit/log/fields';
import { amountOf, parseDecimalInput } from '../../lib/typedNumber';
import { addToRamadanLog } from './ramadanLog';
import { findSweets, type SweetRecord } from './ramadanSweets';
import { SweetFacts } from './SweetFacts';

/** The sweets of the month by a tap. */
export function SweetPicker() {
  const [sweet, setSweet] = useState<SweetRecord>();
  const [typed, setTyped] = useState('');
  const [count, setCount] = useState('1');
  const choose = (next: SweetRecord | undefined) => {
    setSweet(next);
    setTyped('');
    setCount('1');
  };
  const kcal = sweet?.k ?? (amountOf(typed) || 0);
  const servings = parseDecimalInput(count) || 0;
  const add = () => {
    if (!sweet) return;
    const { n, p = 'حصة', k } = sweet;
    const label = `${n} (${servings} × ${p}${k === undefined ? '، رقمي' : ''})`;
    if (addToRamadanLog(label, kcal * servings)) choose(undefined);
  };
  return (
    <>
      <div class="dz-tabs">
        {findSweets('').map((one) => (
          <button key={one.n} type="button" aria-pressed={one === sweet} onClick={() => choose(one)}>
            {one.n}
          </button>
        ))}
      </div>
      {sweet && (
        <section class="dz-card dz-weigh is-acc">
          <h4>{sweet.n}</h4>
          <SweetFacts sweet={sweet} kcal={typed} onKcal={setTyped} />
          <AmountField label="عدد الحصص:" value={count} onChange={setCount} />
          <button type="button" class="dz-btn" disabled={kcal * servings === 0} onClick={add}>
            أضيفي لليوم
          </button>
        </section>
      )}
    </>
  );
}
