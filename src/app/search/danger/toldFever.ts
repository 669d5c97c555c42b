import { type Fever, feverOf } from '../../../guides/child/feverLimits';
import { toArabicDigits } from '../../../lib/digits';
import { plainWithNumbers } from '../words/plainWithNumbers';

const counts = ['', '', '', 'تلات', 'اربع', 'خمس', 'ست', 'سبع', 'تمن', 'تسع', 'عشر'];

/** In months. */
const units: readonly (readonly [unit: RegExp, months: number])[] = [
  [/^(?:يوم|ايام)/, 1 / 30],
  [/^(?:اسبوع|اسابيع)/, 1 / 4],
  [/^شه/, 1],
  [/^سن/, 12],
];

/** An age, or how long it has lasted: 'سخن من يومين'. */
const time =
  /(?:^| )(?:(من|بقال\S*|كل|بعد|لمده) )?(?:(\d+|تلات|اربع|خمس|ست|سبع|تمن|تسع|عشر)\S* )?((?:يوم|اسبوع|شهر|سنت)(?:ين)?|ايام|اسابيع|شهور|سنين|سنه)(?= |$)/g;

const temperature = /(?:^| )((?:3[6-9]|4[0-2])(?:\.\d)?)( و ?نص)?(?= |$)(?! (?:يوم|اسبوع|شهر|سنه))/;

function monthsIn(text: string): number | undefined {
  for (const [, since, count = '', unit = ''] of text.matchAll(time)) {
    if (since) continue;
    const length = units.find(([name]) => name.test(unit))?.[1] ?? 0;
    const isTwo = unit.endsWith('ين') && unit !== 'سنين';
    return length * (isTwo ? 2 : Number(count) || Math.max(1, counts.indexOf(count)));
  }
  return /(?:^| )(?:ال)?مولوده?(?= |$)/.test(text) ? 0 : undefined;
}

export interface ToldFever extends Fever {
  degrees: string;
  /** The vaccines of the second month make many babies hot. */
  isVaccinated: boolean;
}

/** The fever of a child whose age and temperature a text tells. */
export function toldFeverIn(description: string): ToldFever | undefined {
  const text = plainWithNumbers(description);
  const [found = '', whole, half] = /حرار|سخ[نو]|حم[يى]/.test(text) ? (temperature.exec(text) ?? []) : [];
  const months = monthsIn(text.replace(found, ' '));
  if (!whole || months === undefined) return undefined;
  const degrees = Number(whole) + (half ? 0.5 : 0);
  return {
    ...feverOf(months, degrees),
    degrees: toArabicDigits(degrees).replace('.', '٫'),
    isVaccinated: months >= 2 && /طعيم|طعم/.test(text),
  };
}
