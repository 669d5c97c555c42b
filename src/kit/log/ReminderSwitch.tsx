import { Bell, BellOff, BellRing } from 'lucide-preact';
import type { ComponentChildren } from 'preact';
import { useCallback, useEffect, useState } from 'preact/hooks';
import { onReturn } from '../../services/phone/shell';
import { canNotifyInBackground, getNotificationPermission } from '../../services/reminders/notifications';
import { allowReminders } from '../../services/reminders/planReminders';
import { SwitchField, TimeField } from './fields';
import './log.css';

/** 'unknown' for the moment in which the device is asked; 'never' where the browser has no notifications at all. */
export type Permission = 'granted' | 'denied' | 'prompt' | 'unknown' | 'never';

/** What the device allows now. It is asked again when somebody comes back from the phone's settings. */
export function usePermission(): [Permission, ask: () => Promise<boolean>] {
  const [permission, setPermission] = useState<Permission>('unknown');
  const read = useCallback(async () => {
    if (!canNotifyInBackground && !('Notification' in window)) return setPermission('never');
    const answer = await getNotificationPermission();
    setPermission(answer === 'granted' || answer === 'denied' ? answer : 'prompt');
  }, []);
  useEffect(() => {
    void read();
    return onReturn(read);
  }, [read]);
  const ask = useCallback(async () => {
    const allowed = await allowReminders();
    setPermission(allowed ? 'granted' : 'denied');
    return allowed;
  }, []);
  return [permission, ask];
}

const whySilent = {
  prompt: 'الجهاز لسه ماسمحش بالإشعارات.',
  denied: canNotifyInBackground
    ? 'مش هينفع نبعت تنبيه من غير إذن. من إعدادات الموبايل: التطبيقات ← بيلان كيروت ← الإشعارات ← اسمحي، وبعدين ارجعي دوسي هنا تاني. لو مش عايزة، عادي — كل حاجة تانية شغالة من غير تنبيهات.'
    : 'مش هينفع نبعت تنبيه من غير إذن. اسمحي بالإشعارات للموقع ده من إعدادات المتصفح، وبعدين ارجعي دوسي هنا تاني. لو مش عايزة، عادي — كل حاجة تانية شغالة من غير تنبيهات.',
  never: 'المتصفح ده مافيهوش إشعارات. حمّلي التطبيق عشان يوصلك التنبيه.',
};

export interface ReminderTruthProps {
  /** Whether what is stored wants to ring. */
  on: boolean;
  /** What will happen, in the page's own words: with the app closed, only while it is open, and switched off. */
  closed?: ComponentChildren;
  open?: ComponentChildren;
  off?: ComponentChildren;
  permission: Permission;
  onAsk: () => void;
}

/** Says what will ring and what will not, also where nobody has allowed it yet. */
export function ReminderTruth({ on, permission, onAsk, ...words }: ReminderTruthProps) {
  const {
    closed = 'هيوصلك التنبيه في ميعاده، حتى والتطبيق مقفول.',
    open = 'في المتصفح التنبيه بيشتغل والموقع مفتوح بس. حمّلي التطبيق عشان يوصلك والتطبيق مقفول.',
    off = 'مش هيوصلك تنبيه.',
  } = words;
  const silent = on && permission !== 'granted' && permission !== 'unknown' && whySilent[permission];
  const rings = on && permission === 'granted';
  const look = rings && canNotifyInBackground ? 'is-on' : on ? 'is-part' : '';
  const Icon = rings ? (canNotifyInBackground ? BellRing : Bell) : BellOff;
  return (
    <>
      <p class={`dz-truth ${look}`} role="status">
        <Icon aria-hidden="true" />
        {!on && (
          <span>
            <b>مقفول</b>
            {off}
          </span>
        )}
        {rings && (
          <span>
            <b>شغال</b>
            {canNotifyInBackground ? closed : open}
          </span>
        )}
        {silent && (
          <span>
            <b>مفيش حاجة هترن</b>
            {silent}
          </span>
        )}
      </p>
      {silent && permission !== 'never' && (
        <button type="button" class="dz-btn is-quiet" onClick={onAsk}>
          اسمحي بالإشعارات
        </button>
      )}
    </>
  );
}

export interface ReminderSwitchProps extends Pick<ReminderTruthProps, 'on' | 'closed' | 'open' | 'off'> {
  label: string;
  /** Stores the choice; what is stored plans the reminder. False: the device did not keep it. */
  onChange: (on: boolean) => boolean;
  /** 'HH:MM', where the person chooses the time. */
  time?: string;
  onTime?: (time: string) => void;
  /** Words of a button beside the time, in place of the switch: to switch on, and off. */
  buttons?: readonly [on: string, off: string];
}

/** Switches a reminder on, after the device has allowed it, and tells the truth about it. */
export function ReminderSwitch({ label, on, onChange, time, onTime, buttons, ...words }: ReminderSwitchProps) {
  const [permission, ask] = usePermission();
  const [refused, setRefused] = useState(false);
  const change = async (next: boolean) => {
    const allowed = !next || permission === 'granted' || (await ask());
    setRefused(!allowed);
    if (allowed) onChange(next);
  };
  // Allowed meanwhile in the phone's settings: it is still switched off.
  const isSilent = refused && permission !== 'granted';
  return (
    <>
      {!buttons && <SwitchField label={label} value={on} onChange={change} />}
      {onTime && (
        <div class="dz-remind">
          <TimeField label="الساعة" value={time ?? ''} empty={false} step={30} onChange={onTime} />
          {buttons && (
            <button type="button" class={`dz-btn${on ? ' is-quiet' : ''}`} onClick={() => change(!on)}>
              {buttons[on ? 1 : 0]}
            </button>
          )}
        </div>
      )}
      <ReminderTruth {...words} on={on || isSilent} permission={permission} onAsk={() => void change(true)} />
    </>
  );
}
