import { SectionCard } from '../../kit/blocks';
import { type Store, useStore } from '../../services/stores/store';
import { occasionReferenceDate } from './occasions';
import { seasonNames, seasonOfDay, seasonOff, seasonSoundOff } from './seasons';

function OnSwitch({ label, store }: { label: string; store: Store<0 | 1> }) {
  const [off, update] = useStore(store);
  return (
    <label class="dz-toggle">
      {label}
      <input
        type="checkbox"
        checked={!off}
        onChange={({ currentTarget }) => {
          const wanted = currentTarget.checked ? 0 : 1;
          update(() => wanted);
          // When the device refused, the switch goes back to what holds.
          currentTarget.checked = !store.load();
        }}
      />
    </label>
  );
}

/** Tells the season of the day, and switches the decorations and the sound of the feasts. */
export function SeasonDecorSwitches() {
  const season = seasonOfDay(occasionReferenceDate());
  return (
    <SectionCard title="زينة المواسم (رمضان، العيد، شم النسيم)">
      <p class="dz-wp">
        بتشتغل لوحدها حسب التاريخ، ومش بتظهر في صفحات الطوارئ والإسعافات. التاريخ الهجري محسوب على جهازك وممكن يختلف يوم
        عن رؤية الهلال الرسمية. الحالة دلوقتي: {season ? `موسم ${seasonNames[season]}` : 'مفيش موسم'}.
      </p>
      <OnSwitch label="تشغيل زينة المواسم" store={seasonOff} />
      <OnSwitch label="صوت فرقعة العيد (قصير وهادي)" store={seasonSoundOff} />
    </SectionCard>
  );
}
