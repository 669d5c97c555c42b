import { useState } from 'preact/hooks';
import { isLargeText, setLargeText } from '../../services/text/largeText';

export function LargeTextSwitch() {
  const [on, setOn] = useState(isLargeText);
  return (
    <section class="dz-sec">
      <h2>الخط الكبير</h2>
      <div class="dz-actions">
        <button
          type="button"
          class={`dz-btn${on ? '' : ' is-quiet'}`}
          aria-pressed={on}
          onClick={() => {
            setLargeText(!on);
            setOn(isLargeText());
          }}
        >
          {on ? 'الخط الكبير شغال (اضغطي لإلغائه)' : 'تشغيل الخط الكبير'}
        </button>
      </div>
    </section>
  );
}
