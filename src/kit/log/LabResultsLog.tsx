import { useState } from 'preact/hooks';
import { paperKey, usePaper } from '../../services/stores/papers';
import type { LabResultEntry } from '../labResults';
import { UserText } from '../UserText';
import type { FieldTable } from './fieldTable';
import { PaperDialog, PaperPhoto } from './PaperDialog';
import { PhotoField } from './PhotoField';
import { RecordLog } from './RecordLog';

export interface LabResultsLogProps {
  labs: readonly LabResultEntry[];
  /** Changes the stored list. False: the device did not keep it, so what was entered stays in the form. */
  onChange: (change: (fresh: LabResultEntry[]) => LabResultEntry[]) => boolean;
  /** Whose results they are. */
  who?: string;
}

const fields = {
  name: { kind: 'text', label: 'اسم التحليل أو الأشعة', required: 'اكتبي اسم التحليل أو الأشعة الأول.' },
  date: { kind: 'day', label: 'التاريخ' },
  result: { kind: 'text', label: 'النتيجة (زي ما متكتوبة)' },
  img: { kind: PhotoField, label: 'صورة النتيجة (اختياري)' },
} satisfies FieldTable;

/** The photo of a result stands small beside its words, and opens over the whole screen. */
function ShownPhoto({ src, name }: { src: string; name: string }) {
  const [isOpen, setOpen] = useState(false);
  const alt = `صورة نتيجة ${name}`;
  return (
    <>
      <button type="button" class="dz-zoom" onClick={() => setOpen(true)}>
        <img src={src} alt={alt} />
      </button>
      {isOpen && (
        <PaperDialog label={alt} onClose={() => setOpen(false)}>
          <PaperPhoto src={src} alt={alt} />
        </PaperDialog>
      )}
    </>
  );
}

/** A photo that has left its record. */
function KeptPhoto({ of, name }: { of: string; name: string }) {
  const photo = usePaper(of);
  if (photo === '') return <span class="dz-sentence">صورة النتيجة مش على الجهاز ده.</span>;
  return photo ? <ShownPhoto src={photo} name={name} /> : null;
}

const row = ({ id, name, date, result, img, hasPhoto }: LabResultEntry, who: string) => ({
  at: date,
  time: date && <span class="dz-ltr">{date}</span>,
  name,
  note: (
    <>
      {result && (
        <>
          النتيجة: <UserText>{result}</UserText>
        </>
      )}
      {img && <ShownPhoto src={img} name={name} />}
      {!img && hasPhoto && <KeptPhoto of={paperKey(who, id)} name={name} />}
    </>
  ),
});

/** A person's laboratory and imaging results, as they stand on the paper. The page stores the list. */
export function LabResultsLog({ labs, onChange, who = '' }: LabResultsLogProps) {
  return (
    <>
      <p class="dz-wp dz-small">
        سجلي التحاليل والأشعات: الاسم، التاريخ، النتيجة زي ما متكتوبة، وصورة اختيارية (بتتخزن على الجهاز ده بس، وبتتصغّر
        عشان المساحة). تسجيل بس، من غير تفسير ولا تقييم.
      </p>
      <RecordLog
        lit={false}
        fields={fields}
        who={who}
        long="lab-result"
        save="إضافة للسجل"
        entries={labs}
        update={onChange}
        row={(lab) => row(lab, who)}
      />
    </>
  );
}
