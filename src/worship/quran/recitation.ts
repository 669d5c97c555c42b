import { useEffect, useState } from 'preact/hooks';
import { findArabicVoice } from '../../services/audio/arabicVoice';
import { audioActivity, playSound, type Sound, stopSound } from '../../services/audio/player';
import { storageGet, storageSet } from '../../services/stores/storage';

/** The recitations: a loop of short chapters on request, single clips in quiet times, and one switch that mutes both. */

export const quranLoopTracks = [
  { file: '/quran/fatiha.mp3', title: 'الفاتحة' },
  { file: '/quran/ikhlas.mp3', title: 'الإخلاص' },
  { file: '/quran/falaq.mp3', title: 'الفلق' },
  { file: '/quran/nas.mp3', title: 'الناس' },
] as const;

/** Whether one of them is recorded is asked of the first. */
export const firstRecitation = quranLoopTracks[0].file;

/** The words that close a recitation, by the device's voice: nobody has recorded them. */
function sayClosingPhrase(): void {
  const voice = findArabicVoice();
  if (!voice) return;
  const words = new SpeechSynthesisUtterance('صدق الله العظيم');
  words.voice = voice;
  words.lang = voice.lang;
  words.rate = 0.9;
  speechSynthesis.speak(words);
}

export const quranLoop: Sound = {
  id: 'quran-loop',
  files: quranLoopTracks.map(({ file }) => file),
  // Browsers load their voices when they are first asked for one.
  onStart: findArabicVoice,
  onEnd: (ending) => ending === 'done' && sayClosingPhrase(),
};

export const idleClipId = 'quran-clip';

const quranMuteKey = 'kirot-quran-mute-v1';
const muteEvent = 'kirot-quran-mute';
let muted = storageGet(quranMuteKey) === '1';
/** What the mute cut off, from the file that was playing. */
let interrupted: Sound | undefined;

export const isQuranMuted = () => muted;

function muteQuranAudio(): void {
  const playing = audioActivity();
  const isRecitation = playing && [quranLoop.id, idleClipId].includes(playing.sound.id);
  interrupted = isRecitation ? { ...playing.sound, files: playing.sound.files.slice(playing.at) } : undefined;
  if (isRecitation || !playing) stopSound();
  dispatchEvent(new Event('kirot-quran-stop'));
}

function resumeQuranAudio(): void {
  if (interrupted && !audioActivity()) playSound(interrupted);
  interrupted = undefined;
}

export function setQuranMute(on: boolean): void {
  muted = on;
  storageSet(quranMuteKey, on ? '1' : '0');
  if (on) muteQuranAudio();
  else resumeQuranAudio();
  dispatchEvent(new Event(muteEvent));
}

export function useQuranMute(): boolean {
  const [on, setOn] = useState(muted);
  useEffect(() => {
    const read = () => setOn(muted);
    read();
    addEventListener(muteEvent, read);
    return () => removeEventListener(muteEvent, read);
  }, []);
  return on;
}
