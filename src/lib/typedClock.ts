import { latinNumber, padTwoDigits } from './digits';

/** A time of the day as somebody typed it. */
export interface TypedClock {
  hours: number;
  minutes: number;
  /** The half of the day was said: «9 الصبح». Without it 9 may be the evening. */
  isSure: boolean;
}

const fractions: Readonly<Record<string, number>> = { نص: 30, نصف: 30, ربع: 15, تلت: 20, ثلث: 20 };

/** The words for a part of the day, and whether an hour of it lies after noon. */
const partsOfDay: readonly (readonly [words: RegExp, isLate: (hour: number) => boolean])[] = [
  [/^(?:ص|صباحًا?|الصبح|الفجر|am)$/i, () => false],
  [/^(?:م|مساءً?|المسا|المغرب|العصر|العشا|pm)$/i, () => true],
  [/^(?:الضهر|الظهر)$/, (hour) => hour < 10 || hour === 12],
  [/^(?:بالليل|بليل|ليلًا?)$/, (hour) => hour > 4 && hour < 12],
];

const clock = /^(\d{1,2}?)(?:\s*[:.,،/-]\s*(\d\d)|(\d\d))?(?:\s*(و|إلا|الا)\s*(نصف?|ربع|تلت|ثلث))?(?:\s*([^\d\s]+))?$/;

/** «9», «9:30», «930», «9 ص», «9 ونص بالليل», «12 الضهر», «10 إلا ربع». Undefined for what is no time of the day. */
export function readClock(typed: string): TypedClock | undefined {
  const text = latinNumber(typed).trim();
  const [, digits, minute, joined, sign, fraction = '', word] = clock.exec(text.replace(/^الساعة\s*/, '')) ?? [];
  const part = word && partsOfDay.find(([words]) => words.test(word));
  const hour = Number(digits);
  const more = Number(minute ?? joined ?? 0);
  const rest = fractions[fraction] ?? 0;
  if (!digits || hour > 23 || more > 59 || (more && rest) || (word && !part)) return undefined;
  const isNamed = part && hour <= 12;
  const begun = isNamed ? (hour % 12) + (part[1](hour) ? 12 : 0) : hour;
  const at = (begun * 60 + more + (sign === 'و' ? rest : -rest) + 1440) % 1440;
  return { hours: Math.floor(at / 60), minutes: at % 60, isSure: Boolean(part) || hour > 12 };
}

export const clockText = ({ hours, minutes }: Pick<TypedClock, 'hours' | 'minutes'>): string =>
  `${padTwoDigits(hours)}:${padTwoDigits(minutes)}`;
