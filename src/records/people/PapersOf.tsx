import { usePersonStore } from '../../services/people/personStore';
import { navigate } from '../../services/route';
import { familyFiles, openedFile } from '../family/familyFiles';

/** Sheets that were photographed stand in the family's file: whoever looks for them among the results is led there. */
export function PapersOf({ who }: { who: string }) {
  const [{ docs }] = usePersonStore(familyFiles, who);
  if (docs.length === 0) return null;
  const open = () => {
    openedFile.of = who;
    navigate('/family?at=papers');
  };
  return (
    <button type="button" class="dz-chip" onClick={open}>
      الأوراق المتصورة في ملف العيلة ({docs.length})
    </button>
  );
}
