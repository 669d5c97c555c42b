import { padTwoDigits } from './digits';

/** Dates as people read them: day, month by its Arabic name, year, and a 12-hour time. */

export const arabicMonthNames = [
  'يناير',
  'فبراير',
  'مارس',
  'أبريل',
  'مايو',
  'يونيو',
  'يوليو',
  'أغسطس',
  'سبتمبر',
  'أكتوبر',
  'نوفمبر',
  'ديسمبر',
] as const;

/** From Sunday, as `Date.getDay` counts. The browser knows them too, but loads a whole language for them. */
export const arabicWeekdayNames = ['الأحد', 'الاثنين', 'الثلاثاء', 'الأربعاء', 'الخميس', 'الجمعة', 'السبت'] as const;

export interface DateTimeParts {
  y: number;
  m: number;
  d: number;
  h?: number;
  mi?: number;
}

export function parseDateTime(text: string): DateTimeParts | null {
  const match = /^(\d{4})-(\d{2})-(\d{2})(?:[T ](\d{2}):(\d{2}))?/.exec(text);
  if (!match) return null;
  const [, y, m, d, h, mi] = match;
  const date = { y: Number(y), m: Number(m), d: Number(d) };
  return h ? { ...date, h: Number(h), mi: Number(mi) } : date;
}

/** [year, month, day] without leading zeros, or three empty texts. */
export function parseDateParts(text: string): [string, string, string] {
  const parts = parseDateTime(text);
  return parts ? [String(parts.y), String(parts.m), String(parts.d)] : ['', '', ''];
}

/** How long something takes or lasts: 75 seconds are 1:15. */
export const minutesSecondsLabel = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${padTwoDigits(Math.floor(seconds % 60))}`;

/** 0 to 12 as people say it: 13:05 is 1:05 م. */
export function clockLabel(hours: number, minutes: number): string {
  return `${hours % 12 || 12}:${padTwoDigits(minutes)} ${hours < 12 ? 'ص' : 'م'}`;
}

export function formatDate(text: string | null | undefined): string {
  const parts = parseDateTime(text ?? '');
  return parts ? `${parts.d} ${arabicMonthNames[parts.m - 1] ?? ''} ${parts.y}` : (text ?? '');
}

export function formatDateTime(text: string | null | undefined): string {
  const parts = parseDateTime(text ?? '');
  if (parts?.h === undefined || parts.mi === undefined) return formatDate(text);
  return `${formatDate(text)}، ${clockLabel(parts.h, parts.mi)}`;
}

/** «الخميس، 8 أكتوبر 2026», or without its year. */
export function longDate(text: string, { year = true } = {}): string {
  const parts = parseDateTime(text);
  if (!parts) return text;
  const weekday = arabicWeekdayNames[new Date(parts.y, parts.m - 1, parts.d, 12).getDay()];
  return `${weekday}، ${parts.d} ${arabicMonthNames[parts.m - 1] ?? ''}${year ? ` ${parts.y}` : ''}`;
}
