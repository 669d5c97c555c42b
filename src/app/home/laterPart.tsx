import type { ComponentType } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { OpenAnew } from '../../kit/OpenAnew';
import { Waiting } from '../Waiting';

function Missing() {
  return (
    <div class="dz-empty" role="alert">
      <p class="dz-wp">باقي الصفحة ما وصلش.</p>
      <OpenAnew quiet />
    </div>
  );
}

/**
 * The part of a page below its first screen. It loads after that screen has been drawn, and then it stays: whoever
 * comes back finds the page as long as it was, and the place where they stood.
 */
export function laterPart<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let Part: ComponentType<Props> | undefined;
  return function LaterPart(props: Props) {
    const [state, setState] = useState<'coming' | 'here' | 'missing'>('coming');
    useEffect(() => {
      // An earlier page may have asked for it, and it came after this one was drawn.
      if (Part) return setState('here');
      load().then(
        (part) => {
          Part = part;
          setState('here');
        },
        () => setState('missing'),
      );
    }, []);
    if (Part) return <Part {...props} />;
    return state === 'missing' ? <Missing /> : <Waiting />;
  };
}
