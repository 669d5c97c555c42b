import { PageLink } from '../kit/links';
import type { AdultProfile } from './adultRecord';
import { medicinesBeside, medicinesOf } from './medicines/medicineList';
import { livesAlone, mayBeInLog } from './readings/lastReadings';
import { useHouseholdRecords } from './useHouseholdRecords';

export interface HouseholdListsNoteProps {
  p: AdultProfile;
  /** The paper names only the medicines of the person's own list. */
  medicines?: boolean;
}

/** The household's lists know no person: where several live here, a stroke in one person's papers does not mean «none». */
export function HouseholdListsNote({ p, medicines }: HouseholdListsNoteProps) {
  useHouseholdRecords();
  const lacksMedicines = medicines && !livesAlone() && medicinesBeside(medicinesOf(p)).length > 0;
  return (
    <>
      {lacksMedicines && (
        <p class="dz-callout is-note">
          الأدوية اللي في <PageLink to="/meds">مواعيد الدوا</PageLink> بتاعة البيت كله، ومش بتظهر هنا. لو فيها حاجة
          بياخدها صاحب الملف، ضيفيها <PageLink to="/adult-card?at=medicines">لقايمته</PageLink>.
        </p>
      )}
      {mayBeInLog(p) && (
        <p class="dz-callout is-note">
          الضغط والسكر اللي في <PageLink to="/log">سجل القراءات</PageLink> بتوع البيت كله، ومش بيظهروا هنا. لو آخر قراية
          بتاعة صاحب الملف، ضيفيها <PageLink to="/adult-card?at=readings">لقراياته</PageLink>.
        </p>
      )}
    </>
  );
}
