import { useState } from 'preact/hooks';
import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { bagLimit } from './bagLimit';

function BagCheck() {
  const [typed, setTyped] = useState('');
  const limit = bagLimit(typed);
  return (
    <div class="dz-card">
      <label class="dz-field">
        <span>وزن الطالب بالكيلو</span>
        <input
          class="dz-ltr"
          inputMode="decimal"
          autocomplete="off"
          placeholder="مثلًا ٣٢"
          value={typed}
          onInput={(event) => setTyped(event.currentTarget.value)}
        />
      </label>
      <p role="status" class={limit ? '' : 'dz-small'}>
        {limit ? (
          <b>الشنطة بكل اللي فيها تبقى أقل من {limit} كجم.</b>
        ) : (
          'اكتبي الوزن وهتشوفي الحد الأقصى (١٠%). الحساب على جهازك بس.'
        )}
      </p>
    </div>
  );
}

const tools = { bag: BagCheck };

export const ChildSafetyPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
