import { dateTimeKey } from '../../lib/dates';
import { formatDate, formatDateTime } from '../../lib/dateText';

const local = (instant: string, format: (text: string) => string): string => {
  const at = Date.parse(instant);
  return Number.isNaN(at) ? '' : format(dateTimeKey(at));
};

/** The site tells its times in UTC. The owner reads them on the clock of the wall. */
export const timeOf = (instant: string): string => local(instant, formatDateTime);
export const dayOf = (instant: string): string => local(instant, formatDate);
