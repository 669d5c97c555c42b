import { useRef, useState } from 'preact/hooks';
import { usePageName } from '../kit/pageName';
import { currentRoutePath, useRoutePath } from '../services/route';
import { beacon } from '../services/site';
import { parseJson, session } from '../services/stores/storage';
import { addOnce } from './counters';
import { isOwnerDevice } from './ownerDevice';

const votesKey = 'kirot-uf-s';

function hasVoted(route: string): boolean {
  const votes = parseJson(session.get(votesKey));
  return Array.isArray(votes) && votes.includes(route);
}

type Vote = 'sending' | 'arrived' | 'lost';

/**
 * Asks once a page and visit whether it was useful. On an intimate page the thanks would tell the next reader that somebody
 * was there: it asks anew, and counts once all the same.
 */
export function PageUsefulVote({ intimate }: { intimate: string }) {
  const route = useRoutePath();
  const [last, setLast] = useState<{ route: string; is: Vote }>();
  const said = useRef<HTMLParagraphElement>(null);
  // Before the page has come, nobody knows what it is.
  const mayThank = usePageName(route) !== '' && !intimate;
  if (route === '/owner' || route === '/admin' || isOwnerDevice()) return null;
  const is = mayThank && hasVoted(route) ? 'arrived' : last?.route === route && last.is;
  const vote = async (v: 'y' | 'n') => {
    setLast({ route, is: 'sending' });
    const arrived = hasVoted(route) || (await beacon('/api/useful', { page: route.slice(0, 120), v }));
    if (arrived) addOnce(votesKey, route, 150);
    // The pressed button goes, and the focus would go with it.
    if (currentRoutePath() === route) said.current?.focus({ preventScroll: true });
    setLast({ route, is: arrived ? 'arrived' : 'lost' });
  };
  return (
    <div class="dz-vote">
      <p class={is === 'arrived' || is === 'lost' ? undefined : 'dz-unseen'} role="status" ref={said} tabIndex={-1}>
        {is === 'arrived' && 'شكرًا، رأيك وصل'}
        {is === 'lost' && 'رأيك ماوصلش. اتأكدي من النت وجربي تاني.'}
      </p>
      {is !== 'arrived' && (
        <>
          <span>كانت الصفحة دي مفيدة؟</span>
          <button type="button" class="dz-chip" disabled={is === 'sending'} onClick={() => vote('y')}>
            نعم
          </button>
          <button type="button" class="dz-chip" disabled={is === 'sending'} onClick={() => vote('n')}>
            لا
          </button>
        </>
      )}
    </div>
  );
}
