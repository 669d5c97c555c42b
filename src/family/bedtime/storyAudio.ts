import { siteAddress } from '../../lib/settings';
import { fetchRecording, type SoundFailure } from '../../services/audio/player';
import { isNativePlatform } from '../../services/phone/shell';

/**
 * Stories are too large for the app's package. In a browser they come from the site, and the service worker keeps them.
 * The shell has no worker: there they are fetched once from the site, and kept here under the same name.
 */

const mediaCacheName = 'kirot-media-v1';

/** Where a story is fetched from. */
export const storyAddress = (path: string): string => (isNativePlatform() ? siteAddress : '') + path;

/** Some shells have no such store: that too is a rejection. */
const openCache = async () => caches.open(mediaCacheName);

async function keptStory(path: string): Promise<Blob | undefined> {
  try {
    return await (await (await openCache()).match(path))?.blob();
  } catch {
    return undefined;
  }
}

/** The recording of a story. What is no sound is never kept. */
export async function fetchStoryAudio(
  path: string,
  abort: AbortController,
  onProgress?: (percent: number) => void,
): Promise<Blob | SoundFailure> {
  // The browser's own cache would hold every story a second time, and give a damaged one back.
  const request = { cache: 'no-store', onProgress } as const;
  if (!isNativePlatform()) return fetchRecording(path, abort, request);
  const kept = await keptStory(path);
  if (kept) return kept;
  const story = await fetchRecording(storyAddress(path), abort, request);
  if (story instanceof Blob) {
    // A full phone still plays it.
    await openCache()
      .then((cache) => cache.put(path, new Response(story)))
      .catch(() => {});
  }
  return story;
}

/** For a recording that cannot be played: the next press fetches it anew. */
export async function dropKeptAudio(path: string): Promise<void> {
  try {
    await (await openCache()).delete(path);
  } catch {
    // Nothing is kept here.
  }
}
