import { expect, it } from 'vitest';
import foodTable from '../data/foodTable';
import { mealWordTable } from '../data/mealWords';
import { withDishes } from './dishes';
import { everydayById } from './everydayFoods';
import { foodRecordOf } from './nutrients';
import { weighMeal } from './weighMeal';

const foods = withDishes(foodTable.map(foodRecordOf));

const told = (text: string) =>
  weighMeal(text, foods).map(({ text, row, grams, unknown }) => {
    const kcal = row && Math.round((Number(row.raw.split('|')[0]) * grams) / 100);
    const food = row ? `${row.name.slice(0, 70)}, ${Math.round(grams)} g, ${kcal} kcal` : 'not known';
    return `${text}: ${food}${unknown.length > 0 ? `; not read: ${unknown.join(' ')}` : ''}`;
  });

/** Each line was looked at: the right food, a weight that people eat. Look again before you accept a new one. */
it('gives every food word an approved food and weight, alone, on a plate and cooked', async () => {
  const cooking = ['مسلوق', 'مشوي', 'مقلي', 'مطبوخ'];
  const lines = Array.from(mealWordTable.keys(), (word) => {
    const alone = told(word);
    const cooked = cooking.flatMap((how) => told(`${word} ${how}`));
    const others = cooked.filter((line) => line.split(': ')[1] !== alone[0]?.split(': ')[1]);
    return [...alone, ...told(`طبق ${word}`), ...others].join('\n  ');
  });
  await expect(`${lines.join('\n')}\n`).toMatchFileSnapshot('approved/words.txt');
});

it('reads every name of a food or a dish as that one', () => {
  const misread = [...everydayById.values()].flatMap(({ ar }) =>
    ar.filter((name) => {
      const [item, more] = weighMeal(name, foods);
      const read = item?.row && everydayById.get(item.row.id);
      return !read?.ar.includes(name) || item?.unknown.length || more;
    }),
  );
  // It comes with its sugar.
  expect(misread).toEqual(['قهوة مظبوط']);
});

it('says which spoon it weighed', () => {
  const spoons = ['معلقة سكر', 'معلقة ملح', 'معلقة عسل'].map((text) => weighMeal(text, foods)[0]?.portionLabel);
  expect(spoons).toEqual([
    'معلقة صغيرة ≈ 5 جم (تقدير الموقع)',
    'معلقة صغيرة ≈ 6 جم (تقدير الموقع)',
    'ملعقة (افتراض كبيرة) ≈ 21 جم (تقدير الموقع)',
  ]);
});

it.each([
  ['١,٥ كيلو بطيخ', [1500]],
  ['١٫٥ كيلو بطيخ', [1500]],
  ['١,٢٥٠ كيلو بطيخ', [1250]],
  ['١,٥٠٠ جم بطيخ', [1500]],
  ['٢،٥ كوباية لبن', [600]],
  ['رز ١٥٠,٢ بيضة', [150, 100]],
  ['رز ١٥٠ جم،٢ بيضة', [150, 100]],
  ['كيلو ونص برتقال', [1500]],
  ['برتقال ٢ كيلو وربع', [2250]],
  ['كيلو إلا ربع لحمة', [750]],
  ['كوباية إلا ربع لبن', [180]],
  ['تلات تربع كيلو فراخ', [750]],
  ['تلات أرباع رغيف', [67.5]],
  ['ميت جرام لوز وخمسميت جرام رز', [100, 500]],
  ['كيلو برتقال ونص رغيف', [1000, 45]],
  ['طبق محشي ورق عنب ١٥ صباع', [225]],
  ['تفاحة ونص', [270]],
  ['طبق مسقعة وعيش ونص', [250, 135]],
  ['كوباية و نص لبن', [360]],
  ['١ ١/٢ رغيف', [135]],
  ['رغيف ونص كيلو كباب', [90, 500]],
  ['٢ طعمية في نص رغيف', [50, 45]],
  ['١٠٠ جرام كبدة في رغيف', [100, 90]],
  ['ساندوتش فول في رغيف', [80, 45]],
  ['عيش ٩٠ جرام رغيف', [90]],
])('weighs «%s» whole', (text, grams) => {
  expect(weighMeal(text, foods).map((item) => item.grams)).toEqual(grams);
});

it('reads meals as people type them', async () => {
  const lines = meals.map((meal) => [meal, ...told(meal)].join('\n  '));
  await expect(`${lines.join('\n')}\n`).toMatchFileSnapshot('approved/meals.txt');
});

const meals = [
  'فطرت فول وطعمية وعيش بلدي وكوباية شاي بسكر',
  'انا اكلت طبق رز متوسط مع ورك فرخه مسلوق',
  'اتغديت ملوخية ورز وربع فرخة محمرة وسلطة خضرا',
  '٣ بيضات مسلوقين ورغيف عيش وحتة جبنة قريش',
  'شاي بلبن ومعلقتين سكر',
  'كوباية شاي 2 معلقة سكر',
  'ساندوتش فول وساندوتش طعمية وعلبة بيبسي',
  'طبق كشري كبير',
  'رز وبامية باللحمة',
  'سمكة مشوية وسلطة طحينة وعيش',
  'موزتين وتفاحة وكوباية لبن',
  'مكرونة بشاميل وحتة بانيه',
  'كوسة محشي وورق عنب',
  'محشي كرنب وفراخ مشوية',
  'نسكافيه بلبن من غير سكر',
  'عيش و٢ بيضة',
  'نص كيلو كباب وكفتة',
  'فول بالزيت الحار والليمون',
  'بيض بالبسطرمة وعيش فينو',
  'زبادي بالعسل',
  'فراخ بانيه مع بطاطس محمرة وكاتشب',
  '٥ تمرات وكوباية لبن',
  'رغيف حواوشي',
  'رغيف فول',
  'شوربة عدس وعيش محمص وليمون',
  'تونة وعيش وطماطم وخيار',
  'بيتزا حتتين وكولا',
  'رز بلبن',
  'أم علي بالمكسرات',
  'صدر فراخ مشوي ٢٠٠ جرام ورز ١٥٠ جرام',
  'فول طعمية عيش جبنة',
  'كبدة اسكندراني في عيش فينو',
  'بسلة بالجزر ورز',
  'جبنة بيضا بالطماطم والخيار',
  'عصير قصب',
  'كيس لب وفول سوداني',
  'نص رغيف بلدي وجبنة رومي',
  'حمام محشي وشوربة',
  'بليلة باللبن والسكر',
  'كوز درة مشوي',
  'سمك بلطي مقلي ورز',
  'لقمة عيش وزيتونتين',
  'رز وورق عنب',
  'نص فرخة مشوية وطحينة ومخلل',
  'اتعشيت لبنة بالزيت وخيار',
  'شربت كوبايتين قهوة',
  'حلاوة طحينية بعيش',
  'باكو بسكوت وشاي',
  'شوفان بلبن وموز',
  'مكرونة بالصلصة ولحمة مفرومة',
  '٤ صوابع كفتة مشوية',
  '٢ ساندوتش كبدة',
  'عجة بالبقدونس',
  'تلت كوباية رز',
  'كنافة بالمانجو وشاي',
  'نص لتر لبن',
  'صدور فراخ مسلوقة وخضار سوتيه',
  'ورك دجاج مشوي وأرز أبيض',
  'اكلت الصبح بيضتين مسلوقين، وعلى الغدا طبق مكرونة بالصلصة وقطعتين فراخ.',
  '2 eggs and brown rice',
  'burger and fries',
  'جوز حمام وبياض ٣ بيضات',
  'بسكوت أوريو وكانز',
  'شربات',
  'انا مريض سكر وفطرت الساعة ٨ بيضتين',
  'سكري ١٨٠ اكلت تفاحة',
  'رز ١٠٠ فراخ ١٥٠ خضار ٢٠٠',
  'كيس شيبسي بعشرة جنيه وعصير جوافة ب٢٠ جنيه',
  'باذنجان مقلي وقهوة مظبوط',
  'شاي سكر زيادة ونسكافيه ٣ في ١',
  'اسكالوب بتلو وكفتة ضاني',
  'مية جرام جبنة قريش ومية وخمسين جرام رز وكوباية مية',
  '١/٢ رغيف و½ كوباية رز/بسلة',
  'انا عندي ٦٥ سنة ووزني ٨٠ كيلو واكلت عشرين حبة عنب',
  'العيال كلو كوشري كبير بالدقة وكانز دايت',
  'محشي كرنب وكوسة وحتة لحمة',
  '١٠ صوابع محشى ورق عنب وشربة عدس',
  'طبق فته بالموزة وسلطه بلدي',
  'حتتين بسبوسة وشاي ب٢ سكر',
  'مسقعه باللحمة المفرومه وعيش رغيف ونص',
  'رز معمر وممبار وكوارع',
  'نص فطيرة بالعسل و٢٠ حبة بسلة',
  'سلطة طحينة وطاجن بامية بالموزة',
  'مأكلتش عيش بس كلت طبق رز صغير',
  'ماشربتش حاجة غير شاي',
  'بيتزا ٣ مثلثات وعصير مانجة كبير',
  'طبق كشري كبير زيادة دقة وشطة',
];
