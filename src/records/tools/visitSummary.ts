import { localDateKey } from '../../lib/dates';
import { pressureValues } from '../../lib/measured';
import { ownWords } from '../../services/text/textPipeline';
import { takenText } from '../medicines/medicineList';
import type { ListedMedicine } from '../medicines/ownMedicine';
import { medicineText } from './followUpMessage';
import { newestFirst } from './newestFirst';
import type { PtoolsSection } from './personalTools';

/** [name, value]: 'السن', '٧١'. */
export type Fact = readonly [label: string, value: string];

const orDash = (text: string) => (text ? ownWords(text) : '-');

const withTaken = (medicine: ListedMedicine) => {
  const taken = takenText(medicine.log);
  return medicineText(medicine) + (taken && ` (${taken})`);
};

/** What somebody wants to tell the doctor, as one text to send. */
export function visitSummaryText(
  section: PtoolsSection,
  medicines: readonly ListedMedicine[],
  who: string,
  extra: readonly Fact[],
  showReadings: boolean,
): string {
  const { bp, sugar, vSymptoms, vQuestions } = section;
  const readings = [
    ...newestFirst(bp)
      .slice(0, 3)
      .map(({ date, a, b }) => `ضغط ${date}: ${pressureValues(a, b)}`),
    ...newestFirst(sugar)
      .slice(0, 3)
      .map(({ date, a, kind }) => `سكر ${date}: ${a} ${kind}`.trim()),
  ];
  return [
    `ملخص صحي${who && `: ${ownWords(who)}`}`,
    `تاريخ: ${localDateKey()}`,
    ...extra.map(([label, value]) => `${label}: ${ownWords(value)}`),
    `الأعراض: ${orDash(vSymptoms)}`,
    `أسئلتي:\n${orDash(vQuestions)}`,
    `الأدوية: ${medicines.map(withTaken).join('، ') || '-'}`,
    ...(showReadings ? readings : []),
    'كتبه صاحب الملف بنفسه للتنظيم. مش تقرير طبي.',
  ].join('\n');
}
