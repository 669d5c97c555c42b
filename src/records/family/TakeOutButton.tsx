import { useState } from 'preact/hooks';
import { shareOutcomes } from '../../kit/log/useHandOver';
import { fileOf, handOverFile } from '../../services/phone/files';
import { documentOf, paperKey, readPaper } from '../../services/stores/papers';
import type { FamilyDocument } from './familyFiles';

interface TakeOutButtonProps {
  who: string;
  paper: FamilyDocument;
  look: string;
}

/** Said where a list names a paper whose content never came along: in a copied text, for example. */
export const paperIsElsewhere = 'الورقة دي مش على الجهاز ده. لو عندك ملف نسخة احتياطية، استرجعيه وهترجع معاه.';

/** Hands the paper to the phone, and says so where the phone takes none. */
export function TakeOutButton({ who, paper, look }: TakeOutButtonProps) {
  const [status, setStatus] = useState('');
  const take = async () => {
    const data = paper.data || documentOf(await readPaper(paperKey(who, paper.id)).catch(() => ''));
    if (!data) return setStatus(paperIsElsewhere);
    setStatus((await handOverFile(fileOf({ ...paper, data }), paper.title)) === 'no' ? shareOutcomes.no : '');
  };
  return (
    <>
      <button type="button" class={look} onClick={() => void take()}>
        تنزيل
      </button>
      {status && (
        <p class="dz-status is-error" role="status">
          {status}
        </p>
      )}
    </>
  );
}
