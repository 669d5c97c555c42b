import { expect, it } from 'vitest';
import foodTable from '../data/foodTable';
import { matchMealItems } from './matchMeal';
import { type FoodRecord, foodRecordOf } from './nutrients';

const food = (name: string, port: FoodRecord['port'] = []): FoodRecord => ({
  id: name.length,
  name,
  lc: name.toLowerCase(),
  raw: '100',
  port,
});
const whiteRice = food('Rice, white, long-grain, regular, enriched, cooked', [['cup', 158]]);
const foods = [
  food('Rice, white, long-grain, regular, raw, enriched'),
  whiteRice,
  food('Chicken, broilers or fryers, thigh, meat only, cooked, roasted'),
  food('Chicken, broilers or fryers, thigh, meat only, cooked, stewed', [
    ['unit (yield from 1 lb)', 40],
    ['thigh', 52],
  ]),
  food('Eggplant, raw'),
  food('Egg, whole, cooked, hard-boiled', [
    ['cup, chopped', 136],
    ['large', 50],
  ]),
];
const names = (text: string, list = foods) => matchMealItems(text, list).map(({ row, err }) => row?.name ?? err);

it('takes the food that is cooked as the text says, and weighs it', () => {
  const [rice, thigh] = matchMealItems('انا اكلت طبق رز متوسط مع ورك فرخه مسلوق', foods);
  expect(rice).toMatchObject({ row: whiteRice, grams: 250, gramsFrom: 'unit' });
  expect(thigh).toMatchObject({ row: { name: foods[3]?.name }, grams: 52, portionLabel: 'حصة USDA (thigh) = 52 جم' });
  expect(names('بيض')).toEqual(['Egg, whole, cooked, hard-boiled']);
});

it('says so where it knows no food', () => {
  expect(names('كنافة')).toEqual(['مش عارف الكلمة: كنافة. جربي اسم تاني أو اكتبيها بالإنجليزي.']);
  expect(names('كشري')).toEqual(['الصنف ده مش لاقيه في قاعدة USDA']);
  expect(matchMealItems('كشري')[0]).not.toHaveProperty('err');
});

it('finds the foods at hand when the table has not come, and makes no plate of sugar of a cup of tea', () => {
  const kcal = (text: string) => matchMealItems(text, []).map(({ row }) => row?.raw.split('|')[0]);
  expect(kcal('فول')).toEqual(['110']);
  expect(kcal('ساندوتش فول')).toEqual(['110']);
  expect(names('صدر فراخ مشوي', [])).toEqual([expect.stringContaining('breast, meat only, cooked, roasted')]);
  expect(kcal('كوباية شاي 2 معلقة سكر')).toEqual([undefined]);
  expect(matchMealItems('موز', [])[0]).toMatchObject({ grams: 100, gramsFrom: 'default' });
});

it('prefers a food at hand to one that only sounds alike', () => {
  expect(matchMealItems('2 موز', [food('Bananas, raw')])[0]).toMatchObject({ row: { id: 173944 }, grams: 200 });
});

it('finds one for many, and parts of longer names', () => {
  const table = foodTable.map(foodRecordOf);
  expect(names('tomatoes, kiwi, sweet potato', table)).toEqual([
    expect.stringMatching(/^Tomato/),
    expect.stringMatching(/^Kiwi/),
    expect.stringMatching(/^Sweet potato,/),
  ]);
});
