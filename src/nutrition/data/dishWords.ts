/** Words of everyday meals, folded as `foldWord` does it. The foods themselves stand in `everydayFoods.json`. */

const words = (text: string): ReadonlySet<string> => new Set(text.split(' '));
const table = <Value>(rows: readonly (readonly [value: Value, words: string])[]): ReadonlyMap<string, Value> =>
  new Map(rows.flatMap(([value, text]) => text.split(' ').map((word) => [word, value] as const)));

/**
 * Dishes that the table does not hold, although words of them are foods there. They take the words beside them along:
 * «لبن شوفان» is no oats.
 */
export const unknownDishes: ReadonlySet<string> = new Set([
  ...['سمك مكرونه', 'فسيخ', 'ملوحه', 'ممبار', 'كوارع', 'حلاوه المولد', 'بلح زغلول', 'رطب', 'عصير قصب', 'قصب', 'سحلب'],
  ...['عرقسوس', 'لبن صناعي', 'لبن شوفان', 'كورن فليكس', 'كبسه', 'مندي', 'عاشوره', 'مكدوس', 'تبوله'],
  ...['فتوش', 'بابا غنوج', 'سوشي', 'سي فود', 'دقه', 'كبيبه', 'عصيده', 'شربات', 'صوابع زينب', 'كريب', 'برياني'],
  ...['زربيان', 'لحمه راس', 'حبه بركه', 'كباب حله', 'سلطه سيزر', 'قرص بعجوه'],
  // Mostly potassium, of which table salt has none
  ...['ملح دايت', 'ملح لايت', 'ملح بوتاسيوم', 'بديل ملح'],
]);

/** Words that go with a food and change nothing that the table could tell. */
export const plainWords = words(
  'بلدي طازه طازج سخن سخنه ساقع ساقعه مثلج مصري بيتي بيتى جاهز جاهزه عادي عاديه ساده فريش كتير حلو حلوه مستوي دافي دافيه تقيل خفيف ' +
    'فرن بفرن فحم طاسه جريل بخار صينيه طاجن برام اسكندراني متبل متبله سوتيه بقشر مقشر مقطع مبشور مظبوط زياده تاني مشكل احمر حمرا سوري حفنه شامي ع ريحه عائلي',
);

/** General names after a cut or a dish say what it is made of: «كفتة لحمة», «صدور فراخ». */
export const madeOfWords = words('فراخ فرخه دجاج لحمه لحم سمك بقري كندوز بتلو ضاني بلدي بانيه رومي');

/** Cuts that say more of a chicken: «فراخ مسلوقة صدر». */
export const chickenCuts = words('صدر صدور ورك وراك فخده دبوس دبابيس جناح اجنحه');

/** Who talks about an illness, and the illness: «مريض سكر» ate no sugar. */
export const illWords = words('مريض مريضه مرض عندي عنده عندها');
export const illnessWords = words('سكر السكر ضغط الضغط قلب القلب سكري السكري');
/** A person's own reading: «سكري ١٨٠». */
export const readingWords = words('سكري السكري ضغطي السكر الضغط ضغط');
export const readingLevelWords = words('عالي عاليه واطي واطيه مظبوط نازل مرتفع');
/** What numbers count that are no food: «بعشرة جنيه», «عندي ٦٥ سنة». */
export const countedWords = words('جنيه جنيهات قرش ريال سنه سنين شهر شهور مرات افراد');

/** Grams of sugar that a word about sweetness stands for. */
export const sweetnessWords = table<number>([
  [2.5, 'ريحه الريحه عالريحه'],
  [5, 'مظبوط مظبوطه'],
  [10, 'زياده'],
]);

/** What a food is without: «شاي من غير سكر». */
export const withoutWords = words('بدون بلا منغير غير');
/** What nobody ate: «ماكلتش عيش». */
export const notEatenWords = words('ماكلتش مكلتش اكلتش كلتش ماشربتش مشربتش شربتش ماخدتش مخدتش خدتش');

/** More words between foods. */
export const betweenWords = words(
  'و مع ثم وبعدين بعدين وبعدها بعدها ومع ومعاه معاه ومعاها معاها ومعاهم معاهم ومعاهم وكمان وعليه وعليها جنبه جنبها وجنبه وجنبها and with plus then',
);

/** How many. */
export const countWords = table<number>([
  [0.125, 'تمن'],
  [0.25, 'ربع'],
  [0.5, 'نص نصف'],
  [1, 'واحد واحده كامل كامله'],
  [2, 'اتنين اثنين تنين'],
  [3, 'تلاته ثلاثه تلات ثلاث'],
  [4, 'اربعه اربع'],
  [5, 'خمسه خمس'],
  [6, 'سته ست'],
  [7, 'سبعه سبع'],
  [8, 'تمانيه تمنيه تمان'],
  [9, 'تسعه تسع'],
  [10, 'عشره عشر'],
  [11, 'حداشر احداشر'],
  [12, 'اتناشر اطناشر'],
  [13, 'تلتاشر تلاتاشر'],
  [14, 'اربعتاشر'],
  [15, 'خمستاشر خمسطاشر'],
  [16, 'ستاشر'],
  [17, 'سبعتاشر'],
  [18, 'تمنتاشر'],
  [19, 'تسعتاشر'],
  [20, 'عشرين'],
  [30, 'تلاتين ثلاثين'],
  [40, 'اربعين'],
  [50, 'خمسين'],
  [60, 'ستين'],
  [70, 'سبعين'],
  [80, 'تمانين'],
  [90, 'تسعين'],
  [100, 'ميت'],
  [200, 'ميتين متين'],
  [300, 'تلتميه تلتميت'],
  [400, 'ربعميه ربعميت'],
  [500, 'خمسميه خمسميت'],
]);

export const sizeWords = table<number>([
  [0.6, 'صغير صغيره صغيرين صغننه صغار'],
  [1, 'متوسط متوسطه وسط'],
  [1.6, 'كبير كبيره كبيرين كبار'],
]);

/** Other words for a household measure. */
export const unitWords = table<string>([
  ['طبق', 'اطباق صحن سلطانيه plate bowl'],
  ['كوبايه', 'كوب كبايه اكواب كاس كاسه كوبيه كبايات cup cups glass'],
  ['رغيف', 'ارغفه'],
  ['ساندوتش', 'ساندويتش سندوتش سندويتش سندوتشات ساندوتشات ساندويتشات sandwich sandwiches'],
  ['معلقه', 'ملعقه معالق ملاعق spoon spoons'],
  ['حته', 'قطعه قطع حتت'],
  ['علبه', 'علب'],
  ['كيس', 'اكياس'],
  ['شريحه', 'شرايح سلايس slice slices'],
  ['فص', 'فصوص'],
  ['حبه', 'حبايه حبات حبايات وحده piece pieces'],
  ['صباع', 'صوابع'],
  ['قرص', 'اقراص'],
  ['سيخ', 'اسياخ'],
  ['فنجان', 'فناجين'],
  ['ازازه', 'زجاجه ازايز'],
  ['كانز', 'كان كانزايه'],
  ['باكو', 'باكت باكيت'],
  ['مج', 'ماج'],
  ['كوز', 'كيزان'],
]);

/** Measures that say nothing where they stand alone. Others are then the name of a food: «قرصة». */
export const loneMeasures = words('طبق كوبايه رغيف معلقه حته علبه كيس شريحه فص حبه');

/** Grams of a measure that every food shares. */
export const weightWords = table<number>([
  [1, 'جرام جم ج غرام جرامات g gm gram grams'],
  [1000, 'كيلو كجم كيلوجرام kg لتر'],
]);
export const millilitreWords = words('مل ملي مللي ml');

export const cookWords = table<'boiled' | 'cooked' | 'roasted' | 'fried'>([
  ['boiled', 'مسلوق مسلوقه مسلوقين مسلوقتين'],
  ['cooked', 'مطبوخ مطبوخه'],
  ['roasted', 'مشوي مشويه مشويين مشويتين شوايه'],
  ['fried', 'مقلي مقليه مقليين مقليتين محمر محمره محمرين'],
]);
export const uncookedWords = words('نيء نيي ني نيه خام ناشف ناشفه');

/** English words that say nothing about the food. */
export const englishDropWords = words('i ate had drank a an of the my for some and breakfast lunch dinner');

/** English and Latin-written names that the table has under others. */
export const latinNames: ReadonlyMap<string, string> = table([
  ['بطاطس محمرة', 'fries frys'],
  ['برجر', 'burger burgers'],
  ['شوفان', 'oatmeal oats'],
  ['توست', 'toast'],
  ['فول', 'foul ful fool'],
  ['طعمية', 'falafel taameya tameya'],
  ['شاورما', 'shawarma shawerma'],
  ['كفتة', 'kofta kofte'],
  ['ملوخية', 'molokhia molokheya mulukhiyah'],
  ['كركديه', 'karkade hibiscus'],
  ['كشري', 'koshary koshari kushari'],
  ['محشي', 'mahshi'],
  ['سلطة', 'salad'],
]);
