import { UserText } from '../../kit/UserText';
import { navigate } from '../../services/route';
import { useStore } from '../../services/stores/store';
import { adultProfiles } from '../adults';
import { childRecords } from '../children';
import { type PtoolsSection, personalTools } from '../tools/personalTools';

export interface InPersonFilesProps {
  /** What stands before the names. */
  children: string;
  /** Whose file is meant; everybody's where nothing says so. */
  has?: (kept: PtoolsSection) => boolean;
  /** The part of the person's card that opens. */
  part: 'medicines' | 'readings' | 'visit';
}

export const hasMedicines = ({ meds }: PtoolsSection) => meds.length > 0;
export const hasReadings = ({ bp, sugar, weight }: PtoolsSection) => bp.length + sugar.length + weight.length > 0;

/** The household's lists know nothing of what stands in each person's card: whoever looks for it here is led there. */
export function InPersonFiles({ children: words, has = () => true, part }: InPersonFilesProps) {
  const [{ adults }] = useStore(adultProfiles);
  const [{ children }] = useStore(childRecords);
  useStore(personalTools);
  const keeps = ({ id }: { id: string }) => has(personalTools.of(id));
  const owners = [
    ...adults.filter(keeps).map(({ id, name }) => {
      const open = () => {
        adultProfiles.update((fresh) => ({ ...fresh, active: id }));
        navigate(`/adult-card?at=${part}`);
      };
      return { id, name, open };
    }),
    ...children.filter(keeps).map(({ id, name }) => {
      const open = () => {
        childRecords.update((fresh) => ({ ...fresh, active: id }));
        navigate(`/child-card?at=${part}`);
      };
      return { id, name, open };
    }),
  ];
  if (owners.length === 0) return null;
  return (
    <>
      <p class="dz-wp dz-small">{words}</p>
      <div class="dz-strip">
        {owners.map(({ id, name, open }) => (
          <button key={id} type="button" class="dz-chip" onClick={open}>
            {name.trim() ? <UserText>{name}</UserText> : 'ملف من غير اسم'}
          </button>
        ))}
      </div>
    </>
  );
}
