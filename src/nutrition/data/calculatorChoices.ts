import type { FoodRecord } from '../sums/nutrients';

export interface Choice<Id extends string> {
  id: Id;
  label: string;
}

export type PersonKind = 'kid' | 'adult' | 'old';
export type SpecialState = 'none' | 'preg' | 'bf';
export type CalculatorMode = 'food' | 'sweet' | 'egy' | 'drink';
export type DrinkKind = 'juice' | 'soft' | 'hot' | 'coffee';
export type JuiceAge = '1' | '4' | '7';

export const personKinds: readonly Choice<PersonKind>[] = [
  { id: 'kid', label: 'أطفال لحد ١٢ سنة' },
  { id: 'adult', label: 'شباب وبالغين' },
  { id: 'old', label: 'كبار السن' },
];

export const specialStates: readonly Choice<SpecialState>[] = [
  { id: 'none', label: 'عادي' },
  { id: 'preg', label: 'حامل' },
  { id: 'bf', label: 'مرضعة' },
];

export const calculatorModes: readonly Choice<CalculatorMode>[] = [
  { id: 'food', label: 'أكل' },
  { id: 'sweet', label: 'حلويات' },
  { id: 'egy', label: 'أكلات مصرية (وصفات)' },
  { id: 'drink', label: 'مشروبات' },
];

export const drinkKinds: readonly Choice<DrinkKind>[] = [
  { id: 'juice', label: 'عصير طبيعي' },
  { id: 'soft', label: 'مشروب صناعي أو طاقة' },
  { id: 'hot', label: 'مشروب ساخن (شاي)' },
  { id: 'coffee', label: 'قهوة بوصفات' },
];

export const childJuiceAges: readonly Choice<JuiceAge>[] = [
  { id: '1', label: '١ إلى ٣ سنين' },
  { id: '4', label: '٤ إلى ٦ سنين' },
  { id: '7', label: '٧ إلى ١٨ سنة' },
];

const fruit = 9;
const beverages = 14;
const soft =
  /energy|carbonated|cola|lemon-lime|sports|punch|lemonade|soda|root beer|ginger ale|pepper|cream soda|fruit-flavored|drink/;
const noSoft = /tea|coffee|juice|cocoa|milk|whey|protein|infant|formula|chocolate|alcohol/;

/** Which foods of the table are drinks of a kind. */
export const drinkKindFilters: Record<Exclude<DrinkKind, 'coffee'>, (food: FoodRecord) => boolean> = {
  juice: ({ lc, cat }) =>
    lc.includes('juice') &&
    (cat === fruit || cat === beverages) &&
    !/concentrate|smoothie|drained|juice pack|frozen/.test(lc),
  soft: ({ lc, cat }) => cat === beverages && soft.test(lc) && !noSoft.test(lc),
  hot: ({ lc, cat }) => cat === beverages && /\btea\b/.test(lc) && !/ready|iced|powder|frozen|chai/.test(lc),
};

/** Of any kind that can be searched: coffee cannot. */
export const isDrinkOfAnyKind = (food: FoodRecord): boolean =>
  Object.values(drinkKindFilters).some((isOfKind) => isOfKind(food));
