import type { ComponentChildren, ComponentType } from 'preact';
import { useCallback, useEffect, useState } from 'preact/hooks';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { useGender } from '../../services/gender';
import { leaveTheLineTo } from '../../services/idle';
import { usePolledRoutePath } from '../../services/route';
import { passesGate } from './gates';

/** The place of the question, which only newcomers load. Without it the app speaks to her. */
function Asked({ onFail }: { onFail: () => void }) {
  const [Question, setQuestion] = useState<ComponentType>();
  useEffect(() => {
    leaveTheLineTo(import('./GenderQuestion')).then((module) => setQuestion(() => module.GenderQuestion), onFail);
  }, [onFail]);
  return (
    <main class="dz-page dz-gate" tabIndex={-1}>
      {Question && <Question />}
    </main>
  );
}

/** Asks once in which form the app should speak. The emergency pages never wait for the answer. */
export function GenderGate({ children }: { children: ComponentChildren }) {
  const gender = useGender();
  const path = usePolledRoutePath();
  const [failed, setFailed] = useState(false);
  const fail = useCallback(() => setFailed(true), []);
  const isOpen = gender !== '' || failed || passesGate('gender', path);
  useFocusBehind(isOpen);
  return isOpen ? <>{children}</> : <Asked onFail={fail} />;
}
