import values from './generated/localValues.json';

export interface LocalFoodRecord {
  id: string;
  /** Its name; a note in brackets at the end is for the eye only. */
  ar: string;
  /** Its number in the food table. */
  fdc: string;
  usda: string;
  /** Household measures; the first one is the unit of coffee recipes. */
  m: readonly { ar: string; g: number }[];
  /** Per 100 g; null where the source reports nothing. */
  n: Readonly<Record<'kcal' | 'p' | 'f' | 'c' | 'fib' | 'sug' | 'caf' | 'na', number | null>>;
}

const foods = [
  { id: 'rice', fdc: '168878', ar: 'أرز أبيض مطبوخ', m: [{ ar: 'كوب', g: 158 }] },
  { id: 'brownrice', fdc: '169704', ar: 'أرز بني مطبوخ', m: [{ ar: 'كوب', g: 202 }] },
  { id: 'couscous', fdc: '169700', ar: 'كسكسي مطبوخ', m: [{ ar: 'كوب', g: 157 }] },
  { id: 'bulgur', fdc: '170287', ar: 'برغل مطبوخ', m: [{ ar: 'كوب', g: 182 }] },
  { id: 'pasta', fdc: '169737', ar: 'مكرونة مطبوخة', m: [{ ar: 'كوب سباجتي', g: 124 }] },
  { id: 'potato', fdc: '170438', ar: 'بطاطس مسلوقة بقشرها', m: [{ ar: 'حبة (حوالي ٢.٥ بوصة)', g: 136 }] },
  { id: 'wwbread', fdc: '172688', ar: 'عيش قمح كامل', m: [{ ar: 'شريحة', g: 32 }] },
  {
    id: 'pita',
    fdc: '174915',
    ar: 'عيش بيتا أبيض',
    m: [
      { ar: 'رغيف كبير (٦.٥ بوصة)', g: 60 },
      { ar: 'رغيف صغير (٤ بوصة)', g: 28 },
    ],
  },
  {
    id: 'pitaww',
    fdc: '174916',
    ar: 'عيش بيتا قمح كامل',
    m: [
      { ar: 'رغيف كبير (٦.٥ بوصة)', g: 64 },
      { ar: 'رغيف صغير (٤ بوصة)', g: 28 },
    ],
  },
  { id: 'falafel', fdc: '172455', ar: 'فلافل (محضرة في البيت)', m: [{ ar: 'قرص (حوالي ٢.٢٥ بوصة)', g: 17 }] },
  { id: 'foul', fdc: '173753', ar: 'فول مدمس مطبوخ (فول عريض بدون ملح)', m: [{ ar: 'كوب', g: 170 }] },
  {
    id: 'hummus',
    fdc: '172454',
    ar: 'حمص بالطحينة (محضر في البيت)',
    m: [
      { ar: 'ملعقة كبيرة', g: 15 },
      { ar: 'كوب', g: 246 },
    ],
  },
  {
    id: 'lentils',
    fdc: '172421',
    ar: 'عدس مطبوخ',
    m: [
      { ar: 'كوب', g: 198 },
      { ar: 'ملعقة كبيرة', g: 12.3 },
    ],
  },
  { id: 'chickpeas', fdc: '173757', ar: 'حمص حب مطبوخ', m: [{ ar: 'كوب', g: 164 }] },
  { id: 'kidney', fdc: '173740', ar: 'فاصوليا حمراء مطبوخة', m: [{ ar: 'كوب', g: 177 }] },
  { id: 'tofu', fdc: '172475', ar: 'توفو صلب (بكبريتات الكالسيوم)', m: [{ ar: 'كوب', g: 252 }] },
  { id: 'pbutter', fdc: '174266', ar: 'زبدة فول سوداني', m: [{ ar: 'ملعقة كبيرة', g: 16 }] },
  { id: 'chicken', fdc: '171477', ar: 'صدر فراخ مشوي (من غير جلد)', m: [{ ar: 'كوب مقطع', g: 140 }] },
  { id: 'beef', fdc: '174032', ar: 'برجر لحم بقري مشوي (٨٥ في المية لحم)', m: [{ ar: 'قرص (من ربع رطل نيئ)', g: 77 }] },
  { id: 'egg', fdc: '173424', ar: 'بيضة مسلوقة', m: [{ ar: 'بيضة كبيرة', g: 50 }] },
  { id: 'tuna', fdc: '173709', ar: 'تونة معلبة بالمية (مصفاة)', m: [{ ar: 'علبة', g: 165 }] },
  { id: 'tilapia', fdc: '175177', ar: 'فيليه بلطي مطبوخ', m: [{ ar: 'فيليه', g: 87 }] },
  { id: 'burger', fdc: '170710', ar: 'هامبرجر (وجبة سريعة، بالإضافات)', m: [{ ar: 'ساندوتش', g: 171 }] },
  { id: 'cheeseburger', fdc: '170691', ar: 'تشيز برجر (وجبة سريعة)', m: [{ ar: 'ساندوتش', g: 127 }] },
  { id: 'friedchicken', fdc: '170756', ar: 'صدر فراخ مقلي (وجبة سريعة، بالجلد)', m: [{ ar: 'صدر بالجلد', g: 203 }] },
  {
    id: 'tenders',
    fdc: '173321',
    ar: 'تندرز فراخ (وجبة سريعة)',
    m: [
      { ar: 'قطعة', g: 30 },
      { ar: 'وجبة', g: 184 },
    ],
  },
  {
    id: 'fries',
    fdc: '170698',
    ar: 'بطاطس مقلية (وجبة سريعة)',
    m: [
      { ar: 'حجم صغير', g: 71 },
      { ar: 'حجم وسط', g: 117 },
      { ar: 'حجم كبير', g: 154 },
    ],
  },
  {
    id: 'banana',
    fdc: '173944',
    ar: 'موز',
    m: [
      { ar: 'موزة كبيرة (٨ إلى ٨.٩ بوصة)', g: 136 },
      { ar: 'موزة صغيرة (٦ إلى ٦.٩ بوصة)', g: 101 },
    ],
  },
  {
    id: 'apple',
    fdc: '171688',
    ar: 'تفاح بقشره',
    m: [
      { ar: 'تفاحة كبيرة', g: 223 },
      { ar: 'كوب شرائح', g: 109 },
    ],
  },
  {
    id: 'orange',
    fdc: '169097',
    ar: 'برتقال',
    m: [
      { ar: 'برتقالة كبيرة', g: 184 },
      { ar: 'برتقالة صغيرة', g: 96 },
    ],
  },
  { id: 'mango', fdc: '169910', ar: 'مانجو', m: [{ ar: 'كوب قطع', g: 165 }] },
  { id: 'dates', fdc: '168191', ar: 'تمر مجدول (منزوع النواة)', m: [{ ar: 'تمرة', g: 24 }] },
  {
    id: 'grapes',
    fdc: '174683',
    ar: 'عنب',
    m: [
      { ar: 'كوب', g: 151 },
      { ar: '١٠ حبات', g: 49 },
    ],
  },
  { id: 'watermelon', fdc: '167765', ar: 'بطيخ', m: [{ ar: 'كوب مقطع مكعبات', g: 152 }] },
  { id: 'strawberry', fdc: '167762', ar: 'فراولة', m: [{ ar: 'كوب أنصاف', g: 152 }] },
  {
    id: 'guava',
    fdc: '173044',
    ar: 'جوافة',
    m: [
      { ar: 'ثمرة (من غير القشر)', g: 55 },
      { ar: 'كوب', g: 165 },
    ],
  },
  { id: 'pomegranate', fdc: '169134', ar: 'رمان (حب)', m: [{ ar: 'كوب حب', g: 174 }] },
  {
    id: 'oj',
    fdc: '169098',
    ar: 'عصير برتقال طازج (من غير سكر مضاف)',
    m: [
      { ar: 'كوب', g: 248 },
      { ar: 'أونصة سائلة', g: 31 },
    ],
  },
  {
    id: 'aj',
    fdc: '173933',
    ar: 'عصير تفاح معلب (من غير سكر مضاف)',
    m: [
      { ar: 'كوب', g: 248 },
      { ar: 'أونصة سائلة', g: 31 },
    ],
  },
  {
    id: 'gj',
    fdc: '173042',
    ar: 'عصير عنب معلب (من غير سكر مضاف)',
    m: [
      { ar: 'كوب', g: 253 },
      { ar: 'أونصة سائلة', g: 31.6 },
    ],
  },
  { id: 'espresso', fdc: '171891', ar: 'إسبريسو', m: [{ ar: 'أونصة سائلة', g: 29.6 }] },
  { id: 'coffee', fdc: '171890', ar: 'قهوة مفلترة', m: [{ ar: 'أونصة سائلة', g: 29.6 }] },
  { id: 'milk', fdc: '171265', ar: 'لبن كامل الدسم', m: [{ ar: 'أونصة سائلة', g: 30.5 }] },
  { id: 'milk2', fdc: '171267', ar: 'لبن نص دسم (٢ في المية)', m: [{ ar: 'أونصة سائلة', g: 30.5 }] },
  { id: 'condensed', fdc: '171275', ar: 'لبن مكثف محلى', m: [{ ar: 'أونصة سائلة', g: 38.2 }] },
  { id: 'choc', fdc: '174117', ar: 'شراب شوكولاتة', m: [{ ar: 'ملعقتين كبار', g: 39 }] },
  { id: 'sugar', fdc: '169655', ar: 'سكر', m: [{ ar: 'معلقة صغيرة', g: 4.2 }] },
];

const valuesOf: Record<string, (string | number | null)[]> = values;

/** Foods that matter in Egyptian meals. They are at hand before the whole table has come, and when it does not come. */
export const localFoodTable: readonly LocalFoodRecord[] = foods.map((food) => {
  const [usda, ...numbers] = valuesOf[food.fdc] ?? [];
  const [kcal = null, p = null, f = null, c = null, fib = null, sug = null, caf = null, na = null] = numbers as (
    | number
    | null
  )[];
  return { ...food, usda: String(usda), n: { kcal, p, f, c, fib, sug, caf, na } };
});
