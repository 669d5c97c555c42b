import { audioActivity, playSound, stopSound } from '../../services/audio/player';
import { playChime } from '../chime';

export const ringtone = '/audio/police/ringtone.ogg';

/** Rings and trembles until it is ended. `recorded`: the ringtone is there; else a soft chime rings. */
export function ring(recorded: boolean): () => void {
  dispatchEvent(new Event('kirot-stop-auto'));
  // Where a phone does not tremble, nothing happens.
  navigator.vibrate?.([600, 700, 600, 700, 600]);
  let chiming: ReturnType<typeof setInterval> | undefined;
  if (recorded) playSound({ id: ringtone, files: [ringtone], loop: true, ofPage: true });
  else {
    const chime = () => playChime('ring');
    chime();
    chiming = setInterval(chime, 2500);
  }
  return () => {
    clearInterval(chiming);
    navigator.vibrate?.(0);
    if (audioActivity()?.sound.id === ringtone) stopSound();
  };
}
