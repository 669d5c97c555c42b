import { useCallback, useEffect, useState } from 'preact/hooks';
import { PageChips, PageLink } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { extraSectionLabel, extraSectionRoute } from '../extraPage';
import { isOwnerDevice } from '../ownerDevice';
import { formatQuestionDate } from '../questionService';
import { bodyBlocks } from './bodyBlocks';
import { fetchExtraContent, findExtraPage, useExtraContentRefresh } from './extraContent';
import { ExtraPageSource, PlainWords } from './PlainWords';
import '../site.css';

const WayToAll = () => <PageChips pages={[['/extra', 'كل المحتوى الإضافي ←']]} />;

function Picture({ address, title }: { address: string; title: string }) {
  const [broken, setBroken] = useState(false);
  // Without a network the text stands alone.
  if (!address || broken) return null;
  return (
    <img
      class="site-picture"
      src={address}
      alt={title}
      loading="lazy"
      referrerpolicy="no-referrer"
      onError={() => setBroken(true)}
    />
  );
}

interface MissingProps {
  state: 'asking' | 'known' | 'unknown';
  onRetry: () => void;
}

/** Its titles are `intimate`: the start page offers nobody to go on where nothing is. */
function Missing({ state, onRetry }: MissingProps) {
  if (state === 'asking') {
    return (
      <>
        <PageTitle intimate>محتوى إضافي</PageTitle>
        <p class="dz-status is-busy" role="status">
          بنحمّل...
        </p>
      </>
    );
  }
  return (
    <>
      <PageTitle intimate>مش موجود</PageTitle>
      {state === 'known' ? (
        <p class="dz-wp">الصفحة دي مش موجودة أو اتشالت من الموقع.</p>
      ) : (
        <>
          <p class="dz-wp">الصفحة دي لسه ما نزلتش على جهازك، ومقدرناش نوصل للموقع. اتأكدي من النت وجربي تاني.</p>
          <button type="button" class="dz-btn is-quiet" onClick={onRetry}>
            جربي تاني
          </button>
        </>
      )}
      <WayToAll />
    </>
  );
}

/** One page that the owner wrote. */
export function ExtraContentPage({ slug = '' }: { slug?: string }) {
  useExtraContentRefresh();
  const page = findExtraPage(slug);
  // A page that was here goes only when the site no longer tells it.
  const [state, setState] = useState<MissingProps['state']>(page ? 'known' : 'asking');
  const ask = useCallback(async () => {
    setState('asking');
    setState((await fetchExtraContent()) ? 'known' : 'unknown');
  }, []);
  // Somebody was sent here before this device knew the page, or the owner has just changed it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each address
  useEffect(() => {
    if (!page || isOwnerDevice()) void ask();
  }, [slug, ask]);

  if (!page) return <Missing state={state} onRetry={ask} />;
  const { title, section, updated_at, image, body, src } = page;
  const changed = formatQuestionDate(updated_at);
  return (
    <article class="site-words" data-site>
      <PageTitle>{title}</PageTitle>
      <p class="dz-small">
        <PageLink to={extraSectionRoute(section)}>{extraSectionLabel(section)}</PageLink>
        {changed && ` — آخر تحديث ${changed}`}
      </p>
      <Picture key={image} address={image} title={title} />
      {bodyBlocks(body).map((block, at) =>
        typeof block === 'string' ? (
          <p key={at} class="dz-wp">
            <PlainWords>{block}</PlainWords>
          </p>
        ) : (
          <ul key={at} class="dz-list">
            {block.map((item, place) => (
              <li key={place}>
                <PlainWords>{item}</PlainWords>
              </li>
            ))}
          </ul>
        ),
      )}
      <ExtraPageSource src={src} />
      <WayToAll />
    </article>
  );
}
