import { addDays, type DateKey, localDateKey } from '../../lib/dates';
import { newRecordId } from '../../lib/ids';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { fieldsOf, textOf } from '../../services/stores/storedJson';

/** Something eaten in Ramadan: its label and its calories. */
export interface RamadanLogEntry {
  n: string;
  k: number;
  t: string;
  /** Missing in old logs. */
  id?: string;
}

/** No dawn in Egypt comes later. */
const dawnHour = 6;

/** What is eaten and drunk between iftar and dawn belongs to one day: the one that was fasted. */
export const fastedDay = (now = new Date()): DateKey =>
  now.getHours() < dawnHour ? addDays(localDateKey(now), -1) : localDateKey(now);

/** What was eaten, by the day that was fasted. */
export const ramadanLog = defineStore<Readonly<Record<string, readonly RamadanLogEntry[]>>>({
  key: 'kirot-ram-log',
  read: (json) =>
    Object.fromEntries(
      Object.entries(json === undefined ? {} : fieldsOf(json)).map(([day, entries]) => [
        day,
        (Array.isArray(entries) ? entries : [])
          .filter(isFields)
          .map((entry) => ({ ...entry, n: textOf(entry.n), k: Number(entry.k) || 0, t: textOf(entry.t) })),
      ]),
    ),
});

/** False when the device did not keep it. */
export const addToRamadanLog = (n: string, k: number, day = fastedDay()): boolean =>
  ramadanLog.update((log) => ({ ...log, [day]: [...(log[day] ?? []), { n, k, t: '', id: newRecordId() }] }));
