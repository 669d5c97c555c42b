import { useState } from 'preact/hooks';
import { ChoiceRow, NumericField } from '../../kit/fields';
import { GuideNewTabLink, PageLink } from '../../kit/links';
import { ClockField, SwitchField } from '../../kit/log/fields';
import { RecordList } from '../../kit/log/RecordList';
import { usePermission } from '../../kit/log/ReminderSwitch';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { toArabicDigits } from '../../lib/digits';
import { hijriDateOfDay } from '../../lib/hijri';
import { useKeptText } from '../../services/stores/keptText';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { SickInRamadan, WhenToBreakFast } from '../fasting/boxes';
import { FastingHubDisclosure } from '../fasting/FastingHubDisclosure';
import { fastingSources } from '../fasting/sources';
import { isByCalendarAlone } from '../sighting';
import { customFoods } from './customFoods';
import { OwnFood } from './OwnFood';
import { fastedDay, ramadanLog } from './ramadanLog';
import { keepRamadanTimes, type RamadanTimes, readRamadanTimes } from './ramadanReminders';
import { SweetPicker } from './SweetPicker';
import '../../kit/log/log.css';
import '../../nutrition/food/nutrition.css';

const foodFromTable = async () => (await import('./FoodFromTable')).FoodFromTable;

/** On a first day that Egypt may begin a day later nobody knows before the eve whether it is fasted. */
function ramadanToday(): 'yes' | 'no' | 'maybe' {
  const today = hijriDateOfDay(new Date());
  if (today.d === 1 && [9, 10].includes(today.m) && isByCalendarAlone(today)) return 'maybe';
  return today.m === 9 ? 'yes' : 'no';
}

const byCalendar = { yes: 'شهر رمضان', no: 'مش رمضان', maybe: 'يمكن رمضان، والرؤية هي اللي بتحدد' };

/** Whether it is Ramadan: as the calendar says, or as somebody chose. */
function useRamadanMode() {
  const [mode, set] = useKeptText('kirot-ramadan', 'auto');
  const auto = ramadanToday();
  return { mode, auto, on: mode === 'on' || (mode === 'auto' && auto !== 'no'), set };
}

function ModeCard() {
  const { mode, auto, on, set } = useRamadanMode();
  const why = mode === 'auto' ? `(التاريخ الهجري على جهازك: ${byCalendar[auto]})` : '(اخترتيه بإيدك)';
  return (
    <section class="dz-sec">
      <p class="dz-wp" role="status">
        الحالة: <b>{on ? 'وضع رمضان شغال' : 'موقوف'}</b> {why}
      </p>
      <ChoiceRow
        label="الحالة:"
        options={[
          ['auto', 'تلقائي'],
          ['on', 'شغّلي'],
          ['off', 'وقّفي'],
        ]}
        value={mode}
        onChange={set}
      />
      <p class="dz-small">
        التاريخ الهجري محسوب من جهازك بتقويم أم القرى، وممكن يختلف يوم عن رؤية الهلال في مصر. لو اختلف، اضغطي شغّلي أو
        وقّفي بنفسك.
      </p>
    </section>
  );
}

function TimesCard() {
  const [times, setTimes] = useState(readRamadanTimes);
  const [permission, ask] = usePermission();
  const { iftar, suhoor, rem } = times;
  const change = (changes: Partial<RamadanTimes>) => {
    keepRamadanTimes(changes);
    setTimes({ ...times, ...changes });
  };
  const applyRamadanReminders = (on: boolean) => {
    change({ rem: on ? '1' : '' });
    if (on) void ask();
  };
  const message = () => {
    if (!rem || permission === 'unknown' || permission === 'prompt') return '';
    if (permission !== 'granted') return 'الإشعارات مش مسموحة في الجهاز ده';
    return iftar || suhoor
      ? 'اتجدول تذكير يومي بدون اسم دوا. على الموبايل بيشتغل في التطبيق.'
      : 'اكتبي ميعاد الفطار أو السحور الأول، عشان التذكير يعرف يرن إمتى.';
  };
  return (
    <section class="dz-sec dz-fast">
      <h2>مواعيدي</h2>
      <p class="dz-small">
        اكتبي ميعاد الفطار والسحور من عندك، وراجعيهم كل أسبوع. المغرب والفجر بيتغيروا كل يوم، ومواعيدهم في صفحة{' '}
        <PageLink to="/prayer">مواعيد الصلاة</PageLink>.
      </p>
      <div class="dz-clocks">
        <ClockField label="الفطار" value={iftar} onChange={(clock) => change({ iftar: clock })} />
        <ClockField label="السحور" value={suhoor} onChange={(clock) => change({ suhoor: clock })} />
      </div>
      <SwitchField
        label="ذكّرني يوميا في الميعادين بالمتابعة (قياس أو دوا اللي الدكتور قاله)"
        value={rem !== ''}
        onChange={applyRamadanReminders}
      />
      <p role="status">{message()}</p>
      {rem && permission === 'prompt' && (
        <button type="button" class="dz-btn is-quiet" onClick={() => void ask()}>
          اسمحي بالإشعارات
        </button>
      )}
      <p class="dz-small">
        مواعيد الأدوية اللي بتكتبيها في <PageLink to="/my-files">ملفاتي الصحية</PageLink> بتفضل زي ما هي. غيّري ميعادها
        بنفسك حسب كلام الدكتور أو الصيدلي.
      </p>
    </section>
  );
}

function totalText(total: number, target: string): string {
  const eaten = `النهاردة: ${Math.round(total)} سعر`;
  if (!target) return eaten;
  const goal = Number(target);
  const left = goal - total;
  const rest = left < 0 ? ` (زيادة ${Math.round(-left)})` : ` (باقي ${Math.round(left)})`;
  return `${eaten} من ${target}${goal > 0 ? rest : ''}`;
}

function CaloriesCard() {
  const [log, updateLog] = useStore(ramadanLog);
  const [target, setTarget] = useKeptText('kirot-ram-target');
  useEveryMinute();
  const today = fastedDay();
  const eaten = log[today] ?? [];
  const [caption, url] = fastingSources.kcal;
  return (
    <section class="dz-sec dz-fast">
      <h2>حاسبة السعرات اليومية</h2>
      <UnreadableNote of={[ramadanLog, customFoods]} />
      <NumericField label="هدفي اليومي (سعر):" value={target} onChange={setTarget} />
      <p class="dz-small">
        الهدف تكتبيه أنتي. مفيش نظام غذائي شخصي هنا. مرجع عام للبالغين: NHS بتقول "كمرشد": متوسط الراجل حوالي ٢٥٠٠ سعر
        في اليوم، والست حوالي ٢٠٠٠، وده بيختلف حسب السن والوزن والطول والنشاط. (مصدر:{' '}
        <GuideNewTabLink href={url}>{caption}</GuideNewTabLink>، الصفحة مكتوب عليها آخر مراجعة أبريل ٢٠٢٣ والمراجعة
        الجاية أبريل ٢٠٢٦.) اسألي الدكتور أو الأخصائي عن رقمك، وبالذات في الحمل والرضاعة والمراهقة.
      </p>
      <p class="dz-info is-lit" role="status">
        {totalText(
          eaten.reduce((sum, { k }) => sum + k, 0),
          target,
        )}
      </p>
      <RecordList
        entries={eaten}
        newestLast
        update={(change) => updateLog((fresh) => ({ ...fresh, [today]: change([...(fresh[today] ?? [])]) }))}
        row={({ n, k }) => ({
          name: <UserText>{toArabicDigits(n)}</UserText>,
          note: (
            <>
              <b>{Math.round(k)}</b> سعر
            </>
          ),
        })}
      />
      <h3 class="dz-sh">حلويات</h3>
      <p class="dz-small">
        اختاري الحلوى اللي أكلتيها. السعرات بتتضاف من مصدر اتقرا، ولو مفيش مصدر هتكتبي الرقم بنفسك. الأرقام متوسطات
        وبتختلف حسب الوصفة والحجم.
      </p>
      <SweetPicker />
      <p class="dz-small">التمر: ابحثي "dates" في USDA تحت.</p>
      <FastingHubDisclosure t="أضيفي أكلة من قاعدة USDA" load={foodFromTable} />
      <OwnFood />
    </section>
  );
}

/** The month of fasting: whether it is on, when to eat, and what was eaten today. */
export function RamadanPage() {
  return (
    <>
      <PageTitle>رمضان</PageTitle>
      <ModeCard />
      <SickInRamadan />
      <WhenToBreakFast />
      <TimesCard />
      <CaloriesCard />
      <p class="dz-small">كل البيانات على جهازك بس. دي أداة تسجيل وحساب، مش نظام غذائي ولا نصيحة طبية.</p>
    </>
  );
}
