import { appName } from '../../lib/appInfo';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { toArabicDigits } from '../../lib/digits';
import { pressureValues } from '../../lib/measured';
import { phoneParts } from '../../lib/phones';
import type { AdultProfile } from '../adultRecord';
import type { LastReadings } from '../readings/lastReadings';
import type { CardOption, EmergencyCardOptions } from './cardOptions';

/** Blood groups and phone numbers: they keep their order between Arabic words. */
export const keepsOrder = /(?:AB|[ABO])[+-]|\+?\d[\d /()-]{4,}\d/;

/** Another app would draw '010 1234 5678' as '5678 1234 010': as phones dial it, a number keeps its order anywhere. */
export const asDialled = (contact: string): string =>
  phoneParts(contact)
    .map((part) => (typeof part === 'string' ? part : part.tel))
    .join('');

/** One list of rows feeds the card on the screen, its code, its picture, its print and the widget. */
export interface EmergencyCardRow {
  k: Exclude<CardOption, 'contacts'> | 'c1' | 'c2';
  label: string;
  /** '-' where nothing is known. What somebody typed keeps its characters. */
  val: string;
  /** What a stranger must see first. */
  big: boolean;
}

const listed = (names: readonly string[]) => names.filter(Boolean).join('، ');
const formatCardDate = (date: string) => toArabicDigits(formatDate(date));
const measuredOn = (date: string) => date && ` — ${formatCardDate(date)}`;
const contact = (name: string, phone: string) => [name, phone].filter(Boolean).join(' — ');

/** As noted, else counted back from the age: in the year in which that was true, or everybody is a year younger in January. */
export function birthYearOf({ birthYear, age, ageOn }: AdultProfile): string {
  if (birthYear.trim()) return birthYear.trim();
  const years = Number.parseInt(age, 10);
  return Number.isNaN(years) ? '' : String(Number((ageOn || localDateKey()).slice(0, 4)) - years);
}

export const firstContact = (p: AdultProfile): string => contact(p.contactName, p.contactPhone);

export function cardRows(
  p: AdultProfile,
  medicines: readonly string[],
  readings: LastReadings,
  options: EmergencyCardOptions,
): EmergencyCardRow[] {
  const { sugar, bp } = readings;
  const sugarText = sugar && `${toArabicDigits(sugar.a)}${sugar.tag ? ` (${sugar.tag})` : ''}${measuredOn(sugar.d)}`;
  const pressureText = bp && `${toArabicDigits(pressureValues(bp.a, bp.b, ' على '))}${measuredOn(bp.d)}`;
  const rows: readonly [CardOption, EmergencyCardRow['k'], label: string, val: string][] = [
    ['name', 'name', 'الاسم', p.name],
    ['birth', 'birth', 'سنة الميلاد', toArabicDigits(birthYearOf(p))],
    ['blood', 'blood', 'فصيلة الدم', p.blood],
    ['allergy', 'allergy', 'حساسية', p.allergies],
    ['chronic', 'chronic', 'أمراض مزمنة', listed(p.chronic.map(({ disease }) => disease))],
    ['meds', 'meds', 'أدوية', listed(medicines)],
    ['sugar', 'sugar', 'آخر سكر', sugarText ?? ''],
    ['bp', 'bp', 'آخر ضغط', pressureText ?? ''],
    ['contacts', 'c1', 'لو محتاج تتصل بـ', firstContact(p)],
    ['contacts', 'c2', 'أو', contact(p.contact2Name, p.contact2Phone)],
  ];
  return rows
    .filter(([option]) => options[option])
    .map(([, k, label, val]) => ({ k, label, val: val.trim() || '-', big: k === 'blood' || k === 'allergy' }));
}

export const cardText = (rows: readonly EmergencyCardRow[]): string =>
  [
    `كارت الطوارئ — ${appName}`,
    ...rows.map(({ k, label, val }) => `${label}: ${k === 'c1' || k === 'c2' ? asDialled(val) : val}`),
    'طوارئ: ١٢٣ (إسعاف)',
    'معلومات كتبها صاحب الكارت بنفسه، مش تقرير طبي.',
  ].join('\n');

export const cardFooter = 'طوارئ: ١٢٣ · معلومات كتبها صاحب الكارت بنفسه، مش تقرير طبي.';
