import { audioActivity, playSound } from './player';
import { recordingExists } from './recordings';

/** A word from the mascot. It never interrupts anything that sounds. */
export async function playMascotClip(name: string): Promise<void> {
  const file = `/audio/mascot/${name}.ogg`;
  if ((await recordingExists(file)) && !audioActivity()) playSound({ id: 'mascot', files: [file] });
}

/** Each kind is recorded in three ways. */
export function playMascotSound(kind: 'vac' | 'sick' | 'med' | 'win'): void {
  void playMascotClip(`${kind}-${1 + Math.floor(Math.random() * 3)}`);
}
