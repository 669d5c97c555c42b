import { useState } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { usePermission } from '../../kit/log/ReminderSwitch';
import { appName } from '../../lib/appInfo';
import { secondsOf } from '../../lib/counted';
import {
  exactAlarmAdvice,
  notificationSelfCheck,
  sendTestNotification,
} from '../../services/reminders/notificationCheck';
import { exactAlarmsAllowed } from '../../services/reminders/notificationPlugin';
import {
  canNotifyInBackground,
  getNotificationPermission,
  notificationId,
  scheduleNotification,
} from '../../services/reminders/notifications';
import { rearmReminders } from '../../services/reminders/planReminders';

const states: Partial<Record<string, string>> = {
  granted: 'مفعّلة',
  denied: 'مقفولة — من إعدادات الجهاز: التطبيقات ← بيلان كيروت ← الإشعارات',
};
const notYet = 'لسه مش مفعّلة — دوسي «تفعيل إشعار الأذان»';

const refusedText =
  'إذن الإشعارات ماتفعّلش. من إعدادات جهازك: التطبيقات ← بيلان كيروت ← الإشعارات ← فعّليها، وبعدين ارجعي دوسي هنا تاني.';

/** What the user may count on. A browser promises less than the app on a phone. */
const promise = canNotifyInBackground
  ? {
      about:
        'في وقت كل صلاة بييجي إشعار بصوت الأذان كامل، مكتوب فيه «حان الآن موعد أذان» واسم الصلاة. الفجر له تسجيل لوحده فيه «الصلاة خير من النوم». الإشعار بييجي حتى والتطبيق مقفول. ولو التطبيق مفتوح، بيظهر جواه تنبيه قصير كمان.',
      enabled:
        'اتفعل إشعار الأذان: هيوصلك في وقت كل صلاة بصوت الأذان، حتى والتطبيق مقفول ومفيش نت. تقدري تتحكم فيه من إعدادات الإشعارات في جهازك.',
    }
  : {
      about:
        'في وقت كل صلاة بيظهر تنبيه قصير فيه اسم الصلاة. التنبيه بييجي طول ما التطبيق مفتوح بس: المتصفح ده مش بيقدر ينبهك والتطبيق مقفول.',
      enabled: 'اتفعلت الإشعارات. لو التطبيق مفتوح وانتي في حاجة تانية، هيوصلك إشعار في وقت كل صلاة.',
    };
const soundless = 'هتلاقي إشعار تجريبي بعد ١٠ ثواني. صوت الأذان نفسه بيشتغل جوه تطبيق الموبايل بس.';

const testAfterMs = 10_000;
const ring = (key: string, body: string, channel: string) =>
  scheduleNotification(notificationId(key), Date.now() + testAfterMs, appName, body, false, channel);

/** Each rings once, and says what to expect. */
const tests = {
  'جرّبي تنبيه دلوقتي': () =>
    `تمام — هتلاقي تنبيه تجريبي بعد ${secondsOf(sendTestNotification(10))}. لو مجاش، افتحي إعدادات الجهاز ← التطبيقات ← بيلان كيروت ← الإشعارات وتأكدي إنها مسموحة.`,
  'جرّبي صوت الأذان دلوقتي': () => {
    ring('test-athan', 'تجربة صوت الأذان', 'athan');
    return canNotifyInBackground
      ? 'هتلاقي إشعار بصوت الأذان بعد ١٠ ثواني. لو جه تنبيه «تجريبي» عادي ومجاش ده، يبقى قناة الأذان صوتها مقفول من إعدادات الإشعارات.'
      : soundless;
  },
  'جرّبي أذان الفجر دلوقتي': () => {
    ring('test-athan-fajr', 'تجربة أذان الفجر — الصلاة خير من النوم', 'athan-fajr');
    return canNotifyInBackground ? 'هتلاقي إشعار بأذان الفجر (فيه «الصلاة خير من النوم») بعد ١٠ ثواني.' : soundless;
  },
} as const;

type TestName = keyof typeof tests;
const firstTest: TestName = 'جرّبي تنبيه دلوقتي';
const soundTests: readonly TestName[] = ['جرّبي صوت الأذان دلوقتي', 'جرّبي أذان الفجر دلوقتي'];

const notAllowed = (test: TestName) =>
  test === firstTest
    ? 'الإشعارات مش مفعّلة، فالتنبيه التجريبي مش هيظهر. دوسي «تفعيل إشعار الأذان» الأول.'
    : 'الإشعارات مش مفعّلة. دوسي «تفعيل إشعار الأذان» الأول.';

const Said = ({ children }: { children: string }) => (
  <p class="dz-wp dz-report" role="status">
    {children}
  </p>
);

export function AthanNotifications({ sound, onSound }: { sound: boolean; onSound: (on: boolean) => void }) {
  const [permission, ask] = usePermission();
  const [enabled, setEnabled] = useState('');
  const [tested, setTested] = useState('');
  const [report, setReport] = useState('');
  const isAllowed = permission === 'granted';

  const enable = async () => {
    if (!(await ask())) return setEnabled(refusedText);
    setEnabled((await exactAlarmsAllowed()) ? promise.enabled : `مهم: ${exactAlarmAdvice} ${promise.enabled}`);
  };
  const test = async (name: TestName) => {
    if ((await getNotificationPermission()) !== 'granted') return setTested(notAllowed(name));
    rearmReminders();
    setTested(tests[name]());
  };
  const check = async () => {
    setReport('بنفحص...');
    setReport(await notificationSelfCheck());
  };
  const testButton = (name: TestName) => (
    <button key={name} type="button" class="dz-btn is-quiet" onClick={() => test(name)}>
      {name}
    </button>
  );

  return (
    <section class="dz-sec">
      <p class="dz-wp">{promise.about}</p>
      <div class="dz-actions">
        <button type="button" class={isAllowed ? 'dz-btn is-quiet' : 'dz-btn'} onClick={enable}>
          تفعيل إشعار الأذان
        </button>
      </div>
      <Said>{enabled === refusedText && isAllowed ? '' : enabled}</Said>
      <p class={`dz-status${isAllowed ? ' is-ok' : ''}`}>
        <span>
          حالة إشعارات الصلاة على الجهاز: <b>{states[permission] ?? notYet}</b>
        </span>
      </p>
      <div class="dz-actions">{testButton(firstTest)}</div>
      <details>
        <summary>الأذان ما جاش؟</summary>
        <div class="dz-actions">
          {soundTests.map(testButton)}
          <button type="button" class="dz-btn is-quiet" onClick={check}>
            افحصي حالة التنبيهات
          </button>
          <PageLink to="/athan-diag" class="dz-btn is-quiet">
            تشخيص الأذان بالأرقام
          </PageLink>
        </div>
        <Said>{report}</Said>
      </details>
      <Said>{tested}</Said>
      <label class="dz-toggle">
        نغمة قصيرة مع التنبيه الداخلي (مقفولة افتراضيًا)
        <input type="checkbox" checked={sound} onChange={(event) => onSound(event.currentTarget.checked)} />
      </label>
      <p class="dz-small">التنبيه اللي جوه التطبيق بيتأجل ومابيظهرش طول ما انتي في صفحات الطوارئ والإسعافات الأولية.</p>
    </section>
  );
}
