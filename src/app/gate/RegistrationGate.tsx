import type { ComponentChildren, ComponentType } from 'preact';
import { useCallback, useEffect, useState } from 'preact/hooks';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { leaveTheLineTo } from '../../services/idle';
import { useRoutePath } from '../../services/route';
import { passesGate } from './gates';
import { isRegistered } from './registered';

/** The place of the form, filled when its code has arrived. The way in never waits for it. */
function LazyForm({ onDone }: { onDone: () => void }) {
  const [Form, setForm] = useState<ComponentType<{ onDone: () => void }>>();
  useEffect(() => {
    leaveTheLineTo(import('./RegistrationForm')).then((module) => setForm(() => module.RegistrationForm), onDone);
  }, [onDone]);
  return Form ? <Form onDone={onDone} /> : null;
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
