import { latinNumber } from './digits';

/** Numbers that people type in another form than the one they are compared in. */

/** «ضغطي ١٨ على ١٢»: at home the last zero is left out. No pressure that a device shows lies so low. */
const fullPressure = (value: number, lowest: number): number =>
  value > 0 && value < lowest ? Math.round(value * 10) : value;
export const fullUpper = (value: number) => fullPressure(value, 30);
export const fullLower = (value: number) => fullPressure(value, 20);

/** What a device can measure. Anything else was mistyped. */
export const isPossiblePressure = (upper: number, lower: number): boolean =>
  upper > 50 && upper < 300 && lower > 20 && lower < 200;

/** «145/90», and 145 alone where nobody noted the lower number. */
export const pressureValues = (upper: number | string, lower: number | string = '', between = '/'): string =>
  Number.parseFloat(latinNumber(String(lower))) > 0 ? `${upper}${between}${lower}` : String(upper);

/** Scales for babies show grams, and no child weighs 400 kilograms. */
export const childKg = (weight: number): number => (weight >= 400 ? weight / 1000 : weight);

/** «1.65» is a height in metres, as a child's 0.95 is, and 1 or 2 the beginning of one in centimetres. */
export const heightInCm = (height: number): number =>
  height < 3 && !Number.isInteger(height) ? Math.round(height * 1000) / 10 : height;

/** In centimetres. What is less is mostly a weight, in the wrong field. */
export const shortestAdult = 100;

/** Meters show 20 to 600 mg/dL, or 1.1 to 33.3 mmol/L: what is smaller than 20 was measured in mmol/L. */
export const sugarInMg = (value: number): number => (value > 0 && value < 20 ? Math.round(value * 18) : value);

/** Far too low in one unit, far too high in the other: whoever reads the number has to look at the meter. */
export const isSugarOfEitherUnit = (value: number): boolean => value >= 20 && value <= 33.3;

/** Below this the upper pressure is low: harmless to many, and shock in somebody who is cold and dizzy. */
export const lowPressureBelow = 90;
