import { addDays, type DateKey, daysBetween, localDateKey } from '../../lib/dates';
import { defineStore } from '../../services/stores/store';
import { fieldsOf } from '../../services/stores/storedJson';
import { dailyHealthQuestions } from './data/dailyHealthQuestions';

export interface DailyQuestionState {
  /** The day of the last answer, or ''. */
  last: DateKey;
  /** Days in a row with an answer, up to `last`. */
  streak: number;
  /** The answer that was chosen on that day. */
  pick?: number;
}

export const dailyQuestionStore = defineStore<DailyQuestionState>({
  key: 'kirot-dailyq-v1',
  read(json) {
    const { last, streak, pick } = fieldsOf(json);
    if (typeof last !== 'string') return { last: '', streak: 0 };
    return { last, streak: Number(streak) || 0, ...(typeof pick === 'number' && { pick }) };
  },
});

/** 1 January has the second question of the table. */
export function dailyQuestionIndex(day: DateKey = localDateKey()): number {
  const lastOfOldYear = `${String(Number(day.slice(0, 4)) - 1).padStart(4, '0')}-12-31`;
  return daysBetween(lastOfOldYear, day) % dailyHealthQuestions.length;
}

/** The first answer of a day counts. */
export function withAnswer(state: DailyQuestionState, pick: number, day: DateKey = localDateKey()): DailyQuestionState {
  if (state.last === day) return state;
  return { last: day, streak: state.last === addDays(day, -1) ? state.streak + 1 : 1, pick };
}
