import type { ComponentChildren } from 'preact';
import { PageLink } from '../../kit/links';
import { adultProfiles } from '../adults';
import { medicinesBeside, medicinesOf } from '../medicines/medicineList';
import { readings } from '../readings/readings';

/** Whoever changes phones with a copy of some people alone would leave the rest behind. */
export const WholePhone = () => (
  <>
    {' '}
    هتغيري الموبايل؟ <PageLink to="/safety?at=backup">احفظي كل اللي عليه</PageLink>.
  </>
);

/** The household's lists belong to nobody: a copy of people goes without them. Nothing where there is none. */
export function withoutHousehold(): ComponentChildren {
  const lists = [
    readings.load().length > 0 && 'سجل القراءات',
    medicinesBeside(adultProfiles.load().adults.flatMap(medicinesOf)).length > 0 && 'مواعيد الدواء',
  ].filter(Boolean);
  if (lists.length === 0) return undefined;
  return (
    <span key="household">
      {' '}
      اللي مكتوب في {lists.join(' و')} مش معاه. عشان يوصل، ابعتي{' '}
      <PageLink to="/my-files?at=move">ملف كل الملفات</PageLink>.
    </span>
  );
}

/** The backup itself, where the device neither downloads nor copies: it can be copied by hand. */
export function BackupText({ text }: { text: string }) {
  if (!text) return null;
  return (
    <textarea
      class="dz-ltr dz-small"
      aria-label="نص النسخة"
      readOnly
      rows={4}
      value={text}
      onFocus={(event) => event.currentTarget.select()}
    />
  );
}
