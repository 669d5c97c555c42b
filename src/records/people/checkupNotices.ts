import { daysBetween, localDateKey, parseDateKey } from '../../lib/dates';
import { adultProfiles } from '../adults';

const days = ['النهارده', 'بكره'];

/** The check-ups of all adults that are due today or tomorrow, each in one line. */
export function adultCheckupNotices(today = localDateKey()): string[] {
  return adultProfiles.load().adults.flatMap(({ name, chronic }) =>
    chronic.flatMap(({ disease, next }) => {
      const day = next.length === 10 && parseDateKey(next) ? days[daysBetween(today, next)] : undefined;
      return day ? [`ميعاد كشف ${name && `${name}: `}${disease || 'المتابعة'} ${day}`] : [];
    }),
  );
}
