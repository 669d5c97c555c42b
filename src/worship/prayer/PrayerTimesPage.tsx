import { useEffect, useReducer, useState } from 'preact/hooks';
import { SectionCard } from '../../kit/blocks';
import { ChoiceRow } from '../../kit/fields';
import { OutboundLink } from '../../kit/links';
import { AmountField } from '../../kit/log/fields';
import { PageTitle } from '../../kit/PageTitle';
import { parseDateKey } from '../../lib/dates';
import { clockLabel, longDate } from '../../lib/dateText';
import { deviceZone } from '../../lib/deviceZone';
import { useStoreOrMemory } from '../../services/stores/store';
import {
  type PrayerId,
  prayerCalculationSourceLink,
  prayerMethodsSourceLink,
  prayerNames,
} from '../data/prayerMethods';
import { playPrayerBeep } from '../prayerBeep';
import {
  defaultPrayerSettings,
  devicePlaceName,
  isPrayerConfigured,
  type PrayerSettings,
  prayerStore,
} from '../prayerSettings';
import { prayerTimesForDay, trimmedClockToMinutes } from '../prayerTimes';
import { AthanNotifications } from './AthanNotifications';
import { dayAtPlace, followsShownClock, isDayTime, nextPrayer, nextPrayerText, otherClock, prayersOn } from './moments';
import { CitySelect, devicePlace, type NoPlace } from './place';
import { finishedClock, typedClock } from './typedClock';
import '../../kit/log/log.css';
import './prayer.css';

type Change = (change: Partial<PrayerSettings>) => void;

const noPlaceTexts: Record<NoPlace, string> = {
  unsupported: 'الجهاز ده مش بيدعم تحديد الموقع. اختاري مدينتك من القايمة.',
  abroad: 'مفيش مصدر اتقرا لطريقة الحساب لمنطقتك من الموقع. اختاري مدينة من قايمة العالم أو اكتبي المواعيد بنفسك.',
  refused:
    'مفيش إذن للموقع على الجهاز. لو رفضتي إذن الموقع: إعدادات الموبايل ← التطبيقات ← بيلان كيروت ← الأذونات ← الموقع ← اسمحي، وبعدين دوسي الزر تاني. أو اختاري مدينتك من القايمة.',
};

function Place({ city, change }: { city: string; change: Change }) {
  const [message, setMessage] = useState('');
  const choose: Change = (place) => {
    setMessage('');
    change(place);
  };
  const locate = async () => {
    setMessage('بجيب موقعك...');
    const place = await devicePlace();
    if (typeof place === 'string') return setMessage(noPlaceTexts[place]);
    change(place);
    setMessage('اتحدد موقعك (مصر). بيفضل على جهازك بس.');
  };
  return (
    <>
      <div class="dz-pair">
        <CitySelect city={city} onChoose={choose} />
        <button type="button" class="dz-btn is-quiet" onClick={locate}>
          استخدمي موقع الجهاز
        </button>
      </div>
      <p class="dz-wp" role="status">
        {message}
      </p>
      <p class="dz-small">الموقع مش بيتبعت لأي مكان، وبيتخزن على جهازك بس. بيتطلب بس لما تضغطي الزر.</p>
    </>
  );
}

const typedPrayers = prayerNames.filter(([id]) => id !== 'sunrise');

function TypedTimes({ manual, change }: { manual: PrayerSettings['manual']; change: Change }) {
  const [writing, setWriting] = useState<PrayerId>();
  const write = (id: PrayerId, text: string) =>
    change({ manual: { ...manual, [id]: typedClock(text) }, typedIn: deviceZone() });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the hours without minutes that older versions kept
  useEffect(() => {
    const finished = Object.entries(manual).map(([id, typed]) => [id, finishedClock(id as PrayerId, typed)]);
    change({ manual: Object.fromEntries(finished) });
  }, []);
  return (
    <>
      <p class="dz-wp">مفيش مصدر اتقرا للمدينة دي؟ اكتبي المواعيد من مسجدك أو تقويم تثقي فيه (بصيغة ٠٥:١٢).</p>
      <div class="dz-typed">
        {typedPrayers.map(([id, name]) => {
          const typed = manual[id] ?? '';
          return (
            <div
              key={id}
              onFocusIn={() => setWriting(id)}
              onFocusOut={() => {
                setWriting(undefined);
                const finished = finishedClock(id, typed);
                if (finished !== typed) write(id, finished);
              }}
            >
              <AmountField
                keys="numeric"
                label={name}
                value={typed}
                placeholder="HH:MM"
                onChange={(text) => write(id, text)}
                hint={
                  typed.trim() &&
                  writing !== id &&
                  !isDayTime(typed) && <span role="alert">مفيش ساعة كده. راجعي الرقم.</span>
                }
              />
            </div>
          );
        })}
      </div>
    </>
  );
}

/** Folded once it is done: whoever comes back wants to see the times. */
function PlaceAndMode({ settings, change }: { settings: PrayerSettings; change: Change }) {
  const { city, mode, manual } = settings;
  const [isNew] = useState(nextPrayer(settings)?.time === '' || !isPrayerConfigured(settings));
  return (
    <details class="dz-sec dz-place" open={isNew}>
      <summary>
        <h2>مكانك{mode === 'calc' && city && `: ${city}`}</h2>
      </summary>
      <Place city={city} change={change} />
      <ChoiceRow
        label="طريقة المواعيد"
        options={[
          ['calc', 'حساب تلقائي'],
          ['manual', 'أكتب المواعيد بنفسي'],
        ]}
        value={mode}
        onChange={(mode) => change({ mode })}
      />
      {mode === 'manual' && <TypedTimes manual={manual} change={change} />}
    </details>
  );
}

/** The clock as people say it, where they would have to count: 17:05 is 5:05 م. */
function SaidClock({ time }: { time: string }) {
  const minutes = isDayTime(time) ? trimmedClockToMinutes(time) : 0;
  return minutes < 13 * 60 ? null : <small>{clockLabel(Math.floor(minutes / 60), minutes % 60)}</small>;
}

const inLocalTime = (at: number) => clockLabel(new Date(at).getHours(), new Date(at).getMinutes());

function TodaysTimes({ settings, now }: { settings: PrayerSettings; now: Date }) {
  const isTyped = settings.mode === 'manual';
  const day = dayAtPlace(settings, now);
  const times = prayerTimesForDay(settings, parseDateKey(day) ?? now);
  const next = nextPrayer(settings, now);
  const comes = next?.isTomorrow ? undefined : next;
  const clock = otherClock(settings, now);
  const at = prayersOn(settings, day).find(({ id }) => id === comes?.id)?.at;
  return (
    <SectionCard heading={isTyped ? 'مواعيدك اللي كتبتيها' : `مواعيد اليوم: ${settings.city}`}>
      <ul class="dz-vals">
        {(isTyped ? typedPrayers : prayerNames).map(([id, name]) => {
          const typed = times[id];
          const time = isDayTime(typed) ? typed : '--:--';
          return (
            <li key={id} class={id === comes?.id ? 'is-now is-lit' : undefined}>
              {name}
              {id === comes?.id && ' (الجاية)'} <SaidClock time={time} /> <b class="dz-ltr">{time}</b>
            </li>
          );
        })}
      </ul>
      {next?.isTomorrow && next.time && <p class="dz-wp">الصلاة الجاية: {nextPrayerText(next)}</p>}
      {/* Within a Ramadan the sunset moves by 20 minutes: who forgets these breaks the fast too early. */}
      {isTyped && !clock && <p class="dz-wp">المواعيد دي مش بتتغير لوحدها. راجعيها كل أسبوع، وفي رمضان كل يوم.</p>}
      {!isTyped && settings.city === devicePlaceName && (
        <p class="dz-wp">ده المكان اللي اتحدد آخر مرة. بعد السفر، دوسي «استخدمي موقع الجهاز» تاني.</p>
      )}
      {!isTyped && followsShownClock(settings, now) && (
        <p class="dz-card is-gold dz-wp">
          <b>موبايلك مش عارف التوقيت الصيفي في مصر.</b> لو ساعته متأخرة ساعة، اظبطيها: الأذان ماشي عليها.
        </p>
      )}
      {clock && (
        <div class="dz-card is-gold">
          <p class="dz-wp">
            <b>ساعة موبايلك على توقيت تاني.</b> المواعيد دي بتوقيت {clock}.
            {!isTyped && comes && at && ` ${comes.name} هييجي لما ساعة موبايلك تبقى ${inLocalTime(at)}.`} وقت السفر،
            اختاري المدينة اللي انتي فيها دلوقتي.
          </p>
        </div>
      )}
    </SectionCard>
  );
}

function Methods() {
  return (
    <details>
      <summary>المواعيد دي بتتحسب إزاي</summary>
      <p class="dz-wp">
        مدن مصر بطريقة الهيئة المصرية العامة للمساحة: الفجر لما الشمس تبقى ١٩٫٥ درجة تحت الأفق، والعشا ١٧٫٥ درجة. المغرب
        وقت الغروب، والعصر لما ضل الحاجة يزيد بقد طولها.
      </p>
      <p class="dz-wp">باقي المدن بالطريقة اللي جدول الطرق المنشور بيديها لمنطقتها:</p>
      <ul class="dz-list">
        <li>الشام وشمال أفريقيا والسودان: زي مصر.</li>
        <li>مكة ومدن الخليج: أم القرى. الفجر ١٨٫٥ درجة، والعشا بعد المغرب بساعة ونص، وفي رمضان في السعودية بساعتين.</li>
        <li>لندن وإسطنبول: رابطة العالم الإسلامي. الفجر ١٨ درجة، والعشا ١٧ درجة.</li>
        <li>
          نيويورك وتورونتو: <bdi>ISNA</bdi>. الفجر والعشا ١٥ درجة.
        </li>
        <li>كراتشي: الفجر والعشا ١٨ درجة.</li>
        <li>باريس: الفجر والعشا ١٢ درجة.</li>
      </ul>
      <p class="dz-src">
        <OutboundLink href={prayerMethodsSourceLink}>
          <bdi>PrayTimes</bdi>، طرق الحساب
        </OutboundLink>{' '}
        ·{' '}
        <OutboundLink href={prayerCalculationSourceLink}>
          <bdi>PrayTimes</bdi>، معادلات الحساب
        </OutboundLink>
      </p>
      <p class="dz-wp">
        الحساب له حدود. ما قريناش مصدر من هيئة المساحة نفسها، ومكان كل مدينة على الخريطة تقريبي ومن غير مصدر. الساعة
        بتمشي على توقيت المدينة زي ما جهازك يعرفه. في الصيف في الشمال البعيد، زي لندن، الشمس مابتنزلش كفاية تحت الأفق:
        ساعتها الفجر والعشا بييجوا مع بعض في نص الليل، والأحسن تكتبي مواعيد مسجد قريب. والصفحة دي مش بديل عن التقويم
        الرسمي.
      </p>
    </details>
  );
}

const lookEveryMs = 20_000;

/** The present, for a page that stays open. */
function useNow(): Date {
  const [, look] = useReducer((count: number, _: undefined) => count + 1, 0);
  useEffect(() => {
    const again = () => look(undefined);
    const timer = setInterval(again, lookEveryMs);
    document.addEventListener('visibilitychange', again);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', again);
    };
  }, []);
  return new Date();
}

export function PrayerTimesPage() {
  const now = useNow();
  const [stored, update] = useStoreOrMemory(prayerStore);
  const settings = stored ?? defaultPrayerSettings;
  const [chosen, say] = useState('');
  const change: Change = (change) => {
    if (change.city) say(`مواعيد اليوم: ${change.city}`);
    return update((fresh) => ({ ...(fresh ?? defaultPrayerSettings), ...change }));
  };
  return (
    <>
      <PageTitle>مواعيد الصلاة</PageTitle>
      <p class="dz-small">{longDate(dayAtPlace(settings, now))}</p>
      <p class="dz-unseen" role="status">
        {chosen}
      </p>
      <PlaceAndMode settings={settings} change={change} />
      {isPrayerConfigured(settings) ? (
        <TodaysTimes settings={settings} now={now} />
      ) : (
        <p class="dz-empty">اختاري مكانك عشان تظهر المواعيد.</p>
      )}
      <AthanNotifications
        sound={settings.sound}
        onSound={(sound) => {
          change({ sound });
          if (sound) playPrayerBeep();
        }}
      />
      {settings.mode === 'calc' && (
        <p class="dz-card is-gold dz-wp">
          <b>تحذير:</b> المواعيد دي حساب تقريبي بإحداثيات مدينة، ممكن تفرق دقايق عن تقويم مسجدك أو الجهة الرسمية. اعتمدي
          على تقويم تثقي فيه.
        </p>
      )}
      <Methods />
    </>
  );
}
