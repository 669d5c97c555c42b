import { secondTapMs } from '../../kit/secondTap';
import { parseDateKey } from '../../lib/dates';
import { ageInMonths } from '../../records/childRecord';
import { childRecords } from '../../records/children';
import { isFields, storageGet, storageSet } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';

const kinds = ['feed', 'sleep', 'nappy'] as const;
export type BabyEventKind = (typeof kinds)[number];

export interface BabyLogEntry {
  id: number;
  /** When it was, in epoch milliseconds. */
  t: number;
  k: BabyEventKind;
  /** Of a sleep the minutes, otherwise the words of the list. */
  d: string;
}

/** The newest first, also what another phone noted. */
export const babyLog = defineStore<readonly BabyLogEntry[]>({
  key: 'kirot-baby-log',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .flatMap((stored) => {
        const [k, t] = [kinds.find((kind) => kind === stored.k), Number(stored.t)];
        return k && t > 0 ? [{ ...stored, id: Number(stored.id) || t, t, k, d: textOf(stored.d) }] : [];
      })
      .sort((one, other) => other.t - one.t),
});

/** A tired hand that taps a button twice means one feed. */
export function withEvent(log: readonly BabyLogEntry[], k: BabyEventKind, d: string, now = Date.now()) {
  const [last] = log;
  // The first tap took along the minutes that were typed.
  const isSameTap = last?.k === k && last.d.startsWith(d) && Math.abs(now - last.t) < secondTapMs;
  return isSameTap ? log : [{ id: now, t: now, k, d }, ...log].slice(0, 400);
}

const dayMs = 86_400_000;

/** What was noted in the last 24 hours: feeds, minutes of sleep, nappies. */
export function lastDay(log: readonly BabyLogEntry[], now = Date.now()) {
  const recent = log.filter(({ t }) => Math.abs(now - t) < dayMs);
  const count = (kind: BabyEventKind) => recent.filter(({ k }) => k === kind).length;
  const minutes = recent.reduce((sum, { k, d }) => sum + (k === 'sleep' ? Number.parseFloat(d) || 0 : 0), 0);
  return { feeds: count('feed'), minutes: Math.round(minutes), nappies: count('nappy') };
}

/** Whether the notes of the last 24 hours can be a whole day: somebody already noted something the day before. */
export const hasWholeDay = (log: readonly BabyLogEntry[], now = Date.now()) =>
  log.some(({ t }) => now - t >= dayMs && now - t < 2 * dayMs);

/** The feeds of a day that the first weeks need. Twins share the notes, and each has to be fed. */
export function fewestFeeds(): number {
  const births = childRecords.load().children.flatMap(({ birth }) => parseDateKey(birth)?.getTime() ?? []);
  const youngest = Math.max(...births);
  // One of them may be born after midnight.
  return 8 * Math.max(births.filter((birth) => youngest - birth < 2 * dayMs).length, 1);
}

/** The first weeks end with the second month. Of several children the notes are about the youngest. */
function isYoungestOlder(): boolean {
  const ages = childRecords.load().children.flatMap(({ birth }) => ageInMonths(birth) ?? []);
  return ages.length > 0 && Math.min(...ages) >= 2;
}

/** Plain text, '1' or '0': older versions of the app read it so. Until somebody says it, the records know. */
const newbornKey = 'kirot-baby-newborn';
export const isNewborn = () => storageGet(newbornKey, isYoungestOlder() ? '0' : '1') === '1';
export const setNewborn = (newborn: boolean) => storageSet(newbornKey, newborn ? '1' : '0');
