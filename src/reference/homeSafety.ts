import { defineStore } from '../services/stores/store';
import { fieldsOf } from '../services/stores/storedJson';

export const homeSafetyStorageKey = 'kirot-homesafe-v1';

/** Fine, to be mended, or mended since. */
export type SafetyMark = 'ok' | 'fix' | 'done';

/** Marks by the ids of the points. Points that this version does not know stay stored. */
export type HomeSafetyState = Readonly<Record<string, unknown>>;

export const homeSafety = defineStore<HomeSafetyState>({ key: homeSafetyStorageKey, read: fieldsOf });

const marks: readonly unknown[] = ['ok', 'fix', 'done'] satisfies SafetyMark[];

export const markOf = (state: HomeSafetyState, id: string): SafetyMark | undefined => {
  const mark = state[id];
  return marks.includes(mark) ? (mark as SafetyMark) : undefined;
};

/** The same answer once more takes the mark away. */
export function marked(state: HomeSafetyState, id: string, mark: SafetyMark): HomeSafetyState {
  const { [id]: before, ...rest } = state;
  return before === mark ? rest : { ...rest, [id]: mark };
}
