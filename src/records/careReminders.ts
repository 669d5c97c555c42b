import { appName } from '../lib/appInfo';
import { addDays, atClock, nextDailyTime } from '../lib/dates';
import { notificationId } from '../services/reminders/notifications';
import type { Reminder } from '../services/reminders/planReminders';
import type { AdultAppointment } from './adultRecord';
import { type ChildRecord, childNameOrDefault } from './childRecord';
import { clockTo12HourArabic, doseTimes, refillReminderAt, refillSlot } from './medicines/medicineTimes';
import type { PtoolsMedicine } from './medicines/ownMedicine';
import type { DailyReminderSetting, ScheduledMedicine } from './medicines/scheduledMedicines';
import { reminderAtDueDay, reminderAtThreeDaysBefore, upcomingChildDoses } from './vaccines/vaccineDates';

/** The reminders of one record each: when they ring, under which id, and what they say. */

export const threeDaysBeforeReminderId = (childId: string, dose: number) => notificationId(`${childId}|3`, dose);
export const dueDayReminderId = (childId: string, dose: number) => notificationId(`${childId}|0`, dose);
const appointmentReminderId = (appointmentId: string) => notificationId(`appt${appointmentId}`);
const followUpReminderId = (personId: string) => notificationId(`follow-${personId}`);

const daily = (id: number, at: number | null, title: string, body: string): Reminder[] =>
  at === null ? [] : [{ id, at, title, body, daily: true }];

export const vaccineReminders = (child: ChildRecord, now: number): Reminder[] =>
  upcomingChildDoses(child, now).flatMap(({ d, due }) => {
    const name = `تطعيم ${childNameOrDefault(child.name)}`;
    const body = `${d.vaccines} — العمر: ${d.age}`;
    return [
      {
        id: threeDaysBeforeReminderId(child.id, d.number),
        at: reminderAtThreeDaysBefore(due),
        title: `${name} بعد 3 أيام`,
        body,
      },
      { id: dueDayReminderId(child.id, d.number), at: reminderAtDueDay(due), title: `${name} النهارده`, body },
    ];
  });

export const appointmentReminder = ({ id, date, what }: AdultAppointment): Reminder => ({
  id: appointmentReminderId(id),
  at: atClock(addDays(date, -1), '09:00'),
  title: 'ميعاد بكره',
  body: what,
});

/** None of them names the medicine: anybody may see the screen. */
export function medicineReminders(medicine: PtoolsMedicine, now: number): Reminder[] {
  const lead = Number(medicine.lead) || 30;
  const body = `ميعاد دواكي بعد ${lead === 60 ? 'ساعة' : '٣٠ دقيقة'}`;
  const refillAt = refillReminderAt(medicine, now);
  return [
    ...doseTimes(medicine.rt).flatMap((clock, slot) =>
      daily(notificationId(medicine.id, slot), nextDailyTime(clock, lead), 'وقت الدوا قرّب', body),
    ),
    ...(refillAt
      ? [
          {
            id: notificationId(medicine.id, refillSlot),
            at: refillAt,
            title: 'راجعي مخزون الدوا',
            body: 'ممكن مخزون أحد أدويتك يخلص قريب. افتحي الموقع وراجعي.',
          },
        ]
      : []),
  ];
}

export const followUpReminder = (personId: string): Reminder[] =>
  daily(followUpReminderId(personId), nextDailyTime('20:00', 0), appName, 'جهّزي رسالة المتابع لبكرة وابعتيها بنفسك.');

export const householdMedicineReminders = ({ id, name, times, note }: ScheduledMedicine): Reminder[] =>
  times.flatMap((clock, slot) =>
    daily(
      notificationId(`med-${id}`, slot),
      nextDailyTime(clock, 0),
      `موعد الدواء: ${name}`,
      `الساعة ${clockTo12HourArabic(clock)}${note && ` — ${note}`}`,
    ),
  );

export const wellbeingReminder = ({ on, time }: DailyReminderSetting): Reminder[] =>
  on
    ? daily(
        notificationId('daily-main'),
        nextDailyTime(time, 0),
        appName,
        `صباح الخير. خدي دقيقة لنفسك النهارده: اشربي مية، اتحركي شوية، ونامي بدري. افتحي ${appName}.`,
      )
    : [];
