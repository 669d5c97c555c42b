import { isFields } from '../../../services/stores/storage';
import { defineStore } from '../../../services/stores/store';
import { entriesOf, fieldsOf, listOf, textOf } from '../../../services/stores/storedJson';

/** Money that went to somebody's health. */
export interface HealthCostRow {
  /** 'YYYY-MM-DD' */
  date: string;
  /** For whom. '' is the whole household. */
  who: string;
  /** The id of a category. */
  cat: string;
  /** In Egyptian pounds. */
  amount: number;
  note: string;
  id: string;
}

export interface HealthCostLog {
  /** In the order in which they were noted. */
  rows: HealthCostRow[];
}

const blankTexts = { date: '', who: '', cat: 'other', note: '' };

export const healthCosts = defineStore<HealthCostLog>({
  key: 'kirot-healthcost-v1',
  read: (json) => ({
    rows: entriesOf(listOf(fieldsOf(json).rows).filter(isFields), blankTexts).map((row) => ({
      ...row,
      amount: Number(textOf(row.amount)) || 0,
    })),
  }),
});
