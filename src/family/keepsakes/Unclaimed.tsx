import type { ComponentChildren } from 'preact';
import { UserText } from '../../kit/UserText';
import type { ChildRecord } from '../../records/childRecord';
import { useChildRecords } from '../../records/children';
import { keepsakeChildName } from './useChosenChild';

export interface UnclaimedProps<Kept> {
  /** The chosen child, who may take it. */
  child: ChildRecord;
  kept: readonly Kept[];
  /** What it is: «صور». */
  name: string;
  /** By what the family recognises whose it is. */
  show: (kept: readonly Kept[]) => ComponentChildren;
  onClaim: (kept: readonly Kept[]) => void;
}

/**
 * Keepsakes of a child whom this device does not know. An older backup came back, or the child was entered anew: nobody
 * would ever see them again.
 */
export function Unclaimed<Kept extends { childId: string }>(props: UnclaimedProps<Kept>) {
  const { child, kept, name, show, onClaim } = props;
  const [{ children }] = useChildRecords();
  const known = new Set(children.map(({ id }) => id));
  const strangers = new Set(kept.map(({ childId }) => childId).filter((id) => !known.has(id)));
  return (
    <>
      {Array.from(strangers, (stranger) => {
        const own = kept.filter(({ childId }) => childId === stranger);
        return (
          <section key={stranger} class="dz-callout is-note">
            <h3>
              <span>فيه {name} لطفل مش متسجل هنا</span>
            </h3>
            <p>ده بيحصل لما ترجعي نسخة قديمة، أو الطفل يتسجل من جديد. مفيش حاجة ضاعت.</p>
            {show(own)}
            <div class="dz-actions">
              <button type="button" class="dz-btn is-quiet" onClick={() => onClaim(own)}>
                <span>
                  ضيفيها لـ <UserText>{keepsakeChildName(child.name)}</UserText>
                </span>
              </button>
            </div>
          </section>
        );
      })}
    </>
  );
}
