import { plainWithNumbers } from '../words/plainWithNumbers';

/** In mg/dL. Below 34 it may be a high one in mmol/L. */
const lowest = 34;
const low = 70;
const high = 250;
const emergency = 500;

/** 'السكر ٣١٠', 'سكر بابا طلع 55'. What follows may be an age, a weight or how long somebody has had it. */
const reading =
  /(?:^| )و?(?:ال)?سكر(?:ي|ه|ها)?(?: (?!و?(?:ال)?(?:عمر|سن|وزن|طول|ضغط|نبض|حرار|من|بقال|تراكم)|وعند)[\u0621-\u064A]+){0,4} (?:ال ?)?(\d{2,3})(?= |$)(?! (?:سن|يوم|ايام|شه|اسبوع|كيلو|حب|قرص|وحد))/;

/** 'السكر 3.1' on a device that measures in mmol/L. Between the two stands nothing that has a number of its own. */
const inMmol = /(?:^| )و?(?:ال)?سكر(?:ي|ه|ها)?(?: (?:طلع|نزل|وصل|بق[يى]|كان|صايم)){0,2} (\d{1,2}\.\d)(?= |$)/;

/** Sugar that is eaten or bought. */
const food = /(?:^| )(?:ال|ب)?(?:سعر|كيلو|معلق|معالق|كوبا|جرام|جم|جنيه)/;

/** Thirst, a breath of acetone: a high sugar of which nobody has told the number, unless something speaks of a low one. */
const soundsHigh = /عطش|ب[يت]?شرب(?!ات)|[يت]بول|ريح[هت]|اسيتون|كيتون|سكر\S* (?!مش)(?:\S+ )?\S*(?:عال|[يت]عل)[يى]/;
const soundsLow = /رعش|عرق|هبط|هبوط|وا?ط[يى]|سكر\S* (?:\S+ )?\S*نزل|نزل \S*سكر|عصير|عسل/;

export interface ToldSugar {
  /** So low or so high that it cannot wait, whatever else is told. */
  isUrgent: boolean;
  /** Whoever reads of juice first would take it. */
  isHigh: boolean;
}

/** What a text tells of somebody's sugar. */
export function toldSugarIn(description: string): ToldSugar | undefined {
  const text = plainWithNumbers(description);
  const sugar = food.test(text) ? 0 : Number(reading.exec(text)?.[1] ?? Number(inMmol.exec(text)?.[1] ?? 0) * 18);
  if (sugar < lowest) {
    return soundsHigh.test(text) && !soundsLow.test(text) ? { isUrgent: false, isHigh: true } : undefined;
  }
  return { isUrgent: sugar < low || sugar >= emergency, isHigh: sugar >= high };
}
