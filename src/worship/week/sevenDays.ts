import { addDays, type DateKey, parseDateKey } from '../../lib/dates';
import { defineStore } from '../../services/stores/store';
import { fieldsOf, textOf } from '../../services/stores/storedJson';
import { type ChallengeHabit, challengeHabits } from '../habits/dailyRecord';

/** One habit for seven days. */
export interface SevenDayChallenge {
  id: ChallengeHabit['id'];
  /** The first of the seven days */
  start: DateKey;
}

/** Null while there is none. A habit that nobody knows counts as none: one can choose again. */
export const sevenDayChallenge = defineStore<SevenDayChallenge | null>({
  key: 'kirot-challenge-v1',
  read(json) {
    const { id, start } = fieldsOf(json);
    const habit = challengeHabits.find((known) => known.id === id);
    return habit && parseDateKey(textOf(start)) ? { id: habit.id, start: textOf(start) } : null;
  },
});

export const daysOfChallenge = ({ start }: SevenDayChallenge): DateKey[] =>
  Array.from({ length: 7 }, (_, day) => addDays(start, day));
