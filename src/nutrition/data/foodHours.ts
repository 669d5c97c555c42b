/** How long food may stand, by the published rules of the food agencies. */

/** A kind is its own label. */
export const foodKindOptions = [
  'لحمة أو فراخ',
  'سمك',
  'بيض',
  'أكل مطبوخ أو بواقي',
  'ساندوتش أو تيك أواي',
  'منتجات ألبان',
  'خضار وفاكهة مقطعة',
] as const;

export const foodPlaceOptions = [
  ['room', 'سايب برة في الأوضة'],
  ['hot', 'برة والجو حر جدا (أكتر من ٣٢ درجة)'],
  ['fridge', 'في التلاجة والكهربا قطعت'],
  ['freezer_full', 'في الفريزر والكهربا قطعت (مليان)'],
  ['freezer_half', 'في الفريزر والكهربا قطعت (نصه)'],
] as const;

export type FoodPlace = (typeof foodPlaceOptions)[number][0];

interface FoodHoursPlace {
  /** The hours for which food stays safe there. */
  limit: number;
  /** What can be chosen. `hi` is the upper bound in hours, 99 where there is none; 'u' is «not sure». */
  bands: readonly { id: string; t: string; hi: number }[];
}

export const foodHoursRules: Readonly<Record<FoodPlace, FoodHoursPlace>> = {
  room: {
    limit: 2,
    bands: [
      { id: 'a', t: 'ساعة أو أقل', hi: 1 },
      { id: 'b', t: 'أكتر من ساعة لحد ساعتين', hi: 2 },
      { id: 'c', t: 'أكتر من ساعتين لحد ٤ ساعات', hi: 4 },
      { id: 'd', t: 'أكتر من ٤ ساعات', hi: 99 },
      { id: 'u', t: 'مش متأكدة من المدة', hi: 99 },
    ],
  },
  hot: {
    limit: 1,
    bands: [
      { id: 'a', t: 'ساعة أو أقل', hi: 1 },
      { id: 'b', t: 'أكتر من ساعة لحد ساعتين', hi: 2 },
      { id: 'c', t: 'أكتر من ساعتين', hi: 99 },
      { id: 'u', t: 'مش متأكدة من المدة', hi: 99 },
    ],
  },
  fridge: {
    limit: 4,
    bands: [
      { id: 'a', t: '٤ ساعات أو أقل', hi: 4 },
      { id: 'b', t: 'أكتر من ٤ ساعات لحد ٨', hi: 8 },
      { id: 'c', t: 'أكتر من ٨ ساعات', hi: 99 },
      { id: 'u', t: 'مش متأكدة من المدة', hi: 99 },
    ],
  },
  freezer_full: {
    limit: 48,
    bands: [
      { id: 'a', t: '٢٤ ساعة أو أقل', hi: 24 },
      { id: 'b', t: 'أكتر من ٢٤ ساعة لحد ٤٨', hi: 48 },
      { id: 'c', t: 'أكتر من ٤٨ ساعة لحد ٧٢', hi: 72 },
      { id: 'd', t: 'أكتر من ٧٢ ساعة', hi: 99 },
      { id: 'u', t: 'مش متأكدة من المدة', hi: 99 },
    ],
  },
  freezer_half: {
    limit: 24,
    bands: [
      { id: 'a', t: '٢٤ ساعة أو أقل', hi: 24 },
      { id: 'b', t: 'أكتر من ٢٤ ساعة لحد ٤٨', hi: 48 },
      { id: 'c', t: 'أكتر من ٤٨ ساعة', hi: 99 },
      { id: 'u', t: 'مش متأكدة من المدة', hi: 99 },
    ],
  },
};
