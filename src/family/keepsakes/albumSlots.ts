import { yearsOf } from '../../lib/counted';
import { addDays, parseDateKey } from '../../lib/dates';
import { arabicMonthNames, formatDate } from '../../lib/dateText';

export interface AlbumSlot {
  /** The number that a photo is kept under. */
  k: number;
  l: string;
}

/** The 15 photos of a first year. */
export const albumSlots: readonly AlbumSlot[] = [
  { k: -2, l: 'أول يوم' },
  { k: -1, l: 'أول أسبوع' },
  { k: 0, l: 'أسبوعين' },
  ...Array.from({ length: 12 }, (_, at) => ({ k: at + 1, l: `شهر ${at + 1}` })),
];

/** A birthday lies in the month after the twelve of its year. */
const birthdaySlot = (age: number): AlbumSlot => ({ k: 12 * age + 1, l: yearsOf(age) });
const ageAt = (k: number) => Math.floor((k - 1) / 12);

/** The first year, then the birthdays until today. What has a photo has its place also without a birth date. */
export function albumSlotsOf(months: number, kept: readonly number[]): readonly AlbumSlot[] {
  const birthdays = Math.max(Math.floor(months / 12), ...kept.map(ageAt), 0);
  return [...albumSlots, ...Array.from({ length: birthdays }, (_, at) => birthdaySlot(at + 1))];
}

export const albumSlotLabel = (k: number): string =>
  albumSlots.find((slot) => slot.k === k)?.l ?? birthdaySlot(ageAt(k)).l;

/** When the photo belongs there: a day, then the calendar months from that of the birth. '' without a birth date. */
export function albumSlotDate(k: number, birth: string): string {
  const born = parseDateKey(birth);
  if (!born) return '';
  if (k <= 0) return formatDate(addDays(birth, 7 * (k + 2)));
  const month = born.getMonth() + k - 1;
  return `${arabicMonthNames[month % 12]} ${born.getFullYear() + Math.floor(month / 12)}`;
}
