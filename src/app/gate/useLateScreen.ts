import type { ComponentType } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { leaveTheLineTo, pageIsDrawnNext } from '../../services/idle';

/** A screen in front of the app, once its code has arrived. Most people never load it, and whoever does waits for it. */
export function useLateScreen<Props>(
  load: () => Promise<ComponentType<Props>>,
  onFail: () => void,
): ComponentType<Props> | undefined {
  const [Screen, setScreen] = useState<ComponentType<Props>>();
  useEffect(() => {
    leaveTheLineTo(load()).then((screen) => {
      setScreen(() => screen);
      pageIsDrawnNext();
    }, onFail);
  }, [load, onFail]);
  return Screen;
}
