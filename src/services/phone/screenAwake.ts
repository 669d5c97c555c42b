import { useEffect } from 'preact/hooks';

/** Keeps the screen on while somebody follows it without touching it. Phones that cannot do so dim as always. */
export function useScreenAwake(on: boolean): void {
  useEffect(() => {
    if (!on) return;
    let lock: WakeLockSentinel | undefined;
    let over = false;
    const ask = () => {
      if (document.visibilityState !== 'visible') return;
      navigator.wakeLock?.request('screen').then(
        (granted) => {
          if (over) granted.release();
          else lock = granted;
        },
        () => {},
      );
    };
    ask();
    // Whoever looks elsewhere for a moment loses it.
    document.addEventListener('visibilitychange', ask);
    return () => {
      over = true;
      document.removeEventListener('visibilitychange', ask);
      lock?.release().catch(() => {});
    };
  }, [on]);
}
