import { type DateKey, localDateKey } from '../../lib/dates';
import type { ChallengeHabit, DailyHabitRecord } from '../habits/dailyRecord';
import type { WeekStripDay } from '../habits/WeekStrip';

/** The days of a challenge as its strip shows them, numbered from 1. */
export const habitDays = (
  habit: ChallengeHabit,
  keys: readonly DateKey[],
  days: DailyHabitRecord['days'],
): WeekStripDay[] =>
  keys.map((key, at) => {
    const done = habit.isDone(days[key]);
    const name = String(at + 1);
    return {
      name,
      label: `يوم ${name}${done ? ' تم' : ''}`,
      done,
      today: key === localDateKey(),
      later: key > localDateKey(),
    };
  });
