import { MessageCircle } from 'lucide-preact';
import { appName } from '../../lib/appInfo';
import { narrationNameOf } from '../../services/audio/narrationNames';
import { useRecording } from '../../services/audio/recordings';
import { useListening } from '../../services/audio/useListening';
import { currentRoutePath, useRoutePath } from '../../services/route';
import { ownAddress } from '../../services/site';
import { ListenButton } from './ListenButton';
import { SoundFailureNotice } from './SoundFailureNotice';

const pageAudioKey = (path: string) => (path === '/' || path === '/home' ? 'home' : path.slice(1).replaceAll('/', '-'));

/** The recordings that describe a page. */
export function narrationOf(path: string): [string, ...string[]] {
  const key = pageAudioKey(path);
  const address = (name: string) => `/audio/pages/${name}.ogg`;
  return key === 'home' ? [address('home-1'), address('home-2')] : [address(narrationNameOf(key))];
}

const invisible = /[\u200b-\u200f\ufeff]/g;

/** The page's title. A heading with a name that somebody typed is nothing to send around. */
function pageTitle(): string {
  const headings = [...document.querySelectorAll('main h1, main h2')];
  const title = headings.find((heading) => !heading.querySelector('[data-user]'))?.textContent ?? '';
  return title.replace(invisible, '').trim() || appName;
}

function shareLink(): string {
  const page = `${ownAddress()}/#${currentRoutePath()}`;
  return `https://wa.me/?text=${encodeURIComponent(`${pageTitle()} — من تطبيق ${appName}\n${page}`)}`;
}

/** The two buttons that float under the header: send the page to somebody, and listen to it. */
export function PageAudioShareButtons() {
  const files = narrationOf(useRoutePath());
  const isRecorded = useRecording(files[0]);
  const listening = useListening({ id: files[0], files, ofPage: true });
  // The page has its title only after it has loaded: the link is written when it is reached for.
  const refresh = ({ currentTarget }: { currentTarget: HTMLAnchorElement }) => {
    currentTarget.href = shareLink();
  };
  return (
    <>
      <a
        class="dz-round"
        href={shareLink()}
        target="_blank"
        rel="noopener noreferrer"
        aria-label="شاركي الصفحة على واتساب"
        onPointerDown={refresh}
        onFocus={refresh}
      >
        <MessageCircle aria-hidden="true" />
      </a>
      {isRecorded && <ListenButton listening={listening} label="اسمعي وصف الصفحة" stopLabel="وقف الوصف الصوتي" />}
      <SoundFailureNotice failure={listening.failure} />
    </>
  );
}
