import { useEffect, useState } from 'preact/hooks';
import { mediaEvent } from '../services/stores/mediaDb';

/** What `read` finds now, and again after every change. Undefined while nobody knows: what cannot be read is not missing. */
export function useMediaList<Kept>(read: () => Promise<Kept[]>): readonly Kept[] | undefined {
  const [found, setFound] = useState<Kept[]>();
  useEffect(() => {
    let latest: object | undefined;
    const look = async () => {
      const own = {};
      latest = own;
      const list = await read().catch(() => undefined);
      if (list && own === latest) setFound(list);
    };
    void look();
    addEventListener(mediaEvent, look);
    return () => {
      latest = undefined;
      removeEventListener(mediaEvent, look);
    };
  }, [read]);
  return found;
}
