/** What stands on the shopping list. Without a number for each day, one of it lasts one child's week. */
export interface LunchboxItem {
  name: string;
  unit: string;
  /** The unit from three on. */
  units?: string;
  day?: number;
}

export const lunchboxItems = {
  bread_baladi: { name: 'عيش بلدي', unit: 'رغيف', units: 'أرغفة', day: 1 },
  bread_toast: { name: 'عيش توست', unit: 'شريحة', units: 'شرايح', day: 2 },
  bread_fino: { name: 'عيش فينو', unit: 'رغيف', units: 'أرغفة', day: 1 },
  cheese_white: { name: 'جبنة بيضاء', unit: 'علبة' },
  cheese_roumy: { name: 'جبنة رومي', unit: 'ربع كيلو' },
  cheese_triangle: { name: 'جبنة مثلثات', unit: 'علبة' },
  labna: { name: 'لبنة', unit: 'علبة' },
  egg: { name: 'بيض', unit: 'بيضة', units: 'بيضات', day: 1 },
  foul: { name: 'فول مدمس', unit: 'علبة' },
  tahina: { name: 'طحينة', unit: 'برطمان صغير' },
  tuna: { name: 'تونة', unit: 'علبة' },
  chicken: { name: 'صدور فراخ', unit: 'ربع كيلو' },
  kibda: { name: 'كبدة فراخ', unit: 'ربع كيلو' },
  luncheon: { name: 'لانشون', unit: 'باكو' },
  cucumber: { name: 'خيار', unit: 'خيارة', units: 'خيارات', day: 1 },
  tomato: { name: 'طماطم', unit: 'طماطماية', units: 'طماطمايات', day: 1 },
  carrot: { name: 'جزر', unit: 'جزرة', units: 'جزرات', day: 1 },
  lettuce: { name: 'خس', unit: 'رأس' },
  banana: { name: 'موز', unit: 'موزة', units: 'موزات', day: 1 },
  apple: { name: 'تفاح', unit: 'تفاحة', units: 'تفاحات', day: 1 },
  orange: { name: 'برتقان', unit: 'برتقانة', units: 'برتقانات', day: 1 },
  grapes: { name: 'عنب', unit: 'ربع كيلو' },
  dates: { name: 'بلح', unit: 'ربع كيلو' },
  strawberry: { name: 'فراولة', unit: 'ربع كيلو' },
  yogurt: { name: 'زبادي', unit: 'علبة', units: 'علب', day: 1 },
  milk: { name: 'لبن', unit: 'كرتونة', units: 'كراتين', day: 1 },
  juice: { name: 'عصير فواكه', unit: 'كرتونة', units: 'كراتين', day: 1 },
  water: { name: 'مياه', unit: 'زجاجة', units: 'زجاجات', day: 1 },
  biscuit: { name: 'بسكويت شوفان', unit: 'باكو' },
  popcorn: { name: 'فشار مملح خفيف', unit: 'باكو' },
  cake: { name: 'كيك بيتي', unit: 'حتة', units: 'حتت', day: 1 },
  potato: { name: 'بطاطس', unit: 'كيلو' },
  sweet_potato: { name: 'بطاطا', unit: 'بطاطاية', units: 'بطاطايات', day: 1 },
  honey: { name: 'عسل', unit: 'برطمان صغير' },
  jam: { name: 'مربى', unit: 'برطمان صغير' },
  halva: { name: 'حلاوة طحينية', unit: 'ربع كيلو' },
  zaatar: { name: 'زعتر بالسمسم', unit: 'كيس' },
  corn: { name: 'درة مشوية', unit: 'كوز', units: 'كيزان', day: 1 },
} as const satisfies Record<string, LunchboxItem>;

export type LunchboxItemId = keyof typeof lunchboxItems;

/** Seven boxes for each age, from Saturday. */
export const lunchboxPlans = {
  b4_6: [
    ['bread_baladi', 'cheese_white', 'cucumber', 'banana', 'water'],
    ['bread_toast', 'honey', 'apple', 'yogurt', 'water'],
    ['bread_fino', 'egg', 'tomato', 'grapes', 'juice'],
    ['bread_baladi', 'labna', 'carrot', 'dates', 'water'],
    ['bread_toast', 'cheese_triangle', 'cucumber', 'orange', 'milk'],
    ['bread_fino', 'foul', 'lettuce', 'banana', 'water'],
    ['bread_baladi', 'egg', 'sweet_potato', 'strawberry', 'juice'],
  ],
  b7_9: [
    ['bread_baladi', 'cheese_white', 'cucumber', 'banana', 'biscuit', 'water'],
    ['bread_toast', 'tuna', 'lettuce', 'apple', 'juice', 'water'],
    ['bread_fino', 'egg', 'tomato', 'grapes', 'yogurt', 'water'],
    ['bread_baladi', 'foul', 'carrot', 'dates', 'popcorn', 'water'],
    ['bread_toast', 'cheese_roumy', 'cucumber', 'orange', 'cake', 'water'],
    ['bread_fino', 'chicken', 'lettuce', 'banana', 'juice', 'water'],
    ['bread_baladi', 'halva', 'apple', 'yogurt', 'corn', 'water'],
  ],
  b10_12: [
    ['bread_baladi', 'cheese_white', 'tahina', 'cucumber', 'banana', 'dates', 'water'],
    ['bread_toast', 'tuna', 'lettuce', 'apple', 'juice', 'biscuit', 'water'],
    ['bread_fino', 'egg', 'tomato', 'grapes', 'yogurt', 'water'],
    ['bread_baladi', 'kibda', 'carrot', 'dates', 'popcorn', 'water'],
    ['bread_toast', 'luncheon', 'cheese_roumy', 'cucumber', 'orange', 'cake', 'water'],
    ['bread_fino', 'chicken', 'lettuce', 'banana', 'juice', 'water'],
    ['bread_baladi', 'foul', 'zaatar', 'apple', 'yogurt', 'corn', 'water'],
  ],
} as const satisfies Record<string, readonly (readonly LunchboxItemId[])[]>;
