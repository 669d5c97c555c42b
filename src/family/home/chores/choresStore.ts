import { isFields } from '../../../services/stores/storage';
import { defineStore } from '../../../services/stores/store';
import { fieldsOf, textOf } from '../../../services/stores/storedJson';
import { type ByOwner, ownedByChildren, readByOwner, readWhose, type Whose } from '../whose';

/** A child's weeks by their Saturday, then the tasks by id, then the days on which they were done: 0 is Saturday. */
type Weeks = Partial<Record<string, Record<string, Record<string, true>>>>;

export interface ChoresLog extends Whose {
  /** The id of an age. Without one the child's own age counts. */
  band: string;
  log: ByOwner<Weeks>;
}

const objectsIn = (json: unknown) =>
  Object.entries(isFields(json) ? json : {}).flatMap(([key, kept]) => (isFields(kept) ? [[key, kept] as const] : []));

const readTicks = (days: object) =>
  Object.fromEntries(Object.entries(days).flatMap(([day, ticked]) => (ticked === true ? [[day, true as const]] : [])));

const readWeeks = (json: unknown): Weeks =>
  Object.fromEntries(
    objectsIn(json).map(([week, tasks]) => [
      week,
      Object.fromEntries(objectsIn(tasks).map(([task, days]) => [task, readTicks(days)])),
    ]),
  );

export const chores = defineStore<ChoresLog>({
  key: 'kirot-chores-v1',
  read(json) {
    const { band, log, ...whose } = fieldsOf(json);
    return { ...readWhose(whose), band: textOf(band), log: readByOwner(log, readWeeks) };
  },
});

ownedByChildren(chores, (state, change) => ({ ...state, log: change(state.log) }));
