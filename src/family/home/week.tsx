import { weekdayNamesFromSaturday } from '../../guides/data/lunchboxBands';
import { daysBetween, localDateKey, weekStartKey } from '../../lib/dates';

/** The week of a household: from Saturday, 0, to Friday, 6. */

export { weekdayNamesFromSaturday };

export const weekdayInitials = ['س', 'ح', 'ن', 'ث', 'ر', 'خ', 'ج'] as const;

/** Where today stands in the week. */
export const todaysPlace = (): number => daysBetween(weekStartKey(), localDateKey());

/** What the letters above a table stand for. */
export const WeekdayLegend = () => (
  <p class="dz-small dz-initials">
    {weekdayInitials.map((initial, day) => (
      <span key={initial}>
        <b>{initial}</b> {weekdayNamesFromSaturday[day]}
      </span>
    ))}
  </p>
);
