import { readActivityWeek } from '../../guides/health/activityWeek';
import { addDays, type DateKey, localDateKey, weekStartKey } from '../../lib/dates';
import { type Fields, isFields } from '../../services/stores/storage';
import { defineStore, useStore } from '../../services/stores/store';
import { fieldsOf, textsOf } from '../../services/stores/storedJson';

/** What was done on one day. A missing field was not done. */
export interface DailyHabitDay {
  /** Morning adhkar, evening adhkar, the day's page of the Quran */
  wm?: 1;
  we?: 1;
  wq?: 1;
  /** Notes of gratitude, as written */
  g?: readonly string[];
  /** Calm exercises that were finished */
  calm?: number;
  /** Ids of people who were called, one for each call */
  call?: readonly string[];
  /** Ids of the evening's items, in the order ticked */
  ev?: readonly string[];
}

export interface DailyHabitRecord {
  days: Readonly<Record<DateKey, DailyHabitDay>>;
}

const daysKept = 120;

function readDay(stored: Fields): DailyHabitDay {
  const day: DailyHabitDay & Fields = { ...stored };
  for (const mark of ['wm', 'we', 'wq'] as const) {
    if (stored[mark]) day[mark] = 1;
    else delete day[mark];
  }
  for (const list of ['g', 'call', 'ev'] as const) {
    const texts = textsOf(stored[list]);
    if (texts.length > 0) day[list] = texts;
    else delete day[list];
  }
  const calm = Math.floor(Number(stored.calm));
  if (calm > 0) day.calm = calm;
  else delete day.calm;
  return day;
}

/** The habits of the last months, by local date. */
export const dailyRecord = defineStore<DailyHabitRecord>({
  key: 'kirot-daily-v1',
  read(json) {
    const { days } = fieldsOf(json);
    const entries = Object.entries(days === undefined ? {} : fieldsOf(days));
    return { days: Object.fromEntries(entries.flatMap(([key, day]) => (isFields(day) ? [[key, readDay(day)]] : []))) };
  },
});

/**
 * Changes a day's entry as it is stored now, and forgets the oldest days. They are counted: under a clock that runs a year
 * ahead, all of them would be long gone. False when the device did not keep it.
 */
export function updateTodayHabits(change: (entry: DailyHabitDay) => DailyHabitDay, day = localDateKey()): boolean {
  return dailyRecord.update(({ days }) => {
    const others = Object.entries(days).filter(([key]) => key !== day);
    const newest = others.sort(([one], [other]) => (one < other ? 1 : -1)).slice(0, daysKept);
    return { days: { ...Object.fromEntries(newest.reverse()), [day]: change(days[day] ?? {}) } };
  });
}

/** The record, always current, today's entry, and the way to change it. */
export function useDailyRecord(): [DailyHabitRecord, DailyHabitDay, typeof updateTodayHabits] {
  const [record] = useStore(dailyRecord);
  return [record, record.days[localDateKey()] ?? {}, updateTodayHabits];
}

export const isActiveHabitDay = (day: DailyHabitDay | undefined): boolean =>
  day !== undefined &&
  Boolean(day.wm || day.we || day.wq || day.calm || day.g?.length || day.call?.length || day.ev?.length);

/** Days in a row up to today. A day that is still to be used does not break them. */
export function habitStreak({ days }: DailyHabitRecord): number {
  const today = localDateKey();
  let day = isActiveHabitDay(days[today]) ? today : addDays(today, -1);
  let count = 0;
  for (; isActiveHabitDay(days[day]); day = addDays(day, -1)) count += 1;
  return count;
}

/** The short names of the week's days, from Saturday. */
export const habitWeekdayNames = ['السبت', 'الأحد', 'الاتنين', 'التلات', 'الأربع', 'الخميس', 'الجمعة'] as const;

/** From Saturday to Friday. */
export const weekDayKeys = (week = weekStartKey()): DateKey[] => habitWeekdayNames.map((_, day) => addDays(week, day));

export interface WeeklyHabitSummary {
  /** Days on which anything was done */
  active: number;
  /** Morning and evening adhkar. The page of the Quran does not count here. */
  wird: number;
  grat: number;
  calm: number;
  call: number;
  /** Minutes of physical activity */
  mins: number;
  /** Days of the week up to today */
  daysSoFar: number;
}

export function weeklyHabitSummary({ days }: DailyHabitRecord): WeeklyHabitSummary {
  const soFar = weekDayKeys().filter((key) => key <= localDateKey());
  const sum = (count: (day: DailyHabitDay) => number) =>
    soFar.reduce((total, key) => total + count(days[key] ?? {}), 0);
  return {
    active: sum((day) => Number(isActiveHabitDay(day))),
    wird: sum((day) => (day.wm ?? 0) + (day.we ?? 0)),
    grat: sum((day) => day.g?.length ?? 0),
    calm: sum((day) => day.calm ?? 0),
    call: sum((day) => day.call?.length ?? 0),
    mins: readActivityWeek().m,
    daysSoFar: soFar.length,
  };
}

const weekMs = 604_800_000;

/** Which of a number of rows is the week's. It moves on every Saturday, and is the same for everybody. */
export const weekRotationIndex = (rows: number, week = weekStartKey()): number =>
  Math.floor(Date.parse(week) / weekMs) % rows;

export interface ChallengeHabit {
  id: 'wird' | 'grat' | 'calm' | 'eve';
  label: string;
  isDone(day: DailyHabitDay | undefined): boolean;
  route: string;
}

/** The habits that a challenge may be about. */
export const challengeHabits: readonly ChallengeHabit[] = [
  { id: 'wird', label: 'أذكار الصباح كل يوم', isDone: (day) => Boolean(day?.wm), route: '/adhkar-sabah' },
  {
    id: 'grat',
    label: 'حاجة واحدة بحمد ربنا عليها كل يوم',
    isDone: (day) => Boolean(day?.g?.length),
    route: '/gratitude',
  },
  { id: 'calm', label: 'تهدئة ٣ دقايق كل يوم', isDone: (day) => Boolean(day?.calm), route: '/calm' },
  { id: 'eve', label: 'روتين المساء كل يوم', isDone: (day) => Boolean(day?.ev?.length), route: '/evening' },
];
