import { useRoutePath } from '../../services/route';
import { useStore } from '../../services/stores/store';
import { occasionReferenceDate } from './occasions';
import { isUndecorated, seasonOfDay, seasonOff } from './seasons';
import { useLoaded } from './useLoaded';

const loadDecorations = async () => (await import('./SeasonDecorations')).SeasonDecorations;

/** Decorates the pages in the festive seasons. On other days nothing is loaded. */
export function SeasonDecorOverlay() {
  const path = useRoutePath();
  const [off] = useStore(seasonOff);
  const season = off || isUndecorated(path) ? null : seasonOfDay(occasionReferenceDate());
  const Decorations = useLoaded(season && loadDecorations);
  return season && Decorations ? <Decorations season={season} /> : null;
}
