import { ReminderSwitch } from '../../kit/log/ReminderSwitch';
import { useStore } from '../../services/stores/store';
import { dailyReminder } from './scheduledMedicines';

/** One friendly message a day, at a time that the person chooses. */
export function DailyReminderCard() {
  const [{ on, time }, update] = useStore(dailyReminder);
  return (
    <section class="dz-sec">
      <h2>تذكير يومي</h2>
      <p class="dz-wp">
        رسالة واحدة كل يوم في وقت تختاريه: تفتكرك تشربي مية وتتحركي وتنامي كويس. مش دواء ومش نصيحة طبية.
      </p>
      <ReminderSwitch
        label="تذكير يومي"
        buttons={['فعّليه', 'اقفليه']}
        on={on}
        onChange={(next) => update((fresh) => ({ ...fresh, on: next }))}
        time={time}
        onTime={(next) => update((fresh) => ({ ...fresh, time: next }))}
        closed="اتفعل هيوصلك تنبيه كل يوم في الميعاد ده، حتى والتطبيق مقفول."
        open="اتفعل في المتصفح التنبيه بيشتغل والموقع مفتوح بس. حمّلي التطبيق عشان يوصلك والتطبيق مقفول."
        off="اتقفل. مش هيوصلك تنبيه يومي."
      />
    </section>
  );
}
