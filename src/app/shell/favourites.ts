import { defineStore } from '../../services/stores/store';
import { listOf } from '../../services/stores/storedJson';

export interface FavouriteEntry {
  to: string;
  label: string;
}

export const favouritesKey = 'kirot-favs-v1';

const isFavourite = (entry: unknown): entry is FavouriteEntry => {
  const { to, label } = (entry ?? {}) as Partial<FavouriteEntry>;
  // Only routes of the app: a restored file may hold anything.
  return typeof to === 'string' && typeof label === 'string' && /^\/(?!\/)/.test(to);
};

/** Pages that the user keeps at hand, oldest first. */
export const favouritesStore = defineStore<readonly FavouriteEntry[]>({
  key: favouritesKey,
  event: 'kirot-favs',
  read: (json) => listOf(json).filter(isFavourite),
});

export const without = (list: readonly FavouriteEntry[], route: string) => list.filter((entry) => entry.to !== route);
