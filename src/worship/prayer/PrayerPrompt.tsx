import { useEffect, useReducer, useRef, useState } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { allowReminders } from '../../services/reminders/planReminders';
import { storageGet, storageSet } from '../../services/stores/storage';
import { useStore } from '../../services/stores/store';
import {
  defaultPrayerSettings,
  loadPrayerSettings,
  type PrayerPlace,
  prayerAskedKey,
  prayerStore,
  presetPrayerCityFromRegistration,
} from '../prayerSettings';
import { CitySelect, devicePlace, type NoPlace } from './place';

/** Answered during this visit, also where the device does not keep the answer. */
let isAnswered = false;
/** The device's own question, while it stands open. */
export let asking: Promise<unknown> = Promise.resolve();

function canRead(): boolean {
  try {
    localStorage.getItem(prayerAskedKey);
    return true;
  } catch {
    return false;
  }
}

/** The place of the sign-up, where it came while the question stood on the page. */
let signedUpCity: string | undefined;

function isPromptDue(): boolean {
  if (isAnswered) return false;
  const settings = loadPrayerSettings();
  return settings ? settings.city === signedUpCity : storageGet(prayerAskedKey) !== '1' && canRead();
}

/** At the start of the app. Nobody has answered by that: the question does not go from under a finger. */
export function takePlaceOfRegistration(): void {
  const wasAsked = isPromptDue();
  if (presetPrayerCityFromRegistration() && wasAsked) signedUpCity = loadPrayerSettings()?.city;
}

const answeredEvent = 'kirot-prayer-answered';

/** Whether the question for a place still waits for an answer. */
export function usePlaceQuestion(): boolean {
  useStore(prayerStore);
  const [, look] = useReducer((count: number, _: Event) => count + 1, 0);
  useEffect(() => {
    addEventListener(answeredEvent, look);
    return () => removeEventListener(answeredEvent, look);
  }, []);
  return isPromptDue();
}

/** Whether the device kept a place. */
function answer(place?: PrayerPlace): boolean {
  isAnswered = true;
  storageSet(prayerAskedKey, '1');
  dispatchEvent(new Event(answeredEvent));
  if (!place) return false;
  const kept = prayerStore.update((stored) => ({ ...(stored ?? defaultPrayerSettings), ...place }));
  asking = allowReminders();
  return kept;
}

const noPlaceTexts: Record<NoPlace, string> = {
  unsupported: 'الجهاز مش بيدعم الموقع. اختاري من القايمة.',
  abroad: 'مفيش مصدر اتقرا لطريقة منطقتك من الموقع. اختاري مدينة من القايمة.',
  refused: 'مفيش إذن للموقع. اختاري من القايمة.',
};

/** Asks once for a place. Where the question stood, the answer is confirmed. */
export function PrayerPrompt() {
  const [message, setMessage] = useState('');
  const [chosen, setChosen] = useState('');
  const isAsked = usePlaceQuestion();
  const said = useRef<HTMLParagraphElement>(null);
  useFocusBehind(isAsked, said);
  if (chosen) {
    return (
      <p class="dz-card dz-wp" role="status" tabIndex={-1} ref={said}>
        {`اتحفظ مكانك: ${chosen}. مواعيد النهارده في `}
        <PageLink to="/prayer">مواعيد الصلاة</PageLink>، ومن هناك تقدري تغيّري المكان.
      </p>
    );
  }
  if (!isAsked) return null;
  const choose = (place: PrayerPlace) => {
    if (answer(place)) setChosen(place.city);
  };
  const locate = async () => {
    setMessage('بجيب موقعك...');
    const place = await devicePlace();
    if (typeof place === 'string') setMessage(noPlaceTexts[place]);
    else choose(place);
  };
  return (
    <section class="dz-sec" role="dialog" aria-label="مكانك لمواعيد الصلاة">
      <h2>تحبي أنبهك لمواعيد الصلاة؟</h2>
      <p class="dz-wp">
        اختاري مدينتك مرة واحدة، والتطبيق هيحسب المواعيد على جهازك وينبهك بشكل قصير وهادي. الموقع مش بيتبعت لأي مكان.
        بعد ما تختاري، الجهاز هيسألك تسمحي بالإشعارات — دوسي «اسمحي» عشان التنبيه يوصلك.
      </p>
      <CitySelect city="" onChoose={choose} />
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" onClick={locate}>
          استخدمي موقع الجهاز (لو سمحتي)
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={() => answer()}>
          مش دلوقتي
        </button>
      </div>
      <p class="dz-wp" role="status">
        {message}
      </p>
      <p class="dz-small">تقدري تغيّري المكان بعدين من صفحة مواعيد الصلاة.</p>
    </section>
  );
}
