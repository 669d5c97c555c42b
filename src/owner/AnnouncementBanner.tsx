import { X } from 'lucide-preact';
import { useEffect, useState } from 'preact/hooks';
import { siteBase, siteJson } from '../services/site';
import { isFields, session } from '../services/stores/storage';
import { textOf } from '../services/stores/storedJson';
import { PlainWords } from './extra/PlainWords';
import './site.css';

/** The announcement that was put away in this tab. Another one shows all the same. */
const dismissedKey = 'kirot-bnr-x';

const changeEvent = 'kirot-banner-change';

/** The owner looks next at what everybody sees now. */
export const askBannerAnew = (): boolean => dispatchEvent(new Event(changeEvent));

/** One short text of the owner to everybody. */
export function AnnouncementBanner() {
  const [text, setText] = useState('');
  useEffect(() => {
    let isGone = false;
    const ask = async () => {
      const { data } = await siteJson(`${siteBase}/api/banner`, { cache: 'no-store', timeoutMs: 30_000 });
      if (isGone || !isFields(data)) return;
      const told = textOf(data.text).trim().slice(0, 300);
      setText(told === session.get(dismissedKey) ? '' : told);
    };
    void ask();
    addEventListener(changeEvent, ask);
    return () => {
      isGone = true;
      removeEventListener(changeEvent, ask);
    };
  }, []);
  if (!text) return null;
  const dismiss = () => {
    session.set(dismissedKey, text);
    setText('');
  };
  return (
    <div class="site-banner" role="status">
      <div class="dz-callout is-info">
        <p class="site-words" data-site>
          <PlainWords>{text}</PlainWords>
        </p>
        <button type="button" class="dz-round" aria-label="إخفاء الإعلان" onClick={dismiss}>
          <X aria-hidden="true" />
        </button>
      </div>
    </div>
  );
}
