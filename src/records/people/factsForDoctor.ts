import { formatDate } from '../../lib/dateText';
import { pressureValues } from '../../lib/measured';
import type { AdultProfile } from '../adultRecord';
import { lastReadingsOf } from '../readings/lastReadings';

const on = (date: string) => date && ` بتاريخ ${formatDate(date)}`;

/** What every doctor asks first. '-' where nothing is known. */
export function factsForDoctor(p: AdultProfile): [label: string, value: string][] {
  const { sugar, bp } = lastReadingsOf(p);
  const facts: [string, string][] = [
    ['العمر', p.age],
    ['فصيلة الدم', p.blood],
    ['حساسية', p.allergies],
    [
      'أمراض مزمنة',
      p.chronic
        .map(({ disease }) => disease)
        .filter(Boolean)
        .join('، '),
    ],
    ['جراحات سابقة', p.surgeries],
    ['آخر سكر', sugar ? `${sugar.a}${sugar.tag ? ` (${sugar.tag})` : ''}${on(sugar.d)}` : ''],
    ['آخر ضغط', bp ? `${pressureValues(bp.a, bp.b)}${on(bp.d)}` : ''],
  ];
  return facts.map(([label, value]) => [label, value || '-']);
}
