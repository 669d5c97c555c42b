import { daysOf } from '../../../lib/counted';
import { daysBetween, localDateKey, parseDateKey } from '../../../lib/dates';
import { toArabicDigits } from '../../../lib/digits';
import { calendarOf, formatHomeDate } from '../homeText';
import type { CabinetItem } from './cabinetStore';

/** So many days before its date a box is on its way out. */
export const cabinetSoonDays = 90;

export type ExpiryKind = 'unknown' | 'expired' | 'soon' | 'ok';

export function cabinetExpiryStatus(exp: string): { k: ExpiryKind; t: string } {
  if (!parseDateKey(exp)) return { k: 'unknown', t: 'مفيش تاريخ صلاحية' };
  const days = daysBetween(localDateKey(), exp);
  if (days < 0) return { k: 'expired', t: `منتهي من ${toArabicDigits(daysOf(-days))}` };
  const left = days === 0 ? 'صالح لحد النهارده' : `باقي ${toArabicDigits(daysOf(days))}`;
  return days <= cabinetSoonDays ? { k: 'soon', t: left } : { k: 'ok', t: `ساري — ${left}` };
}

const ofKind = (items: readonly CabinetItem[], ...kinds: ExpiryKind[]) =>
  items.filter(({ exp }) => kinds.includes(cabinetExpiryStatus(exp).k));

/** What must go, what is on its way out, what nobody can tell, and the rest. */
export const cabinetShelves = (items: readonly CabinetItem[]) => ({
  expired: ofKind(items, 'expired'),
  soon: ofKind(items, 'soon'),
  undated: ofKind(items, 'unknown'),
  valid: ofKind(items, 'ok'),
});

export function cabinetText(items: readonly CabinetItem[]): string {
  const { expired, soon } = cabinetShelves(items);
  return [
    `دولاب الدوا — ${formatHomeDate()}`,
    ...(expired.length > 0 ? ['لازم يتشال (منتهي):'] : []),
    ...expired.map(({ name, form }) => `• ${name} — ${form}`),
    ...(soon.length > 0 ? ['قرب ينتهي:'] : []),
    ...soon.map(({ name, form, exp }) => `• ${name} — ${form} — ${cabinetExpiryStatus(exp).t}`),
  ].join('\n');
}

/** For the phone's own calendar: nine in the morning of the day on which a box expires. */
export function cabinetCalendar(items: readonly CabinetItem[]): string {
  const { soon, expired } = cabinetShelves(items);
  return calendarOf(
    'Dawlab',
    [...soon, ...expired].flatMap(({ id, name, exp }) => {
      const at = `${exp.slice(0, 10).replace(/-/g, '')}T090000`;
      return [
        'BEGIN:VEVENT',
        `UID:${id}@kirot`,
        `DTSTAMP:${at}`,
        `DTSTART:${at}`,
        `SUMMARY:مراجعة صلاحية ${name}`,
        'DESCRIPTION:دولاب الدوا',
        'END:VEVENT',
      ];
    }),
  );
}
