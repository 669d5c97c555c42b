import { useState } from 'preact/hooks';
import type { Guide } from '../kit/guide/blocks';
import { GuidePage } from '../kit/guide/GuidePage';
import { GuideText } from '../kit/guide/GuideText';
import { ListField } from '../kit/log/fields';
import { type FoodPlace, foodHoursRules, foodKindOptions, foodPlaceOptions } from './data/foodHours';
import { foodVerdict } from './sums/foodVerdict';

/** May it still be eaten? Nothing of this is kept. */
function Verdict() {
  const [kind, setKind] = useState('');
  const [place, setPlace] = useState<FoodPlace | ''>('');
  const [band, setBand] = useState('');
  const bands = place ? foodHoursRules[place].bands : [];
  const verdict = kind && place ? foodVerdict(place, band) : undefined;
  const nameOf = (options: readonly (readonly [string, string])[], id: string) =>
    options.find(([option]) => option === id)?.[1];

  return (
    <div>
      <section class="dz-sec">
        <ListField
          label="نوع الأكل"
          value={kind}
          onChange={setKind}
          empty="اختاري..."
          options={foodKindOptions.map((name) => [name, name])}
        />
        <ListField
          label="قعد فين؟"
          value={place}
          onChange={(next) => {
            setPlace(next as FoodPlace | '');
            setBand('');
          }}
          empty="اختاري..."
          options={foodPlaceOptions}
        />
        <ListField
          label="كام ساعة بالظبط؟ لو بين اختيارين، اختاري الأكتر."
          value={band}
          onChange={setBand}
          disabled={!place}
          empty={place ? 'اختاري...' : 'اختاري قعد فين الأول'}
          options={bands.map(({ id, t }) => [id, t])}
        />
      </section>
      <div role="status">
        {verdict ? (
          <aside class={`dz-callout ${verdict.within ? 'is-home' : 'is-warning'}`} data-nowarn>
            <h2>
              <span>
                {kind} · {nameOf(foodPlaceOptions, place)}، {bands.find(({ id }) => id === band)?.t}
              </span>
            </h2>
            <p>
              <GuideText>{verdict.text}</GuideText>
            </p>
          </aside>
        ) : (
          <p class="dz-wp">اختاري التلاتة: نوع الأكل، وقعد فين، وكام ساعة، وهيظهر الحكم.</p>
        )}
      </div>
    </div>
  );
}

const tools = { verdict: Verdict };

export const FoodHoursPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
