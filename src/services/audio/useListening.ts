import { useEffect, useState } from 'preact/hooks';
import { playSound, type Sound, type SoundFailure, stopSound, useAudioActivity } from './player';

export interface Listening {
  /** 'starting': pressed, and nothing can be heard yet. */
  state: 'idle' | 'starting' | 'playing';
  /** Why the last press brought no sound. */
  failure: SoundFailure | undefined;
  play(): void;
  stop(): void;
}

/** What a listen button needs. `play` does nothing while the sound is already starting. */
export function useListening(sound: Sound): Listening {
  const activity = useAudioActivity();
  const [failure, setFailure] = useState<SoundFailure>();
  const { id } = sound;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another sound has not failed yet
  useEffect(() => setFailure(undefined), [id]);

  const isOwn = activity?.sound.id === id;
  return {
    state: isOwn ? (activity.starting ? 'starting' : 'playing') : 'idle',
    failure,
    play() {
      setFailure(undefined);
      playSound({
        ...sound,
        onEnd(ending, at) {
          sound.onEnd?.(ending, at);
          // Who has heard a part needs no excuse for the rest.
          if (ending !== 'done' && ending !== 'stopped' && at === 0) setFailure(ending);
        },
      });
    },
    stop: stopSound,
  };
}
