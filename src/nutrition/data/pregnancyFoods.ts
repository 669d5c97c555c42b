import type { FoodRecord } from '../sums/nutrients';

/** What the pages for the pregnant forbid, limit, want hot first, or leave to the doctor. */
const rules: readonly (readonly [description: RegExp, advice: string])[] = [
  [/\bliver\b/, 'بلاش كبدة ولا زيت كبد الحوت في الحمل.'],
  [/\b(shark|swordfish)\b/, 'بلاش قرش ولا أبو سيف في الحمل.'],
  [/^beverages, tea, (herb|hibiscus)/, 'في الحمل شاي الأعشاب بعد سؤال الدكتور.'],
  [/^alcoholic/, 'بلاش كحول خالص في الحمل.'],
  [/^beverages, coffee, (?!.*decaf)/, 'في الحمل فنجانين قهوة في اليوم بالكتير.'],
  [
    /^fish,.*(kippered|smoked|roe|caviar)|^cheese, (blue|roquefort|brie|camembert)|^beef, cured|bologna|pastrami|salami/,
    'في الحمل لازم يتسخن لحد ما يطلع بخار.',
  ],
  [/^(egg|fish|crustaceans|mollusks),.*\braw\b/, 'في الحمل لازم يستوي للآخر.'],
];

export const pregnancyAdvice = ({ lc }: FoodRecord): string | undefined =>
  rules.find(([description]) => description.test(lc))?.[1];
