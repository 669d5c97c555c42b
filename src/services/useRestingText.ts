import { useEffect, useState } from 'preact/hooks';

/** A typed text, once the fingers rest: what it leads to takes a cheap phone longer than a key press. */
export function useRestingText(text: string, restMs = 150): string {
  const [resting, setResting] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setResting(text), restMs);
    return () => clearTimeout(timer);
  }, [text, restMs]);
  // What was wiped away is over at once: its answer would stand up again over the first letters of the next text.
  if (!text && resting) setResting('');
  return resting;
}
