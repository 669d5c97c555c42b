const isFew = (count: number) => count % 100 >= 3 && count % 100 <= 10 && Number.isInteger(count);

/**
 * A number beside its noun as people say it: «يوم واحد», «يومين», «3 أيام», «11 يوم». The page draws the digits. In a
 * sentence that names the length of something, `spanOf` says it.
 */
export const counted = (count: number | string, one: string, few: string): string =>
  Number(count) === 1 ? `${one} ${one.endsWith('ة') ? 'واحدة' : 'واحد'}` : spanOf(count, one, few);

/** After «كل», «آخر», «بعد» and «من» a single one has no number: «آخر ليلة», «كل ساعة». */
export function spanOf(count: number | string, one: string, few: string): string {
  const number = Number(count);
  if (number === 1) return one;
  if (number === 2) return `${one.replace(/ة$/, 'ت')}ين`;
  return `${count} ${isFew(number) ? few : one}`;
}

export const secondsOf = (seconds: number | string): string => spanOf(seconds, 'ثانية', 'ثواني');
export const minutesOf = (minutes: number | string): string => spanOf(minutes, 'دقيقة', 'دقايق');
export const hoursOf = (hours: number | string): string => spanOf(hours, 'ساعة', 'ساعات');
export const daysOf = (days: number | string): string => spanOf(days, 'يوم', 'أيام');
export const monthsOf = (months: number | string): string => spanOf(months, 'شهر', 'شهور');
export const yearsOf = (years: number | string): string => spanOf(years, 'سنة', 'سنين');

/** Months as «3 سنين و4 شهور». */
export function yearsAndMonthsOf(months: number): string {
  const whole = Math.round(months);
  const rest = whole % 12;
  return yearsOf(Math.floor(whole / 12)) + (rest ? ` و${monthsOf(rest)}` : '');
}

/** When something comes that is so many days away. */
export const inDays = (days: number): string => ['النهارده', 'بكرة'][days] ?? `بعد ${daysOf(days)}`;

export const daysInARow = (days: number): string => (days > 1 ? `${daysOf(days)} ورا بعض` : 'يوم واحد');
