import { addDays, atClock, type DateKey, daysBetween, localDateKey, pregnancyDays } from '../../lib/dates';
import { notificationId } from '../../services/reminders/notifications';
import { type Reminder, registerReminders } from '../../services/reminders/planReminders';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { type Entry, entriesOf, fieldsOf, fillTexts, textOf, textsOf } from '../../services/stores/storedJson';

/** A visit, a scan or a laboratory test in her own words. One of the two may be empty. */
export type PregnancyDatedEntry = Entry<{ d: DateKey | ''; t: string }>;

/** What a woman keeps about her pregnancy. Dates are 'YYYY-MM-DD' or ''. */
export interface PregnancyFile {
  /** First day of the last period. */
  lmp: string;
  /** The day of the birth, as the doctor expects it. */
  due: string;
  /** How often she sees the doctor. */
  every: string;
  next: string;
  /** 'HH:MM' of the next visit. Nine in the morning where it is missing. */
  nextTime?: string;
  remind: boolean;
  meds: string[];
  vit: string;
  rest: string;
  move: string;
  /** By month, '1' to '9'. */
  notes: Partial<Record<string, string>>;
  visits: PregnancyDatedEntry[];
  scans: PregnancyDatedEntry[];
  labs: PregnancyDatedEntry[];
  /** Its day is also that of a pregnancy that ended without a birth. */
  birth: { date: string; note: string };
}

const partOf = (json: unknown) => (isFields(json) ? json : {});
const blankEntry = { d: '', t: '' };
const blankTexts = { lmp: '', due: '', every: '', next: '', vit: '', rest: '', move: '' };

export const pregnancyFile = defineStore<PregnancyFile>({
  key: 'kirot-preg-v1',
  read(json) {
    const { nextTime, ...stored } = fieldsOf(json);
    return {
      ...fillTexts(blankTexts, stored),
      ...(nextTime !== undefined && { nextTime: textOf(nextTime) }),
      remind: stored.remind !== false,
      meds: Array.from(new Set(textsOf(stored.meds))),
      notes: Object.fromEntries(Object.entries(partOf(stored.notes)).map(([month, note]) => [month, textOf(note)])),
      visits: entriesOf(stored.visits, blankEntry),
      scans: entriesOf(stored.scans, blankEntry),
      labs: entriesOf(stored.labs, blankEntry),
      birth: fillTexts({ date: '', note: '' }, partOf(stored.birth)),
    };
  },
});

/** Whether the pregnancy that began on that day is over, by a birth or without one: nothing counts its weeks any more. */
export const isOver = (began: string, { birth } = pregnancyFile.load(), today = localDateKey()): boolean =>
  birth.date >= began && birth.date <= today;

/** Whole weeks since the last period, or none without a date or after the end. It may lie in the future, or long ago. */
export function pregnancyWeek(file: PregnancyFile, today = localDateKey()): number | undefined {
  const start = file.lmp || (file.due && addDays(file.due, -pregnancyDays));
  const week = start && !isOver(start, file, today) ? Math.floor(daysBetween(start, today) / 7) : Number.NaN;
  return Number.isNaN(week) ? undefined : week;
}

/** Pregnant, or within six weeks of the end. A file of years ago says nothing about today. */
export function isExpecting(file: PregnancyFile, today = localDateKey()): boolean {
  const sinceEnd = file.birth.date ? daysBetween(file.birth.date, today) : Number.NaN;
  const week = pregnancyWeek(file, today) ?? -1;
  return (sinceEnd >= 0 && sinceEnd < 42) || (week >= 0 && week < 44);
}

export const pregnancyMonth = (week: number): number => Math.min(9, Math.max(1, Math.floor(week / 4.35) + 1));

/** A day before, at the hour of the visit, and an hour before. */
export function visitReminders({ next, nextTime, remind }: PregnancyFile): Reminder[] {
  if (!remind || !next) return [];
  const [hours, minutes] = (nextTime || '09:00').split(':').map((part) => Number(part) || 0);
  const clock = `${hours}:${minutes ?? 0}`;
  const body = 'افتحي ملف الحمل';
  return [
    {
      id: notificationId('preg-visit', 1),
      at: atClock(addDays(next, -1), clock),
      title: 'ميعاد زيارة الدكتور بكرة',
      body,
    },
    {
      id: notificationId('preg-visit', 2),
      at: atClock(next, clock) - 3_600_000,
      title: 'ميعاد زيارة الدكتور بعد ساعة',
      body,
    },
  ];
}

export const remindOfVisits = () =>
  registerReminders('pregnancy-visit', () => visitReminders(pregnancyFile.load()), pregnancyFile);
