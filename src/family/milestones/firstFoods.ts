import { weaningFoodGroups } from '../../guides/data/weaningFoods';
import signs from './firstFoodSigns.built';

/** The first foods of a child and what is said about them, by age in months. */

export const firstFoodCount = weaningFoodGroups.reduce((sum, { items }) => sum + items.length, 0);

export function foodBand(months: number): string {
  if (months < 6) return 'قبل ٦ شهور';
  if (months === 6) return '٦ شهور';
  if (months < 10) return '٧ لـ ٩ شهور';
  return months < 12 ? '١٠ لـ ١٢ شهر' : 'بعد السنة';
}

export function foodPraise(tried: number): string {
  if (tried === 0) return 'أول أكلة هتبقى حدث كبير!';
  if (tried < 10) return 'بداية حلوة!';
  return tried < 30 ? 'ما شاء الله، شهية حلوة!' : 'ذوق شيف!';
}

export const beforeFirstFoods =
  'استني لحد حوالي ٦ شهور قبل أول أكلة، حتى لو البرطمان مكتوب عليه من ٤ شهور. اللبن لسه هو أكله الأساسي، رضاعة طبيعية أو صناعي. ارجعي هنا قرب ٦ شهور، وهتلاقي أول الأكلات.';

export const firstFoodAdvice: readonly string[] = [
  'NHS: ابدأي بالخضار اللي طعمه مش مسكر، زي البروكلي والسبانخ، ونوّعي فيه.',
  `NHS: الأكل اللي ممكن يعمل حساسية، زي البيض والسمك، يدخل نوع واحد كل مرة وبكمية صغيرة جدا. المكسرات والبذور تكون مطحونة. لو عنده أو عندكم حساسية أكل، اسألي الدكتور قبل أول مكسرات. ${signs.allergy}`,
  'NHS: قبل السنة من غير ملح ولا سكر ولا عسل. ولو جاع بين الوجبات، يرضع. لبن البقر يدخل في الطبخ بس.',
  'NHS: الأكل الناشف الصحيح ممكن يخنقه، زي المكسرات والجزر الني. العنب والطماطم الصغيرة يتقطعوا بالطول ٤ حتت. خليكي جنبه طول ما هو بياكل، واقري [تعملي إيه لو شرق](/child-first-aid).',
  `الأكلة الجديدة ممكن تاخد ١٠ محاولات أو أكتر لحد ما يحبها (NHS). قبل أول فول اسألي الدكتور، لأن أنيميا الفول منتشرة في مصر. ${signs.beans}`,
];
