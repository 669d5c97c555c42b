import type { Permission } from '../../kit/log/ReminderSwitch';
import { canNotifyInBackground } from '../../services/reminders/notifications';

/** After saving: whether it will ring, in one sentence. It is true as long as `permission` is what the device says now. */
export function savedAndRings(permission: Permission): string {
  if (permission === 'unknown') return 'اتحفظ.';
  if (permission === 'never') return 'اتحفظ، بس مش هيرن: المتصفح ده مافيهوش إشعارات.';
  if (permission !== 'granted') return 'اتحفظ، بس مش هيرن، لأن الإشعارات مقفولة.';
  return canNotifyInBackground
    ? 'اتحفظ، وهيرن في ميعاده حتى والتطبيق مقفول.'
    : 'اتحفظ. في المتصفح التذكير بيشتغل والموقع مفتوح بس؛ في التطبيق بيوصل في معاده حتى والتطبيق مقفول.';
}
