import type { OccasionId } from '../season/occasions';

/** What the header wishes on an occasion, given the day of the Hijri month. */
export const occasionGreetings: Readonly<Record<OccasionId, (hijriDay: number) => string>> = {
  ramadan: (day) => (day === 1 ? 'رمضان كريم، النهارده أول رمضان' : 'رمضان كريم'),
  fitr: () => 'كل سنة وانتي طيبة',
  adha: () => 'كل سنة وانتي طيبة',
  mawlid: () => 'كل سنة وانتي طيبة بمناسبة المولد النبوي الشريف',
  'hijri-new-year': () => 'عام هجري مبارك',
  'gregorian-new-year': () => 'كل سنة وانتي طيبة بمناسبة رأس السنة',
  'coptic-christmas': () => 'كل سنة وانتي طيبة',
  'sham-el-nessim': () => 'شم نسيم سعيد',
};
