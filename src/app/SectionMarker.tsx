import { useEffect } from 'preact/hooks';
import { decoded, usePolledRoutePath } from '../services/route';
import sectionRoutes from './sectionRoutes.built';

export type Section = 'men' | 'women' | '';

/** A route belongs to an entry that it ends with, or that it lies below. */
export function sectionOfRoute(path: string): Section {
  const route = decoded(path);
  const belongs = (entry: string) => route.endsWith(entry) || route.includes(`${entry}/`);
  if (sectionRoutes.men.some(belongs)) return 'men';
  return sectionRoutes.women.some(belongs) ? 'women' : '';
}

/** Tags the page's body with the section of the route; the style sheet recolours the app by it. */
export function SectionMarker() {
  const path = usePolledRoutePath();
  const section = sectionOfRoute(path);
  useEffect(() => {
    if (section) document.body.dataset.sec = section;
    else delete document.body.dataset.sec;
  }, [section]);
  return null;
}
