import { formatDateTime } from '../../lib/dateText';
import { toArabicDigits } from '../../lib/digits';
import { toDateTimeInput } from '../../records/dateTimes';

/** Day and time as notes have them: «٣٠ ديسمبر ٢٠٢٦، ٣:١٠ ص». */
export const timeText = (at: number) => toArabicDigits(formatDateTime(toDateTimeInput(at)));
