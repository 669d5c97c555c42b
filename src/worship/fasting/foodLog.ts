import { defineStore } from '../../services/stores/store';
import { type Entry, entriesOf, fieldsOf, textOf } from '../../services/stores/storedJson';

const blankRow = { name: '', kcal: '', prot: '' };
/** The numbers are texts as they were typed. */
export type IfFoodRow = Entry<typeof blankRow>;

/** What was eaten on one day. `day` is written as `Date.toDateString` does. */
export interface IfFoodLog {
  day: string;
  rows: readonly IfFoodRow[];
}

export const ifFoodLog = defineStore<IfFoodLog>({
  key: 'kirot-if-foodlog-v1',
  read(json) {
    const { day, rows } = fieldsOf(json);
    return { day: textOf(day), rows: entriesOf(rows, blankRow) };
  },
});

const rowsOfToday = ({ day, rows }: IfFoodLog) => (day === new Date().toDateString() ? rows : []);
export const foodRowsToday = () => rowsOfToday(ifFoodLog.load());

/** The rows of an earlier day go with the first change of a new one. */
export const updateFoodToday = (change: (rows: readonly IfFoodRow[]) => readonly IfFoodRow[]): boolean =>
  ifFoodLog.update((log) => ({ day: new Date().toDateString(), rows: change(rowsOfToday(log)) }));
