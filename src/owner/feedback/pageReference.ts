import { useEffect, useState } from 'preact/hooks';
import { keepUnsent, useDraftText } from '../../services/stores/drafts';

/** The page that is open, as a message names it. */
const pageReference = (): string => location.hash.slice(1) || '/';

function usePageReference(): string {
  const [reference, setReference] = useState(pageReference);
  useEffect(() => {
    const read = () => setReference(pageReference());
    read();
    addEventListener('hashchange', read);
    return () => removeEventListener('hashchange', read);
  }, []);
  return reference;
}

/** A message and its page. One that could not be sent waits, and is still about the page on which it was begun. */
export function useTextAboutPage(kind: string, intimate: string) {
  const name = kind + intimate;
  const here = usePageReference();
  const [text, setText] = useDraftText(name);
  const [begunOn, setBegunOn] = useDraftText(`${name} page`);
  const page = (text && begunOn) || here;
  const type = (typed: string) => {
    setBegunOn(typed && page);
    setText(typed);
  };
  /** For days, with what was chosen beside it. What was written on an intimate page goes with the closed app. */
  const keep = (...beside: readonly string[]) => {
    if (!intimate) keepUnsent(name, `${name} page`, ...beside);
  };
  return { text, page, type, keep };
}
