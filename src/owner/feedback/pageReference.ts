import { useEffect, useState } from 'preact/hooks';
import { useDraftText } from '../../services/stores/drafts';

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
export function useTextAboutPage(name: string) {
  const here = usePageReference();
  const [text, setText, keepText] = useDraftText(name);
  const [begunOn, setBegunOn, keepPage] = useDraftText(`${name} page`);
  const page = (text && begunOn) || here;
  const type = (typed: string) => {
    setBegunOn(typed && page);
    setText(typed);
  };
  const keep = () => {
    keepText();
    keepPage();
  };
  return { text, page, type, keep };
}
