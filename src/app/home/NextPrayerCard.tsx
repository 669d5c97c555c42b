import { LinkRow } from '../../kit/links';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { nextPrayer, nextPrayerText } from '../../worship/prayer/moments';
import { prayerStore } from '../../worship/prayerSettings';
import { isWorshipModeOn } from '../../worship/worshipMode';
import pictures from './home.pictures.json';

export function NextPrayerCard() {
  useEveryMinute();
  const [settings] = useStore(prayerStore);
  const next = isWorshipModeOn() ? nextPrayer(settings) : null;
  if (!next) return null;
  return (
    <LinkRow
      to="/prayer"
      name={`الصلاة الجاية: ${nextPrayerText(next)}`}
      line="إشعار بصوت الأذان وقت كل صلاة — فعّليه من صفحة المواعيد"
      picture={pictures['/prayer']}
    />
  );
}
