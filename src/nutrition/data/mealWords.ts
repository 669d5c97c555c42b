/** Words of typed meals. Each is written as people write it: nothing is folded here. */

const termWords = {
  thigh: 'ورك وراك فخدة فخد',
  breast: 'صدر صدور',
  chicken: 'فراخ فرخه دجاج',
  rice: 'رز أرز ارز',
  pasta: 'مكرونة معكرونة',
  bread: 'عيش خبز',
  salad: 'سلطة سلطه',
  potato: 'بطاطس',
  'sweet potato': 'بطاطا',
  tomato: 'طماطم',
  cucumber: 'خيار',
  carrot: 'جزر',
  onion: 'بصل',
  garlic: 'ثوم',
  pepper: 'فلفل',
  eggplant: 'باذنجان',
  squash: 'كوسة كوسه',
  okra: 'بامية',
  jute: 'ملوخية',
  spinach: 'سبانخ',
  broccoli: 'بروكلي',
  cauliflower: 'قرنبيط',
  cabbage: 'كرنب',
  lettuce: 'خس',
  beef: 'لحم لحمة',
  liver: 'كبدة',
  fish: 'سمك',
  tuna: 'تونة',
  shrimp: 'جمبري',
  egg: 'بيض بيضة',
  milk: 'لبن حليب',
  yogurt: 'زبادي',
  cheese: 'جبنة جبن',
  butter: 'زبدة',
  oil: 'زيت',
  honey: 'عسل',
  sugar: 'سكر',
  tahini: 'طحينة',
  sesame: 'سمسم',
  lentil: 'عدس',
  broadbeans: 'فول',
  chickpeas: 'حمص',
  beans: 'فاصوليا',
  cowpea: 'لوبيا',
  oats: 'شوفان',
  corn: 'ذرة',
  bulgur: 'برغل',
  couscous: 'كسكسي',
  flour: 'دقيق',
  banana: 'موز',
  apple: 'تفاح',
  orange: 'برتقال',
  lemon: 'ليمون',
  mango: 'مانجو',
  grapes: 'عنب',
  watermelon: 'بطيخ',
  melon: 'شمام',
  strawberry: 'فراولة',
  guava: 'جوافة',
  pomegranate: 'رمان',
  figs: 'تين',
  peach: 'خوخ',
  apricot: 'مشمش',
  pear: 'كمثرى',
  pineapple: 'أناناس',
  kiwi: 'كيوي',
  dates: 'تمر',
  raisins: 'زبيب',
  nuts: 'مكسرات',
  almonds: 'لوز',
  hazelnuts: 'بندق',
  pistachios: 'فستق',
  cashews: 'كاجو',
  chocolate: 'شوكولاتة',
  coffee: 'قهوة',
  tea: 'شاي',
  juice: 'عصير',
  water: 'مية مياه',
  cola: 'كولا بيبسي',
  beer: 'بيرة',
  popcorn: 'فشار',
  chips: 'شيبسي',
  pizza: 'بيتزا',
  hamburger: 'برجر هامبرجر',
  sandwich: 'ساندوتش',
  cake: 'كيك',
  cookies: 'بسكوت',
  pie: 'فطير',
  jam: 'مربي',
  vinegar: 'خل',
  mayonnaise: 'مايونيز',
  catsup: 'كاتشب',
  salt: 'ملح',
  falafel: 'فلافل طعمية',
  'lentil rice': 'كشري',
};

const listed = (rows: Record<string, string>) =>
  Object.entries(rows).flatMap(([meaning, words]) => words.split(' ').map((word) => [word, meaning] as const));

/** Arabic food words and what the table calls them. */
export const mealWordTable: ReadonlyMap<string, string> = new Map(listed(termWords));

/** Words that say nothing about the food. */
export const mealDropWords: ReadonlySet<string> = new Set([
  'انا',
  'أنا',
  'اكلت',
  'أكلت',
  'كلت',
  'اكلنا',
  'أكلنا',
  'شربت',
  'شربنا',
  'احسب',
  'احسبلي',
  'احسبلى',
  'احسبلنا',
  'عدد',
  'السعرات',
  'سعرات',
  'الحرارية',
  'الحراريه',
  'كام',
  'لو',
  'سمحت',
  'النهاردة',
  'النهارده',
  'وجبة',
  'وجبه',
  'في',
  'فيها',
  'فيه',
  'بتاع',
  'بتاعة',
  'على',
  'حوالي',
  'تقريبا',
  'يعني',
  'يا',
  'ممكن',
  'قولي',
  'قوللي',
  'هو',
  'هي',
  'دي',
  'ده',
  'اللي',
  'الي',
]);

export const mealSeparatorWords: ReadonlySet<string> = new Set(['و', 'مع', '،', ',', '+', 'ثم', 'وبعدين', 'بعدين']);

const numbers = (rows: [number, string][]): ReadonlyMap<string, number> =>
  new Map(rows.flatMap(([value, words]) => words.split(' ').map((word) => [word, value] as const)));

export const mealSizeWords = numbers([
  [0.6, 'صغير صغيره صغيرة'],
  [1, 'متوسط متوسطه متوسطة وسط'],
  [1.6, 'كبير كبيره كبيرة'],
]);

export const mealNumberWords = numbers([
  [0.5, 'نص نصف'],
  [0.25, 'ربع'],
  [1, 'واحد واحدة واحده'],
  [2, 'اتنين اثنين تنين'],
  [3, 'تلاتة ثلاثة تلات'],
  [4, 'اربعة أربعة'],
  [5, 'خمسة'],
]);

export interface HouseholdUnit {
  name: string;
  words: readonly string[];
  /** Grams of one. */
  g: number;
}

export const householdUnits: readonly HouseholdUnit[] = [
  { name: 'طبق', words: ['طبق', 'اطباق', 'أطباق'], g: 250 },
  { name: 'كوباية', words: ['كوباية', 'كوب', 'كوبايه', 'كباية', 'كبايه'], g: 240 },
  { name: 'رغيف', words: ['رغيف', 'عيش', 'عيشة', 'عيشه'], g: 90 },
  { name: 'ساندوتش', words: ['ساندوتش', 'ساندويتش', 'سندوتش'], g: 150 },
  { name: 'ملعقة', words: ['ملعقة', 'معلقة', 'ملعقه', 'معلقه'], g: 15 },
  { name: 'حتة', words: ['حتة', 'قطعة', 'قطعه', 'حته'], g: 100 },
  { name: 'علبة', words: ['علبة', 'علبه'], g: 330 },
  { name: 'كيس', words: ['كيس'], g: 30 },
  { name: 'شريحة', words: ['شريحة', 'شريحه'], g: 30 },
  { name: 'فص', words: ['فص'], g: 5 },
];

/** One piece. How much it weighs depends on the food. */
export const pieceWords: ReadonlySet<string> = new Set(['حبة', 'حبه', 'حباية', 'حبات']);

const boiling: ReadonlySet<string> = new Set(['simmered', 'boiled', 'cooked']);
const cooked: ReadonlySet<string> = new Set(['cooked']);
const roasting: ReadonlySet<string> = new Set(['roasted', 'grilled', 'broiled']);
const frying: ReadonlySet<string> = new Set(['fried']);

/** How a food was cooked, and what the table calls it. */
export const cookingWords: ReadonlyMap<string, ReadonlySet<string>> = new Map([
  ...['مسلوق', 'مسلوقه', 'مسلوقة'].map((word) => [word, boiling] as const),
  ...['مطبوخ', 'مطبوخه', 'مطبوخة'].map((word) => [word, cooked] as const),
  ...['مشوي', 'مشويه', 'مشوية'].map((word) => [word, roasting] as const),
  ...['مقلي', 'مقليه', 'مقلية'].map((word) => [word, frying] as const),
]);

export const rawWords: ReadonlySet<string> = new Set(['نيء', 'نيئ', 'خام']);

export const isGramWord = (word: string | undefined): boolean =>
  word !== undefined && /^(جرام|جم|ج|غرام|جرامات|g|gm)$/i.test(word);

/** Names that the lists above lack, folded. '' is no food of the table, although one of its words is. */
export const moreMealWords: ReadonlyMap<string, string> = new Map([
  ['فول سوداني', 'peanuts'],
  ['ورق عنب', ''],
  ['بسله', 'peas'],
  ['كفته', 'beef patty'],
  ['قريش', 'cottage'],
  ['توم', 'garlic'],
  ['بلح', 'dates'],
]);

/** More words that say nothing about the food, folded. */
export const moreDropWords: ReadonlySet<string> = new Set(
  (
    'فطرت افطرت فطرنا اتغديت تغديت غديت اتغدينا اتعشيت تعشيت اتعشينا اتسحرت تسحرت فطاري فطار غدايا غدا عشايا عشا سحور سحوري ' +
    'الصبح الضهر العصر المغرب بالليل امبارح اليوم بعد قبل كان كانت عندي خدت اخدت عملت طبخت جبت حطيت عليه عليها ' +
    'عايز عايزه اعرف حابب حابه ايه النوم سعر سعره كالوري كمان بس كده كدا من شويه شوية طلبت دوقت بلعت معايا ليا لي انهارده النهارده صباح مساء الخير حامل جعان جعانه مكنتش اوي قوي جدا او وزني واحنا اكلتي وجبتي اكل اكله اكلنا شربت كلو كلوا كلنا ما احنا العيال عيالي الولاد ولادي محشيه'
  ).split(' '),
);
