import { useEffect, useState } from 'preact/hooks';
import { storyPlayback } from '../../../services/audio/player';
import { shellPlugin } from '../../../services/phone/shell';
import { chimeAudioContext } from '../../chime';

/** A high tone for a right answer, a low and soft one for another. Where there is no sound it stays silent. */
export function playAnswerTone(right: boolean): void {
  try {
    const audio = chimeAudioContext();
    if (!audio || storyPlayback.on) return;
    // It sleeps when it was made before the first touch, or after a phone call.
    if (audio.state !== 'running') void audio.resume().catch(() => {});
    const tone = audio.createOscillator();
    const volume = audio.createGain();
    tone.frequency.value = right ? 880 : 220;
    volume.gain.value = 0.07;
    tone.connect(volume);
    volume.connect(audio.destination);
    tone.start();
    tone.stop(audio.currentTime + (right ? 0.12 : 0.2));
  } catch {
    // The game goes on without it.
  }
}

/** The voice of the Android shell, whose pages have none of their own. */
interface ShellVoice {
  speak(words: { text: string; id: string }): Promise<unknown>;
}
const shellVoice = () => shellPlugin<ShellVoice>('KirotTts');

const languages = { ar: 'ar-EG', en: 'en-US' };
type Language = keyof typeof languages;

/** Says a word of a question in place of whatever else is being said. Where there is no voice nothing happens. */
function speak(text: string, language: Language): void {
  if (storyPlayback.on) return;
  dispatchEvent(new Event('kirot-stop-auto'));
  try {
    const shell = shellVoice();
    if (shell?.speak) {
      shell.speak({ text, id: `learn${Date.now()}` }).catch(() => {});
      return;
    }
    const words = new SpeechSynthesisUtterance(text);
    words.lang = languages[language];
    words.rate = 0.9;
    speechSynthesis.speak(words);
  } catch {
    // The game goes on without it.
  }
}

export const speakArabic = (text: string) => speak(text, 'ar');
export const speakEnglish = (text: string) => speak(text, 'en');

function hasVoice(language: Language): boolean {
  if (shellVoice()?.speak) return true;
  const voices = window.speechSynthesis?.getVoices();
  // Some phones speak, and name no voices.
  return Boolean(voices && (voices.length === 0 || voices.some(({ lang }) => lang.toLowerCase().startsWith(language))));
}

/** Whether a listen button would be heard. Browsers learn of their voices a moment after the page stands. */
export function useHasVoice(language: Language = 'ar'): boolean {
  const [, redraw] = useState(0);
  useEffect(() => {
    const voices = window.speechSynthesis;
    const look = () => redraw((times) => times + 1);
    voices?.addEventListener?.('voiceschanged', look);
    return () => voices?.removeEventListener?.('voiceschanged', look);
  }, []);
  return hasVoice(language);
}
