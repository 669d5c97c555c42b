import { useId, useState } from 'preact/hooks';
import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { TickList, toggled } from '../../kit/log/TickList';
import { useStore } from '../../services/stores/store';
import { pickByGender, useGender } from '../../services/text/gender';
import { ownItems, packed } from './bag';
import { bagLists } from './bagLists';

function Lists() {
  const [ticked, update] = useStore(packed);
  const gender = useGender();
  const tick = (item: string) => update((fresh) => toggled(fresh, item));
  return (
    <>
      {bagLists.map(({ title, forHim = title, items }) => (
        <TickList key={title} title={pickByGender(gender, title, forHim)} items={items} ticked={ticked} onTick={tick} />
      ))}
      <OwnItems ticked={ticked} onTick={tick} />
    </>
  );
}

function OwnItems({ ticked, onTick }: { ticked: readonly string[]; onTick: (item: string) => void }) {
  const [own, update] = useStore(ownItems);
  const [typed, setTyped] = useState('');
  const id = useId();
  const item = typed.trim();
  const add = (event: Event) => {
    event.preventDefault();
    if (item && (own.includes(item) || update((fresh) => [...fresh, item]))) setTyped('');
  };
  return (
    <section class="dz-ticks">
      <h2>حاجات من عندك</h2>
      {own.map((one, at) => (
        <div key={one} class="dz-toggle">
          <bdi data-user id={`${id}-${at}`}>
            {one}
          </bdi>
          <input
            type="checkbox"
            data-tick
            aria-labelledby={`${id}-${at}`}
            checked={ticked.includes(one)}
            onChange={() => onTick(one)}
          />
          <button
            type="button"
            class="dz-do"
            aria-describedby={`${id}-${at}`}
            onClick={() => update((fresh) => fresh.filter((other) => other !== one))}
          >
            مسح
          </button>
        </div>
      ))}
      <form class="dz-entry" onSubmit={add}>
        <input
          aria-label="حاجة إضافية"
          placeholder="اكتبي حاجة"
          autocomplete="off"
          value={typed}
          onInput={(event) => setTyped(event.currentTarget.value)}
        />
        <button type="submit" class="dz-btn" disabled={!item}>
          ضيفي
        </button>
      </form>
    </section>
  );
}

const tools = { lists: Lists };

export const HospitalBagPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
