import { heightInCm, shortestAdult } from '../../lib/measured';
import { parseDecimalInput } from '../../lib/typedNumber';

/** The weight classes of adults. A value belongs to the row with lo ≤ value < hi. */
export const adultBmiClasses = [
  { r: 'أقل من ١٨.٥', n: 'نقص وزن', lo: 0, hi: 18.5 },
  { r: '١٨.٥ إلى ٢٤.٩', n: 'وزن طبيعي', lo: 18.5, hi: 25 },
  { r: '٢٥ إلى ٢٩.٩', n: 'زيادة وزن (قبل السمنة)', lo: 25, hi: 30 },
  { r: '٣٠ إلى ٣٤.٩', n: 'سمنة درجة أولى', lo: 30, hi: 35 },
  { r: '٣٥ إلى ٣٩.٩', n: 'سمنة درجة تانية', lo: 35, hi: 40 },
  { r: '٤٠ أو أكتر', n: 'سمنة درجة تالتة', lo: 40, hi: 999 },
] as const;

interface AdultBmi {
  /** With one decimal, as shown. The class is that of the exact value. */
  bmi?: { value: string; of: (typeof adultBmiClasses)[number] };
  /** Kilograms that are a normal weight for the height. */
  healthy?: readonly [from: string, to: string];
}

/** From the typed weight (kg) and height (cm). What is missing or no number gives nothing. */
export function adultBmi(weight: string, height: string): AdultBmi {
  const kg = parseDecimalInput(weight);
  const cm = heightInCm(parseDecimalInput(height));
  if (!(cm > 0)) return {};
  const weightAt = (bmi: number) => ((bmi * cm * cm) / 10_000).toFixed(1);
  const healthy = [weightAt(18.5), weightAt(24.9)] as const;
  // In this order 64 kg and 160 cm give exactly 25.
  const value = (kg * 10_000) / (cm * cm);
  const of = kg > 0 && cm >= shortestAdult && adultBmiClasses.find(({ lo, hi }) => lo <= value && value < hi);
  return of ? { bmi: { value: value.toFixed(1), of }, healthy } : { healthy };
}
