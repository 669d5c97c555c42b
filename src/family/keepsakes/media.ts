import { useCallback } from 'preact/hooks';
import { defineBelongings } from '../../services/people/personStore';
import { keepsakes } from '../../services/stores/mediaDb';
import { useMediaList } from '../useMediaList';

/** What the album and the voice box keep for a child. */

export interface AlbumPhoto {
  /** 'CHILD:SLOT', also the key. */
  id: string;
  childId: string;
  /** The slot of the album. */
  month: number;
  /** A JPEG data address. */
  img: string;
  /** The day on which it was saved. */
  at: string;
}

export interface VoiceMemory {
  id: string;
  childId: string;
  name: string;
  /** The day on which it was recorded. */
  at: string;
  blob: Blob;
}

interface Kept {
  photos: AlbumPhoto;
  voice: VoiceMemory;
}

async function mediaOf<Name extends keyof Kept>(store: Name, childId: string): Promise<Kept[Name][]> {
  const all = await keepsakes.getAll<Kept[Name]>(store);
  return all.filter((one) => one.childId === childId);
}

/** All that is kept there now, of every child. */
export const useMedia = <Name extends keyof Kept>(store: Name): readonly Kept[Name][] | undefined =>
  useMediaList(useCallback(() => keepsakes.getAll<Kept[Name]>(store), [store]));

const stores = { photos: 'صور الألبوم', voice: 'التسجيلات الصوتية' };

for (const store of ['photos', 'voice'] as const) {
  defineBelongings({
    key: `kirot-media-v1 ${store}`,
    forget(childId) {
      mediaOf(store, childId)
        .then((found) => keepsakes.remove(store, ...found.map(({ id }) => id)))
        .catch(() => {});
    },
    treasure: async (childId) => ((await mediaOf(store, childId)).length > 0 ? stores[store] : ''),
    // Nothing rings for it.
    subscribe: () => () => {},
    isDamaged: () => false,
  });
}

/** Gives what was kept for somebody else to a child. The old record goes only when the new one is there. */
export async function givePhotos(photos: readonly AlbumPhoto[], childId: string): Promise<void> {
  for (const photo of photos) {
    const id = `${childId}:${photo.month}`;
    await keepsakes.put('photos', { ...photo, id, childId }, id);
    await keepsakes.remove('photos', photo.id);
  }
}

export async function giveMemories(memories: readonly VoiceMemory[], childId: string): Promise<void> {
  for (const memory of memories) await keepsakes.put('voice', { ...memory, childId }, memory.id);
}
