import { isFields } from '../../../services/stores/storage';
import { defineStore } from '../../../services/stores/store';
import { fieldsOf, textOf, textsOf } from '../../../services/stores/storedJson';

/** Who does what on which day, by the id of the duty: 0 is Saturday. */
export type CareWeek = Readonly<Record<string, Readonly<Record<string, string>>>>;

export interface CareRota {
  /** Who is cared for. */
  person: string;
  /** The names of those who share the care. */
  people: string[];
  /** By the Saturday of each week. */
  plan: Record<string, CareWeek>;
}

const readDays = (days: object) =>
  Object.fromEntries(Object.entries(days).filter(([, name]) => typeof name === 'string' && name));

const readWeek = (duties: object): CareWeek =>
  Object.fromEntries(
    Object.entries(duties).flatMap(([duty, days]) => (isFields(days) ? [[duty, readDays(days)]] : [])),
  );

export const careRota = defineStore<CareRota>({
  key: 'kirot-roster-v1',
  read(json) {
    const { person, people, plan } = fieldsOf(json);
    return {
      person: textOf(person, 'الوالدة'),
      people: Array.from(new Set(textsOf(people))),
      plan: Object.fromEntries(
        Object.entries(fieldsOf(plan)).flatMap(([week, duties]) =>
          isFields(duties) ? [[week, readWeek(duties)]] : [],
        ),
      ),
    };
  },
});
