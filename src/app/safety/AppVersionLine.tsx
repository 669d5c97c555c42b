import { useState } from 'preact/hooks';
import { appVersion, appVersionCode } from '../../lib/appInfo';
import { isWorshipFlagSet, setWorshipFlag } from '../../worship/worshipMode';

/** The version. Seven taps open a switch for features that are hidden at first. */
export function AppVersionLine() {
  const [taps, setTaps] = useState(0);
  const [open, setOpen] = useState(false);
  const [on, setOn] = useState(isWorshipFlagSet);

  const tap = () => {
    if (taps === 6) setOpen(true);
    setTaps((taps + 1) % 7);
  };

  const toggle = () => {
    if (!setWorshipFlag(!on)) return;
    setOn(!on);
    setTimeout(() => location.reload(), 400);
  };

  return (
    <>
      {/* Looks like a line of text: nobody should find it by chance. */}
      <button type="button" class="dz-small dz-version" onClick={tap}>
        إصدار التطبيق: {appVersion} ({appVersionCode})
      </button>
      {open && (
        <section class="dz-sec">
          <h2>ميزات شخصية مخفية</h2>
          <p class="dz-wp">
            دي بتفتح ليكي بس على جهازك ده: القرآن ومواعيد الصلاة وإشعار الأذان والمفكرة وسجل النوم وصفحة اليوم. بتفضل
            مفعّلة بعد كده، وتقدري تقفليها من هنا في أي وقت.
          </p>
          <button type="button" class={`dz-btn${on ? '' : ' is-quiet'}`} aria-pressed={on} onClick={toggle}>
            {on ? 'مفعّلة على جهازك — دوسي للقفل' : 'فعّليها على جهازك'}
          </button>
        </section>
      )}
    </>
  );
}
