import { lunchboxAgeBands } from '../../../guides/data/lunchboxBands';
import { spanOf } from '../../../lib/counted';
import { toArabicDigits } from '../../../lib/digits';
import { formatHomeDate } from '../homeText';
import { type LunchboxItem, type LunchboxItemId, lunchboxItems, lunchboxPlans } from './lunchboxTables';

type Band = (typeof lunchboxAgeBands)[number];
export type LunchboxBandId = Band['id'];

export const boxKey = (band: string, day: number): string => `${band}-${day}`;

export function lunchboxBandForMonths(months: number | null): LunchboxBandId {
  if (months === null) return 'b7_9';
  if (months < 84) return 'b4_6';
  return months < 120 ? 'b7_9' : 'b10_12';
}

/** The band of an id. An id that older or newer versions stored counts as the middle one. */
export const lunchboxBand = (id: string): Band =>
  lunchboxAgeBands.find((band) => band.id === id) ?? lunchboxAgeBands[1];

export const lunchboxBandLabel = (id: string): string => lunchboxBand(id).label;

export interface Bought {
  id: LunchboxItemId;
  name: string;
  /** «علبتين», «3 أرغفة» */
  amount: string;
  /** On how many days it is eaten. */
  days: number;
}

const bought = (id: LunchboxItemId, days: number): Bought => {
  const { name, unit, units = unit, day }: LunchboxItem = lunchboxItems[id];
  return { id, name, amount: spanOf(day ? day * days : 1, unit, units), days };
};

/** What a week needs: what is eaten most often first, then in the order of the week. */
export function shoppingList(band: LunchboxBandId): Bought[] {
  const days = new Map<LunchboxItemId, number>();
  for (const id of lunchboxPlans[band].flat()) days.set(id, (days.get(id) ?? 0) + 1);
  return Array.from(days, ([id, count]) => bought(id, count)).sort((one, other) => other.days - one.days);
}

export function shoppingText(band: string, name: string): string {
  const { id, label } = lunchboxBand(band);
  return [
    `قايمة مشتريات اللانش بوكس${name && ` — ${name}`} (${label})`,
    formatHomeDate(),
    '',
    ...shoppingList(id).map((item) => `• ${item.name}: ${toArabicDigits(item.amount)}`),
  ].join('\n');
}

export const lunchboxTips = [
  'للصغيرين العنب والفراولة يتقطعوا بالطول لأربع حتت، والجزر يتبشر، ومن غير فشار قبل ٥ سنين، عشان مفيش حاجة تقف في الزور. للكبار الخيار والجزر يتقطعوا صوابع من بالليل، في علبة مقفولة كويس.',
  'التفاح والموز لونهم بيغمق بسرعة، فيروحوا صحيحين من غير تقطيع. البلح يروح من غير نواة.',
  'البيض والفراخ والتونة والفول والألبان يروحوا في شنطة بتحفظ البرودة، ومعاهم كيس تلج. من غير تلج يستحملوا ساعتين بالكتير، وفي الحر الشديد ساعة واحدة.',
  'أحسن أكل للمدرسة هو اللي بيتاكل بارد، وبيستحمل من غير تلاجة لحد الفسحة.',
  'كل حاجة في القايمة مكتوبة بكميتها لأسبوع كامل. لو هتجهزي أيام أقل، اشتري أقل.',
] as const;
