import { formatDate } from '../../lib/dateText';
import { pressureValues } from '../../lib/measured';
import type { AdultProfile } from '../adultRecord';
import type { ChildRecord } from '../childRecord';
import { lastReadingsOf } from '../readings/lastReadings';
import { newestFirst } from '../tools/newestFirst';

type Facts = [label: string, value: string][];

const orDashes = (facts: Facts): Facts => facts.map(([label, value]) => [label, value.trim() || '-']);

const on = (date: string) => date && ` بتاريخ ${formatDate(date)}`;

/** What every doctor asks first. '-' where nothing is known. */
export function factsForDoctor(p: AdultProfile): Facts {
  const { sugar, bp } = lastReadingsOf(p);
  return orDashes([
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
  ]);
}

/** Whoever prescribes for a child must know its weight, and what it does not tolerate. */
export function childFactsForDoctor({ birth, growth, allergies, chronic }: ChildRecord): Facts {
  const weighed = newestFirst(growth).find(({ weight }) => weight);
  return orDashes([
    ['تاريخ الميلاد', formatDate(birth)],
    ['الوزن', weighed ? `${weighed.weight} كجم${on(weighed.date)}` : ''],
    ['حساسية', allergies],
    ['أمراض مزمنة', chronic],
  ]);
}
