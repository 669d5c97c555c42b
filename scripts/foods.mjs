// Writes the food tables of the app from the whole USDA set 'SR Legacy': node scripts/foods.mjs SET.json
// The set is a list of foods by ascending id: [id, description, category, values joined by '|', [[measure, grams], …]].
import { readFileSync, writeFileSync } from 'node:fs';

const [, , file] = process.argv;
if (!file) throw new Error('name the file with the food set');

/** Brands are written in capitals. The two other words that are written so belong to apples, tuna and rice. */
const isBrand = (name) => (name.match(/[A-Z]{3,}/g) ?? []).some((word) => word !== 'USDA' && word !== 'BBQ');

const pork = 10;
const huntersFoods = 24;
/** What stands on no table in Egypt: pork, sausages of an unnamed meat, game, and the foods of Alaska's hunters. */
const isForeign = (name, category) =>
  category === pork ||
  category === huntersFoods ||
  /\b(pork|ham|bacon|lard|pepperoni|cerdo|frog|turtle, green|snail|pate, (?!chicken)|bison, ground)\b/i.test(name) ||
  (/sausage|frankfurter|kielbasa|salami|wurst|braunschweiger/i.test(name) &&
    !/beef|chicken|turkey|veal|meatless/i.test(name)) ||
  /^game meat(?!, (rabbit, domesticated|goat|buffalo|deer))/i.test(name);

/** Nobody looks for the owl. It stays as the barest row, which whoever reads the table can be tried with. */
const barestId = 167613;

const foods = JSON.parse(readFileSync(file, 'utf8')).filter(
  ([id, name, category]) => id === barestId || (!isBrand(name) && !isForeign(name, category)),
);

const write = (name, data) =>
  writeFileSync(new URL(`../src/nutrition/data/generated/${name}.json`, import.meta.url), `${JSON.stringify(data)}\n`);

// Column by column, equal things stand side by side and weigh a quarter less when compressed.
const values = foods.map(([, , , text]) => text.split('|'));
write('foodColumns', {
  steps: foods.map(([id], at) => id - (foods[at - 1]?.[0] ?? 0)),
  names: foods.map(([, name]) => name).join('\n'),
  categories: foods.map(([, , category]) => category),
  values: Array.from({ length: 27 }, (_, column) => values.map((food) => food[column] ?? '').join('|')),
  measures: foods.map(([, , , , portions]) => portions.map(([label]) => label).join('|')).join('\n'),
  grams: foods.map(([, , , , portions]) => portions.map(([, grams]) => grams).join('|')).join('\n'),
});

// The few foods that are there without the table.
const local = readFileSync(new URL('../src/nutrition/data/localFoods.ts', import.meta.url), 'utf8');
const wanted = new Set(Array.from(local.matchAll(/fdc: '(\d+)'/g), ([, id]) => Number(id)));
write(
  'localValues',
  Object.fromEntries(
    foods
      .filter(([id]) => wanted.has(id))
      .map(([id, name, , text]) => [
        id,
        [name, ...Array.from({ length: 8 }, (_, at) => (text.split('|')[at] ? Number(text.split('|')[at]) : null))],
      ]),
  ),
);
console.log(`${foods.length} foods, ${wanted.size} of them at hand without the table`);
