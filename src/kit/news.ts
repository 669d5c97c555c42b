import { createContext } from 'preact';
import { useContext, useState } from 'preact/hooks';

/** Whether the page around has stood for a moment. */
export const PageStands = createContext({ current: true });

/** A box that comes while a page is read is said at once. One that the page opens with is read in its turn. */
export function useIsNews(): boolean {
  const stands = useContext(PageStands);
  const [isNews] = useState(stands.current);
  return isNews;
}
