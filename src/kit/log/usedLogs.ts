import { addDays, type DateKey, localDateKey } from '../../lib/dates';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';
import { onPageName } from '../pageName';

/** The page of a notebook, and the day on which something was noted there last. */
export interface UsedLog {
  path: string;
  name: string;
  day: DateKey;
}

const mostLogs = 6;

/** The last one first: whoever notes feeds eight times a day finds them on the start page. */
export const usedLogs = defineStore<readonly UsedLog[]>({
  key: 'kirot-used-logs',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .map(({ path, name, day }) => ({ path: textOf(path), name: textOf(name), day: textOf(day) }))
      .filter(({ path, name }) => /^\/[^/]/.test(path) && name),
});

/** Something was noted on the page that is open. An intimate page leaves no trace. */
export function noteLogUse(): void {
  onPageName((page) => {
    if (!page || page.intimate) return;
    const { path, name } = page;
    const [last] = usedLogs.load();
    if (last?.path === path && last.day === localDateKey()) return;
    usedLogs.update((fresh) =>
      [{ path, name, day: localDateKey() }, ...fresh.filter((log) => log.path !== path)].slice(0, mostLogs),
    );
  })();
}

/** Of today and the three days before: what was noted in a bad night is shown to the doctor days later. */
export const recentLogs = (): UsedLog[] => usedLogs.load().filter(({ day }) => day >= addDays(localDateKey(), -3));
