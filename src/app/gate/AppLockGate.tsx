import type { ComponentChildren } from 'preact';
import { useCallback, useEffect, useLayoutEffect, useState } from 'preact/hooks';
import { giveAddressBack, putAddressAway } from '../../kit/pageName';
import { useFocusBehind } from '../../kit/useFocusBehind';
import { lockChangedEvent, readLockRecord } from '../../services/lock/lockRecord';
import { navigate, useRoutePath } from '../../services/route';
import { followOtherTabs } from '../../services/stores/otherTabs';
import { DidNotOpen } from '../DidNotOpen';
import { Waiting } from '../Waiting';
import { passesGate } from './gates';
import { useLateScreen } from './useLateScreen';

/** The app locks again after so long in the background. */
const absenceMs = 60_000;

/** A clock that was set back meanwhile tells nothing: then it counts as long. */
const isLongAgo = (time: number) => Date.now() < time || Date.now() - time > absenceMs;

/** Locked at every start while a lock exists, and after an absence. */
function useLocked(): [boolean, () => void] {
  const [locked, setLocked] = useState(() => readLockRecord() !== null);
  useEffect(() => {
    let hiddenAt = 0;
    const watch = () => {
      if (document.visibilityState === 'hidden') {
        hiddenAt = Date.now();
        // The app may be closed from here on, and begins with this address.
        if (readLockRecord()) putAddressAway();
      } else if (hiddenAt && isLongAgo(hiddenAt) && readLockRecord()) setLocked(true);
      else giveAddressBack();
    };
    const read = () => {
      if (readLockRecord()) return;
      giveAddressBack();
      setLocked(false);
    };
    document.addEventListener('visibilitychange', watch);
    addEventListener(lockChangedEvent, read);
    return () => {
      document.removeEventListener('visibilitychange', watch);
      removeEventListener(lockChangedEvent, read);
    };
  }, []);
  const unlock = () => {
    giveAddressBack();
    setLocked(false);
  };
  return [locked, unlock];
}

const lockScreen = async () => (await import('./LockScreen')).LockScreen;

/** The place of the lock screen, which only households with a PIN load. It takes the focus before the screen has come. */
function Locked({ onOpen }: { onOpen: () => void }) {
  const [failed, setFailed] = useState(false);
  const fail = useCallback(() => setFailed(true), []);
  const LockScreen = useLateScreen(lockScreen, fail);
  const Instead = failed ? DidNotOpen : Waiting;
  return (
    <main class="dz-page dz-gate" tabIndex={-1}>
      {LockScreen ? <LockScreen onOpen={onOpen} /> : <Instead />}
    </main>
  );
}

/** Draws the app, or the lock screen in its place. The emergency pages open in both cases: `locked` tells them apart. */
export function AppLockGate({ children }: { children: (locked: boolean) => ComponentChildren }) {
  const [locked, unlock] = useLocked();
  useEffect(followOtherTabs, []);
  // The footer stands outside the gate: what somebody was writing there is hidden too.
  useLayoutEffect(() => {
    document.documentElement.classList.toggle('is-locked', locked);
  }, [locked]);
  const path = useRoutePath();
  // Every way to help leads to the page that opens without the PIN.
  const seeksHelp = locked && path === '/emergency';
  useLayoutEffect(() => {
    if (seeksHelp) navigate('/first-aid', { replace: true });
  }, [seeksHelp]);
  const isOpen = !locked || passesGate('lock', path);
  useFocusBehind(isOpen);
  return isOpen ? <>{children(locked)}</> : <Locked onOpen={unlock} />;
}
