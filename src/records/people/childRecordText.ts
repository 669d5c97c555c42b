import { sites } from '../../lib/sites';
import { ownWords } from '../../services/text/textPipeline';
import { type ChildRecord, doseDate, isDoseGiven } from '../childRecord';
import { routineVaccineDoses } from '../data/vaccineSchedule';
import { howOften } from '../medicines/treatments';

const orDash = (typed: string) => (typed ? ownWords(typed) : '-');
const orNone = (lines: readonly string[]) => (lines.length > 0 ? lines : ['- لا يوجد']);

/** A child's record as text, for paper and for messages. It goes through `plainText`. */
export function childRecordText(child: ChildRecord): string {
  const { name, birth, chronic, allergies, notes, growth, illness, meds } = child;
  const measured = [...growth].sort((one, other) => (one.date < other.date ? -1 : one.date > other.date ? 1 : 0));
  return [
    `السجل الصحي للطفل: ${orDash(name)}`,
    `تاريخ الميلاد: ${birth || '-'}`,
    '',
    'الوزن والطول:',
    ...orNone(
      measured.map(({ date, weight, height }) => `- ${date || '-'}: وزن ${weight || '-'} كجم، طول ${height || '-'} سم`),
    ),
    '',
    `أمراض مزمنة: ${orDash(chronic)}`,
    `حساسية: ${orDash(allergies)}`,
    '',
    'سجل الأمراض:',
    ...orNone(
      illness.map(({ date, what, med, dose, by, notes }) => {
        const more = [
          med && `دوا: ${ownWords(med)}`,
          dose && `جرعة: ${ownWords(dose)}`,
          by && `بنصيحة: ${ownWords(by)}`,
          notes && ownWords(notes),
        ].filter(Boolean);
        return `- ${date || '-'}: ${orDash(what)} ${more.length > 0 ? `(${more.join(' | ')})` : ''}`;
      }),
    ),
    '',
    `التطعيمات (من جدول صفحة التطعيمات في الموقع، المصدر: صفحة هيئة الرعاية الصحية المصرية ${sites.eha} اللي بتنقل برنامج وزارة الصحة والسكان. تأكدي من الوحدة الصحية):`,
    ...routineVaccineDoses.map(({ number, vaccines, age }) => {
      const given = isDoseGiven(child, number) ? `اتأخد ${doseDate(child, number)}`.trim() : 'غير مسجل';
      return `- ${vaccines} (${age}): ${given}`;
    }),
    ...(notes ? ['', `ملاحظات: ${ownWords(notes)}`] : []),
    ...(meds.length > 0
      ? [
          '',
          'سجل العلاج:',
          ...meds.map(
            ({ date, disease, treatment, dose, every, taken }) =>
              `- ${date} | المرض: ${ownWords(disease)} | العلاج: ${ownWords(treatment)} | الجرعة: ${ownWords(dose)} | ${howOften(every)} | آخر مرة: ${taken.replace('T', ' ') || '-'}`,
          ),
        ]
      : []),
    '',
    'معلومات منظمة من الأسرة، مش تقييم طبي.',
  ].join('\n');
}
