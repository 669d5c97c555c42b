import type { ComponentType } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { leaveTheLineTo, lineIsFree } from '../../../services/idle';

let Warning: ComponentType<{ asked: string }> | undefined;

/** So long the rules leave a slow line to the titles of the pages, which are on their way by then. */
const patienceMs = 1500;

async function loadRules() {
  await lineIsFree(patienceMs, 0);
  return leaveTheLineTo(import('./DangerBox'));
}

/**
 * Stands right under every field for a complaint: an open keyboard leaves little room, and danger cannot wait. Its rules
 * come while the page is read. When they did not, each letter calls for them again.
 */
export function DangerWarning({ asked }: { asked: string }) {
  const [, redraw] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each letter is a new attempt
  useEffect(() => {
    // Another field may have asked for them, and they came after this one was drawn.
    if (Warning) return redraw(true);
    loadRules().then(
      (box) => {
        Warning = box.DangerBox;
        redraw(true);
      },
      () => {},
    );
  }, [asked]);
  return Warning ? <Warning asked={asked} /> : null;
}
