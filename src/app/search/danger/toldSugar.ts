import { plainWithNumbers } from '../words/plainWithNumbers';

/** In mg/dL. Below 34 it may be a high one in mmol/L. */
const lowest = 34;
const low = 70;
const high = 250;
const emergency = 500;

/** 'السكر ٣١٠', 'سكر بابا طلع 55'. What follows may be an age, a weight or how long somebody has had it. */
const reading =
  /(?:^| )و?(?:ال)?سكر(?:ي|ه|ها)?(?: (?!و?(?:ال)?(?:عمر|سن|وزن|طول|ضغط|نبض|حرار|من|بقال|تراكم)|وعند)[\u0621-\u064A]+){0,4} (\d{2,3})(?= |$)(?! (?:سن|يوم|ايام|شه|اسبوع|كيلو|حب|قرص|وحد))/;

/** Sugar that is eaten or bought. */
const food = /(?:^| )(?:ال|ب)?(?:سعر|كيلو|معلق|معالق|كوبا|جرام|جم|جنيه)/;

export interface ToldSugar {
  /** So low or so high that it cannot wait, whatever else is told. */
  isUrgent: boolean;
  /** Whoever reads of juice first would take it. */
  isHigh: boolean;
}

/** What somebody's sugar means whose number a text tells. */
export function toldSugarIn(description: string): ToldSugar | undefined {
  const text = plainWithNumbers(description);
  const sugar = food.test(text) ? 0 : Number(reading.exec(text)?.[1] ?? 0);
  if (sugar < lowest) return undefined;
  return { isUrgent: sugar < low || sugar >= emergency, isHigh: sugar >= high };
}
