import { useState } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { AmountField } from '../../kit/log/fields';
import { amountOf, numberIn } from '../../lib/typedNumber';
import { pageExists } from '../../services/route';
import { addToRamadanLog } from './ramadanLog';
import { findSweets, isPiece, type SweetRecord, sweetCount } from './ramadanSweets';
import { SweetFacts } from './SweetFacts';
import '../../kit/log/log.css';

function portionNote(sweet: SweetRecord): string {
  const { p = 'حصة' } = sweet;
  if (!isPiece(sweet)) {
    return `المصدر كاتب الرقم لـ ${p}، مش لقطعة معروفة. الكمية بتتحسب بحصص المصدر دي.`;
  }
  if (p.includes('٣×٣')) return 'القطعة = حوالي ٣×٣ سم، زي المصدر.';
  return `القطعة هنا = ${p}. افتراض مني إن ده حجم "القطعة" العادي: لو قطعتك أكبر أو أصغر السعرات هتتغير.`;
}

interface SweetCardProps {
  sweet: SweetRecord;
  /** How many the search text named. */
  count: number;
  onOther: () => void;
}

function SweetCard({ sweet, count, onOther }: SweetCardProps) {
  const [quantity, setQuantity] = useState(String(count));
  const [typedKcal, setTypedKcal] = useState('');
  const [isPlate, setPlate] = useState(false);
  const [perPlate, setPerPlate] = useState('');
  const [message, setMessage] = useState('');
  const { n, p = 'حصة', k } = sweet;
  const unit = isPiece(sweet) ? 'قطعة' : 'حصة';
  const kcal = k ?? (numberIn(typedKcal, amountOf) || 0);
  const eaten = (numberIn(quantity) || 0) * (isPlate ? numberIn(perPlate) || 0 : 1);
  const total = kcal * eaten;

  const add = () => {
    const howMany = isPlate
      ? `${amountOf(quantity)} طبق × ${amountOf(perPlate)} ${unit}`
      : `${amountOf(quantity)} ${unit}`;
    const isKept = addToRamadanLog(`${n} (${howMany} × ${p}${k === undefined ? '، رقمي' : ''})`, total);
    setMessage(isKept ? `اتضافت لسجل النهارده: ${Math.round(total)} سعر.` : 'مقدرتش أحفظ على الجهاز.');
  };
  return (
    <section class="dz-card dz-weigh is-acc">
      <h3>{n}</h3>
      <SweetFacts sweet={sweet} kcal={typedKcal} onKcal={setTypedKcal} />
      <p class="dz-small">{portionNote(sweet)}</p>
      <AmountField label="الكمية: " value={quantity} onChange={setQuantity} />
      <div class="dz-tabs">
        <button type="button" aria-pressed={!isPlate} onClick={() => setPlate(false)}>
          {unit}
        </button>
        <button type="button" aria-pressed={isPlate} onClick={() => setPlate(true)}>
          طبق
        </button>
      </div>
      {isPlate && (
        <>
          <AmountField label={`الطبق عندك كام ${unit}؟ `} value={perPlate} onChange={setPerPlate} />
          <p class="dz-small">مفيش مصدر اتقرا لحجم الطبق، فاكتبي العدد بنفسك.</p>
        </>
      )}
      <p class="dz-fig" role="status">
        {eaten > 0
          ? `الإجمالي: ${Math.round(total)} سعر (${Math.round(eaten * 100) / 100} ${unit})`
          : 'اكتبي العدد الأول'}
      </p>
      <div class="dz-actions">
        {/* What is added is read there. */}
        {pageExists('/ramadan') && (
          <button type="button" class="dz-btn" disabled={total === 0} onClick={add}>
            أضيفي لسجل رمضان النهارده
          </button>
        )}
        <button type="button" class="dz-btn is-quiet" onClick={onOther}>
          حلوى تانية
        </button>
      </div>
      {message && (
        <p role="status">
          {message} <PageLink to="/ramadan">افتحي السجل</PageLink>
        </p>
      )}
    </section>
  );
}

/** The calories of Egyptian and Levantine sweets, as published sources give them. */
export function RamadanSweetsLookup() {
  const [query, setQuery] = useState('');
  const [chosen, setChosen] = useState<SweetRecord>();
  const found = findSweets(query);
  const ask = (text: string) => {
    setQuery(text);
    setChosen(undefined);
  };
  return (
    <>
      <input
        type="search"
        aria-label="اكتبي اسم الحلوى"
        placeholder="اكتبي اسم الحلوى (مثال: أكلت كنافة ٢)"
        value={query}
        onInput={(event) => ask(event.currentTarget.value)}
      />
      <p class="dz-small">
        الأرقام متوسطات من أبحاث اتقرت، وبتختلف حسب الوصفة والحجم. الحلوى اللي مفيش لها رقم مكتوب "رقم غير متاح" وبتكتبي
        رقمك.
      </p>
      {chosen ? (
        <SweetCard key={chosen.n} sweet={chosen} count={sweetCount(query)} onOther={() => ask('')} />
      ) : (
        <div class="dz-tabs">
          {found.map((sweet) => (
            <button key={sweet.n} type="button" onClick={() => setChosen(sweet)}>
              {sweet.n}
            </button>
          ))}
        </div>
      )}
      {found.length === 0 && (
        <p>
          {pageExists('/ramadan') ? (
            <>
              مفيش حلوى بالاسم ده في القايمة. ضيفيها كأكلة من عندك في <PageLink to="/ramadan">حاسبة رمضان</PageLink> أو
              جربي اسم تاني.
            </>
          ) : (
            'مفيش حلوى بالاسم ده في القايمة. جربي اسم تاني.'
          )}
        </p>
      )}
      <p class="dz-small">اسألي الدكتور أو الصيدلي لو عندك سكر أو حمية مخصوصة.</p>
    </>
  );
}
