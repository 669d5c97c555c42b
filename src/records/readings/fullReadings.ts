import { clockKey } from '../../lib/dates';
import { mostReadings, type Reading, readingKindInfo } from './readings';

/** The household's log on its way to being full. */

/** So many readings ahead somebody is told that the oldest will go. */
const toldBefore = 100;

/** The next readings that go are not all in a file yet. */
export function isLogFilling(list: readonly Reading[], takenOutAt: number): boolean {
  const room = Math.max(0, mostReadings - list.length);
  return list.slice(0, Math.max(0, toldBefore - room)).some(({ at }) => at > takenOutAt);
}

/** All of them for a table program or a doctor's computer, the oldest first. */
export const readingsTable = (list: readonly Reading[]): string =>
  [
    ['اليوم', 'الساعة', 'القياس', 'الرقم', 'الرقم الصغير', 'إمتى'],
    ...list.map(({ d, at, k, a, b = '', tag = '' }) => [
      d,
      clockKey(new Date(at)),
      `${readingKindInfo[k].n} (${readingKindInfo[k].u})`,
      a,
      b,
      tag,
    ]),
  ]
    .map((row) => row.map((cell) => `"${String(cell).replace(/"/g, '""')}"`).join(','))
    .join('\r\n');
