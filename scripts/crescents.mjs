// Finds the months of feasts and fasting that Egypt may begin a day after the calendar: node scripts/crescents.mjs
import { writeFileSync } from 'node:fs';
import { bring } from './bring.mjs';

bring('astronomy-engine@2.1.19');
const { Body, Observer, SearchRiseSet } = await import('astronomy-engine');

const cairo = new Observer(30.0444, 31.2357, 20);
const dayMs = 86_400_000;
/** That of the Prophet's birthday, Ramadan, Shawwal. Dhu al-Hijja begins in Egypt when Makkah announces it. */
const months = [3, 9, 10];
/** Nobody in Cairo sees a crescent that sets so soon after the sun: 11 minutes were too few in March 2025, 15 enough in August. */
const sureMinutes = 13;

const calendar = new Intl.DateTimeFormat('en-u-ca-islamic-umalqura-nu-latn', { dateStyle: 'short', timeZone: 'UTC' });
const hijri = (noon) => calendar.format(noon).match(/\d+/g).map(Number);

/** How long the moon stays after the sun, on the evening of a day. Below zero when it is gone before. */
function minutesOfMoon(noon) {
  const setting = (body) => SearchRiseSet(body, cairo, -1, new Date(noon), 1).date;
  return (setting(Body.Moon) - setting(Body.Sun)) / 60_000;
}

const late = [];
for (let noon = Date.UTC(2025, 0, 1, 12); noon < Date.UTC(2038, 0, 1); noon += dayMs) {
  const [month, day, year] = hijri(noon);
  if (day === 1 && months.includes(month) && minutesOfMoon(noon - dayMs) < sureMinutes) late.push(`${year}-${month}`);
}
writeFileSync(
  new URL('../src/lib/lateCrescents.json', import.meta.url),
  `${JSON.stringify(late).replaceAll(',', ', ')}\n`,
);
