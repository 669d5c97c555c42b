import { findArabicVoice, mayHaveArabicVoice } from '../../services/audio/arabicVoice';
import { playSound, stopSound } from '../../services/audio/player';
import { shellPlugin } from '../../services/phone/shell';
import { type Child, policeCallScript } from './policeCallScript';

/** Who speaks in the pretend call: the shell's voice, the browser's, or a recording. */

interface ShellVoice {
  available(): Promise<{ arabic?: boolean }>;
  addListener(event: 'done', heard: (event: { id?: string }) => void): Promise<{ remove(): unknown }>;
  speak(words: { text: string; id: string }): Promise<{ started?: boolean; queued?: boolean }>;
  stop(): unknown;
}

export type CallVoice = 'tts' | 'rec';

export const shellSpeaks = (): boolean => !!shellPlugin<ShellVoice>('KirotTts')?.speak;

export const policeRecording = (gender: Child) => `/audio/police/police-${gender}.ogg`;

const silences = {
  absent: 'صوت الجهاز مش متاح هنا — شغّلنا التسجيل الجاهز.',
  foreign: 'الجهاز مش بيدعم صوت عربي — شغّلنا التسجيل الجاهز.',
  failed: 'صوت الجهاز مش راضي يشتغل — شغّلنا التسجيل الجاهز.',
} as const;

interface Speaking {
  onStart(): void;
  onEnd(): void;
  /** It says nothing, or not to the end. */
  onSilence(why: keyof typeof silences): void;
}

/** Gives what ends it. After that nothing more is told, and nothing is started late. */
type Speak = (script: string, gender: Child, told: Speaking) => () => void;

const ignore = () => {};

const speakByShell: Speak = (text, _, told) => {
  const voice = shellPlugin<ShellVoice>('KirotTts') as ShellVoice;
  const id = `pc${Date.now()}`;
  let over = false;
  let listener: Promise<{ remove(): unknown }> | undefined;
  const stop = async () => voice.stop();

  const speak = async () => {
    if (!(await voice.available()).arabic) return over || told.onSilence('foreign');
    if (over) return;
    listener = voice.addListener('done', (event) => {
      if (!over && event.id === id) told.onEnd();
    });
    await listener.catch(ignore);
    if (over) return;
    const { started, queued } = await voice.speak({ text, id });
    if (over) await stop();
    else if (started || queued) told.onStart();
    else told.onSilence('foreign');
  };
  speak().catch(() => over || told.onSilence('failed'));

  return () => {
    over = true;
    stop().catch(ignore);
    listener?.then((handle) => handle.remove()).catch(ignore);
  };
};

/** A voice that has not begun by then will not come. */
const patienceMs = 6000;

const speakByBrowser: Speak = (text, gender, told) => {
  const voice = findArabicVoice();
  let over = false;
  // Sentence by sentence: browsers break off long texts.
  const sentences = (text.match(/[^.؟]+[.؟]?/g) ?? []).map((sentence) => {
    const words = new SpeechSynthesisUtterance(sentence);
    words.lang = voice?.lang ?? 'ar-EG';
    if (voice) words.voice = voice;
    words.rate = 0.95;
    words.pitch = gender === 'boy' ? 0.85 : 1.1;
    return words;
  });
  const fail = () => over || told.onSilence('failed');
  const waiting = setTimeout(fail, patienceMs);
  for (const [at, words] of sentences.entries()) {
    words.onstart = () => {
      clearTimeout(waiting);
      if (at === 0 && !over) told.onStart();
    };
    words.onend = () => {
      if (at === sentences.length - 1 && !over) told.onEnd();
    };
    words.onerror = fail;
    speechSynthesis.speak(words);
  }
  return () => {
    over = true;
    clearTimeout(waiting);
    // Names them once more: browsers forget the events of words that nobody holds.
    for (const words of sentences) words.onend = null;
    speechSynthesis.cancel();
  };
};

export interface Call {
  gender: Child;
  name: string;
  voice: CallVoice;
}

export interface CallEvents {
  /** Who speaks, and why it is not the one that was chosen. */
  onVoice(source: string, note: string): void;
  /** `note`: what went wrong. */
  onEnd(note?: string): void;
}

/** Begins to talk. Gives what hangs up. */
export function talk({ gender, name, voice }: Call, told: CallEvents): () => void {
  let over = false;
  let hush = () => {};
  const hangUp = () => {
    if (over) return;
    over = true;
    hush();
  };
  const end = (note?: string) => {
    if (over) return;
    hangUp();
    told.onEnd(note);
  };

  const playRecording = (note: string) => {
    hush();
    hush = stopSound;
    told.onVoice('التسجيل الجاهز', note);
    const file = policeRecording(gender);
    playSound({
      ...{ id: file, files: [file], ofPage: true },
      onEnd(ending) {
        if (ending === 'done' || ending === 'stopped') end();
        else if (ending === 'refused') end('المتصفح منع التشغيل. دوسي على الزرار الأخضر تاني.');
        else end('التسجيل مش متاح دلوقتي. جرّبي تاني.');
      },
    });
  };

  // Whatever else sounds falls silent.
  dispatchEvent(new Event('kirot-stop-auto'));
  const speaking: Speaking = {
    onStart: () => told.onVoice('صوت الجهاز بالاسم', ''),
    onEnd: () => end(),
    onSilence: (why) => playRecording(silences[why]),
  };
  const script = policeCallScript(gender, name);
  if (voice === 'rec') playRecording('');
  else if (shellSpeaks()) hush = speakByShell(script, gender, speaking);
  else if (!window.speechSynthesis) playRecording(silences.absent);
  else if (!mayHaveArabicVoice()) playRecording(silences.foreign);
  else hush = speakByBrowser(script, gender, speaking);
  return hangUp;
}
