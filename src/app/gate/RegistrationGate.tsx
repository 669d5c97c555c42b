import type { ComponentChildren } from 'preact';
import { useCallback, useState } from 'preact/hooks';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { useRoutePath } from '../../services/route';
import { Waiting } from '../Waiting';
import { passesGate } from './gates';
import { isRegistered } from './registered';
import { useLateScreen } from './useLateScreen';

async function registrationForm() {
  const { RegistrationForm } = await import('./RegistrationForm');
  // The next question comes while this one is read.
  import('./GenderQuestion').catch(() => {});
  return RegistrationForm;
}

function LazyForm({ onDone }: { onDone: () => void }) {
  const Form = useLateScreen(registrationForm, onDone);
  if (Form) return <Form onDone={onDone} />;
  return (
    <main class="dz-page dz-gate">
      <Waiting />
    </main>
  );
}

/** Offers the sign-up once. Emergency pages, the owner's and the download pages never stand behind it. */
export function RegistrationGate({ children }: { children: ComponentChildren }) {
  const [open, setOpen] = useState(isRegistered);
  const done = useCallback(() => setOpen(true), []);
  const path = useRoutePath();
  const isOpen = open || passesGate('registration', path);
  useFocusBehind(isOpen);
  return isOpen ? <>{children}</> : <LazyForm onDone={done} />;
}
