import { dateTimeKey } from '../../lib/dates';
import { formatDateTime } from '../../lib/dateText';
import { toArabicDigits } from '../../lib/digits';

/** Day and time as notes have them: «٣٠ ديسمبر ٢٠٢٦، ٣:١٠ ص». */
export const timeText = (at: number) => toArabicDigits(formatDateTime(dateTimeKey(at)));
