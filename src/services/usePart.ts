import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { whenIdle } from './idle';

export interface PartState<T> {
  /** What was loaded, once it is there. */
  part: T | undefined;
  /** It could not be loaded. */
  failed: boolean;
  /** Somebody is about to need it: do not wait for a quiet moment. */
  open: () => void;
}

/** A heavy part of the app beside a light page: it is loaded when the browser is idle, or when it is called for. */
export function usePart<T extends object>(load: () => Promise<T>): PartState<T> {
  const [part, setPart] = useState<T>();
  const [failed, setFailed] = useState(false);
  const isGone = useRef(false);
  const loading = useRef(false);

  const open = useCallback(() => {
    if (loading.current) return;
    loading.current = true;
    load().then(
      (loaded) => {
        if (!isGone.current) setPart(loaded);
      },
      () => {
        loading.current = false;
        if (!isGone.current) setFailed(true);
      },
    );
  }, [load]);

  useEffect(() => {
    isGone.current = false;
    void whenIdle().then(() => {
      if (!isGone.current) open();
    });
    return () => {
      isGone.current = true;
    };
  }, [open]);

  return { part, failed: failed && !part, open };
}
