import { useRef, useState } from 'preact/hooks';
import {
  audioActivity,
  playSound,
  type Sound,
  type SoundFailure,
  stopSound,
  useAudioActivity,
} from '../../services/audio/player';
import { atMoment } from '../atMoment';
import { dropKeptAudio } from './storyAudio';

/** What a child falls asleep to: it plays alone, and ends by itself. */

export interface BedtimeChoice {
  /** Its name in the folder. */
  file: string;
  /** After how many minutes it stops. 0: at its end. */
  minutes: number;
}

export interface BedtimeRoom extends Pick<Sound, 'loop' | 'fetch'> {
  folder: string;
  first: BedtimeChoice;
  /** What to say when it ended. */
  words: Record<'done' | 'time' | SoundFailure, string>;
}

interface Heard extends BedtimeChoice {
  folder: string;
  sound: Sound;
}

/** What loads or plays. It outlives its page: the lock screen takes that away, and the child sleeps on. */
let heard: Heard | undefined;

const heardIn = ({ folder }: BedtimeRoom) =>
  heard && heard.folder === folder && audioActivity()?.sound === heard.sound ? heard : undefined;

export interface BedtimeSound {
  state: 'idle' | 'starting' | 'playing';
  choice: BedtimeChoice;
  /** What can be heard now. */
  heard: BedtimeChoice | undefined;
  /** Why it ended. */
  message: { text: string; failed: boolean };
  play(): void;
  /** While something plays, it begins anew with the choice. */
  choose(change: Partial<BedtimeChoice>): void;
}

const nothing = { text: '', failed: false };

export function useBedtimeSound(room: BedtimeRoom): BedtimeSound {
  const activity = useAudioActivity();
  const own = heardIn(room);
  const [choice, setChoice] = useState<BedtimeChoice>(own ?? room.first);
  const [message, setMessage] = useState(nothing);
  const latest = useRef(choice);
  const state = own ? (activity?.starting ? 'starting' : 'playing') : 'idle';

  const play = () => {
    const { folder, words, loop = false, fetch } = room;
    const { file } = latest.current;
    const address = folder + file;
    let callOff = () => {};
    let timeIsUp = false;
    const sound: Sound = {
      ...{ id: address, files: [address], loop, story: true, ofPage: true },
      ...(fetch && { fetch }),
      onStart() {
        // The time may have been chosen while it loaded.
        const { minutes } = latest.current;
        heard = { folder, file, minutes, sound };
        if (minutes === 0) return;
        callOff = atMoment(Date.now() + minutes * 60_000, () => {
          timeIsUp = true;
          stopSound();
        });
      },
      onEnd(ending) {
        callOff();
        if (ending === 'unplayable') void dropKeptAudio(address);
        if (timeIsUp) setMessage({ text: words.time, failed: false });
        else if (ending !== 'stopped') setMessage({ text: words[ending], failed: ending !== 'done' });
      },
    };
    playSound(sound);
    // A second press while it loads has started nothing.
    if (audioActivity()?.sound === sound) heard = { folder, ...latest.current, sound };
    setMessage(nothing);
  };

  return {
    state,
    choice,
    heard: state === 'playing' ? own : undefined,
    message,
    play,
    choose(change) {
      latest.current = { ...latest.current, ...change };
      setChoice(latest.current);
      if (state === 'playing') play();
    },
  };
}
