import { useState } from 'preact/hooks';
import { ReminderTruth, usePermission } from '../../kit/log/ReminderSwitch';
import { SentText } from '../../kit/log/SentText';
import { whatsappUrl } from '../../lib/whatsapp';
import { useStore } from '../../services/stores/store';
import { plainText } from '../../services/text/textPipeline';
import { adultProfiles } from '../adults';
import { familyFiles } from '../family/familyFiles';
import type { ListedMedicine } from '../medicines/ownMedicine';
import { useFollowUp } from './followUp';
import { followUpMessageText } from './followUpMessage';

const rings = 'هيجيلك تنبيه كل يوم الساعة ٨ بالليل. افتحي الصفحة وابعتي الرسالة بنفسك.';

interface EveningFollowUpCardProps {
  pid: string;
  who: string;
  meds: readonly ListedMedicine[];
}

/** A message about tomorrow that a relative sends by hand, and a reminder to do so. */
export function EveningFollowUpCard({ pid, who, meds }: EveningFollowUpCardProps) {
  // The message names appointments that may change meanwhile.
  useStore(familyFiles);
  useStore(adultProfiles);
  const [on, keep] = useFollowUp(pid);
  const [permission, ask] = usePermission();
  const [status, setStatus] = useState('');
  const message = plainText(followUpMessageText(pid, who, meds));

  const allow = async () => {
    const allowed = await ask();
    setStatus(allowed ? '' : 'من غير إذن الإشعارات مش هينفع التنبيه. الرسالة لسه بتتجهز بالزرار.');
  };
  const toggle = () => {
    if (!keep(!on)) return;
    setStatus(on ? 'اتقفل التنبيه.' : '');
    if (!on) void allow();
  };

  return (
    <section>
      <h3 class="dz-sh">رسالة المتابع بالليل</h3>
      <p class="dz-wp dz-small">
        رسالة جاهزة لبكرة (المواعيد المسجلة والدوا اللي كتبتيه). التطبيق مش بيبعت حاجة: الواتساب بيفتح والنص جاهز وأنتي
        اللي تبعتي لمين تختاري.
      </p>
      <SentText>{message}</SentText>
      <div class="dz-actions">
        <a class="dz-btn" href={whatsappUrl(message)} target="_blank" rel="noopener noreferrer">
          افتحي واتساب بالرسالة
        </a>
        <button type="button" class="dz-btn is-quiet" aria-pressed={on} onClick={toggle}>
          {on ? 'قفل تنبيه الساعة ٨ بالليل' : 'نبهيني الساعة ٨ بالليل'}
        </button>
      </div>
      <p role="status">{status}</p>
      {on && (
        <ReminderTruth
          on
          closed={rings}
          open={`${rings} في المتصفح بيطلع والموقع مفتوح بس.`}
          permission={permission}
          onAsk={allow}
        />
      )}
    </section>
  );
}
