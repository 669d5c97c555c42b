import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { pressureValues } from '../../lib/measured';
import { takenText } from '../medicines/medicineList';
import type { ListedMedicine } from '../medicines/ownMedicine';
import { newestFirst } from './newestFirst';
import type { PtoolsSection } from './personalTools';
import type { Fact } from './visitSummary';

export interface VisitSheetProps {
  section: PtoolsSection;
  medicines: readonly ListedMedicine[];
  who: string;
  extra: readonly Fact[];
  showReadings: boolean;
}

const Typed = ({ text }: { text: string }) => <p>{text ? <UserText>{text}</UserText> : '-'}</p>;

/** One sheet of paper to hand to the doctor. */
export function VisitSheet({ section, medicines, who, extra, showReadings }: VisitSheetProps) {
  const { bp, sugar, diary, vSymptoms, vQuestions } = section;
  return (
    <>
      <h1>
        ملخص للدكتور
        {who && (
          <>
            : <UserText>{who}</UserText>
          </>
        )}
      </h1>
      <p class="dz-small">تاريخ التجهيز: {formatDate(localDateKey())}</p>
      {extra.length > 0 && (
        <>
          <h2>بيانات أساسية</h2>
          {extra.map(([label, value]) => (
            <p key={label}>
              <b>{label}:</b> <UserText>{value}</UserText>
            </p>
          ))}
        </>
      )}
      <h2>الأعراض</h2>
      <Typed text={vSymptoms} />
      <h2>أسئلتي</h2>
      <Typed text={vQuestions} />
      <h2>الأدوية الحالية (زي ما سجلتيها)</h2>
      {medicines.length === 0 && <p>-</p>}
      <ul class="dz-list">
        {medicines.map(({ id, name, dose, times, log }) => (
          <li key={id}>
            <UserText>{[name, dose, times].filter(Boolean).join(' - ')}</UserText>
            {takenText(log) && `. ${takenText(log)}.`}
          </li>
        ))}
      </ul>
      <h2>آخر يوميات الأعراض</h2>
      {diary.length === 0 && <p>-</p>}
      <ul class="dz-list">
        {newestFirst(diary)
          .slice(0, 7)
          .map(({ id, date, text, sev }) => (
            <li key={id}>
              {formatDate(date)}: <UserText>{text}</UserText>
              {sev && (
                <>
                  {' '}
                  <bdi>({sev}/10)</bdi>
                </>
              )}
            </li>
          ))}
      </ul>
      {showReadings && (
        <>
          <h2>آخر القراءات</h2>
          {bp.length + sugar.length === 0 && <p>-</p>}
          <ul class="dz-list">
            {newestFirst(bp)
              .slice(0, 5)
              .map(({ id, date, a, b }) => (
                <li key={id}>
                  ضغط {formatDate(date)}: {pressureValues(a, b, ' على ')}
                </li>
              ))}
            {newestFirst(sugar)
              .slice(0, 5)
              .map(({ id, date, a, kind }) => (
                <li key={id}>
                  سكر {formatDate(date)}: {a} {kind}
                </li>
              ))}
          </ul>
        </>
      )}
      <p class="dz-small">معلومات كتبها صاحب الملف بنفسه للتنظيم. مش تقرير طبي.</p>
    </>
  );
}
