import type { ComponentChildren } from 'preact';
import { useCallback, useState } from 'preact/hooks';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { usePolledRoutePath } from '../../services/route';
import { useGender } from '../../services/text/gender';
import { Waiting } from '../Waiting';
import { passesGate } from './gates';
import { useLateScreen } from './useLateScreen';

const genderQuestion = async () => (await import('./GenderQuestion')).GenderQuestion;

/** The place of the question. Without it the app speaks to her. */
function Asked({ onFail }: { onFail: () => void }) {
  const Question = useLateScreen(genderQuestion, onFail);
  return (
    <main class="dz-page dz-gate" tabIndex={-1}>
      {Question ? <Question /> : <Waiting />}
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
