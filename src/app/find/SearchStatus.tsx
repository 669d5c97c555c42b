import type { ComponentChildren } from 'preact';
import { counted } from '../../lib/counted';
import { useRestingText } from '../../services/useRestingText';

const waiting = (failed: boolean) =>
  failed ? 'البحث ما فتحش. جربي تاني بعد شوية. صفحات الطوارئ شغالة.' : 'بندور في الصفحات...';

/** Who listens hears the answer to the whole word, not to each of its letters. */
const restMs = 800;

export interface SearchStatusProps {
  asked: string;
  /** How many pages stand there. Undefined until the search has loaded. */
  found: number | undefined;
  failed: boolean;
  /** What is said when there are none. */
  none: ComponentChildren;
}

/** How a search went. The number of pages is for the ear: the eye sees them. */
export function SearchStatus({ asked, found, failed, none }: SearchStatusProps) {
  const isRest = useRestingText(asked, restMs) === asked;
  const isShown = asked && (found === undefined || (isRest && found === 0));
  // One line that stays: what comes together with its words is often not read out.
  return (
    <p class={isShown ? 'dz-wp' : 'dz-unseen'} role="status">
      {asked && found === undefined && waiting(failed)}
      {asked && isRest && found === 0 && none}
      {asked && isRest && found ? `لقينا ${counted(found, 'صفحة', 'صفحات')}.` : ''}
    </p>
  );
}
