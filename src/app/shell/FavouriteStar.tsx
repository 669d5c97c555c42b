import { Star } from 'lucide-preact';
import { useEffect } from 'preact/hooks';
import { usePageName } from '../../kit/pageName';
import { appName } from '../../lib/appInfo';
import { useStore } from '../../services/stores/store';
import { type FavouriteEntry, favouritesStore, without } from './favourites';

const withoutStar = ['/', '/favorites', '/search'];

/** Keeps the open page among the favourites, or takes it out. */
export function FavouriteStar({ path }: { path: string }) {
  const [favourites, update] = useStore(favouritesStore);
  const name = usePageName(path);

  useEffect(() => {
    // Kept before the page had arrived, or by a version that did not know its name.
    const isNameless = ({ to, label }: FavouriteEntry) => to === path && ['', path, appName].includes(label);
    if (!name || !favouritesStore.load().some(isNameless)) return;
    update((list) => list.map((entry) => (isNameless(entry) ? { ...entry, label: name } : entry)));
  }, [path, name, update]);

  if (withoutStar.includes(path)) return null;
  const saved = favourites.some((entry) => entry.to === path);
  const toggle = () => update((list) => (saved ? without(list, path) : [...list, { to: path, label: name || path }]));
  const text = saved ? 'محفوظة في المفضلة' : 'احفظي في المفضلة';
  return (
    <button type="button" class="dz-round dz-fav" aria-pressed={saved} title={text} onClick={toggle}>
      <Star aria-hidden="true" />
      <span>{text}</span>
    </button>
  );
}
