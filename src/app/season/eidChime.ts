import { storageGet, storageSet } from '../../services/stores/storage';
import { seasonSoundOff } from './seasons';

const poppedKey = 'kirot-season-popped';

/** Three short rising tones. A phone without sound stays silent. */
export function playEidChime(): void {
  try {
    const context = new AudioContext();
    for (const [at, frequency] of [660, 880, 1175].entries()) {
      const start = context.currentTime + at * 0.09;
      const tone = new OscillatorNode(context, { type: 'triangle', frequency });
      const volume = new GainNode(context, { gain: 0.0001 });
      volume.gain.setValueAtTime(0.0001, start);
      volume.gain.exponentialRampToValueAtTime(0.12, start + 0.02);
      volume.gain.exponentialRampToValueAtTime(0.0001, start + 0.22);
      tone.connect(volume).connect(context.destination);
      tone.start(start);
      tone.stop(start + 0.25);
    }
    setTimeout(() => context.close().catch(() => {}), 900);
  } catch {
    // A greeting that cannot be heard is no failure.
  }
}

/** Greets the first touch of the day. Gives back how to stop waiting for it. */
export function chimeOnFirstTouch(): () => void {
  const greet = () => {
    const today = new Date().toDateString();
    if (seasonSoundOff.load() || storageGet(poppedKey) === today) return;
    if (storageSet(poppedKey, today)) playEidChime();
  };
  // Browsers let a page sound when a finger is lifted, not yet when it comes down.
  addEventListener('pointerup', greet, { once: true });
  return () => removeEventListener('pointerup', greet);
}
