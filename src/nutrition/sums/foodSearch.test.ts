import { expect, it } from 'vitest';
import foodTable from '../data/foodTable';
import { pregnancyAdvice } from '../data/pregnancyFoods';
import { egyptianRecipes } from '../data/recipes';
import { dishWeight, withDishes } from './dishes';
import { foodLabel, searchEveryday } from './everydayFoods';
import { arabicFoodName, normalizeArabicFoodWord } from './foodNames';
import { foodQueryTerms, searchFoods, suggestFoods } from './foodSearch';
import { type FoodRecord, foodRecordOf, parseNutrients, recordsOf } from './nutrients';

const food = (name: string, cat = 20, port: FoodRecord['port'] = [['cup', 158]]): FoodRecord => ({
  id: name.length,
  name,
  lc: name.toLowerCase(),
  cat,
  raw: '',
  port,
});
const foods = [
  food('Babyfood, cereal, rice, dry fortified', 3),
  food('Wild rice, cooked', 20, []),
  food('Rice noodles, cooked'),
  food('Rice, white, long-grain, regular, enriched, cooked'),
  food('Rice, brown, long-grain, cooked'),
];
const found = (query: string) => searchFoods(foods, query).map(({ name }) => name);

it('puts the food itself before dishes and baby food', () => {
  const order = [4, 3, 2, 1, 0].map((at) => foods[at]?.name);
  for (const query of ['ارز', 'الرز', 'rice']) expect(found(query)).toEqual(order);
  expect(found('rice white')).toEqual([foods[3]?.name]);
  expect(found('رز ابيض')).toEqual([]);
});

it.each([
  ['ارز, فراخ', ['rice', 'chicken'], []],
  ['ارز، فراخ', ['chicken'], ['ارز،']],
  ['٢ بيض', ['egg'], ['٢']],
  ['ايس  كريم', ['ice cream'], []],
  ['ال', [], []],
  ['Café', ['caf'], []],
])('reads the query «%s»', (query, terms, unknown) => {
  expect(foodQueryTerms(query)).toEqual({ terms, unknown });
});

it('proposes what was meant', () => {
  expect(suggestFoods(foods, 'بطاطص').words).toEqual(['بطاطس', 'بطاطا']);
  expect(suggestFoods(foods, 'فراخ مشوية').words).toEqual(['فراخ', 'مشوي']);
  expect(suggestFoods(foods, 'brown rise').foods[0]).toBe(foods[4]);
});

it.each([
  ['Rice, white, long-grain, regular, enriched, cooked', 168878, 'أرز أبيض مطبوخ'],
  ['Rice, white, long-grain, regular, enriched, cooked', undefined, 'أرز، أبيض، حبة طويلة، عادي'],
  ['Chicken, broilers or fryers, breast, meat only, cooked, roasted', 1, 'فراخ، صدر، لحم بس، مطبوخ'],
  ['Beef, grilled, broiled, roasted', 1, 'لحم بقري، مشوي'],
  ['Whole-wheat bread', 1, 'كامل قمح عيش'],
  ['(Alaska Native)', 1, 'صنف من قاعدة USDA'],
])('calls «%s» by an Arabic name', (name, id, expected) => {
  expect(arabicFoodName(name, id)).toBe(expected);
});

it('folds letters, and keeps what is not reported apart from zero', () => {
  expect(normalizeArabicFoodWord(' الفَراخْ ')).toBe('الفراخ');
  const { kcal, c, fib, fe, starch } = parseNutrients({ raw: '136|22.7|5|0|||||16|4.8' });
  expect({ kcal, c, fib, fe, starch }).toEqual({ kcal: 136, c: 0, fib: null, fe: 4.8, starch: null });
});

const all = withDishes(foodTable.map(foodRecordOf));

it.each([
  ['كشري', ['كشري']],
  ['سلطة خضرا', ['سلطة خضرا']],
  ['محشي', ['محشي مشكل', 'محشي ورق عنب', 'محشي كرنب', 'محشي كوسة']],
  ['بولونيز', ['مكرونة باللحمة المفرومة']],
])('finds by «%s» what is called so', (query, names) => {
  expect(searchEveryday(recordsOf(all), query).map(foodLabel)).toEqual(names);
});

it.each([
  ['مش', 'جبنة بيضا'],
  ['زعتر', 'زعتر'],
  ['لب', 'لب سوري'],
  ['بط', 'بط'],
  ['كبدة', 'كبدة'],
  ['فول', 'فول مدمس مطبوخ (فول عريض بدون ملح)'],
])('finds by the one word «%s» the plain food, before longer words that begin so', (query, name) => {
  expect(searchEveryday(recordsOf(all), query).map(foodLabel)[0]).toBe(name);
});

it('has the rows of the table as the source gives them, also the barest', () => {
  const row = (wanted: number) => foodTable.find(([id]) => id === wanted);
  expect(row(167613)).toEqual([167613, 'Owl, horned, flesh, raw (Alaska Native)', 24, '136|22.7|5|0|||||16|4.8', []]);
  const jerky = [
    ['oz', 28.4],
    ['piece, large', 20],
    ['oz', 28.4],
  ];
  expect(row(167536)?.[4]).toEqual(jerky);
});

it('offers nothing that stands on no table here', () => {
  expect(all.filter(({ lc }) => /\b(pork|ham|bacon|walrus|whale)\b/.test(lc))).toEqual([]);
});

it.each([
  ['كبدة', 'بلاش كبدة'],
  ['رنجة', 'يتسخن'],
  ['حلبة مغلية', 'بعد سؤال الدكتور'],
  ['قهوة تركي', 'فنجانين'],
  ['جبنة بيضا', undefined],
  ['تونة', undefined],
])('tells a pregnant woman of «%s»: %s', (query, words) => {
  const [found] = searchEveryday(recordsOf(all), query);
  const advice = found && pregnancyAdvice(found);
  if (words) expect(advice).toContain(words);
  else expect(advice).toBeUndefined();
});

/** As the table of sweets gives them. */
it.each([
  ['كنافة', 255],
  ['بسبوسة', 168],
  ['قطايف بالمكسرات', 133],
])('reckons for a piece of «%s» what was published', (name, kcal) => {
  const recipe = egyptianRecipes.find((one) => one.name === name);
  const dish = all.find((food) => food.recipe === recipe);
  if (!recipe || !dish) throw new Error('no recipe');
  const reckoned = ((parseNutrients(dish).kcal ?? 0) * dishWeight(recipe)) / 100;
  expect(Math.abs(reckoned - kcal)).toBeLessThan(kcal / 50);
});
