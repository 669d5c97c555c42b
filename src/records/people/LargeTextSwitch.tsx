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
          onClick={({ currentTarget }) => {
            const place = () => currentTarget.getBoundingClientRect().top;
            const before = place();
            setLargeText(!on);
            setOn(isLargeText());
            // All that stands above changes its height too: whoever slipped finds the button where it was.
            scrollBy(0, place() - before);
          }}
        >
          {on ? 'الخط الكبير شغال (اضغطي لإلغائه)' : 'تشغيل الخط الكبير'}
        </button>
      </div>
    </section>
  );
}
