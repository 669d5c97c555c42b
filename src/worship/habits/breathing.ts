/** One breath of the exercise: out, a pause, in. */
export interface BreathingPhase {
  text: string;
  seconds: number;
  /** How large the disc is at its end. */
  scale: number;
}

export const breathingPhases: readonly BreathingPhase[] = [
  { text: 'طلّع النفس ببطء لحد ما صدرك يفضى', seconds: 6, scale: 0.6 },
  { text: 'استني وعدّي لتلاتة في سرّك', seconds: 3, scale: 0.6 },
  { text: 'خدي النفس ببطء وبخفة', seconds: 6, scale: 1 },
];

/** Twelve breaths. */
export const exerciseSeconds = 180;

const breathSeconds = breathingPhases.reduce((sum, { seconds }) => sum + seconds, 0);

/** The phase after so many seconds of the exercise, and the seconds that it has left. */
export function phaseAt(elapsed: number): { phase: BreathingPhase; left: number } {
  let left = -(elapsed % breathSeconds);
  for (const phase of breathingPhases) {
    left += phase.seconds;
    if (left > 0) return { phase, left };
  }
  throw new RangeError('no such second');
}
