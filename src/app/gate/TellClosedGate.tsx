import type { ComponentChildren } from 'preact';
import { ClosedGate } from '../../emergency/closedGate';
import { useGender } from '../../services/text/gender';
import { isRegistered } from './registered';

export function TellClosedGate({ locked, children }: { locked: boolean; children: ComponentChildren }) {
  const asked = useGender() !== '' && isRegistered();
  return (
    <ClosedGate.Provider value={locked ? 'lock' : asked ? undefined : 'questions'}>{children}</ClosedGate.Provider>
  );
}
